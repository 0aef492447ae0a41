using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>What a step shows. A text and a tap can stand together; a step without any of these is run by its binder alone.</summary>
[Flags]
public enum StepAction
{
    None = 0,

    /// <summary>A text.</summary>
    Intro = 1,

    /// <summary>A hand that points at something, until it is tapped; without taps its binder runs it alone.</summary>
    Interaction = 2,

    /// <summary>A talk in the news.</summary>
    Dialogue = 4,

    /// <summary>A talk in a box.</summary>
    PicDialogue = 8,
}

/// <summary>One step of a lesson.</summary>
public sealed record TutorialStepConfig
{
    public required GuideStepType stepType { get; init; }

    public required StepAction introStep { get; init; }

    /// <summary>How often the player has to tap.</summary>
    public int repeatCount { get; init; }

    /// <summary>Seconds that pass before it can begin.</summary>
    public float activeDelay { get; init; }

    /// <summary>When it ends, the player knows what the whole lesson teaches.</summary>
    public bool checkPoint { get; init; }

    /// <summary>Is told once it has happened, be it after a restart, although the player knows by then what the lesson teaches.</summary>
    public bool isNews { get; init; }

    /// <summary>The screen on which it is shown.</summary>
    public string relateMenu { get; init; } = ScreenStates.MainMenu;

    /// <summary>The box on which it is shown; empty when none may be open.</summary>
    public string relateMsgBox { get; init; } = "";

    /// <summary>Who says its text.</summary>
    public string speaker { get; init; } = "";

    /// <summary>Its text stays out of the upper half, where there is something to see.</summary>
    public bool isTextLow { get; init; }

    public string dialogueID { get; init; } = "";

    /// <summary>Comes before others that wait.</summary>
    public bool important { get; init; }

    /// <summary>Gives others a chance before it, even if it follows on another step.</summary>
    public bool interrupt { get; init; }

    /// <summary>Shows the lesson's box that explains something.</summary>
    public bool tutorialHint { get; init; }

    /// <summary>Shows the lesson's box that announces something new.</summary>
    public bool systemUnlock { get; init; }

    public bool disableHand { get; init; }

    /// <summary>Hides all screens while it is shown.</summary>
    public bool disableUI { get; init; }

    /// <summary>As the last step of a lesson: the next lesson follows at once.</summary>
    public bool autoLinkNextStage { get; init; }

    /// <summary>Its text goes by itself after so many seconds; 0 waits for a tap.</summary>
    public float skipDelay { get; init; }

    /// <summary>Where the camera turns.</summary>
    public FocusTarget? focusTarget { get; init; }
}
