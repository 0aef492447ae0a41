using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>A lesson: when it comes, its steps, and the boxes that belong to it.</summary>
public sealed record TutorialStageTable
{
    public required ConditionTutorialStage stage { get; init; }

    /// <summary>The mission after which it begins by itself; 0 where something in the game asks for it.</summary>
    public int conditionMission { get; init; }

    /// <summary>A second one that must be done too.</summary>
    public int addtionMission { get; init; }

    /// <summary>A badge that must be there as well.</summary>
    public RedPointType pointType { get; init; }

    public required IReadOnlyList<TutorialStepConfig> stepConfigs { get; init; }

    public SystemUnlockConfig? systemUnlockConfig { get; init; }

    public TutorialHintConfig? tutorialHintConfig { get; init; }
}

/// <summary>Where a box of a lesson leads: to the next box, else to a screen, else to a step.</summary>
public abstract record TutorialBoxConfig
{
    /// <summary>Keys of its texts.</summary>
    public required string title { get; init; }

    public required string description { get; init; }

    public string nextMessageBox { get; init; } = "";

    public string nextMenu { get; init; } = "";

    public GuideStepType nextStep { get; init; }
}

/// <summary>Announces something new.</summary>
public sealed record SystemUnlockConfig : TutorialBoxConfig
{
    public required string iconName { get; init; }

    /// <summary>Key of what its button says.</summary>
    public required string introTip { get; init; }
}

/// <summary>Explains something with a picture.</summary>
public sealed record TutorialHintConfig : TutorialBoxConfig
{
    public required string animTemplate { get; init; }
}
