namespace Quillmoor;

/// <summary>From the world to the pictures of the views and the interface, and back along a finger's ray.</summary>
public static partial class UiProcedure
{
    private const int TextureWidth = 800, TextureHeight = 1280;

    private static MainViewTargetGroupController? Views => MainViewTargetGroupController.Instance;

    /// <summary>A place on the picture of that camera, from its middle.</summary>
    public static Vector3 WorldToMainRenderTextureRelative(Vector3 worldPos, Camera? targetCamera)
    {
        if (targetCamera is null) return default;
        Vector3 seen = targetCamera.WorldToView(worldPos);
        return new((seen.X - .5f) * TextureWidth, (seen.Y - .5f) * TextureHeight, 0);
    }

    public static Vector3 WorldToMainRenderTextureRelative(Vector3 worldPos) =>
        WorldToMainRenderTextureRelative(worldPos, Game.CameraManager?.GetCurrentViewCamera());

    /// <summary>Hangs an object under the picture of a view and tells its place there.</summary>
    public static Vector3 WorldToMainRenderTextureRelative(SceneObject thing, ScreenType viewType, Vector3 worldPos)
    {
        if (Views?.GetView(viewType) is not { Floating: { } layer }) return default;
        if (thing.Parent != layer) thing.SetParent(layer, Keep.Local);
        return WorldToMainRenderTextureRelative(worldPos, Game.CameraManager.GetViewCamera(viewType));
    }

    public static Vector3 WorldToMainRenderTextureRelative(SceneObject thing, Vector3 worldPos) =>
        WorldToMainRenderTextureRelative(thing, MainUiConnector.Instance.CurrentView, worldPos);

    public static Vector3 TexturePosToUiRootPosition(Vector3 texturePos) =>
        MainUiConnector.Instance.UiRoot.Position + new Vector3(texturePos.X, texturePos.Y - Overlap, 0) / InterfaceRoot.UnitsPerWorldUnit;

    public static Vector3 ToUiRootPosition(Vector3 worldPos) => TexturePosToUiRootPosition(WorldToMainRenderTextureRelative(worldPos));

    /// <param name="touchPos">From the middle of the screen, as <see cref="Touch"/> tells it.</param>
    public static Vector2 UserTouchPositionToTexturePosition(Vector2 touchPos) => touchPos + new Vector2(0, Overlap);

    /// <summary>The ray from the current screen's camera through a place of the screen.</summary>
    public static Ray CreateRayForMainRenderTexture(Vector2 at) =>
        Game.CameraManager.GetCurrentViewCamera().ViewToRay(new(at.X / TextureWidth + .5f, at.Y / TextureHeight + .5f));

    /// <summary>How far the inn's picture reaches beyond the screen at the top and at the foot.</summary>
    private static float Overlap => (Views!.InnView.Height - TextureHeight) * .5f;
}
