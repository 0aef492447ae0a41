using System.Reflection;

namespace Drossmere.Core;

/// <summary>Property paths such as "Hero.Weapon.Name", and the way from a view to its data context.</summary>
public static class BindingUtility
{
    /// <summary>The last name of a path.</summary>
    public static string GetPropertyName(string path)
    {
        ArgumentException.ThrowIfNullOrEmpty(path);
        var name = path[(path.LastIndexOf('.') + 1)..];
        return name.Length > 0 ? name : throw new ArgumentException($"Invalid path {path}", nameof(path));
    }

    /// <summary>The object that owns the last property of a path; none when the way to it ends early.</summary>
    public static object? GetBindingObject(object obj, string path)
    {
        ArgumentNullException.ThrowIfNull(obj);
        ArgumentException.ThrowIfNullOrEmpty(path);
        var end = path.LastIndexOf('.');
        return end < 0 ? obj : GetNestedPropertyValue(obj, path[..end]);
    }

    public static object? GetPropertyValue(object obj, string propertyName)
    {
        ArgumentNullException.ThrowIfNull(obj);
        ArgumentException.ThrowIfNullOrEmpty(propertyName);
        if (BoundProperty.Of(obj.GetType(), propertyName) is { } property)
        {
            return property.Get(obj);
        }

        Log.Error($"Failed to find property {propertyName} in {obj.GetType()}");
        return null;
    }

    public static object? GetNestedPropertyValue(object obj, string path)
    {
        ArgumentNullException.ThrowIfNull(obj);
        ArgumentException.ThrowIfNullOrEmpty(path);
        var place = obj;
        foreach (var name in path.Split('.'))
        {
            place = Find(place, name, path, obj).Get(place);
            if (place == null)
            {
                break;
            }
        }

        return place;
    }

    /// <summary>False when there is no object to store the value in.</summary>
    public static bool SetNestedPropertyValue(object obj, string path, object? value)
    {
        var owner = GetBindingObject(obj, path);
        if (owner == null)
        {
            return false;
        }

        Find(owner, GetPropertyName(path), path, obj).Set(owner, value);
        return true;
    }

    /// <summary>The nearest data context on an object or above it.</summary>
    public static IDataContext? FindDataContext(SceneObject? place) => place?.GetAbove<IDataContext>();

    public static void AddBinding(IBinding binding, SceneObject place, out IDataContext? dataContext) => AddBinding([binding], place, out dataContext);

    public static void AddBinding(IEnumerable<IBinding> bindings, SceneObject place, out IDataContext? dataContext)
    {
        dataContext = FindDataContext(place);
        if (dataContext == null)
        {
            Log.Error($"Failed to find DataContext ({place})");
        }

        dataContext?.AddBinding(bindings);
    }

    public static void RemoveBinding(IBinding? binding, IDataContext? dataContext) => dataContext?.RemoveBinding(binding);

    public static void RemoveBinding(IEnumerable<IBinding>? bindings, IDataContext? dataContext) => dataContext?.RemoveBinding(bindings);

    /// <summary>Shows or hides an object, in its own way if it has one.</summary>
    public static void SetObjectActive(SceneObject target, bool active)
    {
        if (target.Active == active)
        {
            return;
        }

        if (target.Get<IActive>() is { } own)
        {
            own.SetObjectActive(active);
        }
        else
        {
            target.Active = active;
        }
    }

    public static T? GetAttribute<T>(Type type, bool inherit) where T : Attribute => type.GetCustomAttribute<T>(inherit);

    private static BoundProperty Find(object owner, string name, string path, object root) =>
        BoundProperty.Of(owner.GetType(), name) ?? throw new ArgumentException($"Failed to find property {path} in {root}", nameof(path));
}
