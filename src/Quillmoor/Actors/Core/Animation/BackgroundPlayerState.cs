namespace Quillmoor;

/// <summary>The clock of a clip on a body that nobody sees, so that whoever waits for the clip's end still gets it.</summary>
public sealed class BackgroundPlayerState
{
    private Clip? clip;
    private float currentTime;

    /// <summary>The clip is here, and the body's own player is off.</summary>
    public bool IsActive { get; private set; }

    public bool IsPlaying { get; private set; }

    public void Play(ClipPlayer animation, string name)
    {
        animation.Enabled = false;
        clip = animation.ClipOf(name);
        currentTime = 0;
        IsActive = true;
        IsPlaying = clip is not null;
    }

    public void Stop() => IsPlaying = false;

    public void Update()
    {
        if (!IsActive || !IsPlaying) return;
        currentTime += GameTime.Step;
        if (currentTime < clip!.Length) return;
        if (clip.Loops) currentTime = 0;
        else IsPlaying = false;
    }

    /// <summary>Hands the clip back, at the time that it has reached.</summary>
    public void MoveToFront(ClipPlayer animation)
    {
        animation.Enabled = true;
        IsActive = false;
        if (!IsPlaying) return;
        animation.Play(clip!.Name);
        animation.SetTime(clip.Name, currentTime);
        IsPlaying = false;
    }
}
