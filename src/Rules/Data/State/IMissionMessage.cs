namespace Drossmere.Rules.Data;

/// <summary>A mission as its objective sees it: something to be counted up.</summary>
public interface IMissionMessage
{
    int MissionID { get; set; }

    int CurrentValue { get; set; }

    MissionState State { get; set; }
}
