namespace Quillmoor;

/// <summary>The button of one arena, which folds out of its category.</summary>
public sealed class PvPMenuItem : SceneComponent
{
    private const float AnimationTime = .5f, Pitch = MedalButton.Height + 1, LaterPitchShare = .75f;
    private const int ItemCount = 2;

    /// <summary>So small, one item leaves the caption of the other free.</summary>
    private const float Scale = .78f;

    public Sprite BackgroundSprite;

    /// <summary>Carries the alpha of the whole item, which takes no taps at 0.</summary>
    public Sprite Face;
    public int ItemIndex;

    /// <summary>The lower item arrives first.</summary>
    public void Fold(bool isOut)
    {
        Tween.KillAll(Owner);
        if (isOut) Owner.LocalPosition = default;
        Vector3 to = isOut ? new(0, Pitch + LaterPitchShare * ItemIndex * Pitch, 0) : default;
        Tween.Fade(Face, isOut ? 1 : 0, AnimationTime, Clock.Game);
        Tween.Move(Owner, to, (ItemIndex + 1f) / ItemCount * AnimationTime, Clock.Game);
    }

    internal static SceneObject Build(SceneObject button, int index, out PvPMenuItem item)
    {
        item = new() { ItemIndex = index, Face = new() { Alpha = 0 } };
        return new("Item") { item, item.Face, button.Into(out item.BackgroundSprite).Scaled(Scale) };
    }
}
