using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>What the floor below the inn has of the winter: a fan of ice.</summary>
internal sealed class IceFan : FrozenBrook
{
    public override void Landmark(RoomKit room)
    {
        Fan(room, 5.4f);
        room.Ball(V(0, 0, .2f), V(1.6f, .5f, .7f), Snow, 10, 5);
        room.Effect("Glitter", 0, 3, .8f, 1.6f);
    }
}
