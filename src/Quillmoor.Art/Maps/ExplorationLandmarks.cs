/*
 * Draws the twelve landmarks of the exploration map from simple shapes, signs and icons. Paint
 * picks one by its number, and the caller has already moved the brush to where it stands. Within a
 * landmark, y is negative upwards from the foot, and parts are painted from back to front, so the
 * order of statements decides what covers what. At places a smaller part, such as a lantern or a
 * stall, on an origin of its own.
 */
namespace Quillmoor.Art.Maps;

/// <summary>What each spot of the exploration map is named after. All stand on the origin.</summary>
internal sealed class ExplorationLandmarks(Brush brush, MapProps props)
{
    private const uint Stone = 0xB4A0C4, PaleStone = 0xD0BCDC, DarkStone = 0x8C78A4, Moss = 0x6CA050;

    /// <param name="spot">From 1.</param>
    public void Paint(int spot)
    {
        // The order of this list is the order of the spots along the road: spot 1 is the crossing,
        // 12 the sunken road. A number outside 1 to 12 throws.
        Action[] spots =
            [Crossing, BogBridge, StoneCircle, FishMarket, Lighthouse, Wreck, GoatPath, Quarry, Vents, ReedMaze, WitchPost, SunkenRoad];
        spots[spot - 1]();
    }

    /// <summary>
    /// The scope ends with the call, so the next part starts from the landmark's own origin again.
    /// Scales multiply when calls are nested.
    /// </summary>
    private void At(float x, float y, float scale, Action paint)
    {
        using Brush.Scope place = brush.At(x, y, scale);
        paint();
    }

    /// <summary>
    /// The upper board points right, the lower one left. It isn't in the list of spots, but other
    /// painters can call it, as Crossing does.
    /// </summary>
    public void Signpost()
    {
        props.Shadow(20);
        props.Thing((Palette.Walnut, "M-4 0V-96H4V0Z"), (Palette.Maple, "M-26 -92H30L42 -82L30 -72H-26Z"),
            (Palette.Oak, "M28 -66H-30L-42 -56L-30 -46H28Z"));
    }

    /// <summary>
    /// The side road is a filled shape, because it narrows to a point at both ends and is about 18
    /// wide where it crosses, which a stroke of one width can't do.
    /// </summary>
    private void Crossing()
    {
        const string road = "M-130 6Q0 -6 170 -40";
        uint color = MapColors.Sunset.Road, edge = Palette.Dark(color, .22f);
        using SKPath path = Shapes.Svg("M-20 -92Q-2 0 84 74L85 73Q28 -18 -18 -93Z");
        // The side road's edge goes down first, and its fill only after the main road, so that it
        // covers the main road's edges and no border runs through the crossing.
        brush.Outline(path, edge, 3.5f);
        props.Stroke(road, edge, 28);
        props.Stroke(road, color, 21);
        brush.Shape(path, color);
        At(70, -50, 1.3f, () => props.Cottage(Palette.Coral));
        At(-42, -20, 1, Signpost);
        At(-30, 34, 1.2f, props.Lantern);
    }

    private void BogBridge()
    {
        // The lanterns come after the bridge, so they stand in front of it.
        At(0, 0, 2, props.Bridge);
        At(-84, -22, 1.3f, props.Lantern);
        At(82, -20, 1.3f, props.Lantern);
    }

    private void StoneCircle()
    {
        brush.Glow(0, -34, 120, Palette.Lamp, .6f);
        // The glow and the four far stones go first, then the gate, then the two near stones,
        // which stand lowest.
        foreach ((float x, float y) in ((float, float)[])[(-48, -46), (52, -46), (-88, -14), (90, -14)]) At(x, y, 1, Menhir);
        // Two uprights carry a paler lintel, which overlaps their tops by 2 to 4, so no gap shows.
        At(0, -36, 1, () => props.Thing(
            (Stone, "M-34 0L-31 -70H-13L-11 0Z"), (Stone, "M12 0V-70H31L35 0Z"), (PaleStone, "M-42 -66L-38 -88L40 -91L44 -68Z")));
        foreach (float x in (float[])[-52, 54]) At(x, 20, .85f, Menhir);

        void Menhir()
        {
            props.Shadow(17);
            props.Thing((Stone, "M-13 0L-10 -42L3 -50L12 -40L14 0Z"), (Moss, "M-13 0L-12 -12Q0 -6 6 0Z"));
        }
    }

