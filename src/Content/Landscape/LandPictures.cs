using Drossmere.Core;
using Drossmere.Engine.Interface;

namespace Drossmere.Content.Landscape;

/// <summary>
/// The pictures that the map is made of. A camera takes them one by one, those first that are seen, and again when the
/// hour or the window is another one, or a house in them has become known.
/// </summary>
internal sealed class LandPictures : Binder
{
    /// <summary>From here the sun's map of shadows reaches over all that a picture of the usual width shows.</summary>
    private const float UsualDistance = 50;

    private readonly Piece[] pieces = [.. Enumerable.Range(0, MapPlan.Pieces).Select(static _ => new Piece())];
    private readonly Camera camera = new() { IsOrthographic = true, Enabled = false };
    private Daylight hour = Daylight.Day;
    private int taken = -1;

    /// <summary>The model's property with the number of the last house that is known.</summary>
    public required string Path { get; init; }

    public int LastKnown { get; set; }

    /// <summary>The first pictures are there.</summary>
    public bool IsOpen { get; private set; }

    private static float Pixels => App.Current.Get<InterfaceScreen>().ScaleFactor;

    private int Known => LastKnown + 1;

    /// <summary>Width of the pictures: that of the window, in units of the interface.</summary>
    public static float Width => MathF.Max(MapPlan.Width, App.Current.Get<InterfaceScreen>().Size.X);

    /// <summary>
    /// The picture of a piece, counted from below; none before it is taken. Whoever asks sees it, so it is taken soon. The
    /// first ones appear together.
    /// </summary>
    public Sprite? Look(int number, bool isInWindow)
    {
        (pieces[number].IsWanted, pieces[number].IsInWindow) = (true, isInWindow);
        return IsOpen ? pieces[number].Shown : null;
    }

    protected override void CreateBindings() => Bind(Path, nameof(LastKnown));

    protected override void OnCreated() => new SceneObject("Eye", Object).Add(camera);

    protected override void OnEnabled()
    {
        // The map keeps the hour in which it was opened.
        hour = App.Current.Get<RenderWorld>().Light;
        foreach (var piece in pieces)
        {
            (piece.IsWanted, piece.IsInWindow) = (false, false);
        }
    }

    protected override void OnDisabled()
    {
        if (taken >= 0)
        {
            // Nobody has drawn it.
            pieces[taken].Subject = null;
            taken = -1;
        }
    }

    protected override void OnUpdate()
    {
        if (taken >= 0)
        {
            pieces[taken].Shown = Sprite.FromLive($"Land {taken}", camera.Target!);
        }

        taken = Array.FindIndex(pieces, piece => piece.IsInWindow && IsDue(piece));
        IsOpen |= taken < 0 && Array.Exists(pieces, static piece => piece.IsInWindow);
        taken = taken < 0 ? Array.FindIndex(pieces, IsDue) : taken;
        camera.Enabled = taken >= 0;
        if (taken >= 0)
        {
            Aim(taken);
        }
    }

    /// <summary>Without a window no piece is ever wanted.</summary>
    private bool IsDue(Piece piece) => piece.IsWanted && piece.Subject != SubjectOf(Array.IndexOf(pieces, piece));

    private Subject SubjectOf(int number) => new(hour, Land.KnownHouses(number * MapPlan.PieceHeight, MapPlan.PieceHeight, Known), Width * Pixels, MapPlan.PieceHeight * Pixels);

    private void Aim(int number)
    {
        var subject = pieces[number].Subject = SubjectOf(number);
        var middle = MapPlan.OnLand((number + 0.5f) * MapPlan.PieceHeight);
        var distance = UsualDistance * Width / MapPlan.Width;
        (camera.FocusDistance, camera.Near, camera.Far) = (distance, distance - 30, distance + 40);
        camera.Target = new DrawnPicture((int)subject.Width, (int)subject.Height);
        camera.Light = Land.Light(hour);
        camera.Subject = list => Land.Show(list, number * MapPlan.PieceHeight, MapPlan.PieceHeight, Known, Width);
        camera.OrthographicSize = MapPlan.PieceHeight / MapPlan.Scale / 2;
        camera.Object.Position = middle + (MapPlan.TowardsViewer * distance);
        camera.Object.LookAt(middle);
    }

    /// <summary>All that makes a picture look as it does.</summary>
    private sealed record Subject(Daylight Hour, int KnownHouses, float Width, float Height);

    private sealed class Piece
    {
        public bool IsWanted { get; set; }

        public bool IsInWindow { get; set; }

        public Subject? Subject { get; set; }

        public Sprite? Shown { get; set; }
    }
}
