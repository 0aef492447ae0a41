using System.Text.RegularExpressions;
using Drossmere.Content;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Content.Texts;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Interface;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Content;

public sealed class PackageTests : GameTest
{
    public PackageTests()
    {
        DataPackage.Write(App.Folders.Data);
        GameContent.Register(App);
        App.Get<LoggerSettings>().LogLevel = EngineLogger.LogLevel.Warn;
    }

    [Fact]
    public void TheGameLoadsItsTablesWithoutAComplaint()
    {
        var log = Log.Record();
        GameDataSet.Instance.Init();
        Assert.Empty(log);
        Assert.Equal(16, GameDataSet.Instance.levelDataIndexDictionary.Count);
    }

    [Fact]
    public void EveryNameInTheTablesLeadsToSomething()
    {
        GameDataSet.Instance.Init();
        var check = new ReferenceCheck();
        foreach (var table in GameTables.All())
        {
            check.Add(TableFile.PathOf(table.GetType()), table);
        }

        foreach (var (name, layout) in Blueprints.Layouts())
        {
            check.Add($"Common/{name}", layout);
        }

        Assert.Empty(check.Find(Exists));
    }

    [Fact]
    public void TranslationsKeepThePlacesForValuesAndPictures()
    {
        var languages = GameTexts.Languages().ToDictionary(entry => entry.Language, entry => entry.Texts.Values.ToDictionary(text => text.id, text => Places(text.value)));
        foreach (var (language, texts) in languages)
        {
            Assert.All(texts, text => Assert.True(languages[Language.ENU][text.Key] == text.Value, $"{language} {text.Key}: {text.Value}"));
        }

        static string Places(string text) => string.Join(' ', Regex.Matches(text, @"\{\d\}|<icon=[^>]+>").Select(place => place.Value).Order());
    }

    [Fact]
    public void ABetterRoomCostsMoreAndIsWorthMore()
    {
        Assert.All(Road.Houses.Append(GullLight.House).SelectMany(house => house.Rooms.Select(room => (house, room))), static each =>
        {
            var (house, room) = each;
            var (prices, values) = (Steps(house.StepPrice, 0), Steps(house.Value, 1));
            Assert.Equal(prices.Order(), prices);
            Assert.Equal(values.Distinct().Order(), values);
            if (room.Kind == FloorType.Production)
            {
                // On the way to a room and back pass some five seconds.
                var earned = values.Select((gold, step) => gold / (house.CoolDown(room, step + 1) + 5)).ToArray();
                Assert.Equal(earned.Order(), earned);
            }

            double[] Steps<T>(Func<Room, int, T> column, int from) where T : IConvertible => [.. Enumerable.Range(from, house.TopLevel(room)).Select(level => column(room, level).ToDouble(null))];
        });
    }

    [Fact]
    public void EachRoundGoesOnWhereTheLastOneEnded()
    {
        GameDataSet.Instance.Init();
        foreach (var rounds in GameDataSet.Instance.levelDataDictionary.Values)
        {
            var whole = GameDataSet.Instance.LoadBuildingConfig(rounds[1].BuildingName)!;
            var before = whole.ToDictionary(cell => cell.Key, cell => cell.Value.initLevel);
            foreach (var round in rounds.Values)
            {
                var layout = GameDataSet.Instance.LoadBuildingConfig(round.BuildingConfig)!;
                Assert.Equal(before, layout.ToDictionary(cell => cell.Key, cell => cell.Value.initLevel));
                Assert.Contains(layout.Values, cell => cell.targetLevel > cell.initLevel);
                before = layout.ToDictionary(cell => cell.Key, cell => cell.Value.targetLevel);
            }

            Assert.Equal(whole.ToDictionary(cell => cell.Key, cell => cell.Value.targetLevel), before);
        }
    }

    [Fact]
    public void EachRoundBringsSomebodyNew()
    {
        GameDataSet.Instance.Init();
        var met = new HashSet<string>();
        Assert.All(Road.Stretches, stretch => Assert.True(
            GameDataSet.Instance.GetLevelData(stretch.Id)!.UnlockCharactersID.Any(met.Add) || ZombieTable.All.Any(kind => (kind.Level, kind.Round) == (stretch.House.Level, stretch.Number)),
            $"{stretch.Id} brings nobody new"));
    }

    [Fact]
    public void WhatIsPaidStaysFarFromTheLargestNumber()
    {
        GameDataSet.Instance.Init();
        var data = GameDataSet.Instance;
        Assert.InRange(data.floorAbilityDictionary.Values.Max(row => row.UpgradeCost.defaultValue!.Value), 1, int.MaxValue / 4);
        Assert.InRange(data.luckySpinDataDictionary.Values.Max(row => row.RewardNumber), 1, int.MaxValue / 4);
        Assert.InRange(data.airDropDataDictionary.Values.Max(row => row.K.defaultValue!.Value * row.RewardCount), 1, int.MaxValue / 4);
    }

    private bool Exists(ReferenceAttribute kind, string name) => kind switch
    {
        TextKeyAttribute => Localization.Instance.Get(name) != null,
        LayoutAttribute => DataManager.Instance.Load<BuildingTableContainer>($"Common/{name}") != null,
        SpriteAttribute => App.Resources.Has<Sprite>($"Icons/{name}"),
        SceneNameAttribute => App.Scenes.Has(name),
        _ => App.Resources.Has<Template>(name),
    };
}
