/*
 * Declares the talks as fields and turns them into three tables: talks, their lines and the
 * speakers. A talk holds only its id and the speakers in order, one for each line; LineId makes
 * from them the ids by which a talk finds its lines and a line finds its words. All collects the
 * fields through Declared and adds a postcard for each stretch of the road, so a new talk needs a
 * field here and its texts, but no further list.
 */
using System.Runtime.CompilerServices;
using Drossmere.Rules.Data.Tables;
using static Drossmere.Content.Tables.Residents;

namespace Drossmere.Content.Tables;

/// <summary>Who says something, and in which order. The words stand in the texts: line 1 at "Dialogue.Open_2.1" and so on.</summary>
public static class Dialogues
{
    /// <summary>Reads the news.</summary>
    public const string Dot = nameof(Dot);

    /// <summary>Those who flew off before.</summary>
    private const string Neighbours = nameof(Neighbours);

    /// <summary>
    /// Say takes the id from the field's name. Renaming a field therefore changes the talk's id,
    /// its line ids and the keys of its texts. A field must be public and of type Talk, or
    /// Declared.In passes over it.
    /// </summary>
    public static readonly Talk
        Evacuate_1 = Say([Dot]),
        Evacuate_4 = Say([Dot]),
        Evacuate_9 = Say([Marlo, Catherine]),
        Evacuate_12 = Say([Dot, Bram, Dot]) with { SecondsALine = 3 },
        EvacuatePart_Branch_win = Say([Greta, Dot]),
        EvacuatePart_Branch_lost = Say([Greta]),
        News_1 = Say([Dot, Dot]),
        News_Gull = Say([Dot]),
        News_GullAgain = Say([Dot]),
        News_Asleep = Say([Dot, Dot, Dot]),
        Open_2 = Say([Ombrak, Marlo]),
        Open_3 = Say([Nilo, Catherine]),
        Open_4 = Say([Fenn, Marlo]),
        Open_5 = Say([Dorle, Marlo]),
        Open_6 = Say([Marlo, Catherine]),
        Open_6Again = Say([Marlo, Catherine]),
        Open_Gull = Say([Greta, Bram]),
        Open_GullAgain = Say([Greta, Bram]),
        Leave_Level1_1 = Say([Catherine, Marlo]),
        Leave_Level2_1 = Say([Ombrak, Marlo]),
        Leave_Level2_2 = Say([Catherine, Ombrak]),
        Leave_Level3_1 = Say([Nilo, Marlo]),
        Leave_Level3_2 = Say([Nilo, Catherine]),
        Leave_Level3_3 = Say([Marlo, Nilo]),
        Leave_Level4_1 = Say([Fenn, Marlo]),
        Leave_Level4_2 = Say([Catherine, Fenn]),
        Leave_Level4_3 = Say([Marlo, Fenn]),
        Leave_Level5_1 = Say([Dorle, Marlo]),
        Leave_Level5_2 = Say([Catherine, Dorle]),
        Leave_Level5_3 = Say([Nilo, Dorle]),
        Leave_Level5_4 = Say([Marlo, Dorle]),
        Leave_Level6_1 = Say([Marlo, Ombrak]),
        Leave_Level6_2 = Say([Catherine, Marlo]),
        Leave_Level6_3 = Say([Nilo, Catherine]),
        Free_Fenn = Say([Fenn, Greta]),
        Lead_Intro = Say([Marlo]),
        Save_Catherine = Say([Catherine, Marlo]);

    /// <summary>The postcard that comes when a round is over. One that invites to the next house is read on the way there, with the first pictures of it.</summary>
    public static string Farewell(Stretch stretch) => $"End_{stretch.House.Level}_{stretch.Number}";

    public static DialogueDataContainer All()
    {
        // Postcards are no fields, as their number follows from the road. Each has a single line,
        // spoken by Neighbours.
        Talk[] talks = [.. Declared.In<Talk>(typeof(Dialogues)), .. Road.Stretches.Select(stretch => new Talk(Farewell(stretch), Neighbours))];
        return new DialogueDataContainer
        {
            DialogueDatas = [.. talks.Select(talk => new DialogueData { ItemID = talk.Id, DialoguePartIDs = [.. talk.Speakers.Select((_, line) => LineId(talk, line))] })],
            DialogueParts = [.. talks.SelectMany(talk => talk.Speakers.Select((speaker, line) => Line(talk, speaker, line)))],
            SpeakerDatas =
            [
                .. Residents.All.Select(person => new SpeakerData { ItemID = person.Id, IconName = person.Id, Name = Names.Text("Character", person.Id) }),
                .. new[] { Dot, Neighbours }.Select(speaker => new SpeakerData { ItemID = speaker, IconName = speaker, Name = Names.Text("Character", speaker) }),
            ],
        };
    }

    private static Talk Say(string[] speakers, [CallerMemberName] string id = "") => new(id, speakers);

    /// <summary>Who speaks first stands on the left, the other on the right.</summary>
    private static DialoguePartData Line(Talk talk, string speaker, int line)
    {
        var left = talk.Speakers[0];
        return new DialoguePartData
        {
            ItemID = LineId(talk, line),
            Type = speaker == left ? DialogueType.Left : DialogueType.Right,
            LeftID = left,
            RightID = Array.Find(talk.Speakers, other => other != left) ?? "",
            SpeakerID = speaker,
            Content = Names.Text("Dialogue", LineId(talk, line)),
            Duation = talk.SecondsALine,
        };
    }

    /// <summary>
    /// Lines count from 0 in code and from 1 in ids, so the first line of Open_2 is "Open_2.1".
    /// </summary>
    private static string LineId(Talk talk, int line) => $"{talk.Id}.{line + 1}";
}
