namespace Drossmere.Engine.Interface;

/// <summary>
/// A layer of the interface: what hangs below it is drawn above all canvases of a lower order. One that hangs below
/// another keeps its place there unless it has an order of its own.
/// </summary>
public sealed class Canvas : Component
{
    private InterfaceScreen? screen;

    /// <summary>Higher ones are nearer to the viewer; equal ones lie as they were switched on.</summary>
    public int Order { get; set; }

    /// <summary>Whether a canvas below another one is lifted to its own <see cref="Order"/>.</summary>
    public bool HasOwnOrder { get; set; }

    /// <summary>False lets every tap fall through to what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;

    protected internal override void OnEnabled()
    {
        screen = App.Current.Get<InterfaceScreen>();
        screen.Resized += Fit;
        App.Current.Get<CanvasList>().Add(this);
        App.Current.Get<EventSystem>();
        Fit();
    }

    protected internal override void OnDisabled()
    {
        screen!.Resized -= Fit;
        App.Current.Get<CanvasList>().Remove(this);
    }

    private void Fit() => Object.Placement?.ParentChanged();
}
