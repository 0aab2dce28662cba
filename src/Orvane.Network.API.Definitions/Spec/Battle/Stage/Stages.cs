/*
 * Defines the stages of the dungeons and the waves of monsters in them. Six row types inherit the
 * shared columns of StageSpec, so code that needs only level, cost or waves can treat them alike.
 * Rewards and difficulty are declared in the derived types, because not every dungeon has them,
 * and reading them takes the concrete type. WaveSpec stands outside this family and is reached
 * through the name of a wave group.
 */
namespace Orvane.Network.API.Definitions.Spec.Battle.Stage;

/// <summary>The columns that the stages of every dungeon share.</summary>
public class StageSpec
{
    public int StageIndex;
    public string UniqueName;
    public string UiStageNameId;
    public int StageLevel;
    public StageType Type;
    public string LevelActorName;
    /// <summary>
    /// Leads to the WaveSpec rows whose WaveGroup has the same text. Renaming a group means
    /// changing both tables.
    /// </summary>
    public string WaveGroupName;
    public int RequireActingpower;
    public float AggroPoint;
}

/// <summary>A row of StageSpec_Scenario.</summary>
public class ScenarioDungeonStageSpec : StageSpec
{
    public int DungeonIndex;
    public string DungeonUiNameId;
    /// <summary>
    /// Declared anew in the scenario, weekly, guerrilla and event rows, since advent and infinite
    /// stages have none; a plain StageSpec can't tell it.
    /// </summary>
    public DifficultyType Difficulty;
    public int RewardReinforceValue;
    public int RewardMin;
    public int RewardMax;
    public int DropSetId;
    public int EventDropSetId;
    public int RewardItemId;
    public int FirstRewardGemCount;
    public int RewardItemCount;
    public int PlayerExpReward;
    public int HeroExpReward;
    public int RewardGold;
    public int MissionRewardGem;
    /// <summary>
    /// The closing number ties a mission to its conditions: Mission1 goes with Condition_HeroName1
    /// and Condition_Time1, and likewise for 2 and 3.
    /// </summary>
    public MissionType Mission1;
    public string Condition_HeroName1;
    public int Condition_Time1;
    public MissionType Mission2;
    public string Condition_HeroName2;
    public int Condition_Time2;
    public MissionType Mission3;
    public string Condition_HeroName3;
    public int Condition_Time3;
    public float GuerrillaDungeonProb;
    public int GuerrillaDungeonID;
    public bool LockedContents;
}

/// <summary>A row of StageSpec_Weekly.</summary>
public class WeeklyDungeonStageSpec : StageSpec
{
    public string UiTitleNameId;
    public string UiStageDescription;
    public string UiStageMainImage;
    public string UiStageMainIcon;
    public DayOfWeek Week;
    public DifficultyType Difficulty;
    public int DropSetId;
    public int RewardGold;
    public int PlayerExpReward;
    public int HeroExpReward;
}

/// <summary>A row of StageSpec_Guerrilla.</summary>
public class GuerrillaDungeonStageSpec : StageSpec
{
    public string UiStageDescription;
    /// <summary>
    /// The reward column of this row; unlike weekly and event stages it has no drop set and no
    /// experience.
    /// </summary>
    public int RewardGold;
    public DifficultyType Difficulty;
}

/// <summary>A row of StageSpec_Event.</summary>
public class EventDungeonStageSpec : StageSpec
{
    public string UiTitleNameId;
    public string UiStageDescription;
    public DayOfWeek Week;
    public DifficultyType Difficulty;
    public int DropSetId;
    public int RewardGold;
    public int PlayerExpReward;
    public int HeroExpReward;
    public CollaborationType CollaborationType;
    public int EventIndex;
}

/// <summary>A row of AdventSpec_DungeonStage.</summary>
public class AdventDungeonStageSpec : StageSpec
{
    public int GroupID;
    public int DungeonIndex;
    public string DungeonUiNameId;
    public string DungeonEnabledIconName;
    public string DungeonDisabledIconName;
    /// <summary>
    /// A second cost beside the inherited RequireActingpower, so check both before letting a player
    /// in.
    /// </summary>
    public int RequireActingticket;
    public int RewardPoint;
    public int PlayerExpReward;
    public int HeroExpReward;
    public int RewardGold;
}

/// <summary>A row of StageSpec_Mimic.</summary>
public class InfiniteDungeonStageSpec : StageSpec
{
    /// <summary>
    /// This type adds only texts and pictures for display; rewards have no column here.
    /// </summary>
    public string UiTitleNameId;
    public string UiStageDescription;
    public string UiStageMainImage;
    public string UiStageMainIcon;
}

/// <summary>A row of WaveSpec_Data.</summary>
public class WaveSpec
{
    public string WaveGroup;
    public int Index;
    public int WaveTimeSec;
    public int WaveLevel;
    /// <summary>
    /// Nine flat columns set the most monsters that a wave can name. No list gathers them, so code
    /// has to go through them one by one, and a tenth would need a new column here and in the
    /// table.
    /// </summary>
    public string MonsterName1;
    public string MonsterName2;
    public string MonsterName3;
    public string MonsterName4;
    public string MonsterName5;
    public string MonsterName6;
    public string MonsterName7;
    public string MonsterName8;
    public string MonsterName9;
    public int SkipPower;
    public int SkipScore;
}
