using Drossmere.Engine.Graphics.Modelling;
using static Drossmere.Content.Levels.Nature;

namespace Drossmere.Content.Levels;

/// <summary>What lies behind the house, where the haze begins: low and pale, so that the house wins the picture.</summary>
public static class Backdrops
{
    /// <summary>Green hills with trees, and clouds above.</summary>
    public static Shape Hills() =>
    [
        Hill(26, 3.2f, 0x9CC06A).At(-9, -0.6f, -26),
        Hill(30, 4.2f, 0x8DB56A).At(11, -0.8f, -32),
        Clouds(),
    ];

    public static Shape Clouds() =>
    [
        Cloud(0.9f).At(-4.2f, 8.2f, -14),
        Cloud(1.1f, 0.3f).At(3.6f, 8.9f, -15),
        Cloud(0.7f, 0.6f).At(0.3f, 9.6f, -17),
    ];
}
