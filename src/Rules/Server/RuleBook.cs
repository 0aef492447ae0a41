using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Rules.Server;

/// <summary>What all rules share: the player's documents, the tables, the dice, the client, and one another.</summary>
public sealed class RuleBook
{
    private const int InstanceIDs = 100_000;

    private readonly DatabaseService database;
    private int runs;

    public RuleBook(ClientService client, DatabaseService database, GameDataSet tables, int seed)
    {
        this.database = database;
        Client = client;
        Tables = tables;
        Random = new Random(seed);
        Player = database.Player;
        Inventory = database.Inventory;
        State = database.State;

        Currencies = new Currencies(this);
        Accounts = new Accounts(this);
        Levels = new Levels(this);
        GameClock = new GameClock(this);
        ClockCorrection = new ClockCorrection(this);
        Layouts = new Layouts(this);
        Floors = new Floors(this);
        Branches = new Branches(this);
        OfflineIncome = new OfflineIncome(this);
        Hearts = new Hearts(this);
        DevilRewards = new DevilRewards(this);
        Developer = new Developer(this);
        Advertisements = new Advertisements(this);
        Boosts = new Boosts(this);
        Reports = new Reports(this);
        SignIn = new SignIn(this);
        LevelUpRewards = new LevelUpRewards(this);
        OutdoorRewards = new OutdoorRewards(this);
        MapMissions = new MapMissions(this);
        Airdrops = new Airdrops(this);
        LuckySpin = new LuckySpin(this);
        Community = new Community(this);
        Shop = new Shop(this);
        Missions = new Missions(this);
        Battles = new Battles(this);
        Characters = new Characters(this);
        Equipment = new Equipment(this);
    }

    public ClientService Client { get; }

    public GameDataSet Tables { get; }

    public Player Player { get; }

    public Inventory Inventory { get; }

    public State State { get; }

    /// <summary>Every random draw of the rules comes from here.</summary>
    public Random Random { get; }

    /// <summary>Counts what the player does towards his missions.</summary>
    public ObjectiveManager Objectives { get; } = new();

    public Alarms Alarms { get; } = new();

    public Currencies Currencies { get; }

    public Accounts Accounts { get; }

    public Levels Levels { get; }

    public GameClock GameClock { get; }

    public ClockCorrection ClockCorrection { get; }

    public Floors Floors { get; }

    public Layouts Layouts { get; }

    public Branches Branches { get; }

    public OfflineIncome OfflineIncome { get; }

    public Hearts Hearts { get; }

    public DevilRewards DevilRewards { get; }

    public Developer Developer { get; }

    public Advertisements Advertisements { get; }

    public Boosts Boosts { get; }

    public Reports Reports { get; }

    public SignIn SignIn { get; }

    public LevelUpRewards LevelUpRewards { get; }

    public OutdoorRewards OutdoorRewards { get; }

    public MapMissions MapMissions { get; }

    public Airdrops Airdrops { get; }

    public LuckySpin LuckySpin { get; }

    public Community Community { get; }

    public Shop Shop { get; }

    public Missions Missions { get; }

    public Battles Battles { get; }

    public Characters Characters { get; }

    public Equipment Equipment { get; }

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
