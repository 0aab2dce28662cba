/*
 * Hands its actor to HeadEvent and answers the calls for levels, dungeons, clearing and switching
 * with empty bodies, so that they change nothing here.
 */
namespace Quillmoor;

/// <summary>The health gauge and the conditions over a body.</summary>
[Awaits("Combat")]
public sealed class CombatHeadEvent(Actor actor) : HeadEvent(actor)
{
    public void MoveInToLevel() { }

    public void MoveOutFromLevel() { }

    public void MoveInToDungeon() { }

    public void MoveOutFromDungeon() { }

    public void ClearAll() { }

    public override void CheckShowingStatusOfAll() { }

    public override void TurnOnHeadEvent() { }

    public override void TurnOffHeadEvent() { }
}
