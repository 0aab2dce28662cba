namespace Quillmoor.Art.Figures;

/// <summary>
/// How a figure differs from the usual measures. All parts are made for the usual body and then moved by this, so that clothes fit everybody.
/// </summary>
internal sealed record Build(float Size = 1, float Legs = 1, float Trunk = 1, float Girth = 1, float Head = 1, float Limbs = 1)
{
    /// <summary>By how much a half-length picture shows a neck, and broader shoulders.</summary>
    private float neck, shoulders = 1;

    private const float Hip = .34f;
    private const float Neck = .8f;
    private const float Shoulder = .185f;

    public static readonly Dictionary<string, Build> All = new(StringComparer.Ordinal)
    {
        ["normal"] = new(),
        ["child"] = new(.82f, .8f, .8f, .92f, 1.08f, .92f),
        ["small"] = new(.84f, .74f, .92f, 1.22f, 1.1f, 1.18f),
        ["stout"] = new(.98f, .88f, .98f, 1.42f, 1.02f, 1.2f),
        ["tall"] = new(1.08f, 1.3f, 1.16f, .96f, .9f),
        ["slim"] = new(1.02f, 1.12f, 1.04f, .86f, .97f, .9f),
        ["brawny"] = new(1.08f, .98f, 1.08f, 1.3f, .88f, 1.4f),
        ["giant"] = new(1.2f, 1.04f, 1.16f, 1.46f, .8f, 1.46f),
        ["old"] = new(.9f, .84f, .9f, 1.08f, 1.04f),
    };

    /// <summary>For a half-length picture: with the usual measures the head would be a ball on a stub.</summary>
    public Build ForBust() => this with { Trunk = Trunk * 1.12f, neck = .005f, shoulders = 1.4f };

    /// <summary>Where a point of the usual body lies in this one.</summary>
    public Vector3 Place(Bone bone, Vector3 at)
    {
        switch (bone)
        {
            case Bone.Head or Bone.Eyes or Bone.Mouth or Bone.Tip:
                return new Vector3(at.X * Head, Height(Neck) + neck + (at.Y - Neck) * Head, at.Z * Head) * Size;
            case Bone.ArmL or Bone.ForeL or Bone.ArmR or Bone.ForeR:
                {
                    float side = bone is Bone.ArmL or Bone.ForeL ? 1 : -1, middle = side * (Shoulder + .03f);
                    float x = middle + (at.X - middle) * Limbs + side * Shoulder * (Girth - 1) * .8f;
                    return new Vector3(x, Height(at.Y), at.Z * Limbs) * Size;
                }

            case Bone.Main or Bone.Off:
                {
                    Vector3 hand = new(bone == Bone.Off ? .225f : -.225f, .4f, 0);
                    float outside = hand.X + MathF.Sign(hand.X) * Shoulder * (Girth - 1) * .8f;
                    return (new Vector3(outside, Height(hand.Y), 0) + (at - hand) * MathF.Max(1, MathF.Sqrt(Limbs))) * Size;
                }

            case Bone.LegL or Bone.ShinL or Bone.LegR or Bone.ShinR:
                {
                    float side = bone is Bone.LegL or Bone.ShinL ? .095f : -.095f, outside = side * (1 + (Girth - 1) * .7f);
                    return new Vector3(outside + (at.X - side) * Limbs, Height(at.Y), at.Z * Limbs) * Size;
                }

            default:
                {
                    // most round at the belly, hardly at the collar
                    float round = 1 + (Girth - 1) * Math.Clamp((.86f - at.Y) / .3f, .25f, 1);
                    float broad = shoulders == 1 ? 1 : 1 + (shoulders - 1) * Math.Clamp(MathF.Min((at.Y - .36f) / .3f, (.83f - at.Y) / .13f), 0, 1);
                    return new Vector3(at.X * round * broad, Height(at.Y), at.Z * (1 + (round - 1) * .9f)) * Size;
                }
        }
    }

    private float Height(float y) =>
        y < Hip ? y * Legs : y < Neck ? Hip * Legs + (y - Hip) * Trunk : Hip * Legs + (Neck - Hip) * Trunk + (y - Neck);
}
