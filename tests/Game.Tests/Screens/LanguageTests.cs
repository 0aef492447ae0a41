using System.Text.RegularExpressions;
using Drossmere.Content.Texts;
using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Screens;

public sealed partial class LanguageTests
{
    private const char Mark = '~';

    /// <summary>Letters that are smaller than so much of their designed size are hard to read.</summary>
    private const float SmallestShare = 0.6f;

    /// <summary>In a small window nobody can read smaller ones at all.</summary>
    private const float SmallestSize = 22;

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

    /// <summary>It may take minutes until the player is told of somebody, and by then he may read another language.</summary>
    [Fact]
    public void WhoeverIsIntroducedLaterIsSoInTheLanguageOfThatMoment()
    {
        using var game = WholeGame.WithMarlo();
        var zombie = GameDataSet.Instance.zombieDataDictionary.Last();
        Turns.Instance.SettleIn();
        ClientService.Instance.ServerService!.UnLockZombie(zombie.Key);
        game.Run(1);
        Localization.Instance.Language = Language.DEU;
        game.Until(() => game.Listened() && MessageBoxManager.Instance.CurrentOpenMSG == ScreenStates.NewZombieMessageBox, seconds: 300).Run(1);
        Assert.True(game.Sees(Localization.Instance.Get(zombie.Value.ZombieName)!));
    }

    /// <summary>
    /// Opens everything in each language that this machine has letters for. Where one of many stands, such as the name of a
    /// room, the others of its kind must fit too.
    /// </summary>
    [Fact]
    public void EveryTextHasRoomInEveryLanguage()
    {
        using var game = WholeGame.WithSquad();
        var languages = GameTexts.Offered.Where(Localization.CanShow).ToDictionary(language => language, language => new Kinds(language));
        var english = languages[Language.ENU];
        var tried = new HashSet<(Language, string, string)>();
        var faults = new HashSet<string>();
        foreach (var panel in Tour.Through(game))
        {
            foreach (var (language, kinds) in languages)
            {
                Localization.Instance.Language = language;
                Tour.Live(game.App, 0.1);
                foreach (var text in panel.GetAllBelow<Text>().Where(text => text.Plain.Any(char.IsLetterOrDigit)))
                {
                    var (content, plain) = (text.Content, text.Plain.Trim());
                    Look(text);
                    if ((kinds.Of(plain) ?? english.Of(plain)) is not { } kind || !tried.Add((language, $"{panel.Name}/{text.Object.Parent?.Name}", kind)))
                    {
                        continue;
                    }

                    foreach (var other in kinds.All(kind))
                    {
                        text.Content = content.Replace(plain, other, StringComparison.Ordinal);
                        Look(text);
                    }

                    text.Content = content;
                }

                void Look(Text text)
                {
                    if (language == Language.FRA && EnglishNumber().IsMatch(text.Plain))
                    {
                        faults.Add($"{panel.Name}/{text.Object.Parent?.Name}: {text.Plain} is no French number");
                    }

                    if (IsTight(text))
                    {
                        // Some places grow with their words, a frame later.
                        Tour.Live(game.App, 0.02);
                        if (IsTight(text))
                        {
                            faults.Add($"{language} {panel.Name}/{text.Object.Parent?.Name}: {text.Plain}");
                        }
                    }
                }
            }

            // The next one opens in English.
            Localization.Instance.Language = Language.ENU;
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults.Order()));
    }

    /// <summary>1.5 and 3%, which French people write 1,5 and 3 %; a version has more dots.</summary>
    [GeneratedRegex(@"(?<![.\d])\d+\.\d+(?![.\d])|\d%")]
    private static partial Regex EnglishNumber();

    private static bool IsTight(Text text) => text.Overflows || text.TearsWords || text.FittedSize < SmallestShare * text.LargestSize || text.FittedSize < SmallestSize;

    /// <summary>Texts of a language of which any can stand where one of them does: names, or what is said of them.</summary>
    private sealed class Kinds
    {
        private readonly Dictionary<string, string> kindOf = [];
        private readonly ILookup<string, string> texts;

        public Kinds(Language language)
        {
            var all = GameTexts.Read(language);
            var parents = all.Keys.Select(key => key[..Math.Max(0, key.LastIndexOf('.'))]).ToHashSet();
            texts = all.Where(text => text.Key.Count(letter => letter == '.') > 1 || parents.Contains(text.Key) || text.Key.StartsWith("Tutorial.", StringComparison.Ordinal)).ToLookup(text => KindOf(text.Key), text => text.Value);
            foreach (var kind in texts)
            {
                foreach (var text in kind)
                {
                    kindOf.TryAdd(text, kind.Key);
                }
            }
        }

        public string? Of(string text) => kindOf.GetValueOrDefault(text);

        public IEnumerable<string> All(string kind) => texts[kind];

        /// <summary>"Room.Kitchen.2" is one of "Room.#".</summary>
        private static string KindOf(string key)
        {
            var parts = key.Split('.');
            return parts.Length < 3 ? parts[0] : $"{parts[0]}.{(char.IsAsciiDigit(parts[^1][0]) ? "#" : parts[^1])}";
        }
    }
}
