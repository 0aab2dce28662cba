/*
 * Carries a test command and one number for it. The sender picks a CommandType and puts the
 * argument, if the command has one, into value. The commands give out heroes, items and currency,
 * open stages, reset quests or set up test states.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class HotkeyForTestInfo
{
    /// <summary>
    /// No command has the number 0, so an instance whose command was never set names none of them.
    /// Both members are fields, which System.Text.Json passes over unless it is told to include
    /// them.
    /// </summary>
    public HotkeyForTestInfo.CommandType command;
    public int value;

    public enum CommandType
    {
        CreateItemMaterial = 1,
        CreateRandomEquipment = 2,
        CreateRandomRune = 3,
        /// <summary>
        /// The number 4 is left out, so these numbers cannot be had by counting; keep them written
        /// out.
        /// </summary>
        GetAllHero = 5,
        LevelUpAllHero = 6,
        LevelMaxAllHero = 7,
        GetRich = 8,
        OpenAllStages = 9,
        AddPartyMaxCount = 10,
        GetGold = 11,
        GetGem = 12,
        GetMedal = 13,
        GetInfiniteStamina = 14,
        ClearScenarioStage = 15,
        GetAllEquipmentItem = 16,
        CreateConsumableItem = 17,
        AccountLevelUp = 18,
        ExtendInventory = 19,
        MainQuestForceComplete = 20,
        QuestReset = 21,
        GetTutorialReward = 22,
        FloorLevelUp = 23,
        FloorLevelUpMax = 24,
        OpenAllExplorationRegions = 25,
        GetAllGrade1NormalHero = 26,
        GetAllGrade5NormalHero = 27,
        GetAllGrade1HonorHero = 28,
        GetAllGrade5HonorHero = 29,
        Add1000HonorPvPAccount = 30,
        SkillLevelUpAllHero = 31,
        /// <summary>
        /// This and the next one are a pair, one switching the custom weekday on and the other off.
        /// </summary>
        UseCustomDayOfWeek = 32,
        NotUseCustomDayOfWeek = 33,
        RemoveSuperGrandSlamRuneRecord = 34,
        GetGuildPoint = 35,
        ReservePush = 36,
        ClearAllEquipmentItem = 37,
        ClearAllMiscItem = 38,
        GetVoiceTestHeroes = 39,
        ResetEventQuest = 40,
        Add2500HonorPvPAccount_TieBreak = 41,
        Add2500PvPAccount_TieBreak = 42,
        Add2500MimicAccount_TieBreak = 43,
        CreateDummyGuild = 44,
        TestDocumentLockWithDelay = 45,
        TestDocumentLockWithoutDelay = 46,
        CreateRandomRelic = 47,
        CreateGameRoom = 48,
    }
}
