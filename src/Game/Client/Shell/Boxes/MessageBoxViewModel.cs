using Drossmere.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>What the panel of a message box shows, and its two buttons.</summary>
public sealed class MessageBoxViewModel : BindableObject
{
    private MessageBoxArgs args = new();

    public MessageBoxViewModel(Action<MessageBoxResult> close)
    {
        YesCommand = new RelayCommand(() => Press(close), VerifyIsCanClick);
        NoCommand = new RelayCommand(() => close(MessageBoxResult.No));
    }

    public string? TitleText => args.titleText;

    public string? MessageText => args.messageText;

    public string? YesText => args.yesText;

    public string? NoText => args.noText;

    public string? FrameBgName => args.frameBgName;

    public string? IconBgName => args.iconBgName;

    public string? IconName => args.iconName;

    public string? Level => args.level;

    public string? Count => args.count;

    public string? IconObjectName => args.iconObjectName;

    /// <summary>What the box is about, from head to foot where there is such a picture.</summary>
    public string? Portrait => IconObjectName ?? IconName;

    public string? IconObjectDesc => args.iconObjectDesc;

    public bool OnlyYesButton => args.onlyYesButton;

    public object? Context => args.context;

    /// <summary>1 for a moment while the player says yes.</summary>
    public int ClickYesButton { get; private set => SetProperty(ref field, value); }

    public ICommand YesCommand { get; }

    public ICommand NoCommand { get; }

    public bool VerifyIsCanClick() => args.VerifyConfirm?.Invoke() ?? true;

    internal void Show(MessageBoxArgs newArgs)
    {
        args = newArgs;
        NotifyAllPropertiesChanged();
    }

    private void Press(Action<MessageBoxResult> close)
    {
        ClickYesButton = 1;
        ClickYesButton = 0;
        close(MessageBoxResult.Yes);
    }
}
