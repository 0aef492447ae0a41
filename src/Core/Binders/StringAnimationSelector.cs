using Drossmere.Engine.Animation;

namespace Drossmere.Core;

/// <summary>Plays the animation that belongs to a word.</summary>
public sealed class StringAnimationSelector() : WidgetBinder<Animator>("Animator")
{
    private Config? current;
    private bool isShown;

    public required string Path { get; init; }

    public IReadOnlyList<Config> Configs { get; init; } = [];

    public string? StringValue
    {
        set
        {
            if (Configs.FirstOrDefault(config => config.Value == value) is not { } chosen)
            {
                return;
            }

            // The word that the view starts with is entered; later ones are gone over to at once.
            var animation = isShown ? chosen.LoopAnim : current is { ExitAnim.Length: > 0 } ? current.ExitAnim : chosen.EnterAnim;
            current = chosen;
            if (animation.Length > 0)
            {
                Widget!.Play(animation);
            }
        }
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        isShown = true;
    }

    protected override void CreateBindings(Animator widget) => Bind(Path, nameof(StringValue));

    public sealed record Config(string Value, string EnterAnim = "", string LoopAnim = "", string ExitAnim = "");
}
