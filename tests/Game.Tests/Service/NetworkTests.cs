/*
 * Tests the line between client and server, from the codes and format of the messages up to
 * connections and sessions over real UDP. The first tests need no server and compare enums,
 * interfaces and serialised arguments by reflection. The others call Connect, which starts the
 * server on first use, and then wait with Until, which runs frames in step with the real clock.
 * Client and server have a data folder each, so what the client knows has come over the net.
 */
using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Platform;
using Drossmere.Rules.Service;
using Drossmere.Tools.Server;
using Newtonsoft.Json;

namespace Drossmere.Game.Tests.Service;

/// <summary>The game's requests over a real net, to the real rules on the other side.</summary>
public sealed class NetworkTests : GameTest
{
    private const string Key = "seventh";

    /// <summary>
    /// Lazy, so that the tests of codes and format start no server. Dispose must ask IsValueCreated
    /// first, because reading Value would start one.
    /// </summary>
    private readonly Lazy<GameServer> server;
    private readonly string house = Directory.CreateTempSubdirectory("drossmere").FullName;

    public NetworkTests()
    {
        DataPackage.Write(App.Folders.Data);
        server = new(() =>
        {
            DataPackage.Write(house);
            return new GameServer(house, Key);
        });
    }

    private static ConnectionController Connection => ConnectionController.Instance!;

    [Fact]
    public void EveryMessageIsCalledByTheCheckSumOfItsName()
    {
        // The code follows from the name, so renaming a member changes its number, and both must
        // be changed together.
        Enum[] codes = [.. All<ServerServiceMsgType>(), .. All<ClientServiceMsgType>(), .. All<ServerNetworkServiceMsgType>(), .. All<ServerNetworkAdminServiceMsgType>(), .. All<ClientNetworkServiceMsgType>()];
        Assert.All(codes, static code => Assert.Equal(Crc16.Compute(Encoding.ASCII.GetBytes($"{code}")), Convert.ToUInt16(code, null)));

        static IEnumerable<Enum> All<T>() where T : struct, Enum => Enum.GetValues<T>().Cast<Enum>();
    }

    /// <summary>A request without a code would reach nobody, and nobody would notice.</summary>
    [Fact]
    public void EveryRequestAndAnswerHasItsCode()
    {
        // Both sides are sorted, since only the set of names counts. An answer's event is its
        // code's name with "Event" after it.
        Assert.Equal(typeof(IServerService).GetMethods().Select(static request => request.Name).Order(), Enum.GetNames<ServerServiceMsgType>().Order());
        Assert.Equal(typeof(ClientService).GetEvents().Select(static answer => answer.Name).Order(), Enum.GetNames<ClientServiceMsgType>().Select(static code => $"{code}Event").Order());
    }

    [Theory]
    [InlineData(typeof(IServerService), typeof(ServerServiceMsgType), "")]
    [InlineData(typeof(IServerNetworkService), typeof(ServerNetworkServiceMsgType), "")]
    [InlineData(typeof(ClientService), typeof(ClientServiceMsgType), "Event")]
    [InlineData(typeof(ClientNetworkService), typeof(ClientNetworkServiceMsgType), "Event")]
    public void WhatIsSaidArrivesAsItWasMeant(Type service, Type codes, string ending)
    {
        // StartLadderTournament is left out of the round trip. A request is looked up by its own
        // name, an answer by its Raise method, such as RaiseReplyGetTutorialStateEvent.
        foreach (var name in Enum.GetNames(codes).Where(static name => name != nameof(ServerNetworkServiceMsgType.StartLadderTournament)))
        {
            var parameters = service.GetMethod((ending.Length > 0 ? "Raise" : "") + name + ending)!.GetParameters();
            object?[] said = [.. parameters.Select(MakeUp)];
            var message = new BitBuffer();
            // Takes the place of the message code, 16 bits long; reading starts behind it.
            message.Write((ushort)1);
            CallFormat.Write(message, parameters, said);
            message.Position = 16;
            var heard = CallFormat.Read(message, parameters);
            // Compared as JSON, because the made-up objects need not have equality by value. The
            // position must equal the length, so an argument read too short or too far fails even
            // if its value looks right. The name is there to show which message failed.
            Assert.Equal((name, JsonConvert.SerializeObject(said), message.LengthBits), (name, JsonConvert.SerializeObject(heard), message.Position));
        }
    }

    [Fact]
    public void TheRulesAnswerFromAfar()
    {
        Connect();
        ClientService.Instance.ServerService!.GetPlayerData();
        // The player must have arrived before the money is sent, so that the sums below have a
        // known start: 300 + 1234 = 1534, and 27 diamonds are 7 more than before.
        Until(() => PlayerCharacter.Instance.Gold == 300);
        ClientService.Instance.ServerService.SaveZombieMoney(1234);
        ClientService.Instance.ServerService.SavaZombieDiamond(7);
        Until(() => PlayerCharacter.Instance is { Gold: 1534, Diamond: 27 });
    }

    [Fact]
    public void NonsenseIsPassedOverOnBothSides()
    {
        Connect();
        ClientService.Instance.ServerService!.GetPlayerData();
        Until(() => PlayerCharacter.Instance.Gold == 300);
        // A fixed seed, so that a failure can be repeated with the same bytes. The lengths run
        // from 0, an empty packet, to 59.
        var dice = new Random(5);
        for (var length = 0; length < 60; length++)
        {
            var nonsense = new byte[length];
            dice.NextBytes(nonsense);
            server.Value.SendRaw(nonsense);

            // With a known code, and arguments that are cut or say that they are longer than they are.
            var cut = new BitBuffer();
            cut.Write((ushort)ServerServiceMsgType.StartChallengeMission);
            cut.Write(nonsense);
            NetworkCore.Instance.Send(cut);
        }

        // An ordinary request after all the nonsense shows that both sides still work, and 301
        // that none of it changed the gold.
        ClientService.Instance.ServerService.SaveZombieMoney(1);
        Until(() => PlayerCharacter.Instance.Gold == 301);
    }

