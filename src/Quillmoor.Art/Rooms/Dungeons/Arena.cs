/*
 * Paints and builds a fighting ring with its public. PaintBackcloth makes the distant stands out
 * of many small Fans, PaintGround the raked sand with its lines, and Dress adds the judges' box
 * and the boards with Neighbours leaning over them. Two team colours run through it: on the
 * backcloth and at the gates ours is left and theirs right, while on the sand and along the boards
 * theirs is far and ours near. In the paintings y is negative upwards, and since nothing is sorted
 * there, later strokes cover earlier ones.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>A ring of sand among stands full of people, with the cup before the judges. Our corner is blue, the rivals' is red.</summary>
internal sealed class Arena() : Theme(new(0xECC488, 0xC89070, 0x8478AC, 0xFFE0B0, Palette.Coral))
{
    /// <summary>So low that a fight shows those who watch it.</summary>
    private const float Parapet = 1.25f;

    private const uint Ours = Palette.Sky, Theirs = Palette.Coral;

    /// <summary>
    /// The order matters: Gate takes number 0 for our side on the left. The wide space between the
    /// two is where the judges' box stands.
    /// </summary>
    public override float[] Gates => [-4.45f, 4.45f];

    public override string Weather => "Glitter";

    /// <summary>
    /// Painted from the back forwards: sky, stands, awning, then the parapet with its cloths, which
    /// hides the feet of the lowest tier.
    /// </summary>
    public override void PaintBackcloth(Brush brush, ref Dice dice)
    {
        const int Tiers = 5;
        const float Step = 1.08f;
        brush.Block(-8, -10, 16, 4, 0, 0x5A54A8, 0xC88CB0);
        brush.Block(-8, -6.4f, 16, 6.4f, 0, 0x8A5A78, Palette.Oak);
        // Runs from the highest tier down, so that each row covers the feet of the one behind it.
        // The highest has its foot at -1.25 - 4 * 1.08 = -5.57 and a shade of .64, which makes the
        // distant rows darker.
        for (int tier = Tiers - 1; tier >= 0; tier--)
        {
            float foot = -Parapet - tier * Step, shade = .16f * tier;
            brush.Block(-8, foot - .5f, 16, Step + .3f, 0, Palette.Dark(Palette.Walnut, shade * .5f), Palette.Dark(Palette.Oak, shade));
            // Odd tiers start .38 further right, half the distance between two seats, so heads
            // show in the gaps of the row in front.
            for (float x = -7.9f + tier % 2 * .38f; x < 8; x += .76f)
                Fan(brush, ref dice, x + dice.Roll(-.07f, .07f), foot + dice.Roll(-.06f, .1f), x < 0 ? Ours : Theirs, shade);
            // Painted after the fans, as a ledge before their feet.
            brush.Block(-8, foot - .06f, 16, .2f, .04f, Palette.Light(Palette.Maple, .2f), Palette.Maple);
        }

        for (int i = -8; i < 8; i++)
        {
            // Even strips are paper and odd ones take the colour of their half. Each strip reaches
            // .02 beyond both its edges so that no seam shows.
            uint color = i % 2 == 0 ? Palette.Paper : i < 0 ? Ours : Theirs;
            using SKPath awning = Soft(true, [new(i - .02f, -7.6f), new(i + 1.02f, -7.6f), new(i + 1.02f, -6.5f), new(i + .5f, -6.05f),
                new(i - .02f, -6.5f)]);
            brush.Shape(awning, Palette.Light(color, .2f), Palette.Dark(color, .12f), 0);
        }

        brush.Block(-8, -Parapet, 16, Parapet, 0, Palette.Light(0xE0B898, .2f), 0xC08C7C);
        // Two rows of 17 boards, the second shifted by half a board. For i = 20 the column is 3
        // and the row 1, which gives x = -4.8 and y = -.55.
        for (int i = 0; i < 34; i++)
        {
            (float x, float y) = (-8.3f + i % 17 + i / 17 * .5f, -Parapet + .12f + i / 17 * .58f);
            brush.Line(x, y, .97f, .54f, .08f, 0x9A6A70, .05f, .55f);
        }

        for (float x = -7.5f; x < 8; x += 1.5f)
        {
            // A cloth hangs at exactly 0 as well, and it counts as theirs.
            uint color = x < 0 ? Ours : Theirs;
            using SKPath cloth = Shapes.Of($"M{x - .42f} {-Parapet}H{x + .42f}V-.42L{x} -.12L{x - .42f} -.42Z");
            // The outline goes first, so the cloth covers its inner half and a thin dark edge is
            // left.
            brush.Outline(cloth, Palette.Dark(color, .5f), .04f);
            brush.Shape(cloth, Palette.Light(color, .15f), Palette.Dark(color, .12f), 0);
            brush.Star(x, -.72f, .2f, Palette.Butter);
        }
    }

    public override void PaintGround(Brush brush, ref Dice dice)
    {
        uint sand = Colors.Floor;
        brush.Earth(ref dice, Palette.Light(sand, .1f), sand, Palette.Light(sand, .5f), 0xC08868);
        // The centre of the rings, the oval, the halfway line and the quills; moving it moves them
        // together.
        const float Middle = -7.2f;
        for (int ring = 12; ring > 0; ring--)
        {
            // raked every morning
            using SKPath furrow = Lump(ref dice, 0, Middle, ring * .72f, ring * .84f, .012f, 24);
            brush.Trace(furrow, Palette.Dark(sand, .25f), .08f, .35f);
            // The same line again, lighter and .08 nearer. Light beside dark makes the furrow look
            // pressed into the sand.
            using (brush.At(0, .08f)) brush.Trace(furrow, Palette.Light(sand, .6f), .06f, .5f);
        }

        // Their glow lies at the far end, y = -11.6, and ours at the near end, y = -2.8.
        brush.Glow(0, Middle - 4.4f, 3.8f, Theirs, .3f);
        brush.Glow(0, Middle + 4.4f, 3.8f, Ours, .34f);
        using (SKPath ring = Shapes.Oval(0, Middle, 3.75f, 4.7f))
        {
            // A dark line .34 wide beneath a white one of .2 leaves .07 of shadow on either side.
            brush.Trace(ring, Palette.Dark(sand, .3f), .34f, .35f);
            brush.Trace(ring, Palette.Paper, .2f, .9f);
        }

        // The halfway line stops 1 short of the centre on both sides. The quills, 1.4 long from
        // the middle and tilted 38 degrees, reach about .86 sideways and fit into the gap.
        brush.Segment(-3.7f, Middle, -1, Middle, Palette.Paper, .16f, .85f);
        brush.Segment(1, Middle, 3.7f, Middle, Palette.Paper, .16f, .85f);
        foreach (int side in Sides)
        {
            // two crossed quills: in this town, even quarrels are signed
            using Brush.Scope scope = brush.At(0, Middle, 1, side * 38);
            using SKPath quill = Soft(true, [new(0, 1.35f), new(-.1f, .7f), new(-.3f, 0), new(-.22f, -.9f), new(.08f, -1.4f), new(.24f, -.8f),
                new(.2f, 0), new(.08f, .7f)]);
            brush.Shape(quill, side < 0 ? Palette.Mix(Ours, Palette.Paper, .55f) : Palette.Mix(Theirs, Palette.Paper, .55f), .85f);
            brush.Segment(0, 1.3f, .05f, -1.1f, Palette.Dark(sand, .3f), .05f, .6f);
        }

        for (int i = 0; i < 90; i++)
        {
            // The parity of i sends scraps left and right in turn. They keep at least 1.5 from the
            // middle, so the centre of the ring stays clear, and y advances evenly so that they
            // don't gather in heaps.
            float x = dice.Roll(1.5f, 5.5f) * (i % 2 * 2 - 1), y = -15.6f + i * .24f;
            using (brush.At(x, y, 1, dice.Roll(0, 180))) brush.Block(-.1f, -.05f, .2f, .1f, .02f, dice.Pick(Palette.Cloth), .9f);
        }

        brush.Veil(-8, -16, 16, .9f, 0x8A5A68, .6f, 0);
    }

    /// <summary>An arch in the colour of those who come from there.</summary>
    public override void Gate(RoomKit room, int number)
    {
        (uint color, int side) = number == 0 ? (Ours, -1) : (Theirs, 1);
        // Number 0 has given our colour and side -1, anything else theirs and side 1; awning and
        // flag follow from that pair.
        room.Tunnel(Palette.Parch, color);
        using LightScope light = room.Shining(.97f);
        for (int i = -2; i <= 2; i++)
        {
            // Five strips, so the outer two and the middle one have the team's colour. The ovals
            // sit on the plates' lower edge, at -.15 - .18 = -.33, and round it off.
            uint cloth = i % 2 == 0 ? color : Palette.Paper;
            using (room.At(V(i * .46f, 2.5f, .5f), V(-.5f, 0, 0)))
            {
                room.Plate(V(0, -.15f, 0), .46f, .36f, Palette.Dark(cloth, .1f), Palette.Light(cloth, .15f));
                room.Oval(V(0, -.33f, 0), .46f, .28f, Palette.Dark(cloth, .1f), 9);
            }
        }

        // The pole stands on the side nearer the middle of the room, and the pennant flies
        // outwards across the gate.
        Flag(room, V(-side * 1.05f, 2.2f, .3f), 1.9f, color, side);
    }

    public override void Dress(RoomKit room)
    {
        // The box is built at full size around its own origin, then placed and scaled to .84 here.
        using (room.At(0, 0, Stage.Far + .8f, 0, .84f)) JudgesBox(room);
        Wings(room, (side, place) =>
        {
            if (place == 0) return;   // the gates are there
            // Places count from the back, so the far ones are theirs, as on the sand.
            uint color = place < 4 ? Theirs : Ours;
            using LightScope light = room.Airy();
            room.Box(V(-side * .42f, .45f, 0), V(.26f, .9f, 2.9f), Palette.Dark(color, .15f), .07f, Palette.Light(color, .2f));
            room.Box(V(-side * .42f, .55f, 1.5f), V(.42f, 1.1f, .42f), Palette.Sand, .08f, Palette.Parch);
            // The middle one of three sits .45 further out and .4 higher, as in a second row.
            // place * 3 + i numbers them on without a break, so hats change from one place to the
            // next.
            for (int i = 0; i < 3; i++) Neighbour(room, side, V(side * (i % 2 * .45f - .02f), .2f + i % 2 * .4f, 1.05f - i * .95f), color,
                place * 3 + i);
        }, corner: 0);
        room.Touch("PvpInn", V(0, 4, Stage.Far + .9f), V(4.4f, 8, 1.6f));
    }

    /// <summary>
    /// The same cup that stands before the judges, here without their box.
    /// </summary>
    public override void Landmark(RoomKit room) => Cup(room);

    /// <summary>
    /// Draws nothing, so the sand stays free for the fight.
    /// </summary>
    public override void Clump(RoomKit room) { }

    /// <summary>One of many in the stands, and like none of the others.</summary>
    private static void Fan(Brush brush, ref Dice dice, float x, float foot, uint team, float shade)
    {
        // The shade of the tier goes into skin, hair and coat alike, so a fan darkens along with
        // the step it stands on. Flags and caps keep the full team colour.
        uint skin = Palette.Dark(dice.Pick(Palette.Skin), shade), hair = Palette.Dark(dice.Pick(Palette.Hair), shade);
        // One coat in three is in the team's colour on purpose; the others are picked from all the
        // cloth.
        uint coat = Palette.Dark(dice.OneIn(3) ? team : dice.Pick(Palette.Cloth), shade), ink = Palette.Dark(skin, .75f);
        float head = foot - .72f, size = dice.Roll(.9f, 1.08f);
        using Brush.Scope scope = brush.At(x, foot, size);
        (x, foot, head) = (0, 0, -.74f);
        // Five separate draws give 5 * 8 * 5 * 5 * 9 = 9000 combinations before colours are
        // counted. From here on the scope has its origin at the feet, with the head at -.74.
        int pose = dice.Below(5), style = dice.Below(8), eyes = dice.Below(5), mouth = dice.Below(5), extra = dice.Below(9);
        // Poses 0 to 2 show no arms, 3 raises the right one with a small flag, 4 raises both. Arms
        // come before the body, so the coat covers the shoulders.
        if (pose > 2)
            foreach (int side in Sides)
            {
                if (pose == 3 && side < 0) continue;
                brush.Segment(side * .24f, -.3f, side * .4f, -.86f, coat, .15f);
                brush.Disc(side * .41f, -.94f, .085f, skin);
                if (pose != 3) continue;
                brush.Segment(side * .41f, -.8f, side * .41f, -1.4f, Palette.Sand, .045f);
                brush.Block(side * .43f, -1.4f, .32f, .22f, .02f, Palette.Light(team, .15f), team);
            }

        if (style is 2 or 5) brush.Block(-.31f, head - .1f, .62f, .55f, .2f, hair, Palette.Dark(hair, .2f));   // long hair falls behind
        brush.Block(-.3f, -.46f, .6f, .7f, .22f, Palette.Light(coat, .18f), coat);
        // A disc slightly larger than the face, in darkened hair colour, leaves a thin outline
        // around it.
        brush.Disc(0, head, .275f, Palette.Dark(hair, .35f));
        brush.Disc(0, head + .015f, .25f, skin);
        // Runs after the face is painted, so hair and hats lie on top of it. Styles 2 and 5 had
        // their long hair put behind the head before.
        switch (style)
        {
            case 0: break;   // bald
            case 1 or 2: Cap(-.02f, .27f, hair); break;
            case 3:
                Cap(-.02f, .27f, hair);
                foreach (int side in Sides) brush.Disc(side * .27f, head + .1f, .1f, hair);
                break;
            case 4:
                // Five curls; i * i * .025 lowers the outer ones by .1, so they follow the round
                // of the head.
                for (int i = -2; i <= 2; i++) brush.Disc(i * .12f, head - .2f + i * i * .025f, .12f, hair);
                break;
            case 5:
                Cap(.02f, .28f, hair);
                brush.Disc(0, head - .32f, .11f, hair);
                break;
            case 6:
                Cap(-.04f, .29f, team);
                brush.Block(-.34f, head - .14f, .68f, .075f, .03f, Palette.Dark(team, .2f));
                break;
            default:
                using (SKPath hat = Shapes.Of($"M-.3 {head - .12f}L.04 {head - .66f}L.3 {head - .12f}Z")) brush.Shape(hat, Palette.Light(coat, .2f),
                    coat, 0);
                break;
        }

        foreach (int side in Sides)
        {
            float at = side * .1f;
            // 0 and 1 are open, 2 winks with the right eye closed, 3 has both closed and 4 has
            // them wide and round.
            if (eyes is 0 or 1 || (eyes == 2 && side < 0)) brush.Block(at - .03f, head - .035f, .06f, .1f, .03f, ink);
            else if (eyes == 4) brush.Disc(at, head + .01f, .05f, ink);
            else Bow(at, head + .03f, .055f, -.05f);
            brush.Disc(side * .17f, head + .09f, .045f, Palette.Mix(skin, Palette.Coral, .45f), .8f);
            // Extra 0 gives spectacles, one ring for each eye.
            if (extra == 0) brush.Line(at - .08f, head - .06f, .16f, .16f, .08f, Palette.Dark(Palette.Brass, shade), .025f);
        }

        // In turn: a shout, a smile, a grin with teeth, a frown, and a smile slightly off the
        // middle.
        switch (mouth)
        {
            case 0: brush.Disc(0, head + .13f, .06f, 0x8A3A48); break;
            case 1: Bow(0, head + .1f, .08f, .06f); break;
            case 2:
                brush.Block(-.08f, head + .08f, .16f, .1f, .05f, 0x8A3A48);
                brush.Block(-.06f, head + .08f, .12f, .035f, .01f, Palette.Paper);
                break;
            case 3: Bow(0, head + .13f, .06f, -.04f); break;
            default: Bow(.02f, head + .11f, .06f, .04f); break;
        }

        // Left out with long hair, which already frames the face. With even draws that leaves 2/9
        // * 6/8, one fan in six.
        if (extra is 1 or 2 && style != 2 && style != 5)
            using (SKPath beard = Soft(true, [new(-.24f, head + .04f), new(-.2f, head + .3f), new(0, head + .38f), new(.2f, head + .3f),
                new(.24f, head + .04f), new(0, head + .2f)]))
                brush.Shape(beard, hair);

        void Cap(float brow, float radius, uint color)
        {
            using SKPath cap = Soft(true, [new(-radius * 1.08f, head + brow), new(-radius * .95f, head - radius * 1.1f), new(0, head - radius * 1.3f),
                new(radius * .95f, head - radius * 1.1f),
                new(radius * 1.08f, head + brow), new(radius * .4f, head - radius * .55f), new(-radius * .5f, head - radius * .4f)]);
            // Shared by hair and the team's cap. Brow is the height of the lower edge measured
            // from the head's centre, and negative is higher; the two inner points lift the edge
            // off the forehead.
            brush.Shape(cap, Palette.Light(color, .15f), color, 0);
        }

        void Bow(float at, float y, float half, float sag)
        {
            using SKPath bow = Soft(false, [new(at - half, y), new(at, y + sag * 2), new(at + half, y)]);
            // As y grows downwards, a positive sag makes a smile and a negative one a frown or a
            // happily closed eye.
            brush.Trace(bow, ink, .03f);
        }
    }

    /// <summary>Leans over the boards at the side, and looks at the fight.</summary>
    private static void Neighbour(RoomKit room, int side, Vector3 foot, uint team, int which)
    {
        // Rolls from the room's own chance, since no dice are passed in while building. Half of
        // these wear the team's colour, more than in the painted stands.
        uint skin = room.Chance.Pick(Palette.Skin), hair = room.Chance.Pick(Palette.Hair),
            coat = room.Chance.OneIn(2) ? team : room.Chance.Pick(Palette.Cloth);
        using Scope scope = room.At(foot, V(0, -side * .5f, 0), 1.15f);
        room.Turned([new(.3f, 0), new(.27f, .4f), new(.13f, .78f)], coat, 8, Palette.Light(coat, .2f));
        room.Ball(V(0, 1.05f, 0), V(.33f, .31f, .31f), skin, 9, 6);
        // 0 has plain hair, 1 a team cap, 2 hair with a bun, 3 a pointed hat. The hair balls start
        // partway up, at .42 or .45, to leave the face free.
        switch (which % 4)
        {
            case 0: room.Ball(V(0, 1.12f, -.05f), V(.37f, .34f, .33f), hair, 9, 5, from: .42f); break;
            case 1: room.Turned(V(0, 1.24f, 0), [new(.42f, 0), new(.3f, .05f), new(.26f, .25f), new(0, .3f)], team, 9, Palette.Light(team)); break;
            case 2:
                room.Ball(V(0, 1.12f, -.05f), V(.37f, .33f, .33f), hair, 9, 5, from: .45f);
                room.Ball(V(0, 1.5f, -.05f), V(.15f, .14f, .15f), hair, 7, 5);
                break;
            default: room.Turned(V(0, 1.2f, 0), [new(.34f, 0), new(.2f, .3f), new(0, .7f)], coat, 8, Palette.Butter); break;
        }

        using LightScope light = room.Shining(.97f);
        // At .315 the eyes lie just before the head, whose radius in depth is .31.
        foreach (int eye in Sides) room.Oval(V(eye * .12f, 1.04f, .315f), .08f, .13f, Palette.Ink, 6);
        // Dress counts in threes, so the first of each group shouts. The others get the part of a
        // ring from .55 to .95 of a turn, its lower half, as a smile.
        if (which % 3 == 0) room.Oval(V(0, .9f, .31f), .12f, .12f, 0x8A3A48, 7);
        else room.Hoop(V(0, .95f, .32f), .08f, .03f, Palette.Ink, 5, .55f, .95f);
    }

    /// <summary>
    /// Builds upwards from the floor: the box to 1.9, the counter around 1.95, the posts from 2 to
    /// 4.2, and the canopy from 4.15.
    /// </summary>
    private static void JudgesBox(RoomKit room)
    {
        room.Box(V(0, .95f, 0), V(4.1f, 1.9f, 1.2f), 0xC89070, .1f, 0xE0B898);
        room.Box(V(0, 1.95f, .1f), V(4.4f, .2f, 1.5f), Palette.Maple, .05f, Palette.Sand);
        Cup(room);
        foreach (int side in Sides) room.Rod(V(side * 2, 2, .4f), V(side * 2, 4.2f, .4f), .1f, .1f, Palette.Brass, 6);
        using LightScope light = room.Shining();
        room.Plate(V(0, 3.1f, -.5f), 4, 2.3f, 0x8A3F6A, Palette.Plum);
        // Feet at 2, on the counter's level, so the judges show from the chest up between the
        // posts.
        for (int i = 0; i < 3; i++)
            using (room.At((i - 1) * 1.2f, 2, -.1f, 0, 1.3f)) Judge(room, i);
        for (int i = -3; i <= 3; i++)
        {
            uint color = i % 2 == 0 ? Palette.Honey : Palette.Paper;
            room.Oval(V(i * .66f, 4.15f, .6f), .66f, .6f, color, 10);
            // The last argument pulls each tip back by its strip's own distance from the middle,
            // so all seven meet in one point above the centre, as in a tent.
            room.Peak(V(i * .66f, 4.15f, .61f), .66f, 1.7f, color, Palette.Dark(color, .15f), -i * .66f);
        }
    }

    /// <summary>Old Quibble, who has never given a ten; the lady who gives nothing else; and the one who is asleep.</summary>
    private static void Judge(RoomKit room, int number)
    {
        (uint coat, uint hair, uint skin) = number switch
        {
            0 => (0x4B62B8u, 0xD8D0E8u, Palette.Skin[0]),
            1 => (0xC94B63u, 0x7A4FB0u, Palette.Skin[4]),
            _ => (0x3E8E5Au, 0xC8552Fu, Palette.Skin[5]),
        };
        // A judge is a stack of flat shapes, kept apart by small steps in z: wide hair at -.045,
        // coat at -.04, collar at -.035, hair at -.03, face at -.02, then the features up to .005.
        // A new piece needs a z between its neighbours, or it vanishes or flickers.
        room.Doorway(V(0, -.1f, -.04f), .74f, .66f, coat, Palette.Light(coat, .15f));
        // The negative height turns the triangle over and makes a collar of it.
        room.Peak(V(0, .5f, -.035f), .3f, -.24f, Palette.Paper);
        if (number == 1) room.Oval(V(0, .92f, -.045f), .95f, .8f, hair, 14, Palette.Dark(hair, .15f));
        room.Oval(V(0, .76f, -.03f), .72f, .74f, hair, 14, Palette.Dark(hair, .15f));
        room.Oval(V(0, .66f, -.02f), .6f, .54f, skin, 14);
        foreach (int side in Sides) room.Oval(V(side * .2f, .58f, -.012f), .1f, .06f, Palette.Mix(skin, Palette.Coral, .45f), 8);
        switch (number)
        {
            case 0:
                foreach (int side in Sides)
                {
                    room.Stroke(V(side * .22f, .84f, 0), -side * .15f, -.06f, .05f, hair);
                    room.Hoop(V(side * .13f, .7f, 0), .1f, .025f, Palette.Brass, 10);
                    // -.2 and pi + .2 are mirror images, so both halves of the moustache droop
                    // alike.
                    room.Leaf(V(0, .56f, .005f), side > 0 ? -.2f : MathF.PI + .2f, .32f, hair, .26f);
                }

                // At -.005 the eyes lie behind the spectacles at 0 and before the face.
                room.Eyes(V(0, .69f, -.005f), .26f, .09f);
                break;
            case 1:
                room.Eyes(V(0, .68f, -.01f), .26f, .14f);
                room.Hoop(V(0, .58f, -.01f), .1f, .035f, 0x8A3A48, 6, .52f, .98f);
                foreach (int side in Sides) room.Oval(V(side * .3f, .56f, 0), .07f, .09f, Palette.Lamp, 6);
                room.Star(V(.26f, 1.08f, 0), .14f, Palette.Butter);
                break;
            default:
                // The lower part of a small ring reads as a closed lid; open eyes are left out for
                // this one.
                foreach (int side in Sides) room.Hoop(V(side * .13f, .7f, -.01f), .07f, .03f, Palette.Ink, 5, .55f, .95f);
                room.Oval(V(0, .54f, -.01f), .09f, .1f, 0x8A3A48, 7);
                room.Peak(V(-.02f, .96f, 0), .66f, .5f, 0x7D87A8, Palette.Paper, .2f);
                room.Effect("Dream", .2f, 1, .1f, .7f);
                break;
        }
    }

    /// <summary>On a step before the box, where the bars of a fight leave it in view.</summary>
    private static void Cup(RoomKit room)
    {
        // The height of the step, and the base for every other height here, so the cup rises with
        // it.
        const float Step = .5f;
        using Scope scope = room.At(0, 0, .3f, 0, .8f);
        room.Box(V(0, Step / 2, 1), V(1.5f, Step, .8f), Palette.Maple, .08f, Palette.Sand);
        using LightScope light = room.Shining();
        // From foot to stem to bowl, 1.7 high. The last point goes back to the middle at 1.5,
        // lower than the rim, so the cup looks hollow from above.
        room.Turned(V(0, Step, 1), [new(.5f, 0), new(.14f, .25f), new(.14f, .6f), new(.6f, .95f), new(.72f, 1.7f), new(0, 1.5f)],
            Palette.BrassDark, 16, Palette.Lamp);
        // Its depth is the cup's centre plus the rim's radius, 1 + .72, which keeps the star clear
        // of the bowl; the bowl is narrower at this height.
        room.Star(V(0, Step + 1.22f, 1.72f), .3f, Palette.Butter, edge: Palette.Honey);
        foreach (int side in Sides) room.Hoop(V(side * .72f, Step + 1.2f, 1), .3f, .1f, Palette.Honey, 12);
        room.Effect("Glitter", 0, Step + 1.2f, 1.8f);
    }

    private static void Flag(RoomKit room, Vector3 foot, float height, uint color, int side)
    {
        // Both the swaying and the turn use this point on the pole, .35 below its tip, so the
        // cloth moves about its fastening and doesn't drift off.
        Vector3 top = foot + V(0, height - .35f, 0);
        room.Stroke(foot, 0, height, .09f, Palette.Parch);
        using PieceScope cloth = room.Alive(top, Movement.Sway(7, 7, foot.Z + foot.X));
        using Scope turned = room.Tilted(top, side > 0 ? -MathF.PI / 2 : MathF.PI / 2);
        // An upright triangle laid on its side by a quarter turn: the base of .62 runs along the
        // pole and the tip flies 1.1 away, to the right for side 1 and to the left for -1.
        room.Peak(default, .62f, 1.1f, color, Palette.Light(color));
    }
}
