using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Where goblins dig for gold: a winding tower, a cart on a trestle, and the vault that it all goes to.</summary>
internal sealed class Mine(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0xB89478, 0x805C74, 0x7C68A0, 0xFFD090, Palette.Lamp), new(0x74B48C, 0x547C8C, 0x5084A8, 0xFFD8A0, 0x6FE0A8),
        new(0xC09884, 0x8C5880, 0x84689C, 0xFFD8A0, 0xFF8AA8), new(0xA88474, 0x745070, 0x785C98, 0xFFC868, Palette.Lamp),
    ];

    public override string Weather => "Fireflies";

    public override uint Water => 0x3FB8A8;

    public override void Landmark(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .75f);
        Vector3 hub = V(0, 4.4f, .2f);
        Trestle(room, 4.3f, .55f);
        using (room.Alive(hub, Movement.Turn(1)))
        using (room.Shining(.92f))
        {
            for (int i = 0; i < 8; i++)
                using (room.Tilted(hub, i * MathF.Tau / 8)) room.Stroke(default, 0, 1.3f, .12f, Palette.Sand);
            room.Hoop(hub + V(0, 0, .01f), 1.1f, .24f, Palette.Coral, 20);
            room.Blob(hub + V(0, 0, .03f), .45f, .45f, Palette.Brass, 9);
        }

        using (room.Alive(V(0, 1.6f, .4f), Movement.Bob(.45f, 1)))
        {
            room.Stroke(V(0, 2, .18f), 0, 2, .05f, Palette.Paper);
            room.Barrel(0, 1.1f, .3f, .8f);
            room.Ball(V(0, 1.95f, .3f), V(.32f, .22f, .32f), Palette.Lamp, 7, 4);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .8f, 1.3f);
    }

    public override void Curio(RoomKit room)
    {
        const float Deck = 2.2f;
        Trestle(room, Deck, 1.3f);
        room.Box(V(0, Deck, -.2f), V(4, .2f, 1.1f), Palette.Maple, .04f);
        room.Gold(V(0, 0, .3f), 2, 1);
        using (room.Shining(1.05f))
            for (int i = 0; i < 9; i++)
                room.Crystal(V((i - 4) * .45f, 4.1f + MathF.Sin(i) * .4f, Behind + .1f), room.Chance.Roll(.5f, .9f), .2f, Mood.Accent,
                    room.Chance.Roll(-.7f, .7f));
        room.Fill(0, 3.4f, 2, Palette.Lamp, .8f, 1.3f);
        using PieceScope cart = room.Alive(V(-.8f, Deck, 0), Movement.Pace(1.6f));
        room.Box(V(-.8f, Deck + .72f, -.2f), V(1.6f, .8f, .9f), 0x2A8A8C, .1f, Palette.Teal);
        room.Ball(V(-.8f, Deck + 1.15f, -.2f), V(.7f, .42f, .4f), Palette.Brass, 8, 5, top: Palette.Butter);
        foreach (int side in Sides) room.Blob(V(-.8f + side * .48f, Deck + .33f, .28f), .46f, .46f, Palette.Steel, 9);
    }

    public override void Lair(RoomKit room)
    {
        Vector3 middle = default;
        using (room.At(V(0, 2.2f, Behind + .1f), default, .76f))
        using (room.Shining(.95f))
        {
            room.Blob(middle, 4.2f, 4.2f, 0x7A74A8, 24);
            room.Blob(middle + V(0, 0, .02f), 3.3f, 3.3f, Palette.Brass, 24);
            for (int i = 0; i < 14; i++)
                room.Oval(middle + new Vector3(Around(i * MathF.Tau / 14) * 1.87f, .03f), .2f, .2f, Palette.Butter, 6, Palette.Brass);
            using PieceScope wheel = room.Alive(middle, Movement.Sway(50, 1));
            room.Star(middle + V(0, 0, .05f), 1.35f, Palette.BrassDark, 6, .22f);
            room.Hoop(middle + V(0, 0, .06f), .85f, .16f, Palette.Butter, 18);
            room.Blob(middle + V(0, 0, .08f), .55f, .55f, Palette.Coral, 10);
        }

        room.Block(V(0, .5f, 0), V(3.8f, 1, 1.8f));
        foreach (int side in Sides) room.Gold(V(side * 1.05f, 0, 0), 2.1f, 1.4f + side * .2f);
        room.Chest(V(0, 0, .7f), Palette.Coral, 1.1f);
        room.Fill(0, 2, 2, Palette.Lamp, 1, 1.4f);
    }

    public override void Border(RoomKit room)
    {
        room.Boulder(V(0, 0, -.6f), V(2.3f, 1.9f, 2.2f), Mood.Wall);
        room.Box(V(0, 1.6f, .6f), V(.34f, 3.2f, .34f), Palette.Oak, 0, Palette.Maple);
        room.Box(V(0, 3, .6f), V(1.9f, .24f, .3f), Palette.Maple, 0);
        if (room.Chance.OneIn(2)) return;
        foreach (int side in Sides) room.LanternBody(V(side * .75f, 2.45f, .7f));
        room.Fill(0, 2, 1.3f, Palette.Lamp, .7f, 1.1f);
    }

    public override void Clump(RoomKit room)
    {
        switch (room.Chance.Below(4))
        {
            case 0: room.Crate(0, 0, 0); break;
            case 1: room.Sack(0, 0, 0); break;
            case 2: room.Barrel(0, 0, 0, .75f); break;
            default: room.Gold(default, 1, .45f); break;
        }
    }

    public override void Litter(RoomKit room)
    {
        if (room.Chance.OneIn(3)) room.Blob(V(0, 0, .01f), .24f, .24f, Palette.Lamp, 7);
        else base.Litter(room);
    }

    public override void Road(RoomKit room, float length)
    {
        for (float y = .5f; y < length; y++)
        {
            room.Plate(V(0, y, 0), 2.2f, .36f, Palette.Walnut, Palette.Oak);
            foreach (int side in Sides) room.Plate(V(side * .7f, y, .01f), .14f, 1, Palette.Steel);
        }
    }

    private static void Trestle(RoomKit room, float height, float topHalf)
    {
        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.7f, 0, -.3f), V(side * topHalf, height, -.3f), .17f, .15f, Palette.Oak, 5, Palette.Maple);
            room.Rod(V(side * 1.55f, .5f, -.5f), V(-side * topHalf, height * .8f, -.5f), .08f, .08f, Palette.Oak, 4);
        }
    }
}
