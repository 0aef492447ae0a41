/*
 * Joins a stack's table row with its live message, and passes each change of the count on to
 * bindings and to the character model in the bag that has the same id.
 */
using Drossmere.Core;
using Drossmere.Core.Languages;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Client.Shell;

/// <summary>A stack of what buys somebody's stars; it carries his id.</summary>
public sealed class FragmentItemModel : BindableObject
{
    private readonly FragmentItemData? nestData;
    private readonly FragmentItem fragmentItem;

    public FragmentItemModel(FragmentItem message)
    {
        fragmentItem = message;
        // The row may be missing; then the icon is an empty string and the category its default.
        nestData = GameDataSet.Instance.GetFragmentItemData(message.ItemID);
        message.PropertyChanged += OnRecordChanged;
    }

    public string ItemID => fragmentItem.ItemID;

    public string? Name => Localization.Instance.Get(nestData?.Name);

    public string IconName => nestData?.IconName ?? "";

    public long Count => fragmentItem.Count;

    public FragmentCatgory FragmentCatgory => nestData?.Catgory ?? default;

    private void OnRecordChanged(object sender, string? name)
    {
        if (name == nameof(FragmentItem.Count))
        {
            NotifyPropertyChanged(nameof(Count));
            // No model may stand under this id; then only bindings hear of the count.
            BagManager.Instance.CharacterItemModels.GetValueOrDefault(ItemID)?.OnFragmentsChanged();
        }
    }
}
