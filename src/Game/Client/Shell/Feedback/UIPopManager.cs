using System.Numerics;

namespace Drossmere.Game.Client.Shell;

public enum PopType
{
    Damage,
    Restore,

    /// <summary>Damage to the player's own people.</summary>
    Harm,

    /// <summary>More damage than usual.</summary>
    Critical,
}

/// <summary>Lets a number rise over somebody in a battle.</summary>
public sealed class UIPopManager : Component
{
    public static UIPopManager Instance => App.Current.Scenes.Manager<UIPopManager>();

    /// <summary>Shows a pop: its kind, its text and its place in the world.</summary>
    public required Action<PopType, string, Vector3> Show { get; init; }

    public void DoPop(PopType type, Vector3 targetPosition, Vector3 positionOffset, string desc) => Show(type, desc, targetPosition + positionOffset);
}
