namespace Orvane.Network.API.Definitions.PacketInfo;

public class HotkeyForTestInfo
{
    public HotkeyForTestInfo.CommandType command;
    public int value;

    public enum CommandType
    {
        CreateItemMaterial = 1, CreateRandomEquipment, CreateRandomRune, GetAllHero = 5, LevelUpAllHero, LevelMaxAllHero, GetRich,
        OpenAllStages, AddPartyMaxCount, GetGold, GetGem, GetMedal, GetInfiniteStamina, ClearScenarioStage, GetAllEquipmentItem,
        CreateConsumableItem, AccountLevelUp, ExtendInventory, MainQuestForceComplete, QuestReset, GetTutorialReward, FloorLevelUp,
        FloorLevelUpMax, OpenAllExplorationRegions, GetAllGrade1NormalHero, GetAllGrade5NormalHero, GetAllGrade1HonorHero,
        GetAllGrade5HonorHero, Add1000HonorPvPAccount, SkillLevelUpAllHero, UseCustomDayOfWeek, NotUseCustomDayOfWeek,
        RemoveSuperGrandSlamRuneRecord, GetGuildPoint, ReservePush, ClearAllEquipmentItem, ClearAllMiscItem, GetVoiceTestHeroes,
        ResetEventQuest, Add2500HonorPvPAccount_TieBreak, Add2500PvPAccount_TieBreak, Add2500MimicAccount_TieBreak, CreateDummyGuild,
        TestDocumentLockWithDelay, TestDocumentLockWithoutDelay, CreateRandomRelic, CreateGameRoom
    }
}

public class InventoryChangedByTestInfo
{
    public Dictionary<long, ItemInfo> EquipmentItemInventory;
    public Dictionary<long, ItemInfo> MiscItemInventory;
    public List<HeroInfo> heroList;
}

public class IncreasedGoldByNoblesseInfo { public int amount; }
