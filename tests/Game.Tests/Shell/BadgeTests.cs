/*
 * Shows how a badge on a screen follows the red points of its view model: the badge is bound to
 * two types, points come and go, and the text drawn a frame later is compared.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.World;

namespace Drossmere.Game.Tests.Shell;

public sealed class BadgeTests : GameTest
{
    [Fact]
    public void ABadgeCountsWhatWantsAttention()
    {
        IconCatalogue.AddTo(App.Resources);
        Bystanders.Join();
        var points = new RedPointViewModel();
        BindingManager.Instance.AddSource(points, nameof(RedPointViewModel));
        Kit.Screen("Menu", 0).With(Kit.Attention(RedPointType.DailyMission | RedPointType.AchievementMission));
        var player = new Playtest(App).Run(0.1);
        Assert.Empty(player.Texts);

        points.RegisterRedPoint(RedPointType.DailyMission, "1");
        points.RegisterRedPoint(RedPointType.DailyMission, "1");
        points.RegisterRedPoint(RedPointType.DailyMission, "2");
        points.RegisterRedPoint(RedPointType.AchievementMission, "1");
        points.RegisterRedPoint(RedPointType.ShopAd, "1");
        // Daily "1" and "2" and achievement "1" make 3: the repeated "1" counts once, and ShopAd
        // lies outside the badge's types.
        Assert.Equal(["3"], player.Run(0.1).Texts);

        points.UnegisterRedPoint(RedPointType.DailyMission, "2");
        Assert.Equal(["2"], player.Run(0.1).Texts);
        points.ClearRedPoint(RedPointType.DailyMission);
        points.UnegisterRedPoint(RedPointType.AchievementMission, "1");
        Assert.Empty(player.Run(0.1).Texts);
        // A point that the badge does not show is still kept in the model.
        Assert.Equal(RedPointType.ShopAd, points.PointValue);
    }
}
