namespace Drossmere.Core;

/// <summary>Shows the objects whose own number, compared with the model's, passes a test.</summary>
public sealed class IntSelector : Binder
{
    private ObjectSwitch? objects;

    public enum TestFunction
    {
        Never = 0,
        Less = 1,
        LessEqual = 2,
        Greater = 3,
        GreaterEqual = 4,
        Equal = 5,
        NotEqual = 6,
        Always = 7,
    }

    public required string Path { get; init; }

    /// <summary>Less, for instance, shows the objects whose own number is less than the model's.</summary>
    public TestFunction Function { get; init; } = TestFunction.Equal;

    public IReadOnlyList<Config> Configs { get; init; } = [];

    public int IntValue
    {
        set => objects!.Show(Configs.Where(config => Passes(config.Value, value)).SelectMany(static config => config.Targets));
    }

    protected override void CreateBindings()
    {
        objects = new ObjectSwitch(Configs.SelectMany(static config => config.Targets));
        Bind(Path, nameof(IntValue));
    }

    private bool Passes(int own, int value) => Function switch
    {
        TestFunction.Never => false,
        TestFunction.Less => own < value,
        TestFunction.LessEqual => own <= value,
        TestFunction.Greater => own > value,
        TestFunction.GreaterEqual => own >= value,
        TestFunction.Equal => own == value,
        TestFunction.NotEqual => own != value,
        TestFunction.Always => true,
        _ => throw new InvalidOperationException($"Unsupported function {Function}"),
    };

    public sealed record Config(int Value, params IReadOnlyList<SceneObject> Targets);
}
