namespace Drossmere.Content.Tables;

/// <summary>
/// How things are named. A thing has one id: the name under which its row is declared. Its sprite bears that id; its
/// texts are found at the kind of thing, a dot and the id, such as "Room.FarmHens" for the name and
/// "Room.FarmHens.Desc" for the description. Templates bear the id too, in the folder of their kind:
/// "Character/" and "Battle/Member/" for people, "Battle/Weapon/" for equipment, "Battle/Skill/" for what flies and
/// strikes, "Battle/City/" for places. What has several looks is told apart as below. Scenes are named like the
/// building that stands in them; all battles share the scene "Battle".
/// </summary>
public static class Names
{
    public const string BattleScene = "Battle";

    /// <summary>The model of a room at a level, in "Build/". Level 0 is the bare room.</summary>
    public static string RoomModel(Room room, int level) => $"{room.Id}_{level}";

    /// <summary>An enemy as it is dressed at a place, in "Battle/Enemy/".</summary>
    public static string EnemyModel(string enemy, Place place) => $"{enemy}_{place.Id}";

    /// <summary>The large picture of a character or a house.</summary>
    public static string Portrait(string id) => $"{id}_Full";

    public static string Text(string kind, string id) => $"{kind}.{id}";

    public static string Description(string kind, string id) => $"{kind}.{id}.Desc";

    /// <summary>What a room looks like at one of its three looks.</summary>
    public static string RoomLook(Room room, int look) => $"Room.{room.Id}.{look}";
}
