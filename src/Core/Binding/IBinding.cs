namespace Drossmere.Core;

/// <summary>Ties something of a view to the model that it is given.</summary>
public interface IBinding
{
    bool IsBound { get; }

    void Bind(object source);

    void Unbind();
}
