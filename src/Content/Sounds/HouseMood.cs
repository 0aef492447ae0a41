using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Presentation.Audio;

namespace Drossmere.Content.Sounds;

/// <summary>Lets the music know how much of a house is built.</summary>
internal sealed class HouseMood : Component
{
    private const double Pause = 5;

    public required IReadOnlyList<FloorEntity> Floors { get; init; }

    /// <summary>Levels of all its rooms once it is finished.</summary>
    public required int AllLevels { get; init; }

    protected override void OnStarted() => StartRoutine(Watch());

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            App.Current.Get<Mood>().House = Floors.Sum(static floor => Math.Max(0, floor.CurLevel)) / (float)AllLevels;
            yield return Wait.Seconds(Pause);
        }
    }
}
