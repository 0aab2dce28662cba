/*
 * Shows the inn's camera picture and can hold off the blur that windows ask for. While the block
 * is on, requests to blur or unblur only set a flag, and the last one wins. Releasing the block
 * carries out a blur that is still wanted.
 */
namespace Quillmoor;

/// <summary>The inn, cut open.</summary>
public sealed class InnView() : CameraView(ScreenType.Inn)
{
    private bool isBlurBlocked, hasBlockedBlurRequest;

    public LevelsSoundManager LevelsSoundManager => Game.SoundControl.innLevelManager;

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
        base.TurnOffAndBlur();
    }

    public override void TurnOnAndDisableBlur()
    {
        if (isBlurBlocked) hasBlockedBlurRequest = false;
        else base.TurnOnAndDisableBlur();
    }

    /// <summary>Shows the live inn under open windows, as a presentation needs it.</summary>
    public void BlockTurnOffAndBlurRequest()
    {
        if (isBlurBlocked) return;
        // Remembers a blur that is already on, so that the release brings it back.
        hasBlockedBlurRequest = Camera.Blur;
        TurnOnAndDisableBlur();
        // Only set now: an earlier block would turn the call above into a mere change of the flag,
        // and the picture would stay blurred.
        isBlurBlocked = true;
    }

    public void ReleaseTurnOffAndBlurBlock()
    {
        bool wantsBlur = hasBlockedBlurRequest;
        // Cleared before the call below, which would otherwise only note the request again.
        isBlurBlocked = hasBlockedBlurRequest = false;
        if (wantsBlur) TurnOffAndBlur();
    }
}
