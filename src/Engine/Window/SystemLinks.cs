/*
 * Hands a link's absolute address to the system shell to open.
 */
using System.Diagnostics;

namespace Drossmere.Engine.Window;

internal sealed class SystemLinks : Links
{
    protected override void Show(Uri page) => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
}
