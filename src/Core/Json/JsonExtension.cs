using Newtonsoft.Json;
using Newtonsoft.Json.Bson;
using Newtonsoft.Json.Linq;

namespace Drossmere.Core;

/// <summary>Objects as JSON or BSON and back, always in the same form.</summary>
public static class JsonExtension
{
    public static string ToJson(this object? obj, Formatting format = Formatting.None, params JsonConverter[] converters) =>
        JsonConvert.SerializeObject(obj, format, converters);

    public static JToken FromJson(string json) => JToken.Parse(json);

    public static object? FromJson(string json, Type type) => JsonConvert.DeserializeObject(json, type);

    public static T? FromJson<T>(string json, params JsonConverter[] converters) => JsonConvert.DeserializeObject<T>(json, converters);

    /// <summary>JSON in which objects tell their type where another one would be expected.</summary>
    public static string ToJsonWithTypeName(object obj) => JsonConvert.SerializeObject(obj, typeof(object), WithTypeNames([]));

    /// <summary>Reads such a text; whatever it says, nothing but a <typeparamref name="T"/> and the known types is made.</summary>
    public static T? FromJsonWithTypeName<T>(string json, params Type[] known) => JsonConvert.DeserializeObject<T>(json, WithTypeNames([typeof(T), .. known]));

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

    public static T? FromBson<T>(byte[]? data) => data == null ? default : ReadBson<T>(data, isArray: false);

    /// <summary>Reads a document whose outermost part is a list.</summary>
    public static List<T>? FromBsonCollection<T>(byte[]? data) => data == null ? null : ReadBson<List<T>>(data, isArray: true);

    /// <summary>A dictionary as a list of keys and values, so that a key can be of any type.</summary>
    public static byte[] ToBsonDictionary<TKey, TValue>(IEnumerable<KeyValuePair<TKey, TValue>> dictionary) => ToBson(dictionary.ToArray())!;

    public static Dictionary<TKey, TValue>? FromBsonDictionary<TKey, TValue>(byte[]? data) where TKey : notnull =>
        FromBsonCollection<KeyValuePair<TKey, TValue>>(data)?.ToDictionary();

    private static T? ReadBson<T>(byte[] data, bool isArray)
    {
        using var reader = new BsonDataReader(new MemoryStream(data), isArray, DateTimeKind.Utc);
        return JsonSerializer.CreateDefault().Deserialize<T>(reader);
    }

    private static JsonSerializerSettings WithTypeNames(Type[] known) =>
        new() { TypeNameHandling = TypeNameHandling.Auto, SerializationBinder = new KnownTypes(known) };
}
