/*
 * Drives characters and equipment through their view models and partly through taps, while the
 * local server applies the real rules. A test usually asks the server or the Developer helper for
 * goods, runs a few frames so that the answer reaches the models, and then executes commands and
 * compares values. That short run matters: models read before it can still show the old state.
 * Badges are checked along the way, since new people and new pieces both raise them. MeetMarlo
 * unlocks the character that most tests need.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Tests.Play;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Screens;

/// <summary>Levels, stars and equipment as the screens show them, with the real rules behind.</summary>
public sealed class CharacterTests : IDisposable
{
    private readonly WholeGame game = WholeGame.NewPlayer();

    private static CharacterViewModel People => ViewModelManager.Model<CharacterViewModel>();

    private static EquipmentViewModel Wardrobe => ViewModelManager.Model<EquipmentViewModel>();

    private static RedPointViewModel Badges => ViewModelManager.Model<RedPointViewModel>();

    private static Developer Developer => LocalServerService.Instance.Rules.Developer;

    private static IServerService Server => ClientService.Instance.ServerService!;

    /// <summary>
    /// Looked up at each use, so it gives whichever model the bag holds at that moment.
    /// </summary>
    private static CharacterItemModel Marlo => BagManager.Instance.CharacterItemModels["Marlo"];

    public void Dispose() => game.Dispose();

    [Fact]
    public void SomebodyUnknownIsAMysteryUntilHeJoins()
    {
        Assert.Equal(("???", "??????", "", false), (Marlo.Name, Marlo.Description, Marlo.IconName, Marlo.CanUpgrade));
        Assert.NotEmpty(Marlo.UnlockOptionDesc!);
        Developer.GMAddExp(10_000);
        // Experience alone does not help somebody who has not joined.
        Assert.False(Marlo.CanUpgrade);
        MeetMarlo();
        Assert.Equal(("Marlo", true, true), (Marlo.Name, Marlo.CanUpgrade, People.CharacterNewFlag));
        // The badge counts the people who can be upgraded, not those who are new.
        Assert.Equal(People.CharacterModels.Where(model => model.CanUpgrade).Count(), Badges.GetRedPointNumber(RedPointType.UnlockCharacter));
        Assert.Equal(["Marlo", "Catherine", "Ombrak", "Nilo", "Fenn", "Dorle"], People.CharacterModels.Select(model => model.ItemID));
        Assert.Equal(5, People.RobotsModels.Count);
    }

    [Fact]
    public void LevelsCostExperienceUpToTheStarAndStarsCostSnapshots()
    {
        MeetMarlo();
        // Without experience the command may be executed but changes nothing, so the level stays
        // 1.
        Marlo.UpgradeCommand!.Execute();
        Assert.Equal(1, Marlo.Level);
        Developer.GMAddExp(1_000_000);
        var (health, power) = (Marlo.Hp, Marlo.Power);
        // Fourteen steps lead from level 1 to 15. The other six tries run into the limit and must
        // change nothing.
        for (var i = 0; i < 20; i++)
        {
            Marlo.UpgradeCommand.Execute();
            game.Run(0.05);
        }

        Assert.Equal((15, true, "Lv 15/15", false), (Marlo.Level, Marlo.FullLevel, Marlo.LevelDesc, Marlo.CanUpgrade));
        Assert.True(Marlo.Hp > health && Marlo.Power > power);
        // A million experience does not buy a star; that takes snapshots, of which exactly the
        // cost is handed out next.
        Assert.False(Marlo.CanStarUpgrade);
        Developer.GMAddFragmentItem("Marlo", Marlo.StarUpgradeCost);

        // Any request about the bag brings the snapshots to the screens.
        Server.GetEquipment(new RequestEquipment());
        game.Run(0.1);
        Assert.True(Marlo.CanStarUpgrade);
        Marlo.UpgradeStarCommand!.Execute();
        game.Run(0.1);
        // The star lifts the limit from 15 to 25 and uses up the snapshots, so another star is out
        // of reach.
        Assert.Equal((1, 25, false), (Marlo.Star, Marlo.MaxLevel, Marlo.CanStarUpgrade));
    }

    [Fact]
    public void WhatSomebodyWearsMakesHimStrongerAndASetEvenMore()
    {
        MeetMarlo();
        Assert.Equal("Broom", Marlo.Weapon.NestData?.ItemID);
        Assert.Equal(Marlo, Marlo.Weapon.OwnerItemModel);
        // Takes the first outfit of exactly three pieces from the game's own table, so no names
        // are fixed here. Pieces without an outfit have an empty OutfitID and would otherwise form
        // a group of their own.
        var set = GameDataSet.Instance.equipmentDataDictionary.Values.Where(piece => piece.OutfitID.Length > 0).GroupBy(piece => piece.OutfitID).First(group => group.Count() == 3).ToArray();
        Server.GetEquipment(new RequestEquipment { getList = [.. set.Select(piece => piece.ItemID)] });
        game.Run(0.1);
        Assert.Equal(3, Badges.GetRedPointNumber(RedPointType.NewEquipment));

        // Starts with the power before the set, so three pieces give four values to compare.
        var powers = new List<long> { Marlo.Power };
        foreach (var row in set)
        {
            Wardrobe.OpenEquipmentMsgBox(row.Type, Marlo, resetModel: true);
            // The box lists pieces of the type it was opened for, and the fetched one must be
            // there exactly once.
            var piece = Assert.Single(Wardrobe.EquipmentItemModels, piece => piece.ItemID == row.ItemID);
            Assert.True(piece.CanEquip);
            piece.EquipCommand!.Execute();
            game.Run(0.5);
            Assert.Equal(piece, Marlo.EquipmentDictionary[row.Type]);
            powers.Add(Marlo.Power);
        }

        // The last five characters of the description hold the count, whatever name stands before
        // it.
        Assert.Equal((3, true, "(3/3)"), (Marlo.Weapon.OutfitModel!.EquipedCount, Marlo.Head.OutfitModel!.BodyEquiped, Marlo.Body.OutfitModel!.EquipedCountDesc[^5..]));
        // Each piece adds a share of the base health, cut to a whole number before the sum. With a
        // base of 105 and three shares of 0.1 each adds 10, so the result is 135; cutting only the
        // sum would give 136.
        Assert.Equal(Marlo.BaseHp + new[] { Marlo.Head, Marlo.Body, Marlo.Weapon }.Sum(piece => (long)(piece.AdditionHp * Marlo.BaseHp)), Marlo.Hp);
        // Equal to its sorted copy means that power never falls, and equal to its distinct copy
        // means that it never stays the same. Together they demand a rise with every piece.
        Assert.Equal(powers.Order(), powers);
        Assert.Equal(powers.Distinct(), powers);

        // The same button takes a piece off.
        var hat = Marlo.Head;
        // The hat is kept in a variable because Marlo.Head is empty once it is off. The details
        // are opened for Marlo first, then the button is used.
        Wardrobe.OpenDetailMessageBox(hat, Marlo);
        hat.EquipCommand!.Execute();
        game.Run(0.5);
        Assert.Equal((null, 2), (Marlo.Head.NestData, Marlo.Weapon.OutfitModel.EquipedCount));
        Assert.True(Marlo.Power < powers[^1]);

        // Only what is not in the bag either has to be found.
        Assert.Equal("", Marlo.Weapon.OutfitModel.MissingDesc);
        // Recovering the hat removes it from the bag as well, and from then on it counts as
        // missing from the outfit.
        ClientService.Instance.ServerService!.RecoverEquipment(new RequestEquipment { spendList = [hat.InstanceID] });
        game.Run(0.5);
        Assert.Equal($"Still to find: {hat.Name}", Marlo.Weapon.OutfitModel.MissingDesc);
    }

    [Fact]
    public void PiecesThatNobodyWearsBecomeMaterialAndMaterialMakesOthersBetter()
    {
        MeetMarlo();
        Server.GetEquipment(new RequestEquipment { getList = [.. GameDataSet.Instance.equipmentDataDictionary.Keys.Take(4)] });
        game.Run(0.1);
        Wardrobe.OpenEquipmentMsgBox(EquipmentType.None, null, resetModel: false);
        // Four pieces were fetched and four are listed: the broom that Marlo wears is not among
        // them.
        Assert.Equal(4, Wardrobe.EquipmentItemModels.Count);
        // The sort is stable, so the check accepts any order among pieces of the same grade.
        Assert.Equal(Wardrobe.EquipmentItemModels.OrderByDescending(piece => piece.Grade), Wardrobe.EquipmentItemModels);
        Wardrobe.StartSelectCommand.Execute();
        foreach (var piece in Wardrobe.EquipmentItemModels.Take(3))
        {
            piece.SelectCommand!.Execute();
        }

        // A second select takes the choice back. Three chosen less one makes two recovered, and
        // two of the four remain.
        Wardrobe.EquipmentItemModels[0].SelectCommand!.Execute();
        Wardrobe.RecoverCommand.Execute();
        game.Run(0.5);
        Assert.Equal((2, false), (Wardrobe.EquipmentItemModels.Count, Wardrobe.StartSelect));
        Assert.True(PlayerCharacter.Instance.Material > 0);

        Developer.GMAddMaterial(100_000);
        var rules = LocalServerService.Instance.Rules;
        rules.Run(() =>
        {
            // Material by itself does not make a piece ready to improve, as the test about tin
            // stars shows, so this currency is added too.
            rules.Currencies.AddCurrency(CurrencyType.BattleGold, 100_000);
            rules.SaveAndSync(Document.Player);
        });
        game.Run(0.1);
        var broom = Marlo.Weapon;
        // Both values are noted before the upgrade, since the same models carry the new ones
        // afterwards.
        var (attack, share) = (Marlo.Atk, broom.AdditionAtk);
        broom.UpgradeCommand!.Execute();
        game.Run(0.1);
        Assert.Equal(2, broom.Level);
        Assert.True(broom.AdditionAtk > share && Marlo.Atk > attack);

        // The smallest steps are parts of a percent.
        Server.GetEquipment(new RequestEquipment { getList = ["PotHat"] });
        game.Run(0.1);
        var hat = Wardrobe.EquipmentDicionary.Values.First(static piece => piece.ItemID == "PotHat");
        // Goes through every level up to the last. The text before the icon must not occur in the
        // text after it: were shares shown in whole percents, 1.2 and 1.4 would both read 1 and
        // the step would look like none.
        while (!hat.FullLevel)
        {
            var texts = hat.AtkChange.Split(" <icon=becomes> ");
            Assert.DoesNotContain(texts[0], texts[1]);
            hat.UpgradeCommand!.Execute();
            game.Run(0.1);
        }
    }

    /// <summary>A card for each of hundreds would stop the game for a second.</summary>
    [Fact]
    public void AFullBagHasCardsForWhatIsSeen()
    {
        Server.GetEquipment(new RequestEquipment { getList = [.. Enumerable.Repeat("PotHat", 300)] });
        game.Run(0.1);
        Wardrobe.OpenEquipmentMsgBox(EquipmentType.None, null, resetModel: false);
        game.Run(0.5);
        // The lower bound rules out an empty list and the upper one a card for each of the 300.
        // Texts and scene objects are counted separately, so cards without a visible name are
        // found too.
        Assert.InRange(game.Texts.Count(static text => text == "Pot Hat"), 5, 12);
        Assert.InRange(game.App.Scenes.FindAll<GradeBinder>().Count(), 5, 12);
    }

    [Fact]
    public void TwoNewPiecesOfAKindCallUntilBothHaveBeenLookedAt()
    {
        Server.GetEquipment(new RequestEquipment { getList = ["PotHat", "PotHat"] });
        game.Run(0.1);
        // One badge is left after the first look and none after the second. ToArray fixes the list
        // beforehand, because looking at a piece clears the flag by which it was chosen.
        foreach (var (piece, badges) in Wardrobe.EquipmentDicionary.Values.Where(piece => piece.NewFlag).ToArray().Zip([1, 0]))
        {
            Wardrobe.OpenDetailMessageBox(piece, null);
            game.Run(0.5);
            Assert.Equal(badges, Badges.GetRedPointNumber(RedPointType.NewEquipment));
            game.Press(Key.Escape).Run(0.5);
        }
    }

    [Fact]
    public void WhatIsWornAtOnceIsNothingNewInTheBag()
    {
        MeetMarlo();
        Server.GetEquipment(new RequestEquipment { getList = ["PotHat"] });
        game.Run(0.1);
        Assert.Equal(1, Badges.GetRedPointNumber(RedPointType.NewEquipment));
        // The hat is put on through the server without its details being opened, so wearing it is
        // what clears the badge.
        Server.SetEquipment("Marlo", Wardrobe.EquipmentDicionary.Values.Single(static piece => piece.ItemID == "PotHat").InstanceID);
        game.Run(0.1);
        Assert.Equal(0, Badges.GetRedPointNumber(RedPointType.NewEquipment));
    }

    [Fact]
    public void WhoPutsAPieceOnOutOfItsDetailsIsBackWithThePerson()
    {
        MeetMarlo();
        Server.GetEquipment(new RequestEquipment { getList = ["PotHat"] });
        game.Run(0.1);
        Wardrobe.OpenEquipmentMsgBox(EquipmentType.Head, Marlo, resetModel: true);
        game.Run(0.5);
        game.Tap("Pot Hat").Run(0.5);
        game.Tap("Put on").Run(0.5);
        // One tap closes the details and the list behind them, so no message box remains open.
        Assert.Equal(("PotHat", ""), (Marlo.Head.ItemID, MessageBoxManager.Instance.CurrentOpenMSG));
    }

    [Fact]
    public void WhoeverHasTooFewTinStarsIsNotSentToTheShopWhichHasNone()
    {
        MeetMarlo();
        Developer.GMAddMaterial(100_000);
        game.Run(0.1);
        Wardrobe.OpenDetailMessageBox(Marlo.Weapon, Marlo);
        game.Run(0.5);
        // Material is there and the tin stars are not. The button still answers a tap, but with a
        // notice instead of an upgrade.
        Assert.False(Marlo.Weapon.CanUpgrade);
        game.Tap("Improve").Run(0.5);
        Assert.True(game.Sees("Not enough tin stars") && !game.Sees("The shop has more"));
    }

    /// <summary>
    /// Unlocks Marlo at the server, without playing the story, and runs a tenth of a second so that
    /// the models know him before the test goes on.
    /// </summary>
    private void MeetMarlo()
    {
        Server.UnlockCharacter("Marlo");
        game.Run(0.1);
    }
}
