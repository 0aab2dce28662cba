/*
 * Builds three creatures, a golem, an imp and a dragon, from boxes, ovals, rods and tubes mounted
 * on bones. Each kind's method sets the frame and the head first, because the head's middle and
 * size feed the skull and the fit of hats, and then adds body, face, limbs and extras. Shows
 * compares the design's single mark, so at most one extra such as a flower or a furnace appears on
 * a creature. The dragon leaves its chin, mouth, tail and wing span to virtual members, so a
 * derived monster can reshape these alone.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Creatures of rock and fire.</summary>
internal partial class Monster
{
    private void Golem()
    {
        Scale = 1.42f;
        SharpBelow = IsFar ? .27f : 0;
        Frame(.34f, .95f, .12f, .28f);
        HeadAt(new(0, 1.27f, .1f), new(.3f, .22f, .22f), 1.7f);
        // Other kinds get these two pivots from Stare and Maw. The golem calls neither, so it has
        // to place them itself.
        Pivot(Bone.Eyes, 0, 1.27f, .32f);
        Pivot(Bone.Mouth, 0, 1.14f, .33f);
        Rock(Bone.Root, new(0, .42f, 0), new(.48f, .26f, .4f), 0);
        Rock(Bone.Torso, new(0, .8f, 0), new(.82f, .6f, .56f), .04f);
        Rock(Bone.Head, HeadMiddle, new(.58f, .46f, .46f), -.05f);
        foreach (int side in Sides)
        {
            // The inward shift counts in eye sizes: .12 of .1 moves each pupil .012 towards the
            // nose. The minus sign with side keeps it inward on both halves.
            Eyeball(new(side * .125f, 1.28f, .3f), .1f, -.12f * side);
            using (At(new(side * .135f, 1.41f, .33f), new(0, 0, side * (design.Has("grumpy") ? .32f : -.14f))))
                Box(Bone.Head, default, new(.24f, .07f, .12f), Palette.Dark(hide, .3f), .02f);
            (Bone upper, Bone lower) = ArmAt(side, new(.5f, .98f, 0), new(.58f, .7f, 0), new(.62f, .36f, .04f));
            Rock(upper, new(side * .55f, .92f, 0), new(.34f, .42f, .38f), side * .2f);
            Oval(Stone(upper), new(side * .55f, 1.11f, 0), new(.19f, .07f, .2f), second, 10, 5);
            Rock(lower, new(side * .62f, .48f, .03f), new(.38f, .46f, .4f), side * -.08f);
            (_, Bone shin) = LegAt(side, new(.2f, .34f, 0), new(.2f, .24f, 0));
            // The thigh gets a pivot but no shape, so this rock is the whole visible leg.
            Rock(shin, new(side * .21f, .15f, .04f), new(.31f, .3f, .4f), 0);
        }

        Oval(Bone.Mouth.Glowing, new(0, 1.125f, .325f), new(.08f, .022f, .02f), Throat, 8, 4);
        Crest();
    }

    /// <summary>
    /// The scope carries both place and turn, which is why the box itself sits at the default
    /// position. Callers multiply tilt by side for limbs, so that left and right lean as mirror
    /// images.
    /// </summary>
    private void Rock(Bone bone, Vector3 middle, Vector3 size, float tilt)
    {
        using Scope scope = At(middle, new(0, tilt * .6f, tilt));
        // The factor .24 follows the smaller of width and height, so the torso gets .6 * .24 =
        // .144 and the flat hips only .26 * .24 = .062. Depth plays no part in it.
        Box(Stone(bone), default, size, Palette.Dark(hide, .24f), MathF.Min(size.X, size.Y) * .24f, hide);
    }

    /// <summary>A furnace is polished.</summary>
    private Mount Stone(Bone bone) => bone.With(Shows("furnace") ? .6f : Dull);

    /// <summary>What has grown on a golem, or was built into it.</summary>
    private void Crest()
    {
        Oval(Bone.Head, new(-.03f, 1.49f, .08f), new(.24f, .06f, .2f), second, 10, 5);
        if (Shows("flower"))
        {
            Vector3 heart = new(.14f, 1.76f, .12f);
            Rod(Bone.Tip, new(.08f, 1.5f, .1f), heart, .022f, .02f, Palette.Dark(second, .2f), 5);
            // The ball sits .03 in front of the petals' plane, or they would swallow it.
            Ball(Bone.Tip, heart + new Vector3(0, 0, .03f), .05f, Palette.Honey, 8, 5);
            // Petals stand 72 degrees apart on a circle of .085 around the heart. The first is
            // straight up, as sine gives X and cosine gives Y.
            for (int i = 0; i < 5; i++)
                Oval(Bone.Tip, heart + new Vector3(MathF.Sin(i * MathF.Tau / 5), MathF.Cos(i * MathF.Tau / 5), 0) * .085f, new(.055f, .055f, .025f),
                    Tooth, 8, 4);
        }

        if (Shows("chimney"))
        {
            Box(Bone.Tip, new(.12f, 1.62f, .06f), new(.18f, .26f, .18f), hide, .02f);
            Box(Bone.Tip, new(.12f, 1.76f, .06f), new(.24f, .07f, .24f), second, .02f);
            // Five bricks in two rows: 0 to 2 lie at X -.2, 0 and .2, while 3 and 4 lie lower at
            // -.1 and .1, half a brick aside as in a wall.
            for (int i = 0; i < 5; i++)
                Box(Bone.Torso, new(i % 3 * .2f - (i < 3 ? .2f : .1f), i < 3 ? .84f : .72f, .28f), new(.17f, .09f, .03f),
                    Palette.Light(hide, .3f), 0);
        }

        if (Shows("furnace"))
        {
            Oval(Bone.Torso.Glossy, new(0, .78f, .27f), new(.2f, .19f, .05f), second, 12, 6);
            // The fire is smaller than the plate behind it and reaches further forward, so the
            // plate stays visible as a rim.
            Oval(Bone.Torso.Glowing, new(0, .78f, .3f), new(.145f, .135f, .04f), Palette.Coral, 12, 6, Palette.Lamp);
        }

        // This returns early for any other mark, so an extra added below the crystals would be
        // skipped. New ones belong above.
        if (!Shows("crystals")) return;
        for (int i = -2; i <= 2; i++)
        {
            // The middle crystal rises .8 and the outer two .8 - .26 = .54, each leaning outwards
            // by its index, which makes a fan on the back.
            Vector3 foot = new(i * .15f, 1, -.22f), way = new(i * .16f, .8f - MathF.Abs(i) * .13f, -.06f);
            Rod(Bone.Torso.Glowing, foot, foot + way * .8f, .06f, .1f, Palette.Dark(MarkColor, .25f), 5, MarkColor, isRound: false);
            // It starts where the rod before it ended, with the same width of .1, so shaft and
            // point join without a step.
            Rod(Bone.Torso.Glowing, foot + way * .8f, foot + way * 1.08f, .1f, .005f, MarkColor, 5, Tooth, isRound: false);
        }
    }

    private void Imp()
    {
        Frame(.22f, .52f, .08f, .2f);
        HeadAt(new(0, .82f, .02f), new(.34f, .3f, .3f), 1.5f);
        Oval(Bone.Torso, new(0, .38f, 0), new(.19f, .21f, .18f), hide, 12, 8);
        Oval(Bone.Torso, new(0, .36f, .09f), new(.12f, .14f, .11f), Palette.Light(hide, .5f), 10, 6);
        Skull(hide);
        // It scales the offsets from the root and the thickness, but not the root, so bigger horns
        // still grow from the same spot.
        float horns = Shows("horns") ? 1.6f : 1;
        foreach (int side in Sides)
        {
            Vector3 root = new(side * .22f, 1.02f, .04f);
            Tube(Bone.Head, [root, root + new Vector3(side * .14f, .08f, 0) * horns, root + new Vector3(side * .12f, .25f, 0) * horns], .07f * horns,
                .014f, Palette.Bone);
            Rod(Bone.Head, new(side * .3f, .8f, 0), new(side * .48f, .87f, -.04f), .07f, .012f, hide, 7);
        }

        Flame(Bone.Tip.Glowing, new(0, 1.17f, .02f), .115f);
        // Face parts come after HeadAt, as they are placed in degrees on the head's ball.
        Stare(23, 0, 12, hide, 0xFFF3B0);
        Maw(-30, 15, 5.5f, .055f);
        Arms(new(.17f, .5f, 0), new(.26f, .28f, .02f), .048f, hide, hide);
        Legs(.09f, .22f, .055f, hide, new(.07f, .055f, .085f), Palette.Plum);
        Pivot(Bone.Back, 0, .52f, -.14f);
        foreach (int side in Sides)
            Wing(Bone.Back, side, new(.08f, .54f, -.16f), new(.42f, .74f, -.26f), [new(.72f, .58f, -.3f), new(.5f, .38f, -.26f)],
                Palette.Dark(hide, .4f));
        Pivot(Bone.Tail, 0, .26f, -.14f);
        Tube(Bone.Tail, [new(0, .26f, -.14f), new(.2f, .12f, -.34f), new(.44f, .2f, -.36f)], .036f, .028f, hide);
        Flame(Bone.Tail.Glowing, new(.47f, .25f, -.36f), .065f);
    }

    /// <summary>
    /// Height, sway and width are all multiples of size, so one shape serves head and tail. A size
    /// of .115 gives a flame about .29 tall that narrows to a tenth of its width.
    /// </summary>
    private void Flame(Mount on, Vector3 at, float size) =>
        Tube(on, [at, at + new Vector3(-.25f, 1.3f, 0) * size, at + new Vector3(.35f, 2.5f, 0) * size], size, size * .1f,
            Palette.Mix(second, Palette.Coral, .25f), Palette.Butter);

    private void Dragon()
    {
        // The eggshell mark stands for a young dragon: it is smaller, has no horns, wears a shell
        // where the crest would be, and has short wings.
        bool isYoung = Shows("eggshell");
        Scale = isYoung ? .8f : 1.25f;
        Frame(.3f, .95f, .2f, .36f);
        HeadAt(new(0, 1.36f, .1f), new(.41f, .35f, .36f), 1.45f);
        Oval(Bone.Torso, new(0, .6f, 0), new(.46f, .52f, .42f), Palette.Dark(hide, .15f), 16, 10, hide);
        Oval(Bone.Torso, new(0, .57f, .17f), new(.31f, .38f, .31f), second, 18, 12, Palette.Light(second, .4f));
        Skull(hide);
        Oval(Bone.Head, new(0, 1.24f, .41f), new(.25f, .125f, .21f), Palette.Light(hide, .22f), 14, 8);
        DragonsChin();
        foreach (int side in Sides)
        {
            if (!IsFar) Oval(Bone.Head, new(side * .09f, 1.315f, .56f), new(.03f, .022f, .025f), Palette.Dark(hide, .6f), 7, 5);
            Rod(Bone.Head, new(side * .13f, 1.16f, .53f), new(side * .13f, 1.08f, .54f), .032f, .008f, Tooth, 6);
            if (!isYoung)
                Tube(Bone.Head, [new(side * .22f, 1.6f, .04f), new(side * .34f, 1.78f, -.02f), new(side * .3f, 1.96f, -.1f)], .085f, .018f,
                    Palette.Bone);
        }

        if (isYoung) Shell(Bone.Head, 1.2f, 20, .66f, Palette.Paper);
        else Rod(Bone.Head, new(0, 1.66f, .1f), new(0, 1.83f, .04f), .08f, .015f, second, 7);
        Stare(26, 13, 14, hide);
        // The dragon draws its mouth through DragonsMouth instead of Maw, so the pivot is set
        // here. An override only has to draw.
        Pivot(Bone.Mouth, 0, 1.17f, .5f);
        DragonsMouth();
        Arms(new(.36f, .88f, .12f), new(.48f, .62f, .18f), .088f, hide);
        Legs(.26f, .32f, .17f, Palette.Dark(hide, .1f), new(.15f, .08f, .22f), hide);
        DragonsBack(isYoung ? .7f : WingSpan);
    }

    private void DragonsBack(float span)
    {
        Pivot(Bone.Back, 0, .95f, -.28f);
        // The pivot must be set before this line, because the wings are scaled around it and so
        // stay attached at any span. With .7, a tip at height 1.2 comes down to .95 + .7 * .25 =
        // 1.125. The tail is drawn after the scope and keeps its size.
        using (Within(Matrix4x4.CreateScale(span, Pivots[(int)Bone.Back])))
            foreach (int side in Sides)
            {
                Vector3[] tips = [new(1.2f, 1.2f, -.46f), new(.98f, .88f, -.44f), new(.66f, .76f, -.4f)];
                Wing(Bone.Back, side, new(.2f, .98f, -.28f), new(.7f, 1.46f, -.42f), tips,
                    Shows("clouds") ? second : Palette.Mix(second, hide, .35f));
                // Wing mirrors the tips itself, but Oval does not, so they are mirrored here.
                if (Shows("clouds")) foreach (Vector3 tip in tips) Oval(Bone.Back, Mirrored(tip, side), new(.17f, .12f, .1f), second, 9, 6);
            }

        Pivot(Bone.Tail, 0, .3f, -.3f);
        DragonsTail();
    }

    /// <summary>
    /// Only grown dragons use it; a young one has .7 whatever an override says.
    /// </summary>
    protected virtual float WingSpan => 1;

    protected virtual void DragonsChin() => Oval(Bone.Head, new(0, 1.13f, .34f), new(.2f, .08f, .19f), Palette.Light(second, .2f), 12, 6);

    protected virtual void DragonsMouth() => Oval(Bone.Mouth.Glowing, new(0, 1.14f, .47f), new(.15f, .036f, .09f), Throat, 10, 5);

    protected virtual void DragonsTail()
    {
        Vector3[] tail = [new(0, .32f, -.3f), new(.12f, .19f, -.7f), new(.42f, .18f, -.94f), new(.7f, .36f, -.96f)];
        Tube(Bone.Tail, tail, .22f, .06f, Palette.Dark(hide, .1f), hide);
        Rod(Bone.Tail, tail[^1], tail[^1] + new Vector3(.16f, .18f, 0), .12f, .012f, second, 7);
        // Spikes stand on the two inner points only, since the first is at the body and the last
        // already carries the tip. They shrink backwards, with tops .29 and then .25 above their
        // points.
        for (int i = 1; i < 3; i++)
            Rod(Bone.Tail, tail[i] + new Vector3(0, .1f, 0), tail[i] + new Vector3(0, .33f - i * .04f, -.04f), .08f, .012f, second, 6);
    }
}
