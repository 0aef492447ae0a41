using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine.Tests.Interface;

/// <summary>A canvas on a screen of the reference size, and somebody who plays with it.</summary>
public abstract class InterfaceTest : EngineTest
{
    protected InterfaceTest()
    {
        Player = new Playtest(App);
        Screen = new SceneObject("Screen");
        Screen.Add(LayoutRect.Filling());
        Screen.Add<Canvas>();
    }

    protected Playtest Player { get; }

    protected SceneObject Screen { get; }

    /// <summary>A plain picture whose lower left corner stands at a point of what it lies on.</summary>
    protected static SceneObject Place(string name, SceneObject parent, float x, float y, float width, float height)
    {
        var made = new SceneObject(name, parent);
        made.Add(new LayoutRect { AnchorMin = Vector2.Zero, AnchorMax = Vector2.Zero, Pivot = Vector2.Zero, AnchoredPosition = new(x, y), SizeDelta = new(width, height) });
        made.Add<Picture>();
        return made;
    }
}
