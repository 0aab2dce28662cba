namespace Orvane.Base.Common.Rules;

/// <summary>What the level of the game room does for its machines, and which heroes they favour.</summary>
public static class GameMachineRules
{
    private const int PlusPercentApplyLevel = 6, FirstPlusPercent = 5, LastWholeStepLevel = 12, ExtraWholeStepLevel = 31;

    /// <summary>The game room has no works of its own: it is raised to the level of the owner's room whenever that is reinforced.</summary>
    public static bool RoomRisesWith(LevelType floor) => floor == LevelType.InnOwnerRoom;

    public static int LevelWhenBuilt(LevelType floor, int ownerRoomLevel) => floor == LevelType.GameRoom ? ownerRoomLevel : 1;

    public static int MachineCount(int roomLevel) => Math.Min(roomLevel, SharedConstants.GameMachineMaxCount);

    /// <summary>What is added to every reward.</summary>
    public static float PlusPercent(int roomLevel)
    {
        if (roomLevel < PlusPercentApplyLevel) return 0;
        float percent = FirstPlusPercent;
        for (int level = PlusPercentApplyLevel + 1; level <= roomLevel; level++)
            percent += level is <= LastWholeStepLevel or ExtraWholeStepLevel ? 1 : .5f;
        return percent;
    }

    /// <summary>Without the bonus for a recommended hero. In single precision, so 100 at 5% is 104.</summary>
    public static int Reward(ArcadeGuestSpec machine, float plusPercent) => machine.RewardMedal + (int)(machine.RewardMedal * (plusPercent * .01f));

    public static bool IsRecommended(HeroSpec hero, ArcadeGuestConditionSpec? condition) => condition?.ConditionType switch
    {
        ConditionType.Personality => hero.Personality == condition.Personality,
        ConditionType.Grade => hero.Grade == condition.HeroGrade,
        ConditionType.Class => hero.HeroClassType == condition.ClassType,
        ConditionType.Gender => hero.GenderType == condition.GenderType,
        _ => false,
    };
}
