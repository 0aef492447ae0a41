namespace Drossmere.Rules.Data;

/// <summary>From what the keys of the save files are made. Files written under one set cannot be read under another.</summary>
public sealed record EncryptionSettings
{
    public string Password { get; init; } = "";

    public string PasswordSalt { get; init; } = "";

    public string IvPassword { get; init; } = "";

    public string IvSalt { get; init; } = "";

    public int KeySize { get; init; } = 32;

    public int IvSize { get; init; } = 16;

    public bool UseEncryption { get; init; } = true;
}
