using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Title;
using SkiaSharp;

namespace Quillmoor.Art.Pictures;

/// <summary>The lands to which heroes travel, each known by one tall thing.</summary>
internal static class Views
{
    public const int Width = 640, Height = 360;

    private static readonly Mood Mist = new([0x1B2450, 0x25467A, 0x3C7C8C, 0x8CC0A0], [0x4A8484, 0x35686E, 0x2A5460, 0x24464E], 0x7FB4B0, .6f);
    private static readonly Mood Embers = new([0x2E1A4A, 0x6A2E62, 0xC8506A, 0xFFB070], [0x9A4A72, 0x743A68, 0x562E5C, 0x42264C], 0xD8708A, .3f);

    public static void Paint(Brush brush, string land)
    {
        Action<Brush> paint = land switch { "coast" => Coast, "hills" => Hills, "marsh" => Marsh, "peak" => Peak, _ => Moor };
        paint(brush);
    }

    private static void Moor(Brush brush)
    {
        Distance(brush, Mood.Evening, "moor");
        Landscape.Moon(brush, 520, 70, 28);
        Road(brush, 0xC890A0);
        brush.Glow(370, 215, 120, Palette.Lamp, .5f);
        Thing(brush, (0xB4A0C4, "M318 268L324 170L352 168L354 268Z"), (0xB4A0C4, "M390 268L390 166L418 170L426 268Z"),
            (0xCDB8D8, "M306 178L312 146L432 140L438 174Z"), (0xA08CB8, "M244 272L250 214L274 206L284 272Z"),
            (0xA08CB8, "M464 274L472 226L494 230L500 274Z"));
        Walker(brush, Headwear.Helm, Palette.Sky, "lantern");
        Dice dice = new("heather");
        for (int i = 0; i < 22; i++) Props.Tuft(brush, dice.Roll(290, 650), dice.Roll(320, 372), dice.Roll(24, 44), dice);
    }

    private static void Coast(Brush brush)
    {
        Sky(brush, Mood.Day, "coast");
        brush.Block(0, 200, Width, 160, 0, 0x5CC0E8, 0x2FA8B8);
        Dice dice = new("waves");
        for (int i = 0; i < 26; i++)
        {
            using SKPath wave = Shapes.Of($"M{dice.Roll(0, Width)} {dice.Roll(212, 300)}q8 7 16 0q8 7 16 0");
            brush.Trace(wave, Palette.Paper, 2.5f, .7f);
        }

        using SKPath sand = Shapes.Svg("M-10 306Q120 286 250 306T470 280T650 262V370H-10Z");
        brush.Outline(sand, Palette.Paper, 9, .8f);
        brush.Shape(sand, 0xFBE0A8, Palette.Sand, 0);
        Thing(brush, (Palette.Oak, "M244 226H316Q310 246 296 246H262Q248 246 244 226Z"), (Palette.Paper, "M282 166L312 220H282Z"),
            (Palette.Coral, "M276 178V220H250Z"));
        brush.Glow(500, 100, 80, Palette.Butter, .9f);
        Thing(brush, (0xB4A0C4, "M428 300Q436 258 476 254H530Q570 262 576 300Z"), (Palette.Paper, "M468 266L480 122H520L532 266Z"),
            (Palette.Coral, "M471 234L473 204H527L529 234ZM476 176L478 148H522L524 176Z"), (Palette.Lamp, "M484 88H516V118H484Z"),
            (Palette.Coral, "M474 90L500 62L526 90Z"), (Palette.Walnut, "M470 114H530V124H470Z"),
            (Palette.Walnut, "M492 266V250Q500 238 508 250V266Z"));
        IconPictures.Draw(brush, "shell", SKRect.Create(340, 310, 38, 38));
        Walker(brush, Headwear.Kerchief, Palette.Coral, "fish");
    }

    private static void Hills(Brush brush)
    {
        Distance(brush, Mood.Day, "hills");
        Road(brush, 0xF0CC8C);
        Thing(brush, (Palette.Parch, "M384 270L398 150H442L456 270Z"), (Palette.Coral, "M388 154Q392 112 420 108Q448 112 452 154Z"),
            (Palette.Walnut, "M408 270V244Q420 226 432 244V270Z"));
        for (int i = 0; i < 4; i++)
        {
            brush.Canvas.Save();
            brush.Canvas.RotateDegrees(25 + i * 90, 420, 140);
            Thing(brush, (Palette.Paper, "M420 50H444V120H420Z"), (Palette.Oak, "M417 46H423V140H417Z"));
            brush.Canvas.Restore();
        }

        brush.Stud(420, 140, 9);
        IconPictures.Draw(brush, "tree", SKRect.Create(510, 180, 110, 110));
        Props.Fence(brush, 400, 312, 650, 352);
        Walker(brush, Headwear.Cap, Palette.Leaf, "bow");
    }

