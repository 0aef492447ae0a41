using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Screens.Floors;

/// <summary>A storey: a tab of the floor screen.</summary>
public sealed class StageItemModel(int stage, Action select) : BindableObject
{
    private readonly HashSet<string> redPointList = [];

    public int Stage { get; } = stage;

    public ICommand SelectStageCommand { get; } = new RelayCommand(select);

    /// <summary>Floors of the storey, in the order in which they were loaded.</summary>
    internal List<FloorItemModel> Floors { get; } = [];

    /// <summary>The same in the order in which the player has seen them since he opened the screen.</summary>
    internal FloorItemModel[]? Shown { get; set; }

    /// <summary>Named storeys first; above them their number must do.</summary>
    public string StageName => Localization.Instance.Get(TranslationID.Floor1 + Stage) ?? $"{Stage + 1}";

    public bool Selected { get; set => SetProperty(ref field, value); }

    /// <summary>How many floors could be improved now.</summary>
    public int RedPointValue { get; private set => SetProperty(ref field, value); }

    public bool ShowRedPoint => RedPointValue > 0;

    public void OnRedPointRefresh(string id, bool flag)
    {
        if (flag ? redPointList.Add(id) : redPointList.Remove(id))
        {
            RedPointValue = redPointList.Count;
            NotifyPropertyChanged(nameof(ShowRedPoint));
        }
    }
}
