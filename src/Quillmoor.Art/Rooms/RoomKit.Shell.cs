using System.Numerics;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    private const float DadoHeight = 1.7f, DoorPlace = 5.35f, PostPlace = 4.15f;

    /// <summary>Floor, walls and beams, the cut edge of the doll's house, a door at each side and the sign in front.</summary>
    public void Shell(RoomStyle style)
    {
        Shade = Rgb(style.Shade) * .78f;
        Sheets(style);
        Solids = walls;
        uint edge = Palette.Light(style.Beams, .22f);
        Box(V(0, DadoHeight + .04f, Back + .08f), V(Width, .13f, .18f), edge);
        Box(V(0, .1f, Back + .07f), V(Width, .2f, .12f), style.Beams, .02f);
        foreach (float x in (ReadOnlySpan<float>)[-PostPlace, PostPlace])
        {
            Box(V(x, Ceiling / 2, Back + .12f), V(.34f, Ceiling, .26f), style.Beams, .05f, edge);
            Box(V(x, 6.2f, Back + .5f), V(.28f, .9f, .8f), style.Beams, .1f, edge);
        }

        for (int i = -3; i <= 3; i++) Box(V(i * 2.05f, Ceiling - .16f, Back / 2), V(.3f, .32f, Depth), style.Beams, .05f);
        Box(V(0, Ceiling - .42f, Back + .2f), V(Width, .3f, .3f), style.Beams, .05f);
        CutEdge();
        foreach (int side in Sides) Lamp(side * 3, 4.2f, 1.2f, 0xFFD2A0, .9f);   // what falls in from the front
        Solids = furniture;
        Door(-DoorPlace, "L");
        Door(DoorPlace, "R");
        Sign();
    }

    private void Sheets(RoomStyle style)
    {
        const float Side = Width / 2;
        Sheet(V(-Side, 0, 0), V(Width, 0, 0), V(0, 0, Back), style.Floor.Pattern, style.Floor.Color, 2.17f, 4);
        Sheet(V(-Side, DadoHeight, Back), V(Width, 0, 0), V(0, Ceiling - DadoHeight, 0), style.Wall.Pattern, style.Wall.Color);
        Sheet(V(-Side, 0, Back + .02f), V(Width, 0, 0), V(0, DadoHeight, 0), style.Dado.Pattern, style.Dado.Color, DadoHeight, 3);
        Sheet(V(-Side, 0, 0), V(0, 0, Back), V(0, Ceiling, 0), style.Wall.Pattern, style.Wall.Color, 2.6f, 4);
        Sheet(V(Side, 0, Back), V(0, 0, Depth), V(0, Ceiling, 0), style.Wall.Pattern, style.Wall.Color, 2.6f, 4);
        Enclose(Width);
    }

    /// <summary>What keeps the light in: floor, ceiling and three walls.</summary>
    private void Enclose(float width, float depth = Depth)
    {
        float side = width / 2;
        walls.Add(new(V(-side - 1, -1, -depth - 4), V(side + 1, -.01f, 6)));
        walls.Add(new(V(-side, Ceiling, -depth), V(side, Ceiling + 1, 0)));
        walls.Add(new(V(-side, -1, -depth - 1), V(side, Ceiling, -depth - .01f)));
        walls.Add(new(V(-side - 1, 0, -depth), V(-side - .01f, Ceiling, 0)));
        walls.Add(new(V(side + .01f, 0, -depth), V(side + 1, Ceiling, 0)));
    }

    /// <summary>A warm oak lip with brass studs, and posts at the sides.</summary>
    private void CutEdge()
    {
        Box(V(0, -.25f, .12f), V(Width + 1.1f, .5f, .34f), Palette.Walnut, .06f, Palette.Oak);
        Box(V(0, -.03f, .17f), V(Width + 1.2f, .1f, .34f), Palette.Maple, .04f);
        for (int i = -6; i <= 6; i++) Ball(V(i * 1.08f, -.27f, .3f), V(.08f, .08f, .05f), Palette.Brass, 7, 4);
        foreach (int side in Sides)
        {
            float x = side * (Width / 2 + .25f);
            Box(V(x, Ceiling / 2, -.1f), V(.5f, Ceiling, .6f), 0xA8644A, .06f, Palette.Maple);
            for (int i = 0; i < 4; i++) Box(V(x, .9f + i * 1.75f, .22f), V(.54f, .16f, .1f), Palette.Brass);
        }
    }

    /// <summary>An arched door that stands ajar, with warm light behind it.</summary>
    private void Door(float x, string side)
    {
        const float Half = .72f, Arch = 2.36f;
        int sign = side == "L" ? -1 : 1;
        using (At(x, 0, Back))
        {
            foreach (int end in Sides) Box(V(end * Half, 1.2f, .14f), V(.24f, 2.4f, .3f), Palette.Maple, .05f);
            for (int i = 0; i < 7; i++)
            {
                float angle = (i + .5f) * MathF.PI / 7;
                (float sin, float cos) = MathF.SinCos(angle);
                using (At(V(cos * Half, Arch + sin * Half, .14f), V(0, 0, angle)))
                    Box(default, V(.28f, .34f, .34f), i == 3 ? Palette.Brass : i % 2 == 0 ? Palette.Sand : Palette.Maple, .05f);
            }

            Glow = 1.25f;
            Box(V(0, 1.2f, .05f), V(1.2f, 2.4f, .04f), 0x8A3F4A, 0, 0xF2A85C);
            Ball(V(0, 2.4f, .05f), V(.6f, .6f, .02f), 0xF2A85C, 14, 8);
            Glow = 1;
        }

        DoorLeaf(V(x + sign * .6f, 0, Back + .12f), side, sign);
        Lamp(x, 1.6f, Back + .7f, 0xFFA860, .35f);
        Sconce(x, 3.75f);

        string number = side == "L" ? "1" : "2";
        Spot("EventDoorInit_" + number, x, 0, Back + 1.2f);
        Spot("EventDoorMain_" + number, x, 0, Back - .7f);
    }

    private void DoorLeaf(Vector3 hinge, string side, int sign)
    {
        Solids = null;
        string clips = $"{Name}_Door{side}_Open";
        using (Part("Door_" + side, hinge))
        using (At(hinge, V(0, sign * .85f, 0)))
        {
            Motions.Add(new(clips + "Start_01", Pieces.Count, side == "L" ? Movement.OpenLeft : Movement.OpenRight));
            Motions.Add(new(clips + "End_01", Pieces.Count, side == "L" ? Movement.CloseLeft : Movement.CloseRight));
            for (int i = 0; i < 3; i++)
            {
                float higher = i == 1 ? .08f : 0;
                Box(V(-sign * (.2f + i * .36f), 1.3f + higher, 0), V(.35f, 2.6f + higher * 2, .09f), Palette.Oak);
            }

            foreach (float y in (ReadOnlySpan<float>)[.7f, 2]) Box(V(-sign * .56f, y, .05f), V(1.05f, .12f, .05f), Palette.Iron, .02f);
            Ball(V(-sign * .95f, 1.25f, .1f), .08f, Palette.Brass, 7, 5);
        }

        Solids = furniture;
    }

    /// <summary>The name board that hangs in front. The name itself belongs to the interface; a pennant at each end answers a tap.</summary>
    private void Sign()
    {
        const float Y = 6.55f, Z = .45f;
        Solids = null;
        using (Part(Name + "_Sign", V(0, Y, Z)))
        {
            Glow = .95f;
            foreach (int side in Sides) Rod(V(side * 1.45f, Y + .5f, Z), V(side * 1.45f, Ceiling + .4f, Z), .04f, .04f, Palette.Sand, 5);
            Box(V(0, Y, Z), V(4.3f, 1.2f, .16f), 0x8F5238, .12f, 0xC98550);
            Box(V(0, Y, Z + .07f), V(4, .92f, .06f), 0xB9713F, .05f, 0xD9975A);
            foreach (int side in Sides) Ball(V(side * 1.95f, Y, Z + .1f), V(.09f, .09f, .05f), Palette.Brass, 8, 5);
        }

        using (Part("Title", V(0, Y - .55f, Z)))
        {
            Motions.Add(new(Name + "_Title_Idle_01", Pieces.Count, Movement.Swing));
            foreach (int side in Sides) Pennant(V(side * 1.75f, Y - .58f, Z - .05f), side < 0 ? Palette.Coral : Palette.Teal);
            Glow = 1;
        }

        Solids = furniture;
        Touch("LevelFlag", V(0, Y - .2f, Z), V(4.4f, 1.7f, .5f));
        Spot("SignUi", 0, Y, Z);
    }

    private void Pennant(Vector3 top, uint color)
    {
        Box(top - V(0, .16f, 0), V(.34f, .34f, .04f), color, 0, Palette.Dark(color, .2f));
        using (At(top - V(0, .33f, 0), V(0, 0, MathF.PI / 4))) Box(default, V(.24f, .24f, .035f), color, 0);
    }

    private static ReadOnlySpan<int> Sides => [-1, 1];
}
