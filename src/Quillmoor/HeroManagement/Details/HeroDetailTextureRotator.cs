namespace Quillmoor;

/// <summary>A drag on the picture of a hero turns the hero, a degree for each unit.</summary>
public sealed class HeroDetailTextureRotator : SceneComponent, IHearsDrag
{
    public void OnDrag(Vector2 delta) =>
        MainUiConnector.Instance.HeroDetailCameraController.GetActorOfTopActorStack()?.Owner.Turn(Vector3.UnitY, -delta.X);
}
