using Drossmere.Game.Client.Shell;
using Drossmere.Game.Core;

namespace Drossmere.Game.Client.Screens.Characters;

/// <summary>All people whom the player knows.</summary>
public sealed class CharacterViewModel : BindableObject, IViewModel
{
    /// <summary>Those who live in the house.</summary>
    public ObservableList<CharacterItemModel> Residents { get; } = [];

    public void Initialize()
    {
        UpdateMono.RegisterLateUpdate(nameof(CharacterViewModel), () =>
        {
            foreach (var model in Residents)
            {
                model.RefreshScreenPos();
            }
        });
        foreach (var model in BagManager.Instance.CharacterItemModels.Values)
        {
            model.OnStateChanged += _ => LoadData();
        }

        LoadData();
    }

    public void Release() => UpdateMono.UnegisterLateUpdate(nameof(CharacterViewModel));

    private void LoadData()
    {
        Residents.Clear();
        Residents.AddRange([.. BagManager.Instance.CharacterItemModels.Values.Where(model => model.Unlocked)]);
    }
}
