/*
 * Drives ScreenManagerEx and MessageBoxManager through frames and checks that what is seen, what
 * is on top and whether taps work agree. The constructor registers the panels, builds a shell with
 * both managers and lets the first screen settle. The tests then push and pop screens, open and
 * close boxes, or hand work to screens.Turns, which decides when something may open by itself.
 * Wait runs the frames that closing panels and queued turns need, and Check compares the visible
 * panels with both managers.
 */
using System.Numerics;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Scene;
using Drossmere.Game.Presentation.Widgets;

namespace Drossmere.Game.Tests.Shell;

/// <summary>Three screens and two message boxes, with panels of nothing but their name.</summary>
public sealed class ScreensAndBoxesTests : GameTest
{
    private const string Home = "Home";

    private readonly ScreenManagerEx screens;
    private readonly MessageBoxManager boxes;
    private readonly List<string> heard = [];

    public ScreensAndBoxesTests()
    {
        // No panel is made for NoSuchPanel or NoSuchBox, so that the screen Unbuilt and the box of
        // that name show what a failed load does.
        foreach (var name in new[] { Home, "Floors", "Map", "Offer", "News" })
        {
            App.Resources.Add($"Menu/{name}", () => new SceneObject(name).Has(new LayoutRect(), new Canvas(), new CanvasSortingGroup(), new MenuPanelItem(), new SlowPanel()));
        }

        var shell = new SceneObject("Shell");
        screens = shell.Add(new ScreenManagerEx
        {
            startState = Home,
            screenStates = [new(Home, Home), new("Floors", "Floors"), new("Map", "Map") { tag = ScreenStateTag.Temporary }, new("Unbuilt", "NoSuchPanel")],
        });
        boxes = shell.Add<MessageBoxManager>();
        shell.Add(new SceneSwitchController { Enabled = false });
        new SceneObject("Lessons").Add(new TutorialManager { Enabled = false });
        screens.Initialize();
        Wait();
    }

    /// <summary>Every order in which four things can be done; after each, the player sees what he should and can go on.</summary>
    [Fact]
    public void NoOrderOfScreensAndBoxesStopsTheGame()
    {
        // Both counts run on through all orders. There must be as many answers as boxes, however a
        // box goes away and even if its panel does not exist.
        var asked = 0;
        var answered = 0;
        Action[] steps =
        [
            () => screens.PushState("Floors"),
            () => screens.PushState("Map"),
            () => screens.PushState("Unbuilt"),
            () => Ask("Offer"),
            () => Ask("News"),
            () => Ask("NoSuchBox"),
            () => screens.Turns.Ask(this, () => Ask("News"), anywhere: true),
            () => boxes.CloseCurrentMessagebox(true, MessageBoxResult.Yes),
            () => screens.OnExecutePhysicExit(),
        ];

        // The number of the order is read in base 9, lowest digit first: 10 gives the digits 1, 1,
        // 0, 0, that is Map twice and then Floors twice. Nine steps in four places make 6561
        // orders.
        for (var order = 0; order < steps.Length * steps.Length * steps.Length * steps.Length; order++)
        {
            for (var (i, rest) = (0, order); i < 4; i++, rest /= steps.Length)
            {
                steps[rest % steps.Length]();
                Wait();
                Check(order);
            }

            // The next order uses the same managers, so each one has to find its way back to the
            // start; eight exits must be enough for that.
            for (var i = 0; i < 8 && !screens.AllClose(); i++)
            {
                screens.OnExecutePhysicExit();
                Wait();
            }

            Assert.True(screens.AllClose(), $"Order {order} has no way home");
            Assert.Equal(asked, answered);
        }

        void Ask(string name)
        {
            // Whoever opens a box a second time takes it over from the one who opened it first.
            if (!boxes.IsOpen(name))
            {
                asked++;
                boxes.Open(name, new MessageBoxArgs { resultCallback = _ => answered++ });
            }
        }
    }

