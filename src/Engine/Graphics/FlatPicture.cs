using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine.Graphics;

/// <summary>A four-cornered part of a picture in the scene, as the shaders read it.</summary>
/// <param name="lampLight">Light of the lamps around it, 0 to 1; below 0 it shows its own colours, whatever the light.</param>
public readonly struct FlatPicture(in SpritePart part, in Matrix4x4 world, Colour colour, float lampLight)
{
    /// <summary>Its lower left corner, and the edges that begin there.</summary>
    public readonly Vector3 Corner = Vector3.Transform(new Vector3(part.Area.Corner, 0), world);
    public readonly Vector3 Across = Vector3.TransformNormal(new Vector3(part.Area.Width, 0, 0), world);
    public readonly Vector3 Up = Vector3.TransformNormal(new Vector3(0, part.Area.Height, 0), world);

    /// <summary>Where that corner lies in the picture, from its upper left one, and how far the edges reach there.</summary>
    public readonly Vector4 Texels = new(part.Part.X, 1 - part.Part.Y, part.Part.Width, -part.Part.Height);

    /// <summary>Its tint, multiplied by alpha.</summary>
    public readonly Vector4 Colour = new(colour.ToVector3() * colour.A, colour.A);

    public readonly float LampLight = lampLight;

    public Vector3 Centre => Corner + ((Across + Up) / 2);
}

/// <summary>A flat picture's place in the drawing order.</summary>
public readonly record struct FlatCopy(PixelPicture Picture, FlatPicture Shape, int Order, float Nearness, int Number) : IComparable<FlatCopy>
{
    public int CompareTo(FlatCopy other)
    {
        var order = Order.CompareTo(other.Order);
        order = order == 0 ? Nearness.CompareTo(other.Nearness) : order;
        return order == 0 ? Number.CompareTo(other.Number) : order;
    }
}
