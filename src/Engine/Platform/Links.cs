namespace Drossmere.Engine;

/// <summary>Opens pages of the web in the player's browser. Without a window they are only written down.</summary>
public class Links
{
    private readonly List<string> opened = [];

    /// <summary>What was opened so far.</summary>
    public IReadOnlyList<string> Opened => opened;

    /// <summary>Opens a page; false when the address is none. It may come from outside, so it cannot start a program.</summary>
    public bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || (page.Scheme != Uri.UriSchemeHttps && page.Scheme != Uri.UriSchemeHttp))
        {
            Log.Warning($"This is no address of a page: {address}");
            return false;
        }

        opened.Add(address);
        return Guard.Run($"The link {address}", () => Show(page));
    }

    protected virtual void Show(Uri page)
    {
    }
}