    private static void Marsh(Brush brush)
    {
        Distance(brush, Mist, "marsh");
        Landscape.Moon(brush, 150, 72, 30);
        using SKPath pool = Shapes.Oval(450, 305, 230, 44);
        brush.Shape(pool, 0x6CB4B0, 0x357488, 0);
        brush.Glow(444, 196, 110, Palette.Lamp, .55f);
        Thing(brush, (Palette.Walnut, "M398 230H410V296H398ZM478 230H490V300H478Z"), (Palette.Oak, "M392 164H496V236H392Z"),
            (0x8CB060, "M370 174Q400 104 452 96Q494 120 518 174Z"), (Palette.Lamp, "M408 186H436V212H408Z"),
            (Palette.Walnut, "M454 236V196Q468 178 482 196V236Z"), (Palette.Maple, "M378 232H512V243H378Z"));
        Dice dice = new("reeds");
        for (int i = 0; i < 18; i++)
        {
            float x = dice.Roll(280, 640), top = dice.Roll(296, 334), lean = dice.Roll(-8, 8);
            brush.Segment(x, Height, x + lean, top, 0x6CA860, 3);
            brush.Segment(x + lean, top, x + lean * 1.3f, top - 14, Palette.Oak, 8);
        }

        for (int i = 0; i < 16; i++) Firefly(brush, dice.Roll(10, 630), dice.Roll(150, 320));
        IconPictures.Draw(brush, "mushroom", SKRect.Create(24, 290, 60, 60));
        Walker(brush, Headwear.Pointed, Palette.Violet, "lantern");
    }

    private static void Peak(Brush brush)
    {
        Distance(brush, Embers, "peak");
        Road(brush, 0xB8687C);
        brush.Glow(400, 90, 150, 0xFF9A4A, .8f);
        for (int i = 0; i < 5; i++) brush.Disc(404 + i * i * 5, 76 - i * 15, 13 + i * 4, Palette.Rose, .7f - i * .1f);
        Thing(brush, (0x8A5A84, "M240 272Q340 200 364 96H436Q460 200 560 272Z"),
            (0xFFA040, "M364 96H436L446 134Q434 148 426 128Q418 196 404 134Q390 166 380 130Q366 152 354 132Z"),
            (Palette.Lamp, "M366 272Q368 222 400 220Q432 222 434 272Z"));
        IconPictures.Draw(brush, "dragon_red", SKRect.Create(372, 220, 56, 56));
        Walker(brush, Headwear.Helm, Palette.Coral, "sword");
    }

    private static void Sky(Brush brush, Mood mood, string seed)
    {
        Dice dice = new(seed);
        Landscape.Sky(brush, Width, 230, mood, seed);
        for (int i = 0; i < 4; i++) Landscape.Cloud(brush, 70 + i * 165, dice.Roll(60, 150), dice.Roll(80, 150), mood.Cloud, .6f, seed + i);
    }

    private static void Distance(Brush brush, Mood mood, string seed)
    {
        Sky(brush, mood, seed);
        for (int i = 0; i < 3; i++) Landscape.Hills(brush, Width, 195 + i * 30, Height, 24 - i * 8, mood.Hills[i], seed + i, i < 2 ? 12 : 0);
    }

    private static void Road(Brush brush, uint color)
    {
        using SKPath road = Shapes.Svg("M356 266Q330 286 230 298T40 362H270Q280 330 350 310T412 266Z");
        brush.Shape(road, color, .85f);
    }

    private static void Firefly(Brush brush, float x, float y)
    {
        brush.Glow(x, y, 13, 0xE8FF8A, .6f);
        brush.Disc(x, y, 2.2f, 0xF8FFC8);
    }

    private static void Walker(Brush brush, Headwear hat, uint cloth, string holds) =>
        new Doll { Hat = hat, HatColor = cloth, Cloth = cloth, Stride = .6f, FrontArm = 55, Holds = holds, HoldSize = 34 }.Draw(brush, 170, 342, 112);

    private static void Thing(Brush brush, params (uint Color, string Path)[] parts) => Relief.Draw(brush.Canvas, 1.4f, 3, parts);
}
