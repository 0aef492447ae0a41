using Drossmere.Core;
using Drossmere.Core.HotUpdate;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: reads the texts, brings up the rules server, gives the client its copies of the documents and begins the game.</summary>
public class StartLogin : Component, ITask
{
    public bool IsDone { get; private set; }

    public float Progress { get; private set; }

    public void StartTask() => StartRoutine(Login());

    /// <summary>From here on the game's requests are answered.</summary>
    protected virtual void InitNetwork() => NetworkCore.Instance.Init();

    /// <summary>Everything has been read.</summary>
    protected virtual void Begin()
    {
        LocalServerService.Instance.BeginGame();
        IsDone = true;
    }

    private IEnumerator<Wait> Login()
    {
        Action[] steps =
        [
            () => _ = Localization.Instance,
            InitNetwork,
            GameDataSet.Instance.ReadLayouts,
            () => _ = GlobalManager.Instance,
            () => ClientService.Instance.ServerService!.GetInventoryData(),
            () => ClientService.Instance.ServerService!.GetPlayerData(),
            () => ClientService.Instance.ServerService!.GetStateData(),
            Begin,
        ];
        foreach (var step in steps)
        {
            if (!StartMessage.Try(step, VersionData.Refuse))
            {
                InstallTask.InstallAgain();
                yield break;
            }

            Progress += 1f / steps.Length;
            yield return Wait.Frame;
        }
    }
}
