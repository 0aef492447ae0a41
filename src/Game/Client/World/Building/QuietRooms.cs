using Drossmere.Engine.Interface;
using Drossmere.Game.Client.Screens.Floors;
using Drossmere.Game.Client.Shell;
using Drossmere.Game.Client.World.Scene;

namespace Drossmere.Game.Client.World.Building;

/// <summary>
/// Rooms at which nothing can be done take no taps, so that what lies in them can be reached. When nothing does, this answers
/// in their place; it belongs to the scene's camera, which is asked last. The card of another room goes then, as boxes go by a tap beside.
/// </summary>
public sealed class QuietRooms : Component, IPointerClickHandler
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (!ScreenManagerEx.Instance.AllClose() || FloorEntityManagerController.Instance is not { } house)
        {
            return;
        }

        ViewModelManager.Model<FloorViewModel>().ShowFloorInfo(false);
        var (start, direction) = SceneCameraController.Instance.sceneCamera.RayThrough(pointer.Position);
        house.managers.SelectMany(static building => building.floorEntitys)
            .Select(floor => (Floor: floor, Distance: floor.selectCollider?.Hit(start, direction)))
            .Where(static hit => hit.Distance != null)
            .OrderBy(static hit => hit.Distance)
            .FirstOrDefault().Floor?.floorModel?.Explain();
    }
}
