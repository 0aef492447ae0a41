namespace Drossmere.Rules.Data;

/// <summary>Days of the sign-in, as a set.</summary>
[Flags]
public enum SignStateFlag
{
    None = 0,
    Day1 = 1 << 1,
    Day2 = 1 << 2,
    Day3 = 1 << 3,
    Day4 = 1 << 4,
    Day5 = 1 << 5,
    Day6 = 1 << 6,
    Day7 = 1 << 7,
    AllCompleted = Day1 | Day2 | Day3 | Day4 | Day5 | Day6 | Day7,
}