    [Fact]
    public void AnAnswerMayGoOnToAnotherBoxOrScreen()
    {
        // The result callback changes the screen in the middle of the answer; the delayed one must
        // come all the same, with its result.
        boxes.Open("Offer", new MessageBoxArgs { resultCallback = _ => screens.PushState("Floors"), delayedCallback = result => heard.Add($"gone after {result}") });
        Wait();
        boxes.CloseCurrentMessagebox(true, MessageBoxResult.Yes);
        Wait();
        Assert.Equal(["gone after Yes"], heard);
        Assert.Equal("Floors", screens.GetPeekStateName());
        Check(0);

        boxes.Open("Offer", new MessageBoxArgs { delayedCallback = _ => boxes.Open("News") });
        Wait();
        screens.PushState(Home);
        Wait();
        Assert.Equal("News", boxes.CurrentOpenMSG);
        Check(0);

        boxes.Close("News");
        // Entering Floors pushes Map at once, so one push runs inside another and the inner one
        // has to win.
        screens.RegisterStateEvent("Floors", () => screens.PushState("Map"), null);
        screens.PushState("Floors");
        Wait();
        Assert.Equal("Map", screens.GetPeekStateName());
        Check(0);
    }

    [Fact]
    public void WhoeverFailsAtTheNewsKeepsItFromNobodyElse()
    {
        // The failing listeners are added first: an ordinary delegate call stops at the first
        // exception, and those added behind would hear nothing.
        static void Fail() => throw new InvalidOperationException("A listener fails");
        boxes.EnterMsgBox += static _ => Fail();
        boxes.EnterMsgBox += heard.Add;
        screens.OnMenuChange += static (_, _) => Fail();
        screens.OnMenuChange += (_, entered) => heard.Add(entered);
        screens.RegisterStateEvent("Floors", Fail, null);
        screens.RegisterStateEvent("Floors", () => heard.Add("at the floors"), null);
        screens.PushState("Floors");
        boxes.Open("News");
        Assert.Equal(["Floors", "at the floors", "News"], heard);
    }

    /// <summary>On another screen only those who may come anywhere; nobody while something else is shown; and no old news.</summary>
    [Fact]
    public void WhatOpensByItselfComesOneByOne()
    {
        boxes.EnterMsgBox += heard.Add;
        screens.PushState("Floors");
        screens.Turns.Ask(this, () => boxes.Open("News"));
        screens.Turns.Answer(this, () => heard.Add("old"), lasts: 1);
        screens.Turns.Ask(this, () => boxes.Open("Offer"), anywhere: true);
        // The hold lasts two seconds, longer than the one that "old" may wait, so that turn
        // lapses. After the release Offer may open over Floors, while News waits until PopState
        // brings back the home screen.
        screens.Turns.Hold("film");
        Wait(2);
        Assert.Empty(heard);
        screens.Turns.Release("film");
        Wait();
        Assert.Equal(["Offer"], heard);
        screens.PopState();
        Wait();
        Assert.Equal(["Offer", "News"], heard);
        Assert.True(screens.Turns is { IsEmpty: true, IsQuiet: false });
    }

    [Fact]
    public void WhatWaitsForTheFirstScreenComesInItsTurn()
    {
        var isReady = false;
        screens.Turns.Ask(this, () => heard.Add("slow"), delay: 1);
        screens.Turns.Ask(this, () => heard.Add("last"), () => isReady);
        Wait(0.5);
        screens.Turns.Answer(this, () => heard.Add("first"), screens.AllClose);
        screens.PushState("Floors");
        Wait(5);
        Assert.Empty(heard);

        // The five seconds on Floors do not use up the delay: slow is still missing 0.6 seconds
        // after the return and has come after 1.2. The turn of last stays queued until isReady is
        // true.
        screens.PopState();
        Wait(0.6);
        Assert.Equal(["first"], heard);
        Wait(0.6);
        Assert.Equal(["first", "slow"], heard);
        Wait(5);
        Assert.False(screens.Turns.IsEmpty);
        isReady = true;
        App.Frame(0.1);
        Assert.Equal(["first", "slow", "last"], heard);
    }

