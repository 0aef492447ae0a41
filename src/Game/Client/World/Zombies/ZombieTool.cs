using System.Numerics;

namespace Drossmere.Game.Client.World.Zombies;

/// <summary>A ladder or a cow that a zombie brings along and leaves at the wall.</summary>
internal sealed class ZombieTool(ZombieController zombie, SceneObject tool)
{
    private const double ToolRest = 1;

    private readonly Vector3 position = tool.LocalPosition;
    private readonly Quaternion rotation = tool.LocalRotation;
    private Routine? removal;

    /// <summary>It stays where it is while he goes on.</summary>
    public void Leave()
    {
        if (tool.IsAlive())
        {
            tool.SetParent(zombie.owner?.Object);
        }
    }

    /// <summary>Takes it away from the wall a little later.</summary>
    public void Recycle() => removal = zombie.After(ToolRest, () => PutBack(isShown: false));

    /// <summary>Gives it back to him, for his next life.</summary>
    public void PutBack(bool isShown)
    {
        removal?.Stop();
        if (tool.IsAlive())
        {
            tool.SetParent(zombie.Object);
            (tool.LocalPosition, tool.LocalRotation) = (position, rotation);
            tool.Active = isShown;
        }
    }
}
