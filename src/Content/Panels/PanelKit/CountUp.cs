using Drossmere.Core.Languages;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.PanelKit;

/// <summary>Lets the number in a text run up to its new value, which then pops once. The first value is there at once.</summary>
public sealed class CountUp : PaintEffect
{
    private const float CountSeconds = 0.6f;
    private const float PopSeconds = 0.12f;
    private const float PopSize = 0.12f;

    private double from;
    private double shown = double.NaN;
    private double start = double.NegativeInfinity;
    private Language language;

    /// <summary>The number; a change starts the run.</summary>
    public double Value
    {
        get;
        set
        {
            if (field.Equals(value) && !double.IsNaN(shown))
            {
                return;
            }

            field = value;
            (from, start) = double.IsNaN(shown) ? (value, double.NegativeInfinity) : (shown, Clock.RealTime);
        }
    }

    public Func<double, string> Format { get; set; } = static number => Math.Round(number).ToString("N0", Localization.Instance.CurrentCulture);

    /// <summary>Shows another number at once.</summary>
    public void Jump(double value)
    {
        shown = double.NaN;
        Value = value;
    }

    /// <summary>Goes back to where the present run began.</summary>
    public void Return()
    {
        if (Clock.RealTime < start + CountSeconds)
        {
            Value = from;
        }
    }

    protected override void OnUpdate()
    {
        if (shown.Equals(Value) && language == Localization.Instance.Language)
        {
            return;
        }

        language = Localization.Instance.Language;
        var share = Math.Min(1, (Clock.RealTime - start) / CountSeconds);
        shown = share < 1 ? from + ((Value - from) * Curves.Out((float)share)) : Value;
        Get<Text>()!.Content = Format(shown);
    }

    protected override void Apply(Painter painter)
    {
        var popping = (float)(painter.Time - start - CountSeconds) / PopSeconds;
        if (popping is > 0 and < 1)
        {
            painter.Grow(1 + (PopSize * Curves.Pulse(popping)), Rect);
        }
    }
}
