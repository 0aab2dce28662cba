namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator : SceneComponent
{
    private const float Patience = 10;

    public Panel Panel;
    public Label DebugLabel;
    public Widget LoadingIcon;
    public Widget ClickShield;
    private readonly double slowFrom = GameTime.RealNow + Patience;

    protected override void EachFrame()
    {
        DebugLabel.Text = GameTime.RealNow < slowFrom ? "" : TitleTexts.ServerIsSlow;
        LoadingIcon.Owner.Turn(Vector3.UnitZ, -3);
    }
}