    private void FishMarket()
    {
        At(-52, -30, 1.05f, () => Stall(Palette.Coral));
        At(52, 6, 1.15f, () => Stall(Palette.Teal));

        // The awning is painted whole in white, then three strips in the colour of the cloth leave
        // two white stripes between them.
        void Stall(uint cloth)
        {
            props.Shadow(46);
            props.Thing((Palette.Walnut, "M-38 0V-62H-33V0ZM33 0V-62H38V0Z"), (Palette.Maple, "M-42 0V-24H42V0Z"),
                (Palette.Paper, "M-48 -54L-38 -82H38L48 -54Z"),
                (cloth, "M-48 -54L-38 -82H-23L-29 -54ZM-10 -54L-8 -82H8L10 -54ZM29 -54L23 -82H38L48 -54Z"));
            // The fish reach from -48 to -18 and the counter starts at -24, so they are painted
            // after it and seem to lie on it, just below the awning.
            foreach (float x in (float[])[-30, 0]) IconPictures.Draw(brush, "fish", SKRect.Create(x, -48, 30, 30));
        }
    }

    private void Lighthouse()
    {
        // Rays and glow start at -140, the middle of the lamp room, which spans -152 to -128. They
        // come before the tower so that they shine from behind it; if the lamp moves, all three
        // must move.
        brush.Rays(0, -140, 150, Palette.Butter, .45f, 10);
        brush.Glow(0, -140, 70, Palette.Butter, .9f);
        props.Thing((Stone, "M-62 8Q-56 -24 -26 -26H30Q62 -20 66 8Q0 20 -62 8Z"), (Palette.Paper, "M-27 -16L-17 -124H17L27 -16Z"),
            (Palette.Coral, "M-25 -38L-23 -62H23L25 -38ZM-21 -84L-19 -106H19L21 -84Z"), (Palette.Lamp, "M-13 -152H13V-128H-13Z"),
            (Palette.Coral, "M-22 -150L0 -172L22 -150Z"), (Palette.Walnut, "M-25 -131H25V-122H-25Z"));
        At(104, -44, 1, props.Boat);
    }

    /// <summary>
    /// The tilt lasts to the end of the method, so the waves lean with the ship. The hull comes
    /// after mast and sail and hides the foot of the mast.
    /// </summary>
    private void Wreck()
    {
        using Brush.Scope tilt = brush.At(0, -6, degrees: -12);
        props.Thing((Palette.Walnut, "M-4 -30V-136H4V-30Z"), (Palette.Parch, "M6 -128H56L44 -106L58 -90L40 -80L48 -62H6Z"),
            (Palette.Oak, "M-88 -54H-52L-46 -38H24L32 -22L44 -38H84Q72 8 40 10H-52Q-82 0 -88 -54Z"), (Palette.Coral, "M-4 -136L-34 -128L-4 -118Z"));
        props.Stroke("M-80 -24H26M-70 -8H64", Palette.Walnut, 2.5f, .7f);
        foreach (float x in (float[])[-50, -20]) brush.Disc(x, -18, 6, Palette.Ink);
        // Each t mirrors the curve before it, so one q is enough for a line of crests and troughs.
        props.Stroke("M-96 8q12 8 24 0t24 0t24 0t24 0t24 0t24 0t24 0", Palette.Paper, 4, .85f);
    }

    private void GoatPath()
    {
        props.Shadow(90);
        // The snow's outer corners, at -36 and 8, lie exactly on the slopes of the front peak at a
        // height of 115. If the peak changes, they have to be worked out again.
        props.Thing((DarkStone, "M10 0L62 -104L112 0Z"), (Stone, "M-100 4L-14 -156L72 4Z"),
            (Palette.Paper, "M-36 -115L-14 -156L8 -115L-5 -122L-14 -110L-24 -122Z"));
        props.Stroke("M-56 0L30 -28L-44 -56L12 -82L-16 -102", MapColors.Sunset.Road, 7);
        At(24, -34, .9f, props.Sheep);
        At(-72, 20, 1.1f, props.Sheep);
    }

