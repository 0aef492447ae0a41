using Drossmere.Game.Core;
using Drossmere.Game.Core.Languages;
using Drossmere.Game.Server;
using Drossmere.Game.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>Start-up step: brings up the rules server, gives the client its copies of the documents and begins the game.</summary>
public sealed class StartLogin : Component, ITask
{
    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0;

    public void StartTask() => StartRoutine(Login());

    private static void Fail(Exception exception)
    {
        Log.Error("BeginGameError:" + exception.Message, exception);
        var texts = Localization.Instance;
        StartMessage.Show(
            texts.Get(TranslationID.ProgressErrorTitle) ?? "The game cannot start",
            texts.Get(TranslationID.ProgressErrorDesc) ?? "Its files are damaged. Please install the game again.",
            texts.Get(TranslationID.ConfirmButton) ?? "Close");
    }

    private IEnumerator<Wait> Login()
    {
        Action[] steps =
        [
            NetworkCore.Instance.Init,
            () => _ = GlobalManager.Instance,
            () => ClientService.Instance.ServerService!.GetInventoryData(),
            () => ClientService.Instance.ServerService!.GetPlayerData(),
            () => ClientService.Instance.ServerService!.GetStateData(),
            LocalServerService.Instance.BeginGame,
        ];
        foreach (var step in steps)
        {
            if (!Try(step))
            {
                yield break;
            }

            yield return Wait.Frame;
        }

        IsDone = true;
    }

    private static bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
#pragma warning disable CA1031 // Whatever goes wrong here, the player must hear of it instead of watching a bar that stands still.
        catch (Exception exception)
#pragma warning restore CA1031
        {
            Fail(exception);
            return false;
        }
    }
}
