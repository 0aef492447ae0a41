using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>All lessons in their order: knows to which of them a step belongs, and what follows on it.</summary>
internal sealed class TutorialPlan
{
    private readonly List<TutorialPlace> places = [];
    private readonly Dictionary<GuideStepType, int> numbers = [];
    private readonly HashSet<ConditionTutorialStage> stages;

    public TutorialPlan(IReadOnlyList<TutorialStageTable> lessons)
    {
        stages = [.. lessons.Select(static lesson => lesson.stage)];
        foreach (var place in lessons.SelectMany(stage => stage.stepConfigs.Select(step => new TutorialPlace(stage, step))))
        {
            if (numbers.TryAdd(place.Step.stepType, places.Count))
            {
                places.Add(place);
            }
            else
            {
                Log.Error($"The step {place.Step.stepType} stands twice in the lessons; the one of {place.Stage.stage} is left out");
            }
        }
    }

    public TutorialPlace? Find(GuideStepType step) => numbers.TryGetValue(step, out var number) ? places[number] : null;

    public bool Teaches(ConditionTutorialStage stage) => stages.Contains(stage);

    /// <summary>The next step of the same lesson, or of the next one if the last step leads on to it.</summary>
    public TutorialPlace? After(TutorialPlace place) =>
        numbers[place.Step.stepType] + 1 is var next && next < places.Count && (places[next].Stage == place.Stage || place.Step.autoLinkNextStage) ? places[next] : null;
}

/// <summary>A step and the lesson that it belongs to.</summary>
internal sealed class TutorialPlace(TutorialStageTable stage, TutorialStepConfig step)
{
    public TutorialStageTable Stage { get; } = stage;

    public TutorialStepConfig Step { get; } = step;

    /// <summary>It waits until this moment of real time; others may come before it.</summary>
    public double Due { get; set; }
}
