using Drossmere.Game.Core;
using Drossmere.Game.Data;
using Drossmere.Game.Data.Tables;
using Drossmere.Game.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>The client's copy of missions, offers, stages and the like, with a model for each that screens show.</summary>
public sealed class GameStateManager
{
    public static GameStateManager Instance => App.Current.Get<GameStateManager>();

    public StateMessage StateMsg { get; } = new();

    public void CreateInstance() => ClientService.Instance.PushStateDataEvent += StateMsg.Deserialize;
}
