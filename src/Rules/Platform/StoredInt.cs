namespace Drossmere.Rules.Platform;

/// <summary>A number that outlives the program, by its key; 0 until it is set.</summary>
public static class StoredInt
{
    public static int GetValue(string eventName) => App.Current.Preferences.GetInt(eventName);

    public static void SetValue(string eventName, int value)
    {
        App.Current.Preferences.Set(eventName, value);
        App.Current.Preferences.Save();
    }
}
