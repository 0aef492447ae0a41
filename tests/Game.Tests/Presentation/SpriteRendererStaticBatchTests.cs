/*
 * Checks which pictures a SpriteRendererStaticBatch draws in place of their own renderers, and
 * that it gives them back. Grow plants pictures in a meadow, and Drawn collects what the batch
 * itself draws, in sorted order. A picture in the batch must have its renderer disabled, or it
 * would be drawn twice.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Presentation.Rendering;

namespace Drossmere.Game.Tests.Presentation;

public sealed class SpriteRendererStaticBatchTests : GameTest
{
    private static readonly Sprite Grass = new("grass", new(100));
    private static readonly Sprite Reed = new("reed", new(100));

    [Fact]
    public void ManyPicturesAreDrawnAsOneUntilTheyAreLetGo()
    {
        var meadow = new SceneObject("Meadow");
        var (near, far) = (Grow(Grass, new(0, 1, 0)), Grow(Grass, new(1, 2, 0)));
        var high = Grow(Grass, new(2, 0, 0), order: 3);
        // Each fails one condition: another sprite, an order of 9 above the orderMax of 5, a turn
        // of 20 degrees. The reed's order of 4 is within the limit, so that is not what keeps it
        // out.
        var others = new[]
        {
            Grow(Reed, new(3, 0, 0), order: 4),
            Grow(Grass, new(4, 0, 0), order: 9),
            Grow(Grass, new(5, 0, 0), degrees: 20),
        };
        var batch = new SceneObject("Batch").Add(new SpriteRendererStaticBatch { root = [meadow], sortOrder = 20, orderMax = 5 });

        batch.UpdateStaticBatch();
        Assert.Empty(Drawn(batch));

        // The first update gathers nothing; after this call the next one does.
        batch.DisableStaticBatch();
        batch.UpdateStaticBatch();
        // Corners lie half a unit below the places: 2 gives 1.5, 1 gives 0.5 and 0 gives -0.5.
        // Between near and far, which share an order, the higher place comes first.
        Assert.Equal([1.5f, 0.5f, -0.5f], Drawn(batch).Select(static part => part.Shape.Corner.Y));
        Assert.All(Drawn(batch), static part => Assert.Equal(20, part.Order));
        Assert.All([near, far, high], static picture => Assert.False(picture.Enabled));
        Assert.All(others, static picture => Assert.True(picture.Enabled));

        batch.DisableStaticBatch();
        Assert.Empty(Drawn(batch));
        Assert.All([near, far, high], static picture => Assert.True(picture.Enabled));

        SpriteRenderer Grow(Sprite sprite, Vector3 place, int order = 0, float degrees = 0) =>
            new SceneObject("Plant", meadow) { LocalPosition = place, LocalRotation = Turning.FromDegrees(0, degrees, 0) }.Add(new SpriteRenderer { Sprite = sprite, SortingOrder = order });
    }

    private static List<FlatCopy> Drawn(SpriteRendererStaticBatch batch)
    {
        var list = new DrawList();
        batch.Collect(list);
        list.FlatPictures.Sort();
        return list.FlatPictures;
    }
}
