using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Content.Panels;

/// <summary>Short messages that pass by above everything else.</summary>
internal static class Toasts
{
    private const int AboveAllPanels = 1000;

    public static void Build() => Screen("Toasts", AboveAllPanels).Model(nameof(ToastController)).Content().With(
        Column(14).AcrossTop(282, 290).Items(nameof(ToastController.ItemList), Toast));

    private static SceneObject Toast() => Kit.Toast("", "bell").Bind(nameof(ToastItemModel.ItemText)).Has(new LeavesInTime());

    /// <summary>Lets a toast begin to leave just before it is taken away.</summary>
    private sealed class LeavesInTime : Component
    {
        protected override void OnStarted()
        {
            if (Get<IDataContext>()?.Source is ToastItemModel toast)
            {
                Get<PassBy>()!.Seconds = toast.TimeLeft;
            }
        }
    }
}
