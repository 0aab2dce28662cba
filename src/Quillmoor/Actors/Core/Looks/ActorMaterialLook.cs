namespace Quillmoor;

/// <summary>One way to change how a body is drawn. It writes to the body's own copies of its materials.</summary>
public abstract class ActorMaterialLook
{
    protected Actor? Actor { get; private set; }

    public virtual void Init(Actor actor) => Actor = actor;

    /// <summary>Of active objects only; none when the body is gone.</summary>
    protected List<MeshBody> FindMeshes() =>
        Actor.Exists() ? Actor.Owner.FindAll<MeshBody>().FindAll(mesh => mesh.DrawnMaterial?.Shading == Shading.Body) : [];
}
