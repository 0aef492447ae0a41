namespace Drossmere.Game.Client.Shell;

/// <summary>How far the log-in at a server elsewhere is.</summary>
public enum LoginState
{
    ChooseServer,
    ConnectToServer,
    CheckVersion,
    TryLogin,
    CreateAccount,
    EnterGame,
}
