/*
 * Builds the hits that fighters send at each other and the particle effects that go with them.
 * AddTo turns each entry of the table into a resource: an inactive object whose DamageEntity
 * carries the speed and the effect for the landing. A Burst serves both ends of a shot, with
 * Landing where it strikes and At for the muzzle. Landings, Confetti, Rings and Spray go through
 * Ending, which adds a sound and the pool; Shell does neither. Static fields are initialised from
 * top to bottom, so props and colours must stay above the bursts that take them, and the bursts
 * above the table.
 */
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Sounds;
using Drossmere.Engine.Graphics.Baking;
using Drossmere.Game.Client.Battle;
using Drossmere.Game.Presentation.Effects;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Battle;

/// <summary>
/// What flies from one side to the other, as "Battle/Skill/" and its name, and what is seen where it lands. A hit is inactive until
/// it is sent off.
/// </summary>
internal static class Hits
{
    private static readonly Prop Feather = new("Battle feather", () => Ball(0.02f, 0.006f, 0.06f, Paint.White, 6).Shining(0.25f));
    /// <summary>
    /// Its colour is part of the shape, without InFirstTint as on Drop or Note. Rattle mixes both
    /// sorts in one burst.
    /// </summary>
    private static readonly Prop Spark = new("Battle spark", () => Board(0.014f, Paint.Lamplight, Outline.Star(5, 0.05f, 0.022f)).Shining(0.8f));
    /// <summary>
    /// Modelled in white and marked InFirstTint, because the colours come separately, from the list
    /// that a Burst gives its particles.
    /// </summary>
    private static readonly Prop Drop = new("Drop", () => Ball(0.026f, 0.034f, 0.026f, Paint.White, 6).Shining(0.2f).InFirstTint());
    private static readonly Prop Blob = new("Blob", () => Ball(0.1f, Paint.White, 8).Shining(0.15f).InFirstTint());
    /// <summary>
    /// A head, a stem and a flag. The flag starts at (0.022, 0.09), exactly where the stem ends, so
    /// the two rods must be moved together.
    /// </summary>
    private static readonly Prop Note = new("Note", () => Group(
        Ball(0.026f, 0.02f, 0.012f, Paint.White, 7), Rod(new(0.022f, 0, 0), new(0.022f, 0.09f, 0), 0.006f, Paint.White), Rod(new(0.022f, 0.09f, 0), new(0.055f, 0.06f, 0), 0.008f, Paint.White)).Shining(0.5f).InFirstTint());

    /// <summary>
    /// Lies 0.03 above its own origin, so that it does not share a plane with flat ground at that
    /// height.
    /// </summary>
    private static readonly Prop Wave = new("Wave ring", () => Ring(0.3f, 0.022f, Paint.White).At(0, 0.03f, 0).Shining(0.6f).InFirstTint());
    private static readonly Prop Bit = new("Bit", () => Cushion(0.1f, 0.08f, 0.04f, Paint.White).Shining(0.15f).InFirstTint());

    private static readonly Prop Scrap = new("Confetti", () => Box(0.045f, 0.006f, 0.07f, Paint.White).Shining(0.3f).InFirstTint());

    private static readonly Colour[] Wet = [Paint.Water, Paint.Water.Lighter(0.4f), Paint.White];
    /// <summary>
    /// NightWeapon also picks the colours of its three rings from here by index, so a shorter array
    /// can put that index out of range.
    /// </summary>
    private static readonly Colour[] Tuneful = [Paint.Gold, Paint.Pink, Paint.Teal, 0xB79AE0];

    /// <summary>Soft things have met somebody.</summary>
    public static readonly Burst Whack = new("Whack", [Feather, Feather, Spark], [Paint.White], 9, "Dao");

    public static readonly Burst Splash = new("Splash", [Drop], Wet, 14, "Splash");
    /// <summary>
    /// The count is for the landing. At halves it as a whole number, so 7 notes where it lands
    /// become 3 at the muzzle.
    /// </summary>
    public static readonly Burst Melody = new("Melody", [Note], Tuneful, 7, "Chime");
    public static readonly Burst Gleam = new("Gleam", [Spark], [Paint.White], 12, "Chime");
    public static readonly Burst Rattle = new("Rattle", [Spark, Note], [Paint.Red, Paint.Gold], 8, "AlarmClock");

    /// <summary>By name: what flies, how fast, what is seen where it lands.</summary>
    private static readonly Dictionary<string, (Func<Shape>? Thing, float Speed, Burst Landing)> All = new()
    {
        [Config.NoWeaponHit] = (null, 12, Whack),
        ["Clock"] = (() => Crowd.AlarmClock().Scale(1.25f), 6, Rattle),
        ["SprayBottle"] = (() => Each(5, i => Ball(0.035f + (i % 3 * 0.012f), Paint.Water.Lighter(0.3f), 7).At(MathF.Sin(i * 2.4f) * 0.05f, MathF.Cos(i * 2.4f) * 0.05f, i * 0.045f).Shining(0.2f)), 8, Splash),
        ["PostWeapon"] = (() => [Cushion(0.14f, 0.09f, 0.18f, 0xF2CE5B, 0.02f), Cushion(0.142f, 0.03f, 0.182f, Paint.Leaf, 0.012f)], 6, Splash),
        ["ForestWeapon"] = (() => [Rod(new(0, 0, -0.22f), new(0, 0, 0.1f), 0.01f, Paint.Water.Lighter(0.2f), 0.034f).Shining(0.3f), Ball(0.045f, Paint.White, 8).At(0, 0, 0.1f).Shining(0.3f)], 10, Splash),
        ["NightWeapon"] = (() => Each(3, i => Ring(0.06f + (i * 0.03f), 0.016f, Tuneful[i]).Tip(90).At(0, 0, 0.06f - (i * 0.09f)).Shining(0.5f)), 8, Melody),
        ["StarWeapon"] = (() => [Board(0.03f, 0xFFF3C0, Outline.Star(5, 0.1f, 0.045f)).Shining(1), Rod(new(0, 0, -0.4f), new(0, 0, 0), 0.004f, 0xFFE9A0, 0.04f).Shining(0.9f)], 10, Gleam),
    };

