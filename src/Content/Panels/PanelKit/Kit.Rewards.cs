using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>What rewards and the map are shown with.</summary>
public static partial class Kit
{
    /// <summary>One of several ways to take a reward: how much it gives, and the button that takes it.</summary>
    public static SceneObject Way(Role role, string gives, SceneObject button) => new SceneObject("Way").Sized(292, 240).Has(new WayFace { Role = role }).With(
        Words(gives, Lettering.Over(Tone.Of(role).Outline, 70, 6, 4)).AcrossTop(8, 90, 10, 10),
        button.AcrossBottom(10, 122, 10, 10));

    /// <summary>Begins the commercial that pays for something.</summary>
    public static SceneObject Watch(string command, float size = 42) =>
        Button(Role.Commercial, size: size).Named("Watch").Localize(nameof(TranslationID.Offline_GetAdReward)).Command(command);

    /// <summary>The upper part of a panel on which a prize stands.</summary>
    public static SceneObject Stage() => new SceneObject("Stage").AcrossTop(5, 300, 5, 5).Has(new StageFace());

    /// <summary>The square picture of a piece of equipment, in the colour of its grade.</summary>
    public static SceneObject GearTile(string iconPath, string gradePath, float size = 160) =>
        Tile("bag", GradeBinder.ColoursOf(Grade.D).Top, GradeBinder.ColoursOf(Grade.D).Bottom, size).Bind(iconPath).Has(new GradeBinder { Path = gradePath });

    /// <summary>Beams of light behind a prize.</summary>
    public static SceneObject Rays(float size) => new SceneObject("Rays").Sized(size, size).Has(new RaysFace()).Untouchable();

    /// <summary>The stamp on what is done.</summary>
    public static SceneObject Stamp(float size, bool alwaysFalls = false) => new SceneObject("Stamp").Sized(size, size).Has(new StampFace(), new Thump { AlwaysFalls = alwaysFalls }).With(
        Icon("tick").At(Spot.Middle, 0, 0, size * 0.63f, size * 0.63f)).Untouchable();

    /// <summary>The name of a place on the map; an impossible one is shut.</summary>
    public static SceneObject PlaceName(string name, Role role, string number = "")
    {
        const float Height = 58;
        var isShut = role == Role.Impossible;
        return new SceneObject(name).Sized(200, Height).Has(new PlaceNameFace { Role = role }).Pressable().With(
            Words(name, Lettering.Value.Sized(27).In(isShut ? 0x6A625C : Tone.Ink), Align.Left).Fill(Height + 2, 0, 0),
            isShut ? Icon("lock").At(Spot.Left, 7, 1, 44, 44) : Words(number, Lettering.Over(Tone.Of(role).Outline, 34, 3, 0)).At(Spot.Left, 0, 0, Height, Height)).Has(new HugWords { Margin = 42 });
    }

    /// <summary>Marks where somebody is on the map.</summary>
    public static SceneObject Pin(string icon) => new SceneObject("Pin").Sized(124, 146).Has(new PinFace { TakesTaps = false }, new Bob()).With(
        Icon(icon).At(Spot.Top, 0, 22, 80, 80));
}
