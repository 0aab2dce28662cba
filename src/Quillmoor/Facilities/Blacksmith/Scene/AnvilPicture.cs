namespace Quillmoor;

/// <summary>The event camera's picture of the smithy, on which the icons of a scene stand.</summary>
internal static class AnvilPicture
{
    private static readonly Vector3 Offset = new(0, .05f, 0);

    public static SceneObject Owner => EventCamera.InnEventControlUI.CameraTargetTexture.Owner;

    private static InnEventCameraControl EventCamera => Game.GlobalObjects.InnEventCameraControl;

    /// <summary>Where a point so high above the anvil is seen at the moment.</summary>
    public static Vector3 Above(BlacksmithRoom_01_Actor room, float height) => UiProcedure.WorldToMainRenderTextureRelative(
        room.AnvilControl.AnvilTop.Position + Offset + Vector3.UnitY * height, EventCamera.InnEventCamera);
}
