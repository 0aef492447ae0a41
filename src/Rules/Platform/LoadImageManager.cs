using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Drossmere.Engine.Interface;

namespace Drossmere.Rules.Platform;

/// <summary>Brings pictures from the web, one after another, and keeps each as a file, so that none is fetched twice.</summary>
public sealed class LoadImageManager : Component
{
    private readonly List<LoadImageItem> pendingItems = [];
    private LoadImageItem? currentItem;
    private Routine? loading;

    public static LoadImageManager? Instance => App.Current.Scenes.Single<LoadImageManager>();

    /// <summary>What is seen until a picture has come.</summary>
    public Sprite? holderSprite { get; init; }

    private static string ImageCachePath => Path.Combine(App.Current.Folders.Data, "ImageCache");

    /// <summary>Puts it at the end of the queue. One that waits already keeps its place there, with its new address.</summary>
    public void RegisterItem(LoadImageItem item)
    {
        StopLoading(item);
        if (!pendingItems.Contains(item))
        {
            pendingItems.Add(item);
        }
    }

    public void UnregisterItem(LoadImageItem item)
    {
        StopLoading(item);
        pendingItems.Remove(item);
    }

    protected override void OnLateUpdate()
    {
        if (loading is not { IsRunning: true } && pendingItems.Count > 0)
        {
            currentItem = pendingItems[0];
            loading = StartRoutine(Load(currentItem));
        }
    }

    /// <summary>The name is all that tells which picture a file holds.</summary>
    private static string FileOf(string url) =>
        Path.Combine(ImageCachePath, BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(url))).ToString(CultureInfo.InvariantCulture));

    private static Sprite? Read(string url)
    {
        Sprite? sprite = null;
        var file = FileOf(url);
        Guard.Run(file, () => sprite = File.Exists(file) ? Sprite.FromFile(url, File.ReadAllBytes(file)) : null);
        return sprite;
    }

    private static void Keep(string url, byte[] picture) => Guard.Run(url, () => WholeFile.Write(FileOf(url), picture));

    /// <summary>The picture, or why it cannot be had.</summary>
    private static (byte[] File, string? Problem) Fetch(Web web, string url, CancellationToken ending)
    {
        try
        {
            var file = web.GetFile(new Uri(url), ending).GetAwaiter().GetResult();
            return Sprite.FromFile(url, file) is { } picture ? (picture.ToPng(), null) : ([], "it is no picture");
        }
        catch (Exception exception) when (!ending.IsCancellationRequested)
        {
            return ([], exception.Message);
        }
    }

    private IEnumerator<Wait> Load(LoadImageItem item)
    {
        var url = item.ImageUrl;
        item.imageIcon?.Sprite = holderSprite;
        var sprite = Read(url);
        if (sprite == null)
        {
            var web = App.Current.Get<Web>();
            var download = App.Current.Background.Start(JobKind.Long, this, ending => Fetch(web, url, ending));
            yield return Wait.Until(() => download.IsCompleted);
            var (picture, problem) = download.Result;
            if (problem == null)
            {
                Keep(url, picture);
                sprite = Sprite.FromFile(url, picture);
            }
            else
            {
                Log.Info($"No picture from {url}: {problem}");
            }
        }

        item.imageIcon?.Sprite = sprite ?? holderSprite;
        pendingItems.Remove(item);
    }

    private void StopLoading(LoadImageItem item)
    {
        if (item == currentItem)
        {
            loading?.Stop();
        }
    }
}
