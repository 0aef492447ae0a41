using Drossmere.Core;

namespace Drossmere.Game.Client.Shell;

/// <summary>One short message.</summary>
public sealed class ToastItemModel(string text, float seconds) : BindableObject
{
    public string ItemText { get; } = text;

    public string ItemIcon { get; set => SetProperty(ref field, value); } = "";

    public float TimeLeft { get; internal set; } = seconds;
}
