/*
 * Ties one property of a model to one of a view. The constructor resolves the target side; Bind
 * resolves the source side, subscribes to the sides that the mode follows and makes a first copy,
 * and Unbind takes this back. The change handlers lead to UpdateTarget or UpdateSource, which both
 * go through Copy, where the converter is applied and exceptions are caught. A source that is not
 * null means bound, and isShowing keeps a write into the view from returning to the model.
 */
namespace Drossmere.Core;

/// <summary>
/// Copies a property of a model into a property of a view, or back, whenever one of them announces a change. A failure
/// on the way is logged and reaches neither the model nor the view.
/// </summary>
public sealed class Binding : IBinding
{
    private readonly string sourcePath = "";
    private readonly string sourcePropertyName = "";
    private readonly object? target;
    private readonly string targetPath = "";
    private readonly BindingMode mode;
    private readonly IValueConverter? converter;
    private readonly BoundProperty? targetProperty;
    private BoundProperty? sourceProperty;
    /// <summary>
    /// The object that owns the last property of the path, which for a nested path is not the model
    /// passed to Bind.
    /// </summary>
    private object? source;
    private bool isShowing;

    public Binding(string? sourcePath, object? target, string? targetPath, BindingMode mode = BindingMode.OneWay)
        : this(sourcePath, target, targetPath, mode, ValueConverterProvider.Instance.DefaultConverter)
    {
    }

    public Binding(string? sourcePath, object? target, string? targetPath, IValueConverter? converter)
        : this(sourcePath, target, targetPath, BindingMode.OneWay, converter)
    {
    }

    /// <summary>Without a converter the values must fit as they are.</summary>
    public Binding(string? sourcePath, object? target, string? targetPath, BindingMode mode, IValueConverter? converter)
    {
        if (target == null || string.IsNullOrEmpty(sourcePath) || string.IsNullOrEmpty(targetPath))
        {
            Log.Error(target == null ? "target is null" : $"{(string.IsNullOrEmpty(sourcePath) ? nameof(sourcePath) : nameof(targetPath))} is null ({target})");
            // targetProperty stays null, which makes a later Bind return before it subscribes to
            // anything.
            return;
        }

        this.converter = converter;
        this.mode = mode;
        this.sourcePath = sourcePath;
        // For "Hero.Weapon.Name" this is "Name"; the weapon that owns it is looked up in Bind,
        // when a model is there.
        sourcePropertyName = BindingUtility.GetPropertyName(sourcePath);
        this.target = BindingUtility.GetBindingObject(target, targetPath);
        this.targetPath = BindingUtility.GetPropertyName(targetPath);
        targetProperty = this.target == null ? null : BoundProperty.Of(this.target.GetType(), this.targetPath);
        if (targetProperty == null)
        {
            Log.Error($"Invalid target path {targetPath} ({target})");
        }
    }

    public ControlFlags Flags { get; set; }

    public bool IsBound => source != null;

    private bool FollowsSource => mode != BindingMode.OneWayToSource;

    private bool FollowsTarget => mode != BindingMode.OneWay;

    public void Bind(object source)
    {
        ArgumentNullException.ThrowIfNull(source);
        // Drops the former source even if the new one turns out not to fit, so handlers are not
        // left on the old model.
        Unbind();
        if (targetProperty == null)
        {
            return;
        }

        // Followed once for each Bind: if Hero gets another Weapon later, this binding stays on
        // the old one until it is bound again.
        var owner = BindingUtility.GetBindingObject(source, sourcePath);
        if (owner == null)
        {
            Log.Error($"bindingSource is null ({sourcePath} for {target})");
            return;
        }

        sourceProperty = BoundProperty.Of(owner.GetType(), sourcePropertyName);
        if (sourceProperty == null)
        {
            Log.Error($"Invalid source path {sourcePath} ({owner.GetType().Name} for {target})");
            return;
        }

        this.source = owner;
        // An owner that announces nothing is still bound; it gets the first copy, and later ones
        // only through a direct call of UpdateTarget.
        if (FollowsSource && owner is INotifyPropertyChanged model)
        {
            model.PropertyChanged += OnSourcePropertyChanged;
        }

        if (FollowsTarget && target is INotifyPropertyChanged view)
        {
            view.PropertyChanged += OnTargetPropertyChanged;
        }

        // With TwoWay the model wins the first copy; only OneWayToSource starts from the view's
        // value.
        if (FollowsSource)
        {
            UpdateTarget();
        }
        else
        {
            UpdateSource();
        }
    }

