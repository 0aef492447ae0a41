using System.Security.Cryptography;
using Drossmere.Core;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Drossmere.Rules.Data;

/// <summary>Objects as files that nobody reads or changes by hand: encrypted JSON and a tag.</summary>
public static class SaveHelper
{
    public const int HMAC_LENGTH = 20;

    /// <summary>Replaces the file whole or not at all.</summary>
    public static void Save(object obj, string path, EncryptionService encryption) =>
        WholeFile.Replace(path, unfinished => Write(obj, unfinished, encryption));

    /// <summary>The object in a file; none, with a line in the log, when the file is damaged, and none when there is no file.</summary>
    public static T? Load<T>(string path, EncryptionService encryption) where T : class
    {
        if (!File.Exists(path))
        {
            return null;
        }

        try
        {
            var data = File.ReadAllBytes(path);
            if (IsWhole(data, encryption))
            {
                var json = encryption.DecodeString(data.AsSpan(..^HMAC_LENGTH));
                if (IsOf<T>(json))
                {
                    return JsonExtension.FromJson<T>(json);
                }

                Log.Error($"File {path} holds no {typeof(T).Name}");
                return null;
            }

            Log.Error($"File {path} verification failed");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or CryptographicException)
        {
            Log.Error($"File {path} corrupted", exception);
        }

        return null;
    }

    /// <summary>Writes the file in place and returns when the disk has it.</summary>
    internal static void Write(object obj, string path, EncryptionService encryption)
    {
        var data = encryption.EncodeString(obj.ToJson(Formatting.None, new StringEnumConverter()));
        using var file = File.Create(path);
        file.Write(data);
        file.Write(encryption.GetHmac(data));
        file.Flush(flushToDisk: true);
    }

    internal static bool IsWhole(string path, EncryptionService encryption) => File.Exists(path) && IsWhole(File.ReadAllBytes(path), encryption);

    private static bool IsWhole(ReadOnlySpan<byte> data, EncryptionService encryption) =>
        data.Length >= HMAC_LENGTH && encryption.GetHmac(data[..^HMAC_LENGTH]).AsSpan().SequenceEqual(data[^HMAC_LENGTH..]);

    /// <summary>Whether a document knows most of the entries: the tag does not say whose file it is.</summary>
    private static bool IsOf<T>(string json)
    {
        var (known, unknown) = (0, 0);
        using var reader = new JsonTextReader(new StringReader(json));
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonToken.PropertyName)
        {
            var isKnown = typeof(T).GetMember((string)reader.Value!).Length > 0;
            (known, unknown) = isKnown ? (known + 1, unknown) : (known, unknown + 1);
            reader.Skip();
        }

        return known > unknown;
    }
}
