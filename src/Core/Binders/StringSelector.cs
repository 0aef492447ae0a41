/*
 * Turns a bound word into the objects to show: the first Config with that Value supplies its
 * Targets, and an unmatched word gives an empty list.
 */
namespace Drossmere.Core;

/// <summary>Shows the objects that belong to a word.</summary>
public sealed class StringSelector : Binder
{
    private ObjectSwitch? objects;

    public required string Path { get; init; }

    public IReadOnlyList<Config> Configs { get; init; } = [];

    public string? StringValue
    {
        set => objects!.Show(Configs.FirstOrDefault(config => config.Value == value)?.Targets ?? []);
    }

    protected override void CreateBindings()
    {
        // Built before Bind, since the StringValue setter relies on it being there.
        objects = new ObjectSwitch(Configs.SelectMany(static config => config.Targets));
        Bind(Path, nameof(StringValue));
    }

    public sealed record Config(string? Value, params IReadOnlyList<SceneObject> Targets);
}
