namespace Quillmoor;

/// <summary>The inn, cut open.</summary>
public sealed class InnView : ViewBase
{
    private FrameTask? resting;
    private bool isBlurBlocked, hasBlockedBlurRequest;

    public LevelsSoundManager LevelsSoundManager => GameInstance.Instance.SoundControl.innLevelManager;

    public MainSceneCameraDragHandler DragHandler => MainUiConnector.Instance.CameraDragHandler;

    private static Camera Camera => GameInstance.Instance.CameraManager.InnCamera;

    public override void TurnOnView()
    {
        Camera.Enabled = true;
        DragHandler.SetViewVisible(ScreenType.Inn);
        base.TurnOnView();
    }

    /// <summary>A blur that a window has asked for ends here, or the inn would still show it at the next visit.</summary>
    public override void TurnOffView()
    {
        resting?.Stop();
        Camera.Blur = false;
        Camera.Enabled = false;
        DragHandler.SetViewInvisible(ScreenType.Inn);
        base.TurnOffView();
    }

    public override void TurnOnUI() => MenuPanel.Instance?.SetShowInnMenu(true);

    public override void TurnOffUI() => MenuPanel.Instance?.SetShowInnMenu(false);

    public override void TurnOffAndBlur()
    {
        if (isBlurBlocked)
        {
            hasBlockedBlurRequest = true;
            return;
        }

        DragHandler.StopGliding();
        DragHandler.TurnOffLevelUIsOnly();
        Camera.Blur = true;
        resting?.Stop();
        resting = Run(RestWhenBlurred());
    }

    public override void TurnOnAndDisableBlur()
    {
        resting?.Stop();
        if (isBlurBlocked)
        {
            hasBlockedBlurRequest = false;
            return;
        }

        Camera.Enabled = true;
        DragHandler.SetViewVisible(ScreenType.Inn);
        Camera.Blur = false;
    }

    /// <summary>Shows the live inn under open windows, as a presentation needs it.</summary>
    public void BlockTurnOffAndBlurRequest()
    {
        bool wasBlurred = Camera.Blur;
        TurnOnAndDisableBlur();
        (isBlurBlocked, hasBlockedBlurRequest) = (true, wasBlurred);
    }

    public void ReleaseTurnOffAndBlurBlock()
    {
        isBlurBlocked = false;
        if (hasBlockedBlurRequest) TurnOffAndBlur();
    }

    /// <summary>Behind a window the camera rests, so it draws one more blurred picture into the new texture.</summary>
    public override void SetViewTexture(RenderTexture texture)
    {
        Texture.Texture = Camera.Target = texture;
        if (!Camera.Blur) return;
        TurnOnAndDisableBlur();
        TurnOffAndBlur();
    }

    private static IEnumerator<Wait> RestWhenBlurred()
    {
        yield return Wait.Picture;
        Camera.Enabled = false;
        MainUiConnector.Instance.CameraDragHandler.SetViewInvisible(ScreenType.Inn);
    }
}
