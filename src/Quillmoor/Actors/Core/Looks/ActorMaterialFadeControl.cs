namespace Quillmoor;

/// <summary>Lets the background show through a body and all that it carries.</summary>
public sealed class ActorMaterialFadeControl : ActorMaterialLook
{
    /// <summary>Filled anew each time: whoever waits in a doorway is hidden in every frame.</summary>
    private readonly List<MeshBody> meshes = [];

    private float opacity = 1;

    public bool IsSeen => opacity > .5f;

    /// <param name="value">From 0 for unseen to 1 for solid. To be repeated while it is less: a body may take something up meanwhile.</param>
    public void SetOpacity(float value)
    {
        if (value == 1 && opacity == 1) return;
        opacity = value;
        if (!Actor.Exists()) return;
        meshes.Clear();
        Actor.Owner.FindAll(meshes, inactive: true);
        foreach (MeshBody mesh in meshes) mesh.Material.Tint = mesh.Material.Tint with { A = value };
    }
}
