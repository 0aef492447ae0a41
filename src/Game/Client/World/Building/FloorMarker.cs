using Drossmere.Game.Presentation.Effects;

namespace Drossmere.Game.Client.World.Building;

/// <summary>A marker that hangs on a floor now and then. It comes from the pool of effects and goes back there.</summary>
internal sealed class FloorMarker
{
    private SceneObject? marker;

    /// <summary>Shows it, or without a template gives it back; none when all copies hang elsewhere.</summary>
    public SceneObject? Show(Template? template, SceneObject place)
    {
        if (template == null)
        {
            if (marker.IsAlive())
            {
                ParticlePool.Instance?.RecycleFx(marker);
            }

            return marker = null;
        }

        marker = marker.Alive() ?? ParticlePool.Instance?.CreateFx(template, place);
        marker?.Active = true;
        return marker;
    }

    /// <summary>Keeps it at hand, for the next time.</summary>
    public void Hide() => marker.Alive()?.Active = false;
}
