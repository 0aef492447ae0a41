using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;

namespace Drossmere.Game.Tests.Screens;

public sealed class LanguageTests
{
    private const char Mark = '~';

    /// <summary>Opens everything in English, changes to a language in which every text begins with a mark, and looks for texts without one.</summary>
    [Fact]
    public void EveryTextFollowsTheLanguageAtOnce()
    {
        using var game = WholeGame.NewPlayer();
        game.Watchman.ReadsLog = false;
        var english = DataManager.Instance.Load<TranslationValueContainer>(Localization.TextPath(Language.ENU))!;
        var marked = new TranslationValueContainer { Values = [.. english.Values.Select(entry => new TranslationValue { id = entry.id, value = Mark + entry.value })] };
        File.WriteAllText(Path.Combine(game.App.Folders.Data, $"Data/{Localization.TextPath(Language.IND)}.bytes"), Newtonsoft.Json.JsonConvert.SerializeObject(marked));

        var missing = new List<string>();
        foreach (var panel in game.App.Resources.PathsOf<Template>().Where(path => path.StartsWith("Menu/", StringComparison.Ordinal)).Select(path => path["Menu/".Length..]))
        {
            Localization.Instance.Language = Language.ENU;
            var screens = ScreenManagerEx.Instance;
            if (screens.Knows(panel))
            {
                screens.PushState(panel);
            }
            else
            {
                screens.OpenPanel(panel);
            }

            game.Run(0.1);
            Localization.Instance.Language = Language.IND;
            game.Run(0.1);
            missing.AddRange(screens.GetPanel(panel)!.GetAllBelow<Text>().Where(text => text.Plain.Any(char.IsAsciiLetterLower) && !text.Plain.Contains(Mark, StringComparison.Ordinal) && !text.Plain.StartsWith(VersionData.Program, StringComparison.Ordinal)).Select(text => $"{panel}: {text.Plain}"));
            screens.ClosePanel(panel);
            screens.PushState(ScreenStates.MainMenu);
            game.Run(0.5);
        }

        Assert.True(missing.Count == 0, string.Join("\n", missing.Distinct()));
    }
}
