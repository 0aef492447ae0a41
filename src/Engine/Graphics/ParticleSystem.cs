using System.Numerics;
using Drossmere.Engine.Graphics.Baking;

namespace Drossmere.Engine.Graphics;

/// <summary>
/// Small things that are thrown out, fly, and are gone: dust, sparks, coins, smoke. They are worked out only when
/// somebody looks, so that an effect costs a game without a window next to nothing.
/// </summary>
public sealed class ParticleSystem : Drawable
{
    /// <summary>Its own dice, no two alike: how many effects there are must not change how a game goes.</summary>
    private readonly Random chance = new(App.Current.Get<RenderWorld>().NumberOfEffects++);

    private readonly List<Particle> particles = [];
    // Chimneys smoke for days: a float would then be too coarse for the seconds of a frame.
    private double time;
    private double end = double.NegativeInfinity;
    private int thrown;
    private bool isPaused;
    private float firstSpeed;

    /// <summary>The last particle is gone.</summary>
    public event Action? Ended;

    /// <summary>What flies; each particle takes one of them. Soft ones turn to the viewer.</summary>
    public required IReadOnlyList<Prop> Props { get; init; }

    /// <summary>Each particle takes one of these for the parts that have a colour of their own.</summary>
    public IReadOnlyList<Colour> Colours { get; init; } = [Colour.White];

    public bool PlaysOnEnable { get; init; } = true;

    /// <summary>Particles thrown at the start.</summary>
    public int Count { get; init; }

    /// <summary>Particles thrown in each second after it.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds for which it throws; endless by default, if it has a <see cref="Rate"/>.</summary>
    public float Duration { get; init; } = float.PositiveInfinity;

    /// <summary>Shortest and longest life of a particle in seconds.</summary>
    public Vector2 Life { get; init; } = new(0.7f, 1);

    /// <summary>Half the width, height and depth of the box in which they begin.</summary>
    public Vector3 From { get; init; }

    /// <summary>How fast they fly away to all sides.</summary>
    public float Burst { get; init; } = 1;

    /// <summary>How fast they all fly in one direction besides.</summary>
    public Vector3 Push { get; init; } = Vector3.UnitY;

    /// <summary>How fast they gain speed downwards; below 0 they float up, like smoke.</summary>
    public float Fall { get; init; } = 3;

    /// <summary>Size at the start and at the end of a life. Solid ones shrink to nothing in any case.</summary>
    public Vector2 Size { get; init; } = Vector2.One;

    /// <summary>For which part of its life a soft one fades; the whole of it by default, like smoke.</summary>
    public float Fading { get; init; } = 1;

    /// <summary>Turns a second.</summary>
    public float Spin { get; init; } = 1;

    /// <summary>Whether those that fly follow the object, or stay where they were thrown.</summary>
    public bool FollowsObject { get; init; }

    /// <summary>How fast its time runs; 0 holds everything in the air. Switched off, it goes back to its first speed: whoever takes it from a pool later wants no effect that stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it throws, or something thrown is still to be seen.</summary>
    public bool IsPlaying => time < (Rate > 0 ? end : Math.Min(end, 0)) + Life.Y;

    /// <summary>Particles that should have been thrown by now.</summary>
    private int Due => Count + (int)(Math.Min(time, end) * Rate);

    /// <summary>Starts anew, or goes on after a pause.</summary>
    public void Play() => ForAll(static system => system.Begin());

    /// <summary>Throws no more; what flies goes on.</summary>
    public void Stop() => ForAll(static system => system.end = Math.Min(system.end, system.time));

    public void Pause() => ForAll(static system => system.isPaused = system.IsPlaying);

    /// <summary>Takes away what flies; it goes on throwing if it was.</summary>
    public void Clear() => ForAll(static system =>
    {
        system.particles.Clear();
        if (system.IsPlaying && system.Rate > 0 && system.time < system.end)
        {
            system.thrown = system.Due;
        }
        else
        {
            system.end = double.NegativeInfinity;
        }
    });

