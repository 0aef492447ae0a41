/*
 * Tests the amounts that the counters show, as PlayerCharacter works them out from pushed player
 * data. Several tests change the local server player, call Push and read the text last announced
 * through PropertyChanged. Advances, a lock and the branch level each alter what a push makes
 * visible.
 */
using Drossmere.Content;
using Drossmere.Core;
using Drossmere.Game.Client.Shell;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;
using Drossmere.Rules.Service;

namespace Drossmere.Game.Tests.Shell;

/// <summary>What the counters on the screen say while the server, gold on its way and flying icons pull at them.</summary>
public sealed class PurseTests : GameTest
{
    private readonly Player server = new() { Gold = 1200, Diamond = 10_000 };
    private readonly PlayerCharacter purse;
    private string gold = "";

    public PurseTests()
    {
        DataPackage.Write(App.Folders.Data);
        purse = PlayerCharacter.Instance;
        purse.CreateInstance();
        // A null name means that everything may have changed. The text is read on a notification
        // and at no other time, so a missing one leaves a stale value in gold.
        purse.PropertyChanged += (_, name) => gold = name is null or nameof(PlayerCharacter.ViewGold) ? purse.ViewGold : gold;
        Push();
    }

    /// <summary>
    /// 999,999 becomes 999.99K, where rounding to two places would claim 1000.00K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1150, "1.15K")]
    [InlineData(12_345, "12.34K")]
    [InlineData(999_999, "999.99K")]
    [InlineData(1_234_567, "1.23M")]
    [InlineData(2.5e15, "2.50KT")]
    public void AmountsAreCutAndNotRounded(double amount, string text) => Assert.Equal(text, GoldNumberJsonConverter.ConvertDoubleToString(amount));

    [Fact]
    public void AmountsAreShort() => Assert.Equal(("1.20K", "10.00K", "0/0"), (purse.ViewGold, purse.ViewDiamond, purse.ViewHeart));

    [Fact]
    public void GoldOnItsWayIsNeitherShownNorCountedTwice()
    {
        // Of 1200 gold, advances of 500 and 100 leave 600, and giving back the 100 makes 700. The
        // object passed along tells the advances apart.
        purse.RegisterAdvance(500, this);
        purse.RegisterAdvance(100, purse);
        Assert.Equal("600", gold);
        purse.UnregisterAdvance(purse);
        Assert.Equal("700", gold);

        // Another level was loaded in between; whoever gives his gold free afterwards adds nothing.
        purse.Refresh();
        purse.UnregisterAdvance(this);
        Assert.Equal("1.20K", gold);
    }

    [Fact]
    public void CountersWaitForTheIconsThatFlyToThem()
    {
        // Under the lock a fall is shown at once and a rise waits: 5000 stays hidden, 900 appears,
        // and 7000 appears when the lock is lifted.
        purse.LockPlayerMessage(true);
        server.Gold = 5000;
        Push();
        Assert.Equal("1.20K", gold);
        server.Gold = 900;
        Push();
        Assert.Equal("900", gold);
        server.Gold = 7000;
        Push();
        purse.LockPlayerMessage(false);
        Assert.Equal("7.00K", gold);
    }

    [Fact]
    public void TheBranchLevelHasAPurseOfItsOwn()
    {
        server.LevelBranchState.BranchGold = 42;
        server.LevelState.State = LevelState.InBranch;
        Push();
        Assert.Equal(("42", false), (gold, purse.ShowBuildingProgress));
        server.LevelState.State = LevelState.InMain;
        Push();
        Assert.Equal(("1.20K", true), (gold, purse.ShowBuildingProgress));
    }

    [Fact]
    public void TheDevelopersToolsAreAskedForWhereThereAreAny()
    {
        new SceneObject("Time").Add<TimeService>();
        var asked = 0;
        var listener = (GMToolsetEvent _) => { asked++; };
        // A request made before anyone listens is not kept for a later listener; one made
        // afterwards arrives with the next frame and not within Execute.
        purse.OpenGMCommand.Execute();
        EventManager.Instance.AddListener(listener);
        App.Frame(0.1);
        Assert.Equal(0, asked);

        purse.OpenGMCommand.Execute();
        Assert.Equal(0, asked);
        App.Frame(0.1);
        EventManager.Instance.RemoveListener(listener);
        purse.OpenGMCommand.Execute();
        App.Frame(0.1);
        Assert.Equal(1, asked);
    }

    private void Push()
    {
        var buffer = new BitBuffer();
        server.Serialize(buffer);
        ClientService.Instance.RaisePushPlayerDataEvent(buffer);
    }
}
