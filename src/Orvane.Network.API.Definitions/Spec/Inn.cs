/*
 * Holds the tables behind running the inn: floor reinforcement, the owner's room, the lobby, the
 * mercenary broker and exploration. The classes only carry values, so costs, limits and conditions
 * are applied by whoever reads them. ExplorationSpec alone needs a second step after the read,
 * which fills its drop sets by collaboration.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of InnManagementSpec_Data.</summary>
public class InnManagementSpec
{
    public int UniqueID;
    public int SortIndex;
    public int PlayerLevelToAppear;
    public int Class;
    public LevelType FloorLevelType;
    public int MaxPeopleCount;
    public int ReinforceGoldCost;
    public int ReinforceTimeSec;
    /// <summary>
    /// Index and amount belong together by the number at their end. This row has no combined list
    /// of them, so a reader has to go through the four pairs by name, and a fifth pair would have
    /// to be added to each such reader.
    /// </summary>
    public int MaterialItemIndex1;
    public int MaterialItemAmount1;
    public int MaterialItemIndex2;
    public int MaterialItemAmount2;
    public int MaterialItemIndex3;
    public int MaterialItemAmount3;
    public int MaterialItemIndex4;
    public int MaterialItemAmount4;
    public string ClassNameId;
    public string NextLevelStrUniqueName;
    public FloorInfoDataType NextLevelStrDataType;
    public string FloorInfoStrUniqueName1;
    public FloorInfoDataType FloorInfoStrDataType1;
    public string FloorInfoStrUniqueName2;
    public FloorInfoDataType FloorInfoStrDataType2;
    public string RewardString;
    public int BuildPoint;
    public int RewardBuildPoint;
}

/// <summary>A row of InnOwnerRoomSpec_Data.</summary>
public class InnOwnerRoomSpec
{
    public int InnOwnerRoomLevel;
    public int FloorReinforceLevelLimit;
}

/// <summary>A row of LobbySpec_Data.</summary>
public class LobbySpec
{
    public int LobbyLevel;
    public int AddFriendsLimit;
}

/// <summary>A row of MercenaryBrokerSpec_Data.</summary>
public class MercenaryBrokerSpec
{
    public int UniqueID;
    public string UITitleName;
    public string UIClientName;
    public string UIClientSpeech;
    public int Frequency;
    public HeroGrade Grade;
    /// <summary>
    /// A condition type gives its value a meaning, so Condition1 goes with ConditionValue1 and
    /// Condition2 with ConditionValue2. The values are floats for every type, including a condition
    /// that counts whole things.
    /// </summary>
    public MercenaryConditionType Condition1;
    public float ConditionValue1;
    public MercenaryConditionType Condition2;
    public float ConditionValue2;
    public int HonorPoint;
    public int Gem;
}

/// <summary>A row of ExplorationSpec_Data.</summary>
public class ExplorationSpec
{
    public int UniqueIndex;
    public string UiNameId;
    public string UiSubNameId;
    public string EnterWindowBackgroundImage;
    public int RunningTimeMin;
    public int GoldCost;
    public int DropSetID;
    public int NormalEventDropSetID;
    /// <summary>
    /// These columns are tied to a collaboration by their names alone. EventDropSetID offers drop
    /// sets by CollaborationType instead, so code that has a collaboration at hand need not pick a
    /// column. That dictionary is null until the second step has run.
    /// </summary>
    public int CollaborationGorvathDropSetID;
    public int CollaborationLindelleDropSetID;
    public int CollaborationSummerDropSetID;
    public int CollaborationHalloweenDropSetID;
    public int ExplorationPoint;
    public int RewardExplorationPoint;
    public float RadomGemRewardRate;
    public int GemRewardMin;
    public int GemRewardMax;

    // Not a column: filled once the table has been read.
    public Dictionary<CollaborationType, int> EventDropSetID;
}

/// <summary>A row of ExplorationSpec_DungeonList.</summary>
public class ExplorationEventFindGuerrillaSpec
{
    public int DungeonEventId;
    public string GuerrillaStageUniqueName;
    public int Frequency;
}
