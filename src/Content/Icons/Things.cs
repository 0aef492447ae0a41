/*
 * Maps the ids that the tables use for pictures to the names of drawings, and for some of them to
 * a change of colours. All goes through Drawings first and Repainted after it, splits each row's
 * ids at the spaces and yields one entry per id, anew at each enumeration. Rows of Drawings get an
 * empty colour text, which becomes an empty array: paint it as it is. In Repainted, colours go in
 * pairs, so TreasureBoxC turns D98A45 into 6DC242 and B0652A into 3F8A2C, and their number has to
 * stay even. Nothing here checks that a drawing of that name exists.
 */
namespace Drossmere.Content.Icons;

/// <summary>
/// Which drawing stands for which thing. The tables name a thing's picture by its id; a drawing serves every thing that
/// it fits, some of them in other colours.
/// </summary>
internal static class Things
{
    /// <summary>
    /// Ids are parted by exactly one space: unlike colours, they are split without dropping empty
    /// entries, so a double space would yield an empty id. The gold row gives three entries, all
    /// with the icon gold and no colours. An icon may head several rows, as heart and projector do,
    /// since rows are grouped by subject. An id, though, belongs in one row of the two tables
    /// together, because All yields a repeated one twice. Case is kept, hence both AirDrop and
    /// Airdrop. TreasureBoxD stands here because it wears the chest's own colours; the other grades
    /// are in Repainted.
    /// </summary>
    private static readonly (string Icon, string Ids)[] Drawings =
    [
        // What people are paid in.
        ("gold", "ICON_ZJM_MuCai ICON_jinbi Gold"),
        ("diamond", "ICON_ZJM_ZuanShi Icon_zuanshi Diamond ConsumeDiamond"),
        ("experience", "ICON_JingYan Shop_Exp Exp"),
        ("spring", "ICON_CaiLiao Shop_Material Material"),
        ("battle-coin", "ICON_BattleGold BattleGold"),
        ("heart", "Heart AdHeart DailyFreeHeart"),

        // Rooms.
        ("planks", "PeakSawmill"),
        ("hen", "FarmHens"),
        ("carrot", "FarmGarden HaltGarden CineRoof"),
        ("bed", "FarmBeds HaltBeds CineBeds ShipBunks PeakBunks SpaSuites"),
        ("pot", "FarmKitchen ShipGalley PeakSoup LightGalley"),
        ("milk", "FarmDairy"),
        ("toolbox", "FarmTools"),
        ("honey", "FarmHives"),
        ("radio", "FarmRadio LightRadio"),
        ("teapot", "HaltTea PeakTea"),
        ("turret", "HaltGate CineGun ShipGun LightGun WeaponBuilding AddBullets"),
        ("ticket", "HaltTickets CineBoxOffice"),
        ("parcel", "HaltParcels LightStore"),
        ("flame", "HaltBoiler PeakSauna LightSmoker"),
        ("bread", "HaltBakery SpaBuffet"),
        ("duck", "HaltToys"),
        ("pillow", "HaltMortar ShipMortar PeakMortar"),
        ("water", "HaltWater SpaPool"),
        ("clock", "HaltClock ReduceMapMissionTime CutTimeCost IncreaseMaxAwayTime"),
        ("popcorn", "CinePopcorn"),
        ("generator", "CineDynamo"),
        ("soda", "CineSoda SpaBottles"),
        ("hanger", "CineWardrobe"),
        ("poster", "CinePosters"),
        ("ice-cream", "CineIce"),
        ("piano", "CineOrgan SpaPiano"),
        ("joystick", "CineArcade"),
        ("rocket", "CineRockets"),
        ("projector", "CineProjector"),
        ("fish", "ShipNets ShipFishTank"),
        ("sock", "ShipLaundry"),
        ("engine", "ShipEngine PeakWinch SpaLift"),
        ("shop", "ShipMarket"),
        ("lemon", "ShipLemons"),
        ("medicine", "ShipSickBay LightSickBay RestoreLowHp"),
        ("sail", "ShipSails BoatMast"),
        ("helm", "ShipBridge"),
        ("bell", "ShipBell PeakBells SpaCuckoos"),
        ("music", "ShipBallroom"),
        ("snowflake", "PeakSnowGun"),
        ("cheese", "PeakCheese"),
        ("skis", "PeakSkis"),
        ("bobble-hat", "PeakHats"),
        ("kite", "PeakKites"),
        ("paw", "PeakDogs PeakGoats"),
        ("telescope", "PeakStars"),
        ("bubbles", "SpaSoapGun SpaMud"),
        ("palm", "SpaPalms"),
        ("mug", "SpaCocoa"),
        ("sun", "SpaBalcony SkipNight"),
        ("star", "SpaDome Captain_AddHp_Atk"),
        ("dice", "SpaGames"),
        ("flask", "SpaLab"),
        ("thread", "SpaTailor"),
        ("lighthouse", "LightLamp"),
        ("anchor", "BoatHull"),
        ("hammer", "BoatSlip BareRoom NormalBuilding"),

        // Houses and places.
        ("barn", "Level1 CloverLane"),
        ("train", "Level2 TramDepot"),
        ("projector", "Level3"),
        ("sail", "Level4"),
        ("mountain", "Level5 CableStation"),
        ("building", "Level6"),
        ("lighthouse", "GullLight"),
        ("shop", "MarketStreet"),
        ("fish", "FishDocks"),
        ("tent", "Fairground"),
        ("palm", "DuneCamp"),
        ("tree", "PinePass"),
        ("snowflake", "IceTunnel"),
        ("factory", "NevernapWorks"),

        // Gear.
        ("broom", "Broom"),
        ("spray", "SprayBottle"),
        ("saucepan", "PotHat"),
        ("jumper", "OldJumper"),
        ("straw-hat", "GardenHead"),
        ("apron", "GardenBody"),
        ("beater", "futou1"),
        ("cap", "PostHead"),
        ("coat", "PostBody"),
        ("sling", "PostWeapon"),
        ("bolster", "FireWeapon"),
        ("cloak", "ForestBody"),
        ("water-pistol", "ForestWeapon"),
        ("diving-helmet", "DiverHead"),
        ("oar", "DiverWeapon"),
        ("nightcap", "NightHead"),
        ("horn", "NightWeapon Captain_AddAtk"),
        ("plume-helmet", "ParadeHead"),
        ("armour", "ParadeBody HurtReduce"),
        ("ladle", "ParadeWeapon"),
        ("bubble-helmet", "StarHead"),
        ("torch", "StarWeapon"),

        // What people are good at.
        ("aim", "CriticalChance"),
        ("bomb", "CriticalDamage"),
        ("fast", "HitSpeed"),
        ("sword", "OneMoreDamage Damage UpgradeWeapon StartBattle"),
        ("heart", "RestorePerSecond Captain_AddHp"),
        ("shield", "IgnoreHurt"),

        // Missions and offers.
        ("home", "BaseFloor"),
        ("sun", "PIC_FXJS_JiQiRen"),
        ("mushroom", "NormalMushroom"),
        ("airdrop", "AirDrop Airdrop"),
        ("missions", "CompletedDailyMission DailyMission"),
        ("trophy", "EndBattle BattleDoubleReward"),
        ("person", "SaveNpc"),
        ("video", "WatchVideoAdAmount BattleBanner BattleInterstitial DefaultInterstitial"),
        ("calendar", "CheckIn"),
        ("sack", "AutoCollectAndKill"),
        ("zombie", "GoldenZombie"),
        ("coins", "DoubleIncome"),
        ("upgrade", "LevelUp"),
        ("moon", "OfflineReward"),
        ("wheel", "LuckySpin"),
        ("map", "DoubleMapMissionReward"),
        ("chest", "BattleTreasure TreasureBoxD Shop_Treasure1 Chest_1"),
    ];

