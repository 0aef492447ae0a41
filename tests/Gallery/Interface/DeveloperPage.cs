/*
 * Writes the data package and sets up the frame display, the JieTu component and the time service,
 * then puts six developer windows one below the other, each on an object of its own.
 */
using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Developer;

namespace Drossmere.Gallery.Interface;

/// <summary>The windows and tools that only developers see.</summary>
internal static class DeveloperPage
{
    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        DataPackage.Write(App.Current.Folders.Data);
        new SceneObject("Frames").Add<FPSDisplay>();
        new SceneObject("Pictures").Add<JieTu>();
        new SceneObject("Time").Add<TimeService>();
        Component[] windows =
        [
            new LocalizationDebug(),
            new SystemUtilityDebug(),
            new NotificationTest(),
            new NetworkDebug(),
            new AdvertisementTest(),
            new GradientDataColumnTest(),
        ];
        for (var i = 0; i < windows.Length; i++)
        {
            // Adds to the position the object already has; the steps run from -150 for the first
            // to -150 - 5 * 290 = -1600 for the sixth.
            new SceneObject("Window").Has(windows[i]).LocalPosition += new Vector3(0, -150 - (i * 290), 0);
        }
    }
}
