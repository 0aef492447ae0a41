namespace Drossmere.Core;

/// <summary>What was done to a message before it was sent; its last byte.</summary>
[Flags]
public enum ControlFlag
{
    None = 0,
    Compression = 1,
    Encryption = 2,
}
