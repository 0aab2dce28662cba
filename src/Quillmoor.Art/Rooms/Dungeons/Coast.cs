using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A beach at sundown: a lighthouse, a ship that has come too far, and a shell with a pearl.</summary>
internal sealed class Coast(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0xF0D098, 0xC09078, 0x8884B0, 0xFFE8C0, Palette.Coral, (0xFFE0B0, 0x58A0E0)),
        new(0xE8BC90, 0xB07C7C, 0x8474A8, 0xFFC898, Palette.Teal, (0xFFB078, 0x8A5CA8)),
        new(0xE0C0A8, 0xA884A0, 0x7C74B0, 0xFFD8D0, Palette.Rose, (0xF8B0C0, 0x5A60B8)),
        new(0xB8ACB8, 0x7C74A8, 0x6468B0, 0xC8E0FF, 0x6FE0D8, (0x6C84D0, 0x20245A)),
    ];

    public override Pattern Floor => Pattern.Plaster;

    public override string Weather => "Fireflies";

    public override uint Water => 0x3FC0D0;

    public override void Horizon(RoomKit room, float width)
    {
        uint deep = Palette.Mix(0x2F78C0, Mood.Sky!.Value.High, .4f);
        room.Plate(V(0, 2.4f, -.1f), width, 4.8f, Water, deep);
        for (int row = 0; row < 3; row++)
        {
            Vector3 foot = V(0, 0, -.06f + row * .03f);
            (float top, uint color) = (3.2f - row * 1.25f, Palette.Mix(deep, Water, .4f + row * .3f));
            using PieceScope wave = room.Alive(foot, Movement.Bob(.14f, 3, row * .3f));
            room.Ribbon(foot + V(-width / 2, top, 0), u => new(width * u, .14f * MathF.Sin(u * 60 + top * 3)), 56, .16f, Palette.Light(color, .7f));
        }
    }

    public override void Landmark(RoomKit room)
    {
        const float Gallery = 2.25f;
        for (int i = -1; i <= 1; i++) room.Boulder(V(i * 1.05f, 0, .3f - i * i * .2f), V(1.6f, .9f, 1.4f), Mood.Wall);
        for (int i = 0; i < 4; i++)
            room.Turned(V(0, .3f + i * .5f, 0), [new(.95f - i * .09f, 0), new(.86f - i * .09f, .5f)], i % 2 == 0 ? Palette.Paper : Palette.Coral, 12);
        room.Turned(V(0, Gallery, 0), [new(.6f, 0), new(.95f, .12f), new(.95f, .25f), new(0, .25f)], Palette.Dusk, 12, Palette.Sky);
        room.Turned(V(0, Gallery + 1.1f, 0), [new(.78f, 0), new(.25f, .45f), new(0, .7f)], 0xC94B63, 10, Palette.Coral);
        using (room.Shining(1.6f))
        {
            room.Turned(V(0, Gallery + .25f, 0), [new(.5f, 0), new(.5f, .85f)], Palette.Lamp, 8, Palette.Butter);
            room.Doorway(V(0, 1.35f, .84f), .3f, .5f, Palette.Lamp);
        }

        room.Effect("Glow", 0, Gallery + .65f, .9f, 2.4f);
        room.Fill(-.8f, 3.4f, 2.4f, Palette.Butter, .9f, 1.5f);
    }

    public override void Curio(RoomKit room)
    {
        room.Fill(-.6f, 3, 2.4f, Palette.Butter, .9f, 1.5f);
        using Scope heel = room.Tilted(default, -.14f);
        room.Ball(V(0, 1.5f, 0), V(2, 1.7f, .9f), Palette.Oak, 14, 6, 0, .5f, Palette.Maple);
        room.Ball(V(0, 1.5f, 0), V(2.05f, .14f, .95f), Palette.Teal, 14, 4, top: Palette.Sand);
        for (int i = -1; i <= 1; i++) room.Blob(V(i * .8f, 1, .9f - i * i * .05f), .32f, .32f, Palette.Lamp, 8);
        room.Rod(V(0, 1.5f, 0), V(0, 5.6f, 0), .11f, .07f, Palette.Oak, 6);
        using LightScope light = room.Shining(.95f);
        using (room.Alive(V(0, 4.8f, .2f), Movement.Sway(2.5f, 4)))
        {
            for (int i = -2; i <= 2; i++)
                room.Plate(V(i * .5f, 3.7f + i % 2 * .1f, .2f), .5f, 2.2f - i % 2 * .2f, i % 2 == 0 ? Palette.Paper : Palette.Coral);
            room.Plate(V(0, 4.82f, .22f), 2.9f, .12f, Palette.Oak);
        }

        room.Bird(V(0, 5.6f, .1f), Palette.White, 1.3f);
    }

    public override void Lair(RoomKit room)
    {
        Dais(room, Mood.Wall);
        using (room.Shining(.98f))
            for (int i = 0; i < 9; i++)
                using (room.Tilted(V(0, .7f, -.4f - i * .03f), ByTurns(i) * .26f))
                {
                    float reach = 3 - (i + 1) / 2 * .28f;
                    room.Blob(V(0, reach * .56f, 0), .95f, reach * .9f, (i + 1) / 2 % 2 == 0 ? 0xF8B0C8u : 0xD8A8F0u, 14);
                }

        room.Ball(V(0, .85f, .1f), V(1.6f, .4f, .8f), 0xD880B0, 12, 5, top: 0xF8C8D8);
        using (room.Alive(V(0, 1.9f, .3f), Movement.Bob(.1f, 3)))
        using (room.Shining(1.15f)) room.Ball(V(0, 1.9f, .3f), new Vector3(.65f), 0xA8D8F0, 14, 8, top: Palette.White);
        room.Effect("Glitter", 0, 2.2f, 1.1f, 1.3f);
        room.Fill(0, 2, 1.8f, Palette.Rose, .8f, 1.3f);
    }

    public override void Border(RoomKit room)
    {
        float lean = room.Chance.Roll(-.6f, .6f);
        room.Boulder(V(.3f, 0, .3f), V(1.5f, .8f, 1.4f), Mood.Wall);
        room.Rod(default, V(lean, 3.3f, 0), .24f, .14f, Palette.Oak, 6, Palette.Sand);
        using LightScope light = room.Airy();
        using Scope crown = room.At(V(lean, 3.4f, .1f), V(-.8f, 0, 0));
        for (int i = 0; i < 7; i++) room.Leaf(V(0, 0, i * .01f), i * .9f + lean, 1.7f, i % 2 == 0 ? Palette.Leaf : 0x3E9E6A, .2f);
        room.Blob(V(0, 0, .1f), .34f, .34f, Palette.Leather, 7);
    }

    public override void Clump(RoomKit room)
    {
        room.Tuft(V(.45f, 0, -.1f), .8f, 0x8CB870);
        if (room.Chance.OneIn(2))
        {
            room.Boulder(default, V(.9f, .5f, .8f), Mood.Wall);
            return;
        }

        using LightScope light = room.Shining(.95f);
        foreach (int side in Sides) room.Blob(V(side * .36f, .4f, .18f), .22f, .26f, Palette.Coral, 7);
        room.Blob(V(0, .2f, .2f), .6f, .38f, Palette.Coral, 10);
        room.Eyes(V(0, .27f, .21f), .22f, .13f);
    }

    public override void Litter(RoomKit room)
    {
        if (room.Chance.OneIn(3)) room.Star(default, .26f, Palette.Light(Mood.Accent), 5, .45f, Mood.Accent);
        else room.Ribbon(default, u => new(1.3f * u, .09f * MathF.Sin(u * 9)), 6, .07f, Palette.Mix(Mood.Floor, Mood.Wall, .6f));
    }
}
