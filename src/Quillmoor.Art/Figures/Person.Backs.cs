/*
 * Adds what a hero wears once its form has grown: gem, gilded hem, shoulder pieces, cape, and in
 * later forms an ornament for its calling. DrawFinery decides what is worn and passes on to the
 * drawing methods, ending with DrawGlory. Capes are computed point by point from a CapeCut, whose
 * hem profile and emblem come from a table by calling. Several ornaments are virtual, so a derived
 * person can restyle them while the choice stays here.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>
/// What heroes earn by growing. Fights show them from behind and above, so it is made for that view: each calling has a cut of cape and an
/// emblem of its own, and nothing hides head, weapon or boots.
/// </summary>
internal partial class Person
{
    private const float Shoulders = .775f;

    /// <summary>
    /// Corners run once around the outline, in (Z, Y) around its middle; Emblem turns them to face
    /// backwards.
    /// </summary>
    private static readonly (float Z, float Y)[] CrossedBlades =
        [(0, .045f), (.1f, .15f), (.15f, .1f), (.045f, 0), (.12f, -.075f), (.075f, -.12f), (0, -.045f), (-.075f, -.12f), (-.12f, -.075f),
            (-.045f, 0), (-.15f, .1f), (-.1f, .15f)];

    private static readonly (float Z, float Y)[] Shield = [(0, .1f), (.11f, .12f), (.11f, -.02f), (0, -.15f), (-.11f, -.02f), (-.11f, .12f)],
        FivePoints = Rays(5, .14f, .06f), Sun = Rays(8, .125f, .08f);

    private static readonly CapeCut Plain = new(.3f, [.02f, 0, 0, 0, 0, 0, .02f]);

    /// <summary>
    /// Static fields initialize in the order they are written, so this table must stay below the
    /// outlines and Plain. Above them it would pick up nulls. A calling that is missing here gets
    /// Plain.
    /// </summary>
    private static readonly Dictionary<Calling, CapeCut> Cuts = new()
    {
        [Calling.Dealer] = new(.27f, [.07f, 0, .04f, .15f, .04f, 0, .07f], CrossedBlades, .6f),
        [Calling.Tanker] = Plain with { Emblem = Shield, Height = .57f },
        [Calling.Archer] = new(.28f, [.13f, .02f, .12f, 0, .12f, .02f, .13f]),
        [Calling.Magician] = new(.3f, [.15f, .05f, .01f, 0, .01f, .05f, .15f], FivePoints, .57f),
    };

    /// <param name="Hem">How far it is above the lowest point, from one side to the other.</param>
    private sealed record CapeCut(float Width, float[] Hem, (float Z, float Y)[]? Emblem = null, float Height = 0);

    private static (float Z, float Y)[] Rays(int count, float reach, float between) => [.. Enumerable.Range(0, count * 2).Select(i =>
    {
        (float sin, float cos) = MathF.SinCos(i * MathF.PI / count);
        // Even corners reach out and odd ones fall back, so count 5 gives ten corners 36 degrees
        // apart, the first pointing straight up.
        return i % 2 == 0 ? (sin * reach, cos * reach) : (sin * between, cos * between);
    })];

    private void DrawFinery()
    {
        // Nothing is drawn below form 1, or for a plain design.
        if (design.Form < 1 || design.IsPlain) return;
        // Grades above 5 share the colour of 5. There is no lower limit, so a grade must not be
        // negative.
        uint gem = Palette.Rarity[Math.Min(5, design.Grade)];
        Oval(Bone.Torso.Glossy, new(0, .7f, .16f), new(.056f, .062f, .032f), gem, 9, 6);
        (float inner, float low, float outer) = garment?.Skirt?.Gilding ?? (.185f, .32f, .22f);
        Hem(inner, low, outer, trim);
        switch (design.Calling)
        {
            case Calling.Supporter: Mantle(CapeCloth); break;
            // The empty case keeps magicians out of the default, which would give them metal on
            // both shoulders.
            case Calling.Magician: break;
            case Calling.Archer: Pauldron(-1, Palette.Light(Palette.Leather, .1f), .135f); break;
            default: foreach (int side in Sides) Pauldron(side, metal, .142f); break;
        }

        // Supporters have the mantle instead. A design that lists a cape, or below a quiver or
        // backpack, gets no second one from here.
        if (design.Calling != Calling.Supporter && !design.Has("cape")) Cape(CapeCloth);
        if (design.Calling == Calling.Archer && !design.Has("quiver") && !design.Has("backpack")) Quiver(Palette.Leather);
        DrawCrest();
        if (design.Form > 1) DrawGlory(gem);
    }

    /// <summary>
    /// An earned colour comes first; otherwise armour takes the main colour and other or no
    /// clothing the second.
    /// </summary>
    private uint CapeCloth => design.Earned.Color ?? (garment is { IsArmour: true } ? main : second);

    /// <summary>It hangs from the shoulders in folds, has a trimmed hem, and leaves boots and skirts free.</summary>
    protected void Cape(uint cloth)
    {
        CapeCut cut = Cuts.GetValueOrDefault(design.Calling, Plain);
        // Lower forms wear a shorter cape with a narrower trim. Without a skirt it ends at .35 in
        // form 1 and at .28 later.
        float low = (IsSkirted ? .36f : .28f) + (design.Form > 1 ? 0 : .07f), hemline = design.Form > 1 ? .8f : .86f;
        // The folds make three waves across. Six columns put each edge exactly on a crest or a
        // trough, so the folds survive from afar; another number could flatten them.
        int columns = IsFar ? 6 : 12;
        Hang([0, .3f, hemline], across => Palette.Dark(cloth, .1f - .12f * MathF.Cos(across * MathF.PI * 3)));
        // It starts at the row where the cloth ended, so both pieces meet without a gap.
        Hang([hemline, 1], _ => trim);
        Padding = .09f;
        if (cut.Emblem is { } emblem) Emblem(Bone.Back.Satin, emblem, cut.Height);
        if (ShowsClasps)
            foreach (int side in Sides) Ball(Bone.Torso.Glossy, new(side * .125f, .755f, .085f), .036f, trim, 8, 5);

        void Hang(float[] rows, Func<float, uint> color) => Cloth(Bone.Back, rows.Length, columns, Palette.Dark(cloth, .34f), (row, column) =>
        {
            (float across, float down) = (column * 2f / columns - 1, rows[row]);
            // Across runs from -1 to 1 and is mapped onto the hem's list, 0 to 6 for seven
            // entries. Folds grow from nothing at the shoulders to full depth at the hem.
            float place = (across + 1) / 2 * (cut.Hem.Length - 1), fold = .016f * MathF.Cos(across * MathF.PI * 3) * down;
            // At the far edge place is the last index, which has no right neighbour. Stepping back
            // one keeps the read in range, and the share of 1 still yields the last entry.
            int left = Math.Min((int)place, cut.Hem.Length - 2);
            float end = low + float.Lerp(cut.Hem[left], cut.Hem[left + 1], place - left), deep = .15f + .12f * MathF.Sqrt(down) + fold;
            // The cape widens from .82 to 1.06 of its width on the way down. Its sides keep only
            // .38 of the depth, which bends it around the body.
            return (new(across * cut.Width * (.82f + .24f * down), float.Lerp(Shoulders, end, down), -deep * (1 - .62f * across * across)),
                color(across));
        });
    }

    /// <summary>On the middle of the back.</summary>
    private void Emblem(Mount on, (float Z, float Y)[] outline, float height, float behind = .25f, float lean = .22f)
    {
        using Scope scope = At(new(0, height, -behind), new(lean, MathF.PI / 2, 0));
        Plate(on, outline, trim, .02f);
    }

    /// <summary>The last form shows its calling on both sides of the head.</summary>
    private void DrawGlory(uint gem)
    {
        switch (design.Calling)
        {
            case Calling.Dealer: Horns(); break;
            case Calling.Tanker: Ruff(); break;
            case Calling.Archer: Feathers(); break;
            case Calling.Magician: Crystals(gem); break;
            case Calling.Supporter:
                Wings(Palette.Light(second, .55f));
                // A halo worn as a hat already does this job, so a second is avoided; no hat at
                // all still gets one.
                if (hat is not { IsHalo: true }) Halo(.25f);
                break;
        }
    }

    protected virtual bool ShowsClasps => true;

    protected virtual void Ruff()
    {
        Turned(Bone.Torso, [new(.14f, .73f), new(.255f, .75f), new(.245f, .84f), new(.13f, .87f)], Palette.Dark(Linen, .1f), 14, Linen);
    }

    /// <summary>One on each shoulder.</summary>
    protected virtual void Horns()
    {
        foreach (int side in Sides)
            Rod(Bone.Torso.Glossy, new(side * .27f, .76f, -.03f), new(side * .42f, .93f, -.08f), .095f, .026f, trim, 9, Palette.Light(trim, .2f));
    }

    /// <summary>On the shoulder that the quiver leaves free.</summary>
    protected virtual void Feathers()
    {
        // The feathers share a root and fan out: the first ends highest at 1, the last furthest
        // out and lowest at .74.
        for (int i = 0; i < 3; i++)
            Rod(Bone.Torso, new(-.24f, .76f, -.06f), new(-.44f - .05f * i, 1f - .13f * i, -.14f), .04f, .06f,
                i == 1 ? second : Palette.Light(main, .12f), 7, Palette.Light(i == 1 ? second : main, .35f));
    }

    /// <summary>They float beside the shoulders.</summary>
    private void Crystals(uint gem)
    {
        foreach (int side in Sides)
        {
            Vector3 middle = new(side * .45f, .8f, -.16f), half = new(0, .14f, 0);
            Rod(Bone.Back.Glowing, middle - half, middle, .012f, .075f, gem, 5, Palette.Light(gem, .35f), false);
            // Both halves are .075 wide at the middle, where they join, and taper to .012 at the
            // ends.
            Rod(Bone.Back.Glowing, middle, middle + half, .075f, .012f, Palette.Light(gem, .35f), 5, Palette.White, false);
        }
    }

    /// <summary>A short gilded cape over both shoulders.</summary>
    protected virtual void Mantle(uint cloth)
    {
        Turned(Bone.Torso, [new(.2f, .555f), new(.29f, .57f), new(.255f, .69f), new(.13f, .79f)], Palette.Dark(cloth, .08f), 16,
            Palette.Light(cloth, .1f));
        Turned(Bone.Torso.Satin, [new(.25f, .55f), new(.3f, .555f), new(.297f, .585f), new(.25f, .59f)], trim, 16);
        // The mantle is about .265 wide at this height, so the emblem needs .285 instead of the
        // cape's .25 to stay outside it.
        Emblem(Bone.Torso.Satin, Sun, .655f, .285f, .28f);
    }

    protected virtual void Wings(uint color)
    {
        // Three feathers a side spread from one root, with tips at heights 1, .81 and .62; the
        // middle one is darker so that they stay apart.
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
                Rod(Bone.Back, new(side * .09f, .68f, -.14f), new(side * (.56f - i * .06f), 1f - i * .19f, -.3f), .05f, .075f - i * .007f,
                    i % 2 == 0 ? color : Palette.Dark(color, .1f), 7);
    }
}
