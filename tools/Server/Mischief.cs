namespace Drossmere.Tools.Server;

/// <summary>What can go wrong between a game and its server. Everything may be changed while the server runs.</summary>
public sealed class Mischief
{
    /// <summary>Kilobytes a second; 0 for as fast as it goes.</summary>
    public int Speed { get; set; }

    /// <summary>Once a kilobyte of an answer has come, one byte in so many milliseconds; 0 for never.</summary>
    public int Drips { get; set; }

    /// <summary>Every n-th request is refused; 0 for none.</summary>
    public int RefusesEvery { get; set; }

    /// <summary>After so many bytes of an answer the line is cut; 0 for never.</summary>
    public long CutsAfter { get; set; }

    /// <summary>At this place of an answer, counted from 1, one bit is another; 0 for nowhere.</summary>
    public long DamagesByte { get; set; }

    /// <summary>Takes the connection and says nothing.</summary>
    public bool IsSilent { get; set; }

    /// <summary>Goes on sending for ever, without saying how much it will be.</summary>
    public bool NeverEnds { get; set; }

    /// <summary>Answers everything with the log-in page of a hotel.</summary>
    public bool AsksToLogIn { get; set; }
}
