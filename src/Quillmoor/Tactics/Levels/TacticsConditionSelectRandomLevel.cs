namespace Quillmoor;

/// <summary>Any other floor of the inn that takes guests; failing that, the one that the body is on.</summary>
public sealed class TacticsConditionSelectRandomLevel : LevelSelectingCondition
{
    protected override LevelData? Select(HeroActor actor)
    {
        if (actor.ContainingLevel is { IsLevelForCombat: true })
        {
            LoggerQM.Error("Failed to SelectRandomLevel : actor-{0} is in dungeon", actor.instanceID);
            return null;
        }

        List<LevelData> others = Levels.GetLevelsThatCanBeEnteredFromInventory();
        if (actor.ContainingLevel is { } here) others.Remove(here);
        return others.Count > 0 ? others[RandomIndex(others)] : actor.ContainingLevel;
    }
}
