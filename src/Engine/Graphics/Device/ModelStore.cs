namespace Drossmere.Engine.Graphics.Device;

/// <summary>The models on the graphics card. Those that nobody has drawn or kept for a while make room.</summary>
/// <param name="grain">Corners that lie closer together and look alike become one.</param>
/// <param name="isOnlyShape">Whether only the shape of the models counts, not how they look.</param>
internal sealed class ModelStore(float grain, bool isOnlyShape = false) : IDisposable
{
    private const double SecondsKept = 8;

    private readonly Dictionary<Model, ModelBuffers> buffers = [];
    private double now;
    private double lastLook;

    public ModelBuffers Get(Model model)
    {
        if (!buffers.TryGetValue(model, out var found))
        {
            buffers[model] = found = new ModelBuffers(model, grain, isOnlyShape);
        }

        found.LastUsed = now;
        return found;
    }

    /// <summary>Says that a model will be needed again, if it is here.</summary>
    public void Keep(Model model)
    {
        if (buffers.TryGetValue(model, out var found))
        {
            found.LastUsed = now;
        }
    }

    public void EndFrame(double time)
    {
        now = time;
        if (now < lastLook + SecondsKept)
        {
            return;
        }

        lastLook = now;
        foreach (var (model, buffer) in buffers.Where(pair => pair.Value.LastUsed < now - SecondsKept).ToArray())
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
