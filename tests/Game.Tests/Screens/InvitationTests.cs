/*
 * Checks that the button to the neighbours is shown only with an https link in the settings, and
 * that a visit opens just this link and closes the box. The settings are replaced before the
 * mission is completed.
 */
using Drossmere.Core;
using Drossmere.Game.Client.Screens.Community;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Server;
using Newtonsoft.Json.Linq;

namespace Drossmere.Game.Tests.Screens;

public sealed class InvitationTests
{
    [Theory]
    [InlineData("https://neighbours.example/", true)]
    [InlineData("http://neighbours.example/", false)]
    [InlineData("", false)]
    public void TheNeighboursInviteWhereThereIsALink(string link, bool isThere)
    {
        using var game = WholeGame.WithMarlo();
        game.App.Provide(new Settings(new JObject { ["Community"] = new JObject { ["Link"] = link } }));
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            // Completed in all three cases, so that the link alone decides. SaveAndSync passes the
            // change on to the client.
            rules.State.UnlockMissions[10].State = MissionState.Completed;
            rules.SaveAndSync(Document.State);
        });
        game.Run(0.5);
        Assert.Equal(isThere, game.Shows("Neighbours"));
        if (isThere)
        {
            game.Tap("Neighbours").Run(0.5).Tap("Visit").Run(1);
            Assert.False(ViewModelManager.Model<DiscordViewModel>().JoinNowFlag);
        }

        // Without the button, no link may have been opened.
        Assert.Equal(isThere ? [link] : [], game.App.Get<Links>().Opened);
        Assert.Equal("", MessageBoxManager.Instance.CurrentOpenMSG);
    }
}
