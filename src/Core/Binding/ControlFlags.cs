namespace Drossmere.Core;

/// <summary>Which side is emptied when a binding is undone.</summary>
[Flags]
public enum ControlFlags
{
    None = 0,
    ResetSourceValue = 1,
    ResetTargetValue = 2,
}
