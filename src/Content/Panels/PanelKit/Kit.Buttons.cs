using Drossmere.Content.Icons;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Game.Presentation.Vibration;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Everything that can be pressed.</summary>
public static partial class Kit
{
    /// <summary>A button with its words, and a smaller second line for what it costs or why it cannot be used. One that repeats acts on while it is held.</summary>
    public static SceneObject Button(Role role, string label = "", string? second = null, float size = 42, bool repeats = false)
    {
        var (isPlain, tone) = (role == Role.Neutral, Tone.Of(role));
        var words = isPlain ? Lettering.Name.Sized(size) : Lettering.Over(tone.Outline, size);
        var place = new SceneObject("Label").Has(ButtonFace.LabelPlace(12));
        if (second is null)
        {
            place.With(Words(label, words).Fill(14, 4, 14, 4));
        }
        else
        {
            var small = MathF.Max(28, size * 0.66f);
            var below = isPlain ? Lettering.Note.Sized(small) : Lettering.Over(tone.Outline, small, 2.5f, 0) with { Weight = Weight.Bold };
            place.With(
                Words(label, words).At(Spot.Middle, 0, size * 0.42f, 0, size * 1.3f).Wide(14),
                Words(second, below).Named("Second").At(Spot.Middle, 0, -size * 0.68f, 0, small * 1.3f).Wide(12));
        }

        return new SceneObject(label).Sized(266, 126).Has(new ButtonFace { Role = role }).Pressable(repeats).With(place);
    }

    /// <summary>Shows a value of the model in a button's second line.</summary>
    public static SceneObject BindSecond(this SceneObject button, string path)
    {
        button.Find("Label")!.Find("Second")!.Bind(path);
        return button;
    }

    public static SceneObject LocalizeSecond(this SceneObject button, string key)
    {
        button.Find("Label")!.Find("Second")!.Localize(key);
        return button;
    }

    /// <summary>Makes a part a button that is heard and felt. One that repeats rests in lessons, so that nobody runs past what he is being shown.</summary>
    public static SceneObject Pressable(this SceneObject part, bool repeats = false) => part.Has(
        repeats ? new ContinuousButton { MayRepeat = static () => TutorialManager.Instance.IsTutorialIdle() } : new Button(),
        new AudioPlayer(),
        new VibrationButton());

    /// <summary>Makes a button grey as long as the model says so; a tap still reaches it, to be told why.</summary>
    public static SceneObject RestsWhen(this SceneObject button, string path) => button.Has(new RestBinder { Path = path, Role = button.Get<ButtonFace>()!.Role });

    /// <summary>A square button with a picture.</summary>
    public static SceneObject IconButton(string icon, float size = 92, Role role = Role.Neutral) =>
        IconButton(icon, size, role, new ButtonFace { Role = role, Radius = size * 0.3f, Edge = 10 }, 0.62f);

    /// <summary>A round button with a picture.</summary>
    public static SceneObject RoundButton(string icon, float size = 92) =>
        IconButton(icon, size, Role.Close, new ButtonFace { Role = Role.Close, Radius = size / 2, Edge = 9 }, 0.5f);

    public static SceneObject CloseButton() => RoundButton("close", 96).Named("Close").At(Spot.TopRight, 4, -44, 96, 96);

    /// <summary>One of the large buttons of the dock.</summary>
    public static SceneObject DockButton(string icon, string label, bool isMiddle = false)
    {
        var (width, height) = isMiddle ? (216, 200) : (188, 164);
        var words = isMiddle ? Lettering.Over(Tone.Of(Role.Chosen).Outline, 34, 3.5f, 2) : Lettering.Value.Sized(30);
        var place = new SceneObject("Label").Has(ButtonFace.LabelPlace(14)).With(
            Icon(icon).At(Spot.Middle, 0, 20, isMiddle ? 124 : 98, isMiddle ? 124 : 98),
            Words(label, words).At(Spot.Middle, 0, isMiddle ? -62 : -50, width - 24, 44));
        return new SceneObject(label).Sized(width, height)
            .Has(new ButtonFace { Role = isMiddle ? Role.Chosen : Role.Neutral, Radius = 40, Edge = 14 })
            .Pressable().With(place);
    }

    private static SceneObject IconButton(string icon, float size, Role role, ButtonFace face, float share)
    {
        var picture = Icon(icon, size * share);
        if (role == Role.Neutral && IconCatalogue.IsSign(icon))
        {
            picture.Get<Picture>()!.Colour = Tone.Ink;
        }

        return new SceneObject(icon).Sized(size, size).Has(face).Pressable().With(
            new SceneObject("Label").Has(ButtonFace.LabelPlace(face.Edge)).With(picture));
    }

    private sealed class RestBinder() : WidgetBinder<ButtonFace>(nameof(ButtonFace))
    {
        public required string Path { get; init; }

        public required Role Role { get; init; }

        public bool IsResting
        {
            set => Widget!.Role = value ? Role.Impossible : Role;
        }

        protected override void CreateBindings(ButtonFace widget) => Bind(Path, nameof(IsResting));
    }

    /// <summary>As wide as what it lies on, but for a margin.</summary>
    private static SceneObject Wide(this SceneObject part, float margin)
    {
        var rect = part.Get<LayoutRect>()!;
        (rect.AnchorMin, rect.AnchorMax) = (new(0, rect.AnchorMin.Y), new(1, rect.AnchorMax.Y));
        rect.SizeDelta = rect.SizeDelta with { X = -2 * margin };
        return part;
    }
}
