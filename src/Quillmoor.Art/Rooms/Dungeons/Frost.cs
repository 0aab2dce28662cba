using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>Halls of ice: a fan of crystals, a snowman who has outgrown his hat, and a throne below a snowflake.</summary>
internal sealed class Frost(Variant variant) : Theme(variant, Moods)
{
    private const uint Snow = 0xF0F4FF;

    private static readonly Mood[] Moods =
    [
        new(0xB8D0F0, 0x7498D8, 0x6C7CC0, 0xC8E4FF, 0x7FC8F8), new(0xD0D4F4, 0x8C8CD8, 0x7074BC, 0xFFE4D0, 0xA8B8FF),
        new(0xA8D8E4, 0x5CA4BC, 0x6480B8, 0xD0F8F0, 0x6FE0D8), new(0xA4B0E8, 0x6468C0, 0x6064B8, 0xD8D8FF, 0xC8A8FF),
    ];

    public override Pattern Floor => Pattern.Plaster;

    public override Pattern Wall => Pattern.Ice;

    public override bool HasColdFire => Variant != Variant.Pools;

    public override string Weather => "Snow";

    public override void Landmark(RoomKit room)
    {
        Fan(room, 5.4f);
        room.Ball(V(0, 0, .2f), V(1.6f, .5f, .7f), Snow, 10, 5);
        room.Effect("Glitter", 0, 3, .8f, 1.6f);
    }

    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, -.6f, 0, 0, .8f);
        room.Ball(V(0, 1.1f, .1f), V(1.45f, 1.25f, 1.1f), 0xC0CCF8, 14, 8, top: Snow);
        room.Ball(V(0, 2.8f, .1f), V(1.05f, .95f, .9f), 0xC0CCF8, 12, 8, top: Snow);
        room.Turned(V(0, 3.4f, .1f), [new(.75f, 0), new(.88f, .18f), new(.7f, .38f)], 0xD8484A, 12, Palette.Coral);
        for (int i = 0; i < 3; i++) room.Oval(V(0, 2.9f - i * .6f, 1.03f + i * .07f), .24f, .24f, Palette.Plum, 7);
        foreach (int side in Sides) room.Rod(V(side * .9f, 3, .1f), V(side * 1.9f, 3.6f + side * .3f, .1f), .07f, .05f, Palette.Oak, 5);
        room.Fill(-.6f, 4, 2.6f, Palette.Butter, .7f, 1.5f);
        using PieceScope head = room.Alive(V(0, 3.7f, 0), Movement.Wonder);
        room.Ball(V(0, 4.3f, .1f), new Vector3(.8f), 0xD0D8F8, 12, 8, top: Snow);
        room.Eyes(V(0, 4.58f, .88f), .56f, .24f);
        room.Rod(V(0, 4.35f, .8f), V(.25f, 4.35f, 1.45f), .13f, .02f, 0xF5802E, 6);
        room.Turned(V(0, 5.02f, .1f), [new(.55f, 0), new(.32f, .06f), new(.36f, .6f), new(0, .6f)], Palette.Plum, 9, Palette.Violet);
    }

    public override void Lair(RoomKit room)
    {
        using (room.At(0, .4f, -.55f)) Fan(room, 3.8f);
        Dais(room, Snow);
        Throne(room, 0xA8D4FF, Palette.Violet);
        Vector3 middle = V(0, 3.05f, -.4f);
        using PieceScope flake = room.Alive(middle, Movement.Turn(1));
        using LightScope light = room.Shining(1.2f);
        for (int i = 0; i < 6; i++)
            using (room.Tilted(middle, i * MathF.Tau / 6))
            {
                room.Stroke(default, 0, .72f, .1f, Snow);
                foreach (int side in Sides) room.Stroke(V(0, .36f, 0), side * .2f, .2f, .08f, Snow);
            }
    }

    public override void Border(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Fir(default, 1.05f, 0x4F98A8, Snow);
        else
            for (int i = -1; i <= 1; i++) room.Crystal(V(i * .4f, 0, i * i * .3f), 3.3f - i * i * 1.2f, .48f, Mood.Accent, -i * .3f);
        room.Ball(default, V(1.2f, .4f, 1.1f), Snow, 8, 4);
    }

    public override void Clump(RoomKit room)
    {
        room.Ball(default, V(.6f, .25f, .5f), Snow, 7, 4);
        Sprout(room);
    }

    public override void Litter(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Star(default, .24f, Snow, 6, .4f);
        else room.Blot(default, room.Chance.Roll(.7f, 1.6f), .8f, Palette.Light(Mood.Floor, .5f), 7, Mood.Floor);
    }

    public override void Hanging(RoomKit room)
    {
        using LightScope light = room.Shining();
        foreach (int side in Sides) room.Dripstone(V(side * .22f, 0, .2f), room.Chance.Roll(.9f, 2.2f), .2f, Mood.Accent);
    }

    private void Fan(RoomKit room, float height)
    {
        using (room.Shining(1.08f))
            for (int i = -3; i <= 3; i++)
                room.Crystal(V(i * .25f, 0, -.3f + Math.Abs(i) % 2 * .3f), height * (1 - Math.Abs(i) * .19f), .42f,
                    Palette.Mix(Mood.Accent, Mood.Wall, Math.Abs(i) % 2 * .5f), -i * .17f);
        room.Block(V(0, .5f, 0), V(2.4f, 1, 1.2f));
        room.Fill(0, 2.4f, 1, Mood.Accent, .7f, 1.2f);
    }
}
