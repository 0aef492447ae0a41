using System.Security.Cryptography;
using System.Text;
using Drossmere.Rules.Data;

namespace Drossmere.Rules.Platform;

/// <summary>
/// By what a server knows this installation. Whoever has it can log in as this player, so it is drawn once, kept under the
/// keys of the saves, and never written to a log.
/// </summary>
public sealed class DeviceId
{
    private string? id;

    public static DeviceId Instance => App.Current.Get<DeviceId>();

    /// <summary>For the account server alone.</summary>
    public string Secret => id ??= Load();

    /// <summary>What others may know: it tells installations apart, and does not lead back to the secret.</summary>
    public string PublicName => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Secret)))[..32];

    private static string Load()
    {
        var path = Path.Combine(App.Current.Folders.Data, "Device.json");
        if (SaveHelper.Load<Kept>(path, EncryptionService.Instance) is { Id.Length: > 0 } kept)
        {
            return kept.Id;
        }

        var made = new Kept { Id = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)) };
        Guard.Run(path, () => SaveHelper.Save(made, path, EncryptionService.Instance));
        return made.Id;
    }

    private sealed class Kept
    {
        public string Id { get; set; } = "";
    }
}
