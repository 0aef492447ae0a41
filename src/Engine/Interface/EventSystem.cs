using System.Numerics;

namespace Drossmere.Engine.Interface;

/// <summary>
/// Brings taps, drags, the wheel and the keyboard to the objects that want them. What lies on top comes first; where
/// the interface has nothing, the world behind it gets its turn.
/// </summary>
public sealed class EventSystem
{
    /// <summary>A finger that strays less than this, in units, still taps.</summary>
    public const float TapTolerance = 14;

    /// <summary>Seconds after which a finger has finished tapping.</summary>
    public const double FingerRest = 1;

    /// <summary>Two taps that are nearer to each other than this, in units, are meant for the same thing.</summary>
    private const float SamePlace = 60;

    private readonly App app = App.Current;
    private readonly Dictionary<int, PointerEvent> pointers = [];
    private readonly List<SceneObject> hits = [];
    private SceneObject? hovered;
    private Vector2 lastPointer;
    private bool isEnabled = true;
    private double lastTouch = double.NegativeInfinity;
    private Vector2 lastPlace;
    private double lastMove = double.NegativeInfinity;
    private Vector2 lastTap;
    private Vector2 repeatedTap;
    private double repeatsCountAgain = double.NegativeInfinity;

    public EventSystem() => app.Every(FramePhase.Input, Step);

    /// <summary>Escape, when nobody is writing; also while taps are switched off.</summary>
    public event Action? BackPressed;

    /// <summary>The one switch for taps, the wheel and writing; a press that lasts is given up.</summary>
    public bool Enabled
    {
        get => isEnabled;
        set
        {
            isEnabled = value;
            if (!value)
            {
                CancelAll();
            }
        }
    }

    /// <summary>Seconds of real time since a finger was last on the window.</summary>
    public double FingersRest => app.Clock.RealTime - lastTouch;

    /// <summary>The player may be about to tap again: nothing comes or moves under his finger until he has finished.</summary>
    public bool IsTapping => FingersRest < FingerRest;

    /// <summary>The mouse moves, or has just stopped: the player is on his way to something.</summary>
    public bool IsPointing => app.Clock.RealTime - lastMove < FingerRest;

    /// <summary>Every tap counts, wherever it comes.</summary>
    public bool TakesAllTaps => isEnabled && app.Clock.RealTime >= repeatsCountAgain;

    /// <summary>A tap has its effect right now: whatever opens does so because of it.</summary>
    public bool IsAnswering { get; private set; }

    /// <summary>Answers the objects of the world under a pixel of the window, nearest first. The scene's camera sets it.</summary>
    public Func<Vector2, IEnumerable<SceneObject>>? WorldUnder { get; set; }

    /// <summary>Who gets what is typed.</summary>
    public Component? Focused { get; private set; }

    /// <summary>Everything under a pixel of the window, interface first, topmost first.</summary>
    public IReadOnlyList<SceneObject> HitList(Vector2 pixel)
    {
        var found = new List<SceneObject>();
        HitTest.Collect(pixel, found);
        AddWorld(pixel, found);
        return found;
    }

    /// <summary>For so many seconds of real time, a tap where the last one was is only the hasty end of that.</summary>
    public void IgnoreRepeats(double seconds) => (repeatedTap, repeatsCountAgain) = (lastTap, Math.Max(repeatsCountAgain, app.Clock.RealTime + seconds));

    /// <summary>Taps what lies at a pixel, for something above it that has taken a finger's tap and does not need it.</summary>
    public void Tap(Vector2 pixel)
    {
        const int noFinger = -1;
        Press(new Touch(noFinger, pixel, Vector2.Zero, TouchPhase.Began));
        Release(pointers[noFinger]);
    }

    /// <summary>Gives the keyboard to a component, or to nobody.</summary>
    public void Focus(Component? component)
    {
        if (ReferenceEquals(component, Focused))
        {
            return;
        }

        var before = Focused;
        Focused = component;
        (before.Alive() as IKeyboardHandler)?.OnFocus(false);
        (component as IKeyboardHandler)?.OnFocus(true);
    }

    /// <summary>The first object under the finger, or the nearest above it, with a component that handles something.</summary>
    private static SceneObject? HandlerOf<T>(List<SceneObject> found) where T : class
    {
        foreach (var hit in found)
        {
            var place = hit;
            while (place is not null && place.Get<T>() is null)
            {
                place = place.Parent;
            }

            if (place is not null)
            {
                return place;
            }
        }

        return null;
    }

    private static void Tell<T>(SceneObject? target, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (!target.IsAlive())
        {
            return;
        }

        foreach (var component in target.Components.ToArray())
        {
            if (component is T handler && component.IsActiveAndEnabled)
            {
                Guard.Run(component, () => call(handler, pointer));
            }
        }
    }

    private void Step()
    {
        if (app.Input.Touches.Count > 0)
        {
            lastTouch = app.Clock.RealTime;
        }

        if (app.Input.Pointer != lastPlace)
        {
            (lastPlace, lastMove) = (app.Input.Pointer, app.Clock.RealTime);
        }

        if (!isEnabled)
        {
            HearBack();
            return;
        }

        foreach (var touch in app.Input.Touches)
        {
            Follow(touch);
        }

        Hover();
        if (app.Input.Wheel != 0)
        {
            var pointer = new PointerEvent { Position = app.Input.Pointer, Wheel = app.Input.Wheel };
            Tell<IWheelHandler>(HandlerOf<IWheelHandler>(Under(pointer.Position)), pointer, static (handler, p) => handler.OnWheel(p));
        }

        Write();
    }

