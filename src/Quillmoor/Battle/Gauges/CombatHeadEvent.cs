/*
 * Ties a body's health gauge to its entering and leaving of a dungeon. Entering makes the gauge
 * before turning visibility on and registering with HeadEventManager; leaving hides and
 * unregisters before the gauge is given up. Both pass the call on to the actor's InnHeadEvent.
 */
namespace Quillmoor;

/// <summary>What floats over a body in a fight: its health gauge.</summary>
public sealed class CombatHeadEvent(Actor actor) : HeadEvent(actor)
{
    public HPGaugeManager HPGaugeManager { get; } = new(actor);

    public void MoveInToLevel() => HeadEventManager.Instance.AddHeadEventToDungeonLevel(this);

    public void MoveOutFromLevel() => HeadEventManager.Instance.RemoveHeadEventFromDungeonLevel(this);

    public void MoveInToDungeon()
    {
        HPGaugeManager.CreateHPGauge();
        SetVisibility(true);
        MoveInToLevel();
        TargetActor.InnHeadEvent.MoveInToDungeon();
    }

    public void MoveOutFromDungeon()
    {
        SetVisibility(false);
        MoveOutFromLevel();
        HPGaugeManager.Clear();
        TargetActor.InnHeadEvent.MoveOutFromDungeon();
    }

    public void ClearAll() => HPGaugeManager.Clear();

    public void ClearEvent(HeadEventType type)
    {
        if (type == HeadEventType.HPGauge) HPGaugeManager.Clear();
    }

    public override void CheckShowingStatusOfAll() => HPGaugeManager.CheckVisibility();

    public override void TurnOnHeadEvent() => CurrentShowingType = HeadEventType.None;

    /// <summary>
    /// Disabled is the one value that makes HPGaugeManager.CanBeShown refuse; None lets it pass
    /// again.
    /// </summary>
    public override void TurnOffHeadEvent() => CurrentShowingType = HeadEventType.Disabled;
}
