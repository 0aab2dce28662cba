/*
 * Plays a level's animation clips through one ClipPlayer on its owner, fetched on first use and
 * cached. Delayed blends run as a coroutine that counts game time down, blends the clip and then
 * sets its speed. The flag and the idle stand build on this, and do nothing when the level has no
 * flag clip or no stand clip.
 */
namespace Quillmoor;

public partial class LevelActor
{
    /// <summary>Empty for a level without a flag that swings.</summary>
    protected virtual string AnimationNameForLevelFlagSwing => "";

    private ClipPlayer Clips => animationCache.Exists() ? animationCache : animationCache = Owner.GetOrAdd<ClipPlayer>();

    public float GetClipLengthInS(string clipName)
    {
        if (Clips.ClipOf(clipName) is { } clip) return clip.Length;
        LoggerQM.Log("Failed to find Clip : " + clipName);
        return 0;
    }

    public bool IsPlaying(string clipName) => Clips.IsPlaying(clipName);

    /// <summary>Stops the others.</summary>
    public void PlayAnimation(string clipName) => Clips.Play(clipName);

    public void BlendAnimation(string clipName) => Clips.Blend(clipName);

    public void BlendDelayedAnimation(string clipName, float delayInS, float speed) => Run(BlendDelayedAnimationCoroutine(clipName, delayInS, speed));

    /// <summary>Levels with the same clip don't move in step.</summary>
    public void BlendDelayedAnimation(string clipName)
    {
        // The delay stays below half the clip: 2 s give 2000, a draw of up to 1999 divided by 2000
        // gives less than 1 s.
        int milliseconds = (int)(GetClipLengthInS(clipName) * 1000);
        BlendDelayedAnimation(clipName, GameInstance.Instance.RandomGenerator.Next(milliseconds) / 2000f, 1);
    }

    public void SwingLevelFlagImmediately()
    {
        string clip = AnimationNameForLevelFlagSwing;
        if (clip.Length == 0) return;
        Clips.Stop(clip);
        BlendAnimation(clip);
    }

    public void SwingLevelFlagRandomlyDelayed()
    {
        if (AnimationNameForLevelFlagSwing.Length > 0) BlendSoon(AnimationNameForLevelFlagSwing, .2f);
    }

    public virtual void PlayIdleAnimation(bool isPlay)
    {
        string clip = ModelName + "_Basic_Stand_01";
        if (!Clips.Has(clip)) return;
        if (isPlay) BlendSoon(clip, .1f);
        else Clips.Stop(clip);
    }

    /// <summary>
    /// Draws a delay between 0 and latest, in seconds, and a speed between .7 and 1, so that levels
    /// started together drift apart.
    /// </summary>
    private void BlendSoon(string clip, float latest)
    {
        GameInstance game = GameInstance.Instance;
        float delay = game.GetRandomScale(0, latest);
        BlendDelayedAnimation(clip, delay, game.GetRandomScale(.7f, 1));
    }

    private IEnumerator<Wait> BlendDelayedAnimationCoroutine(string clipName, float delayInS, float speed)
    {
        // With a delay of zero or less the loop is skipped, and the clip blends without waiting
        // for a frame.
        for (; delayInS > 0; delayInS -= GameTime.Step) yield return Wait.Frame;
        BlendAnimation(clipName);
        Clips.SetSpeed(clipName, speed);
    }
}
