using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Shell;

/// <summary>
/// Start-up step: while another game has the player's files, nothing reads or writes them. A game saved by a newer version
/// of the program is not touched, and the player decides what becomes of one that cannot be read.
/// </summary>
public sealed class VerifyGameDoc : Component, ITask
{
    /// <summary>Seconds for which it waits for the files: a game that was only just closed may still be saving.</summary>
    private const double Patience = 3;

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    public void StartTask() => StartRoutine(Verify());

    private IEnumerator<Wait> Verify()
    {
        var latest = Clock.RealTime + Patience;
        var isOurs = false;
        yield return Wait.Until(() => (isOurs = App.Current.Get<FolderClaim>().Take()) || Clock.RealTime > latest);
        App.Current.Preferences.Reload();
        if (isOurs)
        {
            StartMessage.Try(Check);
        }
        else if (StartMessage.Try(InstallTask.CheckFolder))
        {
            StartMessage.Show(
                StartMessage.Text("Start.Twice", "Already open"),
                StartMessage.Text("Start.Twice.Desc", "The game is already running in another window. Carry on there."),
                StartMessage.Text(nameof(TranslationID.ConfirmButton), "OK"));
        }
    }

    private void Check()
    {
        var saved = DatabaseService.Instance.ReadSavedVersion();
        if (saved == null || !IsNewer(saved))
        {
            IsDone = !DatabaseService.Instance.IsDamaged;
            if (!IsDone)
            {
                AskWhetherToBeginAnew();
            }

            return;
        }

        Log.Error($"Invalid save version {saved}");
        StartMessage.Show(
            StartMessage.Both("版本错误", "Start.NewerSave", "Newer house", " "),
            StartMessage.Both("游戏低版本不能使用高版本存档！", "Start.NewerSave.Desc", "Your house was saved by a newer version of the game. Install that one, and everybody will still be there.", "\n\n"),
            StartMessage.Both("确定", nameof(TranslationID.ConfirmButton), "OK", " "));
    }

    private void AskWhetherToBeginAnew() => MessageBoxManager.Instance.Open(StartMessage.BoxName, new MessageBoxArgs
    {
        titleText = StartMessage.Text("Start.Damaged", "Damaged house"),
        messageText = StartMessage.Text("Start.Damaged.Desc", "The files of your house in {0} can't be read. Got a copy? Quit and put it there. If not, start over: the old files are kept.")
            .Replace("{0}", App.Current.Folders.Data, StringComparison.Ordinal),
        yesText = StartMessage.Text("Start.Anew", "Start over"),
        noText = StartMessage.Text("Start.Quit", "Quit"),
        delayedCallback = answer =>
        {
            IsDone = answer == MessageBoxResult.Yes;
            if (!IsDone)
            {
                App.Current.Quit();
            }
        },
    });

    /// <summary>Compared number by number, since 1.0.10 comes after 1.0.4.</summary>
    private static bool IsNewer(string saved) =>
        System.Version.TryParse(saved, out var version) && version > System.Version.Parse(Rules.Data.Version.CurrentVersion);
}
