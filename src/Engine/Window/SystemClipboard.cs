using Raylib_cs;

namespace Drossmere.Engine.Window;

internal sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }
}
