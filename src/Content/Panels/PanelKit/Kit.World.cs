using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>What floats over the world.</summary>
public static partial class Kit
{
    /// <summary>A bubble over something in the world; its tip is its lower edge's middle.</summary>
    public static SceneObject Bubble(string icon, string text = "", Role role = Role.Neutral, float height = 104)
    {
        var words = role == Role.Neutral ? Lettering.Value.Sized(34) : Lettering.Over(Tone.Of(role).Outline, 34, 3, 0);
        var bubble = new SceneObject("Bubble").Sized(height, height + BubbleFace.Tip).Has(new BubbleFace { Role = role }, new Bob()).Pressable();
        if (text.Length == 0)
        {
            return bubble.With(Icon(icon).At(Spot.Middle, 0, BubbleFace.Tip / 2, height * 0.68f, height * 0.68f));
        }

        return bubble.With(
            Icon(icon).At(Spot.Left, height * 0.17f, BubbleFace.Tip / 2, height * 0.66f, height * 0.66f),
            Words(text, words, Align.Left).Fill(height * 0.9f, BubbleFace.Tip, 0)).Has(new HugWords { Margin = (height * 0.46f) + 13 });
    }

    /// <summary>A round offer at the side, with the time that is left on a plate below.</summary>
    public static SceneObject Offer(string icon, Role role, string time = "", float size = 134)
    {
        var offer = new SceneObject(icon).Sized(size, size).Has(new OfferFace { Role = role }, new Bob()).Pressable().With(
            Icon(icon).At(Spot.Middle, 0, 4, size * 0.62f, size * 0.62f));
        return time.Length == 0 ? offer : offer.With(Plate(time));
    }

    /// <summary>The time of day: a ring that fills as the hours pass.</summary>
    public static SceneObject Clock(string time, float share, bool isNight = false) =>
        new SceneObject("Clock").Sized(132, 132).Has(new ClockFace { FillAmount = share, IsNight = isNight }).With(
            Icon(isNight ? "moon" : "sun").At(Spot.Middle, 0, 6, 78, 78),
            Plate(time));

    /// <summary>A message that passes by, between the offers at the sides.</summary>
    public static SceneObject Toast(string text, string icon) =>
        new SceneObject("Toast").At(Spot.Top, 0, 282, 400, 84).Has(new ToastFace(), new PassBy()).With(
            Icon(icon).At(Spot.Left, 18, 0, 48, 48),
            Words(text, Lettering.Body.Sized(34).In(Tone.Cream)).Fill(96, 10, 42, 10)).Has(new HugWords { Margin = 69, Widest = 690 }).Untouchable();

    /// <summary>A plate that hangs on the lower edge of something round.</summary>
    private static SceneObject Plate(string text) =>
        new SceneObject("Plate").At(Spot.Bottom, 0, -16, 100, 40).Has(new PlateFace()).With(
            Words(text, Lettering.Value.Sized(26))).Has(new HugWords { Margin = 15 }).Untouchable();
}
