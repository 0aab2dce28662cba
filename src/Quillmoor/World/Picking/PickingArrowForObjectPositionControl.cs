/*
 * Init stores the target, its offset and its level, and places the arrow before showing it, so
 * that it does not appear elsewhere first. From then on LateFrame repeats SetPosition, which lets
 * the arrow follow a target or a view that moves.
 */
namespace Quillmoor;

/// <summary>Keeps an arrow over a thing in the inn, and inside that thing's floor.</summary>
public sealed class PickingArrowForObjectPositionControl : SceneComponent
{
    public const string Template = "UI2/PickingIndicator/PickingArrowForObject";

    private const int ArrowUIHeight = 78, OverBubbles = 500;

    public TutorialArrow TutorialArrow;

    private SceneObject? target;
    private Vector3 posOffset;
    private LevelData? containingLevel;

    public void Init(SceneObject target, Vector3 posOffset, LevelData? level)
    {
        this.target = target;
        this.posOffset = posOffset;
        containingLevel = level;
        SetPosition();
        TutorialArrow.Show();
    }

    public void SetPosition()
    {
        // Once the target is gone, the arrow stays where it last stood until its holder hides it.
        if (!target.Exists()) return;
        Owner.LocalPosition = UiProcedure.WorldToMainRenderTextureRelative(Owner, ScreenType.Inn, target.Position + posOffset);
        // Must come second: the line above overwrites the whole LocalPosition, and would undo the
        // snap.
        UiProcedure.SnapUiToOwnerLevel(Owner, ArrowUIHeight, containingLevel);
    }

    public void Hide() => TutorialArrow.Hide();

    protected override void LateFrame() => SetPosition();

    [Layout(Template)]
    private static SceneObject Layout()
    {
        PickingArrowForObjectPositionControl arrow = new();
        SceneObject pointer = TutorialArrow.Build("Arrow", ArrowUIHeight).Into(out arrow.TutorialArrow).Into(out Sprite picture);
        picture.Depth = OverBubbles;
        return new("PickingArrow") { arrow, pointer };
    }
}
