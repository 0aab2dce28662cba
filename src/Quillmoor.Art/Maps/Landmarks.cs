/*
 * Paints one of the four campaign dungeons from outside, around the brush's current origin. Paint
 * picks the method by number, and each method stacks its shapes from back to front with MapProps,
 * adding its entrance through Gate and, in two of them, a pair of Eyes inside it. The colour set
 * passed in decides the light, so the same drawing serves day and night: built parts go through
 * colors.Lit, while foliage, rock and fire take their colours straight from the set.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The four dungeons of the campaign from outside. Each has its gate on the origin and is some 260 high.</summary>
internal sealed class Landmarks(Brush brush, MapColors colors)
{
    private readonly MapProps props = new(brush, colors);

    /// <param name="dungeon">From 1.</param>
    public void Paint(int dungeon)
    {
        // 1 gives Caves and 4 gives Peak; a number outside 1 to 4 throws an
        // IndexOutOfRangeException.
        Action[] all = [Caves, Woods, Abbey, Peak];
        all[dungeon - 1]();
    }

    /// <summary>The inn on its rock, and what has opened under it.</summary>
    private void Caves()
    {
        props.Shadow(140);
        props.Thing((Palette.Dark(colors.Rock, .15f), "M-140 0Q-138 -50 -112 -66L-98 -108H96L112 -70Q140 -50 142 0Q0 22 -140 0Z"),
            (colors.Rock, "M-118 5Q-116 -44 -88 -58L-80 -108H-20L-36 -50L-46 10Z"), (colors.Rock, "M50 10L40 -60L30 -108H84L92 -56Q118 -40 120 5Z"),
            (Palette.Light(colors.Grass, .12f),
                "M-106 -106Q-96 -136 0 -138Q96 -136 106 -106Q104 -86 88 -94Q76 -78 60 -92Q40 -84 24 -96Q0 -88 -22 -96Q-44 -78 -60 -93"
                + "Q-80 -76 -90 -94Q-106 -88 -106 -106Z"));
        using (brush.At(0, -110, .235f)) new InnFront(brush, isLit: !colors.IsNight).Draw();
        // Needs a fourth crown colour. Sunset and Honor have four; Invasion has three, so this
        // index would throw with it.
        using (brush.At(-76, -108, .8f)) props.Tree(colors.Crowns[3]);
        using (brush.At(78, -106, .8f)) props.Fir();
        // The opening comes before its timber, so that the posts and the lintel overlap its edges.
        Gate("M-36 10V-36Q-34 -72 0 -72Q34 -72 36 -36V10Z", Palette.Sky);
        props.Thing((colors.Lit(Palette.Oak), "M-46 12V-62H-35V12ZM35 12V-62H46V12Z"), (colors.Lit(Palette.Maple), "M-54 -72L54 -76V-62L-54 -59Z"));
        props.Stroke("M-35 -38L-12 -60M-35 -60L-22 -50M-35 -48Q-26 -52 -23 -60", Palette.Paper, 1.5f, .8f);
        Eyes(4, -26);
        using (brush.At(-92, 10, 1.1f)) props.Crystal(Palette.Violet);
        using (brush.At(104, 10, .9f)) props.Crystal(Palette.Sky);
        using (brush.At(70, 16)) props.Mushroom(Palette.Coral);
    }

    /// <summary>The hollow tree in which the goblins' king whistles.</summary>
    private void Woods()
    {
        // Only the bark goes through Lit. Crowns already holds separate colours for each light,
        // and mixing them again would shift them twice.
        uint bark = colors.Lit(0x96583C), leaves = colors.Crowns[1];
        props.Shadow(125);
        props.Thing((bark, "M-84 8Q-44 -6 -42 -70Q-42 -104 -84 -138L-60 -156L-14 -120L20 -124L64 -160L86 -136Q44 -104 44 -66Q46 -8 88 8"
            + "Q56 16 34 6Q0 18 -32 6Q-56 16 -84 8Z"));
        props.Stroke("M-30 -100Q-24 -80 -32 -56M30 -104Q24 -84 32 -60", Palette.Dark(bark, .45f), 2.5f, .7f);
        (float X, float Y, float Size, float Shade)[] boughs =
            [(-56, -190, 1.9f, .22f), (58, -192, 1.9f, .25f), (0, -214, 2.2f, .08f), (-88, -146, 1.8f, .12f), (90, -148, 1.8f, .18f),
                (-34, -150, 1.8f, 0), (38, -152, 1.7f, .04f)];
        // The boughs follow the trunk and hide its forked ends. Later boughs cover earlier ones,
        // and the two lightest stand last in the list, so they come out in front.
        foreach ((float x, float y, float size, float shade) in boughs) Bough(x, y, size, Palette.Dark(leaves, shade));
        Gate("M-22 8V-24Q-20 -54 0 -56Q20 -54 22 -24V8Z", 0x9CF08A);
        Eyes(0, -22);
        props.Window(-6, -92, 13, 16);
        // Each lantern hangs on a line of 22 that ends at (x, y), the middle of the window's upper
        // edge; the window is 10 wide and therefore starts at x - 5.
        foreach ((float x, float y) in ((float, float)[])[(-96, -92), (-62, -84), (70, -88), (104, -98)])
        {
            brush.Segment(x, y - 22, x, y, Palette.Ink, 2);
            props.Window(x - 5, y, 10, 13);
        }

        using (brush.At(-62, 16, 1.3f)) props.Mushroom(Palette.Coral);
        using (brush.At(66, 18)) props.Mushroom(Palette.Honey);
        IconPictures.Draw(brush, "music", SKRect.Create(92, -250, 36, 36));
    }

    /// <summary>Up to its windows in the lake, and not quite upright.</summary>
    private void Abbey()
    {
        uint wall = colors.Lit(0xD8CCE0), roof = colors.Lit(0x5878C8);
        props.Patch("M-108 0Q0 56 108 0Z", Palette.Dark(colors.Water, .5f), .35f);
        // The clip is set before the tilt, so the waterline stays level while the building leans
        // by 4 degrees. Its lower edge sags from -8 at the sides to 7 in the middle. The walls run
        // on down to 20 or 30, so that their tilted feet are cut off by the water and do not show.
        using (SKPath air = Shapes.Svg("M-200 -300H200V-8Q0 22 -200 -8Z"))
        using (brush.Inside(air))
        using (brush.At(0, 0, degrees: -4))
        {
            props.Thing((Palette.Dark(wall, .14f), "M-104 20V-58H-30V20Z"), (Palette.Dark(roof, .1f), "M-112 -54L-94 -90H-30V-54Z"),
                (Palette.Dark(wall, .08f), "M48 30V-150H100V30Z"), (roof, "M40 -146L74 -226L108 -146Z"),
                (wall, "M-50 30V-104L2 -156L54 -104V30Z"), (roof, "M-62 -98L2 -170L66 -98L56 -90L2 -148L-52 -90Z"));
            // Stones are scattered without regard to the openings, so windows and gate must be
            // painted after them.
            Stones(Palette.Dark(wall, .3f));
            foreach (float x in (float[])[-92, -70]) props.Window(x, -42, 11, 26);
            props.Window(69, -72, 12, 28);
            // Window rounds its corners by half the width, which turns this square of 34 into a
            // circle around (2, -101), where the strokes below cross.
            props.Window(-15, -118, 34, 34);
            props.Stroke("M2 -118V-84M-15 -101H19M-10 -113L14 -89M14 -113L-10 -89", Palette.Ink, 1.6f, .8f);
            brush.Block(61, -138, 28, 40, 13, Palette.Ink);
            IconPictures.Draw(brush, "bell", SKRect.Create(60, -132, 30, 30));
            brush.Star(74, -232, 9);
            Gate("M-22 30V-30Q-20 -54 2 -66Q24 -54 26 -30V30Z", Palette.Violet);
            props.Stroke("M-48 -4Q-40 -30 -46 -52M-44 -24L-35 -30M98 -10Q90 -50 97 -88M94 -56L86 -62", colors.Crowns[1], 5);
        }

        // Painted after the clip and the tilt have ended: a level line of foam over the cut edge
        // of the walls.
        props.Stroke("M-112 3Q0 16 108 3", Palette.Paper, 4, .9f);
        props.Stroke("M-130 12Q-100 20 -70 20M60 21Q100 19 128 10", Palette.Paper, 2.5f, .6f);
        brush.Glow(-88, -134, 56, Palette.Paper, .45f);
        IconPictures.Draw(brush, "ghost", SKRect.Create(-116, -162, 56, 56));
    }

    /// <summary>The landlord's mountain.</summary>
    private void Peak()
    {
        brush.Glow(0, -200, 190, colors.Fire, .6f);
        (float, float, float)[] puffs = new (float, float, float)[12];
        // Puffs are filled in pairs, a large one and a smaller one at its lower right, so the
        // length must be even. The whole-number division gives steps 0 to 5, and the square bends
        // the plume to the right as it climbs. For i = 4 the step is 2: the first puff is (18,
        // -244, 25), the second (40.5, -236.5, 17.5).
        for (int i = 0; i < puffs.Length; i += 2)
        {
            float step = i / 2, x = step * step * 4.5f, y = -214 - step * 15, size = 17 + step * 4;
            puffs[i] = (x, y, size);
            puffs[i + 1] = (x + size * .9f, y + size * .3f, size * .7f);
        }

        // The smoke comes before the mountain, whose summit then covers the foot of the plume.
        brush.Smoke(Palette.Light(colors.Fire, .55f), top: .3f, bottom: .75f, puffs);

        props.Thing((Palette.Dark(colors.Ash, .12f), "M-196 -6L-140 -96L-118 -84L-70 0ZM60 0L72 -92H156L176 -56L204 -6Z"),
            (colors.Ash, "M-164 4Q-70 -70 -42 -198Q0 -210 42 -198Q70 -70 166 4Q0 26 -164 4Z"));
        props.Patch("M42 -198Q70 -70 166 4Q110 13 66 14L74 -30L44 -64L48 -110L22 -150Z", Palette.Ink, .26f);
        props.Stroke("M-52 -122L-66 -76L-58 -56L-92 -14M-100 -44L-122 -10", Palette.Light(colors.Ash, .4f), 3, .7f);
        props.Thing((colors.Fire, "M-44 -198Q0 -214 44 -198L51 -166Q44 -152 36 -168Q32 -150 40 -112Q46 -84 34 -84Q22 -88 20 -150Q12 -172 4 -154"
            + "Q-4 -136 -12 -160Q-20 -172 -26 -132Q-34 -112 -40 -132L-38 -168Q-46 -156 -51 -168Z"));
        props.Patch("M-32 -197Q0 -207 32 -197Q0 -186 -32 -197Z", Palette.Light(colors.Fire, .8f));
        Gate("M-30 14V-22Q-26 -58 0 -60Q26 -58 30 -22V14Z", colors.Fire);
        // The teeth follow the gate, since they hang and stand inside its opening.
        props.Thing((Palette.Bone, "M-24 -42L-17 -26L-13 -53ZM24 -42L17 -26L13 -53ZM-7 -57L0 -42L7 -57Z"));
        // The dragon's origin rests on the flat top of the right ridge, which lies at -92 between
        // 72 and 156.
        using (brush.At(118, -94, .5f)) Props.Dragon(brush, 0, 0);
        Dice dice = new("embers");
        for (int i = 0; i < 14; i++) brush.Disc(dice.Roll(-80, 80), dice.Roll(-280, -205), dice.Roll(1.5f, 3), Palette.Light(colors.Fire, .5f));
    }

    /// <summary>
    /// The path itself is scaled, not the brush, so the ink line stays 2.2 wide at each size. The
    /// highlight is drawn through a scaled brush and does thicken: 1.8 at size 1.9 comes out as
    /// about 3.4.
    /// </summary>
    private void Bough(float x, float y, float size, uint color)
    {
        using SKPath outline = Shapes.Svg("M-14 17Q-29 14 -24 0Q-26 -14 -12 -15Q-2 -28 11 -18Q26 -17 24 -2Q30 14 14 16Q0 24 -14 17Z");
        outline.Transform(SKMatrix.CreateScaleTranslation(size, size, x, y));
        using Relief bough = new();
        bough.Share(color, outline, outline.Bounds).Draw(brush.Canvas, 2.2f);
        using (brush.At(x, y, size)) props.Stroke("M-16 -3Q-15 -10 -8 -10M-2 -15Q3 -18 7 -14", Palette.Light(color, .5f), 1.8f);
    }

    private void Stones(uint color)
    {
        // The ranges span the middle wall and the right tower: a stone 13 wide that starts at 84
        // ends at 97, inside the tower's edge at 100.
        Dice dice = new("abbey");
        for (int i = 0; i < 26; i++) brush.Block(dice.Roll(-46, 84), dice.Roll(-86, 0), 13, 6, 2, color, .35f);
    }

    /// <summary>
    /// The first glow is clipped to the opening and fills it with light; the second, much fainter,
    /// is painted after the clip has ended and spills over the surroundings. Both are centred on x
    /// = 0 near the ground, so the outline has to stand about the origin.
    /// </summary>
    private void Gate(string outline, uint glow)
    {
        using SKPath gate = Shapes.Svg(outline);
        brush.Shape(gate, Palette.Night, Palette.Dark(glow, .45f), 3);
        using (brush.Inside(gate)) brush.Glow(0, 14, 56, glow, .95f);
        brush.Glow(0, 4, 64, glow, .3f);
    }

    /// <summary>Somebody is at home.</summary>
    private void Eyes(float x, float y)
    {
        // Each eye is 8 wide and centred 7 from x, with its pupil 1 to the left of the middle, so
        // both look left. An x of 4 puts the eyes at -3 and 11.
        foreach (float side in (float[])[-7, 7])
        {
            brush.Block(x + side - 4, y - 6, 8, 11, 4, Palette.Butter);
            brush.Disc(x + side - 1, y, 2.2f, Palette.Ink);
        }
    }
}
