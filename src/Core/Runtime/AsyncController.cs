/*
 * Keeps a list of operations and calls Update on each, in the order they were added, until it
 * answers false. Callers reach it through Instance, which makes a new controller when none is
 * found or the one found is disabled.
 */
namespace Drossmere.Core;

/// <summary>Gives each queued operation its steps, frame by frame.</summary>
public sealed class AsyncController : Component
{
    private readonly List<BaseOperation> operations = [];

    /// <summary>The one of this app, made when it is first needed.</summary>
    public static AsyncController Instance
    {
        get
        {
            if (App.Current.Scenes.Single<AsyncController>() is { Enabled: true } known)
            {
                return known;
            }

            var place = new SceneObject(nameof(AsyncController));
            App.Current.Scenes.Keep(place);
            return place.Add<AsyncController>();
        }
    }

    public bool EnableDebug { get; set; }

    public void Add(BaseOperation operation) => operations.Add(operation);

    public void AddRange(IEnumerable<BaseOperation> more) => operations.AddRange(more);

    protected override void OnUpdate()
    {
        for (var i = 0; i < operations.Count;)
        {
            var operation = operations[i];
            if (operation.Update())
            {
                i++;
                continue;
            }

            // The next operation moves into place i, so i stays: of A, B and C, when B leaves, C
            // is next at 1. WaitAllOperation leaves on its first step, whether or not the others
            // are done.
            operations.RemoveAt(i);
            if (EnableDebug)
            {
                Log.Info($"{operation} is done");
            }
        }
    }
}
