/*
 * Holds the guild tables as plain rows: experience, attendance rewards, reinforcements and the gem
 * price of accelerating them. GuildLevelSpec carries only Exp, so the row alone does not say which
 * level it belongs to.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of GuildSpec_Data.</summary>
public class GuildLevelSpec { public int Exp; }

/// <summary>A row of GuildSpec_AttendReward.</summary>
public class GuildAttendSpec
{
    /// <summary>
    /// Level and number of members checked in are separate fields, so one guild level can have
    /// several rows.
    /// </summary>
    public int GuildLevel;
    public int AttendCheckedMembers;
    public int StaminaAmount;
}

/// <summary>A row of GuildReinforceSpec_Data.</summary>
public class GuildReinforceSpec
{
    public int UniqueID;
    public int SortIndex;
    public int Class;
    public GuildFloorType GuildFloorType;
    public int ReinforceGuildPointCost;
    public int ReinforceCompletePoint;
    public int RewardBuildPoint;
    public string IconSpriteName;
    public int ReinforceValue;
    public string ReinforceDescriptionID;
    public string ReinforceStringFormatID;
}

/// <summary>A row of GuildReinforceSpec_Acceleration.</summary>
public class GuildReinforceAccelerateSpec
{
    public int Count;
    public int GemCost;
    public int AcceleratePoint;
}
