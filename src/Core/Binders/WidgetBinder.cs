namespace Drossmere.Core;

/// <summary>A binder that drives a widget: the one of its own object unless another is set.</summary>
public abstract class WidgetBinder<T>(string widgetName) : Binder where T : Component
{
    public T? Widget { get; set; }

    protected sealed override void CreateBindings()
    {
        Widget ??= Get<T>();
        if (Widget == null)
        {
            Log.Error($"Require {widgetName} Component ({this})");
            return;
        }

        CreateBindings(Widget);
    }

    protected abstract void CreateBindings(T widget);
}
