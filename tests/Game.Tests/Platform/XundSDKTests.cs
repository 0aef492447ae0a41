/*
 * Checks XundSDKManager against a library that writes down its calls: what it is told at the
 * start, how values are escaped, and how frames, pauses and the end of the game are passed on.
 * Events sent before a successful start wait in a file and must come out in their old order. The
 * tests compare `library.Calls`, and IsBroken makes the library's start throw.
 */
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class XundSDKTests : GameTest
{
    private readonly Library library = new();
    private readonly XundSDKManager manager;

    public XundSDKTests() => manager = XundSDKManager.SetUp(library);

    /// <summary>
    /// The blank in "a b" is there to be escaped: the library receives "a+b".
    /// </summary>
    private static ApplicationInformation Game => new("drossmere", "a b", "gp", "1.0") { IsSandbox = true };

    [Fact]
    public void WhatHappensBeforeTheStartIsToldFirst()
    {
        var file = Path.Combine(App.Folders.Data, "EventSaved.dat");
        AnalyticsManager.Instance.SendEventEx(new in_res(1, 2, 3), null);
        AnalyticsManager.Instance.SendEvent("early one");
        // A last piece that is no whole event. It must neither reach the library nor stop the two
        // events before it.
        File.AppendAllText(file, "cut off");
        Assert.Equal(5, File.ReadAllLines(file).Length);

        // A start that throws comes back as false and must leave the saved events alone; the
        // second start sends them right after its own call, then the file goes.
        library.IsBroken = true;
        Assert.False(manager.InitApp(Game));
        library.IsBroken = false;
        Assert.True(manager.InitApp(Game));
        AnalyticsManager.Instance.SendEvent("late one");
        Assert.Equal(
            [
                """start {"appID":"drossmere","appSecret":"a+b","enviroment":"sandbox","channel":"gp","clientVersion":"1.0","customVersion":"","analyticsDelayInitTime":"2000"}""",
                """in_res {"in_type":"1","in_num":"2","scene":"3","rank":"in_type,in_num,scene"}""",
                "early one {}",
                "late one {}",
            ],
            library.Calls);
        Assert.False(File.Exists(file));
    }

    /// <summary>
    /// A blank becomes +, other bytes lower-case hex, so that ü gives its two UTF-8 bytes %c3%bc.
    /// The value of "rank" keeps its comma, because it separates names.
    /// </summary>
    [Fact]
    public void ValuesAreEscapedButTheOrderOfNames() => Assert.Equal(
        """{"a":"1+2%2c%0a%c3%bc-._~*()","rank":"a,b"}""",
        XundSDKManager.DictionaryToJson(new Dictionary<string, string> { ["a"] = "1 2,\nü-._~*()", ["rank"] = "a,b" }));

    [Fact]
    public void ItFollowsTheGame()
    {
        Run(30);
        manager.InitApp(Game);
        // Drops the start and anything earlier, so that what is compared belongs to the running
        // game.
        library.Calls.Clear();
        // 25 frames of 0.1 s make three ticks, so the library is not called on each frame.
        Run(25);
        App.NotifyPaused(true);
        App.Dispose();
        Assert.Equal(["tick", "tick", "tick", "pause True", "quit"], library.Calls);
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            App.Frame(0.1);
        }
    }

    private sealed class Library : IXundSDK
    {
        public List<string> Calls { get; } = [];

        public bool IsBroken { get; set; }

        public void InitApp(string information)
        {
            if (IsBroken)
            {
                throw new InvalidOperationException("No net");
            }

            Calls.Add($"start {information}");
        }

        public void ReportData(string eventName, string json) => Calls.Add($"{eventName} {json}");

        public void Update(float seconds) => Calls.Add("tick");

        public void OnApplicationPause(bool paused) => Calls.Add($"pause {paused}");

        public void OnApplicationQuit() => Calls.Add("quit");
    }
}
