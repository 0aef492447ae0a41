/*
 * Plays through the interface as a person would and checks which control answers. Tests build
 * controls on the shared Screen, then send input, either through Player or directly through
 * App.Input with frames run by hand where the timing matters. Buttons and the Tapped component
 * write their names into the diary, so that its content shows who was reached and in which order.
 * Places are given in interface units from the lower left corner, whereas taps and the pointer use
 * screen points, whose Y counts downwards.
 */
using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;

namespace Drossmere.Engine.Tests.Interface;

public sealed class EventTests : InterfaceTest
{
    private readonly List<string> diary = [];

    [Fact]
    public void ATapReachesTheTopmostButtonAndNothingBehindIt()
    {
        var below = MakeButton("below", Screen, 0);
        var above = MakeButton("above", Screen, 50);

        // The buttons cover 0 to 100 and 50 to 150, so x = 80 lies on both, and the later sibling
        // wins.
        Player.TapAt(App.Get<InterfaceScreen>().ToScreen(new Vector2(80, 50)));
        Assert.Equal(["above"], diary);

        // As first sibling it lies behind the other button, which now gets the same tap.
        above.SiblingIndex = 0;
        Player.TapAt(App.Get<InterfaceScreen>().ToScreen(new Vector2(80, 50)));
        Assert.Equal(["above", "below"], diary);

        // Tapping an unknown name throws, but tapping a button that isn't interactable passes
        // quietly and leaves the diary at two entries. The other button goes first so that nothing
        // lies over this one.
        above.Get<Button>()!.Interactable = false;
        Assert.Throws<InvalidOperationException>(() => Player.Tap("sideways"));
        SceneObject.DestroyNow(below);
        Player.Tap("above");
        Assert.Equal(2, diary.Count);
    }

    [Fact]
    public void EveryTapCountsHoweverSlowTheFrames()
    {
        var place = App.Get<InterfaceScreen>().ToScreen(new Vector2(50, 50));
        MakeButton("gate", Screen, 0);

        // Both taps begin and end before a single frame has run, so they have to be queued;
        // looking at the finger's state once a frame would miss them.
        for (var i = 0; i < 2; i++)
        {
            App.Input.Press(place);
            App.Input.Release();
        }

        Player.Run(seconds: 0.1);
        Assert.Equal(["gate", "gate"], diary);

        // A press without a release is no click yet, so the count stays at 2. The next press then
        // arrives while the finger still counts as down, and the control must recover from that.
        App.Input.Press(place);
        Player.Run(seconds: 0.1);
        Assert.Equal(2, diary.Count);
        App.Input.Press(place);
        App.Input.Release();
        Player.Run(seconds: 0.1);
        Assert.True(diary.Count > 2, "it goes on after a release that nobody told of");
    }

    [Fact]
    public void AFingerThatLeavesAButtonChangesItsMind()
    {
        var button = MakeButton("buy", Screen, 0).Get<Button>()!;
        var (on, off) = (App.Get<InterfaceScreen>().ToScreen(new Vector2(50, 50)), new Vector2(900, 900));

        App.Input.Press(on);
        // The state is worked out in a frame, so one has to pass after the press and another after
        // the move before it can be read.
        App.Frame(0.1);
        Assert.Equal(ControlState.Pressed, button.ControlState);
        App.Input.Move(off);
        App.Frame(0.1);
        Assert.NotEqual(ControlState.Pressed, button.ControlState);
        App.Input.Release();
        Player.Run(seconds: 0.1);
        Assert.Empty(diary);
    }

