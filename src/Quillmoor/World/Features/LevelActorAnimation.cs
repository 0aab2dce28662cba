/*
 * Runs a door or similar part through opening, standing open and closing as one frame task, Play,
 * which Start launches and Cancel breaks off. State tells outsiders how far the run is, and they
 * steer it only through the two request flags, which Play looks at at certain points. A request to
 * open during the closing leads into another round instead of ending the task.
 */
namespace Quillmoor;

/// <summary>A part of the scenery that opens with one clip, stays open, and closes with another.</summary>
public sealed class LevelActorAnimation
{
    private const float PauseBeforeClosingInS = .1f;

    public enum OpenState
    {
        Ready,
        Starting,
        Started,
        Terminating,
    }

    /// <summary>
    /// Both are cleared when a round begins and otherwise kept until Play looks at them: a close
    /// request made during the opening clip takes effect once that clip has ended.
    /// </summary>
    public bool RequestCustomClose, RequestCustomOpen;

    private FrameTask? playing;
    private bool isHeard;

    private LevelActorAnimation(LevelActor owner, string startingClipName, string terminatingClipName)
    {
        Owner = owner;
        StartingClipName = startingClipName;
        TerminatingClipName = terminatingClipName;
    }

    public LevelActor Owner { get; }

    public string StartingClipName { get; }

    public string TerminatingClipName { get; }

    public float StartedDurationInS { get; private init; }

    /// <summary>Stays open until <see cref="RequestCustomClose"/> is set.</summary>
    public bool IsCustomTermination { get; private init; }

    public OpenState State { get; set; }

    private bool IsSeen => Owner.LvData is { Status.IsMainCamVisible: true };

    public static LevelActorAnimation Create(LevelActor owner, string startingClipName, string terminatingClipName, float startedDurationInS = 0) =>
        new(owner, startingClipName, terminatingClipName) { StartedDurationInS = startedDurationInS };

    /// <summary>
    /// With isCustomTermination the duration is not used; without it, the part stays open
    /// practically for ever.
    /// </summary>
    public static LevelActorAnimation Create(LevelActor owner, string startingClipName, string terminatingClipName, bool isCustomTermination) =>
        new(owner, startingClipName, terminatingClipName) { StartedDurationInS = float.MaxValue, IsCustomTermination = isCustomTermination };

    /// <summary>Opens; a run that is still under way ends here, or the two would move the same part.</summary>
    public void Start()
    {
        if (!Owner.Exists()) return;
        playing?.Stop();
        playing = Owner.Run(Play());
    }

    /// <summary>Lets go of the part, wherever it is.</summary>
    public void Cancel()
    {
        // The task goes first, or it would carry on with its next clip after both were stopped.
        playing?.Stop();
        Owner.StopAnimation(StartingClipName);
        Owner.StopAnimation(TerminatingClipName);
        State = OpenState.Ready;
    }

    private IEnumerator<Wait> Play()
    {
        do
        {
            RequestCustomClose = false;
            RequestCustomOpen = false;
            // Asked once a round, so the closing sound is not heard if the opening one was not
            // admitted.
            isHeard = IsSeen && Game.SoundControl.houseSounds.Admit("door", Owner.SoundControl.SoundVolume);
            Move(StartingClipName, TerminatingClipName, Owner.SoundControl.SoundDoorOpen);
            State = OpenState.Starting;
            do yield return Wait.Frame;
            while (Owner.IsPlaying(StartingClipName));

            State = OpenState.Started;
            while (IsCustomTermination && !RequestCustomClose) yield return Wait.Frame;
            // A duration of 0 skips the wait; .5 with steps of .25 waits two frames.
            for (float left = IsCustomTermination ? 0 : StartedDurationInS; left > 0; left -= GameTime.Step) yield return Wait.Frame;

            // Set before the pause, so that somebody who comes during it asks through
            // RequestCustomOpen.
            State = OpenState.Terminating;
            yield return Wait.Seconds(PauseBeforeClosingInS);
            // Jumps to the loop's condition, which is true here, so a new round begins without the
            // closing clip.
            if (RequestCustomOpen) continue;
            Move(TerminatingClipName, StartingClipName, Owner.SoundControl.SoundDoorClose);
            do yield return Wait.Frame;
            while (Owner.IsPlaying(TerminatingClipName) && !RequestCustomOpen);
        }
        while (RequestCustomOpen);

        State = OpenState.Ready;
    }

    private void Move(string clip, string opposite, SoundSourceAndVolume? sound)
    {
        Owner.BlendAnimationInsteadOf(clip, opposite);
        // Looked at again, because the part may have gone out of sight since the round began.
        if (isHeard && IsSeen) sound?.sound?.PlayMusicOneShot();
    }
}
