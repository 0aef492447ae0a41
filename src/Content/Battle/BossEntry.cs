/*
 * Holds a boss's figure above its place, lets it fall once the announcement has run for a while,
 * then sets off a blast and switches itself off. Only the figure's offset moves; the object itself
 * already stands where he lands.
 */
using Drossmere.Content.Defence;
using Drossmere.Engine.Animation;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Content.Battle;

/// <summary>A boss drops in from above while he is announced, and the street shakes.</summary>
internal sealed class BossEntry : Component
{
    private const float Height = 7;
    private const float Delay = 0.7f;
    private const float Fall = 0.45f;

    private Figure figure = null!;
    private float time;

    protected override void OnCreated()
    {
        figure = Get<Figure>()!;

        // Without a battle he only shows himself.
        Enabled = GameStateController.Instance != null;
        figure.Offset = new Vector3(0, Enabled ? Height : 0, 0);
    }

    protected override void OnUpdate()
    {
        // Time stands still unless the battle is announcing, and otherwise runs with the game's
        // speed.
        time += GameStateController.Instance is { IsAnnouncing: true } battle ? battle.gameSpeed * Clock.FrameTime : 0;
        var way = Math.Clamp((time - Delay) / Fall, 0, 1);
        // Squaring makes the fall gather speed: at 0.925 s, half of the way in time, he is still 7
        // * 0.75 = 5.25 up.
        figure.Offset = new Vector3(0, Height * (1 - (way * way)), 0);
        // Clamp gives exactly 1 once the fall is over, so this comparison is sure to come true.
        if (way == 1)
        {
            ParticlePool.Instance?.CreateFxDynamic(Clouds.Blast, Object.Position);
            Enabled = false;
        }
    }
}
