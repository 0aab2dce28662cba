namespace Hearth;

/// <summary>Draws one mesh at the place of its object, posed by the clip player of the same object if there is one.</summary>
public sealed class MeshBody : SceneComponent
{
    private Material? own;

    public Mesh? Mesh
    {
        get => field ?? LateMesh?.Value;
        set;
    }

    /// <summary>In place of <see cref="Mesh"/>, for one that takes long: it is made when it is first drawn, or asked for on any thread.</summary>
    public Lazy<Mesh>? LateMesh { get; set; }

    /// <summary>A change of it shows on every user.</summary>
    public Material? SharedMaterial { get; set; }

    /// <summary>The body's own copy, made at the first call.</summary>
    [NotCopied]
    public Material Material
    {
        get => own ??= SharedMaterial?.Copy() ?? new Material();
        set => own = value;
    }

    public Material? DrawnMaterial => own ?? SharedMaterial;

    /// <summary>Width of the round shadow on the floor below; 0 for none.</summary>
    public float ShadowWidth { get; set; }

    /// <summary>Stays in the kept picture of the scenery while neither it nor the camera changes.</summary>
    public bool IsScenery { get; set; }

    /// <summary>For what is hidden without resting, like a level out of view.</summary>
    public bool Visible { get; set; } = true;

    /// <summary>Bone matrices in the body's own space, null for a stiff mesh.</summary>
    public Matrix4x4[]? Bones => Owner.Get<ClipPlayer>()?.BoneMatrices();

    protected internal override void CopiedFrom(SceneComponent original, CloneMap map) => own = ((MeshBody)original).own?.Copy();

    protected internal override void Activated() => Pictures.Enlist(this);

    protected internal override void Deactivated() => Pictures.Remove(this);
}
