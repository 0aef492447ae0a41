/*
 * Holds the table that leads from a name on the command line to a page: the action that builds it,
 * the size of its window, the frames it runs and, for some, several moments. Program looks the
 * name up and lists all the keys if it finds none. Otherwise it opens a window, calls Build once,
 * and then for each moment runs the page's frames and saves a picture. A size given on the command
 * line goes before the page's own.
 */
using Drossmere.Content.Rooms;

namespace Drossmere.Gallery;

/// <summary>A picture of the gallery: what stands on it, and how long it lives before it is taken.</summary>
internal sealed record Page(Action Build, int Width = 1080, int Height = 1920, int Frames = 30)
{
    /// <summary>What happens before each of several pictures, which then lie side by side; none for a single one.</summary>
    public IReadOnlyList<Action> Moments { get; init; } = [];
}

/// <summary>The pages by name.</summary>
internal static class Pages
{
    /// <summary>
    /// Methods given by name wait until Build is invoked, whereas calls such as
    /// CommercialsPage.At(6) or RoomsPage.Of(...) run while the table is made, and what they return
    /// is kept. The joined lists go through the constructor, which throws if a name occurs twice;
    /// the entries in brackets come after it and replace one of the same name. Upper and lower case
    /// differ in names. The frames count in Program's loop: of the 128 for the turrets, 98 go
    /// through app.Frame alone and the last 30 through the window.
    /// </summary>
    public static IReadOnlyDictionary<string, Page> All { get; } = new Dictionary<string, Page>(World.LevelPage.All.Concat(World.BattlePage.All).Concat(World.StagePage.All).Concat(Interface.ScreenPage.All))
    {
        ["interface"] = new(Interface.KitPage.Build),
        ["interface-reward"] = new(Interface.RewardPage.Build, Frames: 60),
        ["interface-prizes"] = new(Interface.PrizesPage.Build, Frames: 60),
        ["interface-person"] = new(Interface.PersonPage.Build),
        ["interface-lesson"] = new(Interface.LessonPage.Build),
        ["interface-states"] = new(Interface.StatesPage.Build),
        ["developer"] = new(Interface.DeveloperPage.Build, 1080, 1000),
        ["commercials"] = new(Interface.CommercialsPage.At(6)),
        ["commercials-end"] = new(Interface.CommercialsPage.At(9)),
        ["scripts"] = new(Interface.ScriptsPage.Build),
        ["icons"] = new(Interface.PicturesPage.Icons),
        ["portraits"] = new(Interface.PicturesPage.People),
        ["cast"] = new(World.FiguresPage.BuildCast, 1600, 1500),
        ["wardrobe"] = new(World.FiguresPage.BuildWardrobe, 2100, 1300),
        ["zombies"] = new(World.FiguresPage.BuildZombies, 1800, 1050),
        ["moves-people"] = new(World.FiguresPage.BuildPeoplesMoves, 2400, 1700),
        ["moves-zombies"] = new(World.FiguresPage.BuildZombiesMoves, 2400, 1700),
        ["moves-animals"] = new(World.FiguresPage.BuildAnimalsMoves, 2300, 1050),
        ["people"] = new(World.PeoplePage.Build, 1600, 1600),
        ["people-night"] = new(World.PeoplePage.BuildNight, 1600, 1600),
        ["turrets"] = new(World.TurretsPage.Build, 1900, 2000, Frames: 128),
        ["map"] = World.MapPage.Of(0, 3, Engine.Graphics.Daylight.Day),
        ["map-far"] = World.MapPage.Of(1580, 6, Engine.Graphics.Daylight.Day),
        ["map-night"] = World.MapPage.Of(0, 3, Engine.Graphics.Daylight.Night),
        ["sprites"] = new(World.SpritesPage.Build, 1000, 1020),
        ["sprites-night"] = new(World.SpritesPage.BuildNight, 1000, 1020),
        ["crate"] = new(World.CratePage.Build, 1500, 1000),
        ["racket"] = new(World.TripPage.Racket, 1500, 900),
        ["rescue"] = new(World.TripPage.Rescue, 1500, 900, Frames: 90),
        ["fight"] = new(World.FightPage.Build),
        ["fight-idle"] = new(World.IdleBattlePage.Build),
        ["fighters"] = new(World.FightersPage.Build, 2300, 1700),
        ["effects"] = new(World.EffectsPage.Build, 1000, 1640, Frames: 1),
        ["night"] = new(World.RoomsPage.BuildNight, 1700, 900),
        ["furniture"] = new(World.RoomsPage.BuildFurniture, 1800, 1250),
        ["rooms-farm"] = new(World.RoomsPage.Of(FarmRooms.All), 2400, 1250),
        ["rooms-halt"] = new(World.RoomsPage.Of(HaltNineRooms.All), 2400, 1850),
        ["rooms-cinema"] = new(World.RoomsPage.Of(MoonbeamRooms.All), 2400, 2150),
        ["rooms-ship"] = new(World.RoomsPage.Of(MarigoldRooms.All), 2400, 2450),
        ["rooms-cloudnest"] = new(World.RoomsPage.Of(CloudnestRooms.All), 2400, 2450),
        ["rooms-hotel"] = new(World.RoomsPage.Of(HotelRooms.All), 2400, 2450),
        ["rooms-gull"] = new(World.RoomsPage.Of(GullLightRooms.All), 2400, 1550),
    };
}
