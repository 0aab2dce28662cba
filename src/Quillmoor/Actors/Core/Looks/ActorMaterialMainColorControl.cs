namespace Quillmoor;

/// <summary>A thin coat of colour, under which everybody can still be told by their own.</summary>
public sealed class ActorMaterialMainColorControl : ActorMaterialLook
{
    private const float Thickness = 1 / 3f;

    public void ShowMainColor(Color color) => SetGlaze(color.WithAlpha(Thickness));

    public void HideMainColor() => SetGlaze(Color.Clear);

    private void SetGlaze(Color color)
    {
        foreach (MeshBody mesh in FindMeshes()) mesh.Material.Glaze = color;
    }
}
