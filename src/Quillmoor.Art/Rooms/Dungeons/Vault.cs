using System.Numerics;
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>The mimics' cellar: chests that look back, an hourglass that never runs out, an old door, and the throne of the depths.</summary>
internal sealed class Vault(Variant variant) : Theme(variant, Moods)
{
    private static readonly Mood[] Moods =
    [
        new(0xB490A4, 0x8C68A0, 0x7460A4, 0xFFD098, Palette.Lamp), new(0x84A8A4, 0x548C94, 0x6068A4, 0xE0F0C0, 0x8CF08A),
        new(0xA094B4, 0x7470AC, 0x6864A8, 0xFFD8B0, 0x6FD8FF), new(0x9C7898, 0x744C84, 0x6C5098, 0xFFC098, 0xF2577B),
    ];

    public override Pattern Floor => Pattern.Checker;

    public override Pattern Wall => Pattern.Bricks;

    public override string Weather => "Fireflies";

    public override uint Water => 0x6FC868;

    /// <summary>Two leaves that slide into the wall, and an eye for a keystone. The game finds the eye as the fourth model of the level.</summary>
    public static void Door(RoomKit room, Vector3 foot)
    {
        const float Half = 1.2f, High = 4.1f;
        using Scope scope = room.At(foot + V(0, 0, .42f));
        using LightScope light = room.Shining(.85f);
        foreach (int side in Sides)
        {
            using PieceScope leaf = room.Part(side < 0 ? "Leaf_L" : "Leaf_R", V(side * Half, 0, 0));
            Clips(room, Movement.Still, Movement.Fold(true), Movement.Fold(false));
            room.Skyline(V(side * Half / 2, 0, 0), Half - .04f, 4, x => High - MathF.Pow(x + side * Half / 2, 2) * .7f, Palette.Oak, Palette.Maple);
            for (int i = 0; i < 3; i++) room.Plate(V(side * Half / 2, .6f + i * 1.15f, .01f), Half - .04f, .26f, Palette.BrassDark, Palette.Lamp);
            room.Hoop(V(side * .4f, 1.6f, .02f), .22f, .08f, Palette.Lamp, 10);
        }

        room.Blob(V(0, High, .7f), 1.7f, 1.05f, Palette.Paper, 16);
        using PieceScope eye = room.Part("HeadEye", V(0, High, .7f));
        Clips(room, Movement.Pulse(.15f, 8), Movement.Still, Movement.Still);
        room.Oval(V(0, High, .72f), .86f, .86f, Palette.White, 14, Palette.Sky);
        room.Oval(V(0, High, .73f), .32f, .58f, Palette.Ink, 10);
    }

    public override void Landmark(RoomKit room)
    {
        for (int i = -1; i <= 1; i++) room.Chest(V(i * 1.35f, 0, .2f), Palette.Cloth[i + 1], 1.38f);
        foreach (int side in Sides) room.Chest(V(side * 1.3f, 1.15f, 0), Palette.Cloth[side + 4], 1.2f);
        Vector3 top = V(0, 1.15f, -.1f);
        room.Box(top + V(0, .3f, 0), V(1.5f, .6f, .9f), Palette.Oak, .06f, Palette.Maple);
        room.Fill(0, 3, 2.2f, Palette.Lamp, 1, 1.3f);
        using LightScope light = room.Shining();
        room.Plate(top + V(0, .85f, .3f), 1.35f, .7f, 0xC94B63, Palette.Ink);
        room.Blob(top + V(.2f, .45f, .5f), .5f, .7f, Palette.Rose, 9);
        using PieceScope lid = room.Alive(top, Movement.Bob(.13f, 5));
        room.Doorway(top + V(0, 1.05f, .4f), 1.55f, .85f, Palette.Oak, Palette.Maple);
        for (int i = -2; i <= 2; i++) room.Peak(top + V(i * .28f, 1.05f, .41f), .26f, -.24f, Palette.White);
        foreach (int side in Sides) room.Blob(top + V(side * .3f, 1.45f, .42f), .4f, .44f, Palette.Butter, 9);
        room.Eyes(top + V(0, 1.43f, .43f), .56f, .24f);
    }

