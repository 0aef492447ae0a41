using Drossmere.Engine.Interface;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Fills the track below a slider up to its knob.</summary>
internal sealed class SliderTrack : Component
{
    protected override void OnEnabled()
    {
        Get<Slider>()!.Changed += Fill;
        Fill(0);
    }

    protected override void OnDisabled() => Get<Slider>()!.Changed -= Fill;

    private void Fill(float value) => Object.GetBelow<BarFace>(includeInactive: true)!.FillAmount = Get<Slider>()!.Share;
}
