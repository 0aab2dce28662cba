namespace Quillmoor;

/// <summary>A view whose picture a camera draws. Behind a window that camera draws one blurred picture and rests.</summary>
public abstract class CameraView(ScreenType screen) : ViewBase
{
    /// <summary>Covers the seams to the neighbours while the strip moves. Of any two neighbours, one at least is such a view.</summary>
    public const string StickPanelTemplate = "UI2/StickPanel";

    private FrameTask? resting;

    public MainSceneCameraDragHandler DragHandler => MainUiConnector.Instance.CameraDragHandler;

    /// <summary>Also behind a window.</summary>
    protected bool IsSeen => Camera.Enabled || Camera.Blur;

    protected Camera Camera => Game.CameraManager.GetViewCamera(screen);

    public override void TurnOnView()
    {
        SetLive(true);
        base.TurnOnView();
    }

    /// <summary>A blur that a window has asked for ends here, or the view would still show it at the next visit.</summary>
    public override void TurnOffView()
    {
        EndBlur();
        SetLive(false);
        base.TurnOffView();
    }

    public override void TurnOffAndBlur()
    {
        EndBlur();
        Camera.Blur = true;
        SetFloatingAlpha(0);
        resting = Run(RestWhenBlurred());
    }

    public override void TurnOnAndDisableBlur()
    {
        EndBlur();
        SetLive(true);
    }

    /// <summary>A camera that rests draws one more blurred picture into the new texture.</summary>
    public override void SetViewTexture(RenderTexture texture)
    {
        Texture.Texture = Camera.Target = texture;
        if (Camera.Blur) DrawBlurredAgain();
    }

    /// <summary>For what has changed behind a window.</summary>
    protected void DrawBlurredAgain()
    {
        TurnOnAndDisableBlur();
        TurnOffAndBlur();
    }

    protected override void Created() => Templates.Create(StickPanelTemplate, Owner);

    private void EndBlur()
    {
        resting?.Stop();
        Camera.Blur = false;
        SetFloatingAlpha(1);
    }

    private void SetFloatingAlpha(float alpha) => Floating.Get<Panel>()!.Alpha = alpha;

    private void SetLive(bool isLive)
    {
        Camera.Enabled = isLive;
        if (isLive) DragHandler.SetViewVisible(screen);
        else DragHandler.SetViewInvisible(screen);
    }

    private IEnumerator<Wait> RestWhenBlurred()
    {
        yield return Wait.Picture;
        SetLive(false);
    }
}
