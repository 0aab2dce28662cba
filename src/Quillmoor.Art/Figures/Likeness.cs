using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>A person as a portrait shows him, with finer hair, beard, hat and things than any body has.</summary>
internal partial class Likeness : Person
{
    /// <summary>The first corner of hair and beard.</summary>
    private int firstHair;

    protected Likeness(Design design) : base(design, isFar: false, isClose: true) { }

    /// <summary>Of hair and beard.</summary>
    protected (int First, int Last) HairShapes { get; private set; }

    protected override float Dimming => .1f;

    /// <summary>Rims lie on a moustache, not in it.</summary>
    private float BeforeBeard => design.Beard.Kind is null ? 0 : .032f;

    /// <summary>Like that of a person; for creatures to borrow.</summary>
    public static Likeness Gear(Design design)
    {
        Likeness gear = new(design);
        gear.DrawGear();
        return gear;
    }

    protected override bool Follow(Recipe recipe, Piece piece)
    {
        if (recipe.Close is not { } make) return base.Follow(recipe, piece);
        make(this, piece);
        return true;
    }

    protected override void DrawEar(int side)
    {
        base.DrawEar(side);
        Oval(Bone.Head, new(side * .372f, 1.07f, .006f), new(.026f, .044f, .034f), Palette.Mix(Palette.Dark(skin, .16f), Palette.Coral, .2f));
    }

    /// <summary>The nose; all else is for the painter of the portrait.</summary>
    protected override void DrawFace(Dice dice)
    {
        bool isOld = design.Build == "old";
        (uint iris, int eyeShape, int smile) = (dice.Pick(Eyes), dice.Below(4), dice.Below(5));
        Vector3 nose = dice.Below(3) switch { 0 => new(.034f, .033f, .05f), 1 => new(.041f, .03f, .036f), _ => new(.036f, .031f, .04f) };
        IsSeamless = true;
        Oval(Bone.Head.With(.08f), OnHead(0, -12.5f, .008f), nose * (isOld ? 1.45f : 1), Palette.Mix(skin, Palette.Coral, .22f), 12, 8);
        IsSeamless = false;
        uint brow = hairdo is { IsBald: true } ? BeardColor(design.Beard) : hair;
        Features = new(skin, iris, Palette.Dark(brow, .3f))
        {
            EyeShape = eyeShape,
            // a smile shows below a moustache
            MouthY = beard is { LeavesChin: true } ? 48 : 41,
            Smile = smile,
            IsOld = isOld,
            IsYoung = design.Build == "child",
            HasLashes = design.Has("lashes"),
            HasFreckles = design.Has("freckles"),
            HasThickBrows = isOld || design.Has("brows"),
            Temper = design.Has("worried") ? 1 : design.Has("grumpy") ? -1 : 0,
        };
    }

    protected override void DrawHair()
    {
        (firstHair, HairShapes) = (Vertices.Length, (ShapeCount + 1, ShapeCount));
        if (IsHooded && hairdo is not { IsBald: true }) TuckedIn();
        else base.DrawHair();
    }

    protected override void DrawHat()
    {
        // further back, for the brows to act
        const float Back = .16f;
        using Scope scope = Within(Matrix4x4.CreateRotationX(-Back, HeadMiddle));
        int first = Vertices.Length;
        HairShapes = (HairShapes.First, ShapeCount);
        base.DrawHat();
        if (!IsHooded && (IsCovered || IsStrapped)) PressHair(firstHair, first);
    }

    protected override void Hold(Bone hand, Matrix4x4 grip, Recipe? recipe, Piece piece)
    {
        bool hangs = recipe is Thing { Carry: Carry.Hanging, Close: not null };
        // what is made to be hugged or planted would not fit a creature's left hand
        if (hand == Bone.Off && !hangs) recipe = new(recipe?.Usual);
        base.Hold(hand, hangs ? Matrix4x4.Identity : grip, recipe, piece);
    }

    protected override void Glasses(uint frame)
    {
        foreach (int side in Sides) Lens(side, frame);
        Bent(Bone.Head.Glossy, frame, frame, new(-.045f, 1.1f, .378f + BeforeBeard, .009f), new(0, 1.122f, .384f + BeforeBeard, .01f),
            new(.045f, 1.1f, .378f + BeforeBeard, .009f));
    }

    protected override void Lens(int side, uint frame)
    {
        const float Wire = .008f;
        using (At(new(side * .14f, 1.097f, .35f + BeforeBeard), new(0, side * .38f, 0))) Loop(Bone.Head.Glossy, default, .098f, .01f, frame);
        Bent(Bone.Head.Glossy, frame, frame, new(side * .231f, 1.105f, .314f + BeforeBeard, Wire), new(OnHead(56 * side, -1, .024f), Wire),
            new(OnHead(74 * side, 0, .016f), Wire),
            // creatures have no ears to hang them on
            new(OnHead(92 * side, -2, design.Species.Kind is null ? .02f : -.04f), Wire));
    }

    /// <summary>On the shoulder that the quiver leaves free.</summary>
    protected override void Feathers()
    {
        for (int i = 2; i >= 0; i--)
            Quill(Bone.Torso, new(-.15f, .77f, -.08f), new(-.25f - .055f * i, 1.13f - .09f * i, -.13f), i == 1 ? second : Palette.Light(main, .12f));
    }

    protected override void Wings(uint color)
    {
        for (int i = 5; i >= 0; i--)
            foreach (int side in Sides)
                Quill(Bone.Back, new(side * .1f, .72f - .015f * i, -.16f), new(side * (.25f + .035f * i), 1.2f - .06f * i, -.26f - .01f * i),
                    i % 2 == 0 ? color : Palette.Dark(color, .08f));
    }

    /// <summary>A feather that curls upwards.</summary>
    private void Quill(Mount on, Vector3 from, Vector3 to, uint color)
    {
        Vector3 middle = Vector3.Lerp(from, to, .55f) - new Vector3(0, .04f, 0);
        Strand(on, .062f, .03f, color, 2.6f, [from, middle, to]);
        Vector3 end = Vector3.Lerp(middle, to, .8f), front = new(0, 0, .025f);
        uint quill = Palette.Light(color, .45f);
        Bent(on, quill, quill, new(from, .008f), new(middle + front, .007f), new(end + front, .003f));
    }
}
