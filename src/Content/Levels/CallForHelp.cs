using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Navigation;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Rescue;

namespace Drossmere.Content.Levels;

/// <summary>Catherine, who is late and chased for her rolls, calls for help on the street before the wall.</summary>
internal static class CallForHelp
{
    /// <summary>From the wall to where she stands.</summary>
    private const float Street = 1.25f;

    /// <summary>Places left and right of the gate, as shares of what is seen to each side.</summary>
    private static readonly float[] Places = [-0.3f, 0.3f, -0.45f, 0.45f, -0.6f, 0.6f];

    /// <param name="middle">Of the gate, along the wall.</param>
    /// <param name="front">Depth of the front wall.</param>
    /// <param name="aside">So much of the ground is seen to each side.</param>
    public static void Build(float middle, float front, float aside)
    {
        var place = new SceneObject("Call for help");
        var caller = place.Add(new CreateSaveNPC
        {
            startPos = new Vector3(middle + aside + 2.2f, 0, front + Street),
            createPos = [.. Places.Select(share => new Vector3(middle + (share * aside), 0, front + Street))],
            zombies = [.. ZombieKit.Pyjamas.Take(3).Select(Pursuer)],
            emoji = Emojis.Surprise,
            relief = Emojis.Joy,
        });
        place.Add(new TutorialSaveNpc { createSaveNpc = caller });
    }

    private static Template Pursuer(Colour pyjamas) => new("Pursuer", () =>
    {
        var zombie = App.Current.Resources.Load<Template>("Figure/NormalZombie")!.Make();
        zombie.Get<Figure>()!.FirstTint = pyjamas;
        return zombie.Has(new Walker { Speed = 2.3f }, new FollowNPC { specialEffect = Clouds.Feathers, goneEffect = Clouds.Gone }).Sounds("Zombie", 0.2f);
    });
}
