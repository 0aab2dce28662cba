/*
 * Owns the one gauge of an actor, from taking it out of the shared pool to giving it back.
 * CreateHPGauge picks the template by side, stores the gauge and initializes it. Show, Hide and
 * Clear do nothing while there is none.
 */
namespace Quillmoor;

/// <summary>The health gauge over one body.</summary>
public sealed class HPGaugeManager(Actor actor) : HeadEventItemManagerBase(actor)
{
    public HPGauge? HPGauge => RepresentativeEvent as HPGauge;

    private static TemplatePool Pool => HeadEventManager.Instance.GaugePool;

    /// <summary>In place of the one that the body had.</summary>
    public void CreateHPGauge()
    {
        Clear();
        // An actor that is no hero, or has no hero data yet, gets the enemy's gauge.
        HeroData? friend = TargetActor is HeroActor { HeroData: { FoeType: ActorFoeType.Friend } hero } ? hero : null;
        string template = friend is null ? ClientConstants.PrefabLocationHeadEventHPGaugeEnemy : ClientConstants.PrefabLocationHeadEventHPGaugeFriend;
        HPGauge gauge = Pool.Take<HPGauge>(template, MainViewTargetGroupController.Instance!.GetView(Screen).Floating);
        // Set at each taking, since a pooled gauge may still carry another class's icon.
        if (friend is not null) gauge.SetClassIcon(friend.HeroSpec);
        RepresentativeEvent = gauge;
        gauge.Initialize(TargetActor, Screen, HeadEventType.HPGauge);
    }

    public bool IsTheSameHPGauge(HPGauge gauge) => gauge == HPGauge;

    public override bool CanBeShown() => TargetActor.Exists() && TargetActor.CombatHeadEvent.CurrentShowingType != HeadEventType.Disabled;

    public override void Clear()
    {
        if (HPGauge is not { } gauge) return;
        // Forgotten before the release, so that a second Clear returns early and the pool does not
        // get the same gauge twice.
        RepresentativeEvent = null;
        if (GameInstance.Exists) Pool.Release(gauge);
    }

    public override void Show() => HPGauge?.Show();

    public override void Hide() => HPGauge?.Hide();
}
