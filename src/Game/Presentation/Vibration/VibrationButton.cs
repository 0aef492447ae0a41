using Drossmere.Engine.Interface;

namespace Drossmere.Game.Presentation.Vibration;

/// <summary>Lets a tap on a button be felt.</summary>
public sealed class VibrationButton : Component
{
    /// <summary>The button, if it is not on the same object.</summary>
    public Button? relateButton { get; set; }

    protected override void OnStarted()
    {
        relateButton ??= Get<Button>();
        if (relateButton != null)
        {
            relateButton.Clicked += PlayVibration;
        }
    }

    protected override void OnDestroyed()
    {
        if (relateButton is not null)
        {
            relateButton.Clicked -= PlayVibration;
        }
    }

    private void PlayVibration() => VibrationManager.Instance?.PlayVibration(VibrationType.Selection);
}
