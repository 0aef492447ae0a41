namespace Drossmere.Engine;

/// <summary>Pictures of the window. They are taken when the frame has been drawn; without a window it stays at the wish.</summary>
public sealed class Screenshots
{
    private readonly List<string> wanted = [];

    public void Take(string path) => wanted.Add(path);

    internal void Save(Action<string> draw)
    {
        foreach (var path in wanted)
        {
            Guard.Run(path, () => draw(path));
        }

        wanted.Clear();
    }
}
