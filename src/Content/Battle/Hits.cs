using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Defence;

using Drossmere.Game.Client.Battle;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Battle;

/// <summary>What flies from one side to the other, as "Battle/Skill/" and its name. All of it is inactive until it is sent off.</summary>
internal static class Hits
{
    public static void AddTo(Resources resources)
    {
        resources.Add($"Battle/Skill/{Config.NoWeaponHit}", () => Make(Config.NoWeaponHit, speed: 12));
        resources.Add("Battle/Skill/Clock", () => Make("Clock", speed: 6));
        foreach (var piece in Tables.Gear.All.Where(piece => piece.Shoots))
        {
            resources.Add($"Battle/Skill/{piece.Id}", () => Make(piece.Id, speed: 9));
        }
    }

    private static SceneObject Make(string name, float speed) => new SceneObject(name) { Active = false }.Has(
        new DamageEntity { moveSpeed = speed, range = 1, duration = 0.3f, hitEffect = Clouds.Hit });
}
