using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>The foot of the house: three vaults with wine, cheese and somebody who should not be there. It fills the upper half of its floor.</summary>
internal static class Cellar
{
    private const float Floor = 3.55f, High = 3.45f, Deep = 3.4f, Half = RoomKit.Width / 2;
    private const uint Stone = 0x9A8698, Lit = 0xBBA4B0;

    public static void Build(RoomKit room)
    {
        room.Shade = new Vector3(.36f, .33f, .5f);
        using (room.At(0, Floor, 0))
        {
            Shell(room);
            Wine(room, -4.35f);
            Larder(room, 0);
            Cheese(room, 4.35f);
        }

        foreach (int i in (ReadOnlySpan<int>)[-1, 0, 1])
        {
            room.Lamp(i * 4.35f, Floor + 2.3f, -.9f, 0xFFB868, 1.25f);
            room.Lamp(i * 4.35f, Floor + 1.8f, 1.6f, 0xFFD2A0, .8f);
            room.Effect("Glow", i * 4.35f, Floor + 2.45f, -.5f);
        }
    }

    private static void Shell(RoomKit room)
    {
        room.Sheet(new(-Half, 0, 0), new(RoomKit.Width, 0, 0), new(0, 0, -Deep), Pattern.Flags, 0xB09AA6, 2.2f, 4);
        room.Sheet(new(-Half, 0, -Deep), new(RoomKit.Width, 0, 0), new(0, High, 0), Pattern.Blocks, 0xA890A0, 2.4f, 4);
        room.Sheet(new(-Half, 0, 0), new(0, 0, -Deep), new(0, High, 0), Pattern.Blocks, 0x9A8698, 2.4f, 3);
        room.Sheet(new(Half, 0, -Deep), new(0, 0, Deep), new(0, High, 0), Pattern.Blocks, 0x9A8698, 2.4f, 3);
        for (int i = -1; i <= 1; i++) Vault(room, i * 4.35f);
        for (int i = 0; i < 15; i++)
            room.Box(new((i - 7) * .95f, -.28f - i % 2 * .04f, .12f), new(.9f, .55f + i % 3 * .08f, .4f), i % 2 == 0 ? Stone : 0x8A7890, .1f, Lit);
    }

    /// <summary>A round arch of stones with a lantern below its key.</summary>
    private static void Vault(RoomKit room, float x)
    {
        const float Reach = 1.95f, Spring = 1.15f, Rise = 1.75f;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (int i = 0; i < 2; i++) room.Box(new(x + side * (Reach + .2f), .3f + i * .58f, -.1f), new(.5f, .55f, .55f), i == 0 ? Stone : 0xA894A4, .08f, Lit);
        for (int i = 0; i < 9; i++)
        {
            float angle = (i + .5f) * MathF.PI / 9;
            (float sin, float cos) = MathF.SinCos(angle);
            using (room.At(new(x + cos * (Reach + .12f), Spring + sin * Rise, -.1f), new(0, 0, angle)))
                room.Box(default, new(.5f, .74f, .55f), i == 4 ? Palette.Brass : i % 2 == 0 ? Stone : 0xA894A4, .08f, Lit);
        }

        room.Solids = null;
        room.Rod(new(x, 2.5f, -.9f), new(x, High, -.9f), .03f, .03f, Palette.Walnut, 5);
        room.Flame(new(x, 2.42f, -.9f), new(.17f, .2f, .17f), Palette.Butter);
        room.Turned(new(x, 2.6f, -.9f), [new(.26f, 0), new(.05f, .16f)], Palette.BrassDark, 8);
        room.Solids = room.Furniture;
    }

    private static void Wine(RoomKit room, float x)
    {
        for (int i = 0; i < 3; i++) room.Cask(x - 1.1f + i * 1.05f, 0, -2.6f);
        for (int i = 0; i < 2; i++) room.Cask(x - .58f + i * 1.05f, .84f, -2.6f);
        room.Food(new(x + 1.5f, 0, -1.2f), Dish.Bottle);
        room.Crate(x - 1.35f, 0, -1.1f, .5f);
    }

    private static void Larder(RoomKit room, float x)
    {
        foreach (float y in (ReadOnlySpan<float>)[.75f, 1.6f])
        {
            room.Box(new(x, y, -Deep + .35f), new(3.2f, .1f, .6f), Palette.Maple);
            for (int i = 0; i < 7; i++)
                room.Turned(new(x - 1.35f + i * .45f, y + .05f, -Deep + .35f), [new(0, 0), new(.13f, .01f), new(.17f, .16f), new(.11f, .4f), new(.13f, .5f)],
                    Palette.Light(room.Chance.Pick(Palette.Cloth), .15f), 8, Palette.Paper);
        }

        room.Barrel(x - 1.2f, 0, -1.6f, .7f);
        for (int i = 0; i < 3; i++) room.Ball(new(x + .5f + i * .5f, .3f, -1.6f + i % 2 * .3f), new Vector3(.36f, .38f, .32f), 0xD8B088, 9, 6);
        for (int i = 0; i < 4; i++) room.Ball(new(x + .3f + i * .36f, .13f, -.8f), .14f, i % 2 == 0 ? 0xE98B3Fu : 0xC8694Au, 7, 5);
    }

    private static void Cheese(RoomKit room, float x)
    {
        room.Box(new(x, .35f, -2.5f), new(2.8f, .7f, .9f), Palette.Oak, .06f, Palette.Maple);
        for (int i = 0; i < 3; i++) Wheel(room, x - .9f + i * .85f, .7f, -2.5f, .38f);
        Wheel(room, x - .45f, .98f, -2.5f, .34f);
        Mouse(room, x + .55f, -1.15f);
    }

    private static void Wheel(RoomKit room, float x, float y, float z, float radius) =>
        room.Turned(new(x, y, z), [new(0, 0), new(radius, 0), new(radius + .03f, .14f), new(radius, .28f), new(0, .28f)], Palette.Honey, 13, Palette.Butter);

    private static void Mouse(RoomKit room, float x, float z)
    {
        const uint Fur = 0xB9A0B8;
        using (room.Part("Mouse", new(x, Floor, z)))
        {
            room.Moves("Basic_Stand_01", Movement.Stir);
            room.Ball(new(x, .3f, z), new Vector3(.3f, .32f, .26f), Fur, 10, 7);
            room.Ball(new(x, .72f, z + .06f), new Vector3(.26f, .22f, .22f), Palette.Light(Fur, .15f), 10, 7);
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                room.Ball(new(x + side * .24f, .95f, z), new Vector3(.17f, .17f, .07f), 0xF0B8C0, 8, 5);
                room.Ball(new(x + side * .1f, .76f, z + .26f), .085f, Palette.Ink, 6, 4);
            }

            room.Ball(new(x, .66f, z + .3f), .085f, Palette.Rose, 6, 4);
            room.Rod(new(x + .2f, .1f, z - .1f), new(x + .75f, .22f, z), .05f, .03f, 0xF0B8C0, 5);
            Wheel(room, x - .42f, 0, z + .2f, .2f);
        }
    }
}
