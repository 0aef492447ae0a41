/*
 * Opens the main menu in the running game, then fills and shows its tutorial layer by hand, with
 * the round hole and the hand sharing one target point.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Gallery.Interface;

/// <summary>A lesson over the main screen: somebody who tells, and the hand that points through the dark.</summary>
internal static class LessonPage
{
    private static readonly Vector2 Target = new(0, 60);

    public static void Build()
    {
        ScreenPage.Show(ScreenStates.MainMenu);
        // Can be looked up only after Show, which loads the game's scenes.
        var layer = App.Current.Scenes.Single<TutorialLayer>()!;
        layer.contentText.Content = "Somebody is calling for help out there. Tap her, and Marlo runs.";
        layer.contentPortrait.Sprite = App.Current.Resources.Load<Sprite>("Icons/Marlo");
        layer.contentPanel.Active = layer.circleMask.Object.Active = layer.hand.Active = true;
        layer.circleMask.Material = HoleShade.Round;
        // The first two numbers are the hole's centre, the same point the hand gets below.
        App.Current.Get<RenderWorld>().Values.Set(HoleShade.HoleValue, new Vector4(Target, 300, 300));
        layer.hand.LocalPosition = new Vector3(Target, 0);
    }
}
