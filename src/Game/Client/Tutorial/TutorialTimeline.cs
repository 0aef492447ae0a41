using Drossmere.Game.Client.World.Scene;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>The pictures that a new player sees with his first news.</summary>
public sealed class TutorialTimeline : LevelBeginTimeline
{
    public override void EndTimeline()
    {
        if (IsPlaying)
        {
            AnalyticsManager.Instance.SendGuide("106");
        }

        base.EndTimeline();
    }
}
