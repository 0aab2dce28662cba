/*
 * Tracks the account's level, its experience and the last level-up shown to the player.
 * AddPlayerExp lets PlayerLevelSpec work out the gain and then climbs level by level, raising
 * AccountLevelUp each time; LevelUpEvent, subscribed in InitAccountData, answers with a message, a
 * mailbox update and a mission value. The last shown level is kept in a local file named by
 * UserID, so the id must be set before that file is read or written.
 */
namespace Quillmoor;

public sealed partial class AccountData
{
    private LastShownLevelData lastShownLevel = new();

    public int AccountLevel { get; private set; } = 1;

    /// <summary>Gathered inside the current level.</summary>
    public long AccountExp { get; private set; }

    /// <summary>The last level-up that the player has seen.</summary>
    public int LastShownLevelUp => lastShownLevel.LastShownLevel;

    private string LastShownLevelPath => LocalFile.PathOf(string.Create(CultureInfo.InvariantCulture, $"level_up_{UserID}.dat"));

    private sealed class LastShownLevelData
    {
        public int LastShownLevel = 1;
    }

    /// <summary>Adds experience and climbs as many levels as it reaches.</summary>
    /// <returns>The needs of the levels that were compared, the one that stopped it included.</returns>
    public List<long> AddPlayerExp(int add)
    {
        ExpGain gain = Game.PlayerLevelSpec.AddExp(AccountLevel, AccountExp, add);
        // A gain from level 4 to 6 raises the event for 5 and then for 6, so neither is skipped.
        // AccountExp still holds its old value while these handlers run.
        while (AccountLevel < gain.Level)
        {
            AccountLevel++;
            Game.EventProcedure.AccountLevelUp?.Invoke(AccountLevel);
            Game.PlayerData.MainQuestDataManager.CheckNewMainQuest();
        }

        AccountExp = gain.Exp;
        Game.EventProcedure.AccountExpChanged?.Invoke();
        return gain.Needs;
    }

    /// <summary>
    /// When the read gives null, a fresh record takes its place, with level 1 as the last one
    /// shown.
    /// </summary>
    public void LoadLastShownLevelUpDataFromLocalData() => lastShownLevel = LocalFile.Read<LastShownLevelData>(LastShownLevelPath) ?? new();

    public void UpdateLastShownLevelUp(int level)
    {
        // Throws before anything is changed or written; a level equal to the account's own is
        // accepted.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(level, AccountLevel);
        lastShownLevel.LastShownLevel = level;
        LocalFile.Write(LastShownLevelPath, lastShownLevel);
    }

    /// <summary>
    /// Assigns the level directly, so loading an account at level 30 raises no level-up events.
    /// </summary>
    private void InitLevelAndCurrencies(AccountInfo info)
    {
        AccountLevel = info.level;
        AccountExp = info.exp;
        Stamina = info.stamina;
        StaminaNextSupplyTime = info.stamina_next_supply_time;
        GoldCount = info.gold;
        ChargedGoldCount = info.paidgold;
        GemCount = info.gem;
        ChargedGemCount = info.paidgem;
        Mileage = info.mileage;
        GameRoomMedal = info.gameroommedal;
        InfiniteCoinAmount = info.infiniteCoin;
        AdventPoint = info.adventpoint;
    }

    private static void LevelUpEvent(int newLevel)
    {
        UiSysMsgLevelUp.CreateAndPushMessage(newLevel);
        Game.PlayerData.MailBox.UpdateNow();
        Game.PlayerData.MissionManager.SetMissionValue(QuestSpec.MissionTypes.InnLevel, newLevel);
    }
}
