namespace Quillmoor;

/// <summary>Holds the effects that play over the whole interface. One unit there is one of the world.</summary>
public sealed class UiEffectCameraManager : SceneComponent
{
    public static UiEffectCameraManager Instance { get; private set; } = null!;

    /// <summary>From a place of the interface in the world to the place for <see cref="AddEffect"/>.</summary>
    public Vector3 UiPosToUiEffectPos(Vector3 uiPos) => uiPos - MainUiConnector.Instance.UiRoot.Position;

    public void AddEffect(Vector3 pos, SceneObject effect)
    {
        effect.SetParent(Owner, Keep.Rotation);
        effect.LocalPosition = pos;
    }

    protected override void Created() => Instance = this;
}
