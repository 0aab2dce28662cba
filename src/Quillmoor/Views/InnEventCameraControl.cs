namespace Quillmoor;

[Awaits("Inn management")]
public sealed class InnEventCameraControl : SceneComponent
{
    /// <summary>What the camera of an event draws into.</summary>
    public RenderTexture? Texture { get; private set; }

    public void SetTexture(RenderTexture texture) => Texture = texture;

    public void ReleaseTexture() => Texture = null;
}
