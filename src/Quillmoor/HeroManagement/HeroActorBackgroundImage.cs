/*
 * Darkens the actor on top of the detail camera's stack and freezes it in its standing pose. The
 * colouring can also be used alone, on an actor that goes on moving.
 */
namespace Quillmoor;

/// <summary>Turns the hero in front of the detail camera into a dark, still silhouette.</summary>
public static class HeroActorBackgroundImage
{
    public static readonly Color GrayColor = Color.Of(0x1E1E1E);

    public static IEnumerator<Wait> SetHeroActorAsBackgroundImgage(MainHeroDetailCameraController camera)
    {
        while (camera.IsPushingCharacter()) yield return Wait.Frame;
        if (camera.GetActorOfTopActorStack() is not { } actor) yield break;
        ChangeShaderToUnlitColor(actor);
        actor.ChangeState(HeroActorStateType.Stand);
        // The standing state gets a frame to show before the pause; the actor may vanish
        // meanwhile, hence the check.
        yield return Wait.Frame;
        if (actor.Exists()) actor.actionControl.PauseAllAnimation();
    }

    public static void ChangeShaderToUnlitColor(HeroActor actor)
    {
        // Inactive meshes are coloured too, so parts switched on later match.
        foreach (MeshBody mesh in actor.Owner.FindAll<MeshBody>(inactive: true))
            if (mesh.DrawnMaterial is not null && mesh.Owner.Name != "Shadow") mesh.Material.Flash = mesh.Material.Outline = GrayColor;
    }
}
