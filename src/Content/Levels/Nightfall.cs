namespace Drossmere.Content.Levels;

/// <summary>Lets an evening pass in a few seconds. It stays night until somebody sets another light.</summary>
internal sealed class Nightfall : Component
{
    private const float Seconds = 3.5f;
    private const float From = 17;
    private const float To = 21;

    private double start;

    public required Func<float, Daylight> LightAt { get; init; }

    protected override void OnStarted() => start = Clock.GameTime;

    protected override void OnUpdate()
    {
        var share = (float)Math.Min((Clock.GameTime - start) / Seconds, 1);
        App.Current.Get<RenderWorld>().Light = LightAt(float.Lerp(From, To, share));
        Enabled = share < 1;
    }
}
