using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Drossmere.Core;

/// <summary>Lets a text name the types of its objects, but only these.</summary>
internal sealed class KnownTypes(IEnumerable<Type> types) : ISerializationBinder
{
    public Type BindToType(string? assemblyName, string typeName) =>
        types.FirstOrDefault(type => type.FullName == typeName) ?? throw new JsonSerializationException($"{typeName} is no type that may be read here.");

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName) => (assemblyName, typeName) = (null, serializedType.FullName);
}
