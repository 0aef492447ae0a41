/*
 * Registers the squad's people as resources under two kinds of key: a complete fighter for battle,
 * and a bare figure in each of his clothes. AddTo passes Make as a function instead of calling it,
 * so the names are fixed at once and the building is left to whoever runs that function. Make puts
 * the figure, its bar and its effects together beneath one object, and a MemberEntity on that
 * object holds the references.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Characters;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Battle;

namespace Drossmere.Content.Battle;

/// <summary>The player's people as they fight, as "Battle/Member/" and the name.</summary>
internal static class Fighters
{
    private static readonly Prop Dust = new("Dust", () => Ball(0.05f, Paint.Sand.Lighter(0.3f), 7).Shining(0.1f));

    public static IReadOnlyList<FigureModel> All { get; } = [People.Marlo, People.Catherine, People.Ombrak, People.Nilo, People.Fenn, People.Dorle];

    public static void AddTo(Resources resources)
    {
        foreach (var person in All)
        {
            resources.Add($"Battle/Member/{person.Name}", () => Make(person));
            foreach (var (clothes, figure) in Wardrobe.All(person))
            {
                // Name and clothes are joined without a separator. IdleBattle looks up its
                // passers-by under the same "Figure/" prefix, so a joined name must not equal the
                // name of another figure.
                resources.Add($"Figure/{person.Name}{clothes}", figure);
            }
        }
    }

    /// <summary>What whirls up where somebody runs.</summary>
    public static SceneObject DustBehind(SceneObject fighter) => new SceneObject("Dust", fighter) { Active = false }.Has(
        new ParticleSystem { Props = [Dust], Rate = 14, From = new(0.08f, 0, 0.08f), Burst = 0.25f, Push = new(0, 0.25f, 0), Fall = 0.2f, Life = new(0.3f, 0.5f), Size = new(0.6f, 1.3f) });

    /// <summary>What is heard of whoever has fallen asleep; of many, each in his own time.</summary>
    public static SceneObject Snores(SceneObject fighter) => new SceneObject("Snores", fighter) { Active = false }.SoundsNowAndThen("Snore", 0.16f, 4.5f);

    private static SceneObject Make(FigureModel person)
    {
        var fighter = Cast.Make(person, Acting.Fighters);
        HealthBar.Over(fighter, Paint.Leaf);
        // The bar is missing here because Over has already hung it beneath the fighter, and its
        // return value is dropped. Dust, snores and stars start inactive, while the ring under the
        // feet shows from the start.
        return fighter.Has(new MemberEntity
        {
            center = new SceneObject("Middle", fighter) { LocalPosition = new Vector3(0, 0.4f, 0) },
            hand = new SceneObject("Hand", fighter) { LocalPosition = new Vector3(-0.13f, 0.38f, 0.2f) },
            moveEffect = DustBehind(fighter),
            asleepEffect = Snores(fighter),
            wearyEffect = HealthBar.StarsRound(fighter),
            mark = HealthBar.Under(fighter, isOurs: true),
        });
    }
}
