namespace Drossmere.Content.Tables;

/// <summary>A conversation: who speaks each line. Lines wait for a tap unless they are given seconds.</summary>
public sealed record Talk(string Id, params string[] Speakers)
{
    public float SecondsALine { get; init; }
}
