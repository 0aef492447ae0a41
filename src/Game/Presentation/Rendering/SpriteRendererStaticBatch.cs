using Drossmere.Engine.Graphics;

namespace Drossmere.Game.Presentation.Rendering;

/// <summary>
/// Draws scenery of many small flat pictures as one thing, and spares them their own work: those below its roots that show the
/// same sprite and are neither turned nor turned over. They are on their own until somebody takes them together.
/// </summary>
public sealed class SpriteRendererStaticBatch : Drawable
{
    /// <summary>A rotation whose W is above this turns by less than anybody sees.</summary>
    private const float Upright = 0.99999f;

    private readonly List<SpriteRenderer> spriteRenderers = [];

    /// <summary>All that they show, gathered when it is first seen.</summary>
    private readonly DrawList shapes = new();
    private bool batchDisabled;

    public SpriteRendererStaticBatch() => IsStill = true;

    public required IReadOnlyList<SceneObject> root { get; init; }

    /// <summary>The order that they have together.</summary>
    public int sortOrder { get; init; }

    /// <summary>Lowest and highest order of those that it takes; all when both are the same.</summary>
    public int orderMin { get; init; }

    public int orderMax { get; init; }

    /// <summary>Takes them together, after <see cref="DisableStaticBatch"/> has let them go.</summary>
    public void UpdateStaticBatch()
    {
        if (!batchDisabled)
        {
            return;
        }

        batchDisabled = false;
        var found = root.SelectMany(static place => place.GetAllBelow<SpriteRenderer>())
            .Where(Takes)
            .OrderBy(static sprite => sprite.SortingOrder)
            .ThenByDescending(static sprite => sprite.Object.Position.Y)
            .ToArray();
        spriteRenderers.AddRange(found.Where(sprite => sprite.Sprite == found[0].Sprite));
        Show();
    }

    /// <summary>Lets each show itself again.</summary>
    public void DisableStaticBatch()
    {
        batchDisabled = true;
        Show();
        spriteRenderers.Clear();
    }

    public override void Collect(DrawList list)
    {
        if (shapes.FlatPictures.Count == 0)
        {
            spriteRenderers.ForEach(sprite => sprite.Collect(shapes));
        }

        foreach (var (picture, shape, _, _, _) in shapes.FlatPictures)
        {
            list.Add(picture, shape, sortOrder, Object.Position);
        }
    }

    private bool Takes(SpriteRenderer sprite) => sprite is { Enabled: true, Sprite: not null, FlipX: false, FlipY: false }
        && MathF.Abs(sprite.Object.Rotation.W) > Upright
        && (orderMin == orderMax || (sprite.SortingOrder >= orderMin && sprite.SortingOrder <= orderMax));

    private void Show()
    {
        shapes.Clear();
        spriteRenderers.ForEach(sprite => sprite.Enabled = batchDisabled);
        App.Current.Get<RenderWorld>().Touch(this);
    }
}
