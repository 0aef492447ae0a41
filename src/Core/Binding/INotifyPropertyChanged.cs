namespace Drossmere.Core;

/// <summary>An object that tells by name which of its properties changed; no name means that any may have.</summary>
public interface INotifyPropertyChanged
{
    event Action<object, string?> PropertyChanged;
}
