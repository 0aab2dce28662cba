using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Inside a fire mountain: a fall of lava, a spring of hot soup, and a cliff with a face.</summary>
internal class Peak(Variant variant) : Theme(variant, Moods)
{
    protected const uint Lava = 0xFF7A2A;

    private static readonly Mood[] Moods =
    [
        new(0x9C6C6C, 0x8C5460, 0x80548C, 0xFFA868, 0xFFB04A), new(0x84688C, 0x684C78, 0x70549C, 0xFFA070, 0xFF8A5A),
        new(0xB8846C, 0xA86050, 0x885888, 0xFFC080, 0xFFD25A), new(0x84546C, 0x704060, 0x784888, 0xFF9058, 0xFF7A3A),
    ];

    public override string Weather => "Embers";

    public override uint Water => Lava;

    public override bool HasBrook => false;

    public override void Landmark(RoomKit room) => Fall(room, Lava, Palette.Lamp);

    public override void Curio(RoomKit room)
    {
        const float Rim = 3;
        room.Turned([new(1.9f, 0), new(1.3f, 1.2f), new(.9f, 2.6f), new(1.05f, Rim)], Mood.Wall, 9, Palette.Light(Mood.Floor, .25f));
        using (room.Shining(1.2f))
        {
            room.Ball(V(0, Rim, 0), V(1, .25f, 1), Lava, 10, 4, top: Palette.Lamp);
            for (int i = -1; i <= 1; i++)
                using (room.At(0, 0, 0, i * .7f))
                using (room.At(V(0, Rim, 1.08f), V(-.2f, 0, 0)))
                    room.Ribbon(default, u => new(.08f * MathF.Sin(u * 7), -(1.7f - i * i * .7f) * u), 5, .36f, Lava, .12f);
            for (int i = -1; i <= 1; i++)
                using (room.Alive(V(i * .5f, Rim, .3f), Movement.Stream(2, 4, i * .37f, .15f)))
                    room.Oval(V(i * .5f, Rim, .3f), .4f, .4f, Palette.Butter, 8, Lava);
        }

        using (room.Alive(V(0, Rim - 1, 0), Movement.Sway(10, 3))) room.Rod(V(-.2f, Rim, -.2f), V(-.8f, 5.2f, -.2f), .1f, .14f, Palette.Maple, 6);
        room.Effect("Steam", 0, Rim + .3f, .6f, 2);
        room.Fill(0, 3.6f, 1.6f, Lava, 1.3f, 1.3f);
    }

    public override void Lair(RoomKit room)
    {
        uint rock = Palette.Light(Mood.Wall, .2f);
        room.Box(V(0, 1.6f, -.35f), V(3.9f, 3.2f, 1.1f), Mood.Wall, .4f, rock);
        room.Box(V(0, 1.85f, .35f), V(.6f, .65f, .5f), rock, .15f);
        foreach (int side in Sides)
        {
            room.Crystal(V(side * 1.55f, 2.85f, -.3f), 1.3f, .42f, Palette.Bone, -side * .7f);
            using (room.Tilted(V(side * .95f, 2.85f, .35f), side * .25f)) room.Box(default, V(1.3f, .34f, .45f), rock, .1f);
        }

        using (room.Shining(1.4f))
        {
            using (room.Alive(V(0, 2.35f, 0), Movement.Blink))
                foreach (int side in Sides) room.Oval(V(side * .95f, 2.35f, .23f), .8f, .62f, Palette.White, 10, Lava);
            room.Doorway(V(0, 0, .22f), 2.7f, 1.6f, Palette.Lamp, 0xC8402A);
        }

        for (int i = -2; i <= 2; i++) room.Peak(V(i * .46f, 1.62f - i * i * .1f, .25f), .42f, -.45f, Palette.Bone);
        room.Fire(V(0, 0, .4f), 1.1f);
        room.Fill(0, 1.6f, 2.2f, Lava, 1.3f, 1.5f);
    }

    public override void Border(RoomKit room)
    {
        for (int i = 0; i < 3; i++)
        {
            float tall = room.Chance.Roll(2.2f, 3.4f) - i * .8f;
            room.Turned(V((i + 1) % 3 * .65f - .65f, 0, i * .5f - .5f), [new(.6f, 0), new(.6f, tall - .1f), new(.5f, tall), new(0, tall)], Mood.Wall,
                6, Palette.Light(Mood.Floor, .2f));
        }
    }

    public override void Clump(RoomKit room)
    {
        room.Boulder(default, V(.9f, .4f, .8f), Mood.Wall);
        Sprout(room);
    }

    public override void Litter(RoomKit room)
    {
        if (!room.Chance.OneIn(3)) base.Litter(room);
        else
            using (room.Shining()) room.Ribbon(default, u => new(1.5f * u, .12f * MathF.Sin(u * 11)), 5, .12f, Palette.Lamp, .02f, Lava);
    }
}
