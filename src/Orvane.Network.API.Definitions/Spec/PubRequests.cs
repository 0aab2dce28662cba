/*
 * Holds the pub requests and the detail rows that say what a request asks for: items to collect,
 * something to act on, something to play, a quest item or a branch. The columns are read first. A
 * second step then fills the lists and the references from a request to its details, which stay
 * null until then. MainQuestSpec builds on PubRequestSpec and EventQuestSpec on that, so a field
 * added to PubRequestSpec appears in both.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of PubRequestSpec_Data.</summary>
public class PubRequestSpec
{
    public int Id;
    public int QuestGroup;
    public int QuestGroupLine;
    public string UiNameID;
    /// <summary>
    /// Tells which kind of detail applies. The quest item and branch kinds have no id column in
    /// this class; MainQuestSpec and EventQuestSpec add those.
    /// </summary>
    public PubRequestType RequestType;
    public int RequestTypeCollecting;
    public int RequestTypeActing;
    public int RequestTypePlaying;
    public PubRequestAppearType AppearType;
    /// <summary>
    /// Text and not a number, like DisappearLevel, so it has to be parsed before it can be compared
    /// with a level.
    /// </summary>
    public string RequestLevel;
    public string DisappearLevel;
    public int RequestFrequency;
    public int RunningTime;
    public string RequestDescriptionID;
    public string RequestClientDescriptID;
    public string PubRequestCondition;
    public string RequestClientIcon;
    public int QuestGroupLineMax;
    public int DropItemID1;
    public int DropItemCount1;
    public int DropItemID2;
    public int DropItemCount2;
    public int DropItemID3;
    public int DropItemCount3;
    public int DropItemID4;
    public int DropItemCount4;
    public int DropItemID5;
    public int DropItemCount5;
    public int PlayerExp;
    public int DefaultRewardGold;

    // Not columns: filled once the table has been read.
    public List<int> DropItemIDs;
    /// <summary>
    /// An id and its count sit in two separate lists and are tied only by position, so an entry
    /// added to or dropped from one list must be matched in the other.
    /// </summary>
    public List<int> DropItemCounts;
    /// <summary>
    /// This and the next two references are null until the second step, and one that does not fit
    /// the kind of request may stay null, so check RequestType or the reference before use.
    /// </summary>
    public PubCollectingRequestSpec CollectingSpec;
    public PubActingRequestSpec ActingSpec;
    public PubPlayingRequestSpec PlayingSpec;
}

/// <summary>A row of PubRequestSpec_TypeCollecting.</summary>
public class PubCollectingRequestSpec
{
    public int UniqueID;
    public int ItemID_01;
    public int Num_01;
    public int ItemID_02;
    public int Num_02;
    public int ItemID_03;
    public int Num_03;
    public int ItemID_04;
    public int Num_04;
    public int ItemID_05;
    public int Num_05;

    // Not columns: filled once the table has been read.
    public List<int> ItemID;
    public List<int> Number;
}

/// <summary>A row of PubRequestSpec_TypeActing.</summary>
public class PubActingRequestSpec
{
    public int UniqueID;
    public PubRareRequestPlayType PlayType;
    public PubRareRequestMissionType MissionType;
    public string MissionTarget;
    public int ClearConditionNum;
    public bool NeedNotificationIcon;
    public int UsingHeroSetID;

    /// <summary>
    /// With UsingHeroSetID 0 no hero is asked for and the answer is true, even for a null list.
    /// Otherwise one hero of the set is enough: with set 7, heroes of the sets 3 and 7 pass. A null
    /// or empty list then gives false.
    /// </summary>
    public bool CheckUsingHero(IEnumerable<HeroSpec>? heroSpecList) =>
        UsingHeroSetID == 0 || (heroSpecList?.Any(hero => hero.SetID == UsingHeroSetID) ?? false);
}

/// <summary>A row of PubRequestSpec_TypeQuestItem.</summary>
public class PubQuestItemRequestSpec : PubActingRequestSpec
{
    /// <summary>
    /// The class inherits the mission columns and CheckUsingHero, so the hero rule holds for quest
    /// items as well.
    /// </summary>
    public bool IsTutorial;
    public int TargetItemID;
    public int MaterialItemID1;
    public int MaterialItemCount1;
    public int MaterialItemID2;
    public int MaterialItemCount2;
    public int MaterialItemID3;
    public int MaterialItemCount3;
    public int MaterialItemID4;
    public int MaterialItemCount4;
    public int MaterialItemID5;
    public int MaterialItemCount5;

    // Not columns: filled once the table has been read.
    public List<int> QuestItemIDs;
    public List<int> QuestItemCounts;
}

/// <summary>A row of PubRequestSpec_TypePlaying.</summary>
public class PubPlayingRequestSpec
{
    public int UniqueID;
    public PubEmergencyRequestPlayType PlayType;
    public PubEmergencyRequestMissionType MissionType;
    public string TypeTarget;
    public PubEmergencyRequestSpawnType SpawnType;
    public int SpawnTime;
    public string TargetName;
    public float SpawnIntervalMin;
    public float SpawnIntervalMax;
    public int LifeTime;
    public int ClearConditionNum;
    public string QuestBarIcon;
    public string MissionGuideMsg;
}

/// <summary>A row of PubRequestSpec_TypeBranch.</summary>
public class PubQuestBranchSpec
{
    public int UniqueID;
    /// <summary>
    /// Quest id and description share the number at their end. BranchQuestIDs and
    /// BranchQuestDescriptions are null until the second step and must keep the same order, or a
    /// choice would show the text of another quest.
    /// </summary>
    public int BranchQuestId1;
    public string BranchQuestDesc1;
    public int BranchQuestId2;
    public string BranchQuestDesc2;
    public int BranchQuestId3;
    public string BranchQuestDesc3;
    public int BranchQuestId4;
    public string BranchQuestDesc4;
    public int BranchQuestId5;
    public string BranchQuestDesc5;
    public string StoryScriptId;
    public string FaceIcon;

    // Not columns: filled once the table has been read.
    public List<int> BranchQuestIDs;
    public List<string> BranchQuestDescriptions;
}

/// <summary>A row of PubRequestSpec_Enchant.</summary>
public class PubRequestEnchantSpec
{
    public int PubLevel;
    public int RequestGainMax;
    public float AdditionalGoldPercentage;
}
