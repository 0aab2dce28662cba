namespace Quillmoor;

// What the scenes do to the whole screen.
public sealed partial class TutorialManager
{
    public void StartFadeOutUsingFader(float duration, float alpha) { }

    public void StartFadeOutUsingFaderImmediately(float alpha) { }

    public void StopFadeOut() { }

    public void StopFadeOutAfterFrames(int frames) { }

    public void Flash(Color color) { }

    public void ClearFlash() { }

    /// <summary>Three flashes, then all is white. Completes the step.</summary>
    public void RepeatFlashForScene06() { }

    /// <summary>The white goes away. Completes the step.</summary>
    public void RepeatFlashForScene06_RemoveFlash() { }

    /// <summary>The wizard enters the opening fight. Completes the step; the hits on the monsters go on.</summary>
    public void RepeatFlashForRovuvirodAppearance() { }

    public void SetBlackTexture(float duration) { }

    public void ClearBlackTexture(float duration) { }

    /// <summary>A blow to somebody of the event's party. Completes the step.</summary>
    public void GenHitEffectsOnHero() { }

    public void StopGenHitEffectCoroutines() { }
}
