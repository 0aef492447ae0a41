using System.Numerics;
using Drossmere.Engine.Graphics;
using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.Tutorial;

/// <summary>What a lesson shows above all screens: a text, or the dark with a hole in it and a hand. It takes all taps meanwhile.</summary>
public sealed class TutorialLayer : Component, IPointerClickHandler
{
    /// <summary>So much larger the hole is at first.</summary>
    private const float FirstSize = 2.2f;

    /// <summary>From the middle of the hole to the finger, as a share of its size.</summary>
    private static readonly Vector2 FingerPlace = new(0.13f, -0.25f);

    /// <summary>The hand needs so much below its finger.</summary>
    private const float HandRoom = 190;

    /// <summary>Where a text can lie: at which edge of the window, and how far from it. It takes the first place at which it hides least of what lies open.</summary>
    private static readonly (int Edge, float Way)[] HighPlaces = [(1, -440), (0, 60), (0, 480), (0, 700)];
    private static readonly (int Edge, float Way)[] LowPlaces = [(0, 60), (0, 480), (0, 700), (1, -440)];

    private const int WordsForSomebody = 5;

    /// <summary>So many seconds later a tap on what the lesson comes to next still counts.</summary>
    private const double AnswerTime = 1.5;

    private readonly List<Vector2> answers = [];
    private ITutorialBinder? ahead;
    private Vector2? tap;
    private bool isRead;
    private double answersCountUntil;

    /// <summary>Keeps taps from whatever lies below.</summary>
    public required SceneObject inputMask { get; init; }

    public required HoleShade circleMask { get; init; }

    /// <summary>Its pivot lies at the tip of the finger.</summary>
    public required SceneObject hand { get; init; }

    public required SceneObject contentPanel { get; init; }

    public required Text contentText { get; init; }

    /// <summary>Who says it.</summary>
    public required Picture contentPortrait { get; init; }

    /// <summary>Seconds for which taps do not close a text that has just opened.</summary>
    public double contentActiveTime { get; init; } = 1;

    /// <summary>Seconds in which the hole shrinks.</summary>
    public float maskFadeDuration { get; init; } = 0.45f;

    public void OnPointerClick(PointerEvent pointer)
    {
        tap = pointer.Position;
        if (ahead != null)
        {
            Hear(pointer.Position);
        }
    }

    /// <summary>The back key, which is kept from what lies below as taps are; false when no lesson is shown.</summary>
    public bool TakeBack()
    {
        isRead = true;
        return inputMask.Active;
    }

    /// <summary>What he has tapped so far was not meant for what comes now.</summary>
    public void Forget() => answers.Clear();

    /// <summary>Shows a text until the player taps, or for so many seconds.</summary>
    /// <param name="isLast">Nothing follows: a tap beside the text also presses the button that lies there.</param>
    public IEnumerator<Wait> Say(string speaker, string text, bool isLow, float skipDelay, bool isLast)
    {
        var rect = contentPanel.Get<LayoutRect>()!;
        Put(rect, (isLow ? LowPlaces : HighPlaces).MinBy(place => CountHidden(Put(rect, place))));
        var opened = Clock.RealTime;
        contentText.Content = text;
        contentPortrait.Sprite = App.Current.Resources.Load<Sprite>($"Icons/{speaker}");
        inputMask.Active = contentPanel.Active = true;
        var motion = contentPanel.Get<IPanelMotion>();
        motion?.Open();
        (tap, isRead) = (null, false);
        yield return Wait.Until(() =>
        {
            if (tap is { } place)
            {
                Hear(place);
                tap = Clock.RealTime > opened + contentActiveTime ? place : null;
            }

            isRead &= Clock.RealTime > opened + contentActiveTime;
            return tap != null || isRead || (skipDelay > 0 && Clock.RealTime > opened + skipDelay);
        });
        if (isLast && tap is { } pixel && !rect.Area.Contains(rect.FromScreen(pixel)))
        {
            inputMask.Active = false;
            App.Current.Get<EventSystem>().Tap(pixel);
        }

        yield return Wait.RealSeconds(motion?.Close() ?? 0);
        Hide();
    }

    /// <summary>Darkens all but the target while the camera still turns to it: whoever taps sees why nothing else answers.</summary>
    public void TurnTo(ITutorialBinder target)
    {
        ahead = target;
        inputMask.Active = circleMask.Object.Active = true;
        PutHole(target.GetTarget(), FirstSize);
    }