    private void Quarry()
    {
        // The dark terraces stand behind the light ones. The tunnel is a plum shape, and the oak
        // frame comes after it to cover its edge.
        props.Thing((DarkStone, "M-100 0V-56H-72V-96H-20V-124H58V-84H96V0Z"), (Stone, "M-100 2V-30H-44V-62H34V-40H96V2Z"),
            (Palette.Plum, "M-30 2V-30Q-8 -52 14 -30V2Z"), (Palette.Oak, "M-36 2V-42H20V2H13V-35H-29V2Z"));
        // Centred on the tunnel, which spans -30 to 14, and painted after it, so the light seems
        // to come from inside.
        brush.Glow(-8, -14, 34, Palette.Lamp, .7f);
        props.Thing((PaleStone, "M40 24V2H70V24ZM72 24V6H98V24ZM54 2V-16H82V2Z"));
        IconPictures.Draw(brush, "pickaxe", SKRect.Create(-92, -26, 48, 48));
    }

    private void Vents()
    {
        // The largest cone stands lowest and is painted last, in front of the others.
        foreach ((float x, float y, float size) in ((float, float, float)[])[(-54, -34, .9f), (62, -22, .8f), (0, 14, 1.2f)]) At(x, y, size, Vent);

        void Vent()
        {
            props.Shadow(38);
            props.Thing((0xC08C78u, "M-42 0Q-24 -14 -16 -42H16Q24 -14 42 0Q0 10 -42 0Z"), (Palette.Lamp, "M-16 -42Q0 -52 16 -42Q0 -34 -16 -42Z"));
            // The puffs overlap, so they read as one column of steam.
            foreach ((float x, float y, float radius) in ((float, float, float)[])[(0, -58, 11), (8, -76, 15), (-4, -98, 19), (16, -108, 14)])
                brush.Disc(x, y, radius, Palette.Paper, .85f);
        }
    }

    private void ReedMaze()
    {
        // Each row has a height and a range. The middle row is split, which leaves a gap from -24
        // to 24 for the lantern.
        foreach ((float y, float from, float to) in ((float, float, float)[])[(-66, -80, 80), (-30, -96, -24), (-30, 24, 96), (8, -70, 50)])
        {
            // The remainder sets the reeds unevenly without dice. It keeps the sign of x: -68
            // gives -3 and 24 gives 4, so feet move less than 5 up or down.
            for (float x = from; x <= to; x += 12) At(x, y + x % 5, 1, Reed);
        }

        At(0, -26, 1.2f, props.Lantern);

        void Reed() => props.Thing((0xA8BC60u, "M-4 0L-2 -38H2L4 0Z"), (Palette.Walnut, "M-3.5 -36V-50Q0 -55 3.5 -50V-36Z"));
    }

    private void WitchPost()
    {
        brush.Glow(0, -70, 130, Palette.Violet, .55f);
        props.Shadow(56);
        // The stilts reach 4 into the hut and the roof hangs 8 over its top, so the parts join
        // without gaps.
        props.Thing((Palette.Walnut, "M-36 0L-28 -44H-21L-28 0ZM28 0L21 -44H28L36 0Z"), (Palette.Oak, "M-42 -40L-38 -96H38L44 -40Z"),
            (Palette.Plum, "M-62 -88Q-24 -104 -8 -158L26 -166L16 -146Q30 -104 64 -90Q0 -78 -62 -88Z"),
            (Palette.Lamp, "M-30 -106Q0 -98 34 -108L38 -100Q0 -90 -35 -99Z"));
        props.Window(-26, -74, 16, 22);
        props.Window(10, -74, 16, 22);
        At(-76, 10, 1.2f, () => props.Mushroom(Palette.Violet));
        At(70, 8, 1, () => props.Crystal(0x8CF0B0));
    }

    private void SunkenRoad()
    {
        // The slabs lead up to the right and shrink from 1 to .68, which makes the road recede.
        for (int slab = 0; slab < 5; slab++)
            At(-92 + slab * 44, 8 - slab * 9, 1 - slab * .08f, () => props.Thing((PaleStone, "M-18 0L-12 -14H20L16 0Z")));
        brush.Glow(0, -70, 100, 0x8CF0D0, .5f);
        // The moss follows the outer curve of the broken arch, so it has to be changed along with
        // it.
        props.Thing((Stone, "M-56 -22V-104Q-50 -146 0 -150L6 -128Q-30 -126 -34 -100V-22Z"), (Stone, "M34 -30V-92L46 -104L56 -88V-30Z"),
            (Moss, "M-56 -96Q-52 -138 -14 -149L-20 -136Q-40 -126 -44 -84Z"));
        At(84, 16, 1.2f, props.Lantern);
    }
}
