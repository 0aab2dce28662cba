/*
 * Moves an arrow down and up in a loop and fades in a highlight if there is one. Created stores
 * the resting place and the highlight's alpha, then hides everything; Show starts from these
 * values, and Hide stops the tweens.
 */
namespace Quillmoor;

/// <summary>An arrow that bobs over what is to be tapped, also in a pause. It is hidden at first.</summary>
public sealed class TutorialArrow : SceneComponent
{
    public SceneObject ArrowObject;
    public SceneObject ArrowSpriteObject;
    public SceneObject? HighlightObject;
    public Sprite? HighlightSprite;
    public float MoveDownDuration = .7f, MoveUpDuration = .3f, MoveDistance = 38.5f;

    private Vector3 moveOriPos;
    private float highlightOriAlpha;
    private Tween? sequence, highlightFade;

    /// <summary>One without a highlight.</summary>
    public static SceneObject Build(string name, int size)
    {
        TutorialArrow arrow = new() { ArrowSpriteObject = Kit.Picture("Sprite", "down_gold", size) };
        arrow.ArrowObject = Kit.Group("Root", arrow.ArrowSpriteObject);
        // Only the inner root is switched on and off, so this component's own object stays active.
        return new(name) { arrow, arrow.ArrowObject };
    }

    public void Show()
    {
        // Without this, a second Show would leave two loops moving the same sprite.
        KillTweener();
        SetShown(true);
        // A killed loop leaves the sprite wherever it was, so it is put back before the next one
        // starts.
        ArrowSpriteObject.LocalPosition = moveOriPos;
        Tween down = Tween.Move(ArrowSpriteObject, moveOriPos - Vector3.UnitY * MoveDistance, MoveDownDuration, Clock.Real);
        Tween up = Tween.Move(ArrowSpriteObject, moveOriPos, MoveUpDuration, Clock.Real);
        // One round takes a second with the default durations: down from 0 to .7, then up until 1.
        sequence = Tween.Sequence(ArrowSpriteObject, Clock.Real, (0, down), (MoveDownDuration, up)).Repeat(Loops.Restart);
        if (HighlightSprite is null) return;
        HighlightSprite.Alpha = 0;
        highlightFade = Tween.Fade(HighlightSprite, highlightOriAlpha, MoveDownDuration, Clock.Real);
    }

    public void Hide()
    {
        KillTweener();
        SetShown(false);
    }

    public void KillTweener()
    {
        sequence?.Kill();
        highlightFade?.Kill();
    }

    protected override void Created()
    {
        moveOriPos = ArrowSpriteObject.LocalPosition;
        // Read before Show sets the alpha to 0, as this is what the fade returns to.
        highlightOriAlpha = HighlightSprite?.Alpha ?? 0;
        Hide();
    }

    private void SetShown(bool isShown)
    {
        ArrowObject.Active = isShown;
        HighlightObject?.Active = isShown;
    }
}
