namespace Drossmere.Engine.Interface;

/// <summary>The canvases that are switched on, from the back to the front.</summary>
public sealed class CanvasList
{
    private readonly List<Canvas> canvases = [];
    private readonly List<Canvas> sorted = [];

    /// <summary>Those that are drawn by themselves: all but the ones that lie in the order of the canvas above them.</summary>
    public IReadOnlyList<Canvas> BackToFront
    {
        get
        {
            sorted.Clear();
            foreach (var canvas in canvases)
            {
                if (canvas.HasOwnOrder || canvas.Object.Parent?.GetAbove<Canvas>() is null)
                {
                    Insert(canvas);
                }
            }

            return sorted;
        }
    }

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    private void Insert(Canvas canvas)
    {
        var place = sorted.Count;
        while (place > 0 && sorted[place - 1].Order > canvas.Order)
        {
            place--;
        }

        sorted.Insert(place, canvas);
    }
}
