using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>What all rules share: the player's documents, the tables, the dice, the client, and one another.</summary>
public sealed class RuleBook(ClientService client, DatabaseService database, GameDataSet tables, int seed)
{
    private const int InstanceIDs = 100_000;

    private int runs;

    public ClientService Client { get; } = client;

    public GameDataSet Tables { get; } = tables;

    public Player Player { get; } = database.Player;

    public Inventory Inventory { get; } = database.Inventory;

    public State State { get; } = database.State;

    /// <summary>Every random draw of the rules comes from here.</summary>
    public Random Random { get; } = new(seed);

    /// <summary>Counts what the player does towards his missions.</summary>
    public ObjectiveManager Objectives { get; } = new();

    public Alarms Alarms { get; } = new();

    public Currencies Currencies => field ??= new(this);

    public Accounts Accounts => field ??= new(this);

    public Levels Levels => field ??= new(this);

    public GameClock GameClock => field ??= new(this);

    public ClockCorrection ClockCorrection => field ??= new(this);

    public Floors Floors => field ??= new(this);

    public Layouts Layouts => field ??= new(this);

    public Branches Branches => field ??= new(this);

    public OfflineIncome OfflineIncome => field ??= new(this);

    public Hearts Hearts => field ??= new(this);

    public DevilRewards DevilRewards => field ??= new(this);

    public Developer Developer => field ??= new(this);

    public Advertisements Advertisements => field ??= new(this);

    public Boosts Boosts => field ??= new(this);

    public Reports Reports => field ??= new(this);

    public SignIn SignIn => field ??= new(this);

    public LevelUpRewards LevelUpRewards => field ??= new(this);

    public OutdoorRewards OutdoorRewards => field ??= new(this);

    public MapMissions MapMissions => field ??= new(this);

    public Airdrops Airdrops => field ??= new(this);

    public LuckySpin LuckySpin => field ??= new(this);

    public Community Community => field ??= new(this);

    public Shop Shop => field ??= new(this);

    public Missions Missions => field ??= new(this);

    public Battles Battles => field ??= new(this);

    public Characters Characters => field ??= new(this);

    public Equipment Equipment => field ??= new(this);

    /// <summary>False after a damage that left an earlier save of one of the documents.</summary>
    public bool IsOfOneEra => Inventory.Era == Player.Era && State.Era == Player.Era;

    public static DateTime Now => App.Current.Clock.UtcNow;

    /// <summary>
    /// Runs work that changes documents while the writer of the save files stays away from them. Requests, alarms and
    /// the answers of advertisements all come through here. What has moved a mission is saved and pushed at its end.
    /// </summary>
    public void Run(Action work)
    {
        lock (database.Lock)
        {
            runs++;
            try
            {
                work();
            }
            finally
            {
                runs--;
            }

            if (runs == 0 && Objectives.HasMoved)
            {
                SaveAndSync(Document.State);
            }
        }
    }

    /// <summary>Rooms or missions are replaced by others: all documents are now of another time than those saved before.</summary>
    public void BeginEra()
    {
        var latest = Math.Max(Player.Era, Math.Max(Inventory.Era, State.Era));
        Player.Era = Inventory.Era = State.Era = latest + 1;
    }

    /// <summary>Has the documents written, then pushes them to the client, both in the given order.</summary>
    public void SaveAndSync(params ReadOnlySpan<Document> documents)
    {
        foreach (var document in documents)
        {
            Save(document);
        }

        foreach (var document in documents)
        {
            Sync(document);
        }

        if (documents.Contains(Document.State))
        {
            Objectives.HasMoved = false;
        }
    }

    /// <summary>Marks a document for the writer of the save files.</summary>
    public void Save(Document document)
    {
        switch (document)
        {
            case Document.Player:
                SavePlayer();
                break;
            case Document.Inventory:
                database.Update(Inventory);
                break;
            default:
                database.Update(State);
                break;
        }
    }

    /// <summary>Tells the client what has changed in a document since it was last told.</summary>
    public void Sync(Document document)
    {
        var buffer = new BitBuffer();
        switch (document)
        {
            case Document.Player:
                Player.Serialize(buffer);
                Client.RaisePushPlayerDataEvent(buffer);
                break;
            case Document.Inventory:
                Inventory.Serialize(buffer);
                Client.RaisePushInventoryDataEvent(buffer);
                break;
            default:
                State.Serialize(buffer);
                Client.RaisePushStateDataEvent(buffer);
                break;
        }
    }

    /// <summary>A number for a new floor or piece of equipment that none of the others has.</summary>
    public long GetRandomInstanceID(ICollection<long> taken)
    {
        if (taken.Count >= InstanceIDs)
        {
            throw new InvalidOperationException("All instance ids are taken.");
        }

        while (true)
        {
            long id = Random.Next(InstanceIDs);
            if (!taken.Contains(id))
            {
                return id;
            }
        }
    }

    private void SavePlayer()
    {
        // Until the player has claimed what he earned while away, the time away must not be forgotten.
        if (!OfflineIncome.IsWaiting)
        {
            Player.GoldSavePoint = Now;
        }

        database.Update(Player);
    }
}
