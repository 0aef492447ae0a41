namespace Drossmere.Core;

/// <summary>Registers models without complaint when there is nothing to do.</summary>
public static class BindUtility
{
    public static void AddSource(object? source, string name)
    {
        if (source != null && BindingManager.Instance.GetSource(name) == null)
        {
            BindingManager.Instance.AddSource(source, name);
        }
    }

    public static void RemoveSource(object? source)
    {
        if (source != null)
        {
            BindingManager.Instance.RemoveSource(source);
        }
    }
}
