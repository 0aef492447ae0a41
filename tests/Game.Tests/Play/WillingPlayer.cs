using System.Numerics;
using Drossmere.Game.Client.Screens.Commercials;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.PickUps;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Tests.Play;

/// <summary>Takes much of what he is offered, by the buttons that he sees: boosts, crates, presents, packs, the wheel, commercials. Now and then he goes to fight or on a trip.</summary>
public sealed class WillingPlayer(WholeGame game, Random dice) : HastyPlayer(game)
{
    /// <summary>So many seconds pass before he thinks about the same button once more.</summary>
    private const double Forgets = 120;

    /// <summary>How often he wants to win one more battle, in seconds.</summary>
    private const double FightsEvery = 600;

    /// <summary>How likely he wants to leave a commercial, each half second.</summary>
    private const double Boredom = 0.03;

    /// <summary>With more diamonds than that he would rather pay than watch.</summary>
    private const int Savings = 120;

    /// <summary>What leads to something on the main screen.</summary>
    private static readonly string[] Ways =
        ["Offer", "Helpers", "More", "Morning", "Present", "ShortBreak", "Racket", "wheel", "calendar", "Missions", "Shop", "Map", "Level", "Lighthouse", "Trip reward"];

    /// <summary>What gives something on all others.</summary>
    private static readonly string[] Gifts =
        ["Watch", "Buy", "Free", "FreeBox", "Claim", "TakeReward", "Open", "OpenBox", "Expedition", "Start", "Shorten", "Take", "Double", "Tin", "Chest", "Collect", "plus", "Set out"];

    private static readonly string[] Doubts = ["Leave", "Stay"];

    private readonly Dictionary<SceneObject, double> considered = [];
    private string lastScreen = "";
    private string lastBox = "";
    private double cameToScreen;
    private double cameToBox;
    private double nextFight = FightsEvery;
    private int ambition;

    private double Now => Game.App.Clock.RealTime;

    /// <summary>The share that he takes. Who takes everything leaves no commercial early, either.</summary>
    public double Taken { get; init; } = 0.5;

    /// <summary>What he has taken, and how often.</summary>
    public SortedDictionary<string, int> Takings { get; } = [];

    protected override int Battles => Math.Max(ambition, base.Battles);

    protected override bool TakesSomething()
    {
        var (screen, box, isHome) = (ScreenManagerEx.Instance.GetPeekStateName(), MessageBoxManager.Instance.CurrentOpenMSG, ScreenManagerEx.Instance.AllClose());
        if (screen != lastScreen)
        {
            (lastScreen, cameToScreen) = (screen, Now);
        }

        if (box != lastBox)
        {
            (lastBox, cameToBox) = (box, Now);
        }

        // What he has taken on a screen he does not take again when its box has closed.
        var cameThere = box.Length > 0 ? cameToBox : cameToScreen;

        if (screen == ScreenStates.DevilRewardMenu && box.Length == 0)
        {
            Game.TapAt(Game.App.Input.ScreenSize / 2);
            return true;
        }

        if (isHome)
        {
            if (Now > nextFight && Won < int.MaxValue)
            {
                (nextFight, ambition) = (Now + FightsEvery, Won + 1);
            }

            return Takes(Ways, Now - Forgets) || OpensCrate();
        }

        if (box == CommercialScreen.BoxName)
        {
            if (Taken < 1 && dice.NextDouble() < Boredom && !Takes(Doubts, cameThere))
            {
                Game.Press(Key.Escape);
            }

            return true;
        }

        if (box == ScreenStates.BattleFailMessageBox)
        {
            // He tries again another time.
            ambition = 0;
            Game.Press(Key.Escape);
            return true;
        }

        if (screen is ScreenStates.BattleMenu or ScreenStates.FloorMenu)
        {
            return false;
        }

        if (Takes(Gifts, cameThere))
        {
            return true;
        }

        if (box.Length == 0 || Answer != null)
        {
            return false;
        }

        Game.Press(Key.Escape);
        return true;
    }

    /// <summary>Thinks about a button that he has not thought about since then.</summary>
    private bool Takes(string[] names, double since)
    {
        var isRich = PlayerCharacter.Instance.Diamond > Savings;
        foreach (var button in Game.Buttons.Where(button => names.Contains(button.Name) && considered.GetValueOrDefault(button, -Forgets) <= since).OrderBy(button => isRich && button.Name != "Buy"))
        {
            if (IsWilling(button))
            {
                Note(button.Name);
                Game.Tap(button);
                return true;
            }
        }

        return false;
    }

    private bool OpensCrate()
    {
        if (CreateGiftBag.Instance?.Airdrops.FirstOrDefault(crate => crate.CanTrigger && considered.GetValueOrDefault(crate.Object, -Forgets) <= Now - Forgets) is not { } crate || !IsWilling(crate.Object))
        {
            return false;
        }

        Note("crate");
        Game.TapAt(SceneCameraController.Instance.ToScreen(crate.Object.Position + new Vector3(0, 0.2f, 0)));
        return true;
    }

    private bool IsWilling(SceneObject offer)
    {
        considered[offer] = Now;
        return dice.NextDouble() < Taken;
    }

    private void Note(string what) => Takings[what] = Takings.GetValueOrDefault(what) + 1;
}
