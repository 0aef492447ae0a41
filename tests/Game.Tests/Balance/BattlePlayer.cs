using Drossmere.Content.Tables;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Tests.Battle;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>
/// Cares for the team: takes what it earned while idle, opens boxes, hands out the best gear, spends what there is on
/// the weakest spot, and fights on for as long as he wins.
/// </summary>
/// <param name="watches">He watches a commercial wherever one helps his team.</param>
internal sealed class BattlePlayer(RulesGame game, bool watches = false)
{
    private static readonly EquipmentType[] Slots = [EquipmentType.Head, EquipmentType.Body, EquipmentType.Weapon];

    private readonly HashSet<string> found = [];

    private GameDataSet Tables => game.Tables;

    /// <summary>The open stage, once the player has come far enough on the road.</summary>
    private ChallengeMissionData? Stage =>
        game.State.ChallengeMissions.Values.FirstOrDefault(stage => stage.State == MissionState.Uncompleted) is { } open &&
        Tables.GetChallengeMissionData(open.ItemID) is { } row && row.Level <= game.Player.LevelState.Level ? row : null;

    private bool CanDouble => Tables.GetAdvertisementItemData(AdCategory.BattleDoubleReward) is { } offer && game.Rules.Advertisements.IsOpen(offer);

    public int StagesWon => game.State.ChallengeMissions.Values.Count(stage => stage.State == MissionState.Completed);

    /// <summary>The gear that he has had at least once.</summary>
    public IReadOnlySet<string> Found => found;

    public bool HasWonAll => StagesWon == game.State.ChallengeMissions.Count;

    /// <summary>A visit: spends what has gathered, then fights for as long as he wins; reckoned, unless somebody else says how it goes.</summary>
    public void Visit(Func<ChallengeMissionData, bool>? isWon = null)
    {
        var stored = Tables.GetChallengeMissionData(game.Player.BattleState.CurChallengeID)!.HookDuration + (Config.BattleHookTimePer * Fighters().Count);
        var minutes = Math.Min((RuleBook.Now - game.Player.BattleState.HookStartTime).TotalMinutes, stored);
        game.Ask(server => server.GetViewAdCountDown());
        game.Ask(server => server.ClaimBattleHookReward(viewAd: watches && CanDouble, (int)minutes));
        do
        {
            if (watches || RuleBook.Now >= game.Player.BattleTreasure.EndTime)
            {
                game.Ask(server => server.OpenBattleTreasure());
            }

            Equip();
            Train();
        }
        while (TryNextStage(isWon));
    }

    /// <summary>Whether the team as it is would win a stage, at a share of its strength.</summary>
    public bool Wins(ChallengeMissionData stage, double strength = 1)
    {
        var enemies = Tables.GetMissionConfigData(stage.SceneConfig)!.EnemyList.ConvertAll(Enemy);
        var team = Team(stage.CharacterNum).ConvertAll(fighter => Member(fighter, strength));
        return Skirmish.IsWon(team, enemies, stage.Duration);
    }

    /// <summary>Fights the open stage if the team can win it.</summary>
    public bool TryNextStage(Func<ChallengeMissionData, bool>? isWon = null)
    {
        if (Stage is not { } stage || !(isWon?.Invoke(stage) ?? Wins(stage)))
        {
            return false;
        }

        var team = Team(stage.CharacterNum).ConvertAll(fighter => fighter.ItemID);
        game.Ask(server => server.StartChallengeMission(stage.ItemID, new BattleRequestMessage
        {
            Captain = team[0],
            MemberA = team.ElementAtOrDefault(1) ?? "",
            MemberB = team.ElementAtOrDefault(2) ?? "",
        }));
        return game.Ask<InventoryResult>(server => server.ChallengeSettlement(BattleSettlement.Success)) == InventoryResult.Success;
    }

    /// <summary>The team as it goes into a stage: who, at which level, with what at which levels.</summary>
    public IReadOnlyList<Recruit> TeamFor(ChallengeMissionData stage) =>
        [.. Team(stage.CharacterNum).Select(fighter => new Recruit(fighter.ItemID, fighter.Level, [.. game.Inventory.EquipmentItems.Values.Where(piece => piece.Owner == fighter.ItemID).Select(piece => (piece.ItemID, piece.Level))]))];

