namespace Drossmere.Core;

/// <summary>Work that begins in a later frame; a routine waits for it with <see cref="Done"/>.</summary>
public abstract class BaseOperation
{
    public abstract bool IsDone { get; }

    public Wait Done => Wait.Until(() => IsDone);

    /// <summary>Does a step; false when it needs no more.</summary>
    public abstract bool Update();
}

/// <summary>Loads something from the resources.</summary>
public sealed class ResourceLoadOperation<T>(string assetPath) : BaseOperation where T : class
{
    private bool isDone;

    public T? Asset { get; private set; }

    public override bool IsDone => isDone;

    public override bool Update()
    {
        Asset = App.Current.Resources.Load<T>(assetPath);
        isDone = true;
        return false;
    }

    public override string ToString() => $"(ResourceLoadOperation assetPath=\"{assetPath}\")";
}

/// <summary>Is done when all others are.</summary>
public sealed class WaitAllOperation(params IEnumerable<BaseOperation> operations) : BaseOperation
{
    private readonly BaseOperation[] operations = [.. operations];

    public override bool IsDone => operations.All(static operation => operation.IsDone);

    public override bool Update() => false;

    public override string ToString() => $"(WaitAllOperation operationCount={operations.Length})";
}
