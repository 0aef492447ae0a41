/*
 * Describes the battle scene as a recipe whose Build sets up one GameStateController with the
 * managers, pool, effects and sounds it works with. Squad, enemies and hits each get an object of
 * their own under "Battle", while groans and music stand beside it.
 */
using Drossmere.Content.Defence;
using Drossmere.Content.Sounds;
using Drossmere.Content.Tables;
using Drossmere.Core;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Content.Battle;

/// <summary>The scene in which all battles are fought. The place and those who fight come into it by the stage.</summary>
internal static class BattleScene
{
    public static SceneRecipe Recipe => new(Names.BattleScene, Build);

    private static void Build()
    {
        var battle = new SceneObject("Battle");
        // The initialiser is worked out before Add is called, so the child objects and the
        // BuffController exist by the time the controller joins the battle.
        battle.Add(new GameStateController
        {
            memberManager = new SceneObject("Squad", battle).Add<MemberManager>(),
            enemyManager = new SceneObject("Enemies", battle).Add<EnemyManager>(),
            buffController = battle.Add(new BuffController { restoreEffect = Clouds.Glitter }),
            objectPool = new SceneObject("Hits", battle).Add<ObjectPool>(),
            warningSound = new SceneObject("Warning", battle) { Active = false }.Sounds("Alert", 0.5f),
            winEffect = Hits.Confetti,
            winSound = new SceneObject("Won", battle) { Active = false }.Sounds("Won", 1),
            loseSound = new SceneObject("Lost", battle) { Active = false }.Sounds("Lost", 1),
        });
        new SceneObject("Groans").SoundsNowAndThen("Zombie", 0.1f, 11);
        new SceneObject("Music").Add(new LevelBgmController { bgmAudioName = nameof(AudioName.BattleBGM) });
    }
}
