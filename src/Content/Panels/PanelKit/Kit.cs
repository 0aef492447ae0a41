using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Rendering;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>
/// The words from which every screen is made. Each makes one part in the game's look; <see cref="Placing"/> puts parts
/// together. Sizes are for a screen of 1080 × 1920.
/// </summary>
public static partial class Kit
{
    private const string DimName = "Dim";

    /// <summary>
    /// A whole screen. What hangs on it lies where it can be seen and reached in any window; <paramref name="behind"/>
    /// covers the window from edge to edge.
    /// </summary>
    public static SceneObject Screen(string name, int order, params ReadOnlySpan<SceneObject?> behind)
    {
        var screen = new SceneObject(name).Fill().Has(new Canvas { Order = order }, new CanvasSortingGroup());
        screen.With(behind);
        new SceneObject("Content", screen).Fill().Add(new SafePlace());
        return screen;
    }

    /// <summary>The part of a screen on which its things lie.</summary>
    public static SceneObject Content(this SceneObject screen) => screen.Find("Content") ?? screen;

    public static SceneObject WithContent(this SceneObject screen, params ReadOnlySpan<SceneObject?> parts)
    {
        screen.Content().With(parts);
        return screen;
    }

    /// <summary>The back key and a tap beside the panel leave it: by a command of its model, or else they go back from a screen and cancel a box.</summary>
    public static SceneObject Leavable(this SceneObject panel, string command = "")
    {
        panel.Find(DimName)?.Add(new LeavesWhenTapped());
        return panel.Asking(command);
    }

    /// <summary>The same for what asks or gives something: nobody decides by a tap that has missed, so only the back key leaves it.</summary>
    public static SceneObject Asking(this SceneObject panel, string command = "") => panel.Has(new MenuPanelItem { exitCommandPath = command });

    /// <summary>Dims what lies behind a panel, and keeps taps from it.</summary>
    public static SceneObject Dim(float strength = 0.55f) =>
        new SceneObject(DimName).Fill().Has(new Picture { Colour = ((Colour)0x261E4E).WithAlpha(strength) }, new FadeIn(), new SceneCover());

    public static SceneObject Panel(string name = "Panel") => new SceneObject(name).Fill().Has(new PanelFace());

    public static SceneObject Card(string name = "Card", bool isLocked = false) => new SceneObject(name).Sized(948, 228).Has(new CardFace { IsLocked = isLocked });

    public static SceneObject Well(float radius = 30) => new SceneObject("Well").Fill().Has(new WellFace { Radius = radius });

    /// <summary>A part without a look of its own.</summary>
    public static SceneObject Group(string name = "Group") => new SceneObject(name).Fill();

    /// <summary>The name of a panel, on a board that sits on its upper edge.</summary>
    public static SceneObject Sign(string title = "", bool isAboutPeople = false)
    {
        var tone = isAboutPeople ? Tone.Of(Role.Chosen) : Tone.Terracotta;
        var words = Words(title, Lettering.Over(tone.Outline, 60, 4, 4)).Fill(52, 12, 52, 4);
        words.Get<Text>()!.Wraps = false;
        return new SceneObject("Sign").At(Spot.Top, 0, -62, 640, 124).Has(new SignFace { Tone = tone }).With(words);
    }

    /// <summary>Parts side by side.</summary>
    public static SceneObject Row(float spacing = 12, Align align = Align.Centre) => new SceneObject("Row").Fill().Has(new StackLayout { Spacing = new(spacing), Align = align });

    /// <summary>Parts one below the other.</summary>
    public static SceneObject Column(float spacing = 14, VerticalAlign align = VerticalAlign.Top) =>
        new SceneObject("Column").Fill().Has(new StackLayout { IsVertical = true, Spacing = new(spacing), VerticalAlign = align });

    /// <summary>Room for words that come later: from the model, or a text by its key.</summary>
    public static SceneObject Words(Lettering lettering, Align align = Align.Centre) => Words("", lettering, align);

    public static SceneObject Words(string text, Lettering lettering, Align align = Align.Centre) => new SceneObject("Text").Fill().Has(lettering.Write(text, align));

    /// <summary>A picture by name, in its own proportions.</summary>
    public static SceneObject Icon(string name, float size = 64) => new SceneObject("Icon").Sized(size, size).Has(
        new Picture { Sprite = App.Current.Resources.Load<Sprite>($"Icons/{name}"), KeepsShape = true, TakesTaps = false });

    /// <summary>The shelf with the main buttons along the lower edge.</summary>
    public static SceneObject Dock() => new SceneObject("Dock").AcrossBottom(0, 208).Has(new DockFace());
}
