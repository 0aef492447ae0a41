using System.Numerics;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>Lets "+N" rise over the place in the world where something was earned.</summary>
public sealed class RewardPopManager : Component
{
    private const float delayTime = 0.2f;

    private static readonly Vector3 positionOffset = new(0, 0.5f, 0);

    public static RewardPopManager Instance => App.Current.Scenes.Manager<RewardPopManager>();

    /// <summary>Shows a pop: its picture, its text and its place in the world.</summary>
    public required Action<string, string, Vector3> Show { get; init; }

    /// <summary>Tells the player what he got; <paramref name="doubled"/> says that it counts twice.</summary>
    public void DoRewardPop(string? iconName, long amount, Vector3 position, bool doubled = false)
    {
        if (amount != 0 && Object.ActiveInHierarchy)
        {
            var text = $"+{GoldNumberJsonConverter.ConvertDoubleToString(amount)}{(doubled ? " X2" : "")}";
            After(delayTime, () => Show(iconName ?? "", text, position + positionOffset));
        }
    }
}
