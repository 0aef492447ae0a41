using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Drossmere.Engine;

/// <summary>Something that can be destroyed. From then on it equals null, also for those who still hold it.</summary>
public abstract class Mortal
{
    public bool IsDestroyed { get; internal set; }

    public static bool operator ==(Mortal? left, Mortal? right) => ReferenceEquals(Living(left), Living(right));

    public static bool operator !=(Mortal? left, Mortal? right) => !(left == right);

    public override bool Equals(object? obj) => ReferenceEquals(this, obj);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    private static Mortal? Living(Mortal? mortal) => mortal is { IsDestroyed: false } ? mortal : null;
}

/// <summary>Lets the question mark operators see what <see cref="Mortal"/> promises.</summary>
public static class MortalExtensions
{
    /// <summary>The object itself, or null once it is destroyed: <c>target.Alive()?.Object</c>.</summary>
    public static T? Alive<T>(this T? mortal) where T : Mortal => mortal is { IsDestroyed: false } ? mortal : null;

    public static bool IsAlive([NotNullWhen(true)] this Mortal? mortal) => mortal is { IsDestroyed: false };
}