    public override void Curio(RoomKit room)
    {
        using Scope low = room.At(0, 0, 0, 0, .7f);
        foreach (float y in (ReadOnlySpan<float>)[.2f, 5.1f]) room.Box(V(0, y, .1f), V(3.1f, .4f, .9f), Palette.Maple, .1f, Palette.Sand);
        room.Fill(0, 6.5f, 1, Palette.Lamp, .6f);
        foreach (int side in Sides) room.Rod(V(side * 1.3f, .4f, .1f), V(side * 1.3f, 4.9f, .1f), .11f, .11f, Palette.Brass, 6, Palette.Lamp);
        room.Fill(0, 2.6f, 2, Mood.Accent, .9f, 1.3f);
        using LightScope light = room.Shining();
        foreach (int end in Sides) room.Blob(V(0, 2.65f + end * 1.12f, .2f), 2.1f, 2.3f, 0xA8DCF0, 16);
        room.Peak(V(0, .75f, .22f), 1.5f, .9f, Palette.Brass, Palette.Butter);
        room.Peak(V(0, 3.7f, .22f), 1.8f, -1.05f, Palette.Butter, Palette.Brass);
        for (int i = 0; i < 2; i++)
            using (room.Alive(V(0, 2.6f, .23f), Movement.Stream(-1, 10, i * .5f))) room.Oval(V(0, 2.6f, .23f), .13f, .4f, Palette.Lamp, 6);
    }

    public override void Lair(RoomKit room)
    {
        foreach (int side in Sides) room.Banner(side * 1.6f, 4.4f, Mood.Accent, 3, Behind);
        Dais(room, Mood.Wall);
        Throne(room, Palette.Brass, Mood.Accent);
        Crown(room, 1.1f);
        foreach (int side in Sides) room.Gold(V(side * 1.6f, .28f, .3f), 1, .55f);
        room.Fill(0, 2.8f, 2, Palette.Lamp, 1, 1.3f);
        using PieceScope clouds = room.Part("Clouds", default);
        using LightScope light = room.Shining(.9f);
        room.Moves("Basic_Cloud_01", Movement.Drift);
        foreach (int side in Sides) room.Cloud(V(side * 2, 4.4f + side * .2f, -.4f), .5f, 0xA888C8);
    }

    public override void Border(RoomKit room)
    {
        room.Crate(0, 0, 0, 1.4f);
        if (room.Chance.OneIn(2)) room.Barrel(0, 1.4f, 0, 1.2f);
        else room.Chest(V(0, 1.4f, 0), Palette.Cloth[room.Chance.Below(6)], 1.25f);
    }

    public override void Clump(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Gold(default, 1, .45f);
        else
            for (int i = -1; i <= 1; i++) room.Candle(V(i * .22f, 0, i * i * .15f), .6f - i * i * .25f);
    }

    public override void Litter(RoomKit room)
    {
        if (room.Chance.OneIn(2)) room.Blob(V(0, 0, .01f), .24f, .24f, Palette.Lamp, 7);
    }

    public override void Road(RoomKit room, float length) => Runner(room, length, 0xB8405C);

    public override void Hanging(RoomKit room)
    {
        for (int i = room.Chance.Below(4) + 3; i > 0; i--) room.Hoop(V(0, -i * .26f, .2f), .12f, .055f, Palette.Lamp, 6);
    }

    private static void Clips(RoomKit room, Movement waiting, Movement opening, Movement closing)
    {
        room.MovesIn("Closed", Movement.Still);
        room.MovesIn("Wating", waiting with { Length = Movement.Round, Loops = true });
        room.MovesIn("Opening", opening);
        room.MovesIn("Closing", closing);
    }
}