    /// <summary>
    /// The name in the table becomes the end of the key, so "Clock" is found as
    /// "Battle/Skill/Clock". A new weapon needs only a new entry.
    /// </summary>
    public static void AddTo(Resources resources)
    {
        foreach (var (name, (thing, speed, landing)) in All)
        {
            // Made once per name, outside the factory below, so that all hits of that name share
            // one prop. Config.NoWeaponHit has no thing and therefore no prop.
            var prop = thing == null ? null : new Prop($"Flying {name}", () => Group(thing()));
            resources.Add($"Battle/Skill/{name}", () =>
            {
                // Only speed and landing differ between the entries; reach and duration are the
                // same for all. OnAll, by contrast, sets a range of 10 and RangeType.Multi, and
                // gives no speed.
                var hit = new SceneObject(name) { Active = false }.Has(new DamageEntity { moveSpeed = speed, range = 1, duration = 0.3f, hitEffect = landing.Landing });
                // Without a prop the hit gets no renderer: it still carries its damage and its
                // landing, but nothing is drawn on the way.
                return prop == null ? hit : hit.Has(new PropRenderer { Prop = prop });
            });
        }
    }

    /// <summary>A boss's hit, which reaches everybody.</summary>
    public static Template OnAll(Template effect) => new($"{effect.Name} on all", () =>
        new SceneObject(effect.Name) { Active = false }.Has(new DamageEntity { rangeType = RangeType.Multi, range = 10, duration = 0.3f, hitEffect = effect }));

    /// <summary>For whoever has won.</summary>
    public static readonly Template Confetti = Ending("Confetti", () => new ParticleSystem
    {
        Props = [Scrap],
        Colours = [Paint.Gold, Paint.Pink, Paint.Teal, Paint.White, Paint.Leaf],
        Count = 46,
        From = new(0.3f, 0.1f, 0.3f),
        Burst = 1.5f,
        Push = new(0, 4.2f, 0),
        Fall = 4,
        Life = new(1.6f, 2.4f),
        Size = new(1.3f),
        Spin = 1.6f,
    }, "Chime");

    /// <summary>Rings that run over the ground: something loud.</summary>
    public static Template Rings(string name, Colour colour) => Ending(name, () => new ParticleSystem
    {
        Props = [Wave],
        Colours = [colour, colour.Lighter(0.4f)],
        Count = 1,
        Rate = 5,
        Duration = 0.7f,
        Burst = 0,
        Push = default,
        Fall = 0,
        Life = new(0.8f),
        Size = new(0.4f, 17),
        Spin = 0,
    }, "Drum");

    /// <summary>Water or snow that rolls over everybody.</summary>
    public static Template Spray(string name, params Colour[] colours) => Ending(name, () => new ParticleSystem
    {
        Props = [Blob],
        Colours = colours,
        Count = 80,
        From = new(1, 0.1f, 0.4f),
        Burst = 2.2f,
        Push = new(0, 2.6f, 3.6f),
        Fall = 5,
        Life = new(0.9f, 1.3f),
        Size = new(1.6f, 1),
    }, "Splash");

    /// <summary>What goes round a boss whom nothing can harm now.</summary>
    public static Template Shell(string name, params Colour[] colours) => new(name, () => new SceneObject(name).Has(new ParticleSystem
    {
        Props = [Bit],
        Colours = colours,
        Count = 16,
        Rate = 26,
        From = new(0.36f, 0.06f, 0.36f),
        Burst = 0.1f,
        Push = new(0, 0.9f, 0),
        Fall = 0,
        Life = new(0.7f, 0.9f),
        Spin = 0.6f,
        FollowsObject = true,
    }));

    /// <summary>An effect that goes back to its pool by itself.</summary>
    private static Template Ending(string name, Func<ParticleSystem> particles, string sound) => new(name, () => ParticlePool.Passing(name, particles()).Sounds(sound, 0.3f));

    /// <summary>Small things that fly apart, where a hit lands or at the weapon that sends it.</summary>
    internal sealed class Burst(string name, Prop[] props, Colour[] colours, int count, string sound)
    {
        /// <summary>
        /// Created once with the Burst, so every hit that names this burst refers to the same
        /// template. The particles are made inside the function, a new system for each run.
        /// </summary>
        public Template Landing { get; } = Ending(name, () => Particles(props, colours, count), sound);

        /// <summary>Hidden until the weapon is used.</summary>
        public SceneObject At(SceneObject muzzle) => new SceneObject(name, muzzle) { Active = false }.Has(Particles(props, colours, count / 2));

        /// <summary>
        /// Takes the count as a parameter because At asks for half of what Landing does. Each call
        /// returns a new system, but the arrays of props and colours are shared between them and
        /// must not be changed afterwards.
        /// </summary>
        private static ParticleSystem Particles(Prop[] props, Colour[] colours, int count) => new()
        {
            Props = props,
            Colours = colours,
            Count = count,
            From = new(0.06f),
            Burst = 1.4f,
            Push = new(0, 1.2f, 0),
            Fall = 2.6f,
            Life = new(0.5f, 0.85f),
            Size = new(1.9f),
        };
    }
}
