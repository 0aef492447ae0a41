/*
 * Draws a burst of stars whose whole state is one start time: On puts Sparkles and Starter on the
 * same object, Starter sets the time when its trigger plays, and Draw works out each star from the
 * time passed since then.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels;

/// <summary>Stars that burst out of the middle when something has got better.</summary>
internal sealed class Sparkles : Graphic
{
    private const int Count = 16;
    private const float Seconds = 0.9f;
    private const float Size = 84;

    private readonly Sprite star = App.Current.Resources.Load<Sprite>("Icons/star")!;
    private double start = double.NegativeInfinity;

    public static SceneObject On(string trigger) => new SceneObject("Sparkles").Fill().Has(new Sparkles { TakesTaps = false }, new Starter { TriggerPath = trigger });

    protected override void Draw(Painter painter)
    {
        // Until a Play arrives, start is negative infinity, so passed is infinite and nothing is
        // drawn. Another action than Play brings that back and cuts a burst short.
        var passed = (float)(painter.Time - start) / Seconds;
        if (passed is < 0 or >= 1)
        {
            return;
        }

        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The stars fly out to three rings, at 0.6, 0.8 and 1 times half the size of the
            // rectangle.
            var way = Rect.Size / 2 * (0.6f + (0.4f * (i % 3) / 2)) * Curves.Out(passed);
            // Y grows upwards, so the squared term lets the stars sink, slowly at first.
            var place = Rect.Area.Centre + (new Vector2(cos, sin) * way) - new Vector2(0, Rect.Height * 0.2f * passed * passed);
            var size = Size * (1 - (i % 4 * 0.16f)) * (1 - Curves.In(passed));
            painter.Picture(star, Around(place, size, size), Colour.White);
        }
    }

    private sealed class Starter : PlayableBinder
    {
        protected override void Hear(PlayableAction action) => Get<Sparkles>()!.start = action == PlayableAction.Play ? Clock.RealTime : double.NegativeInfinity;
    }
}
