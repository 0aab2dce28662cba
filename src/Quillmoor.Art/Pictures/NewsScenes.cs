/*
 * Paints small framed scenes, chosen by name. Paint draws the frame, clips to the space inside it,
 * and runs the method that the table holds for the name on a new instance, which carries just the
 * brush. A scene first calls a backdrop such as Room or Outdoors, and then places icons and
 * figures through Put, Stand and their relatives, from back to front. The order of calls is the
 * depth of the picture. Positions are those of the whole picture, of which x 14 to 626 and y 14 to
 * 186 stay visible.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>What the news tell, each in a small scene of its own: 640 by 200, and readable at a third of that.</summary>
public sealed class NewsScenes
{
    public const int Width = 640, Height = 200;

    /// <summary>Where everybody stands, unless he is farther away.</summary>
    private const float Floor = 178;

    /// <summary>
    /// The entries take the scene as an argument, because a static table has no instance to call. A
    /// new scene needs its method and an entry here; Names then lists it too.
    /// </summary>
    private static readonly Dictionary<string, Action<NewsScenes>> Scenes = new(StringComparer.Ordinal)
    {
        ["welcome"] = scene => scene.Welcome(),
        ["neighbours"] = scene => scene.Neighbours(),
        ["invitation"] = scene => scene.Invitation(),
        ["guestbook"] = scene => scene.GuestBook(),
        ["goblins"] = scene => scene.GoblinHoard(),
        ["payday"] = scene => scene.PayDay(),
        ["training"] = scene => scene.Training(),
        ["podium"] = scene => scene.Podium(),
        ["growth"] = scene => scene.Growth(),
        ["summons"] = scene => scene.Summons(),
        ["honor"] = scene => scene.GuestsOfHonor(),
        ["stars"] = scene => scene.ShowerOfStars(),
        ["shelf"] = scene => scene.GoodShelf(),
        ["gems"] = scene => scene.Gems(),
        ["market"] = scene => scene.Market(),
        ["store"] = scene => scene.FreeStore(),
        ["beach"] = scene => scene.BeachDay(),
        ["pumpkins"] = scene => scene.PumpkinNight(),
        ["gorvath"] = scene => scene.Gorvath(),
        ["lindelle"] = scene => scene.Lindelle(),
    };

    /// <summary>
    /// Shared figures that several scenes vary. "with" makes a changed copy, so one scene's clothes
    /// and poses don't reach another.
    /// </summary>
    private static readonly Doll
        Mage = new() { Hat = Headwear.Pointed, Cloth = 0x6E52B8, Hair = 0xE77FA0, FrontArm = 60 },
        Knight = new() { Hat = Headwear.Helm, HatColor = Palette.Coral, Cloth = 0x5E7CC0, FrontArm = 50 },
        Archer = new() { Hat = Headwear.Cap, HatColor = 0x4E9A58, Cloth = 0x5FA860, Hair = 0xD8843A, FrontArm = 50 },
        Priest = new() { Hat = Headwear.Mitre, Cloth = 0xE8B0C4, Hair = 0x8A5236, FrontArm = 50 },
        Coach = new() { Hat = Headwear.Cap, HatColor = Palette.Coral, Cloth = 0x3E9A90, Hair = 0x6A3B34, Skin = Palette.Skin[3], FrontArm = 150 },
        Smith = new() { Hat = Headwear.Kerchief, HatColor = Palette.Coral, HasApron = true, Cloth = 0xC8A07A },
        Sandy = new() { Hat = Headwear.Kerchief, HatColor = Palette.Sky, Cloth = 0xF0A040, Hair = 0xFFD870, Skin = Palette.Skin[2] },
        Barbarian = new() { HasBeard = true, Hat = Headwear.Helm, HatColor = Palette.Coral, Cloth = 0x8A5236, Hair = 0xD8643A },
        Goblin = new() { Folk = Folk.Goblin, Cloth = 0xB8505A, FrontArm = 100 };

    private readonly Brush brush;

    private NewsScenes(Brush brush) => this.brush = brush;

    public static IReadOnlyCollection<string> Names => Scenes.Keys;

    internal static void Paint(Brush brush, string name)
    {
        brush.Wood(0, 0, Width, Height, 28);
        brush.Block(11, 11, 618, 178, 20, Palette.Ink);
        // A name that isn't in the table throws here, and upper and lower case count as different.
        // The clip must end before the light rim is drawn over the edge.
        using (brush.Inside(14, 14, 612, 172, 18)) Scenes[name](new(brush));
        brush.Line(14, 14, 612, 172, 18, Palette.White, 2, .25f);
    }

    private void Welcome()
    {
        Room(0xE8A070, 0xC8704A);
        Put("door", 100, Floor - 6, 142);
        brush.Glow(100, 110, 110, Palette.Lamp, .55f);
        Stand(Mage with { Stride = .6f, FrontArm = 130 }, 178, 108);
        Stand(Knight with { Stride = .5f, Holds = "bag" }, 68, 104);
        Table(392, 150, "tea", "cake", "pie");
        Stand(Doll.Innkeeper("mug", arm: 130, size: 40), 540, 116, looksLeft: true);
        Put("lantern", 300, 84, 54);
    }

    private void Neighbours()
    {
        Outdoors(LandscapeColors.Evening, 0x4E6E78);
        // Each house is drawn in its own coordinates, moved to its foot and scaled down. The glow
        // grows with the scale, for instance to 76 at .19, and goes first so that it stays behind
        // the house.
        foreach ((float x, float foot, float scale) in ((float, float, float)[])[(120, 148, .19f), (330, 128, .13f), (520, 152, .21f)])
        {
            brush.Glow(x, foot - 40, 400 * scale, Palette.Lamp, .4f);
            using (brush.At(x, foot, scale)) new InnFront(brush).Draw();
        }

        Stand(Doll.Innkeeper("lantern", arm: 150, size: 40), 228, 86);
        Stand(Priest with { Hat = Headwear.Kerchief, HatColor = Palette.Teal, HasApron = true, BackArm = 140 }, 420, 84, looksLeft: true);
    }

    private void Invitation()
    {
        Outdoors(LandscapeColors.Day, 0x78B56C);
        Road(0xF0CE9A);
        using (brush.At(536, 156, .23f)) new InnFront(brush).Draw();
        Props.Signpost(brush, 74, Floor);
        Stand(Archer with { Stride = .7f, Holds = "backpack", FrontArm = 30 }, 190, 100);
        Stand(Mage with { Stride = .5f, FrontArm = 150, Holds = "mail" }, 282, 104);
        Put("heart", 366, 92, 46);
        Stand(Doll.Innkeeper("", arm: 50, size: 0) with { BackArm = 140 }, 430, 96, looksLeft: true);
    }

    private void GuestBook()
    {
        Room(0x9C80C0, 0xB0644A);
        Shelf(104, 74, "book", "cookbook", "herbal");
        Put("desk", 330, Floor + 6, 150);
        Put("quest", 330, 92, 62);
        Put("quill", 378, 82, 58);
        Stand(Doll.Innkeeper("", arm: 70, size: 0) with { Hair = 0xF0ECE8, HasApron = false, Cloth = Palette.Coral }, 222, 116);
        Stand(Knight with { FrontArm = 100 }, 450, 106, looksLeft: true);
        Stand(Goblin with { Cloth = 0x4E9A88, Holds = "gift" }, 540, 88, looksLeft: true);
    }

    private void GoblinHoard()
    {
        Cellar();
        Heap("coin", 330, 40, 7);
        Put("chest", 330, Floor, 92);
        Stand(Goblin with { Holds = "coin", FrontArm = 140 }, 208, 92);
        Stand(Goblin with { Cloth = 0x5E7CC0, Holds = "quill" }, 452, 88, looksLeft: true);
        Stand(Goblin with { Cloth = 0x9A6AC0, Holds = "bag" }, 100, 74);
        foreach (float x in (float[])[50, 590]) Candle(x, 120);
        Heap("coin", 560, 30, 4);
    }

    private void PayDay()
    {
        Outdoors(LandscapeColors.Evening, 0x4C5A78);
        Road(0xE8B27C);
        uint[] shirts = [0xB8505A, 0x4E9A88, 0x9A6AC0, 0xD89A3C];
        for (int i = 0; i < shirts.Length; i++)
        {
            // Neighbours alternate by i % 2 so that the row doesn't look copied. For i = 1, x is
            // 220, the goblin is 90 high instead of 82, strides by -.7 with the arm at 90, and the
            // bag rests at 128.
            float x = 90 + i * 130;
            Put("bag", x - 26, Floor - 42 - i % 2 * 8, 60);
            Stand(Goblin with { Cloth = shirts[i], Stride = i % 2 == 0 ? .8f : -.7f, FrontArm = i % 2 * 60 + 30 }, x, 82 + i % 2 * 8);
            Put("coin", x + 58, Floor - 4 + i % 2 * 4, 24);
            Put("coin", x + 74, 92 - i % 2 * 22, 24);
        }
    }

    private void Training()
    {
        Outdoors(LandscapeColors.Day, 0x86B864);
        Road(0xE8C890);
        Put("target", 560, Floor - 4, 118);
        Stand(Coach with { FrontArm = 100, BackArm = 130, Holds = "bell", HoldSize = 38 }, 84, 118);
        // The stars lie behind each runner, 46 and 62 to the left, as the runners lean and stride
        // to the right.
        foreach ((Doll who, float x) in ((Doll, float)[])[(Knight, 214), (Mage, 312), (Archer, 410)])
        {
            Stand(who with { Stride = .95f, FrontArm = 80, BackArm = 60 }, x, 100, lean: 10);
            brush.Star(x - 46, 66, 11, Palette.Honey);
            brush.Star(x - 62, 88, 7, Palette.Honey);
        }
    }

    private void Podium()
    {
        brush.Block(14, 14, 612, 172, 0, 0x7A5CC0, 0x3A2E6C);
        brush.Rays(320, 120, 420, Palette.Butter, .5f, 18, .1f);
        Confetti();
        foreach ((float x, float high, uint color) in ((float, float, uint)[])
                 [(210, 44, Palette.Steel), (320, 68, Palette.Lamp), (430, 32, 0xD08A5A)])
        {
            // Blocks reach down to 196, past the visible edge at 186, so their lower round corners
            // don't show. The front is inset by 3 and leaves a dark border.
            brush.Block(x - 54, 186 - high, 108, high + 10, 8, Palette.Ink);
            brush.Block(x - 51, 189 - high, 102, high + 10, 6, Palette.Light(color, .3f), Palette.Dark(color, .15f));
        }

        // The feet belong to the block heights above: 188 minus 44, 68 and 32 gives 144, 120 and
        // 156. Change them together.
        Stand(Knight with { FrontArm = 105, BackArm = 130, Holds = "medal", HoldSize = 34 }, 210, 78, foot: 144);
        Stand(Mage with { Hat = Headwear.Crown, FrontArm = 110, BackArm = 140, Holds = "trophy", HoldSize = 44 }, 320, 78, foot: 120);
        Stand(Archer with { FrontArm = 105, BackArm = 130, Holds = "medal", HoldSize = 34 }, 430, 78, foot: 156, looksLeft: true);
        Stand(Coach with { FrontArm = 80, Holds = "quest" }, 80, 116);
        Put("gift", 548, Floor, 74);
    }

    private void Growth()
    {
        Outdoors(LandscapeColors.Evening, 0x4E7A70);
        Road(0xE8B27C);
        Put("tent", 90, Floor - 14, 78);
        using (brush.At(238, 164, .15f)) new InnFront(brush).Draw();
        using (brush.At(442, 168, .245f)) new InnFront(brush).Draw();
        brush.Glow(442, 130, 100, Palette.Lamp, .4f);
        // The gems grow from 34 over 40 to 52, from the tent to the larger house.
        foreach ((float x, float y, float size) in ((float, float, float)[])[(90, 84, 34), (238, 62, 40), (548, 80, 52)]) Put("gem", x, y, size);
        Stand(Doll.Innkeeper("hammer", arm: 130, size: 36), 338, 84);
    }

    private void Summons()
    {
        Night(0x3A2C6C, 0x6A4AA0);
        Shelf(96, 70, "book", "hymnbook", "lightbook");
        Shelf(544, 70, "herbal", "book", "morningbook");
        brush.Glow(320, 110, 190, 0xC9A2F0, .8f);
        brush.Rays(320, 100, 230, 0xE8D0FF, .4f, 16);
        Put("portal", 320, 168, 148);
        Stand(Knight with { FrontArm = 80, BackArm = 140 }, 320, 90, foot: 152);
        // Comes after the knight and covers his feet, so that he rises from the book. Its foot at
        // 206 is below the visible edge and is cut off.
        Put("book", 320, 206, 78);
        Stand(Mage with { FrontArm = 120, Holds = "wand" }, 168, 112);
        Stand(Priest with { BackArm = 130 }, 476, 104, looksLeft: true);
    }

    private void GuestsOfHonor()
    {
        Room(0xC8506A, 0x8A4450);
        using (SKPath carpet = Shapes.Svg("M280 120L360 120L470 190L170 190Z")) brush.Shape(carpet, 0xF06B70, 0xB83E58, 2);
        // Drawn after the carpet, whose far end at y 120 disappears behind the door standing at
        // 140.
        Put("door", 320, 140, 116);
        brush.Glow(320, 90, 110, Palette.Butter, .6f);
        Stand(Knight with { Hat = Headwear.Crown, Cloth = 0xF0D8F0, FrontArm = 60 }, 290, 94, foot: 168);
        Stand(Mage with { Hat = Headwear.Crown, Cloth = 0xFFD890, Hair = 0x5A3A8A }, 362, 90, foot: 172, looksLeft: true);
        Stand(Doll.Innkeeper("", arm: 60, size: 0), 130, 108, lean: 16);
        Stand(Archer with { BackArm = 140 }, 520, 104, looksLeft: true);
        foreach (float x in (float[])[52, 588]) Candle(x, 96);
    }

    private void ShowerOfStars()
    {
        Outdoors(LandscapeColors.Night, 0x2E4466);
        Dice dice = new("shower of stars");
        // Stars are 54 apart and shift by up to 12 either way, so they keep their order and at
        // least 30 between them. The tail goes up to the right and is drawn first: a star of size
        // 10 gets one 50 long across and 26 up.
        for (int i = 0; i < 11; i++)
        {
            float x = 60 + i * 54 + dice.Roll(-12, 12), y = dice.Roll(36, 104), size = dice.Roll(7, 15);
            brush.Segment(x, y, x + size * 5, y - size * 2.6f, Palette.Butter, size * .5f, .35f);
            brush.Star(x, y, size, i % 3 == 0 ? 0xFFE9A8u : Palette.Honey);
        }

        Stand(Mage with { BackArm = 150 }, 214, 84);
        Stand(Doll.Innkeeper("starcatcher", arm: 115, size: 54), 318, 88);
        Stand(Knight with { BackArm = 150 }, 428, 84, looksLeft: true);
    }

    private void GoodShelf()
    {
        Room(0xB86A5C, 0x6A5068);
        brush.Glow(560, 130, 150, 0xFF8A3A, .8f);
        Put("campfire", 560, Floor, 96);
        Shelf(190, 104, "sunplate", "rainbow", "crown", "greatsword", "shield_4");
        Put("anvil", 446, Floor + 4, 92);
        Stand(Smith with { FrontArm = 118, Holds = "feather" }, 350, 112, looksLeft: true);
        foreach ((float x, float y) in ((float, float)[])[(90, 50), (190, 40), (290, 54)]) brush.Star(x, y, 8, Palette.Butter);
    }

    private void Gems()
    {
        Room(0x5FA8A0, 0xA86A4C);
        foreach (float x in (float[])[250, 420])
        {
            brush.Glow(x, 110, 90, 0xF0B0FF, .5f);
            // The heap stands at 132 and is drawn before the box, which reaches down to 180, so
            // the gems seem to lie in it.
            Heap("gem", x, 38, 5, Floor - 46);
            Put("box", x, Floor + 2, 96);
        }

        Stand(Doll.Innkeeper("quest", arm: 100, size: 44), 110, 114);
        Put("question", 170, 74, 44);
        Stand(Archer with { Holds = "gem", FrontArm = 140 }, 540, 104, looksLeft: true);
    }

    private void Market()
    {
        Outdoors(LandscapeColors.Day, 0xC8B47A);
        Bunting();
        foreach ((float x, string goods) in ((float, string)[])[(110, "pumpkin"), (320, "gift"), (530, "potion")])
        {
            Put("shop", x, 154, 124);
            // The goods stand on the floor line, 24 lower than the shop, and therefore look
            // nearer.
            Put(goods, x + 58, Floor, 42);
        }

        Stand(Mage with { Stride = .5f, Holds = "bag" }, 216, 92);
        Stand(Goblin with { Cloth = 0x4E9A88, Holds = "apple", FrontArm = 130 }, 426, 80, looksLeft: true);
    }

    private void FreeStore()
    {
        Room(0x7CB88A, 0xB0784C);
        Shelf(320, 76, "gem", "chest", "potion", "ticket", "gem");
        brush.Wood(170, 122, 300, 70, 10);
        Stand(Goblin with { Cloth = 0xFFF3D9, HasApron = true, Holds = "gift", FrontArm = 120, HoldSize = 48 }, 96, 98);
        Stand(Priest with { BackArm = 140 }, 540, 106, looksLeft: true);
        // Comes after the counter, whose top is at 122; a foot at 130 sets the gifts upon its
        // surface.
        Heap("gift", 320, 54, 3, 130);
    }

    private void BeachDay()
    {
        brush.Block(14, 14, 612, 90, 0, 0x58B8F0, 0xC8F0F4);
        brush.Disc(520, 50, 26, 0xFFF0B0);
        brush.Glow(520, 50, 90, Palette.Butter, .7f);
        // The sea overlaps the sky, which ends at 104, and goes down to 138. The sand line below
        // swings between 123 and 137, so no gap opens between water and beach.
        brush.Block(14, 88, 612, 50, 0, 0x2FA8C0, 0x7FE0DC);
        for (int i = 0; i < 9; i++) brush.Block(30 + i * 70, 98 + i % 3 * 10, 34, 4, 2, Palette.White, .7f);
        Landscape.Land(brush, 640, x => 130 + 7 * MathF.Sin(x / 60), 190, 0xFFE2A6, 0xE8B878);
        Put("umbrella", 150, 160, 128);
        Stand(Sandy with { Holds = "icecream", FrontArm = 110 }, 190, 104);
        Put("castle", 380, Floor, 82);
        Put("shell", 300, Floor + 4, 46);
        Put("shell", 464, Floor, 38);
        Stand(Knight with { Cloth = 0xF48FB0, BackArm = 140 }, 554, 100, looksLeft: true);
    }

    private void PumpkinNight()
    {
        Outdoors(LandscapeColors.Night, 0x3A3460);
        Landscape.Moon(brush, 540, 56, 28);
        Put("tree", 74, 160, 130);
        foreach ((float x, float size) in ((float, float)[])[(170, 70), (268, 96), (400, 60), (470, 82), (586, 62)])
        {
            // The glow scales with the pumpkin and goes first: a size of 96 puts its middle at
            // about 140, with a radius of 96.
            brush.Glow(x, Floor - size * .4f, size, 0xFF9A3A, .6f);
            Put("pumpkin", x, Floor + 4, size);
        }

        Put("ghost", 350, 104, 72);
        Stand(Mage with { Holds = "lantern", FrontArm = 120 }, 340, 92, looksLeft: true);
    }

    private void Gorvath()
    {
        brush.Block(14, 14, 612, 172, 0, 0x5A78C0, 0xC8E0F4);
        Landscape.Hills(brush, 640, 110, 190, 26, 0x9CB8E4, "snow far", 8);
        Landscape.Land(brush, 640, x => 146 + 6 * MathF.Sin(x / 70), 190, 0xFFFFFF, 0xC4D8F4);
        Stand(Barbarian with { Holds = "axe", HoldSize = 62, FrontArm = 115 }, 320, 122);
        foreach ((float x, float size) in ((float, float)[])[(110, 70), (212, 54), (430, 60), (536, 78)]) Put("orb", x, Floor, size);
        Put("snowman", 596, 128, 54);
        // Last of all, so that flakes fall in front of the figures too.
        Snow();
    }

    private void Lindelle()
    {
        Outdoors(LandscapeColors.Day, 0x8CC87A);
        for (int i = 0; i < 3; i++)
        {
            // Each gust is one smooth wave, since T mirrors the control point before it. The first
            // runs from (40, 60) by way of (330, 60) to (590, 44), bending up and then down.
            float y = 60 + i * 34, middle = 330 + i * 40;
            using SKPath gust = Shapes.Of($"M{40 + i * 30} {y}Q{middle - 130} {y - 40} {middle} {y}T590 {y - 16}");
            brush.Trace(gust, Palette.White, 5, .6f);
        }

        Stand(new Doll { Hat = Headwear.Hood, HatColor = 0x4E9A58, Cloth = 0x9CD080, Hair = 0xFFE08A, FrontArm = 100, BackArm = 140 }, 190, 112);
        foreach ((float x, float y, float size, float turn) in ((float, float, float, float)[])
                 [(290, 100, 50, -18), (370, 66, 44, 14), (450, 112, 56, -8), (540, 72, 48, 20), (90, 64, 40, -24)])
            using (brush.At(x, y, degrees: turn)) IconPictures.Draw(brush, "mail", SKRect.Create(-size / 2, -size / 2, size, size));
        foreach (float x in (float[])[60, 300, 400, 500, 590]) Put("flower", x, Floor + 6, 42);
    }

    /// <summary>
    /// The point x, foot is where the figure touches the ground. The shadow is centred there,
    /// scales with the height, and has to be painted before the figure. Pass foot for somebody who
    /// stands farther back or on something.
    /// </summary>
    private void Stand(Doll who, float x, float height, bool looksLeft = false, float lean = 0, float foot = Floor)
    {
        using (SKPath shadow = Shapes.Oval(x, foot, height * .27f, height * .06f)) brush.Shape(shadow, Palette.Ink, .3f);
        who.Draw(brush, x, foot, height, looksLeft, lean);
    }

    /// <summary>
    /// Places a square icon by the middle of its lower edge, so things of different sizes with the
    /// same foot stand on one line. A size of 142 at x 100 and foot 172 fills x 29 to 171 and y 30
    /// to 172.
    /// </summary>
    private void Put(string thing, float x, float foot, float size) =>
        IconPictures.Draw(brush, thing, SKRect.Create(x - size / 2, foot - size, size, size));

    /// <summary>
    /// Piece 0 lies in the middle and the others go right and left in turn, so the steps are 0, 1,
    /// -1, 2, -2, each .62 of the size. Pieces are lifted by 0, .2 or .4 of the size in turn. With
    /// size 40, piece 2 is 24.8 to the left and 16 up. Counting down paints the middle one last, in
    /// front.
    /// </summary>
    private void Heap(string thing, float x, float size, int count, float foot = Floor + 4)
    {
        for (int i = count - 1; i >= 0; i--) Put(thing, x + (i % 2 * 2 - 1) * ((i + 1) / 2) * size * .62f, foot - i % 3 * size * .2f, size);
    }

    private void Shelf(float x, float y, params ReadOnlySpan<string> things)
    {
        const float step = 50;
        float width = things.Length * step + 14;
        // Things are centred on x; dividing by 2f keeps the half steps of an even number. Three
        // stand at -50, 0 and 50. Their feet go 2 below the top of the board, which is painted
        // afterwards and covers them.
        for (int i = 0; i < things.Length; i++) Put(things[i], x + (i - (things.Length - 1) / 2f) * step, y + 2, 46);
        brush.Wood(x - width / 2, y, width, 14, 5);
    }

    private void Table(float x, float width, params ReadOnlySpan<string> things)
    {
        // Legs and things come before the board, which spans 126 to 144 and hides the tops of the
        // legs and the lowest 4 of the things. The height is fixed; only place and width can be
        // chosen.
        foreach (int side in (int[])[-1, 1]) brush.Segment(x + side * width * .36f, 138, x + side * width * .36f, 180, Palette.Walnut, 11);
        for (int i = 0; i < things.Length; i++) Put(things[i], x + (i - (things.Length - 1) / 2f) * 48, 130, 46);
        brush.Wood(x - width / 2, 126, width, 18, 8);
    }

    private void Candle(float x, float y)
    {
        brush.Glow(x, y, 60, Palette.Lamp, .6f);
        // The given point is the middle of the glow, not the foot: the icon reaches from 18 above
        // it to 34 below.
        Put("candle", x, y + 34, 52);
    }

    /// <summary>
    /// Needs this order, because each layer hides the rough end of another: the skirting covers the
    /// lower ends of the stripes, and the floor covers the wall from 142 down. The lamp light comes
    /// last and lies over both wall and floor.
    /// </summary>
    private void Room(uint wall, uint floor)
    {
        brush.Block(14, 14, 612, 140, 0, Palette.Dark(wall, .3f), Palette.Light(wall, .12f));
        for (int i = 0; i < 16; i++) brush.Block(14 + i * 40, 26, 16, 112, 0, Palette.White, .07f);
        brush.Block(14, 132, 612, 10, 0, Palette.Walnut);
        brush.Block(14, 142, 612, 48, 0, Palette.Light(floor, .1f), Palette.Dark(floor, .2f));
        for (int i = 0; i < 4; i++) brush.Block(14, 150 + i * 11, 612, 2, 0, Palette.Ink, .16f);
        brush.Wood(0, 8, 640, 16, 4);
        brush.Glow(320, 60, 240, Palette.Lamp, .35f);
    }

    private void Cellar()
    {
        brush.Block(14, 14, 612, 172, 0, 0x3E3060, 0x7A5A86);
        Dice dice = new("news cellar");
        // Odd rows move half a stone to the left. Nine stones are enough even then: the last one
        // starts at 570 and ends at 642, beyond the visible edge.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 9; i++)
                brush.Block(i * 76 - row % 2 * 38, 16 + row * 34, 72, 30, 10, dice.OneIn(2) ? 0x8E72A0u : 0x76608E, .45f);
        brush.Block(14, 150, 612, 40, 0, 0x6A4E70, 0x4E3860);
        brush.Glow(330, 140, 200, Palette.Lamp, .6f);
    }

    private void Night(uint top, uint low) => brush.Block(14, 14, 612, 172, 0, top, low);

    /// <summary>
    /// The seeds and heights are fixed, so outdoor scenes share one skyline and differ by colours
    /// and ground. The ground line swings between 146 and 154, well above the floor line.
    /// </summary>
    private void Outdoors(LandscapeColors colors, uint ground)
    {
        Landscape.Sky(brush, Width, 130, colors, "news sky");
        Landscape.Hills(brush, Width, 112, Height, 18, colors.Hills[0], "news far", 10);
        Landscape.Hills(brush, Width, 130, Height, 12, colors.Hills[1], "news near");
        Landscape.Land(brush, Width, x => 150 + 4 * MathF.Sin(x / 80), Height, Palette.Light(ground, .12f), Palette.Dark(ground, .1f));
    }

    /// <summary>
    /// Call it after Outdoors, or the ground would cover it. Its edge lies between 161 and 167, so
    /// figures on the floor line at 178 stand on the road.
    /// </summary>
    private void Road(uint color) =>
        Landscape.Land(brush, Width, x => 164 + 3 * MathF.Sin(x / 90), Height, Palette.Light(color, .1f), Palette.Dark(color, .16f));

    private void Bunting()
    {
        using SKPath rope = Shapes.Svg("M14 30Q170 62 320 34Q470 62 626 30");
        brush.Trace(rope, Palette.Walnut, 3);
        for (int i = 0; i < 15; i++)
        {
            // Follows the rope with two sine arches instead of measuring the curve: y is 30 at x
            // 14, 320 and 626 and 45 halfway between. If the rope changes, this has to change with
            // it.
            float x = 36 + i * 40, y = 30 + 15 * MathF.Abs(MathF.Sin((x - 14) / 306 * MathF.PI));
            using SKPath flag = Shapes.Of($"M{x - 11} {y}L{x + 11} {y}L{x} {y + 22}Z");
            brush.Shape(flag, Palette.Cloth[i % Palette.Cloth.Length]);
        }
    }

    /// <summary>
    /// Covers what was painted before, so the podium scene calls it after the rays and before
    /// blocks and winners.
    /// </summary>
    private void Confetti()
    {
        Dice dice = new("news confetti");
        for (int i = 0; i < 60; i++) brush.Block(dice.Roll(20, 620), dice.Roll(16, 180), 7, 5, 2, dice.Pick(Palette.Cloth), .9f);
    }

    private void Snow()
    {
        Dice dice = new("news snow");
        for (int i = 0; i < 70; i++) brush.Disc(dice.Roll(16, 624), dice.Roll(16, 184), dice.Roll(1.5f, 4), Palette.White, .85f);
    }
}
