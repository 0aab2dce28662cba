namespace Quillmoor;

public partial class LevelActor
{
    /// <summary>A list and no tasks, because floors start their clips whenever scrolling brings them into view.</summary>
    private readonly List<(string Clip, double Due, float Speed)> delayedBlends = [];

    /// <summary>Empty for a level without a flag that swings.</summary>
    protected virtual string AnimationNameForLevelFlagSwing => "";

    protected string IdleClip => field ??= ModelName + ClientConstants.LevelBasicStandAnimationNameSuffix;

    protected ClipPlayer Clips => animationCache.Exists() ? animationCache : animationCache = Owner.GetOrAdd<ClipPlayer>();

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

    public void StopAnimation(string clipName) => Clips.Stop(clipName);

    /// <summary>For two clips that move the same part. Without a fade, or the part would jump to its rest in between.</summary>
    public void BlendAnimationInsteadOf(string clipName, string otherClipName)
    {
        Clips.Stop(otherClipName);
        Clips.Blend(clipName, seconds: 0);
    }

    public void BlendDelayedAnimation(string clipName, float delayInS, float speed)
    {
        delayedBlends.Add((clipName, GameTime.Now + delayInS, speed));
        BlendDueClips();
    }

    /// <summary>Levels with the same clip don't move in step.</summary>
    public void BlendDelayedAnimation(string clipName)
    {
        int milliseconds = (int)(GetClipLengthInS(clipName) * 1000);
        BlendDelayedAnimation(clipName, Game.RandomGenerator.Next(milliseconds) / 2000f, 1);
    }

    public void SwingLevelFlagImmediately()
    {
        string clip = AnimationNameForLevelFlagSwing;
        if (clip.Length == 0) return;
        UiSoundManager.Instance?.PlayClick();
        Clips.Stop(clip);
        BlendAnimation(clip);
    }

    public void SwingLevelFlagRandomlyDelayed()
    {
        if (AnimationNameForLevelFlagSwing.Length > 0) BlendSoon(AnimationNameForLevelFlagSwing, .2f);
    }

    public virtual void PlayIdleAnimation(bool isPlay)
    {
        if (!Clips.Has(IdleClip)) return;
        for (int i = delayedBlends.Count - 1; i >= 0; i--)
            if (delayedBlends[i].Clip == IdleClip) delayedBlends.RemoveAt(i);
        if (isPlay) BlendSoon(IdleClip, .1f);
        else Clips.Stop(IdleClip);
    }

    /// <summary>A slow clip beside the idle one, if the template has it. It goes on from where it is when it is asked for again.</summary>
    protected void PlayLoop(string clip, bool isPlay, float speed)
    {
        if (!Clips.Has(clip)) return;
        Clips.SetLoops(clip, loops: true);
        if (isPlay) BlendDelayedAnimation(clip, 0, speed);
        else Clips.Stop(clip);
    }

    private void BlendSoon(string clip, float latest)
    {
        float delay = Game.GetRandomScale(0, latest);
        BlendDelayedAnimation(clip, delay, Game.GetRandomScale(.7f, 1));
    }

    private void BlendDueClips()
    {
        for (int i = delayedBlends.Count - 1; i >= 0; i--)
        {
            (string clip, double due, float speed) = delayedBlends[i];
            if (due > GameTime.Now) continue;
            delayedBlends.RemoveAt(i);
            BlendAnimation(clip);
            Clips.SetSpeed(clip, speed);
        }
    }
}
