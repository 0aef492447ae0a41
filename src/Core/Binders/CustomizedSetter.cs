namespace Drossmere.Core;

/// <summary>Gives anything the set of property values that belongs to a word.</summary>
public sealed class CustomizedSetter : Binder
{
    public required string Path { get; init; }

    public required object? Target { get; init; }

    public IReadOnlyList<StyleSetter> DefaultStyle { get; init; } = [];

    public IReadOnlyList<Config> Configs { get; init; } = [];

    public string? StringValue
    {
        set
        {
            foreach (var setter in Configs.FirstOrDefault(config => config.Value == value)?.Style ?? DefaultStyle)
            {
                setter.Apply(Target!);
            }
        }
    }

    protected override void CreateBindings()
    {
        if (Target == null)
        {
            Log.Error($"target is null ({this})");
            return;
        }

        Bind(Path, nameof(StringValue));
    }

    public sealed record Config(string Value, params IReadOnlyList<StyleSetter> Style);
}
