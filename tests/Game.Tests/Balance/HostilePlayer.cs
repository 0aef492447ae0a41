/*
 * Plays one random deed for each call of Annoy: a restart, a wait, a change to advertisements or,
 * three times in four, a request called through reflection. Invent makes up the arguments by type,
 * drawing mostly on keys that the game holds at that moment and now and then on values far out of
 * range. One Random, made from the seed, decides all of it, so an added or removed draw changes
 * everything that follows for that seed. Nothing is checked here; the caller looks for damage
 * after each deed and reads Deeds to explain it.
 */
using System.Reflection;
using Drossmere.Game.Tests.Server;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Server;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Balance;

/// <summary>Sends any request with any arguments, in any order, at any time, and closes the game when he likes.</summary>
internal sealed class HostilePlayer(RulesGame game, int seed)
{
    /// <summary>
    /// Read from the interface, so a new request takes part by itself, but each of its parameter
    /// types needs a case in Invent.
    /// </summary>
    private static readonly MethodInfo[] Requests = typeof(IServerService).GetMethods();

    private static readonly int[] OddNumbers = [int.MinValue, -1, 0, 1, 2, 3, 9, 12, 100_000, int.MaxValue];

    private readonly Random random = new(seed);

    /// <summary>The last things he did, for whoever has to find out what went wrong.</summary>
    public Queue<string> Deeds { get; } = new();

    public void Annoy()
    {
        var provider = (RuledAdProvider)AdvertisementManager.Instance.Provider;
        // Of 200 numbers, 1 restarts, 19 wait, 10 set the next outcome, 20 close an advertisement
        // and 150 send a request.
        switch (random.Next(200))
        {
            case 0:
                Note("restarts");
                provider.Close(AdsResult.Failed);
                game.Restart(minutes: random.Next(3000));
                break;
            case < 20:
                Note("waits");
                // The exponent is drawn evenly from 0 to 5, so waits run from 1 second to nearly
                // 100,000, and half of them stay below about 316.
                game.Wait(seconds: Math.Pow(10, random.NextDouble() * 5));
                break;
            case < 30:
                // 0 to 4 become a result; 5 and 6 leave the outcome null.
                provider.Outcome = random.Next(7) is var outcome && outcome < 5 ? (AdsResult)outcome : null;
                Note($"gets an advertisement that is {provider.Outcome}");
                break;
            case < 50:
                Note("closes an advertisement");
                game.Catch(_ => provider.Close((AdsResult)random.Next(5)));
                break;
            default:
                var request = Requests[random.Next(Requests.Length)];
                var arguments = request.GetParameters().Select(parameter => Invent(parameter.ParameterType)).ToArray();
                // One request in ten goes out twice with the same arguments within one Ask, as
                // from a double tap.
                var times = random.Next(10) == 0 ? 2 : 1;
                Note($"{request.Name}({string.Join(", ", arguments)}){(times > 1 ? " twice" : "")}");
                game.Ask(server =>
                {
                    for (var sent = 0; sent < times; sent++)
                    {
                        request.Invoke(server, arguments);
                    }
                });
                break;
        }
    }

    private void Note(string deed)
    {
        // Called before a request is sent, so the newest deed is the one under way when something
        // breaks; beyond 20 the oldest drops out.
        Deeds.Enqueue(deed);
        if (Deeds.Count > 20)
        {
            Deeds.Dequeue();
        }
    }

    private object Invent(Type type)
    {
        if (type.IsEnum)
        {
            // One in ten is an odd number, which need not be a declared value of the enum.
            return Enum.ToObject(type, random.Next(10) == 0 ? Pick(OddNumbers) : Pick((Array)Enum.GetValuesAsUnderlyingType(type)));
        }

        // A type without a case throws. For ulong, a single bit of the tutorial flag is flipped,
        // so 5 with bit 0 drawn becomes 4.
        return type switch
        {
            _ when type == typeof(bool) => random.Next(2) == 0,
            _ when type == typeof(int) => random.Next(3) == 0 ? Pick(OddNumbers) : Pick([.. game.State.DailyMissions.Keys, .. game.State.MainMissions.Keys, .. game.Tables.GetLevelData(game.Player.LevelState.ItemID)?.SpinID ?? [], 1]),
            _ when type == typeof(long) => random.Next(10) == 0 ? Pick([-1L, 0, long.MaxValue]) : Pick([.. game.Inventory.FloorItems.Keys, .. game.Inventory.EquipmentItems.Keys, 5]),
            _ when type == typeof(ulong) => random.Next(10) == 0 ? ulong.MaxValue : game.State.TutorialFlag ^ (1UL << random.Next(64)),
            _ when type == typeof(float) => Pick([float.NaN, float.NegativeInfinity, float.PositiveInfinity, -1f, 0, 1, 1e30f]),
            _ when type == typeof(string) => InventId(),
            _ when type == typeof(DateTime) => Pick([DateTime.MinValue, DateTime.MaxValue, RuleBook.Now.AddHours(random.Next(-100, 100))]),
            _ when type == typeof(RequestEquipment) => new RequestEquipment
            {
                spendList = [.. Enumerable.Range(0, random.Next(4)).Select(_ => (long)Invent(typeof(long)))],
                getList = [.. Enumerable.Range(0, random.Next(3)).Select(_ => InventId())],
            },
            _ when type == typeof(BattleRequestMessage) => new BattleRequestMessage { Captain = InventId(), MemberA = InventId(), MemberB = InventId() },
            _ => throw new NotSupportedException($"{type}"),
        };
    }

    /// <summary>
    /// All the keys go into one array, so a table with many rows is drawn from more often than a
    /// small one.
    /// </summary>
    private string InventId() => random.Next(10) == 0 ? Pick(["", "nothing", "\0"]) : Pick(
    [
        .. game.Inventory.CharacterItems.Keys,
        .. game.Tables.equipmentDataDictionary.Keys,
        .. game.Tables.shopItemDataDictionary.Keys,
        .. game.State.ChallengeMissions.Keys.Take(5),
        .. game.State.AdItemStates.Keys,
        .. game.State.ActivityStates.Keys,
        .. game.State.ZombieDatas.Keys,
        "",
    ]);

    private T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];

    private object Pick(Array choices) => choices.GetValue(random.Next(choices.Length))!;
}
