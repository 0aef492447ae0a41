/*
 * Builds the box that asks for a rating, bound to UserCommentController. The row makes a Star for
 * each entry in Stars, and the star's own model tells whether it is lit and takes the tap. The
 * request and the thanks share one place, and IsRated swaps them.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Comment;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels.Menu;

/// <summary>Five stars to give.</summary>
internal static class CommentPanel
{
    /// <summary>
    /// Both the height of the row and the side of a star, so that the stars fill the row exactly.
    /// </summary>
    private const float StarSize = 156;

    public static SceneObject Build() => MessageBoxes.Box(
        ScreenStates.UserCommentMessageBox,
        Sign().Localize("Comment"),
        660,
        Icon("nightcap").At(Spot.Top, 0, 86, 150, 150),
        Words(Lettering.Body.Sized(40)).Localize("Comment.Desc").AcrossTop(240, 110, 70, 70).HideWhen(nameof(UserCommentController.IsRated)),
        Words(Lettering.Name.Sized(56)).Localize("Reward.Yes").AcrossTop(240, 110, 70, 70).ShowWhen(nameof(UserCommentController.IsRated)),
        Row(12).AcrossBottom(90, StarSize, 40, 40).Items(nameof(UserCommentController.Stars), Star),
        CloseButton().Named("Later").Command(nameof(UserCommentController.CloseCommand)))
        .Model(nameof(UserCommentController)).Asking(nameof(UserCommentController.CloseCommand));

    /// <summary>
    /// The clear picture gives the star a surface to tap without drawing anything. The full star
    /// covers the empty one, which stays visible beneath.
    /// </summary>
    private static SceneObject Star() => new SceneObject("Star").Sized(StarSize, StarSize).Has(new Picture { Colour = Colour.Clear }, new Bob()).Pressable().Command(nameof(StarItemModel.GiveCommand)).With(
        Icon("star-empty").Fill(),
        Icon("star").Fill().ShowWhen(nameof(StarItemModel.IsLit)));
}
