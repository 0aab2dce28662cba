using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A drowned church: a rose window between pillars, a bell that swings by itself, and an organ that nobody plays.</summary>
internal sealed class Abbey(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0x9C94B4, 0x8C86B0, 0x7068A8, 0xC0F0D8, 0x5FE0A0), new(0x84A4B0, 0x6C94A8, 0x6070A8, 0xB8E8F0, 0x6FD8FF),
        new(0xB49CB0, 0xA084AC, 0x7864A4, 0xFFD8B8, 0xF48FB0), new(0x8C80AC, 0x70649C, 0x6458A0, 0xD8C8FF, 0xB48CFF),
    ];

    public override Pattern Floor => Variant == Variant.Gate ? Pattern.Checker : Pattern.Flags;

    public override Pattern Wall => Pattern.Blocks;

    public override bool HasColdFire => true;

    public override string Weather => "Spores";

    public override uint Water => 0x3FB0B0;

    private uint Stone => Palette.Light(Mood.Wall, .22f);

    public override void Landmark(RoomKit room)
    {
        Vector3 middle = V(0, 2.8f, Behind + .05f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5.6f);
        room.Box(V(0, 5.8f, -.4f), V(4.4f, .45f, .9f), Stone, .08f);
        room.Box(V(0, .5f, -.2f), V(1.9f, 1, .9f), Stone, .08f);
        room.Plate(V(0, .68f, .26f), .8f, .66f, 0x6A4AA8, Palette.Violet);
        for (int i = -2; i <= 2; i++) room.Candle(V(i * .35f, 1, -.1f), .5f - i * i * .07f);
        using (room.Shining(1.1f))
        {
            room.Blob(middle, 2.6f, 2.6f, Palette.Dark(Mood.Wall, .25f), 20);
            for (int i = 0; i < 12; i++)
            {
                float angle = i * MathF.Tau / 12;
                room.Leaf(middle + new Vector3(Around(angle) * .3f, .02f), angle, .95f,
                    i % 2 == 0 ? Mood.Accent : i % 4 == 1 ? Palette.Sky : Palette.Rose, .19f);
            }

            room.Oval(middle + V(0, 0, .03f), .55f, .55f, Palette.White, 10, Palette.Lamp);
        }

        room.Fill(0, 2.6f, .9f, Mood.Accent, .9f, 1.2f);
    }

    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .75f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5);
        room.Box(V(0, 5.15f, -.3f), V(4.3f, .45f, .8f), Palette.Oak, .08f, Palette.Maple);
        room.Fill(-.8f, 3.6f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope bell = room.Alive(V(0, 5, 0), Movement.Sway(8, 3));
        using LightScope light = room.Airy();
        room.Ball(V(0, 2.35f, .1f), .26f, Palette.BrassDark, 8, 5);
        room.Turned(V(0, 2.5f, .1f), [new(1.2f, 0), new(1.15f, .2f), new(.85f, .6f), new(.72f, 1.6f), new(.45f, 2.05f), new(.14f, 2.2f),
            new(.14f, 2.5f)], Palette.Brass, 14, Palette.Lamp);
        room.Turned(V(0, 3.1f, .1f), [new(.88f, 0), new(.86f, .16f)], Palette.Teal, 14);
    }

    public override void Lair(RoomKit room)
    {
        Dais(room, Stone);
        for (int i = -5; i <= 5; i++)
        {
            float tall = 2.3f - MathF.Abs(i) * .25f + (Math.Abs(i) == 5 ? .8f : 0);
            room.Turned(V(i * .37f, 1.3f, -.55f), [new(.07f, 0), new(.17f, .5f), new(.17f, tall), new(0, tall)], Palette.Brass, 6, Palette.Butter);
            room.Peak(V(i * .37f, 1.95f, -.36f), .18f, .26f, Palette.Ink);
        }

        room.Box(V(0, 1.05f, -.2f), V(3, 1, .9f), 0x6A3B64, .08f, 0x9A5A8A);
        room.Plate(V(0, 1.3f, .27f), 2.4f, .26f, Palette.Parch, Palette.White);
        for (int i = 0; i < 11; i++) room.Plate(V((i - 5) * .21f, 1.35f, .28f), .09f, .16f, Palette.Ink);
        foreach (int side in Sides)
        {
            room.Candle(V(side * 1.3f, 1.55f, .1f), .4f);
            room.Effect("BlueFire", side * 1.85f, 3.1f, -.5f, .45f);
        }

        room.Fill(0, 3, 1.8f, Palette.Butter, 1, 1.3f);
    }

    public override void Border(RoomKit room) => Pillar(room, 0, room.Chance.Roll(1.8f, 3.8f));

    public override void Clump(RoomKit room)
    {
        using (room.Tilted(default, room.Chance.Roll(-.14f, .14f)))
        {
            room.Doorway(V(0, 0, -.1f), .76f, 1.02f, Palette.Light(Stone));
            room.Doorway(default, .72f, .98f, Mood.Wall, Stone);
            room.Star(V(0, .58f, .01f), .2f, Palette.Dark(Mood.Wall), 4, .35f);
        }

        for (int i = 0; i < 2; i++) room.Candle(V(.3f + i * .2f, 0, .25f), .32f - i * .12f);
        room.Tuft(V(-.3f, 0, .1f), .35f, 0x5FA888);
    }

    public override void Litter(RoomKit room) =>
        room.Blot(default, room.Chance.Roll(.4f, 1.1f), .5f, Palette.Mix(Mood.Floor, 0x5FB888, .5f), 7, Mood.Floor);

    public override void Road(RoomKit room, float length) => Runner(room, length, 0x7A4AB0);

    public override void Hanging(RoomKit room)
    {
        using (room.Shining(.85f)) room.Vine(V(0, 0, .3f), room.Chance.Roll(.8f, 2.2f), 0x4FA890);
    }

    private void Pillar(RoomKit room, float x, float height)
    {
        room.Box(V(x, .2f, -.35f), V(1, .4f, 1), Stone, .07f);
        room.Turned(V(x, .4f, -.35f), [new(.42f, 0), new(.33f, .2f), new(.31f, height / 2), new(.29f, height - .9f), new(.45f, height - .6f)],
            Mood.Wall, 9, Stone);
        room.Box(V(x, height - .1f, -.35f), V(.96f, .24f, .96f), Stone, .06f);
    }
}
