using System.Globalization;
using Drossmere.Core;
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Client.Shell;

/// <summary>One step of the start: who does it, its share of the loading bar, and the reports it sends once an installation.</summary>
public sealed record TaskConfig(ITask worker, float weight = 1, params IReadOnlyList<int> analyticsStepids);

/// <summary>Takes the steps of the start one after another and tells how far they are.</summary>
public sealed class StartupController : BindableBehaviour
{
    /// <summary>Name under which the loading screen asks for it.</summary>
    public const string BindingName = "Startup";

    private const string PreString = "Version_1_";

    private readonly Queue<TaskConfig> waiting = new();
    private TaskConfig? current;
    private float doneProgress;

    public IReadOnlyList<TaskConfig> configs { get; init; } = [];

    /// <summary>From 0 to 1; never falls.</summary>
    public float Progress { get; private set => SetProperty(ref field, Math.Max(field, value)); }

    /// <summary>All steps are behind it.</summary>
    public bool done { get; private set; }

    protected override void OnStarted()
    {
        ScreenManagerEx.Instance.Initialize();
        foreach (var config in configs)
        {
            waiting.Enqueue(config);
        }

        BindingManager.Instance.AddSource(this, BindingName);
        StartNext();
    }

    protected override void OnUpdate()
    {
        if (current == null)
        {
            return;
        }

        if (current.worker.IsDone)
        {
            StartNext();
        }
        else
        {
            Progress = doneProgress + (current.worker.Progress * ShareOf(current));
        }
    }

    protected override void OnDestroyed() => BindingManager.Instance.RemoveSource(this);

    /// <summary>Each report is sent once in the life of an installation.</summary>
    private static void Report(int stepid)
    {
        var key = PreString + stepid.ToString(CultureInfo.InvariantCulture);
        if (App.Current.Preferences.GetText(key).Length > 0)
        {
            return;
        }

        App.Current.Preferences.Set(key, "AlreadySet");
        App.Current.Preferences.Save();
        AnalyticsManager.Instance.SendEvent(new newbie_guide(stepid));
    }

    private float ShareOf(TaskConfig config) => config.weight / configs.Sum(entry => entry.weight);

    private void StartNext()
    {
        doneProgress += current == null ? 0 : ShareOf(current);
        if (!waiting.TryDequeue(out current))
        {
            Progress = 1;
            done = true;
            return;
        }

        Progress = doneProgress;
        Log.Trace($"Start next task {current.worker}");
        StartMessage.Try(current.worker.StartTask);
        foreach (var id in current.analyticsStepids)
        {
            Report(id);
        }
    }
}
