using Drossmere.Core;
using Drossmere.Game.Client.Shell;

namespace Drossmere.Game.Client.World.Characters;

/// <summary>With the boost for it people go for things by themselves: one a second, while somebody is idle.</summary>
internal sealed class AutoCollect
{
    private Timer timer = new(1);

    /// <summary>Moves on by a frame; now and then somebody goes for the first that nobody fetches yet.</summary>
    public void Update(IEnumerable<ErrandTarget> targets)
    {
        timer.Update();
        if (!timer.IsEnd)
        {
            return;
        }

        timer.Reset();
        if (PlayerCharacter.Instance.PlayerMsg.AdbuffState.AutoCollectDate > TimeUtility.Now && CharacterEntityController.Instance?.AllCharactersInTask() == false)
        {
            targets.FirstOrDefault(static target => !target.isClick)?.OnPointerClick();
        }
    }
}
