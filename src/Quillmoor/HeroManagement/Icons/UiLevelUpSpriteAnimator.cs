namespace Quillmoor;

/// <summary>Stamps a mark on the icon of a hero that has climbed a level.</summary>
public sealed class UiLevelUpSpriteAnimator : SceneComponent
{
    private const float Seconds = .5f, Scale = 4;

    public Sprite LevelUpSprite;

    public void StartAnimation(bool isLevelUp)
    {
        Hide();
        if (!isLevelUp) return;
        Owner.Active = LevelUpSprite.Owner.Active = true;
        LevelUpSprite.Owner.LocalScale = new(Scale, Scale, 1);
        Tween.Scale(LevelUpSprite.Owner, Vector3.One, Seconds, Clock.Game);
    }

    public void Hide() => LevelUpSprite.Owner.Active = false;
}
