using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Below the cellar: mushrooms that shine, a spring, and a throne of stolen cheese.</summary>
internal sealed class Cave(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0xB89484, 0x9A7C9C, 0x7868A8, 0xFFC890, 0x4FD0C0), new(0x8CA09C, 0x6C88A4, 0x6470AC, 0xC8F0E8, 0xF08AB0),
        new(0xB890A0, 0x8C6CAC, 0x7860A8, 0xFFC0B8, 0xFFA84A), new(0xA8888C, 0x7C6090, 0x6C5898, 0xFFC070, 0xF7C84A),
    ];

    public override string Weather => "Spores";

    public override void Landmark(RoomKit room)
    {
        room.Toadstool(V(0, 0, .1f), 3.9f, Mood.Accent, .04f);
        foreach (int side in Sides) room.Toadstool(V(side * 1.05f, 0, .5f), 1.7f + side * .35f, Palette.Rose, -side * .25f);
        using (room.Shining(.95f))
        {
            room.Doorway(V(0, 0, .88f), .62f, .95f, Palette.Oak, Palette.Maple);
            room.Blob(V(-.05f, 1.6f, .66f), .36f, .36f, Palette.Lamp, 9);
        }

        room.Fill(0, 2.2f, 1.6f, Mood.Accent, .8f, 1.2f);
    }

    public override void Curio(RoomKit room) => Fall(room, 0x3F98D8, 0xC8F4F8);

    public override void Lair(RoomKit room)
    {
        using (room.Shining(.85f)) Web(room, V(0, 2.7f, Behind + .05f));
        Dais(room, Mood.Wall);
        Throne(room, Palette.Honey, 0xC94B63);
        Crown(room, .9f);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
                room.Turned(V(side * (1.55f + i % 2 * .08f), .28f + i * .36f, .1f), [new(.42f, 0), new(.46f, .18f), new(.42f, .35f), new(0, .35f)],
                    i == 1 ? Palette.Coral : Palette.Honey, 10, Palette.Lamp);
            room.Mouse(V(side * 1.55f - .1f, 1.36f, .2f));
            room.Spider(V(side * 1.65f, 2.9f + side * .3f, -.5f), 1.4f);
        }

        room.Fill(0, 3, 2, Palette.Lamp, .7f, 1.2f);
    }

    public override void Border(RoomKit room)
    {
        room.Boulder(default, V(2.4f, 1.7f, 2.4f), Mood.Wall);
        for (int i = -1; i <= 1; i++) room.Dripstone(V(i * .6f, 0, -.5f + i * i * .4f), -3.3f + i * i * room.Chance.Roll(.6f, 1.4f), .55f, Mood.Wall);
    }

    public override void Clump(RoomKit room)
    {
        uint cap = room.Chance.OneIn(2) ? Mood.Accent : Palette.Rose;
        room.Toadstool(default, 1, cap, .1f);
        room.Toadstool(V(.45f, 0, .25f), .55f, cap, -.3f);
    }

    public override void Hanging(RoomKit room)
    {
        if (room.Chance.OneIn(2)) base.Hanging(room);
        else
            using (room.Shining(.8f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(1.2f, 2.2f), 0x5FB890);
    }

    private static void Web(RoomKit room, Vector3 middle)
    {
        const int Spokes = 10;
        for (int i = 0; i < Spokes; i++)
        {
            Vector2 way = Around(i * MathF.Tau / Spokes) * 2.6f;
            room.Stroke(middle, way.X, way.Y, .04f, Palette.Paper);
        }

        for (int i = 1; i <= 4; i++) room.Hoop(middle, i * .56f, .04f, Palette.Paper, Spokes);
    }
}
