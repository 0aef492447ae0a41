namespace Drossmere.Engine;

/// <summary>Pictures of the window. They are taken when the frame has been drawn; without a window it stays at the wish.</summary>
public sealed class Screenshots
{
    private readonly List<string> wanted = [];

    /// <summary>Draws the present moment into a file. The window sets it.</summary>
    internal Action<string>? Draw { get; set; }

    public void Take(string path) => wanted.Add(path);

    internal void Save()
    {
        foreach (var path in wanted)
        {
            Guard.Run(path, () => Draw?.Invoke(path));
        }

        wanted.Clear();
    }
}
