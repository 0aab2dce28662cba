/*
 * Turns taps on a guest into pickups lying on the floor. RollForDrop runs on a tap: it either
 * counts the cooldown down or tries the kinds in turn. The overloads that take a chance check the
 * quota and roll the dice, then hand over to the ones without, which check the visit's flag or the
 * room. All of them end in Drop, which places the prop and sets the flag.
 */
namespace Quillmoor;

// What a guest lets fall for the player to pick up. Each Dump tells whether something fell.
public sealed partial class HeroActor
{
    private const string TrashProp = "Beaker_01", GoldProp = "TouchGold_01", GemProp = "TouchGemme_01";
    private const int HitCountMaxBetweenDumpProp = 10;

    /// <summary>In the present level. All but gold fall once a visit at most.</summary>
    public bool PropDropped, EventPropDropped, GoldPropDropped, GemPropDropped;

    /// <summary>Taps that are still to come before the next one can shake something loose.</summary>
    private int hitCountAftLastDumpProp;

    /// <summary>
    /// False without a level. The comparison rests on the order of the LevelType members, so one
    /// inserted before GameRoom counts as a room too.
    /// </summary>
    private bool IsInRoomOfInn => ContainingLevel is { Spec.Type: <= LevelType.GameRoom };

    public void ResetHitCountAftLastDumpProp() => hitCountAftLastDumpProp = HitCountMaxBetweenDumpProp;

    /// <summary>A request may ask for trash that holds nothing any more.</summary>
    public bool DumpTrash(int percentage) =>
        (Game.DumpPropControl.CanDropTrash() || MainTopPanel.Instance.EmergencyController.NeedsTaps(PubEmergencyRequestMissionType.TouchTrash))
        && Game.RollDice100(percentage)
        && DumpTrash();

    public bool DumpEventItem(int percentage) =>
        CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.ItemCollect, TimeManager.Now)
        && Game.DumpPropControl.CanDropEventItem()
        && Game.RollDice100(percentage)
        && DumpEventItem();

    /// <summary>
    /// The quota is asked before the dice, so a closed quota costs no roll.
    /// </summary>
    public bool DumpGold(int percentage)
    {
        if (!Game.DumpPropControl.CanDropGold() || !Game.RollDice100(percentage)) return false;
        Game.DumpPropControl.AddGoldDropCount();
        return DumpGoldProp();
    }

    /// <param name="chance">In ten thousand.</param>
    public bool DumpGem(int chance)
    {
        // A chance of 50 is therefore half a percent.
        if (!Game.DumpPropControl.CanDropGem() || !Game.RollDice10000(chance)) return false;
        Game.DumpPropControl.AddGemDropCount();
        return DumpGemProp();
    }

    public bool DumpTrash() => !PropDropped && IsInRoomOfInn && Drop(TrashProp, ref PropDropped, static prop => prop.SetClickTrashCollectHandler());

    /// <summary>
    /// Tied to no room, unlike the other kinds; a null name means there is nothing to drop now.
    /// </summary>
    public bool DumpEventItem() =>
        !EventPropDropped
        && InnFindRules.EventPropName(Game.EventInfo, TimeManager.Now) is { } name
        && Drop(name, ref EventPropDropped, static prop => prop.SetClickItemCollectHandler());

    public bool DumpGoldProp() => IsInRoomOfInn && Drop(GoldProp, ref GoldPropDropped, static prop => prop.SetClickGoldPropCollectHandler());

    public bool DumpGemProp() =>
        !GemPropDropped && IsInRoomOfInn && Drop(GemProp, ref GemPropDropped, static prop => prop.SetClickGemPropCollectHandler());

    private void RollForDrop()
    {
        // After a drop the count is 10, so ten taps only lower it and the eleventh rolls again.
        if (hitCountAftLastDumpProp > 0)
        {
            hitCountAftLastDumpProp--;
            return;
        }

        // The chain stops at the first success, so one tap yields one prop at most. If all fail,
        // the count stays at 0 and the next tap rolls too.
        bool hasDropped = DumpTrash(ClientConstants.DropPropPercentOnPicking)
            || DumpEventItem(ClientConstants.DropPropPercentOnPicking)
            || DumpGold(ClientConstants.DropPropPercentOnPickingGold)
            || DumpGem(ClientConstants.DropPropPercentOnPickingGem);
        if (hasDropped) ResetHitCountAftLastDumpProp();
    }

    private bool Drop(string propName, ref bool isDropped, Action<PropActor> makeCollectable)
    {
        if (HotKeyPropDumpMemoryTest.StopDumpFlag || ContainingLevel?.LvRendering?.Owner is not { } scenery) return false;
        if (PropProcedure.GenPropOn(propName, scenery, ContainingLevel) is not { } prop) return false;
        // Set only once the prop exists, so a failed attempt leaves the flag as it was.
        isDropped = true;

        const float AnyAngle = 360;
        PropActorSpec spec = prop.PropActorSpec;
        // A spec of exactly 360 asks for a random tilt: a roll of .25 gives 90 degrees. Other
        // values are used as they stand.
        float tilt = spec.TrashRotationX == AnyAngle ? AnyAngle * Game.RandomGenerator.NextSingle() : spec.TrashRotationX;
        prop.Owner.LocalPosition = scenery.ToLocal(Position) with { Y = spec.TrashHeight / 2 };
        prop.Owner.LocalAngles = new(tilt, 0, 0);
        prop.ChangeState(PropAnimationType.Drop_01);
        prop.SetSelfDestroyTime(ClientConstants.InnTrashDuration);
        prop.EnablePicking();
        makeCollectable(prop);
        return true;
    }
}
