/*
 * Lays out a specimen sheet of the interface kit on one screen, with fixed coordinates throughout.
 * Build registers the icons first, since the parts ask for them by name, then hands the same page
 * object to five methods that each fill a band of it, from top to bottom. Two private At overloads
 * place parts from the top left corner, and Heading starts the groups. The bands know nothing of
 * each other, so a part that grows or moves needs the numbers around it changed by hand.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Interface;
using Drossmere.Engine.Interface.Drawing;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>Every part of the interface kit in every state.</summary>
internal static class KitPage
{
    private const float Left = 28;

    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var page = Screen("Kit", 0, new SceneObject("Paper").Fill().Has(new Paper())).Content();
        Buttons(page);
        SmallControls(page);
        Grounds(page);
        Icons(page);
        Letters(page);
    }

    /// <summary>
    /// Measures from the parent's top left corner, so inside a panel the numbers count from that
    /// panel and not from the page.
    /// </summary>
    private static SceneObject At(this SceneObject part, float x, float y, float width, float height) => part.At(Spot.TopLeft, x, y, width, height);

    /// <summary>Keeps the part's own size.</summary>
    private static SceneObject At(this SceneObject part, float x, float y) => part.At(x, y, part.Get<LayoutRect>()!.Width, part.Get<LayoutRect>()!.Height);

    /// <summary>
    /// Writes a title centred on y and fills the rest of the width with a rule. The rule begins 14
    /// past the measured text, so the text has to stay narrower than width - 14 or no rule is left.
    /// </summary>
    private static void Heading(SceneObject page, string text, float x, float y, float width = 496)
    {
        var words = Words(text, Lettering.Value.Sized(25).In(0x9A5F30), Align.Left).At(x, y - 17, width, 34);
        var length = words.Get<Text>()!.PreferredWidth + 14;
        page.With(words, new SceneObject("Line").At(x + length, y - 1, width - length, 3).Has(new Picture { Colour = 0xDDB97E }));
    }

    private static void Buttons(SceneObject page)
    {
        Heading(page, "Buttons: at rest, pressed, not possible", Left, 34, 1024);
        (Role Role, string Label)[] buttons =
        [
            (Role.Free, "Free"), (Role.Gold, "<icon=gold> 50"), (Role.Commercial, "<icon=video> ×2"), (Role.Diamonds, "<icon=diamond> 5"),
            (Role.Close, "Leave"), (Role.Chosen, "Select"), (Role.Neutral, "Later"),
        ];
        // Seven columns 147.6 apart end at 28 + 6 * 147.6 + 138 = 1051.6, level with the heading,
        // which ends at 28 + 1024 = 1052. The row number doubles as the state passed to Show.
        for (var i = 0; i < buttons.Length; i++)
        {
            for (var row = 0; row < 3; row++)
            {
                var button = Button(buttons[i].Role, buttons[i].Label, size: 31).At(Left + (i * 147.6f), 56 + (row * 96), 138, 88);
                page.With(button);
                Show(button, row);
            }
        }
    }

    /// <summary>At rest, pressed or not possible.</summary>
    private static SceneObject Show(SceneObject button, int state)
    {
        var control = button.Get<Selectable>()!;
        // States 0 and 1 leave the control usable; 2 switches it off.
        control.Interactable = state < 2;
        if (state == 1)
        {
            // A press with no release after it, so the control stays held down.
            control.OnPointerDown(new PointerEvent());
        }

        return button;
    }

    private static void SmallControls(SceneObject page)
    {
        Heading(page, "Currencies", Left, 366);
        page.With(
            Pill("gold", "12.84M", hasPlus: true, height: 58).At(Left + 8, 388, 236, 58),
            Pill("diamond", "1,250", hasPlus: true, height: 58).At(Left + 270, 388, 216, 58));

        Heading(page, "Round, square, badges, tags", 556, 366);
        // Parts given only x and y take width and height from their own LayoutRect, so they need
        // one before At is called. Show hands the button back, which lets a pressed or disabled
        // one stand in the same list.
        page.With(
            RoundButton("close", 76).At(554, 382),
            Show(RoundButton("close", 76).At(638, 382), 1),
            IconButton("settings", 76).At(722, 382),
            Show(IconButton("settings", 76).At(806, 382), 2),
            Badge("3", height: 38).At(891, 385),
            Badge("12", height: 38).At(934, 385),
            Badge("!", height: 38).At(987, 385),
            Badge("New", Role.Free, 34).At(878, 429),
            Tag("Lv 12", size: 23).At(956, 428));

        Heading(page, "Bars", Left, 480);
        // Label and fill are set separately and have to be kept in step by hand: 6 / 100 goes with
        // 0.06, 25 / 25 with 1.
        page.With(
            Bar(Role.Free, 0.62f, "62%").At(Left, 502, 238, 34),
            Bar(Role.Gold, 0.4f, "0:42", isWorking: true).At(Left + 256, 502, 238, 34),
            Bar(Role.Gold, 1, "25 / 25").At(Left, 546, 238, 34),
            Bar(Role.Close, 0.06f, "6 / 100").At(Left + 256, 546, 238, 34));

        Heading(page, "Switches, slider", 556, 480);
        page.With(
            Switch(isOn: true).At(556, 506),
            Switch().At(692, 506),
            Slider(0.6f).At(842, 506, 190, 66));

        Heading(page, "Tabs", Left, 606);
        // Starts 6 left of the margin while the tabs start 6 inside it, so the first tab lines up
        // with the heading at 28. A tab's foot, 22 + 76 = 98, meets the lower edge of the mask.
        var tabs = new SceneObject("Tabs").At(Left - 6, 612, 520, 98).Has(new Mask());
        for (var i = 0; i < 4; i++)
        {
            tabs.With(new SceneObject("Tab").At(6 + (i * 96), 22, 92, 76).Has(new TabFace { IsChosen = i == 1 }));
        }

        page.With(tabs, Toast("Kitchen is level 12!", "pot").At(Spot.TopLeft, 541, 642, 450, 84));
    }

    private static void Grounds(SceneObject page)
    {
        Heading(page, "Panel, card, well", Left, 742, 262);
        // Card and well share the panel with 16 left at either side: 16 + 110 = 126, a gap of 12,
        // then 138 + 108 = 246 of 262.
        page.With(Panel().At(Left, 778, 262, 192).With(
            Card().At(16, 52, 110, 104).With(Words("Card", Lettering.Note.Sized(28))),
            Well().At(138, 52, 108, 104).With(Words("Well", Lettering.Note.Sized(28))),
            Sign("Sign").At(Spot.Top, 0, -20, 200, 68)));

        Heading(page, "Over the world", 316, 742, 396);
        page.With(new SceneObject("Sky").At(316, 762, 396, 208).Has(new Picture { Colour = 0xA9D2D8 }).With(
            Offer("gift", Role.Commercial, "02:45", 100).At(18, 30).With(Badge("1", height: 42).At(Spot.TopRight, -7, -9, 42, 42)),
            Bubble("upgrade", height: 80).At(130, 70),
            Bubble("gold", "+86", height: 76).At(220, 74)));

        Heading(page, "Message box", 738, 742, 314);
        var box = Panel("Box").At(Spot.Middle, 0, -8, 860, 540).With(
            Sign("Fly out now?").At(Spot.Top, 0, -56, 600, 120),
            Words("Two people are still on the stairs.\nThey would stay behind.", Lettering.Body.Sized(44)).AcrossTop(90, 150, 40, 40),
            Button(Role.Neutral, "Wait", size: 56).At(Spot.BottomLeft, 50, 36, 370, 150),
            Button(Role.Free, "Fly out", size: 56).At(Spot.BottomRight, 50, 36, 370, 150));
        // The box is laid out at full size and then shrunk: 860 by 540 becomes about 262 by 165,
        // which fits the dusk of 314 by 208.
        box.LocalScale = new(0.305f, 0.305f, 1);
        page.With(new SceneObject("Dusk").At(738, 762, 314, 208).Has(new Picture { Colour = 0x5B6490 }).With(box));
    }

    private static void Icons(SceneObject page)
    {
        Heading(page, "Icons", Left, 998, 1024);
        // Thirteen cells of 68 with gaps of 8 take 980 of the 1036 width. The 52 names make four
        // full rows, 4 * 68 + 3 * 10 = 302 high; a fifth would need 380 and overrun the 336.
        var well = Well().At(Left - 6, 1018, 1036, 336).Has(new GridLayout { CellSize = new(68), Spacing = new(8, 10), Columns = 13 });
        foreach (var name in (string[])[
            "gold", "diamond", "experience", "battle-coin", "planks", "heart", "bed", "pot", "carrot", "toolbox", "hammer", "generator", "radio",
            "turret", "helicopter", "zombie", "face", "map", "shop", "missions", "person", "building", "gift", "airdrop", "wheel", "calendar",
            "settings", "video", "lock", "clock", "upgrade", "tick", "star", "sun", "moon", "sword", "shield", "bat", "helmet",
            "vest", "boots", "bag", "fast", "bolt", "sleep", "trophy", "people", "sound", "home", "bomb", "medal", "music"])
        {
            well.With(Icon(name));
        }

        page.With(well);
    }

    private static void Letters(SceneObject page)
    {
        Heading(page, "Thirteen languages, figures and pictures in the line", Left, 1384, 1024);
        string[] lines =
        [
            "厨房升到 12 级，每秒 <icon=gold> +80", "廚房升到 12 級，每秒 <icon=gold> +80", "キッチンがLv.12に！毎秒 <icon=gold> +80", "주방 레벨 12! 초당 <icon=gold> +80",
            "ห้องครัวขึ้นเป็นเลเวล 12 ได้ <icon=gold> +80 ที่นี่", "Nhà bếp đã lên cấp 12, mỗi giây <icon=gold> +80", "Кухня теперь 12 уровня: <icon=gold> +80 в секунду",
            "Kitchen is now level 12: <icon=gold> +80 a second", "La cuisine passe au niveau 12 : <icon=gold> +80 / s", "Die Küche ist jetzt Stufe 12: <icon=gold> +80 pro s",
            "¡La cocina sube al nivel 12! <icon=gold> +80 / s", "A cozinha chegou ao nível 12: <icon=gold> +80 / s", "Dapur naik ke level 12: <icon=gold> +80 per detik",
            "<icon=clock> <color=#D4633F>Inline</color> <icon=diamond> icons",
        ];
        for (var i = 0; i < lines.Length; i++)
        {
            // Even entries go left, odd ones right, in rows 47 apart. Fourteen lines fill seven
            // rows and end at 1401 + 6 * 47 + 46 = 1729, just above the rule at 1738; a fifteenth
            // would run across it.
            page.With(Words(lines[i], Lettering.Note.In(Tone.Ink), Align.Left).At(Left + (i % 2 * 520), 1401 + (i / 2 * 47), 504, 46));
        }

        page.With(
            new SceneObject("Line").At(Left, 1738, 1024, 3).Has(new Picture { Colour = 0xDDB97E }),
            Words("128.6K", Lettering.Reward.Sized(96), Align.Left).At(Left, 1748, 360, 120),
            Words("Title 60", Lettering.Over(Tone.Terracotta.Outline, 60, 4.5f, 4), Align.Left).At(Left + 376, 1746, 260, 80),
            Words("Heading 46", Lettering.Heading, Align.Left).At(Left + 376, 1820, 270, 60),
            Words("Name 42", Lettering.Name, Align.Left).At(Left + 656, 1746, 260, 60),
            Words("Body 35 bold", Lettering.Body, Align.Left).At(Left + 656, 1797, 260, 50),
            Words("Note 28 semi", Lettering.Note.Sized(28) with { Weight = Weight.SemiBold }, Align.Left).At(Left + 656, 1842, 260, 40),
            Clock("01:10", 0.85f, isNight: true).At(920, 1744));
    }

    private sealed class Paper : Graphic
    {
        protected override void Draw(Painter painter) => painter.Area(Rect.Area, 0xFBF0D8, 0xF3DDB2);
    }
}
