/*
 * Keeps the server's state in one message and a model beside each entry that screens can bind to.
 * CreateInstance builds offers and missions from the tables, hooks handlers to the message's
 * collections, and last connects the message to the server's pushes. From then on a push fills the
 * collections, and Follow hands each added entry to its model. Stages differ: their models are
 * made only when an entry joins.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Client.Shell;

/// <summary>The client's copy of missions, offers, stages and the like, with a model for each that screens show.</summary>
public sealed class GameStateManager
{
    public static GameStateManager Instance => App.Current.Get<GameStateManager>();

    public StateMessage StateMsg { get; } = new();

    /// <summary>Offers by their id.</summary>
    public Dictionary<string, AdvertisementItemModel> AdItemModelDic { get; private set; } = [];

    /// <summary>
    /// Holds a model for each row once CreateInstance has run; until a message joins, its state
    /// reads Lock.
    /// </summary>
    public Dictionary<int, MissionItemModel> UnlockMissionDictionary { get; private set; } = [];

    public Dictionary<int, MissionItemModel> AchievementMissionDictionary { get; private set; } = [];

    /// <summary>Stages of the battles by their id.</summary>
    public Dictionary<string, ChallengeMissionItemModel> ChallengeDictionary { get; } = [];

    /// <summary>
    /// Meant to run once, after the tables are loaded: a second run would add the handlers again,
    /// and each entry would be handled twice.
    /// </summary>
    public void CreateInstance()
    {
        var tables = GameDataSet.Instance;
        AdItemModelDic = tables.advertisementItemDictionary.ToDictionary(row => row.Key, row => new AdvertisementItemModel(row.Value));
        UnlockMissionDictionary = tables.unlockMissionDictionary.ToDictionary(row => row.Key, row => new MissionItemModel(row.Value));
        AchievementMissionDictionary = tables.achievementMissionDataDictionary.ToDictionary(row => row.Key, row => new MissionItemModel(row.Value));
        // Ids without a table row have no model, and their entries are passed over.
        Follow(StateMsg.AdItemStates, (id, state) => AdItemModelDic.GetValueOrDefault(id)?.SetItemState(state));
        Follow(StateMsg.UnlockMissions, (id, message) => UnlockMissionDictionary.GetValueOrDefault(id)?.SetMessage(message));
        Follow(StateMsg.AchievementMissions, (id, message) => AchievementMissionDictionary.GetValueOrDefault(id)?.SetMessage(message));
        Follow(StateMsg.ChallengeMissions, (id, item) =>
        {
            // An id can join again with a new item; the model made for the former one is released
            // before another takes its place.
            ChallengeDictionary.GetValueOrDefault(id)?.Release();
            if (tables.GetChallengeMissionData(item.ItemID) is { } row)
            {
                ChallengeDictionary[id] = new ChallengeMissionItemModel(row, item);
            }
        });
        // Connected last, so that the first push already finds models and handlers; Follow does
        // not report entries that were there before it.
        ClientService.Instance.PushStateDataEvent += StateMsg.Deserialize;
    }

    /// <summary>
    /// Goes from the category to its row and from the row's id to the model; null if either is
    /// missing.
    /// </summary>
    public AdvertisementItemModel? GetAdvertisementItemModel(AdCategory category) =>
        GameDataSet.Instance.GetAdvertisementItemData(category) is { } row ? AdItemModelDic.GetValueOrDefault(row.ItemID) : null;

    public AdvertisementItemModel? GetAdvertisementItemModel(string itemID) => AdItemModelDic.GetValueOrDefault(itemID);

    /// <summary>The unlock mission of that number.</summary>
    public MissionItemModel? TryGetMissionModel(int missionID) => UnlockMissionDictionary.GetValueOrDefault(missionID);

    /// <summary>Calls back for every entry that joins a collection.</summary>
    internal static void Follow<TKey, TValue>(ObservableDictionary<TKey, TValue> items, Action<TKey, TValue> joined) where TKey : notnull =>
        items.CollectionChanged += (_, change) =>
        {
            // Only additions count. Removals and other changes call nobody, so models stay in
            // their dictionaries when an entry leaves.
            if (change.Action == NotifyCollectionChangedAction.Add && change.NewItems != null)
            {
                foreach (KeyValuePair<TKey, TValue> entry in change.NewItems)
                {
                    joined(entry.Key, entry.Value);
                }
            }
        };
}
