/*
 * Adds the small parts that give seven kinds of creature their character, such as warts, claws,
 * cracks, seams and nails. Details leads from a name to the method that draws them, and these
 * methods share helpers for hands, paws, beads and fine lines. Eyeball, Jaw and Petticoat are
 * overrides and aren't reached through that table. Colours, mood and what is held come from the
 * creature's own state. Paws and Hands read the joints in Pivots, so the arms must be made first.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>What creatures show of themselves at close range only.</summary>
internal sealed partial class Creature
{
    /// <summary>
    /// The table is static and shared, so an entry gets its creature as an argument. Names are
    /// compared exactly, upper and lower case included.
    /// </summary>
    private static readonly Dictionary<string, Action<Creature>> Details = new(StringComparer.Ordinal)
    {
        ["slime"] = me => me.SlimeDetails(),
        ["goblin"] = me => me.GoblinDetails(),
        ["mushroom"] = me => me.MushroomDetails(),
        ["skeleton"] = me => me.SkeletonDetails(),
        ["ghost"] = me => me.GhostDetails(),
        ["mimic"] = me => me.MimicDetails(),
        ["dragon"] = me => me.DragonDetails(),
    };

    /// <summary>A fine line drawn on a ball; points are (yaw, pitch).</summary>
    private void Scratch(Mount on, Vector3 middle, Vector3 size, float wide, uint color, params Vector2[] through)
    {
        // The axis runs on the surface of the ball, so about half of the line's thickness is sunk
        // into it. Both ends have .3 of the width, which makes the line run out; with only two
        // points it is thin throughout.
        Vector4[] axis = new Vector4[through.Length];
        for (int i = 0; i < axis.Length; i++)
            axis[i] = new(OnBall(middle, size, through[i].X, through[i].Y), wide * (i == 0 || i == axis.Length - 1 ? .3f : 1));
        Bent(on, color, color, axis);
    }

    /// <summary>Warts and bubbles on the head: (yaw, pitch, size).</summary>
    private void Beads(Mount on, uint color, params Vector3[] places)
    {
        // The middle of a bead lies on the surface of the head, so roughly half of it stands out.
        foreach (Vector3 place in places) Ball(on, OnHead(place.X, place.Y), place.Z, color, 12, 9);
    }

    /// <summary>Paws with claws at the end of arms that were made by <see cref="Arms"/>.</summary>
    private void Paws(float size, uint color, uint claw)
    {
        foreach (int side in Sides)
        {
            (Bone lower, Bone thing) = side > 0 ? (Bone.ForeL, Bone.Off) : (Bone.ForeR, Bone.Main);
            // The forearm gives the direction of the paw, so its two joints must not coincide.
            Vector3 hand = Pivots[(int)thing], way = Vector3.Normalize(hand - Pivots[(int)lower]);
            // Front is the world's z without its share along the forearm, so it stands square to
            // it; this needs a forearm that doesn't point straight along z. For an arm raised
            // along y, front is z and across is x, on both sides alike.
            Vector3 front = Vector3.Normalize(new Vector3(0, 0, 1) - way * way.Z), across = Vector3.Cross(way, front);
            Ball(lower.With(.1f), hand + way * size * .3f, size * 1.25f, color, 10, 7);
            for (int i = -1; i <= 2; i++)
            {
                // the last one is the thumb
                bool isThumb = i == 2;
                // As across isn't mirrored, the thumb needs the sign of the side: with a raised
                // arm it lies at -1.1 for the one and 1.1 for the other, towards the middle of the
                // body. The fingers lie at -.8, 0 and .8, and their order doesn't matter.
                Vector3 aside = across * (isThumb ? -side * 1.1f : i * .8f), spread = isThumb ? aside * .8f : aside * .35f;
                Vector3 root = hand + (aside + way * (isThumb ? 0 : .9f)) * size;
                // Both joints bend towards the front, so that the fingers curl a little instead of
                // sticking out like rods.
                Vector3 knuckle = root + Vector3.Normalize(way + spread) * size * .75f + front * size * .2f;
                Vector3 tip = knuckle + Vector3.Normalize(way + spread + front * .4f) * size * .5f;
                Bent(lower.With(.1f), color, Palette.Light(color, .1f), new(root, size * .5f), new(knuckle, size * .48f), new(tip, size * .4f));
                Vector3 point = Vector3.Normalize(way + spread * .6f) * size;
                // A claw starts inside the fingertip, .34 thick against .4, which hides its root,
                // and thins out to .04 while it bends forwards.
                Bent(lower.Satin, claw, claw, new(tip, size * .34f), new(tip + point * .5f + front * size * .1f, size * .24f),
                    new(tip + point + front * size * .35f, size * .04f));
            }
        }
    }

    /// <summary>Open hands at the end of arms that were made by <see cref="Arms"/>; they do what the mood says.</summary>
    private void Hands(float size, uint color)
    {
        foreach (int side in Sides)
        {
            (Bone lower, Bone thing) = side > 0 ? (Bone.ForeL, Bone.Off) : (Bone.ForeR, Bone.Main);
            Vector3 hand = Pivots[(int)thing], way = Vector3.Normalize(hand - Pivots[(int)lower]);
            // A hand that holds something is a fist whatever the mood is.
            bool holds = (side > 0 ? design.Off : design.Main).Kind is not null;
            HandShape shape = holds ? HandShape.Fist : mood switch
            {
                Mood.Cross => HandShape.Fist,
                Mood.Glad or Mood.Startled or Mood.Wry => HandShape.Open,
                _ => HandShape.Flat,
            };
            // Here x without its share along the forearm gives the sideways axis, so the forearm
            // must not lie along x. For a hanging arm, right is -x and front is z.
            Vector3 right = -Vector3.Normalize(Vector3.UnitX - way * way.X), front = Vector3.Cross(right, way);
            // With a thing in it, the hand moves back along the forearm by .08 of its size. The
            // frame opened after this ends with each turn of the loop; otherwise the second hand
            // would be placed inside the first one's.
            Vector3 wrist = holds ? hand - way * .08f * size : hand;
            using Scope scope = Within(Space(right, way, front, wrist, size));
            Hand(lower, shape, -side, color);
        }
    }

    /// <summary>It has lids, since the face is carved.</summary>
    protected override void Eyeball(Vector3 at, float size, float inwards = 0)
    {
        // The sign of x tells which eye it is. One exactly in the middle counts as the positive
        // side here, but its lid gets no slant, because the sign used for that is 0.
        Expression expression = Expression.Of(mood, at.X < 0 ? -1 : 1);
        uint lid = Palette.Dark(second, .12f);
        Vector3 radii = new(size, size * 1.12f, size * .8f);
        // Laughing eyes are shut: a ball in the colour of the lid and an arched line that stands a
        // little off it. Neither pupil nor lids may follow, hence the return.
        if (expression.IsLaughing)
        {
            Oval(Bone.Eyes, at, radii, lid, 20, 14, Palette.Light(second, .12f));
            Scratch(Bone.Eyes, at, radii * 1.02f, size * .09f, Pupil, new(-50, -14), new(-28, 14), new(0, 24), new(28, 14), new(50, -14));
            return;
        }

        Oval(Bone.Eyes.With(.1f), at, radii, Tooth, 20, 14);
        // Measured in eye sizes. The limit of .18 keeps the iris, .52 wide to each side, on the
        // eyeball.
        Vector3 gaze = new(Math.Clamp(inwards + expression.Gaze * .03f, -.18f, .18f), -.04f, 0);
        // The layers are stacked by depth: the eyeball ends at .8 of the size, the iris at .62 +
        // .27 = .89 and the pupil at .93. The mood changes width and height of the pupil but not
        // its depth, so this order holds.
        Oval(Bone.Eyes.Glowing, at + (gaze + new Vector3(0, 0, .62f)) * size, new Vector3(.52f, .64f, .27f) * size, Palette.Violet, 18, 12, 0x3A1E6A);
        Oval(Bone.Eyes.Glowing, at + (gaze + new Vector3(0, 0, .66f)) * size,
            new Vector3(.34f * expression.Pupil, .42f * expression.Pupil, .27f) * size, Pupil, 16, 10);
        Ball(Bone.Eyes.Glowing, at + (gaze + new Vector3(-.18f, .26f, .84f)) * size, size * .15f, Palette.White, 12, 8);
        Ball(Bone.Eyes.Glowing, at + (gaze + new Vector3(.2f, -.26f, .84f)) * size, size * .08f, Palette.White, 12, 8);

        // The sign mirrors the slant, so that both lids tilt alike towards the nose or away from
        // it.
        Lid(expression.Lid, expression.Slant * MathF.Sign(at.X), 1);
        Lid(expression.LowerLid, 0, -1);

        void Lid(float cover, float slant, int way)
        {
            // A lid that covers next to nothing is left out.
            if (cover <= .03f) return;
            // The lid is half a ball, turned about x until its rim covers the wanted share of the
            // height. Cover .25 gives asin(.5) = 30 degrees and a rim at half the upper radius, so
            // the upper quarter is hidden; .5 needs no turn, and 1 brings the whole half to the
            // front. Turning comes before stretching, so the lid keeps the shape of the eyeball,
            // 1.17 times as large.
            float turn = -way * MathF.Asin(Math.Clamp(1 - 2 * cover, -1, 1));
            using Scope scope = Within(Matrix4x4.CreateRotationX(turn) * Matrix4x4.CreateRotationZ(slant * .02f)
                * Matrix4x4.CreateScale(radii * 1.17f) * Matrix4x4.CreateTranslation(at));
            Ball(Bone.Eyes, default, Vector3.One, lid, 20, 8, way > 0 ? .5f : 0, way > 0 ? 1 : .5f);
        }
    }

    private void SlimeDetails()
    {
        if (Shows("stars")) return;
        // bubbles that rise inside
        uint pale = Palette.Light(Palette.Mix(hide, second, .5f), .35f);
        // They all sit 50 degrees or more to the side, which keeps them off the face.
        Beads(Bone.Head.Glossy, pale, new(-58, 34, .04f), new(-50, 46, .026f), new(50, 40, .034f), new(62, 12, .024f), new(-70, 4, .03f));
    }

    private void GoblinDetails()
    {
        Hands(1.05f, hide);
        uint wart = Palette.Light(hide, .22f);
        Beads(Bone.Head, wart, new(-44, 20, .022f), new(-50, 12, .014f), new(40, -30, .02f), new(8, 36, .016f));
        // an ear that has seen fights, and the rings that it won: through its lower edge
        foreach ((float along, float size) in ((float, float)[])[(.19f, .052f), (.28f, .042f)])
            using (GoblinEar(-1))
            using (At(new(-along, .35f * along - .175f - size * .4f, 0), new(0, 1, 0)))
                Loop(Bone.Head.Glossy, default, size, .012f, Palette.Brass);
        Oval(Bone.Torso, new(0, .43f, .025f), new(.229f, .2f, .218f), Palette.Dark(second, .2f), 20, 14);
        // The buttons follow the curve of the oval before: their depths of .238, .234 and .222
        // differ from its surface by less than .01. Whoever changes the oval has to move them too.
        for (int i = 0; i < 3; i++) Ball(Bone.Torso, new(0, .5f - i * .075f, .238f - i * i * .004f), .024f, Palette.Brass, 12, 8);
    }

    /// <summary>Knitted at home, eight at a time.</summary>
    private void Sock(Mount on, Vector3 knee, Vector3 foot)
    {
        // An odd number makes the last stripe Linen, so that it stands out from the foot, which is
        // Rose.
        const int Stripes = 5;
        // The sock reaches 42% of the way from foot to knee.
        Vector3 top = Vector3.Lerp(foot, knee, .42f);
        for (int i = 0; i < Stripes; i++)
            Bent(on, i % 2 == 0 ? Linen : Palette.Rose, i % 2 == 0 ? Linen : Palette.Rose, new(Vector3.Lerp(top, foot, (i + .2f) / Stripes), .062f),
                new(Vector3.Lerp(top, foot, (i + .8f) / Stripes), .062f));
        Oval(on, foot + new Vector3(0, -.005f, .03f), new(.07f, .05f, .1f), Palette.Rose, 14, 10);
    }

    private void MushroomDetails()
    {
        // The hands come before the cap's frame is opened, since that lasts to the end of the
        // method and would tilt them as well.
        Hands(1.15f, second);
        uint gill = Palette.Dark(second, .3f);
        float wide = Shows("cone") ? .4f : .55f;
        using Scope cap = At(new(0, .8f, -.02f), new(-.2f, 0, .06f));
        // Gills run from .2 to 93% of the cap's width, so their outer ends stay under the rim.
        for (int i = 0; i < 40; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 40);
            Bent(Bone.Tip, gill, gill, new(sin * .2f, -.058f, cos * .2f, .007f), new(sin * wide * .93f, -.046f, cos * wide * .93f, .007f));
        }

        // whoever looks from above sees a rim, and no ends of gills
        using Scope lying = At(new(0, -.035f, 0), new(MathF.PI / 2, 0, 0));
        // This frame is nested in that of the cap, so the ring tilts with it; the quarter turn
        // about x lays it flat.
        Loop(Bone.Tip, default, wide + .005f, .03f, Palette.Dark(second, .1f));
    }

    /// <summary>Stitched up, unless there is something to laugh or to shout about.</summary>
    protected override void Jaw()
    {
        foreach (int side in Sides) Spot(Bone.Head, 2.6f * side, -22, 2.1f, 4.4f, Palette.Ink, turn: 16 * side, corners: 20);
        // How far the mouth opens. The jaw sinks by .6 of this and grows by as much, so its upper
        // end stays at .96 while the lower one goes from .76 down to .676 when startled.
        float open = mood switch { Mood.Glad => .05f, Mood.Startled => .07f, _ => 0 };
        (Vector3 middle, Vector3 size) = (new(0, .86f - open * .6f, .13f), new(.2f, .1f + open * .6f, .18f));
        Oval(Bone.Head, middle, size, hide, 24, 18);
        // The switch gives exactly 0 for the other moods, so they get five stitches and no mouth.
        if (open == 0)
        {
            for (int i = -2; i <= 2; i++)
                Scratch(Bone.Head, middle, size, .009f, Palette.Plum, new(i * 17, 22), new(i * 17, 3), new(i * 17, -16));
            return;
        }

        // degrees on the jaw, around the middle of what the viewer sees of it
        float middleYaw = design.HoldsOneThing ? 13 : -13;
        (Vector2 half, float smile) = mood == Mood.Glad ? (new Vector2(52, 32), 10) : (new(38, 40), 0);
        const int Rings = 6, Around = 32;
        // Rings go from the lips inwards. The part runs from 1.001 to .001 and not to 0, so the
        // innermost ring doesn't collapse into one point.
        Cloth(Bone.Head, Rings, Around, null, (ring, column) =>
        {
            (float sin, float cos) = MathF.SinCos(column * MathF.Tau / Around);
            float part = 1.001f - ring / (Rings - 1f);
            return (Lip(cos * part, sin * part, 1.015f), Throat);
        });
        // Nine teeth in a row, from -.8 to .8; the bound of .85 leaves room for rounding in the
        // repeated sum. The root makes the rows follow the oval mouth: at .6 a tooth sits at .72 *
        // .8 = .576 of the half height.
        for (float across = -.8f; across < .85f; across += .2f)
            foreach (int row in Sides)
                Ball(Bone.Head, Lip(across, row * .72f * MathF.Sqrt(1 - across * across), 1.02f), new Vector3(.016f, .02f, .012f), Tooth, 14, 10);

        // Turns a place in the mouth, -1 to 1 both ways, into degrees on the jaw. The square lifts
        // the corners only: a glad mouth has its middle at pitch 4 and its corners at 14.
        Vector3 Lip(float across, float up, float lift) =>
            OnBall(middle, size * lift, middleYaw + across * half.X, 4 + up * half.Y + smile * across * across);
    }

    private void SkeletonDetails()
    {
        uint crack = Palette.Dark(hide, .6f);
        Scratch(Bone.Head, HeadMiddle, HeadSize, .007f, crack, new(-50, 56), new(-40, 46), new(-46, 40), new(-36, 32));
        // It starts at the second point of the line before, so the crack forks there.
        Scratch(Bone.Head, HeadMiddle, HeadSize, .006f, crack, new(-40, 46), new(-28, 46), new(-22, 40));
        Scratch(Bone.Head, HeadMiddle, HeadSize, .006f, crack, new(52, 14), new(46, 22), new(50, 28));
        Hands(.95f, hide);
    }

    private void GhostDetails()
    {
        Hands(1.3f, hide);
        // a hem that somebody has sewn, again and again
        uint thread = Palette.Mix(second, Palette.Plum, .45f);
        // Thirteen stitches, up to 76 degrees to each side, so the back has none.
        for (int i = -6; i <= 6; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * .22f);
            // The slope follows the tangent of the ring and drops a little, so each stitch lies
            // slanting on the cloth instead of poking into it.
            Vector3 at = new(sin * .368f, .56f, cos * .348f), slope = new(cos * .014f, -.018f, -sin * .014f);
            Bent(Bone.Head.With(.15f), thread, thread, new(at - slope, .007f), new(at + slope, .007f));
        }
    }

    /// <summary>Its folds run out in points.</summary>
    protected override void Petticoat()
    {
        const int Rows = 10, Columns = 96, Folds = 9;
        uint light = Palette.Mix(hide, second, .6f);
        Cloth(Bone.Tail.With(.15f), Rows + 1, Columns, Palette.Dark(second, .4f), (row, column) =>
        {
            float turn = column * MathF.Tau / Columns - MathF.PI, up = (float)row / Rows, low = 1 - up;
            // Fold is 1 at a point of the hem and -1 between two. The absolute sine repeats nine
            // times around, and with a whole number of folds both ends of the cloth meet at the
            // back.
            float fold = 1 - 2 * MathF.Abs(MathF.Sin(turn * Folds / 2)), reach = .325f + .06f * low + .035f * low * fold;
            // All folding is multiplied by low, so the upper edge is an even ring at .57. At the
            // hem the points hang down to .315 and the gaps between them end at .425.
            return (new(MathF.Sin(turn) * reach, .57f - low * (.2f + .055f * fold), MathF.Cos(turn) * reach * .93f),
                Palette.Dark(Palette.Mix(second, light, up), .12f * (1 - fold) * low));
        });
    }

    private void MimicDetails()
    {
        // Height of the upper edge of the box; the tentacles and nails are placed by it.
        float rim = Shows("wardrobe") ? 1.1f : .52f;
        if (Shows("tentacles"))
        {
            // Place and thickness in one vector. The thickness falls by .0175 with each point, so
            // it stays above zero for six points at most.
            Vector4[] curl = [.. Tentacle(rim).Select((point, i) => new Vector4(point, .1f - .0175f * i))];
            foreach (int side in Sides)
                for (float part = .3f; part < .9f; part += .13f)
                {
                    // The direction is taken from a second point slightly further on, and a
                    // quarter turn of it in the plane of the picture gives the inner side of the
                    // curl.
                    Vector4 at = Curves.Through(curl, part), way = Curves.Through(curl, part + .01f) - at;
                    Vector3 inwards = Vector3.Normalize(new(-way.Y, way.X, 0));
                    // The offset is .94 of the tentacle's radius long, so the cups sit just in its
                    // skin, half inwards and half to the front. They are worked out for one side
                    // and mirrored for the other.
                    Vector3 cup = at.AsVector3() + (inwards * .6f + Vector3.UnitZ * .72f) * at.W;
                    Ball(new(side > 0 ? Bone.ArmL : Bone.ArmR, Satin), Mirrored(cup, side), at.W * .36f, Palette.Light(MarkColor, .55f), 14, 8);
                }
        }

        // the grain of old planks
        uint grain = Palette.Dark(hide, .3f);
        // Each entry holds the left end, the right end and the height of a line; the middle is
        // .012 higher and a little thicker than the ends.
        foreach (Vector3 line in (Vector3[])[new(-.28f, .1f, .24f), new(-.1f, .28f, .3f), new(-.28f, -.06f, .38f), new(.04f, .28f, .42f)])
            Bent(Bone.Torso, grain, grain, new(line.X, line.Z, .312f, .005f), new((line.X + line.Y) / 2, line.Z + .012f, .312f, .006f),
                new(line.Y, line.Z, .312f, .004f));
        // The spacing follows the box: the lowest nail is at .2 and the third .08 below the rim,
        // at .44 or, for a wardrobe, at 1.02.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                Ball(Bone.Torso.Glossy, new(side * .38f, .2f + i * (rim - .28f) / 2, .335f), .022f, Palette.Light(second, .45f), 12, 8);
        for (int i = -3; i <= 3; i++) Ball(Bone.Head.Glossy, new(i * .14f, rim + .045f, .335f), .017f, Palette.Light(second, .45f), 12, 8);
    }

    private void DragonDetails()
    {
        (Vector3 belly, Vector3 bellySize) = (new(0, .57f, .17f), new(.314f, .384f, .314f));
        for (int i = 0; i < 6; i++)
        {
            float pitch = 54 - i * 19;
            // The middle lies 9 degrees lower than the ends, so the lines sag around the belly.
            Scratch(Bone.Torso, belly, bellySize, .009f, Palette.Dark(second, .28f), new(-50, pitch + 4), new(-26, pitch - 2), new(0, pitch - 5),
                new(26, pitch - 2), new(50, pitch + 4));
        }

        // scales on the brow, thorns on the cheeks
        uint scale = Palette.Dark(hide, .16f);
        Vector2[] brow = [new(0, 44), new(-13, 51), new(13, 51), new(-8, 35), new(8, 35), new(0, 60)];
        Vector2[] temples = [new(-58, 2), new(-66, 10), new(-60, 17), new(58, 2), new(66, 10), new(60, 17)];
        foreach (Vector2 at in (Vector2[])[.. brow, .. temples])
            Oval(Bone.Head, OnHead(at.X, at.Y, -.012f), new(.042f, .036f, .03f), scale, 6, 4, Palette.Light(hide, .1f));
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
            {
                // Lower thorns sit further back and are shorter and thinner: .2, .17 and .14
                // outwards. Their roots are sunk by .02 so that no gap shows.
                Vector3 at = OnHead((74 + i * 4) * side, 14 - i * 19, -.02f);
                Bent(Bone.Head, second, Palette.Light(second, .3f), new(at, .06f - i * .008f), new(at + new Vector3(side * .1f, .03f, -.03f), .035f),
                    new(at + new Vector3(side * (.2f - i * .03f), .1f, -.06f), .006f));
            }

        Paws(.085f, hide, Tooth);
        DragonsPride();
    }

    /// <summary>Jaw, scales and the best piece of a hoard.</summary>
    private void DragonsPride()
    {
        float open = mood switch { Mood.Glad => .115f, Mood.Startled => .085f, Mood.Cross => .025f, _ => 0 };
        float wide = mood == Mood.Glad ? .165f : .205f;
        // The upper end stays at 1.2 while the lower one follows the jaw, at 1.1 - open, so the
        // throat fills the gap in each mood.
        Oval(Bone.Head, new(0, 1.15f - open * .5f, .37f), new(.17f, .05f + open * .5f, .165f), Throat, 12, 8);
        Oval(Bone.Head, new(0, 1.135f - open * .85f, .39f), new(.1f, .04f, .155f), Tongue, 10, 7);
        Oval(Bone.Head, new(0, 1.115f - open, .375f), new(wide, .075f, .19f), hide, 20, 12, Palette.Light(hide, .24f));

        (Vector3 trunk, Vector3 size) = (new(0, .6f, 0), new(.46f, .52f, .42f));
        uint scale = Palette.Dark(hide, .14f);
        // Rows of three and two take turns, and the shorter ones are shifted by 6.5 degrees, half
        // the distance of 13, so that the scales lie in the gaps of the row above.
        foreach (int side in Sides)
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 3 - row % 2; i++)
                    Oval(Bone.Torso.With(.1f), OnBall(trunk, size * .985f, side * (58 + i * 13 + row % 2 * 6.5f), 4 - row * 11),
                        new(.046f, .034f, .03f), scale, 6, 4, Palette.Light(hide, .12f));

        for (int i = -8; i <= 8; i++)
        {
            // The squared cosine lets the chain hang: pitch 39 in front, nearly 56 at the ends, 84
            // degrees to each side.
            float turn = i * 10.5f, low = MathF.Cos(float.DegreesToRadians(turn));
            Ball(Bone.Torso.Glossy, OnBall(trunk, size * 1.03f, turn, 56 - 17 * low * low), i % 2 == 0 ? .034f : .026f, Gilt, 7, 5);
        }

        // The coin hangs below the lowest bead, at pitch 28 against 39. Its tilted frame is opened
        // last, so only coin and gem, drawn around its origin, are placed in it.
        Vector3 coin = OnBall(trunk, size * 1.1f, 0, 28);
        using Scope scope = At(coin, new(-.35f, 0, 0));
        Oval(Bone.Torso.Glossy, default, new(.088f, .088f, .03f), Palette.Brass, 22, 10, Gilt);
        Oval(Bone.Torso.Glossy, new(0, 0, .022f), new(.045f, .05f, .028f), Palette.Sky, 16, 10, Palette.Light(Palette.Sky, .4f));
    }
}
