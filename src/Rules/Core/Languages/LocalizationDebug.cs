/*
 * Builds a small draggable window in code when the component is created: a line with the current
 * language above a row of buttons, one for each language. A click sets the language on
 * Localization, and Localize rewrites the line.
 */
using System.Numerics;
using Drossmere.Engine.Interface;

namespace Drossmere.Rules.Core.Languages;

/// <summary>A developer's window with a button for each language.</summary>
public sealed class LocalizationDebug : LocalizedComponent, IDragHandler
{
    private readonly Text current = new();

    /// <summary>
    /// Dividing by the scale keeps the window under the pointer at any interface size; the vertical
    /// movement is turned round because layout positions grow upwards.
    /// </summary>
    public void OnDrag(PointerEvent pointer) =>
        Object.LocalPosition += new Vector3(pointer.Movement.X, -pointer.Movement.Y, 0) / App.Current.Get<InterfaceScreen>().ScaleFactor;

    protected override void OnCreated()
    {
        Object.Add(new Canvas { Order = int.MaxValue, HasOwnOrder = true });
        Place(Object, new Vector2(10, -10), new Vector2(500, 100));
        Object.Add(new Picture { Colour = 0x333333 });
        Place(new SceneObject("Current Language", Object), Vector2.Zero, new Vector2(500, 50)).Add(current);
        foreach (var language in Enum.GetValues<Language>())
        {
            // With 5 languages each button is 100 wide, and the one with value 2 starts at 200.
            // This needs enum values that run from 0 without gaps.
            var width = 500f / Localization.LanguageNumber;
            var button = Place(new SceneObject($"{language}", Object), new Vector2(width * (int)language, -50), new Vector2(width, 50));
            button.Add(new Text { Content = $"{language}", FontSize = 16 });
            button.Add(new Button()).Clicked += () => Localization.Instance.Language = language;
        }
    }

    protected override void Localize() => current.Content = $"Current Language {Localization.Instance.Language}";

    /// <summary>
    /// Anchors and pivot sit at the top left, so a corner of (10, -10) lies 10 to the right and 10
    /// down.
    /// </summary>
    private static SceneObject Place(SceneObject part, Vector2 corner, Vector2 size)
    {
        part.Add(new LayoutRect { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), AnchoredPosition = corner, SizeDelta = size });
        return part;
    }
}
