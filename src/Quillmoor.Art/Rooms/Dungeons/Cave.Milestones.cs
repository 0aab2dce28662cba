using System.Numerics;
using Quillmoor.Art.Rooms.Dungeons.Lairs;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

internal partial class Cave
{
    public override void Milestone(RoomKit room)
    {
        if (Variant == Variant.Road) Casks(room);
        else if (Variant == Variant.Pools) Boot(room);
        else Stairs(room);
    }

    /// <summary>The last that the inn ever put down here.</summary>
    private static void Casks(RoomKit room)
    {
        const float Size = 1.3f, Apart = 1.24f;
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3 - row; i++)
                room.Cask((i - (2 - row) / 2f) * Apart, row * 1.04f, -row * .12f, Size, (i + row) % 3 == 0 ? Palette.Coral : Palette.Leaf);
        room.Mouse(V(.9f, 2.15f, .3f), 1.2f);
        room.Mouse(V(-1.65f, 0, 1), 1.4f, hasCheese: true);
        room.Candle(V(-.75f, 2.18f, .35f), .4f);
        room.Fill(0, 2.4f, 2, Palette.Lamp, .8f, 1.2f);
    }

    /// <summary>Somebody large got wet feet, and something has moved in.</summary>
    private void Boot(RoomKit room)
    {
        const uint Leather = 0xA8604C;
        room.Ball(V(.35f, .55f, .35f), V(1.45f, .68f, .85f), Palette.Dark(Leather, .15f), 16, 9, top: Palette.Light(Leather, .2f));
        room.Turned(V(-.55f, .4f, 0), [new(.95f, 0), new(.82f, 1), new(.88f, 2), new(1.08f, 2.15f), new(1.1f, 2.4f), new(.8f, 2.42f)], Leather, 16,
            Palette.Light(Leather, .25f));
        room.Turned(V(-.55f, .4f, 0), [new(.8f, 2.42f), new(.76f, 2.1f), new(0, 2.1f)], Palette.Dark(Leather, .45f), 16);
        room.Box(V(.15f, .1f, .3f), V(3.1f, .22f, 1.7f), Palette.Walnut, .08f);
        using (room.Shining(.95f))
        {
            for (int i = 0; i < 4; i++)
                foreach (int side in Sides) room.Stroke(V(-.55f - side * .3f, 1.3f + i * .32f, .92f), side * .6f, .22f, .09f, Palette.Paper);
            room.Blob(V(.95f, .6f, 1.15f), .55f, .5f, Palette.Lamp, 10);
            foreach (int side in Sides) room.Stroke(V(.95f - (side > 0 ? 0 : .25f), .6f - (side > 0 ? .25f : 0), 1.18f), side > 0 ? 0 : .5f,
                side > 0 ? .5f : 0, .06f,
                Palette.Walnut);
        }

        room.Toadstool(V(-.75f, 2.5f, -.1f), 1.35f, Mood.Accent, .12f);
        room.Toadstool(V(-.15f, 2.6f, .25f), .85f, Palette.Rose, -.3f);
        using (room.Alive(V(-.45f, 2.48f, .4f), Movement.Peek(.8f, 3, .4f))) room.Mouse(V(-.45f, 2.48f, .4f), 1.15f);
        room.Toadstool(V(1.75f, 0, .7f), .9f, Palette.Rose, -.15f);
        room.Fill(0, 2, 2, Palette.Lamp, .8f, 1.2f);
    }

    private void Stairs(RoomKit room)
    {
        using (room.Shining()) Parlor.Web(room, V(0, 2.6f, Behind + .1f), 1.9f);
        for (int i = 0; i < 7; i++)
            room.Box(V(0, .14f + i * .27f, .95f - i * .24f), V(2.9f - i * .14f, .28f, .5f), Rock, .05f, Palette.Light(Rock, .4f));
        foreach (int side in Sides)
        {
            room.Dripstone(V(side * 1.95f, 0, .3f), -3.2f, .6f, Rock);
            room.Dripstone(V(side * 1.6f, 0, .9f), -1.5f, .42f, Rock);
            room.Spider(V(side * .9f, 2.35f + side * .25f, .3f), 3, 1.1f);
            for (int i = 0; i < 3; i++) room.Candle(V(side * (1.3f - i * .06f), .28f + i * .54f, .95f - i * .48f), .35f);
        }

        room.Fill(0, 2.2f, 1.6f, Depth, .9f, 1.2f);
    }
}
