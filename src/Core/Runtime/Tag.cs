namespace Drossmere.Core;

/// <summary>The tags by which actors tell what they touch.</summary>
public static class Tag
{
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string Environment = "Environment";
    public const string Block = "Block";
    public const string Ground = "Ground";
    public const string GPE = "GPE";
    public const string Wall = "Wall";
    public const string Robot = "Robot";
    public const string Weapon = "Weapon";
    public const string Floor = "Floor";

    /// <summary>A thing of the world that takes taps.</summary>
    public const string HandlePointer = "HandlePointer";

    /// <summary>Whether the component's object carries one of the tags.</summary>
    public static bool CheckTag(Component component, params ReadOnlySpan<string> tags) => tags.Contains(component.Object.Tag);
}
