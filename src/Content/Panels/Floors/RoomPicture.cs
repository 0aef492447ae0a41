using Drossmere.Engine.Interface;
using Drossmere.Rules.Core;

namespace Drossmere.Content.Panels.Floors;

/// <summary>Shows a room as it stands in the house. It is painted beside the game, and seen as soon as that is done.</summary>
internal sealed class RoomPicture : Binder
{
    private string? room;

    public required string Path { get; init; }

    public string? Room
    {
        set
        {
            room = value;
            var picture = Get<Picture>()!;
            picture.Sprite = null;
            if (value != null && App.Current.Get<RenderWorld>().IsWatched && App.Current.Resources.Load<Sprite>($"Icons/{value}") is { } sprite)
            {
                App.Current.Background.Start(JobKind.Quick, this, _ => Paint(sprite), painted => picture.Sprite = room == value ? painted : picture.Sprite);
            }
        }
    }

    protected override void CreateBindings() => Bind(Path, nameof(Room));

    private static Sprite Paint(Sprite sprite)
    {
        sprite.Read();
        return sprite;
    }
}
