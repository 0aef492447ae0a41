using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Characters;
using Drossmere.Content.Tables;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Battle;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Battle;

/// <summary>Those who want to sleep where the squad stands, as "Battle/Enemy/", the kind and the place.</summary>
internal static class Crowd
{
    private static readonly (string Kind, FigureModel Figure, float Size)[] Kinds =
    [
        ("Drifter", Zombies.Drifter, 1),
        ("TrayGuard", Zombies.Constable, 1),
        ("Jogger", Zombies.Rusher, 1),
        ("ClockThrower", Zombies.Starer, 1),
        ("Chief", Zombies.Emperor, 1.8f),
    ];

    public static void AddTo(Resources resources)
    {
        foreach (var place in Stages.Places)
        {
            foreach (var (kind, figure, size) in Kinds)
            {
                resources.Add($"Battle/Enemy/{Names.EnemyModel(kind, place)}", () => Make(figure, size, kind == "ClockThrower"));
            }
        }
    }

    private static SceneObject Make(FigureModel figure, float size, bool throws)
    {
        var enemy = Cast.Make(figure, Acting.Enemies);
        enemy.LocalScale = new Vector3(size);
        HealthBar.Over(enemy, 1.02f, Paint.Red);
        return enemy.Has(new EnemyEntity
        {
            center = new SceneObject("Middle", enemy) { LocalPosition = new Vector3(0, 0.4f, 0) },
            muzzle = new SceneObject("Hand", enemy) { LocalPosition = new Vector3(-0.13f, 0.4f, 0.2f) },
            attackClass = throws ? CharacterClass.Shooter : CharacterClass.Melee,
            moveEffect = Fighters.DustBehind(enemy),
        });
    }
}