    public void Unbind()
    {
        // A second call ends here, so the resets below happen once for each successful Bind.
        if (!IsBound)
        {
            return;
        }

        // First, so that what the emptied view says does not reach the model.
        var (owner, property) = (source, sourceProperty);
        (source, sourceProperty) = (null, null);
        if (FollowsSource && owner is INotifyPropertyChanged model)
        {
            model.PropertyChanged -= OnSourcePropertyChanged;
        }

        if (FollowsTarget && target is INotifyPropertyChanged view)
        {
            view.PropertyChanged -= OnTargetPropertyChanged;
        }

        // Being bound implies that targetProperty and target were found. The null is written
        // directly, past the converter.
        if (FollowsSource && Flags.HasFlag(ControlFlags.ResetTargetValue))
        {
            targetProperty!.Set(target!, null);
        }

        if (FollowsTarget && Flags.HasFlag(ControlFlags.ResetSourceValue))
        {
            property!.Set(owner!, null);
        }
    }

    /// <summary>Shows the model's value again.</summary>
    public void UpdateTarget()
    {
        // Put back afterwards rather than set to false: if the view's setter makes the model
        // announce again, this method runs inside itself, and the outer copy must still count as
        // showing.
        var before = isShowing;
        isShowing = true;
        Copy(sourceProperty, source, targetProperty, target, static (converter, value, type) => converter.Convert(value, type));
        isShowing = before;
    }

    /// <summary>Gives the view's value to the model, unless the view only answers to what it was just told to show.</summary>
    public void UpdateSource()
    {
        // Example: the model says 12 and a two-way view cuts it to 10 and announces that. The
        // announcement arrives while isShowing is true, so the model keeps 12.
        if (!isShowing)
        {
            Copy(targetProperty, target, sourceProperty, source, static (converter, value, type) => converter.ConvertBack(value, type));
        }
    }

    public override string ToString() => $"Binding ({GetHashCode():X8})";

    private void Copy(BoundProperty? read, object? from, BoundProperty? write, object? to, Func<IValueConverter, object?, Type, object?> convert)
    {
        if (!IsBound)
        {
            Log.Warning("Unbound");
            return;
        }

        try
        {
            var value = read!.Get(from!);
            // The converter is given the type of the property written to, so the same converter
            // serves both directions.
            write!.Set(to!, converter == null ? value : convert(converter, value, write.ValueType));
        }
#pragma warning disable CA1031 // The one that merely changed has no part in the other's failure.
        catch (Exception exception)
#pragma warning restore CA1031
        {
            Log.Error($"{sourcePath} of {source} and {targetPath} of {target} do not fit", exception);
        }
    }

    private void OnSourcePropertyChanged(object sender, string? propertyName)
    {
        // A null name stands for all properties, as NotifyAllPropertiesChanged sends it. Names are
        // compared with the last part of the path only, because the sender is already the owner of
        // that property.
        if (IsFrom(source, sender) && (propertyName == null || propertyName == sourcePropertyName))
        {
            UpdateTarget();
        }
    }

    private void OnTargetPropertyChanged(object sender, string? propertyName)
    {
        if (IsFrom(target, sender) && (propertyName == null || propertyName == targetPath))
        {
            UpdateSource();
        }
    }

    private static bool IsFrom(object? expected, object sender)
    {
        if (ReferenceEquals(expected, sender))
        {
            return true;
        }

        Log.Error($"Invalid sender {sender}:{sender.GetHashCode()}");
        return false;
    }
}