    [Fact]
    public void WhereTheInterfaceIsOpenTheWorldGetsTheTap()
    {
        var zombie = new SceneObject("zombie");
        zombie.Add(new Tapped(diary));
        // The world answers with the zombie wherever it is asked, so a diary without it proves
        // that the interface kept the tap.
        App.Get<EventSystem>().WorldUnder = _ => [zombie];
        var veil = MakeButton("veil", Screen, 0);

        Player.Tap(veil);
        Player.TapAt(new Vector2(900, 900));
        Assert.Equal(["veil", "zombie"], diary);

        // The veil still covers (50, 50) but lets taps through, so the zombie gets this one. The
        // last tap adds nothing, because the EventSystem is switched off by then.
        veil.Add(new CanvasGroup { TakesTaps = false });
        Player.TapAt(App.Get<InterfaceScreen>().ToScreen(new Vector2(50, 50)));
        App.Get<EventSystem>().Enabled = false;
        Player.TapAt(new Vector2(900, 900));
        Assert.Equal(["veil", "zombie", "zombie"], diary);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void OnlyWhatLiesInTheHoleOfAShadeCanBeTapped(bool isRound, bool reachesItsCorners)
    {
        MakeButton("shown", Screen, 0);
        MakeButton("hidden", Screen, 200);
        // The shade comes last among the siblings and fills the screen, so it lies over both
        // buttons and takes whatever misses its hole.
        var shade = new SceneObject("shade", Screen);
        shade.Add(LayoutRect.Filling());
        shade.Add(new HoleShade { Material = isRound ? HoleShade.Round : HoleShade.Rectangular });
        // The hole is measured from the middle of the screen. Adding minus half the screen's size
        // turns a point counted from the lower left corner into such a place.
        var middle = -App.Get<InterfaceScreen>().Size / 2;

        PutHole(50);
        Player.Tap("shown");
        Assert.Throws<InvalidOperationException>(() => Player.Tap("hidden"));
        PutHole(250);
        Player.Tap("hidden");
        Assert.Equal(["shown", "hidden"], diary);
        // The hole now covers 200 to 300 across and 0 to 100 up. The point (205, 5) is inside that
        // square, but about 64 from its centre at (250, 50), so a circle of radius 50 leaves it
        // out.
        Player.TapAt(App.Get<InterfaceScreen>().ToScreen(new Vector2(205, 5)));
        Assert.Equal(reachesItsCorners ? 3 : 2, diary.Count);

        void PutHole(float x) => App.Get<RenderWorld>().Values.Set(HoleShade.HoleValue, new Vector4(middle.X + x, middle.Y + 50, 100, 100));
    }

    [Fact]
    public void CanvasesAreHitByTheirOrder()
    {
        MakeButton("page", Screen, 0);
        var lifted = MakeButton("lifted", Screen, 0);
        // An order of its own outweighs the place among siblings: at -1 the button lies under the
        // page although it was added later, at 5 above it. A covered button makes Tap throw.
        var canvas = lifted.Add(new Canvas { HasOwnOrder = true, Order = -1 });

        Player.Tap("page");
        canvas.Order = 5;
        Player.Tap("lifted");
        Assert.Throws<InvalidOperationException>(() => Player.Tap("page"));
        Assert.Equal(["page", "lifted"], diary);
    }

    [Fact]
    public void AListScrollsByDragFlingAndWheelAndItsButtonsStillWork()
    {
        var (view, content) = MakeList(10);
        var moves = 0;
        view.Moved += _ => moves++;

        // A drag that starts on a row scrolls the list and must not click the row. The content may
        // lag a little behind the finger, hence 120 for a drag of 150.
        Player.Drag("row 1", new Vector2(0, 150));
        Assert.Empty(diary);
        Assert.True(content.AnchoredPosition.Y > 120);
        var released = content.AnchoredPosition.Y;
        Player.Run(seconds: 1);
        Assert.True(content.AnchoredPosition.Y > released + 20, "it goes on after a fling");

        // The finger moves by 60 and then rests for a second before it lets go, so no speed is
        // left over and the list must stay where it was held.
        App.Input.Press(new Vector2(150, 1100));
        App.Frame(1 / 60.0);
        App.Input.Move(new Vector2(150, 1160));
        Player.Run(seconds: 1);
        var held = content.AnchoredPosition.Y;
        App.Input.Release();
        Player.Run(seconds: 1);
        Assert.Equal(held, content.AnchoredPosition.Y, 1f);

        // Pulling far beyond the start has to end at exactly 0, which is 1 in the normalised
        // position, as that runs from 1 at the top to 0 at the bottom.
        Player.Drag("row 5", new Vector2(0, -2000)).Run(seconds: 2);
        Assert.Equal(0, content.AnchoredPosition.Y, 0.01);
        Assert.Equal(1, view.NormalisedPosition.Y, 0.001);
        Player.Scroll("row 1", -1).Run(seconds: 1);
        Assert.Equal(160, content.AnchoredPosition.Y, 0.01);

        // At 160 the list shows 160 to 610 of its content, while row 9 lies at 900 to 1000.
        // Tapping it brings it into view, which takes the list to its end at 1000 - 450 = 550.
        Player.Tap("row 9");
        Assert.Equal(["row 9"], diary);
        Assert.Equal(0, view.NormalisedPosition.Y, 0.001);
        // A list at rest must not go on reporting moves.
        var before = moves;
        Player.Run(seconds: 1);
        Assert.Equal(before, moves);
    }

    [Fact]
    public void AFieldTakesWhatItsValidatorsLetThrough()
    {
        var place = Place("name", Screen, 0, 0, 300, 80);
        var field = place.Add(new InputField { LengthLimit = 6, Display = place.Add<Text>() });
        // Validators run in the order they were added, each on the result of the one before; '\0'
        // drops the letter.
        field.Validators.Add((_, _, typed) => char.ToUpperInvariant(typed));
        field.Validators.Add((_, _, typed) => char.IsLetter(typed) ? typed : '\0');
        field.EditEnded += diary.Add;
        var back = 0;
        App.Get<EventSystem>().BackPressed += () => back++;

        // The x comes before the field is tapped and is lost. "po1ppy" gives POPPY, Left and
        // Backspace make it POPY with the caret before the Y, and of "lonies" only LO fits into
        // six letters. The first Escape ends the editing, the second one goes back.
        Player.Type("x").Tap("name").Type("po1ppy").Press(Key.Left).Press(Key.Backspace).Type("lonies").Press(Key.Escape).Press(Key.Escape);

        Assert.Equal("POPLOY", field.Content);
        Assert.Equal(["POPLOY"], diary);
        Assert.Equal(1, back);
    }

    [Theory]
    [InlineData(Align.Left, 0, 100)]
    [InlineData(Align.Centre, 100, 200)]
    public void TheCaretStandsWhereTheNextLetterGoes(Align align, float least, float most)
    {
        var place = Place("name", Screen, 0, 0, 300, 80);
        var text = place.Add(new Text { Align = align });
        var field = place.Add(new InputField { Display = text });

        Player.Tap("name");
        Assert.InRange(text.PlaceOf(field.Caret), least, most);
        Player.Type("a <b> ");
        // The width leaves out the blank at the end, so it reaches to index 5, just after the ">".
        // The tag counts letter by letter, as a field shows what was typed.
        Assert.Equal(text.PlaceOf(0) + text.PreferredWidth, text.PlaceOf(5), 0.01);
        Assert.True(text.PlaceOf(6) > text.PlaceOf(5), "a blank moves it, too");

        // One unit to the right of index 2 is still nearest to that gap, so the x lands before the
        // "<".
        Player.TapAt(text.Rect.ToScreen(new(text.PlaceOf(2) + 1, 40))).Type("x");
        Assert.Equal("a x<b> ", field.Content);

        Player.Press(Key.End).Type("and much more than there is room for");
        // When the text outgrows the field, it slides left until the caret stands at the right
        // edge, 300. Enter ends the editing and puts the text back to 0.
        Assert.Equal(300, text.Rect.ToScreen(new(text.PlaceOf(field.Caret), 0)).X, 0.1);
        Player.Press(Key.Enter);
        Assert.Equal(0, text.Rect.AnchoredPosition.X);
    }

    [Fact]
    public void AFieldSharesItsTextWithTheClipboard()
    {
        var place = Place("name", Screen, 0, 0, 300, 80);
        var field = place.Add(new InputField { LengthLimit = 8, Display = place.Add<Text>() });
        field.Validators.Add((_, _, typed) => typed == ' ' ? '\0' : typed);
        var changes = 0;
        field.Changed += _ => changes++;

        Player.Tap("name").Type("soup").Press(Key.Cut);
        Assert.Equal(("", "soup"), (field.Content, App.Get<Clipboard>().Text));

        changes = 0;
        // The first two pastes fill the eight letters, one after and one before the other. The
        // third finds no room and must not report a change, so the count is 2.
        Player.Press(Key.Paste).Press(Key.Home).Press(Key.Paste).Press(Key.Paste);
        Assert.Equal(("soupsoup", 2), (field.Content, changes));

        App.Get<Clipboard>().Text = "a b\r\nc 🍲🍲🍲";
        // Copy replaces the text that came from outside, so pasting over the marked content puts
        // the same letters back.
        Player.Press(Key.MarkAll).Press(Key.Copy).Press(Key.Paste);
        Assert.Equal("soupsoup", field.Content);
        App.Get<Clipboard>().Text = "a b\r\nc 🍲🍲🍲";
        Player.Press(Key.MarkAll).Press(Key.Paste);
        // Blanks and line breaks drop out, which leaves three letters. A bowl takes two chars, so
        // two of them make 7, and the third would need 9 of 8 and is left out whole instead of
        // being cut in half.
        Assert.Equal("abc🍲🍲", field.Content);

        // Backspace, Left and Delete treat a bowl as one letter, though it is two chars.
        Player.Press(Key.Backspace).Press(Key.Left).Press(Key.Delete).Type("d");
        Assert.Equal("abcd", field.Content);
        Player.Press(Key.MarkAll).Type("e");
        Assert.Equal("e", field.Content);
    }

    [Fact]
    public void SlidersFollowTheFingerAndOneOfSeveralTogglesIsOn()
    {
        var slider = Place("volume", Screen, 100, 0, 200, 50).Add(new Slider { MaxValue = 10, WholeNumbers = true });
        var group = new ToggleGroup();
        var toggles = Enumerable.Range(0, 3).Select(i => Place($"tab {i}", Screen, 0, 100 + (i * 100), 90, 90).Add(new Toggle { Group = group })).ToArray();

        // A tap hits the middle, 100 of 200, which is 5 of 10. Dragging on from there by 61 gives
        // 161 / 200 * 10 = 8.05, rounded to 8.
        Player.Tap("volume");
        Assert.Equal(5, slider.Value);
        Player.Drag("volume", new Vector2(61, 0));
        Assert.Equal(8, slider.Value);

        // The second tap on tab 2 must not switch it off, as one toggle of the group stays on.
        Player.Tap("tab 0").Tap("tab 2").Tap("tab 2");
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.IsOn));

