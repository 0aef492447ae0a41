using Drossmere.Content.Characters;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Client.World.Zombies;

namespace Drossmere.Content.Defence;

/// <summary>Racket, who drums over the roof to wake everybody up.</summary>
public static class RacketKit
{
    private const float Size = 2.3f;

    /// <summary>Drums until he is hit, or laughs and goes.</summary>
    public static readonly AnimatorController Acts = new(new AnimationLayer(
        new AnimationState("Drum", Moves.Drum),
        new AnimationState("Hurt", Moves.Hurt),
        new AnimationState("Die", Moves.FallAsleep),
        new AnimationState("Laugh", Moves.Cheer))
    {
        Anywhere = new AnimationState("").On("Reset", "Drum", blend: 0).On("Die", "Die", blend: 0.05f).On("Hurt", "Hurt", blend: 0.05f).On("Laugh", "Laugh", blend: 0.2f),
    });

    /// <summary>In from the side in a curve, then up and down on the spot.</summary>
    private static readonly AnimatorController Flight = new(new AnimationLayer(
        new AnimationState("Away").When(static devil => devil.GetBool("FlyIn"), "In", blend: 0),
        new AnimationState("In", new ObjectClip("In", 1.7f)
            .Place(static t => new Vector3(5.5f * MathF.Pow(1 - t, 2), (2.2f * (1 - t)) - (0.9f * MathF.Sin(t * MathF.PI)), 0), "Way")
            .Turn(static t => new Vector3(0, -50 * (1 - t), 14 * MathF.Sin(t * MathF.PI)), "Way")).Then("Hover", blend: 0),
        new AnimationState("Hover", new ObjectClip("Hover", 1.5f, loops: true)
            .Place(static t => new Vector3(0.06f * MathF.Sin(t * MathF.Tau), 0.1f * MathF.Sin(2 * t * MathF.Tau), 0), "Way")
            .Turn(static t => new Vector3(0, 0, 5 * MathF.Sin(t * MathF.Tau)), "Way")).When(static devil => !devil.GetBool("FlyIn"), "Away", blend: 0)));

    /// <param name="place">Where he hovers, before the top of the house.</param>
    public static DevilRewardController Build(Vector3 place)
    {
        var scene = new SceneObject("Racket");
        var model = new SceneObject("Flight", scene) { Position = place };
        var way = new SceneObject("Way", model);
        var body = new SceneObject("Body", way);
        var figure = Cast.Make(Animals.Racket, Acts);
        figure.SetParent(body, keepWorldPlace: false);
        (figure.LocalScale, figure.LocalPosition) = (new Vector3(Size), new Vector3(0, -0.3f * Size, 0));
        way.Sounds("Drumming", 0.55f);
        return scene.Add(new DevilRewardController
        {
            devilModel = model,
            flight = model.Add(new Animator { Controller = Flight }),
            devilBody = body,
            acting = figure.Get<Animator>()!,
            smoke = Clouds.Blast,
            focusTarget = new FocusTarget { duration = 1.5f, targetAngle = new Vector2(12, -9) },
        });
    }
}
