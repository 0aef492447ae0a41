/*
 * Checks what sprites in the world hand to the draw list. A test places sprites with Put, then
 * Seen adds a camera, lets the RenderWorld collect and returns the flat pictures, whose shapes are
 * compared. Sprites must be complete before Seen is called, since it collects on the spot.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine.Tests.Graphics;

public sealed class SpriteRendererTests : EngineTest
{
    private static readonly Sprite Board = Sprite.FromPainting("Board", new(40, 20), static _ => { }, border: new(5));

    [Fact]
    public void ABarShrinksTowardsItsLeftEnd()
    {
        var bar = Put(new() { Sprite = Board, Pivot = new(0, 0.5f), Size = new(2, 0.2f) }, new(3, 1, 0));
        // With the pivot at 0 across and 0.5 up, the left end stays at x = 3 and the lower edge at
        // 1 - 0.2 / 2 = 0.9, whatever the width.
        bar.Size = bar.DrawnSize with { X = 0.5f };

        var shape = Assert.Single(Seen()).Shape;
        Assert.Equal(new Vector3(3, 0.9f, 0), shape.Corner);
        Assert.Equal(new Vector3(0.5f, 0, 0), shape.Across);
    }

    [Theory]
    [InlineData(SpriteDrawMode.Simple, 1)]
    [InlineData(SpriteDrawMode.Sliced, 9)]
    [InlineData(SpriteDrawMode.Tiled, 6)]
    public void WhateverFillsItCoversItsSizeOnce(SpriteDrawMode mode, int parts)
    {
        Put(new() { Sprite = Board, Mode = mode, Size = new(1, 0.4f) }, default);

        var seen = Seen();
        Assert.Equal(parts, seen.Count);
        // Overlapping parts would add up to more than 1 * 0.4, gaps between them to less.
        Assert.Equal(0.4f, seen.Sum(part => Vector3.Cross(part.Shape.Across, part.Shape.Up).Length()), 1e-4f);
        Assert.Equal(new Vector3(-0.5f, -0.2f, 0), seen.Select(part => part.Shape.Corner).MinBy(corner => corner.X + corner.Y));
    }

    [Fact]
    public void AHigherOrderLiesAboveAndThenWhatIsNearer()
    {
        Put(new() { Sprite = Board, SortingOrder = 1 }, new(0, 0, -5));
        Put(new() { Sprite = Board }, new(0, 0, 2));
        Put(new() { Sprite = Board }, new(0, 0, 1));

        var seen = Seen();
        // Sorting goes from back to front: seen from z = 20, z = 1 is farther off than z = 2, and
        // the higher order puts z = -5 last although it is the farthest.
        seen.Sort();
        Assert.Equal([1, 2, -5], seen.Select(part => part.Shape.Centre.Z));
    }

    [Fact]
    public void ACamerasPictureStandsUpright()
    {
        Put(new() { Sprite = Sprite.FromLive("View", new DrawnPicture(40, 20)) }, default);
        Assert.Equal(new Vector4(0, 0, 1, 1), Assert.Single(Seen()).Shape.Texels);
    }

    private static SpriteRenderer Put(SpriteRenderer sprite, Vector3 place) => new SceneObject("Sprite") { Position = place }.Add(sprite);

    private List<FlatCopy> Seen()
    {
        // It looks back along Z, as the viewer does.
        var camera = new SceneObject("Camera") { Position = new(0, 0, 20), Rotation = Turning.FromDegrees(0, 180, 0) }.Add<Camera>();
        var world = App.Get<RenderWorld>();
        var list = new DrawList();
        world.Collect(world.Moving, camera, list);
        return list.FlatPictures;
    }
}