    /// <summary>Nor under the finger of somebody who taps on and on, unless he would never hear of it; but what he has tapped for comes at once.</summary>
    [Fact]
    public void NothingOpensUnderATappingFinger()
    {
        Tap();
        screens.Turns.Ask(this, () => heard.Add("news"));
        screens.Turns.Answer(this, () => heard.Add("answer"));
        // An answer ignores the tap, while news is still held back after 1.5 seconds of stillness
        // and has come after 2.5.
        Wait(1.5);
        Assert.Equal(["answer"], heard);
        Wait(1);
        Assert.Equal(["answer", "news"], heard);

        screens.Turns.Ask(this, () => boxes.Open("News"));
        // Taps about a second apart keep News back throughout the loop, but its patience ends:
        // after the fifth tap 1.5 seconds are enough, which they were not above.
        for (var taps = 0; taps < 4; taps++)
        {
            Tap();
            Wait(1);
            Assert.Equal("", boxes.CurrentOpenMSG);
        }

        Tap();
        Wait(1.5);
        Assert.Equal("News", boxes.CurrentOpenMSG);

        // When a box has just been closed, the next one follows within 0.2 seconds in spite of the
        // tap.
        screens.Turns.Ask(this, () => boxes.Open("Offer"));
        Tap();
        boxes.Close("News");
        Wait(0.2);
        Assert.Equal("Offer", boxes.CurrentOpenMSG);

        // A patient answer does wait for stillness: half a second after a tap is too short, one
        // and a half are enough.
        screens.Turns.Answer(this, () => boxes.Open("News"), isPatient: true);
        Tap();
        boxes.Close("Offer");
        Wait(0.5);
        Tap();
        Wait(0.5);
        Assert.Equal("", boxes.CurrentOpenMSG);
        Wait(1);
        Assert.Equal("News", boxes.CurrentOpenMSG);

        void Tap()
        {
            App.Input.Press(Vector2.Zero);
            App.Frame(0.1);
            App.Input.Release();
            App.Frame(0.1);
        }
    }

    [Fact]
    public void WhatBelongsToAHouseIsLeftOutOnceThatIsGone()
    {
        var house = new SceneObject("House");
        screens.PushState("Floors");
        screens.Turns.Ask(house, () => heard.Add("of the house"));
        screens.Turns.Ask(this, () => heard.Add("news"));
        SceneObject.Destroy(house);
        Wait();
        screens.PopState();
        Wait();
        Assert.Equal(["news"], heard);
    }

    [Fact]
    public void TapsComeBackWhileTheGameStandsStill()
    {
        // With a time scale of 0 the lock must be released by time that runs on regardless, or the
        // taps would stay off. Opening a box sets the scale back to 1.
        App.Clock.TimeScale = 0;
        screens.TogglePanel("News");
        Assert.Equal([nameof(ScreenManagerEx)], screens.InputLocks);
        Wait();
        Assert.True(App.Get<EventSystem>().Enabled);

        boxes.Open("Offer");
        Assert.Equal(1, App.Clock.TimeScale);
    }

    [Fact]
    public void ThePlayerComesBackToWhereHeWas()
    {
        var shown = "";
        screens.RegisterMementoStateEvent("Map", () => shown = "the place on the map");
        screens.PushState("Floors");
        screens.PushState("Map");
        var memento = screens.GetStateMemento();
        Assert.Equal(["Map", "Floors", Home], memento.stateList);

        screens.PushState(Home);
        // The list runs from the top screen down, so the unknown name lies at the bottom. It is
        // passed over, and two pops lead from Map through Floors to Home.
        screens.SetStateStackMemento(memento with { stateList = [.. memento.stateList, "A screen of old"] });
        screens.RestoreMementoState("Map");
        Wait();
        Check(0);
        Assert.Equal(("Map", "the place on the map"), (screens.GetPeekStateName(), shown));
        screens.PopState();
        screens.PopState();
        Assert.Equal(Home, screens.GetPeekStateName());
    }

    private void Wait(double seconds = 0.7)
    {
        for (var i = 0; i < seconds * 10; i++)
        {
            App.Frame(0.1);
        }
    }

    /// <summary>Exactly the panels of the screen on top and of the open boxes are seen, boxes above, and taps reach them.</summary>
    private void Check(int order)
    {
        // Unbuilt has no panel of its own name, so a failed screen left on top would be caught
        // here.
        var seen = screens.Object.Children.Where(panel => panel.Active).OrderBy(panel => panel.Get<Canvas>()!.Order).Select(panel => panel.Name);
        Assert.Equal([screens.GetPeekStateName(), .. boxes.MsgboxNameStack], seen);
        Assert.Equal(boxes.MsgboxNameStack.LastOrDefault(""), boxes.CurrentOpenMSG);
        Assert.True(App.Get<EventSystem>().Enabled, $"Order {order} leaves the taps off");
    }

    private sealed class SlowPanel : Component, IPanelMotion
    {
        public void Open()
        {
            // Only its closing takes time.
        }

        /// <summary>
        /// A little longer than one frame of 0.1, so that closing is not over within a single
        /// frame.
        /// </summary>
        public double Close() => 0.12;
    }
}
