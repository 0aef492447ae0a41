using Drossmere.Game.Client.Shell;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>What shows a number, a state or how far something has come.</summary>
public static partial class Kit
{
    /// <summary>A currency or another value over the world; with a plus button when one can get more.</summary>
    public static SceneObject Pill(string icon, string value, bool hasPlus = false, float height = 64)
    {
        var plus = height * 0.8f;
        return new SceneObject("Pill").Sized(236, height).Has(new PillFace()).With(
            Icon(icon).At(Spot.Left, -height * 0.19f, 1, height * 1.22f, height * 1.22f),
            Words(value, Lettering.Value.Sized(height * 0.56f).In(Colour.White)).Named("Value").Fill(height * 1.1f, 0, hasPlus ? height * 0.95f : height * 0.4f),
            hasPlus ? PlusButton(plus).At(Spot.Right, 6, 0, plus, plus) : null);
    }

    /// <summary>A bar with words on it; <see cref="BarFace"/> or a slider tells how full it is.</summary>
    public static SceneObject Bar(Role role, float share, string label = "", bool isWorking = false, float height = 42) =>
        new SceneObject("Bar").Sized(402, height).Has(new BarFace { Role = role, FillAmount = share, IsWorking = isWorking, TakesTaps = false }).With(
            Words(label, Lettering.Over(Tone.Ink, height * 0.66f, 3, 0)).Fill(height / 2, 0, height / 2));

    public static SceneObject Badge(string text = "!", Role role = Role.Close, float height = 46)
    {
        var badge = new SceneObject("Badge").Sized(height, height).Has(new BadgeFace { Role = role }).With(
            Words(text, Lettering.Value.Sized(height * 0.58f).In(Colour.White)));
        return badge.Has(new HugWords { Margin = height * 0.31f }, new Beat()).Untouchable();
    }

    /// <summary>An outlined label: a level, a trade, a condition.</summary>
    public static SceneObject Tag(string text = "", Role role = Role.Chosen, float size = 28) =>
        new SceneObject("Tag").Sized(100, size * 1.55f).Has(new TagFace { Role = role }).With(
            Words(text, Lettering.Over(Tone.Of(role).Outline, size, 2.5f, 0))).Has(new HugWords { Margin = size * 0.55f }).Untouchable();

    /// <summary>The square picture of a thing.</summary>
    public static SceneObject Tile(string icon, Colour top, Colour bottom, float size = 160) =>
        new SceneObject("Tile").Sized(size, size).Has(new TileFace { Top = top, Bottom = bottom }).With(Icon(icon, size * 0.76f));

    /// <summary>The small green button that gets more of something.</summary>
    private static SceneObject PlusButton(float size) =>
        new SceneObject("Plus").Has(new ButtonFace { Role = Role.Free, Radius = size * 0.34f, Edge = 6 }).Pressable().With(
            new SceneObject("Label").Has(ButtonFace.LabelPlace(6)).With(Icon("plus", size * 0.56f)));

    /// <summary>A badge in the upper right corner while there is something of its kinds.</summary>
    public static SceneObject Attention(RedPointType kinds)
    {
        var badge = Badge("0", height: 48).At(Spot.Middle, 0, 0, 48, 48);
        return Group("Attention").At(Spot.TopRight, -8, -14, 48, 48).Has(new RedPointBinder { acceptRedPoint = kinds, target = badge }).With(badge);
    }
}
