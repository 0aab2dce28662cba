/*
 * Dims the kit's shade, adds a warm lamp, then lays a row of randomly tilted stones.
 */
namespace Quillmoor.Art.Rooms.Outside;

/// <summary>The edge of the ground above a level that lies in it.</summary>
internal static class TopFrame
{
    public static void Build(RoomKit room)
    {
        room.Shade = new(.62f, .55f, .68f);
        room.Lamp(0, -2, 3, 0xFFC890, 1.4f);
        // Seventeen stones, .88 apart, run from x -7.04 to 7.04.
        for (int i = 0; i < 17; i++)
        {
            float x = (i - 8) * .88f, size = room.Chance.Roll(.8f, 1.05f);
            using (room.At(new(x, .2f + room.Chance.Roll(-.08f, .08f), .25f), new(0, room.Chance.Roll(-.3f, .3f), room.Chance.Roll(-.3f, .3f))))
                room.Box(default, new Vector3(1, .72f, .8f) * size, 0x7E6078, .16f, 0xAA8494);
        }
    }
}
