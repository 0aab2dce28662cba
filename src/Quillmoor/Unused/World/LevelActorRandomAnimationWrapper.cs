/*
 * Start runs Repeat as a coroutine on the animation's owner. Each frame it counts down the rest,
 * plays the animation when the rest is over and draws a new one. Stop only sets a flag, which ends
 * the loop at its next check.
 */
namespace Quillmoor;

/// <summary>Plays an animation again and again, with rests of between half the base time and all of it.</summary>
public sealed class LevelActorRandomAnimationWrapper : LevelActorAnimationController
{
    private readonly LevelActorAnimation anim;
    private readonly float baseElapseInS;
    private bool stopRequested;

    private LevelActorRandomAnimationWrapper(LevelActorAnimation anim, float baseElapseInS)
    {
        this.anim = anim;
        this.baseElapseInS = baseElapseInS;
    }

    public bool IsPlaying { get; private set; }

    public static LevelActorRandomAnimationWrapper Create(LevelActorAnimation anim, float baseElapseInS) => new(anim, baseElapseInS);

    public override LevelActorAnimationController Start()
    {
        // Keeps a second Repeat from running beside the first.
        if (IsPlaying) return this;
        IsPlaying = true;
        stopRequested = false;
        anim.Owner.Run(Repeat());
        return this;
    }

    public override void Stop() => stopRequested = true;

    private IEnumerator<Wait> Repeat()
    {
        float remainInS = DrawRest();
        while (!stopRequested)
        {
            // The rest is counted only while the animation is Ready, so playing time doesn't
            // shorten it.
            if (anim.State == LevelActorAnimation.OpenState.Ready && (remainInS -= GameTime.Step) <= 0)
            {
                anim.Start();
                remainInS = DrawRest();
            }

            yield return Wait.Frame;
        }

        IsPlaying = false;
    }

    /// <summary>
    /// With a base of 10, a draw of .5 gives 7.5 seconds.
    /// </summary>
    private float DrawRest() => baseElapseInS * (1 + Game.RandomGenerator.NextSingle()) / 2;
}
