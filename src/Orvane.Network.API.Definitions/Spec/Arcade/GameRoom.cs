/*
 * Defines the rows of the arcade's slot machine and of the guests who play there, with the
 * conditions that guests are picked by.
 */
namespace Orvane.Network.API.Definitions.Spec.Arcade;

public enum BonusType { Jackpot, Medal, Gold, Stamina, FreeSpin }
public enum ConditionType { Personality, Grade, Class, Gender }

/// <summary>A row of ArcadeSpec_Slot.</summary>
public class ArcadeSlotSpec
{
    public int UniqueIndex;
    public string IconName;
    public int Frequency;
    public int RewardRatio;
    public BonusType BonusType;
    public int BonusAmount;
}

/// <summary>A row of ArcadeSpec_Guest.</summary>
public class ArcadeGuestSpec
{
    public int UniqueIndex;
    public int UnlockLevel;
    public int RunningTime;
    public int RewardMedal;
    public int BonusMedal;
    public int MaxPlayCount;
}

/// <summary>A row of ArcadeSpec_GuestCondition.</summary>
public class ArcadeGuestConditionSpec
{
    public int UniqueIndex;
    /// <summary>
    /// Names one of four kinds, each with a field of its own below: Class goes with ClassType,
    /// Grade with HeroGrade. The other fields still hold their defaults, so read this first.
    /// </summary>
    public ConditionType ConditionType;
    public string Personality;
    public HeroGrade HeroGrade;
    public ClassType ClassType;
    public GenderType GenderType;
    public int Frequency;
}
