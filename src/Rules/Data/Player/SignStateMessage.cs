using Drossmere.Core;

namespace Drossmere.Rules.Data;

/// <summary>The seven days of the sign-in, and the activity points of today.</summary>
public sealed class SignStateMessage : MarkableObject
{
    /// <summary>Midnight at the start of the day on which a day was last claimed.</summary>
    public DateTime LastSignTime { get; set => SetProperty(ref field, value); }

    /// <summary>The one day that can be claimed next.</summary>
    public SignStateFlag CurrentState { get; set => SetProperty(ref field, value); }

    /// <summary>The days claimed so far.</summary>
    public SignStateFlag SignStateFlag { get; set => SetProperty(ref field, value); }

    /// <summary>How many were claimed so far.</summary>
    public int NormalSignDays { get; set => SetProperty(ref field, value); }

    public int ActivityValue { get; set => SetProperty(ref field, value); }
}
