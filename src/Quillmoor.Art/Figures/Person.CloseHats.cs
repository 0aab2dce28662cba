/*
 * Draws the headwear of a figure seen from near: each entry of CloseHats pairs a name with an
 * action that adds one hat to the given Person. An action stacks shapes such as a crown from
 * Felted, a Brim and ribbons; Felted and Brim hand a (distance, height) function to Around, which
 * sweeps it round the head and feeds Cloth. Placement is shared state: Within and At change the
 * frame for later shapes until their Scope is disposed, and On sets the bone and finish until the
 * next On. So the order of calls decides where a shape lands and how it shines.
 */
using System.Numerics;

namespace Quillmoor.Art.Figures;

/// <summary>Hats that deserve more at close range than their usual shape with round edges.</summary>
internal sealed partial class Person
{
    private static readonly Dictionary<string, Action<Person, Piece>> CloseHats = new(StringComparer.Ordinal)
    {
        ["cap"] = (me, _) =>
        {
            // |sin(turn * 8 / 2)| is zero at each multiple of 45 degrees, which leaves eight seams
            // with a full panel between them. The product is a float, so halving it loses nothing.
            const int Panels = 8;
            using Scope pushedBack = me.Within(Matrix4x4.CreateRotationX(-.22f, me.HeadMiddle));
            me.Felted(14, [new(.35f, .08f), new(.41f, .1f), new(.45f, .2f), new(.4f, .31f), new(.22f, .385f), new(0, .4f)], me.hatColor,
                (turn, part) => MathF.Abs(MathF.Sin(turn * Panels / 2)) * Curves.Arc(part), depth: .07f);
            me.Peak(Palette.Dark(me.hatColor, .16f));
            // The 10 equals Felted's default lean. If one changes without the other, the band cuts
            // through the crown.
            me.Ribbon([new(.34f, .06f), new(.385f, .06f), new(.39f, .115f), new(.36f, .13f)], 10, me.hatOther);
            me.Ball(me.HeadMiddle + new Vector3(0, .39f, -.075f), new Vector3(.05f, .03f, .05f), me.hatOther);
        },
        ["beret"] = (me, _) =>
        {
            using Scope tilted = me.Within(Matrix4x4.CreateRotationZ(-.16f, me.HeadMiddle));
            // Five whole waves per turn let the folds meet at the back, and part * 3 shifts them
            // by 3 radians from rim to tip, so they twist as they rise.
            me.Felted(16, [new(.34f, .12f), new(.37f, .15f), new(.48f, .18f), new(.515f, .25f), new(.44f, .33f), new(.24f, .375f), new(0, .38f)],
                me.hatColor, (turn, part) => .5f + .5f * MathF.Cos(turn * 5 + part * 3), lean: 16, depth: .05f);
            me.Ribbon([new(.34f, .075f), new(.372f, .08f), new(.372f, .145f), new(.34f, .15f)], 16, Palette.Dark(me.hatColor, .2f));
            // Within turns the space about HeadMiddle but does not move the origin there, so the
            // stalk's heights near 1.5 are in the figure's own coordinates.
            me.Bent(me.hatOther, me.hatOther, new(0, 1.48f, -.12f, .026f), new(.01f, 1.54f, -.135f, .02f), new(.035f, 1.575f, -.14f, .018f));
        },
        ["turban"] = (me, _) =>
        {
            me.Felted(14, [new(.34f, .08f), new(.37f, .2f), new(.36f, .34f), new(.25f, .43f), new(.1f, .46f), new(0, .46f)], me.hatColor, lean: 10);
            // wound to and fro
            for (int i = 3; i >= 0; i--)
            {
                using Scope scope = me.At(me.HeadMiddle + new Vector3(0, .12f + .075f * i, -.02f), new(-.2f, 0, i % 2 == 0 ? .13f : -.13f));
                // The bands follow the dome: for i = 0, 1, 2, 3 the distance is .385, .373, .337
                // and .277, while each lies .075 higher than the one before.
                float far = .385f - .012f * i * i;
                // Ten points at nine equal steps reach a full turn, so the last falls on the first
                // and closes the section of the roll.
                Vector2[] cloth = [.. Enumerable.Range(0, 10).Select(step => step * MathF.Tau / 9)
                    .Select(turn => new Vector2(far + .052f * MathF.Sin(turn), -.068f * MathF.Cos(turn)))];
                me.Turned(cloth, i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .16f), 16);
            }

            me.Feather(new(0, 1.42f, .36f), new(.06f, 1.76f, .24f), Palette.Paper);
            me.On(Bone.Head, Glossy);
            me.Oval(new(0, 1.35f, .425f), new(.068f, .082f, .03f), me.trim, 18, 10);
            me.Oval(new(0, 1.35f, .44f), new(.048f, .062f, .035f), me.hatOther, 18, 10, Palette.Light(me.hatOther, .3f));
        },
        ["kerchief"] = (me, _) =>
        {
            me.Felted(14, [new(.36f, .02f), new(.4f, .08f), new(.4f, .2f), new(.3f, .34f), new(.14f, .4f), new(0, .41f)], me.hatColor,
                (turn, part) => .5f + .5f * MathF.Cos(turn * 7 + part * 2), lean: 30, depth: .02f);
            uint hem = Palette.Light(me.hatColor, .25f);
            // Each strand spans one and a half steps and so overlaps half of the next, which
            // leaves no gaps. Twelve is even, so the two colours also alternate where the ring
            // closes.
            for (int i = 0; i < 12; i++)
                me.Tress(.045f, .045f, i % 2 == 0 ? hem : me.hatColor, Hem(i), Hem(i + .7f), Hem(i + 1.5f));
            foreach (int side in Sides)
                me.Tress(.06f, .04f, side > 0 ? hem : me.hatColor, new(-.13f, 1.46f, .2f), new(-.13f + side * .1f, 1.56f, .21f),
                    new(-.13f + side * .2f, 1.58f, .19f));
            me.Ball(new(-.13f, 1.47f, .21f), new Vector3(.05f, .045f, .045f), hem);

            Vector3 Hem(float step)
            {
                (float sin, float cos) = MathF.SinCos(step * MathF.Tau / 12);
                // The ring slopes: at step 0, in front, it is .25 above HeadMiddle, and at step 6,
                // behind, .09 below. Steps past 12 simply wrap round.
                return me.HeadMiddle + new Vector3(sin * .37f, .08f + cos * .17f, cos * .3f);
            }
        },
        ["bonnet"] = (me, _) =>
        {
            me.Shell(1.14f, 58, .38f, me.hatColor, Palette.Light(me.hatColor, .14f));
            // Tipped back by 1.06 radians, about 61 degrees, the ring's negative heights point
            // forward, so the frill frames the face. The scope ends before the bow, which uses the
            // figure's own coordinates.
            using (me.At(me.HeadMiddle, new(-1.06f, 0, 0)))
                me.Around(14, (turn, part) =>
                {
                    // gathered at the hood, and full at its round edge
                    float way = 1 - MathF.Abs(1 - 2 * part), frill = MathF.Abs(MathF.Cos(turn * 9)), round = MathF.Sqrt(MathF.Max(0, 1 - way * way));
                    // The surface runs out along one face and back along the other. The .026
                    // changes sign at part = .5, where round is 0, so the faces meet without a
                    // step. The 18 pleats get 8 of the 144 columns each.
                    return (new(.325f + (.085f + .035f * frill) * way, -.165f - .02f * way * frill + (part < .5f ? -.026f : .026f) * round),
                        Palette.Dark(me.hatOther, .2f * (1 - frill) * way));
                }, columns: 144);
            // The bow is only for a species without a Kind. It is mounted on the torso, so it
            // stays at the chest when the head turns.
            if (me.design.Species.Kind is not null) return;
            me.On(Bone.Torso);
            foreach (int side in Sides)
                me.Tress(.05f, .035f, me.hatOther, new(0, .77f, .2f), new(side * .1f, .8f, .22f), new(side * .19f, .75f, .2f));
            me.Ball(new(0, .77f, .22f), new Vector3(.035f, .03f, .03f), me.hatOther);
        },
        ["chef"] = (me, _) =>
        {
            const int Puffs = 9;
            // Four and a half waves still close at the back, because the absolute value repeats
            // nine times a turn. At part 0 the fullness is 0 all round, so the puffs grow out of
            // an even ring.
            me.Felted(16, [new(.3f, .2f), new(.32f, .3f), new(.38f, .37f), new(.47f, .47f), new(.44f, .6f), new(.28f, .67f), new(0, .66f)],
                me.hatColor, (turn, part) => MathF.Sqrt(MathF.Abs(MathF.Cos(turn * Puffs / 2))) * MathF.Min(1, part * 2), lean: 6, depth: .13f);
            me.Ribbon([new(.31f, .15f), new(.34f, .15f), new(.335f, .31f), new(.31f, .32f)], 6, me.hatColor);
            me.Ribbon([new(.32f, .16f), new(.355f, .165f), new(.351f, .21f), new(.32f, .215f)], 6, me.hatOther);
        },
        ["tophat"] = (me, _) =>
        {
            me.On(Bone.Head, Satin);
            // 1 - 2cos² equals -cos(2 * turn), so the brim's edge dips by .055 in front and behind
            // and curls up by .055 at the sides.
            me.Brim(.29f, .5f, .225f, me.hatColor, (turn, part) => .055f * part * part * (1 - 2 * MathF.Cos(turn) * MathF.Cos(turn)), lean: 6);
            me.Felted(14, [new(.29f, .22f), new(.29f, .34f), new(.3f, .5f), new(.335f, .64f), new(.32f, .66f), new(.2f, .655f), new(0, .65f)],
                me.hatColor, lean: 6);
            me.Ribbon([new(.28f, .25f), new(.315f, .25f), new(.312f, .345f), new(.28f, .35f)], 6, me.hatOther);
        },
        ["straw"] = (me, _) =>
        {
            me.Brim(.33f, .63f, .13f, me.hatColor,
                (turn, part) => -.07f * part + .02f * part * MathF.Sin(turn * 3 + 1) + .0025f * MathF.Cos(part * 34), lean: 10);
            me.Felted(18, [new(.33f, .13f), new(.345f, .2f), new(.34f, .3f), new(.3f, .39f), new(.18f, .425f), new(0, .43f)], me.hatColor,
                (_, part) => .5f + .5f * MathF.Cos(part * 40), lean: 10, depth: .02f);
            me.Ribbon([new(.33f, .125f), new(.368f, .13f), new(.362f, .23f), new(.33f, .235f)], 10, me.hatOther);
        },
        ["wizard"] = (me, _) => me.Slouched(.5f, .22f),
        ["witch"] = (me, _) => me.Slouched(.62f, .34f),
        ["miner"] = (me, _) =>
        {
            me.On(Bone.Head, Satin);
            me.Brim(.36f, .5f, .05f, me.hatColor, (turn, part) => -.05f * part * part, lean: 14);
            // The high power leaves fullness only in a narrow line over the front and back: at
            // turn = .3 it is already about .06. The negative depth makes the rest of the shell up
            // to 5% wider.
            me.Felted(14, [new(.37f, .04f), new(.385f, .12f), new(.36f, .24f), new(.25f, .36f), new(.1f, .41f), new(0, .412f)], me.hatColor,
                (turn, _) => MathF.Pow(MathF.Abs(MathF.Cos(turn)), 60), lean: 14, depth: -.05f);
            me.Rivets(.395f, .085f, 14);
            me.On(Bone.Head, Glossy);
            me.Lamp(me.OnHead(0, 52, .08f));
        },
    };

    /// <summary>A hat that is turned around the head, with dents. The profile is (distance, height) from the head's middle.</summary>
    /// <param name="fullness">For a turn and a part of the way up: 1 where the cloth is full, 0 in the folds, which are so deep.</param>
    private void Felted(int rows, Vector2[] profile, uint color, Func<float, float, float>? fullness = null, float lean = 10, float depth = 0)
    {
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Vector4[] through = [.. profile.Select(point => new Vector4(point, 0, 0))];
        Around(rows, (turn, part) =>
        {
            // Without a fullness function the dent is 0, so depth has no effect.
            float dent = 1 - (fullness?.Invoke(turn, part) ?? 1);
            Vector4 at = Curves.Through(through, part);
            // With depth .13 and a full dent, a distance of .47 shrinks to .409 and the colour
            // darkens by .325. The floor of .001 keeps the tip from collapsing onto the axis, and
            // a negative depth swells the shape without darkening it.
            return (new Vector2(MathF.Max(.001f, at.X * (1 - depth * dent)), at.Y),
                Palette.Dark(Palette.Light(color, .08f * part), MathF.Max(0, depth) * 2.5f * dent));
        });
    }

    /// <summary>A brim with a round edge and an underside.</summary>
    private void Brim(float from, float to, float height, uint color, Func<float, float, float> rise, float lean)
    {
        const float Thick = .019f;
        using Scope scope = At(HeadMiddle, new(-lean * MathF.PI / 180, 0, 0));
        Around(18, (turn, part) =>
        {
            // part goes out along the underside and back along the top, so way is 0 at the crown
            // and 1 at the rim. The fourth power holds the thickness until near the rim: at way =
            // .5 it is still 97%.
            float way = 1 - MathF.Abs(1 - 2 * part), edge = MathF.Sqrt(MathF.Max(0, 1 - way * way * way * way)), side = part < .5f ? -1 : 1;
            // rise gets way, not part, so both faces bend alike and keep their distance.
            return (new(float.Lerp(from, to, way), height + rise(turn, way) + side * Thick * edge), part < .45f ? Palette.Dark(color, .3f) : color);
        });
    }

    /// <summary>A surface around the axis, closed behind; the shape says (distance, height).</summary>
    private void Around(int rows, Func<float, float, (Vector2 At, uint Color)> shape, int columns = 48)
    {
        Cloth(rows + 1, columns, null, (row, column) =>
        {
            // Column 0 is straight behind and turn 0 in front, so the seam is at the back. A shape
            // must give the same result at -π and π, or the seam opens.
            float turn = column * MathF.Tau / columns - MathF.PI;
            (Vector2 at, uint color) = shape(turn, (float)row / rows);
            return (new(MathF.Sin(turn) * at.X, at.Y, MathF.Cos(turn) * at.X), color);
        });
    }

    /// <summary>The stiff shade of a cap over the brow.</summary>
    private void Peak(uint color)
    {
        using Scope scope = At(HeadMiddle, new(-.1f, 0, 0));
        Cloth(13, 24, null, (row, column) =>
        {
            // The shade spans 1.15 radians, about 66 degrees, to each side of the front. Of the 13
            // rows, row 6 falls exactly on the outer edge, where way is 1.
            float turn = (column / 24f - .5f) * 2.3f, part = row / 12f, way = 1 - MathF.Abs(1 - 2 * part), side = part < .5f ? -1 : 1;
            // its ends stay under the ribbon
            float wide = MathF.Sqrt(MathF.Max(0, MathF.Cos(turn * 1.36f))), reach = .33f + way * .17f * wide;
            float height = .11f - (.06f + .07f * turn * turn) * way * wide + side * .013f * MathF.Sqrt(1 - way * way * way);
            return (new(MathF.Sin(turn) * reach, height, MathF.Cos(turn) * reach), part < .45f ? Palette.Dark(color, .3f) : color);
        });
    }

    /// <summary>A pointed hat whose tip has given in.</summary>
    private void Slouched(float brim, float bend)
    {
        const int Rows = 24, Columns = 32;
        Brim(.32f, brim, .14f, hatColor, (turn, part) => part * (.03f * MathF.Sin(turn * 2 + .6f) - .03f), lean: 10);
        // Each point is a place on the hat's middle line, with its radius as the fourth number.
        // The last point is lower than the one before, .74 against .82, which makes the tip hang.
        Vector4[] axis =
        [
            new(0, .12f, 0, .335f), new(0, .34f, -.04f, .27f), new(.02f, .56f, -.08f, .19f), new(bend * .3f, .74f, -.12f, .12f),
            new(bend, .82f, -.14f, .065f), new(bend * 1.5f, .74f, -.14f, .01f),
        ];
        using (At(HeadMiddle, new(-.17f, 0, 0)))
            Cloth(Rows + 1, Columns, null, (row, column) =>
            {
                float part = (float)row / Rows, turn = column * MathF.Tau / Columns - MathF.PI;
                Vector4 at = Curves.Through(axis, part);
                // The direction comes from two points close by on the curve. At the ends this asks
                // Curves.Through for -.01 and 1.01, so it must give usable points a little outside
                // 0 to 1.
                Vector3 along = Vector3.Normalize((Curves.Through(axis, part + .01f) - Curves.Through(axis, part - .01f)).AsVector3());
                // For an upright axis, side is +X and front is +Z, so turn means the same as in
                // Around. The axis must not run along Z, where the cross product has no length to
                // normalize.
                Vector3 side = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ)), front = Vector3.Cross(side, along);
                // About four creases cross the cone, slanted by the sine. They fade out over the
                // first and last fifth, so the foot and tip keep their radius.
                float crease = MathF.Max(0, MathF.Cos(part * 26 + MathF.Sin(turn) * .8f)) * MathF.Min(1, 5 * MathF.Min(part, 1 - part));
                return (at.AsVector3() + (side * MathF.Sin(turn) + front * MathF.Cos(turn)) * (at.W * (1 - .09f * crease)),
                    Palette.Dark(Palette.Light(hatColor, .15f * part), .2f * crease));
            });
        On(Bone.Head, Satin);
        Ribbon([new(.31f, .14f), new(.345f, .145f), new(.325f, .235f), new(.29f, .24f)], 10, hatOther);
        Patches();
    }

    /// <summary>Stars sewn on a pointed hat.</summary>
    private void Patches()
    {
        foreach ((float x, float y, float size) in ((float, float, float)[])[(.12f, .4f, .05f), (-.11f, .5f, .042f), (.05f, .64f, .034f)])
        {
            // The cone's radius at height y, less the sideways offset, gives the depth. For the
            // first star the radius is .249 and the depth .218; y * .17 then follows the cone's
            // backward lean.
            float deep = MathF.Sqrt(MathF.Max(.001f, MathF.Pow(.31f - (y - .24f) * .38f, 2) - x * x));
            using Scope scope = At(HeadMiddle + new Vector3(x, y, deep - y * .17f - .03f), new(-.5f, x * 3, x));
            Star(size, Starlight);
        }
    }

    private void Star(float size, uint color)
    {
        int middle = Corner(new(0, 0, .012f), Vector3.UnitZ, color);
        for (int i = 0; i < 10; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
            float reach = i % 2 == 0 ? size : size * .5f;
            Corner(new(sin * reach, cos * reach, 0), Vector3.UnitZ, color);
        }

        // The ten rim corners must directly follow the middle one, as their indices are counted
        // from it. Naming the next corner before the current one turns the face towards +Z.
        for (int i = 0; i < 10; i++) Triangle(middle, middle + 1 + (i + 1) % 10, middle + 1 + i);
    }

    /// <summary>With facets, like a jewel.</summary>
    private void CutStar(float reach, uint color)
    {
        ShapeCount++;
        for (int i = 0; i < 10; i++)
        {
            (Vector3 middle, Vector3 from, Vector3 to) = (new(0, 0, reach * .3f), Ray(i), Ray(i + 1));
            // Each facet has three corners of its own with one shared normal. Sharing corners
            // between facets would blend the light and lose the cut edges.
            Vector3 normal = Vector3.Normalize(Vector3.Cross(to - middle, from - middle));
            int first = Corner(middle, normal, color);
            Corner(from, normal, color);
            Corner(to, normal, color);
            Triangle(first, first + 2, first + 1);
        }

        Vector3 Ray(int i)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
            return new Vector3(sin, cos, 0) * (i % 2 == 0 ? reach : reach * .48f);
        }
    }

    /// <summary>A moon that lies on its back and faces the viewer.</summary>
    private void Crescent(float size, float thick, uint color)
    {
        const int Steps = 10;
        Vector4[] arc = new Vector4[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            (float sin, float cos) = MathF.SinCos((i - Steps / 2f) * .4f);
            // The arc spans 2 radians to each side of its lowest point, so it is open at the top.
            // It is thick in the middle and thins to 12% at the tips.
            arc[i] = new(sin * size, -cos * size, 0, thick * (.12f + .88f * MathF.Sin(i * MathF.PI / Steps)));
        }

        Bent(color, color, arc);
    }

    private void Rivets(float wide, float height, int count)
    {
        using Scope scope = At(HeadMiddle, new(-.24f, 0, 0));
        // The half step keeps a rivet from sitting dead in front: with 14, the nearest are about
        // 13 degrees to either side.
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / count);
            Ball(new(sin * wide, height, cos * wide), .017f, Palette.Light(hatColor, .35f), 9, 6);
        }
    }

    /// <summary>A miner's light in its brass ring.</summary>
    private void Lamp(Vector3 at)
    {
        using Scope scope = At(at, new(MathF.PI / 2 - .5f, 0, 0));
        Turned([new(.05f, -.05f), new(.085f, -.03f), new(.1f, .02f), new(.1f, .045f), new(.085f, .055f), new(.075f, .04f)], Palette.Brass, 16);
        On(Bone.Head, Glowing);
        // The glass starts at .082, behind the ring's inner lip at .075, so no gap shows between
        // them.
        Turned([new(.082f, .035f), new(.06f, .06f), new(0, .07f)], Palette.Lamp, 16, Palette.Butter);
    }
}
