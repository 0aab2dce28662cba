/*
 * Turns the star in every frame and brings up the slow-server notice once the indicator has stood
 * for ten real seconds.
 */
namespace Quillmoor;

public sealed partial class UiWindowLoadingIndicator : SceneComponent
{
    internal const string Template = "UI2/Window/WinLoadingIndicator";
    internal const string TitleTemplate = "UI2/Window/WinLoadingIndicatorForTitle";
    private const float Patience = 10;

    public Panel Panel;
    public Label DebugLabel;
    public Widget LoadingIcon;
    public Widget ClickShield;
    public SceneObject Notice;
    /// <summary>
    /// Set once at creation, so requests that join a standing indicator don't start the wait again.
    /// </summary>
    private readonly double slowFrom = GameTime.RealNow + Patience;

    protected override void EachFrame()
    {
        Notice.Active = GameTime.RealNow >= slowFrom;
        DebugLabel.Text = Notice.Active ? TitleTexts.ServerIsSlow : "";
        LoadingIcon.Owner.Turn(Vector3.UnitZ, -3);
    }
}
