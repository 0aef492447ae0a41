using Drossmere.Engine.Animation;

namespace Drossmere.Content.Characters;

/// <summary>Which side of a figure; its left is on the viewer's right when it faces us.</summary>
public enum Side
{
    Left = 1,
    Right = -1,
}

/// <summary>
/// The joints that all figures share, people and animals alike: a dog's forelegs are its arms. Angles are in degrees and
/// grow forwards, outwards and in the direction in which a joint bends.
/// </summary>
public static class Limbs
{
    public const int Ground = 0;
    public const int Hips = 1;
    public const int Body = 2;
    public const int Head = 3;
    public const int LeftArm = 4;
    public const int LeftElbow = 5;
    public const int LeftHand = 6;
    public const int RightArm = 7;
    public const int RightElbow = 8;
    public const int RightHand = 9;
    public const int LeftLeg = 10;
    public const int LeftKnee = 11;
    public const int RightLeg = 12;
    public const int RightKnee = 13;
    public const int Tail = 14;

    /// <summary>First of the letters that rise from a sleeper.</summary>
    public const int Snore = 15;

    public const int Snores = 3;

    /// <summary>First of the feathers that fly when a pillow hits.</summary>
    public const int Feather = Snore + Snores;

    public const int Feathers = 6;

    /// <summary>What a sleeper lies on and under.</summary>
    public const int Cot = Feather + Feathers;

    /// <summary>Joints of a figure that stands upright.</summary>
    /// <param name="shoulders">Half the way from shoulder to shoulder, and their height above the hips.</param>
    /// <param name="legs">Half the way from leg to leg.</param>
    public static Skeleton Upright(float size, float hips = 0.2f, float neck = 0.205f, Vector2? shoulders = null, float legs = 0.054f)
    {
        var shoulder = shoulders ?? new Vector2(0.118f, 0.172f);
        return Make(size, new(0, hips, 0), new(0, neck, 0.004f), new(shoulder, 0), new(legs, 0, 0), 0.078f, 0.083f, new(0, 0.03f, -0.08f));
    }

    /// <summary>Joints of a figure on four legs.</summary>
    /// <param name="length">From the forelegs to the hind legs.</param>
    public static Skeleton OnFourLegs(float size, float height, float length, float width, Vector3 head) => Make(
        size,
        new(0, height, 0),
        head,
        new(width / 2, 0, length / 2),
        new(width / 2, 0, -length / 2),
        height * 0.45f,
        height * 0.45f,
        new(0, height * 0.35f, -(length / 2) - 0.04f));

    public static void Stand(this Pose pose, float lift = 0, float lean = 0, float twist = 0, float sway = 0)
    {
        pose.Shift(Hips, y: lift);
        pose.Turn(Body, lean, twist, sway);
    }

    public static void Look(this Pose pose, float down = 0, float aside = 0, float tilt = 0) => pose.Turn(Head, down, aside, tilt);

    public static void Arm(this Pose pose, Side side, float raise, float spread = 8, float bend = 14)
    {
        var shoulder = side == Side.Left ? LeftArm : RightArm;
        pose.Turn(shoulder, -raise, 0, spread * (int)side);
        pose.Turn(shoulder + 1, -bend);
    }

    public static void Arms(this Pose pose, float raise, float spread = 8, float bend = 14)
    {
        pose.Arm(Side.Left, raise, spread, bend);
        pose.Arm(Side.Right, raise, spread, bend);
    }

    public static void Leg(this Pose pose, Side side, float swing, float knee = 4, float spread = 0)
    {
        var hip = side == Side.Left ? LeftLeg : RightLeg;
        pose.Turn(hip, -swing, 0, spread * (int)side);
        pose.Turn(hip + 1, knee);
    }

    public static void Legs(this Pose pose, float swing, float knee = 4, float spread = 0)
    {
        pose.Leg(Side.Left, swing, knee, spread);
        pose.Leg(Side.Right, swing, knee, spread);
    }

    private static Skeleton Make(float size, Vector3 hips, Vector3 neck, Vector3 shoulder, Vector3 leg, float upperArm, float thigh, Vector3 tail)
    {
        Joint[] joints =
        [
            new(-1, Vector3.Zero),
            new(-1, hips),
            new(Hips, Vector3.Zero),
            new(Body, neck),
            .. Arm(1, LeftArm),
            .. Arm(-1, RightArm),
            .. Leg(1, LeftLeg),
            .. Leg(-1, RightLeg),
            new(Body, tail),
            .. Enumerable.Repeat(new Joint(-1, Vector3.Zero) { IsHidden = true }, Snores + Feathers + 1),
        ];
        return new Skeleton(size, joints);

        Joint[] Arm(int side, int first) =>
        [
            new(Body, shoulder with { X = shoulder.X * side }),
            new(first, new Vector3(0, -upperArm, 0)),
            new(first + 1, new Vector3(0, -upperArm * 1.09f, 0)),
        ];

        Joint[] Leg(int side, int first) => [new(Hips, leg with { X = leg.X * side }), new(first, new Vector3(0, -thigh, 0))];
    }
}
