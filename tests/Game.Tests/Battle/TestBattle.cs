using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Screens.Characters;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Game.Tests.World;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Battle;

/// <summary>A battle as the game shows it, with the records of squad and stage in the test's hands instead of the server's.</summary>
internal sealed class TestBattle
{
    private readonly App app;
    private readonly bool inGame;
    private int pieces;

    /// <param name="inGame">The game runs already, and the battle takes the place of its house.</param>
    public TestBattle(App app, bool inGame = false)
    {
        (this.app, this.inGame) = (app, inGame);
        var state = PlayerCharacter.Instance.PlayerMsg.BattleState;
        (state.CaptainID, state.MemberA, state.MemberB) = ("", "", "");
        if (inGame)
        {
            return;
        }

        DataPackage.Write(app.Folders.Data);
        GameDataSet.Instance.Init();
        GameContent.Register(app);
        var effects = new SceneObject("Effects");
        effects.Add(new ParticlePool { fxPool = effects.Add<ObjectPool>() });
        Bystanders.Join(() => new EquipmentViewModel(), () => new ChallengeMissionViewModel());
    }

    public int FramesPerSecond { get; init; } = 30;

    public static GameStateController Field => GameStateController.Instance!;

    public static IEnumerable<BattleUnit> Everybody => Field.memberManager.Units.Concat<BattleUnit>(Field.enemyManager.Units);

    public static RunningBattleModel Screen => ViewModelManager.Model<ChallengeMissionViewModel>().Battle;

    /// <summary>Somebody of the squad, the first one its captain.</summary>
    public CharacterItemModel Join(string name, int level, params IEnumerable<string> wears) => Join(name, level, wears.Select(static piece => (piece, 0)));

    public CharacterItemModel Join(string name, int level, IEnumerable<(string Id, int Level)> wears)
    {
        var record = new CharacterItem { ItemID = name, State = CharacterState.Unlock, Level = level };
        foreach (var (id, pieceLevel) in wears)
        {
            var piece = new EquipmentItem { InstanceID = ++pieces, ItemID = id, Level = pieceLevel, Owner = name };
            BagManager.Instance.InventoryMsg.EquipmentItems.Add(piece.InstanceID, piece);
            switch (GameDataSet.Instance.GetEquipmentData(id)!.Type)
            {
                case EquipmentType.Head:
                    record.Head = piece.InstanceID;
                    break;
                case EquipmentType.Body:
                    record.Body = piece.InstanceID;
                    break;
                default:
                    record.Weapon = piece.InstanceID;
                    break;
            }
        }

        var model = new CharacterItemModel(GameDataSet.Instance.GetCharacterData(name)!, record);
        BagManager.Instance.CharacterItemModels[name] = model;
        model.LoadEquipment();
        var state = PlayerCharacter.Instance.PlayerMsg.BattleState;
        (state.CaptainID, state.MemberA, state.MemberB) = state.CaptainID == "" ? (name, "", "") : state.MemberA == "" ? (state.CaptainID, name, "") : (state.CaptainID, state.MemberA, name);
        return model;
    }

    /// <summary>The squad that a player has at a stage, just strong enough.</summary>
    public void JoinFor(int stage)
    {
        string[][] gear = [["Broom", "PotHat", "OldJumper"], ["SprayBottle", "PotHat", "OldJumper"], ["Broom", "FireHead", "FireBody"]];
        foreach (var (name, wears) in new[] { "Marlo", "Catherine", "Ombrak" }.Take(GameDataSet.Instance.GetChallengeMissionData($"Stage_{stage}")!.CharacterNum).Zip(gear))
        {
            Join(name, stage, wears);
        }
    }

    /// <summary>Opens a stage, counted from 1.</summary>
    public void Begin(int stage)
    {
        var row = GameDataSet.Instance.GetChallengeMissionData($"Stage_{stage}")!;
        PlayerCharacter.Instance.PlayerMsg.BattleState.CurChallengeID = row.ItemID;
        if (inGame)
        {
            GameStateManager.Instance.ChallengeDictionary[row.ItemID].NestMessage.State = MissionState.Uncompleted;
            SceneSwitchController.Instance.LoadBattleScene(row);
            Until(static () => GameStateController.Instance != null && SceneSwitchController.Instance.IsLevelThere);
            return;
        }

        GameStateManager.Instance.ChallengeDictionary[row.ItemID] = new ChallengeMissionItemModel(row, new ChallengeMissionItem { ItemID = row.ItemID, State = MissionState.Uncompleted });
        app.Scenes.Load("Battle", additive: true);
        Run(0.1);
    }

    public void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * FramesPerSecond; frame++)
        {
            app.Frame(1.0 / FramesPerSecond);
        }
    }

    /// <summary>Lets them fight until something is so; tells how long it took.</summary>
    public double Until(Func<bool> isSo)
    {
        var start = app.Clock.GameTime;
        while (!isSo())
        {
            Run(0.1);
            if (app.Clock.GameTime > start + 200)
            {
                throw new TimeoutException("What the test waits for does not happen.");
            }
        }

        return app.Clock.GameTime - start;
    }

    public double Finish() => Until(static () => Field.settle != BattleSettlement.None);
}
