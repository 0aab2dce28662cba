namespace Quillmoor;

/// <summary>The button over a worker that speeds the work up, and the worker with it.</summary>
public abstract class BoostIndicator : ButtonIndicator
{
    private const float HurriedSpeed = 10, HurrySeconds = 30;

    public HeroActor? OwnerActor { get; set; }

    /// <summary>Sends the requests for the jobs that this worker stands for.</summary>
    protected abstract void BoostWork(HeroActor worker);

    protected override void OnClicked()
    {
        if (OwnerActor.Exists())
        {
            OwnerActor.SetAnimSpeed(HurriedSpeed);
            BoostWork(OwnerActor);
            Game.ActorController.Run(DeactivateBoostWorking(OwnerActor));
        }

        Remove();
    }

    private static IEnumerator<Wait> DeactivateBoostWorking(HeroActor worker)
    {
        yield return Wait.Seconds(HurrySeconds);
        if (worker.Exists()) worker.DeactiveBoostWork();
    }
}