        // Toggles can change while they are hidden. Once they are back, the group has to agree on
        // the last one switched on, not on tab 2 from before.
        Screen.Active = false;
        toggles[1].IsOn = true;
        toggles[1].IsOn = false;
        toggles[1].IsOn = true;
        Screen.Active = true;
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.IsOn));
    }

    [Fact]
    public void AControlKnowsTheMouseAgainAfterItWasHidden()
    {
        var control = Place("control", Screen, 0, 0, 100, 100).Add<Button>();
        PointAt(50);
        Assert.Equal(ControlState.Hovered, control.ControlState);

        // No frame runs between hiding and showing, and the mouse then moves by a single point
        // inside the control, which must be enough to hover again.
        Screen.Active = false;
        Screen.Active = true;
        PointAt(51);
        Assert.Equal(ControlState.Hovered, control.ControlState);
        PointAt(200);
        Assert.Equal(ControlState.Normal, control.ControlState);

        void PointAt(float x)
        {
            App.Input.Pointer = new(x, App.Input.ScreenSize.Y - 50);
            App.Frame(0.02);
        }
    }

    [Fact]
    public void ADropDownListIsOpenUntilSomethingIsChosenOrTappedElsewhere()
    {
        var control = MakeDropDown(400);

        Player.Tap("way").Tap("right");
        Assert.Equal((1, "right", false), (control.Index, control.Caption!.Content, control.IsOpen));

        Player.Tap("way");
        Assert.True(control.IsOpen);
        // A tap elsewhere closes the list and leaves the choice as it was.
        Player.TapAt(new(900, 100));
        Assert.False(control.IsOpen);
        Assert.Equal(1, control.Index);

        Player.Tap("way");
        Screen.Active = false;
        Screen.Active = true;
        Assert.False(control.IsOpen);
    }

    [Fact]
    public void ADropDownListOpensUpwardsWhereTheWindowEnds()
    {
        var control = MakeDropDown(400);
        var window = App.Get<InterfaceScreen>().Size.Y;
        // Two entries of 80 make a list 160 high. At 400 it hangs down to 240; at 100 it would end
        // at -60, so it stands on the control's upper edge, 100 + 80 = 180. The second 400 checks
        // that it turns down again afterwards.
        foreach (var (y, low) in new[] { (400f, 240f), (100, 180), (400, 240), (window - 80, window - 240) })
        {
            control.Get<LayoutRect>()!.AnchoredPosition = new(0, y);
            control.Open();
            Assert.Equal(low, control.List!.ToWorld(new(control.List.Get<LayoutRect>()!.Area.Corner, 0)).Y, 0.01f);
            control.Close();
            App.Frame(0);
        }
    }

    private DropDown MakeDropDown(float y)
    {
        var place = Place("way", Screen, 0, y, 200, 80);
        var list = new SceneObject("list", place) { Active = false };
        // Anchored to the control's lower edge with the pivot on top, the list hangs below it and
        // is as wide as the control. Its height comes from FitToContent.
        list.Add(new LayoutRect { AnchorMin = default, AnchorMax = new(1, 0), Pivot = new(0.5f, 1), SizeDelta = default });
        list.Add(new StackLayout { IsVertical = true });
        list.Add(new FitToContent { Width = false });
        var entry = new Template("entry", () =>
        {
            var made = new SceneObject("entry");
            made.Add(new LayoutRect { SizeDelta = new(200, 80) });
            made.Add<Text>();
            made.Add<Button>();
            return made;
        });
        var control = place.Add(new DropDown { List = list, Entry = entry, Caption = place.Add<Text>() });
        control.Options.AddRange(["left", "right"]);
        control.Refresh();
        return control;
    }

    private SceneObject MakeButton(string name, SceneObject parent, float x)
    {
        var made = Place(name, parent, x, 0, 100, 100);
        made.Add<Button>().Clicked += () => diary.Add(name);
        return made;
    }

    private (ScrollView View, LayoutRect Content) MakeList(int rows)
    {
        var list = Place("list", Screen, 0, 500, 400, 450);
        list.Add<Mask>();
        // The content hangs from the upper edge of the list, so its anchored Y is 0 at the start
        // and grows as one scrolls on.
        var content = new SceneObject("content", list).Add(new LayoutRect { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(0, 1), SizeDelta = new(0, rows * 100) });
        for (var i = 0; i < rows; i++)
        {
            // Counted from the content's upper left corner, row i has its lower edge at -100 * (i
            // + 1), so row 0 fills -100 to 0.
            MakeButton($"row {i}", content.Object, 0).LocalPosition = new Vector3(0, -100 * (i + 1), 0);
        }

        return (list.Add(new ScrollView { Content = content }), content);
    }

    private sealed class Tapped(List<string> diary) : Component, IPointerClickHandler
    {
        public void OnPointerClick(PointerEvent pointer) => diary.Add(Object.Name);
    }
}