    private void Follow(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
        {
            if (app.Clock.RealTime < repeatsCountAgain && Vector2.Distance(touch.Position, repeatedTap) < SamePlace * app.Get<InterfaceScreen>().ScaleFactor)
            {
                return;
            }

            lastTap = touch.Position;
            Press(touch);
        }

        if (!pointers.TryGetValue(touch.Finger, out var pointer))
        {
            return;
        }

        pointer.Position = touch.Position;
        pointer.Movement = touch.Movement;
        if (touch.Movement != Vector2.Zero)
        {
            Drag(pointer);
        }

        if (touch.Phase == TouchPhase.Ended)
        {
            Release(pointer);
        }
    }

    private void Press(Touch touch)
    {
        var found = Under(touch.Position);
        var pointer = new PointerEvent
        {
            Finger = touch.Finger,
            Position = touch.Position,
            PressPosition = touch.Position,
            Pressed = found.FirstOrDefault(),
            PressHandler = HandlerOf<IPointerDownHandler>(found),
            ClickHandler = HandlerOf<IPointerClickHandler>(found),
            Dragged = HandlerOf<IDragHandler>(found),
        };
        pointers[touch.Finger] = pointer;
        if (Focused is not null && !(Focused.IsAlive() && pointer.ClickHandler?.IsWithin(Focused.Object) == true))
        {
            Focus(null);
        }

        Tell<IPointerDownHandler>(pointer.PressHandler, pointer, static (handler, p) => handler.OnPointerDown(p));
    }

    private void Drag(PointerEvent pointer)
    {
        if (!pointer.IsDragging)
        {
            var way = Vector2.Distance(pointer.Position, pointer.PressPosition);
            if (way < TapTolerance * app.Get<InterfaceScreen>().ScaleFactor)
            {
                return;
            }

            pointer.IsDragging = true;
            if (pointer.Dragged is not null && !ReferenceEquals(pointer.Dragged, pointer.PressHandler))
            {
                Lift(pointer);
            }

            Tell<IBeginDragHandler>(pointer.Dragged, pointer, static (handler, p) => handler.OnBeginDrag(p));
        }

        Tell<IDragHandler>(pointer.Dragged, pointer, static (handler, p) => handler.OnDrag(p));
    }

    private void Release(PointerEvent pointer)
    {
        pointers.Remove(pointer.Finger);
        var mayTap = !pointer.IsDragging || pointer.Dragged is null;
        Lift(pointer);
        if (mayTap && pointer.ClickHandler is { } target && ReferenceEquals(target, HandlerOf<IPointerClickHandler>(Under(pointer.Position))))
        {
            IsAnswering = true;
            Tell<IPointerClickHandler>(target, pointer, static (handler, p) => handler.OnPointerClick(p));
            IsAnswering = false;
        }

        if (pointer.IsDragging)
        {
            Tell<IEndDragHandler>(pointer.Dragged, pointer, static (handler, p) => handler.OnEndDrag(p));
        }
    }

    /// <summary>Tells the pressed object that the finger has left it; only once.</summary>
    private static void Lift(PointerEvent pointer)
    {
        var target = pointer.PressHandler;
        pointer.PressHandler = null;
        Tell<IPointerUpHandler>(target, pointer, static (handler, p) => handler.OnPointerUp(p));
    }

    private void CancelAll()
    {
        foreach (var pointer in pointers.Values.ToArray())
        {
            pointers.Remove(pointer.Finger);
            Lift(pointer);
            if (pointer.IsDragging)
            {
                Tell<IEndDragHandler>(pointer.Dragged, pointer, static (handler, p) => handler.OnEndDrag(p));
            }
        }
    }

    private void Hover()
    {
        if (app.Input.Pointer == lastPointer || pointers.Count > 0)
        {
            return;
        }

        lastPointer = app.Input.Pointer;
        var target = HandlerOf<IHoverHandler>(Under(lastPointer));
        if (!ReferenceEquals(target, hovered))
        {
            hovered.Alive()?.Get<IHoverHandler>()?.OnHover(false);
            hovered = target;
        }

        // Told again while the mouse stays: whoever was hidden in between has forgotten it.
        target?.Get<IHoverHandler>()?.OnHover(true);
    }

    private void Write()
    {
        if (Focused is IKeyboardHandler handler && Focused.IsActiveAndEnabled)
        {
            foreach (var letter in app.Input.Typed)
            {
                handler.OnType(letter);
            }

            foreach (var key in app.Input.KeysPressed)
            {
                handler.OnKey(key);
            }
        }
        else
        {
            HearBack();
        }
    }

    private void HearBack()
    {
        if (app.Input.KeysPressed.Contains(Key.Escape))
        {
            Guard.Run(this, () => BackPressed?.Invoke());
        }
    }

    /// <summary>What a finger at a pixel can reach: the top of the interface, or else all that lies there in the world.</summary>
    private List<SceneObject> Under(Vector2 pixel)
    {
        hits.Clear();
        HitTest.Collect(pixel, hits);
        if (hits.Count == 0)
        {
            AddWorld(pixel, hits);
        }
        else
        {
            hits.RemoveRange(1, hits.Count - 1);
        }

        return hits;
    }

    private void AddWorld(Vector2 pixel, List<SceneObject> found)
    {
        if (WorldUnder is { } look)
        {
            found.AddRange(look(pixel));
        }
    }
}
