namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>A cave whose owner keeps his things along the way to him.</summary>
internal abstract class Den(ThemeColors colors) : Cave(colors)
{
    public override void Wing(RoomKit room, int side, int place)
    {
        if ((place + side) % 3 == 0) base.Wing(room, side, place);
        else Hoard(room, side, place);
    }

    protected abstract void Hoard(RoomKit room, int side, int place);
}
