/*
 * Checks how DataManager loads data by path and type: it keeps what it has read, refuses a kept
 * object of another type and names the path when a file is absent or damaged. The tests share one
 * path, filled by Write with a file, by PreLoad with a text or from the resources.
 */
using Drossmere.Core;
using Drossmere.Rules.Data;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Game.Tests.Core;

public sealed class DataManagerTests : GameTest
{
    private const string Path = "Common/Gift";
    /// <summary>
    /// Contains an entry "Unknown" that loading has to pass over.
    /// </summary>
    private const string Coins = """{"ItemType": "Currency", "ItemID": "Coin", "Amount": 5, "Unknown": 1}""";

    private static DataManager Files => DataManager.Instance;

    [Fact]
    public void AFileIsReadOnceAndShared()
    {
        Write(Coins);
        var gift = Files.Load<Reward>(Path)!;
        Assert.Equal((ItemType.Currency, "Coin", 5), (gift.ItemType, gift.ItemID, gift.Amount));

        // The digit 5 occurs once in the text, so this changes the amount alone. Load still
        // returns the kept object, and Reload reads the file and replaces it.
        Write(Coins.Replace('5', '6'));
        Assert.Same(gift, Files.Load<Reward>(Path));
        Assert.Equal(6, Files.Reload<Reward>(Path)!.Amount);
        Assert.Equal(6, Files.Load<Reward>(Path)!.Amount);
    }

    [Fact]
    public void WhatWasLoadedAsSomethingElseIsRefusedAndKept()
    {
        var log = Log.Record();
        Files.PreLoad(Path, typeof(RandomReward), Coins);
        Assert.Null(Files.Load<Reward>(Path));
        Assert.Equal(5, Files.Load<RandomReward>(Path)!.Amount);
        Assert.Contains("Type not match", Assert.Single(log).Text);

        // Preloading again replaces what was kept under the path, and with it the type.
        Files.PreLoad(Path, typeof(Reward), Coins);
        Assert.Equal(5, Files.Load<Reward>(Path)!.Amount);
    }

    [Fact]
    public void ADamagedFileIsNamedAndReadAgainOnceItIsSound()
    {
        Assert.Contains(Path, Assert.Throws<FileNotFoundException>(() => Files.Load<Reward>(Path)).Message);
        // Cuts off the closing brace. The failure is not kept, so a plain Load succeeds once the
        // file is whole.
        Write(Coins[..^1]);
        Assert.Contains(Path, Assert.Throws<InvalidDataException>(() => Files.Load<Reward>(Path)).Message);
        Write(Coins);
        Assert.Equal(5, Files.Load<Reward>(Path)!.Amount);
    }

    [Fact]
    public void ATextThatComesWithTheProgramNeedsNoFile()
    {
        // Gives null when there is no such resource, where Load throws for a missing file.
        Assert.Null(Files.LoadFromResources(Path, typeof(Reward)));
        App.Resources.Add($"Data/{Path}", () => Coins);
        Assert.Equal(5, Assert.IsType<Reward>(Files.LoadFromResources(Path, typeof(Reward))).Amount);
    }

    private void Write(string text)
    {
        var file = new FileInfo($"{App.Folders.Data}/Data/{Path}.bytes");
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }
}
