using System.Numerics;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Core;

namespace Drossmere.Content.Characters;

/// <summary>Everybody who can live in a house, as "Character/" and his name: a figure that can be given work.</summary>
internal static class Residents
{
    private const string Folder = "Character/";

    public static void AddTo(Resources resources)
    {
        foreach (var name in People.All.Select(person => person.Name).Concat(["Crumpet", "Waffle", "Admiral", "Nettle", "Countess"]))
        {
            resources.Add(Folder + name, () => Make(resources.Load<Template>($"Figure/{name}")!));
        }
    }

    private static SceneObject Make(Template figure)
    {
        var somebody = figure.Make();
        somebody.Tag = Tag.Player;
        return somebody.Has(
            new SphereCollider { Radius = 0.2f, Offset = new Vector3(0, 0.3f, 0) },
            new CharacterEntity { workTool = somebody.Find("WorkTool") },
            new BranchNPC(),
            new Walker { Enabled = false });
    }
}
