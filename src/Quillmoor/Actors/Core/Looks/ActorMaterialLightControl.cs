namespace Quillmoor;

/// <summary>The light at the place of a body. What glows by itself keeps its own.</summary>
public sealed class ActorMaterialLightControl : ActorMaterialLook
{
    /// <summary>False while the body can hardly be seen.</summary>
    public bool IsLit { get; private set; } = true;

    public void SetLight(Color light)
    {
        IsLit = light == Color.White;
        foreach (MeshBody mesh in FindMeshes()) mesh.Material.Light = light;
    }
}
