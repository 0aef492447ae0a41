using Drossmere.Core;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Game.Client.Shell;

/// <summary>Knows for each kind of badge what wants the player's attention.</summary>
public sealed class RedPointViewModel : BindableObject, IViewModel
{
    private readonly Dictionary<RedPointType, Dictionary<string, int>> points = [];

    /// <summary>The badges of this game; null as long as there is no screen that could wear them.</summary>
    public static RedPointViewModel? Current => App.Current.Scenes.Single<ViewModelManager>()?.GetViewModel<RedPointViewModel>();

    /// <summary>All kinds for which there is something. Announced at every change of the numbers too.</summary>
    public RedPointType PointValue { get; private set; }

    public void Initialize()
    {
        // Whoever has something to show registers it.
    }

    public void Release()
    {
        // It listens to nobody.
    }

    public void RegisterRedPoint(RedPointType pointType, string itemID, int value = 1)
    {
        if (!points.TryGetValue(pointType, out var items))
        {
            points[pointType] = items = [];
        }

        if (items.TryAdd(itemID, value))
        {
            PointValue |= pointType;
            NotifyPropertyChanged(nameof(PointValue));
            TutorialManager.Instance.NotifyRedPoint();
        }
    }

    public void UnegisterRedPoint(RedPointType pointType, string itemID)
    {
        if (points.TryGetValue(pointType, out var items) && items.Remove(itemID))
        {
            Update(pointType, items);
        }
    }

    /// <summary>Registers something while it wants attention.</summary>
    public void Mark(RedPointType pointType, string itemID, bool isWanted)
    {
        if (isWanted)
        {
            RegisterRedPoint(pointType, itemID);
        }
        else
        {
            UnegisterRedPoint(pointType, itemID);
        }
    }

    public void ClearRedPoint(RedPointType pointType)
    {
        if (points.TryGetValue(pointType, out var items))
        {
            items.Clear();
            Update(pointType, items);
        }
    }

    public int GetRedPointNumber(RedPointType pointType) => points.GetValueOrDefault(pointType)?.Values.Sum() ?? 0;

    public bool CheckContainsTarget(RedPointType pointType, IEnumerable<string> targets) =>
        points.TryGetValue(pointType, out var items) && targets.Any(items.ContainsKey);

    private void Update(RedPointType pointType, Dictionary<string, int> items)
    {
        if (items.Count == 0)
        {
            PointValue &= ~pointType;
        }

        NotifyPropertyChanged(nameof(PointValue));
    }
}
