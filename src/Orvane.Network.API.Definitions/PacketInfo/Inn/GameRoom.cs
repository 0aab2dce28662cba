/*
 * Groups three things of the game room: visiting heroes who play and pay gold, the slot machine
 * with its medals, and the game machines that a hero occupies for a time. A machine is named by
 * its index from start to completion.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>A visiting hero sits down to play.</summary>
public class GamerInfo
{
    public long HeroID;
    public long GameRoomID;
    public string Personality;
}

public class GamerAfterPlayInfo
{
    public int UsedGold;
    /// <summary>After this one, nobody pays before the next day.</summary>
    public bool IsLastOfDay;
}

public class GameRoomSlotMachineEnterInfo { public long PossessionMedal; }

public class GameRoomBetRequestInfo
{
    public int BetMedalCount;
    /// <summary>
    /// Nothing here ties BetLineCount to these flags: {true, false, true} selects two lines, and
    /// the sender has to fill in the count itself.
    /// </summary>
    public bool[] SelectLine;
    public int BetLineCount;
    /// <summary>A free spin.</summary>
    public bool NoCharge;
}

public class GameRoomBetResponseInfo
{
    public long UseMedalCount;
    /// <summary>By line; null where it has not won.</summary>
    public ArcadeSlotSpec?[] RewardSpec;
    public long PossessionMedal;
    /// <summary>
    /// Its entries are not nullable as those of RewardSpec are, so a mark is expected in each place
    /// even when no line has won.
    /// </summary>
    public ArcadeSlotSpec[] SelectMarkSpec;
}

public class GameMachineRequestInfo
{
    public int GameMachineIndex;
    public long UsingHeroId;
}

public class UsingGameMachineInfo
{
    public int GameMachineIndex;
    public long UsingHeroId;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
    public bool GameMachineRecommendConditionCheck;
}

public class CancelUsingGameMachineRequestInfo { public int GameMachineIndex; }

public class CompleteUsingGameMachineRequestInfo
{
    public int GameMachineIndex;
    public int GemCost;
    public int RewardMedal;
}

public class GameMachineInitTimeResponseInfo
{
    public UTCDateTime InitTime;
    public List<int> ArcadeGuestConditionSpecIndexList;
}
