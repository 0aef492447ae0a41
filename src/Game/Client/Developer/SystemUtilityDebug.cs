/*
 * Builds a window whose editable text goes to the system's clipboard on a click on Copy, and is
 * replaced by the clipboard's text on Paste.
 */
using Drossmere.Core;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Developer;

/// <summary>A developer's window that copies to the system's clipboard, and from there.</summary>
public sealed class SystemUtilityDebug : DebugWindow
{
    protected override void OnCreated()
    {
        base.OnCreated();
        AddRow(Label("System Utility Debug"));
        var words = Label("");
        AddRow(Label("Content"), words);
        var content = Field(words);
        var (copy, paste) = (Label("Copy"), Label("Paste"));
        AddRow(Label("Clipboard"), copy, paste);
        OnClick(copy, () => SystemUtility.SetClipboard(content.Content));
        // The text comes through a callback, so the field changes only when that runs.
        OnClick(paste, () => SystemUtility.GetClipboard(text => content.Content = text));
    }
}
