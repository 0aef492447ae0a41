using System.Numerics;

namespace Drossmere.Engine.Graphics.Modelling;

/// <summary>
/// The simple shapes that everything is made of. They stand on the ground, their middle above the origin; balls float
/// round theirs. X is to the right, Y up, Z towards the viewer.
/// </summary>
public static class Shapes
{
    private const float UsualBevel = 0.016f;

    /// <summary>A narrower bevel would be less than a pixel wide, and is left out.</summary>
    private const float NarrowestBevel = 0.005f;

    /// <summary>A box whose edges are bevelled: the faces stay flat and the bevels blend between them.</summary>
    public static Shape Box(float width, float height, float depth, Colour colour, float? bevel = null)
    {
        var smallest = MathF.Min(width, MathF.Min(height, depth));
        var cut = VisibleBevel(MathF.Min(bevel ?? MathF.Min(UsualBevel, 0.24f * smallest), smallest * 0.49f));
        var half = new Vector3(width, height, depth) / 2;
        var mesh = new Mesh();

        // Each of the eight corners has one vertex for each of the three faces that meet there.
        for (var axis = 0; axis < 3; axis++)
        {
            for (var corner = 0; corner < 8; corner++)
            {
                var position = new Vector3(0, half.Y, 0);
                for (var k = 0; k < 3; k++)
                {
                    position[k] += Sign(corner, k) * (half[k] - (k == axis ? 0 : cut));
                }

                mesh.Add(position, Axis(axis) * Sign(corner, axis), colour.ToVector3());
            }
        }

        for (var axis = 0; axis < 3; axis++)
        {
            var (u, v) = ((axis + 1) % 3, (axis + 2) % 3);
            for (var side = 0; side < 2; side++)
            {
                var first = (axis * 8) + (side << axis);
                mesh.Square(first, first + (1 << u), first + (1 << u) + (1 << v), first + (1 << v));
            }

            for (var edge = 0; edge < 4; edge++)
            {
                var start = ((edge & 1) << u) + ((edge >> 1) << v);
                var end = start + (1 << axis);
                mesh.Square((u * 8) + start, (u * 8) + end, (v * 8) + end, (v * 8) + start);
            }
        }

        for (var corner = 0; corner < 8; corner++)
        {
            mesh.Triangle(corner, 8 + corner, 16 + corner);
        }

        return new Shape(mesh);
    }

    /// <summary>A box with truly round edges: pillows, heads, everything soft.</summary>
    public static Shape Cushion(float width, float height, float depth, Colour colour, float? radius = null, int detail = 0)
    {
        var half = new Vector3(width, height, depth) / 2;
        var smallest = MathF.Min(half.X, MathF.Min(half.Y, half.Z));
        var round = MathF.Min(radius ?? smallest * 0.9f, smallest);
        var core = half - new Vector3(round);
        var cuts = detail > 0 ? detail : round < 0.03f ? 1 : round < 0.08f ? 2 : 3;
        var mesh = new Mesh();
        for (var axis = 0; axis < 3; axis++)
        {
            var (u, v) = ((axis + 1) % 3, (axis + 2) % 3);
            var (across, along) = (Cuts(core[u], round, cuts), Cuts(core[v], round, cuts));
            for (var side = -1; side <= 1; side += 2)
            {
                var start = mesh.Vertices.Count;
                foreach (var a in across)
                {
                    foreach (var b in along)
                    {
                        var onBox = Axis(axis) * half[axis] * side;
                        onBox[u] = a;
                        onBox[v] = b;
                        var middle = Vector3.Clamp(onBox, -core, core);
                        var normal = Vector3.Normalize(onBox - middle);
                        mesh.Add(middle + (normal * round) + (Vector3.UnitY * half.Y), normal, colour.ToVector3());
                    }
                }

                Grid(mesh, start, across.Length, along.Length);
            }
        }

        return new Shape(mesh);
    }

