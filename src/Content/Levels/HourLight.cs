using Drossmere.Game.Client.Screens.Menu;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Audio;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Levels;

/// <summary>
/// Lets the sun rise and set over a level, in small steps, since all that stands still is painted anew in another light; and lets out
/// what is only there at night, or only by day.
/// </summary>
internal sealed class HourLight : Component
{
    private const int StepsAnHour = 10;
    private const float Dark = 19.5f;
    private const float Dawn = 5;

    /// <summary>The news shows pictures of the night, and so a new player's first day begins after his first news.</summary>
    private const float News = 20.5f;

    /// <summary>The sun sets when a side trip is won, so that its lamp is seen to shine.</summary>
    private const float HoursASecond = 0.7f;

    /// <summary>People work until late, and the sun is as patient as they are: it sets slowly until bedtime, and then it is soon dark.</summary>
    private const float Sunset = 17;
    private const float Bedtime = 23;

    private float evening = 17;
    private int shown = -1;
    private bool hasSeenNews;

    /// <summary>What an hour's light is like here.</summary>
    public required Func<float, Daylight> LightAt { get; init; }

    public SceneObject? AtNight { get; init; }

    public SceneObject? ByDay { get; init; }

    protected override void OnUpdate()
    {
        var step = (int)(Now() * StepsAnHour);
        if (step != shown)
        {
            shown = step;
            var hour = (float)step / StepsAnHour;
            App.Current.Get<RenderWorld>().Light = LightAt(hour);
            App.Current.Get<Mood>().Hour = hour;
            var isNight = hour is >= Dark or < Dawn;
            AtNight?.Active = isNight;
            ByDay?.Active = !isNight;
        }
    }

    private float Now()
    {
        if (PlayerCharacter.Instance.PlayerMsg is { LevelState.State: LevelState.InBranch, LevelBranchState.Settlement: BranchSettlement.Success })
        {
            evening = MathF.Min(evening + (HoursASecond * Clock.FrameTime), News);
            return evening;
        }

        if (SceneCameraController.Instance.Carrier != null)
        {
            hasSeenNews = true;
            return News;
        }

        hasSeenNews = hasSeenNews || !TutorialManager.Instance.InitConditionFlag || TutorialManager.Instance.CheckConditionStageStateComplete(ConditionTutorialStage.FirstEnterLevel);
        return hasSeenNews ? ViewModelManager.Instance.GetViewModel<MainMenuViewModel>() is { } menu ? SunAt(menu.Hour) : 12 : News;
    }

    private static float SunAt(float clock) => clock switch
    {
        > Bedtime => float.Lerp(Dark, 24, (clock - Bedtime) / (24 - Bedtime)),
        > Sunset => float.Lerp(Sunset, Dark, (clock - Sunset) / (Bedtime - Sunset)),
        _ => clock,
    };
}
