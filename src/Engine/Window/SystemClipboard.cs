using Raylib_cs;

namespace Drossmere.Engine.Window;

internal sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get => Raylib.GetClipboardText_() ?? ""; // Null when it holds no text.
        set => Raylib.SetClipboardText(value);
    }
}
