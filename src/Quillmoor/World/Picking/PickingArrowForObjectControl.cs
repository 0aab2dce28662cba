namespace Quillmoor;

/// <summary>Points at a thing in the inn that the player is to tap.</summary>
public sealed class PickingArrowForObjectControl(SceneObject target, LevelData? level)
{
    private PickingArrowForObjectPositionControl? indicator;

    /// <param name="posOffset">From the target to the arrow, in the world.</param>
    public void Show(Vector3 posOffset)
    {
        Hide();
        SceneObject picture = MainViewTargetGroupController.Instance!.InnView.Texture.Owner;
        indicator = Templates.Create<PickingArrowForObjectPositionControl>(PickingArrowForObjectPositionControl.Template, picture)!;
        indicator.Init(target, posOffset, level);
    }

    public void Hide()
    {
        if (!indicator.Exists()) return;
        indicator.Hide();
        indicator.Owner.Destroy();
    }
}
