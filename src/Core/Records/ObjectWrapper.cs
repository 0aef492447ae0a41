namespace Drossmere.Core;

/// <summary>An object of any type on its way through a buffer, behind the name of its type.</summary>
public sealed record ObjectWrapper(object Value)
{
    public static ObjectWrapper Read(BitBuffer buffer, params Type[] known)
    {
        var name = buffer.ReadString();
        var type = Array.Find(known, type => NameOf(type) == name) ?? throw new InvalidDataException($"{name} is no type that may be read here.");
        return new(JsonExtension.FromJson(buffer.ReadString() ?? "", type) ?? throw new InvalidDataException($"The {name} is missing."));
    }

    public void Write(BitBuffer buffer)
    {
        buffer.Write(NameOf(Value.GetType()));
        buffer.Write(Value.ToJson());
    }

    private static string NameOf(Type type) => $"{type.FullName}, {type.Assembly.GetName().Name}";
}
