/*
 * Covers what a hero can go through in the training room: reinforcement, evolution, skill
 * enhancement at the cost of another hero, and timed training. The first three are answered by a
 * permit with the new state, while training runs between two times.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class TrainingRoomReinforceRequestInfo
{
    public long HeroId;
    public int NewReinforceLevel;
    public Dictionary<int, int> Materials;
}

public class TrainingRoomReinforcePermitInfo { public int Level; }
public class TrainingRoomEvolutionRequestInfo { public long HeroId; }

/// <summary><see cref="MiscItemInventory"/> replaces the whole material inventory.</summary>
public class TrainingRoomEvolutionPermitInfo
{
    public HeroInfo Hero;
    public List<ItemInfo> MiscItemInventory;
}

public class TrainingRoomSkillEnhanceRequestInfo
{
    public long HeroId;
    public long ConsumedHeroId;
}

public class TrainingRoomSkillEnhancePermitInfo
{
    public SkillInfo SkillInfo;
    public int Cost;
}

public class TrainingRoomStartTrainingRequestInfo
{
    /// <summary>
    /// Comes back as ScareCrowIndex in HeroTrainingInfo.
    /// </summary>
    public int SacreCrowIndex;
    public long HeroId;
}

public class HeroTrainingInfo
{
    public int ScareCrowIndex;
    public long TraineeId;
    public int TrainingRoomLevel;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
    public int UsedGold;
    public int UsedStamina;
}

/// <summary>
/// Names the hero and no scarecrow, which works as long as a hero is in one training at a time.
/// </summary>
public class TrainingRoomCancelTrainingRequestInfo { public long HeroId; }

public class TrainingRoomCompleteTrainingRequestInfo
{
    public long HeroId;
    public int GemCost;
}
