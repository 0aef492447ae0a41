using System.Security.Cryptography;
using System.Text;
using Drossmere.Content.Tables;
using Drossmere.Content.Texts;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Drossmere.Content;

/// <summary>The data files that come with the program: tables, layouts, texts, and the documents of a new player.</summary>
public static class DataPackage
{
    /// <summary>Names every data file, for the installation.</summary>
    public const string ListFile = "Data/filelist.json";

    /// <summary>A text that is another whenever the data are.</summary>
    public const string VersionFile = "Data/version.txt";

    private static readonly Lazy<Dictionary<string, string>> Files = new(MakeFiles);

    private static readonly JsonSerializerSettings Format = new()
    {
        Converters = { new StringEnumConverter(), new PointConverter() },
        DefaultValueHandling = DefaultValueHandling.Ignore,
    };

    /// <summary>Writes the whole package to a folder. A player's data folder is then as if it had been installed.</summary>
    public static void Write(string folder)
    {
        foreach (var (path, text) in Files.Value)
        {
            var file = Path.Combine(folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
    }

    /// <summary>The version of data whose files hold these texts.</summary>
    public static string VersionOf(string texts) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(texts)))[..8];

    private static Dictionary<string, string> MakeFiles()
    {
        var files = new Dictionary<string, string>();
        foreach (var table in GameTables.All())
        {
            Add(TableFile.PathOf(table.GetType()), table);
        }

        foreach (var (name, layout) in Blueprints.Layouts())
        {
            Add($"Common/{name}", layout);
        }

        Add("Local/NewUserData", NewPlayer());
        Add(Localization.KeyPath, GameTexts.Keys());
        foreach (var (language, texts) in GameTexts.Languages())
        {
            Add(Localization.TextPath(language), texts);
        }

        var version = VersionOf(string.Concat(files.Values));
        files[ListFile] = JsonConvert.SerializeObject(files.Keys);
        files[VersionFile] = version;

        // The game has no files that come one by one.
        files["Download/file_list"] = JsonConvert.SerializeObject(new { version = "1", zipEnabled = true, fileList = Array.Empty<object>() });
        return files;

        void Add(string path, object content) => files[$"{DataManager.BaseDirectory}/{path}.bytes"] = JsonConvert.SerializeObject(content, Format);
    }

    private static NewUserData NewPlayer() => new()
    {
        player =
        {
            Gold = Config.InitGoldNum,
            Diamond = 20,
            LevelState = { Level = 1, Round = 1 },
            HeartState = { Amount = Config.NormalHeartCapacity, Capacity = Config.NormalHeartCapacity },
        },
    };

    /// <summary>Points are just x, y and z.</summary>
    private sealed class PointConverter : JsonConverter<Vector3>
    {
        public override bool CanRead => false;

        public override Vector3 ReadJson(JsonReader reader, Type objectType, Vector3 existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            throw new NotSupportedException();

        public override void WriteJson(JsonWriter writer, Vector3 value, JsonSerializer serializer) =>
            serializer.Serialize(writer, new { x = value.X, y = value.Y, z = value.Z });
    }
}
