using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>The fire mountain's highest hall: three eggs in a nest of gold, and one of them stirs.</summary>
internal sealed class DragonNest() : Peak(Variant.Lair)
{
    public override void Lair(RoomKit room)
    {
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                using (room.Shining(.85f))
                    room.Ribbon(V(side * (1.5f - i * .5f), 0, -.5f - i * .1f), u => Rib(side, u, 3.4f + i * .6f), 8, .42f, Palette.Sand, .08f,
                        Palette.Paper);
        room.Gold(default, 3.8f, 1.7f);
        foreach (int side in Sides) Egg(room, V(side * 1, .7f, .3f), .75f, side < 0 ? Palette.Sky : Palette.Rose);
        using (room.Alive(V(0, 1.3f, .2f), Movement.Wonder)) Egg(room, V(0, 1.3f, .2f), 1.1f, Palette.Teal);
        room.Fill(0, 3.4f, 2.2f, Palette.Butter, 1.2f, 1.3f);
    }

    public override void Clump(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Gold(default, 1, .45f);
        else base.Clump(room);
    }

    private static Vector2 Rib(int side, float u, float height) => new(side * (.75f * MathF.Sin(u * 2.9f) - .35f * u * u), height * u);

    private static void Egg(RoomKit room, Vector3 foot, float scale, uint spots)
    {
        using Scope scope = room.At(foot, default, scale);
        using LightScope light = room.Shining();
        room.Blob(V(0, .9f, .5f), 1.4f, 1.9f, Palette.Parch, 16);
        for (int i = 0; i < 5; i++) room.Oval(new(Around(i * 2.4f) * new Vector2(.38f, .55f) + new Vector2(0, .9f), .51f), .3f, .3f, spots, 7);
    }
}
