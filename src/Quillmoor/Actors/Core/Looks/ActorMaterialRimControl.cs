/*
 * Changes the rim on each mesh's own Material and restores it by copying from SharedMaterial, so
 * no earlier value has to be stored. A mesh without a SharedMaterial keeps the rim it was given.
 */
namespace Quillmoor;

public sealed class ActorMaterialRimControl : ActorMaterialLook
{
    public void ShowRimLight(Color color, float rimPower)
    {
        foreach (MeshBody mesh in FindMeshes())
        {
            mesh.Material.Rim = color;
            mesh.Material.RimPower = rimPower;
        }
    }

    /// <summary>Back to the faint lamplight that every figure has on its edge.</summary>
    public void HideRimLight()
    {
        foreach (MeshBody mesh in FindMeshes())
        {
            if (mesh.SharedMaterial is not { } original) continue;
            mesh.Material.Rim = original.Rim;
            mesh.Material.RimPower = original.RimPower;
        }
    }
}
