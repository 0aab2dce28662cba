namespace Quillmoor;

/// <summary>The camera that draws a hero for a window.</summary>
[Awaits("Heroes")]
public sealed class MainHeroDetailCameraController : SceneComponent
{
    public bool IsPushingCharacter => false;

    public HeroActor? GetActorOfTopActorStack() => null;

    public void PopActorRequest() { }

    public void SetWinHeroDetailTexture(UITexture? texture) { }

    public void ResetRenderTexture(RenderTexture texture) => GameInstance.Instance.CameraManager.HeroDetailCamera.Target = texture;
}
