using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Battle;

/// <summary>Where everybody stands at a place where battles are fought, and from where one looks on.</summary>
public sealed class ScenePosConfig : Component
{
    /// <summary>The places below are told as it sees them.</summary>
    public required SceneObject content { get; init; }

    public required IReadOnlyList<TranInfo> enemyPositions { get; init; }

    public int bossIndex { get; init; } = -1;

    public required IReadOnlyList<TranInfo> memberPositions { get; init; }

    public int captainIndex { get; init; } = -1;

    public required FocusTarget focusTarget { get; init; }

    public required SceneObject focusCenter { get; init; }

    public IReadOnlyList<TranInfo> EnemyPosList { get; private set; } = [];

    public IReadOnlyList<TranInfo> MemberPosList { get; private set; } = [];

    public TranInfo BossTran { get; private set; }

    public TranInfo CaptainTran { get; private set; }

    protected override void OnCreated()
    {
        (BossTran, EnemyPosList) = Split(enemyPositions, bossIndex);
        (CaptainTran, MemberPosList) = Split(memberPositions, captainIndex);
    }

    /// <summary>The leader's place, or the first if he has none, and those of all others.</summary>
    private (TranInfo Leader, IReadOnlyList<TranInfo> Others) Split(IReadOnlyList<TranInfo> places, int leader)
    {
        var all = places.Select(place => new TranInfo(content.ToWorld(place.position), content.Rotation * place.rotation)).ToList();
        var index = leader >= 0 && leader < all.Count ? leader : 0;
        var first = all[index];
        all.RemoveAt(index);
        return (first, all);
    }
}
