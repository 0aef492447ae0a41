using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Engine.Graphics;
using Drossmere.Game.Client.Screens.Battle;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Battle;

/// <summary>Gives an app all that the world is made of, so that a fight can also be had beside the game.</summary>
public sealed class WorldKit
{
    public Action<App> AddTo { get; init; } = static _ => { };
}

/// <summary>
/// A battle of the squad as it is now, fought beside the game in an app of its own, to tell how it is likely to end. Nobody
/// sees or hears it, and nothing is won, saved or reported.
/// </summary>
public sealed class Rehearsal
{
    /// <summary>The longest that there is. A fight ends the same way, however long its frames are.</summary>
    private const double Frame = 1.0 / 3;

    /// <summary>There are no files, and none are written.</summary>
    private readonly AppFolders nowhere = new(Path.Combine(App.Current.Folders.Data, "Rehearsal"), "");

    private readonly WorldKit world = App.Current.Get<WorldKit>();
    private readonly GameDataSet tables = GameDataSet.Instance;
    private readonly Localization texts = new(Localization.Instance);
    private readonly ChallengeMissionData stage;
    private readonly CharacterItem[] squad;
    private readonly EquipmentItem[] gear;
    private volatile bool isStopped;

    /// <param name="squad">The captain first.</param>
    public Rehearsal(ChallengeMissionData stage, IReadOnlyList<CharacterItemModel> squad)
    {
        this.stage = stage;
        this.squad = [.. squad.Select(static member => (CharacterItem)member.NestMessage.Snapshot())];
        gear = [.. squad.SelectMany(static member => member.EquipmentDictionary.Values).Select(static piece => piece.NestMessage?.Snapshot()).OfType<EquipmentItem>()];
    }

    /// <summary>Nobody wants to know it any more.</summary>
    public void Stop() => isStopped = true;

    /// <summary>A job for the background. Luck may help or harm a little: whoever wins with a twentieth less strength has good chances.</summary>
    public BattleOdds Odds(CancellationToken ending)
    {
        if (isStopped)
        {
            return BattleOdds.Unknown;
        }

        using var stop = ending.Register(Stop);
        using var app = new App(nowhere, new Clock(default));
        PutUp(app);
        var odds = IsWon(0.95) ? IsWon(0.8) ? BattleOdds.Easy : BattleOdds.Good
            : IsWon(1.05) ? BattleOdds.Even
            : IsWon(1.25) ? BattleOdds.Hard : BattleOdds.Hopeless;
        return isStopped ? BattleOdds.Unknown : odds;
    }

    /// <summary>Whoever a battle calls on is there and does nothing; the squad is as it was when the player was told.</summary>
    private void PutUp(App app)
    {
        app.Provide(tables);
        app.Provide(texts);
        app.Provide(new Random(stage.Index));
        world.AddTo(app);
        var nobody = new SceneObject("Nobody looks on");
        nobody.Add(new TutorialManager { Enabled = false });
        nobody.Add(new MessageBoxManager());
        nobody.Add(new ScreenManagerEx { Enabled = false, screenStates = [new(ScreenStates.MainMenu)] });
        nobody.Add(new ViewModelManager());
        nobody.Add(new UIPopManager { Show = static (_, _, _) => { } });
        nobody.Add(new ParticlePool { fxPool = nobody.Add<ObjectPool>() });
        nobody.Add(new SceneSwitchController { Enabled = false });
        nobody.Add(new SceneCameraController { Enabled = false, sceneCamera = new Camera { Enabled = false } });

        var bag = BagManager.Instance;
        foreach (var piece in gear)
        {
            bag.EquipmentItemModels[piece.InstanceID] = new EquipmentItemModel(tables.GetEquipmentData(piece.ItemID), piece);
        }

        foreach (var member in squad)
        {
            (bag.CharacterItemModels[member.ItemID] = new CharacterItemModel(tables.GetCharacterData(member.ItemID)!, member)).LoadEquipment();
        }

        var battle = PlayerCharacter.Instance.PlayerMsg.BattleState;
        (battle.CurChallengeID, battle.CaptainID, battle.MemberA, battle.MemberB) =
            (stage.ItemID, squad[0].ItemID, squad.ElementAtOrDefault(1)?.ItemID ?? "", squad.ElementAtOrDefault(2)?.ItemID ?? "");
        GameStateManager.Instance.ChallengeDictionary[stage.ItemID] = new ChallengeMissionItemModel(stage, new ChallengeMissionItem { ItemID = stage.ItemID });
    }

    /// <summary>Whether the squad wins with so many times its strength.</summary>
    private bool IsWon(double strength)
    {
        var app = App.Current;
        app.Scenes.Load(stage.LevelSceneName, additive: true);
        app.Frame(0);
        var battle = GameStateController.Instance!;
        foreach (var member in battle.memberManager.Units)
        {
            member.Status.Initialize((long)(member.Status.hp * strength), (long)(member.Status.atk * strength));
        }

        while (battle.settle == BattleSettlement.None && !isStopped)
        {
            app.Frame(Frame);
        }

        var isWon = battle.settle == BattleSettlement.Success;
        app.Scenes.Unload(stage.LevelSceneName);
        return isWon;
    }
}