    /// <summary>A drum, or a cone when its top has another radius.</summary>
    public static Shape Cylinder(float radius, float height, Colour colour, float? top = null, int sides = 0, float? bevel = null)
    {
        var (upper, widest) = (top ?? radius, MathF.Max(radius, top ?? radius));
        var cut = VisibleBevel(MathF.Min(bevel ?? 0.014f, MathF.Min(widest * 0.3f, height * 0.3f)));
        var slope = Vector2.Normalize(new Vector2(height, radius - upper));
        var rims = Loft.Circle(sides > 0 ? sides : SidesFor(widest));
        (float Radius, float Height, Vector2 Slope)[] profile =
        [
            (MathF.Max(0, radius - cut), 0, -Vector2.UnitY),
            (float.Lerp(radius, upper, cut / height), cut, slope),
            (float.Lerp(upper, radius, cut / height), height - cut, slope),
            (MathF.Max(0, upper - cut), height, Vector2.UnitY),
        ];
        var steps = profile.Select(step => new Step(1 - step.Radius, step.Height, step.Slope)).ToArray();
        return new Shape(Loft.Make(rims, steps, colour).Closed(rims.Length, steps.Length));
    }

    /// <summary>A blade of grass or an icicle: the least that can be seen from all sides.</summary>
    public static Shape Spike(float radius, float height, Colour colour)
    {
        var mesh = new Mesh();
        for (var side = 0; side < 3; side++)
        {
            var (from, to) = (Loft.Direction(side * 120) * radius, Loft.Direction((side + 1) * 120) * radius);
            var normal = Vector3.Normalize(new Vector3(from.X + to.X, radius, from.Y + to.Y));
            mesh.Triangle(
                mesh.Add(new Vector3(from.X, 0, from.Y), normal, colour.ToVector3()),
                mesh.Add(new Vector3(to.X, 0, to.Y), normal, colour.ToVector3()),
                mesh.Add(new Vector3(0, height, 0), normal, colour.ToVector3()));
        }

        return new Shape(mesh);
    }

    /// <summary>Turned on a lathe: the radius at each height, from the foot up, smooth between.</summary>
    public static Shape Lathe(Colour colour, params ReadOnlySpan<(float Radius, float Height)> profile)
    {
        var widest = 0f;
        var steps = new Step[profile.Length];
        for (var i = 0; i < profile.Length; i++)
        {
            var (below, above) = (profile[Math.Max(0, i - 1)], profile[Math.Min(profile.Length - 1, i + 1)]);
            var slope = new Vector2(above.Height - below.Height, below.Radius - above.Radius);
            widest = MathF.Max(widest, profile[i].Radius);
            steps[i] = new Step(1 - profile[i].Radius, profile[i].Height, slope.LengthSquared() > 1e-12f ? Vector2.Normalize(slope) : Vector2.UnitY);
        }

        return new Shape(Loft.Make(Loft.Circle(SidesFor(widest)), steps, colour));
    }

    /// <summary>A ball round the origin, or an egg when given three radii.</summary>
    public static Shape Ball(float radius, Colour colour, int detail = 0) => Ball(radius, radius, radius, colour, detail);

    public static Shape Ball(float width, float height, float depth, Colour colour, int detail = 0)
    {
        var sides = detail > 0 ? detail : SidesFor(MathF.Max(width, MathF.Max(height, depth)) * 0.8f);
        var rings = Math.Max(4, (sides * 5 / 8) + 1);
        var steps = Enumerable.Range(0, rings + 1)
            .Select(i => Loft.Direction((i * 180f / rings) - 90))
            .Select(way => new Step(1 - way.X, way.Y, way)).ToArray();
        return new Shape(Loft.Make(Loft.Circle(sides), steps, colour)).Scale(width, height, depth);
    }

    /// <summary>A flat thing with rounded corners seen from above: brims, table tops, kerbs.</summary>
    public static Shape Plate(float width, float height, float depth, float corner, Colour colour, float? bevel = null)
    {
        var round = MathF.Min(corner, MathF.Min(width, depth) / 2);
        var steps = Loft.Bevelled(height, VisibleBevel(MathF.Min(bevel ?? 0.012f, height * 0.35f)));
        var rims = Loft.RoundedRectangle(width, depth, round, round < 0.05f ? 3 : 5);
        return new Shape(Loft.Make(rims, steps, colour).Closed(rims.Length, steps.Length));
    }

    /// <summary>Cut out of a board that stands upright and faces the viewer; the origin is where the drawing has it.</summary>
    public static Shape Board(float thickness, Colour colour, params ReadOnlySpan<Vector2> outline)
    {
        var bevel = VisibleBevel(MathF.Min(0.012f, thickness * 0.25f));
        var rims = Outline.Rims(outline);
        var steps = Loft.Bevelled(thickness, bevel);

        // Lying, the drawing's top points away from the viewer.
        var lying = rims.Select(rim => new Rim(Lay(rim.Point), Lay(rim.Outwards), Lay(rim.Normal))).ToArray();
        var mesh = Loft.Make(lying, steps, colour);
        var corners = rims.Where((_, i) => i % 2 == 0).Select(rim => rim.Point - (rim.Outwards * bevel)).ToArray();
        foreach (var (a, b, c) in Outline.Triangles(corners))
        {
            foreach (var step in new[] { 0, steps.Length - 1 })
            {
                mesh.Triangle((a * 2 * steps.Length) + step, (b * 2 * steps.Length) + step, (c * 2 * steps.Length) + step);
            }
        }

        return new Shape(mesh).At(0, -thickness / 2, 0).Tip(90);

        static Vector2 Lay(Vector2 drawn) => new(drawn.X, -drawn.Y);
    }

