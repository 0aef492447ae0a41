/*
 * Keeps the colliders and bodies that are switched on; both enter through Add when enabled and
 * leave through Remove when disabled. Ray and Within search the colliders at the moment they are
 * called. Step runs in the fixed-step phase: it moves the bodies, compares each watcher with the
 * colliders of the tags it watches, then tells the listeners what changed. Contacts are one-sided,
 * since only the watcher's Touching set remembers them.
 */
using System.Numerics;

namespace Drossmere.Engine.Physics;

/// <summary>What a ray meets, and how far away.</summary>
public readonly record struct RayHit(Collider Collider, float Distance, Vector3 Point);

/// <summary>Finds colliders by ray and by ball, tells who touches whom and moves the bodies, in fixed steps.</summary>
public sealed class PhysicsWorld
{
    private readonly HashSet<Collider> colliders = [];
    /// <summary>
    /// Keyed by KnownTag, not by the object's present tag. A set stays when it runs empty.
    /// </summary>
    private readonly Dictionary<string, HashSet<Collider>> tagged = [];
    private readonly HashSet<Collider> watchers = [];
    private readonly HashSet<Body> bodies = [];
    private readonly List<(Collider Watcher, Collider Other)> changes = [];

    public PhysicsWorld() => App.Current.Every(FramePhase.FixedStep, Step);

    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>Everything along a ray, nearest first; only objects on a layer of the mask count.</summary>
    public List<RayHit> Ray(Vector3 origin, Vector3 direction, int layers = -1)
    {
        // Hit reckons with a direction of length one, and only then is its result a distance in
        // the scene. An origin inside a collider gives 0.
        direction = Vector3.Normalize(direction);
        var hits = new List<RayHit>();
        foreach (var collider in colliders)
        {
            if (IsOn(collider, layers) && collider.Hit(origin, direction) is { } distance)
            {
                hits.Add(new RayHit(collider, distance, origin + (direction * distance)));
            }
        }

        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return hits;
    }

    /// <summary>Every collider that a ball touches.</summary>
    public List<Collider> Within(Vector3 centre, float radius, int layers = -1) =>
        [.. colliders.Where(collider => IsOn(collider, layers) && Vector3.DistanceSquared(collider.Nearest(centre), centre) <= radius * radius)];

    internal void Add(Collider collider)
    {
        colliders.Add(collider);
        // Noted so that Remove finds the same set even if the object's tag changes meanwhile; a
        // new tag counts only after the collider is switched on again.
        collider.KnownTag = collider.Object.Tag;
        if (!tagged.TryGetValue(collider.KnownTag, out var alike))
        {
            tagged[collider.KnownTag] = alike = [];
        }

        alike.Add(collider);
        if (collider.Watches.Length > 0)
        {
            watchers.Add(collider);
        }
    }

    internal void Remove(Collider collider)
    {
        colliders.Remove(collider);
        tagged[collider.KnownTag].Remove(collider);
        watchers.Remove(collider);
        // Copied first, because End calls listeners, which may change the watchers.
        foreach (var watcher in watchers.Where(watcher => watcher.Touching.Contains(collider)).ToArray())
        {
            End(watcher, collider);
        }

        // Its own contacts are forgotten without OnContactEnded; only other watchers hear of the
        // parting.
        collider.Touching.Clear();
    }

    internal void Add(Body body) => bodies.Add(body);

    internal void Remove(Body body) => bodies.Remove(body);

    /// <summary>
    /// The shift binds before the &amp;: layer 3 asks for bit 8, and a mask of -1 has every bit
    /// set.
    /// </summary>
    private static bool IsOn(Collider collider, int layers) => (layers & 1 << collider.Object.Layer) != 0;

    private static void Begin(Collider watcher, Collider other)
    {
        // Entered before the telling, so if a listener switches the other collider off, Remove
        // finds the contact and ends it.
        watcher.Touching.Add(other);
        foreach (var listener in watcher.Object.GetAll<IContactListener>().ToArray())
        {
            Guard.Run(listener, () => listener.OnContactBegan(other));
        }
    }

    private static void End(Collider watcher, Collider other)
    {
        // Taken out first, so that a Remove set off by a listener does not end the same contact
        // again.
        watcher.Touching.Remove(other);
        foreach (var listener in watcher.Object.GetAll<IContactListener>().ToArray())
        {
            Guard.Run(listener, () => listener.OnContactEnded(other));
        }
    }

    private void Step()
    {
        foreach (var body in bodies)
        {
            body.Step(Gravity);
        }

        changes.Clear();
        foreach (var watcher in watchers)
        {
            foreach (var tag in watcher.Watches)
            {
                if (tagged.TryGetValue(tag, out var others))
                {
                    Compare(watcher, others);
                }
            }
        }

        // Told afterwards, since a listener may switch colliders off or make new ones.
        foreach (var (watcher, other) in changes)
        {
            // An earlier listener in this loop may have switched either one off, and Remove has
            // then settled their contact.
            if (!colliders.Contains(watcher) || !colliders.Contains(other))
            {
                continue;
            }

            if (watcher.Touching.Contains(other))
            {
                End(watcher, other);
            }
            else
            {
                Begin(watcher, other);
            }
        }
    }

    private void Compare(Collider watcher, HashSet<Collider> others)
    {
        foreach (var other in others)
        {
            // Only a difference counts: remembered but no longer overlapping is an end,
            // overlapping but not remembered a beginning.
            if (!ReferenceEquals(other.Object, watcher.Object) && watcher.Touching.Contains(other) != watcher.Overlaps(other))
            {
                changes.Add((watcher, other));
            }
        }
    }
}
