namespace Quillmoor;

/// <summary>Plays the clips of a body. A request for a clip that the body lacks changes nothing.</summary>
public class ActorActionControl : SceneComponent
{
    public const float CrossFadeSeconds = .2f, BlendSeconds = .3f;

    /// <summary>Played in real time, a clip begins just after its start, so that the events there stay silent.</summary>
    private const float RealTimeStart = 1e-4f;

    private readonly BackgroundPlayerState backgroundPlayer = new();
    private bool lastAnimationActivation = true;
    private string? playingAnimationByRealTime;
    private int realTimePlaybacks;

    public delegate void OnRealTimeAnimationCompleted(Actor actor);

    public enum PlayRequestType { None, NormalPlay, Blend, CrossFade }

    public ClipPlayer? Animation { get; set; }

    public string DefaultClip { get; set; } = "";

    public string? LastRequestedClip { get; private set; }

    /// <summary>While false, only the clock of a clip goes on.</summary>
    public virtual bool IsActiveAnimatingState => true;

    public bool IsPlayingAny => backgroundPlayer.IsActive ? backgroundPlayer.IsPlaying : Animation is { IsPlayingAny: true };

    public bool IsExist(string name) => Animation is not null && Animation.Has(name);

    public void PlayAnimation(string name) => ProcessRequest(PlayRequestType.NormalPlay, name);

    /// <summary>Over whatever plays, which goes on.</summary>
    public void BlendAnimation(string name) => ProcessRequest(PlayRequestType.Blend, name);

    public void CrossFadeAnimation(string name) => ProcessRequest(PlayRequestType.CrossFade, name);

    /// <summary>Plays the default clip, or stops all.</summary>
    public void PlayAnimation(bool b)
    {
        if (b) PlayAnimation(DefaultClip);
        else StopAnimation();
    }

    /// <summary>The body keeps the pose that it has.</summary>
    public void StopAnimation()
    {
        Animation?.Freeze();
        backgroundPlayer.Stop();
    }

    /// <summary>Unseen, a body answers for its one clock, whichever of its clips is asked about.</summary>
    public bool IsPlaying(string name)
    {
        if (Animation is null) return false;
        if (backgroundPlayer.IsActive) return backgroundPlayer.IsPlaying && Animation.Has(name);
        return name == playingAnimationByRealTime || Animation.IsPlaying(name);
    }

    public void PauseAllAnimation() => Animation?.IsPaused = true;

    public void ResumeAllAnimation() => Animation?.IsPaused = false;

    /// <summary>Plays on while the game's time stands still. The handler is called a frame after the clip has stopped.</summary>
    public void PlayAnimationByRealTime(Actor actor, string clipName, OnRealTimeAnimationCompleted? completeHandler = null, float fadeLength = 0)
    {
        if (IsExist(clipName)) RunPausing(PlayInRealTime(Animation!, actor, clipName, completeHandler, fadeLength));
    }

    protected override void Created() => Animation = Owner.Find<ClipPlayer>(inactive: true);

    protected override void EachFrame()
    {
        if (Animation is null) return;
        bool isActive = IsActiveAnimatingState;
        if (isActive != lastAnimationActivation)
        {
            lastAnimationActivation = isActive;
            if (isActive) backgroundPlayer.MoveToFront(Animation);
            else if (LastRequestedClip is not null) backgroundPlayer.Play(Animation, LastRequestedClip);
        }

        backgroundPlayer.Update();
    }

    private void ProcessRequest(PlayRequestType type, string name)
    {
        if (Animation is not { } player || !player.Has(name)) return;
        LastRequestedClip = name;
        if (!lastAnimationActivation) backgroundPlayer.Play(player, name);
        else if (type == PlayRequestType.Blend) player.Blend(name, weight: 1, BlendSeconds);
        else player.CrossFade(name, type == PlayRequestType.CrossFade ? CrossFadeSeconds : 0);
    }

    private IEnumerator<Wait> PlayInRealTime(ClipPlayer player, Actor actor, string clip, OnRealTimeAnimationCompleted? completed, float fadeLength)
    {
        int playback = ++realTimePlaybacks;
        playingAnimationByRealTime = clip;
        player.Clock = Clock.Real;
        player.CrossFade(clip, fadeLength);
        player.SetTime(clip, RealTimeStart);
        while (player.IsPlaying(clip)) yield return Wait.EndOfFrame;
        yield return Wait.Frame;
        completed?.Invoke(actor);
        if (playback != realTimePlaybacks) yield break;
        playingAnimationByRealTime = null;
        player.Clock = Clock.Game;
    }
}
