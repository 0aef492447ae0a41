using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;

using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Battle;

using Drossmere.Rules.Data;

namespace Drossmere.Content.Battle;

/// <summary>What people fight with, as "Battle/Weapon/" and the piece of equipment: soft, wet or loud.</summary>
internal static class Weapons
{
    private static readonly Prop Broom = new("Battle broom", () =>
    [
        Rod(new(0, 0, -0.16f), new(0, 0, 0.3f), 0.014f, Paint.Wood.Lighter(0.15f)),
        Cylinder(0.045f, 0.05f, Paint.Red, 0.03f).Tip(90).At(0, 0, 0.27f),
        Each(7, i => Rod(new((i - 3) * 0.012f, 0, 0.31f), new((i - 3) * 0.026f, i % 2 * 0.014f, 0.47f), 0.011f, Paint.Straw.Tone(i % 3 * 0.05f), 0.016f)),
    ]);

    public static void AddTo(Resources resources)
    {
        foreach (var piece in Tables.Gear.All.Where(piece => piece.Slot == EquipmentType.Weapon))
        {
            resources.Add($"Battle/Weapon/{piece.Id}", () => Make(piece.Id, Broom));
        }
    }

    private static SceneObject Make(string name, Prop thing)
    {
        var weapon = new SceneObject(name);
        weapon.Add(new HeldThing { Prop = thing, Joint = Limbs.RightHand });
        var muzzle = new SceneObject("Muzzle", weapon) { LocalPosition = new Vector3(0.05f, 0.05f, 0.3f) };
        return weapon.Has(new WeaponEntity { muzzle = muzzle, fireEffects = [Clouds.Flash(muzzle, 0.6f)], fireDuration = 0.4f });
    }
}
