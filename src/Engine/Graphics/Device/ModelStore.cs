namespace Drossmere.Engine.Graphics.Device;

/// <summary>The models on the graphics card. Those that were not drawn for a while make room.</summary>
internal sealed class ModelStore : IDisposable
{
    private const int FramesKept = 60 * 60 * 2;

    private readonly Dictionary<Model, ModelBuffers> buffers = [];
    private float grain = 0.0005f;
    private long frame;

    /// <summary>Whether only the shape of the models counts, not how they look.</summary>
    public bool IsOnlyShape { get; init; }

    /// <summary>Corners that lie closer together and look alike become one.</summary>
    public float Grain
    {
        get => grain;
        set
        {
            if (grain != value)
            {
                grain = value;
                Dispose();
            }
        }
    }

    public ModelBuffers Get(Model model)
    {
        if (!buffers.TryGetValue(model, out var found))
        {
            buffers[model] = found = new ModelBuffers(model, grain, IsOnlyShape);
        }

        found.LastUsed = frame;
        return found;
    }

    public void EndFrame()
    {
        if (++frame % FramesKept != 0)
        {
            return;
        }

        foreach (var (model, buffer) in buffers.Where(pair => pair.Value.LastUsed < frame - FramesKept).ToArray())
        {
            buffer.Dispose();
            buffers.Remove(model);
        }
    }

    public void Dispose()
    {
        foreach (var buffer in buffers.Values)
        {
            buffer.Dispose();
        }

        buffers.Clear();
    }
}