    private List<CharacterItem> Fighters() =>
        [.. game.Inventory.CharacterItems.Values.Where(each => each.State == CharacterState.Unlock && Tables.GetCharacterData(each.ItemID)!.CanJoinBattle)];

    /// <summary>The same few are trained all along, those first whose snapshots the stages pay.</summary>
    private List<CharacterItem> Team(int size) => [.. Fighters().Take(size)];

    private Striker Member(CharacterItem fighter, double strength)
    {
        var row = Tables.GetCharacterData(fighter.ItemID)!;
        var level = Tables.GetAttributeData(row.AttributeIDList[Math.Min(fighter.Level, row.AttributeIDList.Count - 1)])!;
        var (health, attack) = (1.0, 1.0);
        foreach (var piece in game.Inventory.EquipmentItems.Values.Where(piece => piece.Owner == fighter.ItemID))
        {
            var addition = Tables.GetAdditionData(Tables.GetEquipmentData(piece.ItemID)!.AdditionID)!;
            health += addition.GetAddHpValue(piece.Level);
            attack += addition.GetAddAttackValue(piece.Level);
        }

        var way = game.Inventory.EquipmentItems.TryGetValue(fighter.Weapon, out var worn) ? Tables.GetAttackConfigData(Tables.GetEquipmentData(worn.ItemID)!.ConfigID)! : MemberEntity.BareHands;
        return new Striker(level.HpValue * health * strength, level.AttackValue * attack * strength, way);
    }

    private Striker Enemy(string itemID)
    {
        var row = Tables.GetEnemyData(itemID)!;
        return new Striker(Tables.GetEnemyAttributeData(row.AttributeID)!, row.SkillID == "" ? null : Tables.GetEnemySkillData(row.SkillID));
    }

    /// <summary>The best piece of each kind goes to the first fighter, the next to the second; what is left is broken down.</summary>
    private void Equip()
    {
        found.UnionWith(game.Inventory.EquipmentItems.Values.Select(piece => piece.ItemID));
        var team = Team(3);
        foreach (var slot in Slots)
        {
            var pieces = game.Inventory.EquipmentItems.Values.Where(piece => Tables.GetEquipmentData(piece.ItemID)!.Type == slot)
                .OrderByDescending(Share).ToList();
            foreach (var (fighter, piece) in team.Zip(pieces))
            {
                if (piece.Owner != fighter.ItemID)
                {
                    game.Ask(server => server.SetEquipment(fighter.ItemID, piece.InstanceID));
                }
            }

            var useless = pieces.Skip(team.Count).Select(piece => piece.InstanceID).ToList();
            if (useless.Count > 0)
            {
                game.Ask(server => server.RecoverEquipment(new RequestEquipment { spendList = useless }));
            }
        }
    }

    private float Share(EquipmentItem piece)
    {
        var row = Tables.GetEquipmentData(piece.ItemID)!;
        var addition = Tables.GetAdditionData(row.AdditionID)!;
        return (10 * (int)row.Grade) + addition.GetAddHpValue(piece.Level) + addition.GetAddAttackValue(piece.Level);
    }

    /// <summary>Raises the lowest level first, for as long as the means last.</summary>
    private void Train()
    {
        var team = Team(3);
        team.ForEach(fighter => game.Ask(server => server.UpgradeCharacterStar(fighter.ItemID)));
        while (team.OrderBy(fighter => fighter.Level).Any(Learns))
        {
        }

        while (game.Inventory.EquipmentItems.Values.Where(piece => piece.Owner != "").OrderBy(piece => piece.Level).ToList().Exists(Improves))
        {
        }
    }

    private bool Learns(CharacterItem fighter)
    {
        var level = fighter.Level;
        game.Ask(server => server.UpgradeCharacter(fighter.ItemID));
        return fighter.Level > level;
    }

    private bool Improves(EquipmentItem piece)
    {
        var level = piece.Level;
        game.Ask(server => server.UpgradeEquipment(piece.InstanceID, new RequestEquipment()));
        return piece.Level > level;
    }
}
