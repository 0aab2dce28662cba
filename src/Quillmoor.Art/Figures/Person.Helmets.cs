/*
 * Builds the mesh of helmets, crowns and other stiff headgear, one table entry for each kind.
 * HatOf finds an entry by name, and the entry's delegate gets the figure and draws on it with
 * shared helpers such as Dome, Icicles and Zigzag; some entries carry a second delegate, Close,
 * with another version for near views. On selects a bone and a finish that stay in force for the
 * parts drawn after it, so the order of calls inside an entry matters. The helpers select a mount
 * themselves and leave one selected when they return. Colours come from the figure's own fields,
 * such as hatColor, hatOther and trim.
 */
using System.Numerics;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Figures;

/// <summary>Hats of metal, some of them out of the kitchen.</summary>
internal partial class Person
{
    /// <summary>
    /// Keys are compared ordinally, so a name has to match in case too.
    /// </summary>
    private static readonly Dictionary<string, Hat> Helmets = new(StringComparer.Ordinal)
    {
        ["helm"] = new((me, _) =>
        {
            me.Dome(me.metal);
            me.Plume(me.hatColor);
        }, IsHard: true),
        ["horned"] = new((me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides)
            {
                me.Rod(new(side * .34f, 1.3f, 0), new(side * .53f, 1.42f, 0), .085f, .06f, me.hatColor, 8);
                // Starts at the point and thickness where the rod before it ends, .06 at (.53,
                // 1.42), so the horn bends without a gap.
                me.Rod(new(side * .53f, 1.42f, 0), new(side * .56f, 1.66f, .02f), .06f, .012f, Palette.Light(me.hatColor, .3f), 8);
            }
        }, Close: (me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides)
            {
                me.Bent(me.hatColor, Palette.Light(me.hatColor, .3f), new(side * .33f, 1.3f, 0, .09f), new(side * .5f, 1.36f, 0, .075f),
                    new(side * .6f, 1.52f, .01f, .05f), new(side * .57f, 1.74f, .03f, .008f));
                // A collar round the root of the horn. At .1 to .097 it is thicker than the horn
                // there, which tapers from .09, and so stays visible around it.
                me.Bent(me.trim, me.trim, new(side * .36f, 1.305f, 0, .1f), new(side * .4f, 1.315f, 0, .097f));
            }
        }, IsHard: true, HasHorns: true),
        ["winged"] = new((me, _) =>
        {
            me.Dome(me.metal);
            // Dome leaves the glossy head mount selected; this drops the gloss for the feathers.
            me.On(Bone.Head);
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                    me.Rod(new(side * .38f, 1.18f + i * .05f, -.02f), new(side * (.5f + i * .02f), 1.42f + i * .13f, -.2f - i * .03f), .065f, .02f,
                        i == 1 ? Palette.Light(me.hatColor, .3f) : me.hatColor, 7);
        }, IsHard: true),
        ["barbute"] = new((me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides) me.Oval(new(side * .3f, .98f, .12f), new(.09f, .17f, .15f), me.metal, 9, 7);
            me.Rod(new(0, 1.3f, .36f), new(0, 1.1f, .385f), .028f, .022f, me.metal, 6);
            me.Plume(me.hatColor);
        }, IsHard: true),
        ["skullcap"] = new((me, _) =>
        {
            me.On(Bone.Head, Satin);
            me.Shell(1.12f, 18, .53f, Palette.Dark(me.hatColor, .1f), Palette.Light(me.hatColor, .25f));
            me.Ring([new(.36f, .02f), new(.5f, .0f), new(.5f, .035f), new(.38f, .09f)], 14, Palette.Light(me.hatColor, .1f));
        }, IsHard: true),
        ["miner"] = new((me, _) =>
        {
            // The lookup runs when the hat is drawn, not while the table is being filled, so the
            // entry exists by then. Renaming "skullcap" would make it throw. The second argument
            // can be default because that entry ignores it.
            Helmets!["skullcap"].Usual!(me, default);
            me.On(Bone.Head, Glowing);
            me.Oval(new(0, 1.38f, .36f), new(.075f, .085f, .05f), Starlight, 9, 6);
        }, Close: (me, _) =>
        {
            me.On(Bone.Head, Satin);
            me.Brim(.36f, .5f, .05f, me.hatColor, (turn, part) => -.05f * part * part, lean: 14);
            // The 60th power turns the cosine into a narrow spike: 1 at turn 0 and half a turn on,
            // about .4 at 10 degrees and .02 at 20. The depth therefore applies along a thin line
            // across the hat.
            me.Felted(14, [new(.37f, .04f), new(.385f, .12f), new(.36f, .24f), new(.25f, .36f), new(.1f, .41f), new(0, .412f)], me.hatColor,
                (turn, _) => MathF.Pow(MathF.Abs(MathF.Cos(turn)), 60), lean: 14, depth: -.05f);
            me.Rivets(.395f, .085f, 14);
            me.On(Bone.Head, Glossy);
            me.Lamp(me.OnHead(0, 52, .08f));
        }, IsHard: true),
        ["pot"] = new((me, _) =>
        {
            me.On(Bone.Head, Glossy);
            me.Crown([new(.36f, .08f), new(.42f, .08f), new(.42f, .12f), new(.38f, .13f), new(.372f, .38f), new(.34f, .42f), new(0, .425f)], 6,
                Palette.Dark(me.hatColor, .08f), Palette.Light(me.hatColor, .2f));
            foreach (int side in Sides) me.Rod(new(side * .4f, 1.33f, -.08f), new(side * .4f, 1.33f, .12f), .04f, .04f, me.hatOther, 7);
            me.Ball(new(0, 1.57f, -.05f), .05f, me.hatOther, 8, 6);
        }, IsHard: true),
        ["kettle"] = new((me, _) =>
        {
            me.On(Bone.Head, Glossy);
            me.Crown([new(.36f, .1f), new(.44f, .12f), new(.45f, .24f), new(.36f, .4f), new(.2f, .46f), new(0, .47f)], 4,
                Palette.Dark(me.hatColor, .08f), Palette.Light(me.hatColor, .22f));
            me.Ball(new(0, 1.62f, -.03f), .052f, me.hatOther, 8, 6);
            me.Rod(new(.4f, 1.33f, 0), new(.66f, 1.53f, .02f), .075f, .04f, me.hatColor, 8);
            // Neighbouring rods share a joint, so five rods need the six joints 0 to 5, at angles
            // from -1.5 to 1.5 radians.
            for (int i = 0; i < 5; i++) me.Rod(Handle(i), Handle(i + 1), .03f, .03f, me.hatOther, 6);

            // from one side of the lid to the other
            static Vector3 Handle(int joint)
            {
                (float sin, float cos) = MathF.SinCos(-1.5f + joint * .6f);
                return new(sin * .33f, 1.46f + cos * .36f, -.03f);
            }
        }, IsHard: true),
        ["castle"] = new((me, _) =>
        {
            me.On(Bone.Head, Satin);
            me.Crown([new(.36f, .06f), new(.41f, .07f), new(.385f, .36f), new(.43f, .42f), new(.43f, .47f), new(0, .47f)], 2,
                Palette.Dark(me.hatColor, .1f), Palette.Light(me.hatColor, .12f));
            for (int i = 0; i < 7; i++)
            {
                // Used for both the place on the circle and the block's own rotation, so that each
                // block faces outward.
                float turn = i * MathF.Tau / 7;
                using Scope scope = me.At(new(MathF.Sin(turn) * .37f, 1.64f, MathF.Cos(turn) * .37f), new(0, turn, 0));
                me.Box(default, new(.17f, .13f, .1f), Palette.Light(me.hatColor, .14f), .02f);
            }

            me.On(Bone.Tip);
            me.Rod(new(0, 1.6f, 0), new(0, 2.0f, 0), .02f, .016f, Palette.Oak, 5);
            me.Rod(new(.03f, 1.94f, 0), new(.27f, 1.9f, 0), .07f, .012f, me.hatOther, 6);
        }, IsHard: true),
        ["crown"] = new((me, _) => me.Zigzag(me.hatColor, .3f, .24f, 7, .17f), Hair: HairUnder.Ringed, IsClosed: true),
        // before the locks, which are thicker close up
        ["tiara"] = new((me, _) => me.Tiara(lift: 0), Close: (me, _) => me.Tiara(lift: .07f), Hair: HairUnder.Free, IsHard: true),
        // close up, white tips behind other ice would look like scraps of paper
        ["ice"] = new((me, _) => me.Icicles(Palette.White),
            Close: (me, _) => me.Icicles(Palette.Mix(me.hatColor, Palette.Sky, .45f)), Hair: HairUnder.Ringed),
        ["candles"] = new((me, _) =>
        {
            me.On(Bone.Head, Glossy);
            me.Circlet([new(.31f, .19f), new(.41f, .2f), new(.41f, .25f), new(.31f, .26f)], 6, me.hatOther, isWide: true);
            // Steps of 1.05 radians run from -2.1 to 2.1, which leaves a gap twice as wide, about
            // 2.08, at the back. Odd candles are .06 taller, and their flames have to be raised by
            // the same amount.
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 2) * 1.05f);
                Vector3 at = new(sin * .35f, 1.37f, cos * .34f - .02f);
                me.On(Bone.Head);
                me.Rod(at, at + new Vector3(0, .17f + i % 2 * .06f, 0), .045f, .042f, me.hatColor, 7, isRound: false);
                // Selected anew on each pass, because the wax must not glow and the flame must.
                me.On(Bone.Head, Glowing);
                me.Rod(at + new Vector3(0, .2f + i % 2 * .06f, 0), at + new Vector3(0, .33f + i % 2 * .06f, 0), .035f, .006f, 0xFFD25A, 6);
            }
        }, Hair: HairUnder.Ringed, IsClosed: true),
        ["sun"] = new((me, _) =>
        {
            me.On(Bone.Head, Glowing);
            using Scope scope = me.At(new(0, 1.26f, -.3f), new(MathF.PI / 2, 0, 0));
            // The scope tips the flat hoop upright behind the head, so negative z in here points
            // up.
            me.Hoop(.41f, .47f, me.hatOther);
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 4) * .44f);
                float reach = i % 2 == 0 ? .68f : .59f;
                // Rays start on the hoop's outer edge at .47. The middle one, i = 4, goes straight
                // up, and the outermost reach 1.76 radians to either side, just below level.
                me.Rod(new(sin * .47f, 0, -cos * .47f), new(sin * reach, .03f, -cos * reach), .06f, .022f,
                    i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .4f), 6);
            }
        }, Hair: HairUnder.Ringed),
    };

    /// <summary>
    /// Hats is asked first, so it wins if both tables hold the same name. An unknown name gives
    /// null.
    /// </summary>
    public static Hat? HatOf(string kind) => Hats.GetValueOrDefault(kind) ?? Helmets.GetValueOrDefault(kind);

    /// <summary>A steel cap with a rim and a crest.</summary>
    private void Dome(uint steel)
    {
        On(Bone.Head, Glossy);
        Shell(1.13f, 28, .41f, Palette.Dark(steel, .12f), Palette.Light(steel, .3f), 18, 8);
        // The rim, crest, seams and ear pieces below rely on the mount selected above, so an
        // override that selects another has to put this one back.
        DrawLining();
        Ring([new(.375f, -.11f), new(.408f, -.11f), new(.408f, -.05f), new(.375f, -.04f)], 28, trim);
        if (!IsFar) Rod(new(0, 1.46f, .2f), new(0, 1.46f, -.24f), .035f, .035f, trim, 7);
        // Three seams down the back, where yaw is 180. They spread on the way down: the one for i
        // = 1 goes from 214 to 224 to 226 degrees.
        for (int i = -1; i <= 1; i++) Seams(Palette.Dark(steel, .22f), .062f, [new(180 + i * 34, 58), new(180 + i * 44, 24), new(180 + i * 46, -12)]);
        foreach (int side in Sides) Oval(new(side * .385f, 1.12f, .02f), new(.045f, .085f, .085f), trim, 9, 6);
    }

    /// <summary>What only those see who look up at it.</summary>
    protected virtual void DrawLining() { }

    private void Tiara(float lift)
    {
        On(Bone.Head, Glossy);
        // Five prongs from -32 to 32 degrees. The middle one stands .22 off the head and the outer
        // ones .14; lift moves both ends out alike, so the length hardly changes.
        for (int i = -2; i <= 2; i++)
            Rod(OnHead(i * 16, 44, .06f + lift), OnHead(i * 16, 52, .22f + lift - MathF.Abs(i) * .04f), .042f, .012f, hatColor, 7);
        Oval(OnHead(0, 42, .105f + lift), new(.048f, .058f, .03f), hatOther, 8, 6);
    }

    private void Icicles(uint tip)
    {
        On(Bone.Head, Glossy);
        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9);
            // Even icicles are tall. With nine of them, the first and the last are both tall and
            // stand side by side.
            float high = i % 2 == 0 ? .34f : .2f;
            Rod(new(sin * .3f, 1.32f, cos * .29f - .03f), new(sin * .42f, 1.38f + high, cos * .4f - .05f), .07f, .008f,
                i % 2 == 0 ? hatColor : Palette.Light(hatColor, .4f), 5, tip, false);
        }
    }

    protected virtual void Plume(uint color)
    {
        On(Bone.Tip);
        Rod(new(0, 1.5f, .02f), new(0, 1.69f, -.14f), .05f, .105f, color, 9);
        Rod(new(0, 1.69f, -.14f), new(0, 1.48f, -.44f), .105f, .02f, Palette.Light(color, .2f), 9);
        // Leaves the tip bone, so that parts drawn after the plume follow the head again. A finish
        // selected before the call is not restored.
        On(Bone.Head);
    }

    /// <summary>A ring that goes under the hair behind, if there is any; a wide one is filled with it.</summary>
    protected virtual void Circlet(ReadOnlySpan<Vector2> profile, float lean, uint color, bool isWide = false)
    {
        // Remembers where this ring's vertices begin, so that the squeeze below leaves everything
        // drawn earlier alone.
        int first = Vertices.Length;
        Ring(profile, lean, color);
        if (!hidesRings) return;
        // Closes the band from its last profile point inward, with hair colour. It must come
        // before the loop, or the filling would not be squeezed along with the band.
        if (isWide) Ring([profile[^1], new(.2f, .262f)], lean, Palette.Dark(hair, .15f), top: hair);
        // Pulls the back half in so that it disappears under the hair: z = -.4 becomes -.288. The
        // front half keeps its shape.
        foreach (ref MeshVertex vertex in Vertices[first..])
            if (vertex.Position.Z < 0) vertex.Position.Z *= .72f;
    }

    private void Zigzag(uint color, float wide, float low, int points, float high)
    {
        On(Bone.Head, Glossy);
        Circlet([new(wide - .02f, low), new(wide + .04f, low), new(wide + .05f, low + .08f), new(wide - .01f, low + .085f)], 5, color, isWide: true);
        for (int i = 0; i < points; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / points);
            // Starts .06 above the band's lower edge, while its upper edge is at .08 or more, so
            // the foot of each spike is sunk into the band.
            Vector3 at = new(sin * (wide + .02f), 1.12f + low + .06f, cos * (wide + .02f) - .03f);
            Rod(at, at + new Vector3(sin * .04f, high, cos * .04f), .055f, .016f, color, 6);
            if (!IsFar) Ball(at + new Vector3(sin * .045f, high + .02f, cos * .045f), .028f, hatOther, 7, 5);
        }
    }
}
