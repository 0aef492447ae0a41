using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace Drossmere.Core;

/// <summary>
/// A record that remembers which of its properties changed since it was last encoded, and sends only those. What a
/// class sends is read from its public properties, in the order in which they stand (see <see cref="RecordLayout"/>).
/// </summary>
public abstract class MarkableObject : INotifyPropertyChanged
{
    private readonly RecordLayout layout;
    private RecordPart[] parts;

    protected MarkableObject()
    {
        layout = RecordLayout.Of(GetType());
        parts = layout.MakeParts();
    }

    public event Action<object, string?>? PropertyChanged;

    /// <summary>One bit for each tracked property; a new record has them all set, so that it is first sent whole.</summary>
    [JsonIgnore]
    public int DirtyFlags { get; set; } = -1;

    /// <summary>Writes what changed and forgets that it did.</summary>
    public void Serialize(BitBuffer buffer)
    {
        layout.WriteFields(this, buffer);
        DirtyFlags = 0;
        foreach (var part in parts)
        {
            part.Write(this, buffer);
        }
    }

    /// <summary>What changed, in a buffer of its own, for the copy on the other side.</summary>
    public BitBuffer GetMessageBuffer()
    {
        var buffer = new BitBuffer();
        Serialize(buffer);
        return buffer;
    }

    /// <summary>Takes over what another copy wrote, through the properties, so that whoever listens hears of it.</summary>
    public void Deserialize(BitBuffer buffer)
    {
        layout.ReadFields(this, buffer);
        foreach (var part in parts)
        {
            part.Read(this, buffer);
        }
    }

    /// <summary>A copy, down to the last record, that nobody listens to. Quick, since it is made while the game waits.</summary>
    public MarkableObject Snapshot()
    {
        var copy = (MarkableObject)MemberwiseClone();
        copy.PropertyChanged = null;
        copy.parts = [];
        foreach (var part in parts)
        {
            part.Detach(copy);
        }

        return copy;
    }

    /// <summary>Marks the property if the value is another one, and announces it in any case.</summary>
    protected void SetProperty<T>(ref T storage, T value, [CallerMemberName] string name = "")
    {
        if (!EqualityComparer<T>.Default.Equals(storage, value))
        {
            storage = value;
            DirtyFlags |= 1 << layout.IndexOf(name);
        }

        if (PropertyChanged != null)
        {
            Announce(PropertyChanged, name);
        }
    }

    /// <summary>A listener that fails must not keep the rest of a push from arriving.</summary>
    private void Announce(Action<object, string?> listeners, string name) => Guard.Raise(listeners, listener => listener(this, name));
}
