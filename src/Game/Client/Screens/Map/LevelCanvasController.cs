using System.Numerics;
using Drossmere.Core;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Presentation.Canvases;

namespace Drossmere.Game.Client.Screens.Map;

/// <summary>Gives the places on the map's canvas their models, brings one of them into view and marks where the player is.</summary>
public sealed class LevelCanvasController : Binder
{
    private const float ScrollSpeed = 5;
    private const float IndicatorSpeed = 3.5f;

    private readonly Dictionary<string, LevelNodeMetaData> MetadataDictionary = [];
    private readonly Dictionary<int, CanvasData.Node> NodeDictionary = [];
    private float? scrolledTo;
    private bool movetoLevel = true;

    public required CanvasPrinter canvasPrinter { get; init; }

    public required ScrollView scrollRect { get; init; }

    /// <summary>Marks the place where the player is.</summary>
    public required LayoutRect currentIndicator { get; init; }

    /// <summary>How far the mark stands above the middle of its place.</summary>
    public float offset { get; init; }

    /// <summary>Room that other things take at the lower and at the upper edge of what is seen.</summary>
    public Vector2 margins { get; init; }

    /// <summary>The model's property with the number of the place that is to be seen.</summary>
    public string path { get; init; } = "";

    /// <summary>The model's property with the number of the place where the player is.</summary>
    public string indicatorPath { get; init; } = "";

    public int Current { get; set => SetPlace(ref field, value); }

    public int Marked { get; set => SetPlace(ref field, value); }

    private static MapViewModel? ViewModel => ViewModelManager.Instance.GetViewModel<MapViewModel>();

    protected override void OnCreated()
    {
        foreach (var node in canvasPrinter.data.nodeList.Where(node => node.metadata.Length > 0))
        {
            var metadata = JsonExtension.FromJsonWithTypeName<LevelNodeMetaData>(node.metadata)!;
            MetadataDictionary[node.metadata] = metadata;
            NodeDictionary.TryAdd(metadata.requireID, node);
        }

        canvasPrinter.ObjectCreated += OnCreated;
        canvasPrinter.ObjectDestroyed += OnDestroyed;
    }

    protected override void CreateBindings()
    {
        Bind(path, nameof(Current));
        Bind(indicatorPath, nameof(Marked));
    }

    /// <summary>Each time the map opens, it is there at once.</summary>
    protected override void OnDisabled() => movetoLevel = true;

    protected override void OnLateUpdate()
    {
        if (movetoLevel || scrolledTo is { } place && place == scrollRect.NormalisedPosition.Y)
        {
            Scroll();
        }
        else
        {
            // The player has taken the map into his own hands.
            scrolledTo = null;
        }

        MoveIndicator();
        movetoLevel = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        canvasPrinter.ObjectCreated -= OnCreated;
        canvasPrinter.ObjectDestroyed -= OnDestroyed;
    }

    private void OnCreated(CanvasData.Node node, SceneObject view)
    {
        if (MetadataDictionary.TryGetValue(node.metadata, out var metadata))
        {
            view.Get<IDataContext>()!.Source = ViewModel?.ChapterItemModels.ElementAtOrDefault(metadata.requireID);
        }
    }

    private void SetPlace(ref int place, int value)
    {
        scrolledTo = place == value ? scrolledTo : scrollRect.NormalisedPosition.Y;
        place = value;
    }

    private static void OnDestroyed(CanvasData.Node node, SceneObject view)
    {
        if (view.Get<IDataContext>() is { } context)
        {
            context.Source = null;
        }
    }

    /// <summary>The mark comes to the middle, as far as the place in focus stays in view.</summary>
    private void Scroll()
    {
        var height = (scrollRect.Viewport ?? scrollRect.Get<LayoutRect>()!).Height;
        var hidden = canvasPrinter.data.height - height;
        if (hidden <= 0 || !NodeDictionary.TryGetValue(Current, out var focus) || !NodeDictionary.TryGetValue(Marked, out var marked))
        {
            return;
        }

        var (highest, lowest) = (-focus.anchoredPosition.Y - height + margins.X, -focus.anchoredPosition.Y - margins.Y);
        var top = MathF.Min(MathF.Max(-marked.anchoredPosition.Y - (height / 2), highest), lowest);
        var wanted = 1 - Math.Clamp(top / hidden, 0, 1);
        var now = scrollRect.NormalisedPosition.Y;
        var next = MathF.Abs(wanted - now) * hidden < 1 ? wanted : float.Lerp(now, wanted, Share(ScrollSpeed));
        scrollRect.NormalisedPosition = new Vector2(0, next);
        scrolledTo = next == wanted ? null : scrollRect.NormalisedPosition.Y;
    }

    private void MoveIndicator()
    {
        if (NodeDictionary.TryGetValue(Marked, out var node))
        {
            currentIndicator.AnchoredPosition = Vector2.Lerp(currentIndicator.AnchoredPosition, node.anchoredPosition + new Vector2(0, offset), Share(IndicatorSpeed));
        }
    }

    /// <summary>How much of a way is made in this frame.</summary>
    private float Share(float speed) => movetoLevel ? 1 : 1 - MathF.Exp(-speed * Clock.UnscaledFrameTime);
}
