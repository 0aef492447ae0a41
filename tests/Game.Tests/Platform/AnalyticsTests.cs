/*
 * Sends records through the AnalyticsManager and compares the lines that an EventRecorder wrote
 * down, thus checking names, order and what is held back. The list in events is the recorder's own
 * and grows as the tests send.
 */
using Drossmere.Rules.Platform;

namespace Drossmere.Game.Tests.Platform;

public sealed class AnalyticsTests : GameTest
{
    private readonly List<string> events;

    public AnalyticsTests() => events = EventRecorder.Start();

    private static AnalyticsManager Analytics => AnalyticsManager.Instance;

    [Fact]
    public void ARecordIsReportedUnderItsOwnNamesWithTheCommonOnesBehind()
    {
        Analytics.SendEvent(AnalyticsEvent._3days_login);
        // Five thousand million does not fit into 32 bits, so the number must pass through
        // unshortened.
        Analytics.SendEventEx(new in_res(1, 5_000_000_000, 3), new baseEvent(1, 101, 20, 300, 4, 5, 6));
        Analytics.SendEventEx(new state(2), new baseEvent(2, 0, 0, 0, 0, 0, 0));
        Assert.Equal(
            [
                "3day login",
                "in_res in_type=1 in_num=5000000000 scene=3 type=1 house=101 curdiamond=20 curwood=300 rewardedvideo=4 fullscreen=5 buildingid=6 "
                + "rank=in_type,in_num,scene,type,house,curdiamond,curwood,rewardedvideo,fullscreen,buildingid",
                "state statetime=2 type=2 house=0 curdiamond=0 curwood=0 rewardedvideo=0 fullscreen=0 buildingid=0",
            ],
            events);
    }

    [Fact]
    public void AFilteredEventIsDroppedOnlyWhenSentWithTheCommonRecord()
    {
        // At 100 percent nothing gets through SendEventEx, even without a common record, while
        // SendEvent does not look at the percentages.
        Analytics.DropPercentages["state"] = 100;
        Analytics.SendEventEx(new state(1), null);
        Analytics.SendEvent(new state(2));
        Assert.Equal(["state statetime=2"], events);
    }

    [Fact]
    public void AStepOfTheIntroductionIsReportedOnce()
    {
        // The second 101 is a repetition, and the empty and the unreadable step are passed over
        // without a report.
        foreach (var step in new[] { "101", "", "not a number", "101", "102" })
        {
            Analytics.SendGuide(step);
        }

        Assert.Equal(["newbie_guide stepid=101", "newbie_guide stepid=102"], events);
    }

    [Fact]
    public void WhatIsNoEventIsRefused()
    {
        var log = Log.Record();
        Analytics.SendEvent(null);
        Analytics.SendEventEx(5, null);
        // An enum value counts as an event and goes out under its name; null and a plain number
        // are logged instead.
        Analytics.SendEvent(AdsResult.Skipped);
        Assert.Equal(["Skipped"], events);
        Assert.Equal(["event is null", "Invalid event type Int32"], log.Select(static entry => entry.Text));
    }
}
