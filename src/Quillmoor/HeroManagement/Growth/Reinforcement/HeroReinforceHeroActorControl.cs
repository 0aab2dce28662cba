/*
 * Adds sitting and eating to the body control of a growth scene. SitHero attaches the body to the
 * chair and freezes it, StartEating runs the loop that repeats the eating clip, and StopEat undoes
 * both. The stored parent doubles as the sign that the hero is seated.
 */
namespace Quillmoor;

/// <summary>The hero at the table.</summary>
public sealed class HeroReinforceHeroActorControl(HeroData oriHero) : GrowthHeroActorControl(oriHero)
{
    private const float TopSpeed = 10;

    private readonly CakePropControl cakeControl = new();
    private SceneObject? origianlParentOfHero;
    private FrameTask? eating;

    private static string EatingClip => HeroAnimationType.DRINKING_01.ClipName();

    /// <summary>The body holds the seated pose, and goes wherever the chair goes.</summary>
    public IEnumerator<Wait> SitHero(LevelData room, SceneObject chair)
    {
        room.AddActor(Body, ActorFoeType.Friend, chair.Position, chair.Angles, isEventHero: true);
        // Read after the room has taken the actor in, since this is the parent to which StopEat
        // returns it.
        origianlParentOfHero = Body.Owner.Parent;
        HeroProcedure.RevealHero(Body, chair.Position);
        Body.Owner.SetParent(chair, Keep.World);
        Hero.SuspendTactics();
        Body.actionControl.PlayAnimation(HeroAnimationType.SITLOOP_01.ClipName());
        // One frame lets the seated pose take effect before the animation is frozen.
        yield return Wait.Frame;
        Body.actionControl.PauseAllAnimation();
    }

    public void StartEating() => eating = Game.ActorController.Run(EatCake());

    /// <param name="progress">Of the meal, from 0 to 1.</param>
    public void ChangeAnimationSpeed(float progress) => Body.SetAnimSpeed(MathF.Min(progress * TopSpeed + 1, TopSpeed));

    /// <summary>
    /// May run twice, at the end of the meal and again on release; the second time there is no
    /// stored parent and the body is left alone.
    /// </summary>
    public void StopEat()
    {
        eating?.Stop();
        cakeControl.RemoveCake();
        if (!Hero.Actor.Exists() || origianlParentOfHero is null) return;

        Body.Owner.SetParent(origianlParentOfHero, Keep.World);
        origianlParentOfHero = null;
        Body.actionControl.ResumeAllAnimation();
        Body.SetAnimSpeed(1);
    }

    protected override void OnReleased() => StopEat();

    private IEnumerator<Wait> EatCake()
    {
        Body.actionControl.ResumeAllAnimation();
        cakeControl.CreateCake(Body);
        while (Hero.Actor.Exists())
        {
            if (!Body.actionControl.IsPlaying(EatingClip)) Body.actionControl.PlayAnimation(EatingClip);
            yield return Wait.Frame;
        }
    }
}
