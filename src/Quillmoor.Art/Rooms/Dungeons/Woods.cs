using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A clearing at dusk: an oak that snores, a goblins' camp, and a king among pumpkins.</summary>
internal sealed class Woods(Variant variant) : Theme(variant, Moods)
{
    private const uint Bark = 0xA8705C;

    private static readonly Mood[] Moods =
    [
        new(0x86BC60, 0x4F9A68, 0x6088A8, 0xFFD8A0, 0x8CD060, (0xF8B890, 0x5A54A0)),
        new(0x62A488, 0x3E8484, 0x6470B0, 0xC8E0FF, 0x5FC0A0, (0x7C90D0, 0x282B62)),
        new(0xC0A860, 0xC07848, 0x8470A0, 0xFFD0A0, 0xF0A040, (0xFFD090, 0xA05C9C)),
        new(0x74AC60, 0x5C5C98, 0x4878A4, 0xFFC880, 0xFF9A4A, (0xC070A0, 0x282452)),
    ];

    public override Pattern Floor => Pattern.Plaster;

    public override string Weather => "Fireflies";

    public override void Horizon(RoomKit room, float width)
    {
        for (int row = 0; row < 3; row++)
        {
            (uint color, float foot) = (Palette.Mix(Palette.Dark(Mood.Wall, .4f), Mood.Sky!.Value.Low, .5f - row * .25f), 4.2f - row * 1.5f);
            room.Plate(V(0, foot / 2, -.1f + row * .04f), width, foot, color);
            for (float x = -width / 2; x < width / 2; x += room.Chance.Roll(.8f, 1.3f))
            {
                float tall = room.Chance.Roll(.8f, 1.3f);
                for (int i = 0; i < 3; i++) room.Peak(V(x, foot + i * .6f * tall, -.1f + row * .04f), 1.5f - i * .35f, 1.2f * tall, color);
            }
        }
    }

    public override void Overgrowth(RoomKit room) =>
        room.Ball(V(0, .4f, 0), V(.6f, .58f, .4f), Palette.Dark(Mood.Wall, .1f), 7, 4, top: Palette.Mix(Mood.Wall, Mood.Accent, .6f));

    public override void Landmark(RoomKit room)
    {
        room.Turned([new(1.35f, 0), new(.95f, .45f), new(.8f, 2), new(1.05f, 3.6f)], Bark, 10, Palette.Light(Bark, .15f));
        using (room.Airy())
            for (int i = 0; i < 7; i++)
            {
                Vector3 at = i < 4 ? V((i - 1.5f) * .95f, 4, .2f * (i % 3)) : V((i - 5) * .95f, 4.9f + (i == 5 ? .3f : 0), 0);
                room.Ball(at, new Vector3(.95f), Palette.Dark(Mood.Wall, .1f), 9, 6, top: Mood.Accent);
            }

        foreach (int side in Sides) room.Hoop(V(side * .33f, 2.25f, .87f), .2f, .08f, Palette.Ink, 5, .55f, .95f);
        room.Ball(V(0, 1.8f, .85f), V(.18f, .24f, .2f), Palette.Light(Bark, .2f), 7, 5);
        using (room.Shining())
        using (room.Alive(V(0, 1.15f, .98f), Movement.Pulse(.25f, 3))) room.Oval(V(0, 1.15f, .98f), .42f, .46f, Palette.Ink, 10);
        room.Effect("Dream", -.9f, 2.2f, 1.4f, 1.6f);
        room.LanternBody(V(1.5f, 2.75f, .7f));
        room.Fill(.8f, 3.4f, 2.4f, Palette.Lamp, 1, 1.4f);
    }

