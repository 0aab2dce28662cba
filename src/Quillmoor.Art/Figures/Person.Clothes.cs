/*
 * Dresses the figure's body: each entry of Clothing pairs a name with a Garment, whose action
 * builds the clothes from sleeves, a body and trimmings, and whose other values describe its skirt
 * or mark it as a coat or armour. The helpers below turn or wrap profiles of (distance, height)
 * points around the torso, and Belt, Collar and Hem all draw through Band. Layers are kept apart
 * only by their distances, so a change to one profile must be checked against what lies over it.
 * IsFar drops small parts, and subclasses can replace Hem and Pauldron.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

internal partial class Person
{
    /// <summary>
    /// The profile runs from the bottom up and begins and ends at distance 0, which closes the body
    /// below and at the neck.
    /// </summary>
    private static readonly Vector2[] Bell =
        [new(0, .27f), new(.19f, .28f), new(.212f, .36f), new(.186f, .50f), new(.165f, .66f), new(.095f, .78f), new(0, .80f)];

    private static readonly Vector2[] ToFloor =
        [new(0, .05f), new(.27f, .05f), new(.288f, .09f), new(.242f, .24f), new(.196f, .45f), new(.162f, .66f), new(.09f, .78f), new(0, .80f)];

    private static readonly Dictionary<string, Garment> Clothing = new(StringComparer.Ordinal)
    {
        ["tunic"] = new((me, _) =>
        {
            me.Arms(me.main);
            me.Trunk(me.main);
            me.Belt(Palette.Leather);
            me.Collar(me.second);
            me.Hem(.17f, .265f, .214f, me.trim);
        }),
        ["vest"] = new((me, _) =>
        {
            me.Arms(Linen);
            me.Trunk(Linen);
            // Angles are in degrees from the front, so 26 to 334 leaves an opening of 52 degrees
            // through which the shirt shows. The distances stay about .01 outside Bell, such as
            // .222 against .212 at height .36.
            me.Wrap(Bone.Torso, [new(.2f, .27f), new(.222f, .36f), new(.197f, .5f), new(.176f, .66f), new(.12f, .765f)], 26, 334,
                Palette.Dark(me.main, .1f), Palette.Light(me.main, .06f));
            me.Belt(Palette.Leather);
            me.Collar(me.second);
        }),
        ["coat"] = new((me, _) =>
        {
            me.Arms(me.main, .078f);
            me.Trunk(me.second);
            // folds make it rounder, and it must not cover the belt
            float close = me.IsFar ? 1 : .965f;
            // Near the figure, the coat at the belt's height of .43 is about .215 * .965 = .208
            // from the axis, just inside the belt's .213. The angles leave 44 degrees open in
            // front for the second colour.
            me.Wrap(Bone.Torso, [new(.262f * close, .12f), new(.236f * close, .34f), new(.199f * close, .5f), new(.178f * close, .66f),
                new(.12f, .77f)], 22, 338, Palette.Dark(me.main, .14f), me.main, me.second, segments: 20, folds: me.IsFar ? 0 : 5);
            me.Belt(Palette.Leather);
            me.Collar(me.trim, .168f);
        }, IsCoat: true),
        ["furs"] = new((me, _) =>
        {
            me.Arms(me.skin);
            me.Trunk(me.main);
            me.Belt(Palette.Leather, .03f);
            for (int i = 0; i < 8; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 8);
                // Eight tufts stand close enough to run into each other, and the even count lets
                // the two shades alternate all the way round.
                me.Oval(Bone.Torso.Satin, new(sin * .15f, .745f, cos * .13f), new(.088f, .07f, .085f),
                    i % 2 == 0 ? me.second : Palette.Dark(me.second, .16f), 8, 5);
            }
        }),
        ["plate"] = new((me, _) =>
        {
            me.Arms(me.metal, finish: Glossy, glove: me.metal);
            me.Turned(Bone.Torso, [new(.2f, .17f), new(.262f, .18f), new(.225f, .34f), new(.19f, .44f)], Palette.Dark(me.main, .16f), 14, me.main);
            // The breastplate begins at .37, below the skirt's upper end at .44, so the overlap
            // leaves no gap at the waist.
            me.Turned(Bone.Torso.Glossy, [new(.19f, .37f), new(.212f, .4f), new(.196f, .5f), new(.2f, .6f), new(.15f, .73f), new(.1f, .79f)],
                Palette.Dark(me.metal, .14f), 14, Palette.Light(me.metal, .2f));
            me.Belt(Palette.Leather);
            me.Collar(me.trim);
            foreach (int side in Sides) me.Pauldron(side, me.metal, .115f);
            if (!me.IsFar) me.Oval(Bone.Torso, new(0, .62f, .185f), new(.05f, .055f, .025f), me.trim, 9, 5);
        }, IsArmour: true),
        ["robe"] = new((me, _) =>
        {
            me.Arms(me.main, .09f);
            me.LongRobe();
            me.Belt(me.trim, .012f);
            me.Collar(me.second);
        }, Skirt.ToFloor),
        ["habit"] = new((me, _) =>
        {
            me.Arms(me.main, .086f);
            me.LongRobe();
            me.Box(Bone.Torso.Satin, new(0, .42f, .2f), new(.085f, .52f, .07f), me.second, .02f);
            me.Belt(me.trim, .012f);
            me.Collar(me.second, .17f);
        }, Skirt.ToFloor),
        ["gown"] = new((me, _) =>
        {
            me.Arms(me.second, .058f);
            foreach (int side in Sides)
            {
                // The puffs are mounted on the arm bones, not the torso, so they follow the arms.
                // Positive side is the left arm.
                me.Oval(side > 0 ? Bone.ArmL : Bone.ArmR, new(side * .205f, .685f, 0), new(.1f, .09f, .1f), me.main, 9, 6);
            }

            me.Turned(Bone.Torso, [new(0, .06f), new(.3f, .06f), new(.325f, .1f), new(.28f, .24f), new(.15f, .47f), new(.155f, .64f), new(.09f, .78f),
                new(0, .8f)], Palette.Dark(me.main, .1f), 16, Palette.Light(me.main, .14f));
            me.Hem(.31f, .07f, .335f, me.trim);
            me.Turned(Bone.Torso.Satin, [new(.14f, .455f), new(.166f, .46f), new(.164f, .495f), new(.14f, .5f)], me.trim, 14);
            // The with expression makes a copy, so the Skirt.ToFloor that robe and habit use keeps
            // its own Gilding.
            me.Collar(me.second);
        }, Skirt.ToFloor with { Gilding = (.3f, .11f, .34f) }),
        ["dress"] = new((me, _) =>
        {
            me.Arms(me.main);
            me.Turned(Bone.Torso, [new(0, .2f), new(.28f, .2f), new(.29f, .23f), new(.2f, .42f), new(.165f, .5f), new(.162f, .66f), new(.09f, .78f),
                new(0, .8f)], Palette.Dark(me.main, .12f), 16, Palette.Light(me.main, .1f));
            me.Hem(.27f, .2f, .3f, me.second);
            // The dress is slim at the waist, so the belt is drawn in by .02.
            me.Belt(me.second, -.02f);
            me.Collar(0xFFF4E2, .17f);
        }, new(Boots: .14f, Gilding: (.24f, .262f, .286f))),
        ["apron"] = new((me, _) =>
        {
            me.Arms(Linen);
            me.Trunk(Linen);
            me.Apron(me.main);
            me.Collar(me.second, .14f);
        }),
    };

    private void Trunk(uint cloth)
    {
        Turned(Bone.Torso, Bell, Palette.Dark(cloth, .12f), 16, Palette.Light(cloth, .1f));
        Covers(Bone.Torso, new(0, .48f, 0), new(.185f, .31f, .185f), -.55f);
    }

    private void LongRobe()
    {
        Turned(Bone.Torso, ToFloor, Palette.Dark(main, .14f), 16, Palette.Light(main, .12f));
        Hem(.26f, .055f, .298f, trim);
    }

    private void Apron(uint cloth)
    {
        // From -62 to 62 degrees the cloth covers only the front, at .232 where Bell has .212,
        // while the band below goes all the way round as its string.
        Wrap(Bone.Torso, [new(.225f, .19f), new(.232f, .36f), new(.208f, .5f), new(.178f, .62f), new(.15f, .7f)], -62, 62, Palette.Dark(cloth, .12f),
            Palette.Light(cloth, .06f));
        Band(Bone.Torso, [new(.19f, .445f), new(.215f, .45f), new(.212f, .475f), new(.19f, .48f)], Palette.Dark(cloth, .2f), 14);
        if (!IsFar) Box(Bone.Torso, new(0, .36f, .236f), new(.15f, .09f, .025f), Palette.Light(cloth, .28f), .01f);
    }

    /// <summary>A raised strip around the body. From afar its outer face is enough.</summary>
    private void Band(Mount on, ReadOnlySpan<Vector2> profile, uint color, int segments) =>
        Turned(on, IsFar ? profile[1..^1] : profile, color, segments);

    private void Belt(uint leather, float wider = 0)
    {
        // Only the outer points move with wider. Below about -.023 they would pass the inner ones
        // at .19, and the strip would turn inside out.
        Band(Bone.Torso.Satin, [new(.19f, .425f), new(.213f + wider, .43f), new(.209f + wider, .478f), new(.185f, .485f)], leather, 14);
        if (IsFar) return;
        Oval(Bone.Torso.Satin, new(0, .455f, .208f + wider), new(.042f, .036f, .02f), trim, 9, 5);
    }

    private void Collar(uint cloth, float wide = .155f)
    {
        // wide must stay above the inner distance of .1, for the same reason as in Belt.
        Band(Bone.Torso, [new(.1f, .735f), new(wide, .722f), new(wide - .004f, .768f), new(.09f, .8f)], cloth, 14);
    }

    protected virtual void Hem(float inner, float low, float outer, uint color)
    {
        // From afar a narrow hem is left out: the tunic's, at .214, goes, while those of the long
        // robes, gown and dress, at .298 and more, remain.
        if (IsFar && outer < .25f) return;
        // The strip is .055 high and must stand outside the cloth: the gown's reaches .335 where
        // its skirt has .325.
        Band(Bone.Torso.Satin, [new(inner, low), new(outer - .006f, low + .005f), new(outer, low + .045f), new(inner, low + .055f)], color, 16);
    }

    protected virtual void Pauldron(int side, uint color, float size)
    {
        Oval(Bone.Torso.Glossy, new(side * .222f, .72f, 0), new(size, size * .82f, size), color, 11, 7, top: Palette.Light(color, .25f));
        if (IsFar) return;
        using Scope scope = At(new(side * .235f, .695f, 0), new(0, 0, side * -.35f));
        // The rim scales with size: for .115 it reaches from about .104 to .122. The scope tilts
        // it by side * -.35, so the two shoulders mirror each other.
        Turned(Bone.Torso.Glossy, [new(size * .9f, -.012f), new(size * 1.06f, -.008f), new(size * 1.05f, .02f), new(size * .9f, .024f)], trim, 14);
    }
}
