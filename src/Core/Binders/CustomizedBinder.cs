namespace Drossmere.Core;

/// <summary>Binds any properties of anything.</summary>
public sealed class CustomizedBinder : Binder
{
    public required object? Target { get; init; }

    public IReadOnlyList<Config> Configs { get; init; } = [];

    protected override void CreateBindings()
    {
        if (Target == null)
        {
            Log.Error($"target is null ({this})");
            return;
        }

        foreach (var config in Configs)
        {
            Bind(config.Path, config.TargetPath, Target, converterName: config.ConverterName);
        }
    }

    public sealed record Config(string Path, string TargetPath, string ConverterName = "");
}