    /// <summary>Drawings in other colours: each old one and the new one behind it.</summary>
    private static readonly (string Icon, string Ids, string Colours)[] Repainted =
    [
        ("chest", "TreasureBoxC Shop_Treasure2 Chest_2", "D98A45 6DC242 B0652A 3F8A2C"),
        ("chest", "TreasureBoxB Shop_Treasure3 Chest_3", "D98A45 45B7E8 B0652A 1D6A99"),
        ("chest", "TreasureBoxA Shop_Treasure4 Chest_4", "D98A45 B593DC B0652A 6A4C90"),
        ("chest", "TreasureBoxS Shop_Treasure5 Chest_5", "D98A45 F0604C B0652A A02A20"),
        ("mushroom", "DiamondMushroom", "E84B3C FFC437 B83027 DE8518"),
        ("helmet", "FireHead", "FFC437 E84B3C E08A17 A02A20 FFE08A FFD45E F7A325 C8452F"),
        ("coat", "FireBody", "36A6DC F0604C 1D6A99 A02A20"),
        ("coat", "NightBody", "36A6DC B593DC 1D6A99 6A4C90 FFF4DF FFE98F"),
        ("straw-hat", "ForestHead", "FFD45E 7DB356 DE9A26 47732C FFE08A 96C96C EDB445 5B8F3D E84B3C 8C5529"),
        ("jumper", "DiverBody", "4FA8A0 5E6B78 2B7670 3A4450 FFF4DF F7A325"),
        ("jumper", "StarBody", "4FA8A0 5B5490 2B7670 3B3A66 FFF4DF FFD45E"),
    ];

    /// <summary>Every id with its drawing and the colours to change in it.</summary>
    public static IEnumerable<(string Id, string Icon, string[] Colours)> All =>
        from thing in Drawings.Select(static drawing => (drawing.Icon, drawing.Ids, Colours: "")).Concat(Repainted)
        from id in thing.Ids.Split(' ')
        select (id, thing.Icon, thing.Colours.Split(' ', StringSplitOptions.RemoveEmptyEntries));
}
