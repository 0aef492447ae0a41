using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Rules.Server;

namespace Drossmere.Game.Tests.Play;

public sealed class ClumsyTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    public void WhoeverFumblesForHalfAnHourCanStillPlay(int level, int seed)
    {
        var game = WholeGame.WithMarlo(new Random(seed));
        var log = Log.Record();
        var developer = () => LocalServerService.Instance.Rules.Developer;
        if (level > 1)
        {
            developer().GMLoadLevel(level);
            game = game.Restart();
        }

        var player = new ClumsyPlayer(game, new Random(seed));
        for (var part = 0; part < 30; part++)
        {
            developer().GMAddGold(100_000);
            player.Play(minutes: 1);
        }

        // Everybody still gets about, if only after a night's sleep.
        player.GoHome();
        var still = CharacterEntityController.Instance!.characters.ToDictionary(body => body, body => body.PosInfo);
        game.Until(
            () =>
            {
                foreach (var body in still.Keys.Where(body => body.PosInfo != still[body]).ToList())
                {
                    still.Remove(body);
                }

                return still.Count == 0;
            },
            seconds: 400);

        // The view is straight again, and the texts are in a language that the next player reads.
        Localization.Instance.Language = Language.ENU;
        game = game.Restart();
        new RichPlayer(game).FinishRound();
        Assert.DoesNotContain(log, entry => entry.Exception != null);
        game.Dispose();
    }

    /// <summary>Nothing but the dice decides how a game goes: neither another thread nor luck of its own.</summary>
    [Fact]
    public void TheSameLuckPlaysTheSameGame()
    {
        Assert.Equal(Play(), Play());

        static string Play()
        {
            using var game = WholeGame.WithMarlo();
            new ClumsyPlayer(game, new Random(1)).Play(minutes: 5);
            var people = CharacterEntityController.Instance!.characters.Select(body => body.Object.Position);
            return $"{game.App.Clock.GameTime} {PlayerCharacter.Instance.Gold} {string.Join(' ', people)} {game.App.Get<Random>().Next()} {string.Join('|', game.Texts)}";
        }
    }
}