    /// <summary>The same for a drawing whose corners are written down.</summary>
    public static Shape Board(float thickness, Colour colour, params ReadOnlySpan<(float X, float Y)> outline)
    {
        var corners = new Vector2[outline.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = new Vector2(outline[i].X, outline[i].Y);
        }

        return Board(thickness, colour, corners);
    }

    /// <summary>A stick between two points.</summary>
    public static Shape Rod(Vector3 from, Vector3 to, float radius, Colour colour, float? end = null)
    {
        var way = to - from;
        return Cylinder(radius, way.Length(), colour, end).Moved(Matrix4x4.CreateFromQuaternion(Between(Vector3.UnitY, Vector3.Normalize(way))) * Matrix4x4.CreateTranslation(from));
    }

    /// <summary>A pipe, wire or rail through all the points.</summary>
    public static Shape Tube(float radius, Colour colour, params ReadOnlySpan<Vector3> path)
    {
        var sides = SidesFor(radius);
        var mesh = new Mesh();
        var last = Vector3.Normalize(path[1] - path[0]);
        var across = Vector3.Transform(Vector3.UnitX, Between(Vector3.UnitY, last));
        for (var i = 0; i < path.Length; i++)
        {
            var before = Vector3.Normalize(path[Math.Max(1, i)] - path[Math.Max(1, i) - 1]);
            var after = Vector3.Normalize(path[Math.Min(path.Length - 1, i + 1)] - path[Math.Min(path.Length - 1, i + 1) - 1]);
            var along = Vector3.Normalize(before + after + (before * 1e-4f));
            across = Vector3.Transform(across, Between(last, along));
            across = Vector3.Normalize(across - (along * Vector3.Dot(across, along)));
            last = along;
            var up = Vector3.Cross(along, across);

            // A ring in a bend is cut aslant and longer there, so that the pipe keeps its width.
            var bend = Vector3.Cross(before, after);
            var wider = 1 / MathF.Max(0.35f, Vector3.Dot(before, along));
            var outwards = bend.LengthSquared() > 1e-8f ? Vector3.Normalize(Vector3.Cross(along, bend)) : Vector3.Zero;
            for (var k = 0; k < sides; k++)
            {
                var way = Loft.Direction(k * 360f / sides);
                var normal = (across * way.X) + (up * way.Y);
                var stretch = outwards * Vector3.Dot(normal, outwards) * (wider - 1);
                mesh.Add(path[i] + ((normal + stretch) * radius), normal, colour.ToVector3());
            }
        }

        for (var i = 0; i < path.Length - 1; i++)
        {
            for (var k = 0; k < sides; k++)
            {
                var next = (k + 1) % sides;
                mesh.Square((i * sides) + k, (i * sides) + next, ((i + 1) * sides) + next, ((i + 1) * sides) + k);
            }
        }

        Cap(mesh, 0, sides, path[0], path[0] - path[1]);
        Cap(mesh, (path.Length - 1) * sides, sides, path[^1], path[^1] - path[^2]);
        return new Shape(mesh);
    }

    /// <summary>A ring lying on the ground: tyres, lifebuoys, hoops.</summary>
    public static Shape Ring(float radius, float thickness, Colour colour)
    {
        var sides = Math.Min(8, SidesFor(thickness / 2));
        var profile = Enumerable.Range(0, sides + 1).Select(i => Loft.Direction((i * 360f / sides) - 90))
            .Select(way => (radius + (way.X * thickness / 2), (thickness / 2) + (way.Y * thickness / 2))).ToArray();
        return Lathe(colour, profile);
    }

