using System.Numerics;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Characters;

namespace Drossmere.Game.Client.World.PickUps;

/// <summary>Lets mushrooms grow around the house.</summary>
public sealed class CreateMushRoom : PickUpSpawner<MushRoom>
{
    private readonly AutoCollect autoCollect = new();
    private bool isLastWork;

    public static CreateMushRoom? Instance => App.Current.Scenes.Single<CreateMushRoom>();

    public required Template goldMushroom { get; init; }

    public required Template normalMushroom { get; init; }

    /// <summary>Up to which number of 0 to 99 it is a normal one.</summary>
    public int selectMushroom { get; init; } = 70;

    public IReadOnlyList<MushRoom> Mushrooms => Instances;

    public void ReleaseAllMushRoom() => ReleaseAll();

    protected override void OnUpdate()
    {
        autoCollect.Update(Mushrooms);
        var wasLastWork = isLastWork;
        isLastWork = BagManager.Instance.IsLastWork;
        if (isLastWork && !wasLastWork)
        {
            // The player has nothing left to buy, and a golden one to pick while he waits.
            Waited = createTime;
        }

        base.OnUpdate();
    }

    protected override MushRoom Make(Vector3 place)
    {
        var mushroom = (Dice.Next(100) > selectMushroom || isLastWork ? goldMushroom : normalMushroom).MakeAt(place, parent: Object).Get<MushRoom>()!;
        mushroom.owner = this;
        return mushroom;
    }
}