    public override void Collect(DrawList list)
    {
        Throw();
        if (particles.Count == 0)
        {
            return;
        }

        var lamps = App.Current.Get<LampField>().LightAt(Object.Position);
        var space = FollowsObject ? Object.World : Matrix4x4.Identity;
        foreach (var particle in particles)
        {
            var seconds = (float)(time - particle.Birth);
            var age = seconds / particle.Life;
            var model = particle.Prop.Model;
            var isSolid = model.Blend == Blend.Solid;
            var size = float.Lerp(Size.X, Size.Y, age) * particle.Size * (isSolid ? MathF.Min(1, age * 8) * MathF.Sqrt(1 - age) : 1);
            var place = particle.Place + (particle.Speed * seconds) - new Vector3(0, Fall * seconds * seconds / 2, 0);
            var turn = isSolid ? Matrix4x4.CreateFromAxisAngle(particle.Axis, seconds * Spin * MathF.Tau) : list.Facing;
            var colour = isSolid ? particle.Colour : particle.Colour.WithAlpha(particle.Colour.A * MathF.Min(1, age * 8) * MathF.Min(1, (1 - age) / Fading));
            list.Add(model, Matrix4x4.CreateScale(size) * turn * Matrix4x4.CreateTranslation(place) * space, new Tint(colour, colour, isSolid ? lamps : 0));
        }
    }

    protected internal override void OnCreated() => firstSpeed = Speed;

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Speed = firstSpeed;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysOnEnable)
        {
            isPaused = false;
            Begin();
        }
    }

    protected internal override void OnUpdate()
    {
        if (isPaused || !IsPlaying)
        {
            return;
        }

        time += Clock.FrameTime * Speed;
        if (!IsPlaying)
        {
            Ended?.Invoke();
        }
    }

    /// <summary>Throws all that became due since somebody last looked, and forgets those whose life is over.</summary>
    private void Throw()
    {
        for (var i = particles.Count - 1; i >= 0; i--)
        {
            if (time >= particles[i].Birth + particles[i].Life)
            {
                particles[i] = particles[^1];
                particles.RemoveAt(particles.Count - 1);
            }
        }

        for (; IsPlaying && thrown < Due; thrown++)
        {
            var birth = thrown < Count ? 0 : (thrown - Count) / (double)Rate;
            if (time < birth + Life.X)
            {
                particles.Add(Make(birth));
            }
        }
    }

    private Particle Make(double birth)
    {
        var place = From * new Vector3(Any(), Any(), Any());
        var way = new Vector3(Any(), Any(), Any());
        var speed = ((way / MathF.Max(0.1f, way.Length()) * Burst) + Push) * float.Lerp(0.6f, 1, chance.NextSingle());
        var scale = 1f;
        if (!FollowsObject)
        {
            var world = Object.World;
            (place, speed, scale) = (Vector3.Transform(place, world), Vector3.TransformNormal(speed, world), world.GetScale());
        }

        return new Particle(
            Props[chance.Next(Props.Count)],
            Colours[chance.Next(Colours.Count)],
            place,
            speed,
            Vector3.Normalize(new Vector3(Any(), Any(), 0.3f)),
            float.Lerp(0.7f, 1, chance.NextSingle()) * scale,
            birth,
            float.Lerp(Life.X, Life.Y, chance.NextSingle()));
    }

    private float Any() => (chance.NextSingle() * 2) - 1;

    private void Begin()
    {
        if (!isPaused)
        {
            (time, thrown, end) = (0, 0, Duration);
            particles.Clear();
        }

        isPaused = false;
    }

    /// <summary>Does something to all effects that hang together.</summary>
    private void ForAll(Action<ParticleSystem> action)
    {
        foreach (var system in Object.GetAllBelow<ParticleSystem>(includeInactive: true))
        {
            action(system);
        }
    }

    private readonly record struct Particle(Prop Prop, Colour Colour, Vector3 Place, Vector3 Speed, Vector3 Axis, float Size, double Birth, float Life);
}
