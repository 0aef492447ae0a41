/*
 * Poses six figures in two groups that face each other, freezes a muzzle flash between them and
 * shows the whole as a picture on a panel. Stand makes each figure, steps its animator to the
 * wanted moment and hangs a health bar over its head. Build points a camera of its own at a
 * DrawnPicture, and the same picture is then the sprite on the panel. It uses Studio for the
 * ground but not for the camera.
 */
using Drossmere.Content;
using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Animation;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Graphics.Modelling;
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Effects;
using SkiaSharp;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.World;

/// <summary>
/// A fight that was stopped: everybody at a moment of what he does, a shot in the air, bars over the heads. A camera of its own
/// shows it on a panel.
/// </summary>
internal static class FightPage
{
    /// <summary>
    /// The corner radius of 12 lies within the border of 14, so slicing keeps the corners round at
    /// whatever length the bar is drawn.
    /// </summary>
    private static readonly Sprite Bar = Sprite.FromPainting("Bar", new(40), static canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(0, 0, 40, 40, 12, 12, paint);
    }, border: new(14));

    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var picture = new DrawnPicture(960, 1100);
        var eye = new SceneObject("Eye") { Position = new(0, 3.2f, 14) };
        eye.LookAt(new(0, 0.5f, 0));
        eye.Add(new Camera { Target = picture, FieldOfView = 22, FocusDistance = 14, Order = -1 });
        Studio.Show("Ground", () => Shapes.Box(16, 0.2f, 12, Paint.Sand, 0.05f).At(0, -0.2f, 0), default);

        var shooter = Stand(People.Catherine, Acting.Fighters, -1.9f, 1, "Attack", 0.1f, shoots: true);
        Stand(People.Marlo, Acting.Fighters, -1.15f, 0.8f, "Attack", 0.3f);
        Stand(People.Nilo, Acting.Fighters, -0.4f, 0.5f, "Hurt", 0.17f);
        Stand(Zombies.Drifter, Acting.Enemies, 0.4f, 0.25f, "Hurt", 0.17f);
        Stand(Zombies.Knight, Acting.Enemies, 1.15f, 0.9f, "Skill", 0.8f);
        Stand(Zombies.Rusher, Acting.Enemies, 1.9f, 0, "Dead", 5);

        // The muzzle is a child of the shooter, so its offset turns with her and the flash points
        // where she faces.
        var flash = Clouds.Flash(new SceneObject("Muzzle", shooter) { LocalPosition = new(0, 0.42f, 0.5f) }, 1.4f);
        ParticleHelper.PlayFx(flash);
        // One step of 0.06 seconds brings the flash to life, and a speed of 0 then holds its
        // particles there. The figures do not move on meanwhile, since Stand has switched their
        // animators off.
        App.Current.Frame(0.06);
        foreach (var particles in flash.GetAllBelow<ParticleSystem>())
        {
            particles.Speed = 0;
        }

        Screen("Fight", 0, new SceneObject("Paper").Fill().Has(new Picture { Colour = 0xFFF4DF })).Content().With(
            Panel().At(Spot.Top, 0, 380, 1020, 1160).With(new SceneObject("Picture").At(Spot.Top, 0, 30, 960, 1100).Has(new Picture { Sprite = Sprite.FromLive("Fight", picture) })));
    }

    private static SceneObject Stand(FigureModel who, AnimatorController acting, float x, float health, string does, float seconds, bool shoots = false)
    {
        // Figures left of the middle turn by 60 degrees and the others by -60. One that stands
        // exactly at x 0 would count as right.
        var somebody = Cast.Make(who, acting);
        (somebody.Position, somebody.Rotation) = (new(x, 0, 0), Turning.FromDegrees(0, x < 0 ? 60 : -60, 0));
        var animator = somebody.Get<Animator>()!;
        animator.Enabled = false;
        animator.Set("ActionMode", shoots ? 1f : 0f);
        animator.Set(does, true);
        animator.Advance(0);
        animator.Advance(seconds);
        animator.Advance(0);

        var bar = new SceneObject("Bar", new SceneObject("Head", somebody) { LocalPosition = new(0, 1.05f, 0) });
        bar.Add(new FacesViewer { Bob = 0 });
        bar.Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(0.6f, 0.12f), Colour = Paint.Ink });
        // Pivot 0 puts the left end at -0.28, so the bar shortens from the right. With health 0.8
        // it is 0.448 wide and ends at 0.168; full, it leaves a dark rim of 0.02 on each side of
        // the 0.6 bar behind it. Health is expected between 0 and 1.
        new SceneObject("Health", bar) { LocalPosition = new(-0.28f, 0, 0) }
            .Add(new SpriteRenderer { Sprite = Bar, Mode = SpriteDrawMode.Sliced, Size = new(0.56f * health, 0.08f), Pivot = new(0, 0.5f), Colour = Paint.Leaf, SortingOrder = 1 });
        return somebody;
    }
}
