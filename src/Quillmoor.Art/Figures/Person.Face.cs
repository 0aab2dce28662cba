/*
 * Builds the head from a ball of skin, then ears, the painted face and last the hair. Eye colour,
 * eye shape and smile are rolled on dice seeded from the design's name, while build, skin and
 * marks such as "grumpy" change or override what was rolled. Ears, face and hair are virtual, so a
 * derived figure can replace one of them and keep the order that DrawHead sets. The features of
 * the face are laid on the head at small lifts, which decide what covers what.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

internal partial class Person
{
    /// <summary>Over the thin hair that a hat leaves on the forehead.</summary>
    private const float BrowLift = .016f;

    /// <summary>
    /// Pupil stands twice, so two of the six places give the darkest eyes. Reordering or
    /// lengthening the list changes which colour a roll lands on.
    /// </summary>
    protected static readonly uint[] Eyes = [Pupil, Pupil, 0x1C3356, 0x40241C, 0x1F452E, 0x422662];

    private void DrawHead()
    {
        Ball(Bone.Head, HeadMiddle, HeadSize, skin, 18, 12);
        BearsFace();
        Covers(Bone.Head, HeadMiddle, HeadSize * .97f);
        foreach (int side in Sides)
        {
            // "elf" wins if a design has both marks. Neither shape goes through DrawEar, and both
            // are drawn even when far, where plain ears are dropped.
            if (design.Has("elf")) Rod(Bone.Head, new(side * .33f, 1.1f, -.02f), new(side * .54f, 1.21f, -.11f), .08f, .014f, skin, 7);
            else if (design.Has("bigears")) Oval(Bone.Head, new(side * .385f, 1.1f, -.03f), new(.06f, .11f, .06f), skin, 8, 6);
            else DrawEar(side);
        }

        DrawFace(new(Palette.Hash(design.Name) + 77));
        DrawHair();
    }

    protected virtual void DrawEar(int side)
    {
        if (!IsFar) Oval(Bone.Head, new(side * .355f, 1.07f, -.02f), new(.045f, .068f, .05f), skin, 7, 5);
    }

    protected virtual void DrawHair() => Make(hairdo, design.Hair);

    protected virtual void DrawFace(Dice dice)
    {
        // Colour, shape and smile are rolled in this order; a roll added before them would shift
        // them all.
        uint iris = dice.Pick(Eyes);
        (int shape, int smile) = (dice.Below(4), dice.Below(5));
        bool isOld = design.Build == "old", isYoung = design.Build == "child", hasLashes = design.Has("lashes");
        (float wide, float high) = shape switch { 1 => (8.2f, 14.5f), 2 => (9.4f, 12.6f), 3 => (8.6f, 12.4f), _ => (8.7f, 13.4f) };
        if (isYoung)
        {
            wide *= 1.08f;
            high *= 1.06f;
        }

        bool isDark = Rgb(skin).Y < .55f;
        uint brow = Palette.Dark(hair, .3f);
        foreach (int side in Sides)
        {
            // dark eyes need their whites on dark skin
            if (isDark) Spot(Bone.Eyes.Glowing, 23.2f * side, -5.4f, wide + 2.6f, high + 1.2f, 0xE8DCCC, .005f);
            Spot(Bone.Eyes.Glowing, 22 * side, -5, wide, high, iris, .011f, below: Palette.Mix(iris, 0x7FA8D8, .3f));
            if (hasLashes)
                Stroke(Bone.Eyes.Glowing, [new((22 - 8) * side, 6), new(22 * side, 9.5f), new(31 * side, 5.5f), new(35 * side, 8.5f)], 3.2f,
                    Pupil, .014f);
            // The offset is not mirrored: the glints sit at 25 and -19, on the same side of each
            // eye, as if from one light.
            Spot(Bone.Eyes.Glowing, 22 * side + 3, -.2f, 3.1f, IsFar ? 5 : 4, Palette.White, .018f, corners: 9);
            Spot(Bone.Eyes.Glowing, 22 * side - 3.2f, -10.5f, 1.7f, 2, Palette.White, .017f, corners: 7);
            Spot(Bone.Head, 41 * side, -19, 8.6f, 5.4f, Palette.Mix(skin, Palette.Coral, isOld ? .36f : .5f), .004f, corners: 12);
            // Tilts the brow: grumpy puts its inner end at 9.1 and its outer end at 16.4, worried
            // at 15.7 and 9.8.
            float angry = design.Has("grumpy") ? -3.4f : design.Has("worried") ? 3.2f : 0;
            Stroke(Bone.Head, [new(14 * side, 12.5f + angry), new(22 * side, 15.5f), new(30.5f * side, 13 - angry)],
                isOld || design.Has("brows") ? 6.4f : 3.4f, brow, BrowLift);
            if (isOld && !IsFar) Stroke(Bone.Head, [new(36 * side, -1), new(41 * side, 1.5f)], 1.2f, Palette.Dark(skin, .25f));
        }

        uint lips = isDark ? 0x5A1830u : 0x9A3448;
        // Grumpy beats the roll. Otherwise the young grin whatever they rolled, dark skin grins
        // except on 3, and light skin on 4.
        if (design.Has("grumpy")) Stroke(Bone.Mouth.Glowing, [new(-6, -28), new(0, -25.4f), new(6, -28)], 2.6f, lips);
        else if (smile == 4 || isYoung || isDark && smile != 3) Grin(Bone.Mouth.Glowing, -22, 8, 8, lips, showsTeeth: isDark);
        else if (smile == 3) Stroke(Bone.Mouth.Glowing, [new(-5, -24.6f), new(1, -26.4f), new(7, -23)], 2.6f, lips);
        else Stroke(Bone.Mouth.Glowing, [new(-7.6f, -23.4f), new(-3.6f, -26), new(0, -26.8f), new(3.6f, -26), new(7.6f, -23.4f)], 2.5f, lips);
        Oval(Bone.Head, OnHead(0, -12.5f, .004f), new Vector3(.027f, .023f, .024f) * (isOld ? 1.5f : 1), Palette.Mix(skin, Palette.Coral, .24f), 8,
            5);
        if (!design.Has("freckles") || IsFar) return;
        for (int i = 0; i < 8; i++)
            Spot(Bone.Head, (i % 4 * 4.5f + 27) * (i < 4 ? -1 : 1), -14 - i % 2 * 4, 1.1f, 1.1f, Palette.Dark(skin, .32f), .007f, corners: 5);
    }
}