    /// <summary>A finely divided sheet on the ground that carries baked shade; its colour may change from place to place, 0 to 1.</summary>
    public static Shape Sheet(float width, float depth, Func<float, float, Colour> colour, float step = 0.1f)
    {
        var (columns, rows) = (Math.Max(1, (int)MathF.Ceiling(width / step)), Math.Max(1, (int)MathF.Ceiling(depth / step)));
        var mesh = new Mesh();
        for (var i = 0; i <= columns; i++)
        {
            for (var j = 0; j <= rows; j++)
            {
                var (x, z) = ((float)i / columns, (float)j / rows);
                mesh.Add(new Vector3((x - 0.5f) * width, 0, (0.5f - z) * depth), Vector3.UnitY, colour(x, z).ToVector3());
            }
        }

        Grid(mesh, 0, columns + 1, rows + 1);
        return new Shape(mesh).Flat();
    }

    public static Shape Sheet(float width, float depth, Colour colour, float step = 0.1f) => Sheet(width, depth, (_, _) => colour, step);

    /// <summary>Tiles or boards on the ground with joints between them; the colour is told by column and row, from the front left.</summary>
    public static Shape Tiles(float width, float depth, int columns, int rows, float joint, Colour joints, Func<int, int, Colour> colour)
    {
        var (tileWidth, tileDepth) = (width / columns, depth / rows);
        return
        [
            Sheet(width, depth, joints, 0.2f).At(0, -0.006f, 0),
            .. from i in Enumerable.Range(0, columns)
               from j in Enumerable.Range(0, rows)
               select Sheet(tileWidth - joint, tileDepth - joint, colour(i, j), 0.16f)
                   .At((i + 0.5f - (columns / 2f)) * tileWidth, 0, ((rows / 2f) - j - 0.5f) * tileDepth),
        ];
    }

    /// <summary>Several parts as one, to go on with: <c>Group(lid, knob).Lean(20)</c>.</summary>
    public static Shape Group(params ReadOnlySpan<Shape> parts) => Shape.Join(parts);

    /// <summary>The same thing several times, told by its number.</summary>
    public static Shape Each(int count, Func<int, Shape> part) => [.. Enumerable.Range(0, count).Select(part)];

    /// <summary>The same thing several times, evenly round the middle: on a circle, or on an oval that reaches so far aside and so far to the front.</summary>
    public static Shape Circle(int count, float aside, float front, Func<int, Shape> part) => Each(count, i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
        return part(i).At(cos * aside, 0, sin * front);
    });

    /// <summary>Something on the left (-1) and on the right (1).</summary>
    public static Shape Both(Func<int, Shape> part) => [part(-1), part(1)];

    /// <summary>Something at four corners, told by its side in x and z.</summary>
    public static Shape Corners(Func<int, int, Shape> part) => [part(-1, -1), part(1, -1), part(-1, 1), part(1, 1)];

    private static float VisibleBevel(float width) => width < NarrowestBevel ? 0 : width;

    private static int SidesFor(float radius) => Math.Clamp(4 + (int)MathF.Round(MathF.Sqrt(radius) * 24), 5, 24);

    private static Vector3 Axis(int axis) => axis switch { 0 => Vector3.UnitX, 1 => Vector3.UnitY, _ => Vector3.UnitZ };

    private static int Sign(int corner, int axis) => ((corner >> axis) & 1) == 1 ? 1 : -1;

    /// <summary>Where a rounded side is cut, from one end to the other, so that its round edges get even steps.</summary>
    private static float[] Cuts(float core, float round, int cuts)
    {
        var edge = Enumerable.Range(0, cuts + 1).Select(i => core + (round * MathF.Tan(i * MathF.PI / 4 / cuts))).ToArray();
        return [.. edge.Reverse().Select(cut => -cut).SkipLast(core < 0.002f ? 1 : 0), .. edge];
    }

    private static void Grid(Mesh mesh, int start, int columns, int rows)
    {
        for (var i = 0; i < columns - 1; i++)
        {
            for (var j = 0; j < rows - 1; j++)
            {
                var corner = start + (i * rows) + j;
                mesh.Square(corner, corner + 1, corner + rows + 1, corner + rows);
            }
        }
    }

    private static void Cap(Mesh mesh, int ring, int sides, Vector3 middle, Vector3 normal)
    {
        var outwards = Vector3.Normalize(normal);
        var centre = mesh.Add(middle, outwards, mesh.Vertices[ring].Colour);
        for (var k = 0; k < sides; k++)
        {
            mesh.Triangle(centre, ring + k, ring + ((k + 1) % sides));
        }
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    private static Quaternion Between(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() > 1e-8f
            ? Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1)))
            : Vector3.Dot(from, to) > 0 ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI);
    }
}
