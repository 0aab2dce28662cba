namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    private const float SignHeight = 6.55f;
    private const uint Moonlight = 0x7F8CF0;

    private const float DadoHeight = 1.7f;
    private const float DoorPlace = 5.35f;
    private const float PostPlace = 4.15f;

    /// <summary>Floor, walls and beams, the cut edge of the doll's house, a door at each side and the sign in front.</summary>
    /// <param name="hasGrandEntrance">The right door can also open slowly, for a hero who is expected.</param>
    public void Shell(RoomStyle style, bool hasGrandEntrance = false, bool isUnderEaves = false)
    {
        Shaded(style.Shade, .7f);
        Sheets(style);
        Solids = walls;
        uint edge = Palette.Light(style.Beams, .22f);
        Rails(edge, style.Beams);
        foreach (float x in (ReadOnlySpan<float>)[-PostPlace, PostPlace])
        {
            Box(V(x, Ceiling / 2, Back + .12f), V(.34f, Ceiling, .26f), style.Beams, .05f, edge);
            Box(V(x, 6.2f, Back + .5f), V(.28f, .9f, .8f), style.Beams, .1f, edge);
        }

        (float cell, Cell) = (Cell, 3);   // long beams look the same all along
        for (int i = -3; i <= 3; i++) Box(V(i * 2.05f, Ceiling - .16f, Back / 2), V(.3f, .32f, Depth), style.Beams, 0, edge);
        Box(V(0, Ceiling - .42f, Back + .2f), V(Width, .3f, .3f), style.Beams, 0, edge);
        CutEdge();
        Cell = cell;
        uint front = IsUnlit ? Palette.Mix(style.Light, Moonlight, .6f) : style.Light;
        foreach (int side in Sides) Fill(side * 2.4f, 1.3f, -.4f, front, .66f, 1.15f);   // what falls in from the front
        Solids = furniture;
        Door(-1, hasGrandEntrance: false);
        Door(1, hasGrandEntrance);
        Sign(isUnderEaves ? SignHeight - .5f : SignHeight);
    }

    /// <summary>Over the panels and along the floor, from one doorway to the next.</summary>
    private void Rails(uint upper, uint lower)
    {
        const float Side = Width / 2, Near = DoorPlace - .7f, Far = DoorPlace + .7f;
        foreach ((float from, float to) in (ReadOnlySpan<(float, float)>)[(-Side, -Far), (-Near, Near), (Far, Side)])
        {
            Box(V((from + to) / 2, DadoHeight + .04f, Back + .08f), V(to - from, .13f, .18f), upper);
            Box(V((from + to) / 2, .1f, Back + .07f), V(to - from, .2f, .12f), lower, .02f);
        }
    }

    private void Sheets(RoomStyle style)
    {
        const float Side = Width / 2;
        Sheet(V(-Side, 0, 0), V(Width, 0, 0), V(0, 0, Back), style.Floor.Pattern, style.Floor.Color, 2.17f, 4);
        Sheet(V(-Side, DadoHeight, Back), V(Width, 0, 0), V(0, Ceiling - DadoHeight, 0), style.Wall.Pattern, style.Wall.Color);
        Sheet(V(-Side, 0, Back + .02f), V(Width, 0, 0), V(0, DadoHeight, 0), style.Dado.Pattern, style.Dado.Color, DadoHeight, 3);
        Sheet(V(-Side, 0, 0), V(0, 0, Back), V(0, Ceiling, 0), style.Wall.Pattern, style.Wall.Color, 2.6f, 4);
        Sheet(V(Side, 0, Back), V(0, 0, Depth), V(0, Ceiling, 0), style.Wall.Pattern, style.Wall.Color, 2.6f, 4);
        using (Shining(.62f))
        using (At(V(0, Ceiling, Back / 2), V(MathF.PI / 2, 0, 0))) Plate(default, Width, Depth, style.Beams);
        Enclose();
    }

    /// <summary>What keeps the light in: floor, ceiling and three walls.</summary>
    private void Enclose()
    {
        (float side, float depth) = (Width / 2, Depth);
        walls.Add(new(V(-side - 1, -1, -depth - 4), V(side + 1, -.01f, 6)));
        walls.Add(new(V(-side, Ceiling, -depth), V(side, Ceiling + 1, 0)));
        walls.Add(new(V(-side, -1, -depth - 1), V(side, Ceiling, -depth - .01f)));
        walls.Add(new(V(-side - 1, 0, -depth), V(-side - .01f, Ceiling, 0)));
        walls.Add(new(V(side + .01f, 0, -depth), V(side + 1, Ceiling, 0)));
    }

    /// <summary>A warm oak lip with brass studs, and posts at the sides.</summary>
    private void CutEdge()
    {
        using LightScope light = Shining(.86f);
        Box(V(0, -.25f, .12f), V(Width + 1.1f, .5f, .34f), Palette.Walnut, .06f, Palette.Oak);
        Box(V(0, -.03f, .17f), V(Width + 1.2f, .1f, .34f), Palette.Maple, .04f);
        for (int i = -6; i <= 6; i++) Oval(V(i * 1.08f, -.28f, .3f), .17f, .17f, Palette.Butter, 6, Palette.Brass);
        foreach (int side in Sides)
        {
            float x = side * (Width / 2 + .25f);
            Box(V(x, Ceiling / 2, -.1f), V(.5f, Ceiling, .6f), 0x96543F, .06f, 0xB8764A);
            for (int i = 0; i < 4; i++) Plate(V(x, .9f + i * 1.75f, .21f), .52f, .16f, Palette.BrassDark, Palette.Lamp);
        }
    }

    /// <summary>An arched door that stands ajar, with warm light behind it.</summary>
    private void Door(int side, bool hasGrandEntrance)
    {
        float x = side * DoorPlace;
        using (At(x, 0, Back))
        {
            Archway(.72f, 2.36f, Palette.Maple, Palette.Brass, .27f);
            if (IsUnlit) using (Shining()) Doorway(V(0, 0, .07f), 1.25f, 3, 0x3A3262, 0x564C84);
            else using (Shining(1.2f)) Doorway(V(0, 0, .07f), 1.25f, 3, 0xC8645A, 0xFFC46A);
        }

        DoorLeaf(V(x + side * .6f, 0, Back + .14f), side, hasGrandEntrance);
        Lamplight(x, 1.6f, Back + .7f, 0xFFA860, .3f);
        Sconce(x, 3.8f);
        DoorSpots(side, x);
    }

    /// <summary>Two posts and a round arch of stones, against a wall at z 0. The topmost stone carries a jewel.</summary>
    public void Archway(float half, float spring, uint stone, uint key, float thick)
    {
        using LightScope light = Airy();
        foreach (int end in Sides) Box(V(end * half, spring / 2, .14f), V(thick * .9f, spring, .3f), stone, .05f);
        for (int i = 0; i < 7; i++)
        {
            float angle = (i + .5f) * MathF.PI / 7;
            uint color = Palette.Light(stone, i == 3 ? .45f : i % 2 == 0 ? .3f : .05f);
            using (Tilted(new(Around(angle) * half + new Vector2(0, spring), .14f + i % 2 * .02f), angle))
                Box(default, V(i == 3 ? thick * 1.35f : thick, half * .49f, .34f), color, .05f);
        }

        Jewel(V(0, spring + half, .34f), thick * .67f, key);
    }

    /// <summary>Sits on the topmost stone of an arch.</summary>
    public void Jewel(Vector3 at, float size, uint color) => Oval(at, size, size * 1.1f, Palette.Light(color, .3f), 8, Palette.Dark(color, .3f));

    /// <summary>An arch with darkness behind it, in a wall at z 0; 1.4 wide and 2.6 high.</summary>
    public void Tunnel(uint stone, uint key)
    {
        Archway(.88f, 1.85f, stone, key, .42f);
        using (Shining()) Doorway(V(0, 0, .06f), 1.5f, 2.6f, 0x4A2E5A, 0x241636);
    }

    /// <summary>
    /// Where guests turn to a door in the back wall, and where they vanish. The game takes whoever stands between the two in x to be in the
    /// doorway, so they differ a little.
    /// </summary>
    public void DoorSpots(int side, float x)
    {
        string number = side < 0 ? "1" : "2";
        Spot("EventDoorInit_" + number, x - side * .1f, 0, Back + 1.2f, 180);
        Spot("EventDoorMain_" + number, x, 0, Back - .7f);
    }

    /// <summary>A part that opens when a guest comes to the left (-1) or the right door.</summary>
    public PieceScope DoorPart(int side, Vector3 pivot, Movement opening, Movement closing)
    {
        string letter = side < 0 ? "L" : "R";
        PieceScope scope = Part("Door_" + letter, pivot, showsItsBack: true);
        Moves($"Door{letter}_OpenStart_01", opening);
        Moves($"Door{letter}_OpenEnd_01", closing);
        return scope;
    }

    private void DoorLeaf(Vector3 hinge, int side, bool hasGrandEntrance)
    {
        using LightScope light = Shining(.88f);
        using PieceScope part = DoorPart(side, hinge, Movement.Open(side), Movement.Close(side));
        if (hasGrandEntrance) Moves("DoorR_Upgrade_01", Movement.Open(side) with { Length = 1.2f });
        using Scope turned = At(hinge, V(0, side * .75f, 0));
        for (int face = 0; face < 2; face++)
        {
            using Scope scope = At(-side * .58f, 0, 0, face * MathF.PI);
            Doorway(V(0, .02f, .03f), 1.16f, 2.9f, 0x8F5238, 0xC07A48);
            foreach (int seam in Sides) Stroke(V(seam * .19f, .02f, .035f), 0, 2.83f, .035f, Palette.Walnut);
            foreach (float y in (ReadOnlySpan<float>)[.6f, 1.7f]) Plate(V(0, y, .04f), 1.16f, .12f, Palette.BrassDark, Palette.Brass);
            Oval(V(0, 2.3f, .04f), .46f, .46f, Palette.Walnut, 10);
            Oval(V(0, 2.3f, .045f), .34f, .34f, Palette.White, 10, Palette.Lamp);
            Oval(V((face * 2 - 1) * side * .4f, 1.15f, .05f), .17f, .17f, Palette.Butter, 6, Palette.Brass);
        }
    }

    /// <summary>The name board that hangs in front. The name itself belongs to the interface; a pennant at each end answers a tap.</summary>
    public void Sign(float y)
    {
        const float Z = .45f;
        using LightScope light = Shining(.95f);
        using (Part(Name + "_Sign", V(0, y, Z)))
        {
            foreach (int side in Sides) Rod(V(side * 1.45f, y + .5f, Z), V(side * 1.45f, y + .85f, Z), .04f, .04f, Palette.Sand, 5);
            Box(V(0, y, Z), V(4.3f, 1.2f, .16f), 0x8F5238, .12f, 0xC98550);
            Box(V(0, y, Z + .07f), V(4, .92f, .06f), 0xB9713F, .05f, 0xD9975A);
            foreach (int side in Sides) Oval(V(side * 1.95f, y, Z + .12f), .18f, .18f, Palette.Butter, 7, Palette.Brass);
        }

        using (Part("Title", V(0, y - .55f, Z)))
        {
            Moves("Title_Idle_01", Movement.Swing);
            foreach (int side in Sides) Pennant(V(side * 1.75f, y - .58f, Z - .05f), side < 0 ? Palette.Honey : Palette.Teal);
        }

        Touch("LevelFlag", V(0, y - .2f, Z), V(4.4f, 1.7f, .5f));
        Spot("SignUi", 0, y, Z);
    }

    private void Pennant(Vector3 top, uint color)
    {
        Plate(top - V(0, .16f, 0), .34f, .34f, color, Palette.Dark(color, .2f));
        Peak(top - V(0, .33f, 0), .34f, -.18f, color);
    }
}
