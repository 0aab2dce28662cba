namespace Quillmoor.Art.Figures;

/// <summary>Somebody half-length, for his portrait. The arms are made for its pose instead of being bent.</summary>
internal sealed partial class Bust : Likeness
{
    /// <summary>How far the viewer stands aside.</summary>
    public const float Yaw = .26f;

    private readonly Bearing bearing;

    /// <summary>What covers the left and the right shoulder.</summary>
    private readonly ShoulderCap[] caps = new ShoulderCap[2];

    /// <summary>What clothes have chosen for the arms.</summary>
    private Sleeve sleeve;

    /// <summary>Its colour and that of its stripes.</summary>
    private (uint Color, uint Stripes)? towel;

    private Bust(Design design, Bearing bearing) : base(design)
    {
        this.bearing = bearing;
        Build = Build.ForBust();
    }

    private readonly record struct Sleeve(uint Color, float Cuff, float Finish, uint? Glove);

    private readonly record struct ShoulderCap(uint Color, float Size, bool IsArmour);

    public static Bust Of(Design design, Bearing bearing)
    {
        Bust bust = new(design, bearing);
        bust.DrawAll();
        bust.Finish();
        bust.LayHair();
        bust.DrawLimbs();
        return bust;
    }

    protected override void DrawBody()
    {
        Neck();
        Tailoring[Tailoring.ContainsKey(design.Clothes.Kind) ? design.Clothes.Kind : "tunic"](this, design.Clothes);
    }

    /// <summary>They come last.</summary>
    protected override void Arms(uint sleeve, float cuff = .062f, float finish = Dull, uint? glove = null) =>
        this.sleeve = new(sleeve, cuff, finish, glove);

    protected override void DrawHands() { }

    /// <summary>It is below the picture.</summary>
    protected override void Hem(float inner, float low, float outer, uint color) { }

    protected override void Pauldron(int side, uint color, float size) => caps[side > 0 ? 0 : 1] = new(color, size, IsArmour: true);

    /// <summary>Plates have none to show beside their rims.</summary>
    protected override bool ShowsClasps => garment is not { IsArmour: true };

    protected override void Ruff() => Panel(Bone.Torso, .7f, .785f, -180, 180, Palette.Dark(Linen, .1f), .05f, Linen, 48);

    protected override void Horns()
    {
        // long hair would leave only splinters of them
        if (hairdo is not { IsLoose: true }) base.Horns();
    }

    protected override void Mantle(uint cloth)
    {
        caps[0] = caps[1] = new(cloth, .125f, IsArmour: false);
        Panel(Bone.Torso, .6f, .765f, -180, 180, Palette.Dark(cloth, .08f), .04f, Palette.Light(cloth, .1f), 48);
        Panel(Bone.Torso.Satin, .588f, .612f, -180, 180, trim, .05f, columns: 48);
    }

    /// <summary>The head would leave nothing but a scrap of it.</summary>
    protected override void Quiver(uint color) { }

    protected override void Beads(uint color)
    {
        // they would hang over what is held before the chest
        if (Thing.Of(bearing.Held)?.Carry == Carry.Hugged) return;
        for (int i = 0; i < 7; i++) Ball(Bone.Torso.Glossy, OnBody((i - 3) * 19, .735f - MathF.Cos((i - 3) * .42f) * .1f, .026f), .033f, color, 7, 5);
    }

    /// <summary>Around the neck, with a mark for each inch.</summary>
    protected override void MeasuringTape(uint color)
    {
        foreach (int side in Sides)
        {
            float end = side > 0 ? .5f : .56f;
            Strip(Bone.Torso, [new(side * 150, .768f), new(side * 80, .775f), new(side * 42, .735f), new(side * 33, .66f), new(side * 35, end)],
                .036f, color, .03f);
            for (float height = end + .012f; height < .7f; height += .024f)
                Strip(Bone.Torso, [new(side * 36, height), new(side * 33, height), new(side * 30, height)], .004f, Palette.Plum, .034f,
                    isCrease: true);
        }
    }

    protected override void Towel(uint color, uint stripes) => towel = (color, stripes);

    protected override void Strap(uint color) =>
        // paler than the cuff that may lie on it
        Strip(Bone.Torso, [new(100, .76f), new(52, .745f), new(24, .68f), new(-6, .6f), new(-40, .52f), new(-80, .46f)], .05f,
            Palette.Mix(color, Palette.Sand, .5f), .052f);

    /// <summary>A thing in the left hand, or a raised right arm.</summary>
    public override bool HasNoRoomForPlait(int side) =>
        side > 0 ? bearing.Held.Kind is not null : bearing.Right.IsRaised;
}