    public override void Curio(RoomKit room)
    {
        room.Turned(V(0, 0, -.1f), [new(1.75f, 0), new(1.25f, 1.1f)], 0xC8584A, 8, Palette.Coral);
        room.Turned(V(0, 1.1f, -.1f), [new(1.25f, 0), new(.6f, 1.6f), new(.1f, 3)], Palette.Sand, 8, Palette.Paper);
        using (room.Shining(.9f))
        {
            using (room.At(V(0, 0, 1.7f), V(-.42f, 0, 0))) room.Peak(default, 1.2f, 2.1f, 0xFFA850, Palette.Ink);
            for (int i = -1; i <= 1; i++) room.Stroke(V(-i * .1f, 3.8f, -.1f), i * .5f, 1.3f - i * i * .3f, .09f, Palette.Oak);
            using (room.Alive(V(0, 5, 0), Movement.Sway(9, 6)))
            using (room.Tilted(V(0, 4.85f, 0), -MathF.PI / 2)) room.Peak(default, .5f, 1, Palette.Leaf);
        }

        room.Fire(V(1.45f, 0, 1.4f), 1);
        room.Fill(1, 1.6f, 2.6f, 0xFFA050, 1.2f, 1.2f);
    }

    public override void Lair(RoomKit room)
    {
        using (room.Shining(.8f))
            foreach (int side in Sides)
            {
                room.Ribbon(V(side * .6f, 2.4f, -.6f), u => new(side * 1.5f * MathF.Sin(u * 1.9f), 3.4f * u * u), 8, .5f, Bark, .1f);
                for (int i = 0; i < 3; i++)
                    room.Ribbon(V(side * (1.5f + i * .27f), 2.8f + i * .7f, -.6f), u => new(-side * .7f * u, 1.1f * u), 1, .24f, Bark, .04f);
                Pumpkin(room, V(side * 1.55f, .28f, .5f), 1.1f);
            }

        Dais(room, Bark);
        Throne(room, Bark, Palette.Leaf);
        Pumpkin(room, V(0, 1.35f, -.42f), 1.9f);
        Crown(room, 1, 2.72f);
        room.Fill(0, 2.6f, 2, 0xFFA050, 1, 1.3f);
    }

    public override void Border(RoomKit room)
    {
        if (room.Chance.OneIn(3)) room.Fir(default, 1.1f, Palette.Dark(Mood.Wall, .1f), Palette.Light(Mood.Wall, .2f));
        else room.Tree(default, 1, Palette.Mix(Mood.Wall, Mood.Accent, room.Chance.Roll(.1f, .7f)));
    }

    public override void Clump(RoomKit room)
    {
        if (Variant == Variant.Lair) Pumpkin(room, default, .9f);
        else if (room.Chance.OneIn(2)) room.Toadstool(default, .8f, Palette.Coral, .1f);
        else room.Ball(V(0, .25f, 0), V(.6f, .5f, .5f), Mood.Wall, 8, 5, top: Mood.Accent);
        room.Tuft(V(.5f, 0, .45f), .5f, Mood.Accent);
    }

    public override void Litter(RoomKit room)
    {
        for (int i = 0; i < 3; i++) room.Leaf(V(0, 0, i * .003f), .6f + i, .36f, Palette.Dark(Mood.Floor, .15f));
        if (room.Chance.OneIn(2)) room.Star(V(0, .1f, .015f), .17f, Palette.Lamp, 5, .65f, room.Chance.OneIn(2) ? Palette.White : Palette.Rose);
    }

    private static void Pumpkin(RoomKit room, Vector3 foot, float scale)
    {
        using Scope scope = room.At(foot, default, scale);
        using LightScope light = room.Shining(.95f);
        room.Plate(V(0, .8f, 0), .12f, .24f, 0x4F9A58);
        foreach (int side in Sides) room.Blob(V(side * .2f, .37f, .02f), .6f, .72f, 0xE8702E, 10);
        room.Blob(V(0, .37f, .04f), .56f, .76f, 0xF5882E, 10);
        using LightScope lit = room.Shining(2);
        foreach (int side in Sides) room.Peak(V(side * .18f, .4f, .06f), .18f, .18f, Palette.Butter);
        room.Hoop(V(0, .45f, .06f), .26f, .08f, Palette.Butter, 4, .6f, .9f);
    }
}
