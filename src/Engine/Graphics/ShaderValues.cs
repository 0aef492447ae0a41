using System.Numerics;

namespace Drossmere.Engine.Graphics;

/// <summary>Values that every shader can read by name. A shader that declares a uniform of that name receives it.</summary>
public sealed class ShaderValues
{
    private readonly Dictionary<string, Value> values = [];

    /// <summary>How a value is handed over: numbers in it, or 16 for a matrix.</summary>
    internal enum Kind
    {
        None = 0,
        Number = 1,
        Vector2 = 2,
        Vector3 = 3,
        Vector4 = 4,
        Matrix = 16,
    }

    internal List<Value> All { get; } = [];

    /// <summary>Counts the changes of all values.</summary>
    internal int Version { get; private set; }

    public void Set(string name, float value) => Put(name, Kind.Number, new Matrix4x4 { M11 = value });

    public void Set(string name, Vector2 value) => Put(name, Kind.Vector2, new Matrix4x4 { M11 = value.X, M12 = value.Y });

    public void Set(string name, Vector3 value) => Put(name, Kind.Vector3, new Matrix4x4 { M11 = value.X, M12 = value.Y, M13 = value.Z });

    public void Set(string name, Vector4 value) => Put(name, Kind.Vector4, new Matrix4x4 { M11 = value.X, M12 = value.Y, M13 = value.Z, M14 = value.W });

    public void Set(string name, in Matrix4x4 value) => Put(name, Kind.Matrix, value);

    /// <summary>A value as it was set, 0 when it never was.</summary>
    public float GetNumber(string name) => Get(name).X;

    public Vector4 Get(string name) =>
        values.TryGetValue(name, out var value) ? new Vector4(value.Data.M11, value.Data.M12, value.Data.M13, value.Data.M14) : default;

    private void Put(string name, Kind kind, in Matrix4x4 data)
    {
        if (!values.TryGetValue(name, out var value))
        {
            value = new Value(name);
            values[name] = value;
            All.Add(value);
        }

        if (value.Kind != kind || value.Data != data)
        {
            value.Kind = kind;
            value.Data = data;
            value.Version = ++Version;
        }
    }

    internal sealed class Value(string name)
    {
        public string Name { get; } = name;

        public Kind Kind { get; set; }

        public Matrix4x4 Data { get; set; }

        /// <summary>The list's version at its last change.</summary>
        public int Version { get; set; }
    }
}
