using System.Security.Cryptography;
using System.Text;

namespace Drossmere.Core;

/// <summary>MD5 digests of texts, to compare them and not to protect them.</summary>
public static class HashUtility
{
#pragma warning disable CA5351 // Those who compare use it too.
    public static string GetMD5Hash(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
#pragma warning restore CA5351

    public static bool VerifyMD5Hash(string text, string md5Hash) => GetMD5Hash(text).Equals(md5Hash, StringComparison.OrdinalIgnoreCase);
}
