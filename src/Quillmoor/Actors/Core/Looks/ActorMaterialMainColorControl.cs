namespace Quillmoor;

public sealed class ActorMaterialMainColorControl : ActorMaterialLook
{
    public void ShowMainColor(Color color)
    {
        foreach (MeshBody mesh in FindMeshes()) mesh.Material.Tint = color;
    }

    public void HideMainColor() => ShowMainColor(Color.White);
}
