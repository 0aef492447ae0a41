using Drossmere.Engine.Animation;

namespace Drossmere.Game.Client.World.Building;

/// <summary>The leaf of a door that people open by walking.</summary>
public sealed class DoorBinder : Component
{
    private const string openAnim = "Open";
    private const string closeAnim = "Close";

    public Animator? animator { get; set; }

    public void SetOpen(bool open) => animator?.Set(open ? openAnim : closeAnim);

    protected override void OnCreated() => animator ??= Object.GetBelow<Animator>(includeInactive: true);
}
