namespace Quillmoor.Art.Figures;

/// <summary>A monster as a portrait shows it, in a mood.</summary>
internal sealed partial class Creature : Monster
{
    private readonly Mood mood;

    private Creature(Design design, Mood mood) : base(design, isFar: false, isClose: true) => this.mood = mood;

    public static Creature Of(Design design, Mood mood)
    {
        Creature creature = new(design, mood);
        creature.DrawAll();
        return creature;
    }

    protected override void DrawDetails()
    {
        if (Details.TryGetValue(design.Species.Kind!, out Action<Creature>? detail)) detail(this);
    }

    protected override Person Gear(Design what) => Likeness.Gear(what);

    protected override Matrix4x4 WornHat() => hatFit;

    /// <summary>Eyes and brows are for the painter.</summary>
    protected override void Stare(float yaw, float pitch, float size, uint skin, uint white = Tooth, uint pupil = Pupil)
    {
        Pivots[(int)Bone.Eyes] = OnHead(0, pitch);
        Features = new(skin, pupil, design.Beard.Color ?? Palette.Dark(skin, .6f))
        {
            EyeShape = 2,
            EyeWhite = white,
            Eye = Front(yaw, pitch),
            EyeSize = size / 11.5f,
            MouthY = null,
            HasLashes = design.Has("lashes"),
            HasThickBrows = design.Has("brows"),
            Temper = design.Has("worried") ? 1 : design.Has("grumpy") ? -1 : 0,
        };
        // people's eyes are lower
        if (design.Has("glasses")) faceFit *= Matrix4x4.CreateTranslation(0, HeadSize.Y * (Features.Usual.Y - Front(yaw, pitch).Y) / 100, 0);
    }

    protected override void DrawMouth(float pitch, float wide, float high)
    {
        Features = Features! with { MouthY = Front(0, pitch).Y, MouthSize = MathF.Min(wide / 9, mood == Mood.Wry ? 1.2f : 3) };
        // a moustache goes with the mouth
        if (design.Beard.Kind is not null)
            faceFit *= Matrix4x4.CreateTranslation(0, HeadSize.Y * (Front(0, -24).Y - Front(0, pitch).Y) / 100, 0);
    }

    /// <summary>Where a place of the head is seen from the front, in hundredths of its radius.</summary>
    private static Vector2 Front(float yaw, float pitch)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(pitch));
        return new Vector2(MathF.Sin(float.DegreesToRadians(yaw)) * cos, -sin) * 100;
    }

    /// <summary>The painted mouth acts between the fangs.</summary>
    protected override (float Apart, float Length) Bite(float wide, float fangs) =>
        (mood == Mood.Startled ? MathF.Max(.5f, 8.5f / wide) : 1.05f, fangs * .75f);

    protected override void Tube(Mount on, ReadOnlySpan<Vector3> through, float thick, float endThick, uint color, uint? end = null)
    {
        Vector4[] axis = new Vector4[through.Length];
        for (int i = 0; i < axis.Length; i++) axis[i] = new(through[i], float.Lerp(thick, endThick, i / (axis.Length - 1f)));
        Bent(on, color, end ?? color, axis);
    }

    protected override int DappleCorners => 32;

    protected override Mount Snout => Bone.Head.Glowing;

    protected override float Sheen(float finish) => finish == Glossy ? .1f : Dull;

    /// <summary>The painted brows are there.</summary>
    protected override (float Yaw, float Pitch)[] OnBrow => [];

    /// <summary>One would see a leg beside the face come out of a cheek.</summary>
    protected override float Foremost => .5f;

    protected override void DressLeg(Mount on, Vector3 knee, Vector3 foot)
    {
        if (Shows("socks")) Sock(on, knee, foot);
    }

    /// <summary>Eyes stand on the lid instead of bulging through it.</summary>
    protected override (float High, float Deep) EyesOnLid => (.29f, .19f);

    protected override float WingSpan => .86f;

    /// <summary>Those of <see cref="DragonsPride"/> move.</summary>
    protected override void DragonsChin() { }

    protected override void DragonsMouth() { }

    /// <summary>Only its tip would show beside the hip.</summary>
    protected override void DragonsTail() { }
}
