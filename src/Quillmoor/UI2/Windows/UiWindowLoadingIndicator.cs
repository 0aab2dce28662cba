namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator : SceneComponent
{
    public Panel Panel;
    public Label DebugLabel;
    public Widget LoadingIcon;
    public Widget ClickShield;

    protected override void EachFrame()
    {
        DebugLabel.Text = "";
        LoadingIcon.Owner.Turn(Vector3.UnitZ, -3);
    }
}
