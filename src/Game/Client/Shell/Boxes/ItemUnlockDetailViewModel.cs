using Drossmere.Core;
using Drossmere.Game.Client.Tutorial;

namespace Drossmere.Game.Client.Shell;

/// <summary>Tells in a box what a thing is and what it is good for.</summary>
public sealed class ItemUnlockDetailViewModel : BindableObject, IViewModel
{
    public ItemUnlockDetailViewModel() => ExitCommand = new RelayCommand(CloseDetail);

    public IItemDetail? ItemDetail { get; private set => SetProperty(ref field, value); }

    public ICommand ExitCommand { get; }

    private static bool IsHome => ScreenManagerEx.Instance.AllClose()
        && ViewModelManager.Instance.GetViewModel<GamePlayController>()?.IsDoingEvent() != true;

    public void Initialize()
    {
        // It has nothing to tell yet.
    }

    public void Release()
    {
        // It listens to nobody.
    }

    /// <summary>Tells of something by itself, if that disturbs nobody. False when it does.</summary>
    public bool PopupItemDetail(IItemDetail item) => IsHome && PopItemDetailSimple(item);

    /// <summary>Tells of something over whatever is open. False while the tutorial explains something else.</summary>
    public bool PopItemDetailSimple(IItemDetail item)
    {
        if (!TutorialManager.Instance.IsTutorialIdle())
        {
            return false;
        }

        ItemDetail = item;
        MessageBoxManager.Instance.Open(ScreenStates.UnlockDetailMessageBox);
        return true;
    }

    public void CloseDetail()
    {
        ItemDetail = null;
        MessageBoxManager.Instance.CancelCurrent();
    }
}
