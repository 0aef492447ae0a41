/*
 * Turns a bound room name into a sprite on the Picture of the same object. A new name first
 * empties the picture, then a background job reads the loaded icon, and its result is shown if
 * that name still holds. Emptying also disables the pop-up, so that the next sprite starts its
 * growth afresh.
 */
using Drossmere.Core;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;

namespace Drossmere.Content.Panels.Floors;

/// <summary>Shows a room as it stands in the house. It is painted beside the game, and pops up as soon as that is done.</summary>
internal sealed class RoomPicture : Binder
{
    private readonly PopUp popUp = new() { Enabled = false };
    private string? room;

    public required string Path { get; init; }

    public string? Room
    {
        set
        {
            room = value;
            Show(null);
            if (value != null && App.Current.Get<RenderWorld>().IsWatched && App.Current.Resources.Load<Sprite>($"Icons/{value}") is { } sprite)
            {
                App.Current.Background.Start(JobKind.Quick, this, _ => Paint(sprite), painted =>
                {
                    // Another name may have been set while the job ran; without this check a late
                    // picture would replace the newer room's.
                    if (room == value)
                    {
                        Show(painted);
                    }
                });
            }
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(popUp);
    }

    protected override void CreateBindings() => Bind(Path, nameof(Room));

    private static Sprite Paint(Sprite sprite)
    {
        sprite.Read();
        return sprite;
    }

    private void Show(Sprite? sprite)
    {
        Get<Picture>()!.Sprite = sprite;
        popUp.Enabled = sprite != null;
    }

    private sealed class PopUp : PaintEffect
    {
        private const float Seconds = 0.3f;

        private double start;

        protected override void OnEnabled() => start = Clock.RealTime;

        /// <summary>
        /// The share is 0.5 after 0.15 seconds and stays at 1 from 0.3 on.
        /// </summary>
        protected override void Apply(Painter painter) => painter.Grow(Curves.Overshoot(Math.Clamp((float)(painter.Time - start) / Seconds, 0.001f, 1)), Rect);
    }
}
