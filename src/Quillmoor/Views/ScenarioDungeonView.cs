namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class ScenarioDungeonView : LockedView
{
    public override void SetViewTexture(RenderTexture texture) =>
        Texture.Texture = GameInstance.Instance.CameraManager.DungeonCamera.Target = texture;
}
