/*
 * Arranges figures on steps, each held in one pose or, for the zombies on their way, left to walk.
 * Most entry points turn their subject into a list of figure, clip and phase and pass it to the
 * last Build, which sizes the steps and the camera to the length of the list. BuildZombies goes
 * its own way, because it shows whole templates from the resources with their own animators.
 */
using Drossmere.Content;
using Drossmere.Content.Characters;
using Drossmere.Engine.Animation;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Gallery.World;

/// <summary>Everybody who appears, and everything they can do.</summary>
internal static class FiguresPage
{
    private const float Width = 0.95f;
    private const float Height = 0.72f;

    private static readonly FigureModel[] Everybody = [.. People.All, .. Animals.Pets, People.Dot, Animals.Racket, Animals.Cow, .. Zombies.All, .. People.Sleepyheads];

    /// <summary>
    /// No clip means that Build falls back to the standing clip of the figure. The phase grows by
    /// 0.1 from one to the next, so that neighbours do not stand alike.
    /// </summary>
    public static void BuildCast() => Build([.. Everybody.Select((who, i) => (who, (PoseClip?)null, i * 0.1f))], 7);

    /// <summary>Zombies on their way with all they bring along.</summary>
    public static void BuildZombies()
    {
        // Three rows of five have room for fifteen kinds; a sixteenth would be placed one row
        // below the lowest step.
        const int columns = 5;
        Cast.AddTo(App.Current.Resources);
        var kinds = Enum.GetNames<ZombieKinds>();
        Studio.Camera(new(0, Height + 0.5f, -1.5f), 3.6f);
        Studio.Show("Steps", () => Studio.Steps(columns, 3, 1.2f, Height + 0.2f), default);
        foreach (var (i, kind) in kinds.Index())
        {
            var zombie = App.Current.Resources.Load<Template>($"Figure/{kind}")!.MakeAt(Studio.OnSteps(i, columns, 3, 1.2f, Height + 0.2f), Turning.FromDegrees(0, 24, 0));
            zombie.Get<Animator>()!.Set("Speed", 1);
        }
    }

    /// <summary>Fighters in all that there is to put on, a set a column.</summary>
    public static void BuildWardrobe()
    {
        GameContent.Register(App.Current);
        // Ten outfits: the figure as it is, one mixed set and eight matching ones. The leading
        // space belongs to the resource name, as in "Figure/{name} GardenHead+GardenBody". With
        // one column per outfit, each of the six people fills a row.
        string[] clothes = ["", " PotHat+OldJumper", .. new[] { "Garden", "Post", "Fire", "Forest", "Diver", "Night", "Parade", "Star" }.Select(set => $" {set}Head+{set}Body")];
        Build([.. People.All.Take(6).SelectMany(who => clothes.Select(worn => (worn.Length == 0 ? who : App.Current.Resources.Load<FigureModel>($"Figure/{who.Name}{worn}")!, (PoseClip?)null, 0.2f)))], clothes.Length);
    }

    public static void BuildPeoplesMoves() => Build(Moves.All, [.. People.All]);

    public static void BuildZombiesMoves() => Build(ZombieMoves.All, [.. Zombies.All]);

    public static void BuildAnimalsMoves() => Build(AnimalMoves.All, [Animals.Waffle, Animals.Nettle, Animals.Countess, Animals.Cow]);

    /// <summary>Three moments of each clip, each clip by somebody else.</summary>
    private static void Build(IReadOnlyList<PoseClip> clips, FigureModel[] cast) =>
        Build([.. clips.SelectMany((clip, i) => new[] { 0.12f, 0.45f, 0.78f }.Select(moment => (cast[i % cast.Length], (PoseClip?)clip, moment)))], 9);

    private static void Build((FigureModel Who, PoseClip? Clip, float Phase)[] poses, int columns)
    {
        // Rounds up, so a last row that is not full still counts: 20 poses in 9 columns give 3
        // rows. The camera then aims at z -2, halfway between the rows at -3 and -1.
        var rows = (poses.Length + columns - 1) / columns;
        Studio.Camera(new(0, ((rows - 1) * Height / 2) + 0.38f, -(rows + 1) / 2f), (rows * (Height + 0.24f)) + 0.3f);
        Studio.Show("Steps", () => Studio.Steps(columns, rows, Width, Height), default);
        for (var i = 0; i < poses.Length; i++)
        {
            var (who, clip, phase) = poses[i];
            // A speed of 0 keeps the only state where Play puts it, so the phase alone decides the
            // pose.
            var figure = Cast.Make(who, new AnimatorController(new AnimationLayer(new AnimationState("Pose", clip ?? Cast.Standing(who)) { Speed = _ => 0 })));
            figure.LocalPosition = Studio.OnSteps(i, columns, rows, Width, Height);
            figure.LocalRotation = Turning.FromDegrees(0, i % 2 == 0 ? 22 : -16, 0);
            figure.Get<Animator>()!.Play("Pose", phase: phase);
        }
    }
}
