using Drossmere.Content.Characters;
using Drossmere.Content.Sounds;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Content.Defence;

/// <summary>Makes living zombies for a level out of the figures of the cast.</summary>
/// <param name="centre">Round which they walk.</param>
/// <param name="wall">From there to the wall that they come to.</param>
internal sealed class ZombieKit(Vector3 centre, float wall)
{
    /// <summary>How long a sleeper is seen.</summary>
    private const float Sleep = 3.5f;

    /// <summary>Seconds between two groans of one zombie.</summary>
    private const float Groan = 26;

    /// <summary>Above a zombie's head.</summary>
    private static readonly Vector3 Overhead = new(0, 0.85f, 0);

    private static readonly Prop Bag = new("Bag on a back", () => Sack(0.3f).At(0, 0.28f, -0.24f));

    /// <summary>What people wore when they last went to bed: colours that neither meadow nor snow, sand nor the night swallows.</summary>
    public static readonly Colour[] Pyjamas = [0xA274D6, 0xD9668F, 0x7774D6, 0xEF8B6C];

    /// <summary>The same kind in different pyjamas.</summary>
    public Template[] Make(ZombieHabits kind) => [.. Pyjamas.Select(colour => Make(kind, colour))];

    private Template Make(ZombieHabits kind, Colour colour) => new($"{kind.Kind}", () =>
    {
        var body = App.Current.Resources.Load<Template>($"Figure/{kind.Kind}")!.Make();
        body.Get<Figure>()!.FirstTint = colour;
        body.Tag = Tag.Enemy;
        body.Add(new SphereCollider { Radius = kind.Girth, Offset = new Vector3(0, 0.3f, 0), Watches = [Tag.Weapon] });
        body.Add(new Walker { Enabled = false });
        body.Add(new Body { IsKinematic = true });
        body.Add(new ZombieController
        {
            Habits = kind,
            duraction = Sleep,
            centerPosition = centre,
            fallSpeed = 2.6f,
            zombieTools = body.Find("Tool"),
            collectBox = kind.Luggage == ZombieLuggage.None ? null : Luggage(body, kind.Luggage == ZombieLuggage.Always),
            beCollectZombieEffect = Clouds.Glitter,
            emoji = Above(body, Emojis.Surprise),
            exclamationPoint = Above(body, Emojis.Surprise),
            EffectOffset = new Vector3(0, 0.34f, 0),
            specialEffect = Clouds.Feathers,
            goneEffect = Clouds.Gone,
        });
        body.Add(new ZombieMind { houseRadius = wall + 0.4f, attackRadius = wall + 1.4f, screenRadius = wall + 4.5f });
        body.Add(new Jostle());
        body.Add(new UnderFire { bulletEffects = Clouds.Fluff });
        return body.SoundsNowAndThen("Zombie", 0.22f, Groan);
    });

    /// <summary>What can be fetched from him: his own sack, or one that he gets later.</summary>
    private static SceneObject Luggage(SceneObject body, bool isSackman)
    {
        var luggage = new SceneObject("Luggage", body) { Tag = Tag.HandlePointer, Active = isSackman };

        // The bubble can be tapped as well.
        luggage.Add(new BoxCollider { Size = new Vector3(0.7f, 1.4f, 0.6f), Offset = new Vector3(0, 0.7f, 0) });
        luggage.Add(new OnClickMethod { hint = Above(luggage, Emojis.Sack) });
        if (!isSackman)
        {
            luggage.Add(new PropRenderer { Prop = Bag });
        }

        return luggage;
    }

    private static SceneObject Above(SceneObject somebody, Template bubble)
    {
        var seen = bubble.Make(somebody);
        seen.LocalPosition = Overhead;
        seen.Active = false;
        return seen;
    }
}
