using Drossmere.Content.Rooms;

namespace Drossmere.Game.Tests.Content;

public sealed class RoomTests
{
    [Fact]
    public void FurnitureStaysBetweenTheWallsAtEveryLook()
    {
        foreach (var room in RoomModels.All)
        {
            // A parasol may look over the edge of a deck.
            var reach = (RoomKit.Width / 2) + (room.IsOpen ? 0.15f : 0.05f);
            for (var look = 1; look <= 3; look++)
            {
                var (low, high) = room.Furniture(look).Bounds;
                Assert.True(low.X >= -reach && high.X <= reach && low.Z >= -RoomKit.Depth && high.Z <= RoomKit.Depth / 2, $"{room.Id} at look {look} reaches from {low} to {high}");
            }
        }
    }
}
