namespace Drossmere.Game.Client.Shell;

/// <summary>The player's answer to a message box.</summary>
public enum MessageBoxResult
{
    None,
    Yes,
    No,
    Cancel,
}

/// <summary>What a message box did with the back key.</summary>
public enum MessageBoxExitResult
{
    Success,
    NoMessageBox,
    IgnoreExit,
}

/// <summary>What a message box shows, and who wants to know the answer.</summary>
public sealed class MessageBoxArgs
{
    public string? noText { get; init; }

    public string? yesText { get; init; }

    public string? titleText { get; init; }

    public string? messageText { get; init; }

    public string? frameBgName { get; init; }

    public string? iconBgName { get; init; }

    public string? iconName { get; init; }

    public string? level { get; init; }

    public string? count { get; init; }

    public string? iconObjectName { get; init; }

    public string? iconObjectDesc { get; init; }

    public bool onlyYesButton { get; init; }

    /// <summary>Runs before the box is gone.</summary>
    public Action<MessageBoxResult>? resultCallback { get; init; }

    /// <summary>Runs when the box is gone, and may open the next.</summary>
    public Action<MessageBoxResult>? delayedCallback { get; init; }

    /// <summary>Whether the player may say yes now.</summary>
    public Func<bool>? VerifyConfirm { get; init; }

    /// <summary>Anything else that the box's panel wants to show.</summary>
    public object? context { get; init; }
}
