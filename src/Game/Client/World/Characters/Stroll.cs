namespace Drossmere.Game.Client.World.Characters;

/// <summary>Lets somebody who has nothing to do go somewhere in his house now and then.</summary>
internal sealed class Stroll(CharacterEntity person)
{
    private const float Pause = 2;

    /// <summary>Each waits a little longer than the one before him: those who set out together would walk in each other.</summary>
    private const float Delay = 0.5f;

    private float timer;

    public void Update(float seconds)
    {
        if (person.LockAction || !person.IsFree)
        {
            return;
        }

        timer = person.HasPath ? 0 : timer + seconds;
        if (timer > Pause && timer > Pause + (Delay * (CharacterEntityController.Instance?.characters.IndexOf(person) ?? 0)))
        {
            Go();
        }
    }

    public void Go()
    {
        timer = 0;
        if (person.buildingManager.Alive() is { } building)
        {
            person.WalkTo(building.FindPathRandomPos(ignoreAdvance: false));
        }
    }
}