    /// <summary>
    /// Darkens all but the target, and points at it until it is tapped or cannot be. Who taps beside it is shown once more; who has
    /// tapped it already is not shown.
    /// </summary>
    public IEnumerator<Wait> Point(ITutorialBinder target, bool showHand, Func<bool> canTap)
    {
        var isAnswered = Clock.RealTime < answersCountUntil && canTap() && answers.Exists(target.GetTarget().Contains);
        Forget();
        ahead = null;
        if (isAnswered)
        {
            circleMask.Object.Active = false;
            yield break;
        }

        inputMask.Active = circleMask.Object.Active = true;
        tap = null;
        for (var time = 0f; canTap(); time += Clock.UnscaledFrameTime)
        {
            var share = Math.Clamp(time / maskFadeDuration, 0, 1);
            PutHole(target.GetTarget(), float.Lerp(FirstSize, 1, 1 - ((1 - share) * (1 - share))));
            hand.Active = showHand && share == 1;
            if (tap is { } pixel && (share == 1 || target.GetTarget().Contains(pixel)))
            {
                if (target.InBound(pixel) || IsOnHand(pixel))
                {
                    break;
                }

                time = maskFadeDuration / 2;
            }

            tap = null;
            yield return Wait.Frame;
        }

        circleMask.Object.Active = hand.Active = false;
    }

    /// <summary>Gives the screens below back to the player.</summary>
    public void Hide()
    {
        ahead = null;
        inputMask.Active = circleMask.Object.Active = hand.Active = contentPanel.Active = false;
    }

    protected override void OnCreated() => Hide();

    protected override void OnUpdate()
    {
        if (ahead is Component { IsDestroyed: false })
        {
            PutHole(ahead.GetTarget(), FirstSize);
        }
    }

    /// <summary>The player has tapped before he was shown where: if it was the right place, he need not do it again.</summary>
    private void Hear(Vector2 pixel)
    {
        answers.Add(pixel);
        answersCountUntil = Clock.RealTime + AnswerTime;
    }

    /// <summary>Many tap the hand itself.</summary>
    private bool IsOnHand(Vector2 pixel) => hand.Active && hand.GetBelow<Picture>()?.Get<LayoutRect>() is { } rect && rect.Area.Contains(rect.FromScreen(pixel));

    private static LayoutRect Put(LayoutRect rect, (int Edge, float Way) place)
    {
        var (edge, way) = place;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (rect.AnchorMin with { Y = edge }, rect.AnchorMax with { Y = edge }, rect.Pivot with { Y = edge });
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = way };
        return rect;
    }

    /// <summary>How many words of the box or screen on top lie below it; somebody who stands there counts for several.</summary>
    private static int CountHidden(LayoutRect cover)
    {
        if (ScreenManagerEx.Instance.TopPanel is not { } panel || panel.Get<CanvasGroup>() is { Opacity: 0 })
        {
            return 0;
        }

        return panel.GetAllBelow<Text>().Count(text => text.Plain.Length > 0 && Hides(text))
            + (WordsForSomebody * panel.GetAllBelow<Picture>().Count(picture => picture.Sprite is { IsLive: true } && Hides(picture)));

        bool Hides(Graphic graphic) => cover.Area.Contains(cover.FromScreen(graphic.Rect.ToScreen(graphic.Rect.Area.Centre)));
    }

    private void PutHole(TutorialTarget target, float growth)
    {
        var rect = circleMask.Get<LayoutRect>()!;
        var (middle, size) = (rect.FromScreen(target.Place), target.Size * growth);
        var values = App.Current.Get<RenderWorld>().Values;
        values.Set(HoleShade.HoleValue, new Vector4(middle, size.X, size.Y));
        values.Set(HoleShade.CornerValue, MathF.Min(size.X, size.Y) * 0.3f);
        circleMask.Material = target.IsRound ? HoleShade.Round : HoleShade.Rectangular;

        // A little below the middle, so that the hand does not cover what it is about; from the other side where there is no room for it.
        var side = new Vector2(
            middle.X > rect.Area.X + rect.Area.Width - HandRoom ? -1 : 1,
            middle.Y < rect.Area.Y + HandRoom ? -1 : 1);
        hand.LocalScale = new Vector3(side, 1);
        hand.LocalPosition = new Vector3(middle + (target.Size * FingerPlace * side), 0);
    }
}
