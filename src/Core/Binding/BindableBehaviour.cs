using System.Runtime.CompilerServices;

namespace Drossmere.Core;

/// <summary>A component that is a model too: it announces the changes of its properties.</summary>
public abstract class BindableBehaviour : Component, INotifyPropertyChanged
{
    private readonly BindingEvent propertyChanged = new();

    public virtual event Action<object, string?> PropertyChanged
    {
        add => propertyChanged.Add(value);
        remove => propertyChanged.Remove(value);
    }

    protected void NotifyPropertyChanged([CallerMemberName] string? propertyName = null) => propertyChanged.Invoke(this, propertyName);

    protected void NotifyAllPropertiesChanged() => propertyChanged.Invoke(this, null);

    /// <summary>Stores and announces a value unless it is the old one; tells whether it did.</summary>
    protected bool SetProperty<T>(ref T storage, T value, [CallerMemberName] string? propertyName = null) =>
        propertyChanged.Set(this, ref storage, value, propertyName);

    /// <summary>The same for a value that is kept elsewhere, where <paramref name="updateAction"/> stores it.</summary>
    protected bool SetProperty<T>(T storage, T value, Action<T> updateAction, [CallerMemberName] string? propertyName = null) =>
        propertyChanged.Set(this, storage, value, updateAction, propertyName);
}