    [Fact]
    public void ALostConnectionIsLookedForThreeTimesAndEachTimeAnew()
    {
        Connect();
        var (found, givenUp) = (0, 0);
        Connection.Reconnected += () => found++;
        Connection.ReconnectionFailed += () => givenUp++;
        for (var loss = 1; loss <= 2; loss++)
        {
            server.Value.HangUp();
            // Waits for the state as well as the event, so that the next loss strikes a connection
            // that stands.
            Until(() => found == loss && Connection.CurrentState == NetworkState.Connected);
        }

        server.Value.Dispose();
        Until(() => Connection.CurrentState == NetworkState.Reconnecting);
        // These seconds are game time, passed without waiting. Giving up must not show after 13 of
        // them and must have happened, once, after 16.
        for (var seconds = 0; seconds < 14; seconds++)
        {
            Assert.Equal(0, givenUp);
            App.Frame(1);
        }

        App.Frame(2);
        Assert.Equal((1, NetworkState.Disconnected), (givenUp, Connection.CurrentState));
    }

    [Fact]
    public void ASessionOutlivesItsConnectionAndEndsWithASilentServer()
    {
        ClientNetworkService.Instance.Use(NetworkCore.Instance);
        Connect();
        var session = Connection.Object.Add(new SessionController { connectionController = Connection, startGameLoggedIn = true });
        session.Login();
        // The session was added after the connection was made and is still Invalid, so this login
        // leads nowhere. Connecting again brings it to Logout, from where it can log in.
        Assert.Equal(SessionState.Invalid, session.CurrentState);

        Connection.Reconnect();
        Until(() => session.CurrentState == SessionState.Logout);
        // The server's folder is new and knows no account for this device, so one is made before
        // the login.
        ClientNetworkService.Instance.ServerService!.CreateAccount(new AccountArgs { deviceID = DeviceId.Instance.Secret });
        session.Login();
        Until(() => session.CurrentState == SessionState.Login);

        server.Value.HangUp();
        // Invalid while the line is down, then Login again without a call from here; the server
        // must have heard "Reconnect" for it.
        Until(() => session.CurrentState == SessionState.Invalid);
        Until(() => session.CurrentState == SessionState.Login);
        Assert.Contains("Reconnect", server.Value.Requests);

        server.Value.IsSilent = true;
        session.Logout();
        Until(() => server.Value.Requests.Contains("Logout"));
        // Eleven seconds of game time without an answer: the logout was heard but not confirmed,
        // so the session stays logged in until a second one is answered.
        App.Frame(11);
        Assert.Equal(SessionState.Login, session.CurrentState);
        server.Value.IsSilent = false;
        session.Logout();
        Until(() => session.CurrentState == SessionState.Logout);

        Connection.Disconnect();
        Assert.Equal(SessionState.Invalid, session.CurrentState);
    }

    public override void Dispose()
    {
        base.Dispose();
        if (server.IsValueCreated)
        {
            server.Value.Dispose();
        }

        Directory.Delete(house, recursive: true);
    }

    /// <summary>Something of a parameter's type that is not what it starts with.</summary>
    private static object? MakeUp(ParameterInfo parameter)
    {
        // The values are picked to show losses: a letter outside ASCII, an enum's last value, a
        // negative time span and a negative coordinate. 117 fits even the smallest integer types.
        // Types not listed need a constructor without parameters.
        var type = parameter.ParameterType;
        var document = new BitBuffer();
        document.Write("a document");
        document.Write(true);
        return type == typeof(string) ? "Zoë"
            : type == typeof(BitBuffer) ? document
            : type.IsEnum ? Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)
            : type == typeof(bool) ? true
            : type == typeof(DateTime) ? new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc)
            : type == typeof(TimeSpan) ? TimeSpan.FromSeconds(-3)
            : type == typeof(Vec3PosInt) ? new Vec3PosInt(-1, 2, 300)
            : type.IsPrimitive ? Convert.ChangeType(117, type, null)
            : Activator.CreateInstance(type);
    }

    private void Connect()
    {
        // Reading server.Value starts the server, whose port is needed here. The controller must
        // be added before Connection is used, since that property reads its Instance.
        NetworkCore.Instance.Init("127.0.0.1", server.Value.Port, Key);
        new SceneObject("Time").Add<TimeService>();
        new SceneObject("Connection").Add<ConnectionController>();
        var host = new RemoteServer();
        host.Init();
        // From here on the remote server is updated in the input phase of each frame, so answers
        // need frames to be run.
        App.Every(FramePhase.Input, host.Update);
        PlayerCharacter.Instance.CreateInstance();
        Assert.True(Connection.Connect());
        Until(() => Connection.CurrentState == NetworkState.Connected);
    }

    private void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        // Packets travel in real time, so each frame is given roughly the real time that has
        // passed. A condition that already holds runs no frame. After 30 seconds the test fails
        // with the condition's own text, which the compiler fills in.
        var (time, last) = (Stopwatch.StartNew(), 0.0);
        while (!condition())
        {
            Thread.Sleep(5);
            App.Frame(time.Elapsed.TotalSeconds - last);
            last = time.Elapsed.TotalSeconds;
            Assert.True(last < 30, $"Waited in vain for {what}");
        }
    }
}
