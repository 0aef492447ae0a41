using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>The player's purse along the upper edge.</summary>
internal static class Counters
{
    public static SceneObject Build() => Group("Counters").AcrossTop(34, 64).Model(PlayerCharacter.BindingName).With(
        Pill("gold", "").Bind(nameof(PlayerCharacter.ViewGold)).At(Spot.TopLeft, 52, 0, 270, 64),
        Pill("diamond", "").Bind(nameof(PlayerCharacter.ViewDiamond)).At(Spot.TopLeft, 384, 0, 220, 64),
        Pill("heart", "").Bind(nameof(PlayerCharacter.ViewHeart)).At(Spot.TopLeft, 666, 0, 200, 64));

    /// <summary>What makes people better.</summary>
    public static SceneObject ForPeople() => Group("Counters").AcrossTop(34, 64).Model(PlayerCharacter.BindingName).With(
        Pill("gold", "").Bind(nameof(PlayerCharacter.ViewGold)).At(Spot.TopLeft, 52, 0, 270, 64),
        Pill("experience", "").Bind(nameof(PlayerCharacter.ViewExp)).At(Spot.TopLeft, 384, 0, 220, 64),
        Pill("planks", "").Bind(nameof(PlayerCharacter.ViewMaterial)).At(Spot.TopLeft, 666, 0, 200, 64));
}
