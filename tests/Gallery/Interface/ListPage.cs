/*
 * Builds an upgrade list in the middle of play: currencies and tabs above, a panel with a shelf of
 * cards, and buttons at its foot. Build puts the frame together first and then adds the finished
 * cards to the list's content. Cards makes them with Room, which lays out the picture, texts and
 * bar, while Price, TooDear and Done fill the right side. Figures and labels are fixed text and
 * must be kept in agreement by hand.
 */
using Drossmere.Content.Icons;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using static Drossmere.Content.Panels.PanelKit.Kit;

namespace Drossmere.Gallery.Interface;

/// <summary>A long list of cards in all their states, with tabs, steps and a scroll position.</summary>
internal static class ListPage
{
    public static void Build()
    {
        IconCatalogue.AddTo(App.Current.Resources);
        var screen = Screen("Floors", 0, new SceneObject("Backdrop").Fill().Has(new Picture { Colour = 0x86AFC4 }), Dim(0.5f)).Content();
        var tabs = new ToggleGroup();
        // Six tabs 141 apart, each 133 wide, leave gaps of 8 and end at 59 + 5 * 141 + 133 = 897.
        // Those labelled 5 and 6 are locked, since i counts from zero, and the one labelled 2 is
        // chosen.
        for (var i = 0; i < 6; i++)
        {
            var tab = Tab($"{i + 1}", tabs, isLocked: i > 3);
            screen.With(tab.At(Spot.TopLeft, 59 + (i * 141), 212, 133, 88));
            tab.Get<Toggle>()!.IsOn = i == 1;
        }

        var list = List().Fill(6, 3, 6, 3);
        // The shelf's margins keep it off its neighbours in the panel: 156 clears the foot button,
        // which reaches 38 + 112 = 150, and 108 clears the headline, which reaches 22 + 68 = 90.
        screen.With(
            Pill("gold", "12.84M", hasPlus: true).At(Spot.TopLeft, 52, 34, 300, 64),
            Pill("diamond", "1,250", hasPlus: true).At(Spot.TopLeft, 400, 34, 236, 64),
            Pill("heart", "5/5").At(Spot.TopLeft, 684, 34, 212, 64),
            IconButton("settings").At(Spot.TopRight, 42, 22, 92, 92),
            Panel().Fill(24, 24, 24, 300).With(
                Words("Second storey", Lettering.Heading, Align.Left).At(Spot.TopLeft, 46, 22, 500, 68),
                Words("<icon=gold> +1.86K <size=28><color=#A98B6C>/s</color></size>", Lettering.Name.Sized(40), Align.Right).At(Spot.TopRight, 118, 22, 400, 68),
                CloseButton(),
                Well("Shelf", 34).Fill(24, 156, 24, 108).With(list),
                Steps("×1", "×10", "Max").At(Spot.BottomLeft, 34, 38, 520, 104),
                Button(Role.Free, "Upgrade all", size: 44).At(Spot.BottomRight, 34, 38, 430, 112).With(Badge("3", height: 50).At(Spot.TopRight, -14, -20, 50, 50))));
        foreach (var card in Cards())
        {
            list.ListContent().With(card);
        }
    }

    /// <summary>
    /// The bars divide by a float, as in 12 / 25f = 0.48; between whole numbers the same division
    /// would give 0.
    /// </summary>
    private static SceneObject[] Cards() =>
    [
        Room("pot", 0xFFDF8E, 0xF5B65A, "Kitchen", "Lv 12", Change("gold", "+50", "+80", "/s"), Bar(Role.Free, 12 / 25f, "12 / 25"), "star")
            .With(Price(Button(Role.Gold, "<icon=gold> 1.25K", "Upgrade"))),
        Room("carrot", 0xC8E88E, 0x86C45A, "Roof garden", "Lv 8", "<icon=hammer> Poppy is building", Bar(Role.Gold, 0.64f, "0:42", isWorking: true), "clock")
            .With(Price(Button(Role.Commercial, "<icon=video> Finish", "Free"))),
        Room("generator", 0xA9C7E6, 0x6F95C4, "Generator", "Lv 15", Change("bolt", "+18%", "+20%", "all"), Bar(Role.Free, 15 / 25f, "15 / 25"), "star")
            .With(TooDear(Price(Button(Role.Gold, "<icon=gold> <color=#C2331F>48.2M</color>", "Need 35.4M more")))),
        Room("turret", 0xF4B79A, 0xD9714E, "Watch post", "Lv 25", "<icon=sword> <b><size=38><color=#4A9A2C>120</color></size></b> damage", Bar(Role.Gold, 1, "25 / 25"), "star")
            .With(Done("Full").At(Spot.Right, 22, 4, 266, 92)),
        Room("radio", 0xD5C9B4, 0xB9AA90, "Radio room", null, "<icon=building> Opens at level 9", Bar(Role.Impossible, 7 / 9f, "7 / 9"), null)
            .With(Price(Button(Role.Neutral, "Show way", size: 37))),
        Room("bed", 0x9FD8E2, 0x5FB0C2, "Bedroom", "Lv 4", Change("sleep", "+4", "+5", "beds"), Bar(Role.Free, 4 / 25f, "4 / 25"), "star")
            .With(Price(Button(Role.Gold, "<icon=gold> 820", "Upgrade"))),
    ];

    private static SceneObject Price(SceneObject button) => button.At(Spot.Right, 22, 5, 266, 126);

    /// <summary>
    /// Hands back the same button, so that the call can stand inside With.
    /// </summary>
    private static SceneObject TooDear(SceneObject button)
    {
        button.Get<Button>()!.Interactable = false;
        return button;
    }

    /// <summary>
    /// A null level means a locked room: the tile is greyed, a lock takes the place of the level
    /// tag, and the name is written in the second ink. A null prize leaves out the icon that
    /// otherwise overlaps the end of the bar, from 580 to 644 where the bar ends at 214 + 402 =
    /// 616.
    /// </summary>
    private static SceneObject Room(string icon, Colour top, Colour bottom, string name, string? level, string effect, SceneObject bar, string? prize)
    {
        var isLocked = level is null;
        var tile = Tile(icon, top, bottom).At(Spot.TopLeft, 22, 20, 160, 160);
        if (isLocked)
        {
            tile.Has(new Greyed());
        }

        return Card(name, isLocked).With(
            tile,
            isLocked ? Icon("lock").At(Spot.TopLeft, 123, 123, 74, 74) : Tag(level!, size: 29).At(Spot.TopLeft, 52, 157, 100, 45),
            Words(name, Lettering.Name.In(isLocked ? Tone.SecondInk : Tone.Ink), Align.Left).At(Spot.TopLeft, 214, 16, 420, 56),
            Words(effect, Lettering.Note.Sized(32), Align.Left).At(Spot.TopLeft, 212, 76, 420, 52),
            bar.At(Spot.TopLeft, 214, 148, 402, 42),
            prize is null ? null : Icon(prize).At(Spot.TopLeft, 580, 135, 64, 64));
    }
}
