/*
 * Turns a design into the mesh of a person. The constructor settles what the drawing needs: colors
 * by wealth and form, and the recipes for hat, hair, beard, garment and crest. Whole then draws
 * body, head, gear and finery, hands the low parts of the torso to the skirt, and finishes the
 * mesh; Gear draws the gear alone. Pieces go through Make, which lets Follow run the recipe and
 * logs what can't be made. Subclasses change single steps by overriding the virtual ones.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Carves a person from his design: body first, then face, hair, hat, clothes and what he holds.</summary>
internal partial class Person : FigureKit
{
    /// <summary>
    /// The recipes below are null where the design names none that is known, so whoever reads them
    /// has to allow for that.
    /// </summary>
    protected readonly Design design;
    protected readonly Hat? hat;
    protected readonly Hairdo? hairdo;
    protected readonly Beard? beard;
    protected readonly Garment? garment;

    /// <summary>Of those who have grown.</summary>
    protected readonly Crest? crest;

    protected readonly uint skin, hair, main, second, trim, metal, hatColor, hatOther;

    /// <summary>
    /// Hair needs a color and clothes need both of theirs, or reading the value throws. Dimming is
    /// virtual and may be read here, before the constructor of a subclass has run, so an override
    /// can't rely on what that one sets.
    /// </summary>
    protected Person(Design design, bool isFar, bool isClose = false) : base(isFar, isClose)
    {
        this.design = design;
        int wealth = design.Wealth;
        Build = Build.All[design.Build];
        Scale *= 1 + .03f * design.Form;
        (skin, hair) = (design.Skin, design.Hair.Color!.Value);
        // pure white would burn out in the lamplight, and leave no face between hair and beard
        if (Rgb(hair).Z > .93f) hair = Palette.Mix(hair, 0x9DB0E6, Dimming);
        (main, second) = (design.Clothes.Color!.Value, design.Clothes.Other!.Value);
        // Must be set before the hat's colors, which fall back on main and trim.
        trim = wealth >= 3 ? Gilt : wealth >= 1 ? Palette.Brass : Palette.Leather;
        // A form above 1 outranks wealth. With form 1 and wealth 3 the trim is gilt, but the metal
        // is still that of wealth 2.
        metal = design.Form > 1 ? 0xEBC05Cu : wealth >= 4 ? 0xBDB9E6 : wealth >= 2 ? 0xAFC0DCu : 0xA3B2CA;
        (hatColor, hatOther) = (design.Hat.Color ?? main, design.Hat.Other ?? trim);
        (hat, hairdo, beard) = (Hat.Of(design), Hairdo.Of(design), Beard.Of(design));
        garment = Clothing.GetValueOrDefault(design.Clothes.Kind);
        if (design.Form > 0) crest = Crests.Value.GetValueOrDefault(design.Crest.Kind ?? "");
        bool hasShield = Thing.Of(design.Off) is { IsShield: true };
        Manner = new(Anatomy.Person, Thing.BlowOf(design), design.Main.Kind is not null, hasShield, design.Trade, design.WarmUp);
    }

    public static Person Whole(Design design, bool isFar)
    {
        Person person = new(design, isFar);
        person.DrawAll();
        // Needs all vertices in place, since it goes through those already drawn; what came later
        // would stay with the torso.
        person.LoosenSkirt();
        person.Finish();
        return person;
    }

    /// <summary>Beard, hat, weapons and extras without anybody in them, in the measures of the plan: for monsters to borrow.</summary>
    public static Person Gear(Design design, bool isFar)
    {
        Person gear = new(design, isFar);
        gear.DrawGear();
        return gear;
    }

    public override float LegCover => IsSkirted ? 1 : garment is { IsCoat: true } ? .5f : 0;

    private bool IsSkirted => garment?.Skirt is not null;

    /// <summary>How much darker than paint white hair is.</summary>
    protected virtual float Dimming => .3f;

    protected void DrawAll()
    {
        DrawBody();
        DrawHead();
        DrawGear();
        DrawFinery();
    }

    protected void Make(Recipe? recipe, Piece piece)
    {
        // A piece without a kind, or one that is only a mark, is left out silently. For others a
        // missing recipe, or one that Follow turns down, is logged and the drawing goes on.
        if (string.IsNullOrEmpty(piece.Kind) || Marks.Contains(piece.Kind)) return;
        if (recipe is null || !Follow(recipe, piece)) Log.Once($"'{design.Name}' asks for '{piece.Kind}', which nobody can make.");
    }

    /// <summary>False if the recipe is for others only.</summary>
    protected virtual bool Follow(Recipe recipe, Piece piece)
    {
        recipe.Usual?.Invoke(this, piece);
        return recipe.Usual is not null;
    }

    protected void DrawGear()
    {
        Make(beard, design.Beard);
        DrawHat();
        DrawHands();
        foreach (Piece extra in design.Extras)
        {
            Make(Extras.GetValueOrDefault(extra.Kind), extra);
        }
    }

    protected virtual void DrawHat()
    {
        // Taken before the hat is made, so it counts the triangles of the figure up to there. An
        // override that leaves this out has to set it itself.
        bareTriangles = Triangles;
        Make(hat, design.Hat);
    }

    /// <summary>Whatever hangs from the torso below the hips goes with the legs instead.</summary>
    private void LoosenSkirt()
    {
        // Decided for each vertex by its height, so a triangle across the border has corners on
        // both bones and stretches between them.
        foreach (ref MeshVertex vertex in Vertices)
            if (vertex.Coordinate.X == (int)Bone.Torso && vertex.Position.Y < .262f) vertex.Coordinate.X = (int)Bone.Skirt;
    }

    protected virtual void DrawBody()
    {
        bool isArmoured = garment is { IsArmour: true };
        uint trousers = Palette.Dark(second, .34f), boots = isArmoured ? metal : Palette.Leather;
        foreach (int side in Sides)
        {
            float x = side * .095f;
            // A skirt hides the thighs, so they are left out, and the boots below then start at
            // the height the skirt names instead of .19, where trousers end.
            if (!IsSkirted)
            {
                Rod(new(side > 0 ? Bone.LegL : Bone.LegR, isArmoured ? Satin : Dull), new(x, .33f, 0), new(x, .19f, 0), .084f, .07f,
                    isArmoured ? Palette.Dark(metal, .12f) : trousers);
            }

            Mount shin = new(side > 0 ? Bone.ShinL : Bone.ShinR, isArmoured ? Glossy : Dull);
            Rod(shin, new(x, garment?.Skirt?.Boots ?? .19f, 0), new(x, .06f, 0), .073f, .076f, boots);
            Oval(shin, new(x, .045f, .035f), new(.08f, .052f, .118f), Palette.Dark(boots, .14f), 8, 5);
            if (!IsFar && !isArmoured && !IsSkirted)
                Turned(shin, new(x, 0, 0), [new(.074f, .165f), new(.088f, .17f), new(.088f, .2f), new(.074f, .205f)], Palette.Light(boots, .16f), 10);
        }

        Make(garment, design.Clothes);
    }

    /// <summary>Both arms with hands, for clothes to choose the sleeves.</summary>
    protected virtual void Arms(uint sleeve, float cuff = .062f, float finish = Dull, uint? glove = null)
    {
        foreach (int side in Sides)
        {
            Mount upper = new(side > 0 ? Bone.ArmL : Bone.ArmR, finish);
            Rod(upper, new(side * .2f, .69f, 0), new(side * .215f, .55f, 0), .074f, .064f, sleeve);
            // A raised arm would begin beside the body.
            if (!IsFar) Ball(upper, new(side * .162f, .69f, -.035f), .064f, sleeve, 8, 5);
            Mount lower = new(side > 0 ? Bone.ForeL : Bone.ForeR, finish);
            Rod(lower, new(side * .215f, .55f, 0), new(side * .223f, .45f, 0), .063f, cuff, Palette.Light(sleeve, .05f));
            // Only wide cuffs get the flared band, so the usual .062 goes without. The hand drawn
            // next reaches up to .46 and covers the end of the sleeve at .45.
            if (cuff > .07f && !IsFar)
                Turned(lower, new(side * .2235f, .425f, 0), [new(cuff * .9f, 0), new(cuff * 1.16f, .005f), new(cuff * 1.14f, .03f),
                    new(cuff * .9f, .035f)], trim, 10);
            Ball(side > 0 ? Bone.ForeL : Bone.ForeR, new(side * .225f, .395f, .01f), .065f, glove ?? skin, 9, 6);
        }
    }

    /// <summary>A surface around the body's axis that is open on one side; 0 degrees is in front. Folds are deepest at its foot, behind.</summary>
    private void Wrap(Mount on, Vector2[] profile, float from, float to, uint color, uint? top = null, uint? lining = null, int segments = 10,
        int folds = 0)
    {
        int finer = IsFar ? 2 : 4;
        // With folds the given segments don't count: six folds make 24, or 12 from afar. Without
        // them a far figure gets two fifths, but at least 3.
        segments = folds > 0 ? folds * finer : IsFar ? Math.Max(3, segments * 2 / 5) : segments;
        Cloth(on, profile.Length, segments, lining ?? Palette.Dark(color, .35f), (row, column) =>
        {
            (float sin, float cos) = MathF.SinCos((from + (to - from) * column / segments) * MathF.PI / 180);
            // Up is 0 at the first point of the profile, which needs two or more. The cosine keeps
            // the front half smooth. Straight behind and half way up, a groove is at most .75
            // deep, which narrows the radius by about 5 percent and darkens the color by .315.
            float up = (float)row / (profile.Length - 1), groove = folds > 0 ? (1 - Ridge(column, finer)) * (1 - up * up) * MathF.Max(0, -cos) : 0;
            Vector2 at = profile[row] * new Vector2(1 - .07f * groove, 1);
            return (new(sin * at.X, at.Y, cos * at.X), Palette.Dark(Palette.Mix(color, top ?? color, up), .42f * groove));
        });
    }
}
