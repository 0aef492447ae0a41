using System.Numerics;
using Drossmere.Content;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Developer;
using Drossmere.Rules.Service;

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
        var network = new SceneObject("Network");
        var connection = network.Add<ConnectionController>();
        var session = network.Add(new SessionController { connectionController = connection });
        Component[] windows =
        [
            new LocalizationDebug(),
            new SystemUtilityDebug(),
            new NotificationTest(),
            new NetworkDebug { connectionController = connection, sessionController = session, Server = new GameServerSettings { Address = "127.0.0.1", Port = 5080 } },
        ];
        for (var i = 0; i < windows.Length; i++)
        {
            new SceneObject("Window").Has(windows[i]).LocalPosition += new Vector3(0, -150 - (i * 220), 0);
        }
    }
}
