using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Data;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: a game saved by a newer version of the program is not touched.</summary>
public sealed class VerifyGameDoc : Component, ITask
{
    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    public void StartTask()
    {
        var saved = DatabaseService.Instance.ReadSavedVersion();
        if (saved == null || !IsNewer(saved))
        {
            IsDone = true;
            return;
        }

        Log.Error($"Invalid save version {saved}");
        StartMessage.Show(
            StartMessage.Both("版本错误", "Start.NewerSave", "Newer house", " "),
            StartMessage.Both("游戏低版本不能使用高版本存档！", "Start.NewerSave.Desc", "Your house was saved by a newer version of the game. Install that version, and everybody is still there.", "\n\n"),
            StartMessage.Both("确定", nameof(TranslationID.ConfirmButton), "OK", " "));
    }

    /// <summary>Compared number by number, since 1.0.10 comes after 1.0.4.</summary>
    private static bool IsNewer(string saved) =>
        System.Version.TryParse(saved, out var version) && version > System.Version.Parse(Data.Version.CurrentVersion);
}
