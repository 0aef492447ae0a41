using Newtonsoft.Json;
using Newtonsoft.Json.Bson;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Core;

/// <summary>Objects as JSON or BSON and back, always in the same form.</summary>
public static class JsonExtension
{
    public static string ToJson(this object? obj, Formatting format = Formatting.None, params JsonConverter[] converters) =>
        JsonConvert.SerializeObject(obj, format, converters);

    public static JToken FromJson(string json) => JToken.Parse(json);

    public static object? FromJson(string json, Type type) => JsonConvert.DeserializeObject(json, type);

    public static T? FromJson<T>(string json, params JsonConverter[] converters) => JsonConvert.DeserializeObject<T>(json, converters);

    /// <summary>Gives an object the members that the text names and leaves the others.</summary>
    public static void PopulateFromJson(this object obj, string json) => JsonConvert.PopulateObject(json, obj);

    /// <summary>A deep copy; all its objects are new.</summary>
    public static T Clone<T>(this T obj) where T : class => FromJson<T>(ToJson(obj))!;

    /// <summary>None for no object.</summary>
    public static byte[]? ToBson(object? obj)
    {
        if (obj == null)
        {
            return null;
        }

        using var stream = new MemoryStream();
        using var writer = new BsonDataWriter(stream);
        JsonSerializer.CreateDefault().Serialize(writer, obj);
        writer.Flush();
        return stream.ToArray();
    }

    public static T? FromBson<T>(byte[]? data)
    {
        if (data == null)
        {
            return default;
        }

        using var reader = new BsonDataReader(new MemoryStream(data));
        return JsonSerializer.CreateDefault().Deserialize<T>(reader);
    }
}
