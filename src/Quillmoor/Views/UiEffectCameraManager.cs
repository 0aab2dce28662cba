namespace Quillmoor;

/// <summary>Holds the effects that play over the whole interface. One unit there is one of the world.</summary>
public sealed class UiEffectCameraManager : SceneComponent
{
    private readonly List<(string Path, Effect Effect)> kept = [];

    public static UiEffectCameraManager Instance { get; private set; } = null!;

    /// <summary>From a place of the interface in the world to the place for <see cref="AddEffect"/>.</summary>
    public Vector3 UiPosToUiEffectPos(Vector3 uiPos) => uiPos - MainUiConnector.Instance.UiRoot.Position;

    public void AddEffect(Vector3 pos, SceneObject effect)
    {
        effect.SetParent(Owner, Keep.Rotation);
        effect.LocalPosition = pos;
    }

    /// <summary>For an effect that comes all the time: one that has run out plays again, so that nothing has to be made.</summary>
    public void PlayKept(Vector3 pos, string path)
    {
        foreach ((string known, Effect idle) in kept)
        {
            if (known != path || idle.IsAlive) continue;
            idle.Owner.LocalPosition = pos;
            idle.Play();
            return;
        }

        if (Templates.Create<Effect>(path) is not { } made) return;
        made.EndsWithObject = false;
        kept.Add((path, made));
        AddEffect(pos, made.Owner);
    }

    protected override void Created() => Instance = this;
}
