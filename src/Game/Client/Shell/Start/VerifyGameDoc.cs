using Drossmere.Game.Core;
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
        StartMessage.Show("版本错误", "游戏低版本不能使用高版本存档！", "确定");
    }

    /// <summary>Compared number by number, since 1.0.10 comes after 1.0.4.</summary>
    private static bool IsNewer(string saved) =>
        System.Version.TryParse(saved, out var version) && version > System.Version.Parse(Data.Version.CurrentVersion);
}
