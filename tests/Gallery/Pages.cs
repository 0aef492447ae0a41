namespace Drossmere.Gallery;

/// <summary>A picture of the gallery: what stands on it, and how long it lives before it is taken.</summary>
internal sealed record Page(Action Build, int Width = 1080, int Height = 1920, int Frames = 30);

/// <summary>The pages by name.</summary>
internal static class Pages
{
    public static IReadOnlyDictionary<string, Page> All { get; } = new Dictionary<string, Page>
    {
        ["interface"] = new(Interface.KitPage.Build),
        ["interface-main"] = new(Interface.MainPage.Build),
    };
}
