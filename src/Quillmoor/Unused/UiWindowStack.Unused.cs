/*
 * Holds the paths of window templates as string constants of the window stack, with no logic of
 * its own. Each value starts with UI2/Window/ and ends in the template's name. The constants'
 * names follow several patterns, so a path can't be worked out from its constant and has to be
 * read from the value. As these are consts, the compiler copies the value into the code that uses
 * it, and another assembly keeps the old one until it is built again.
 */
namespace Quillmoor;

/// <summary>Where the templates of windows would stand that the game doesn't have.</summary>
public sealed partial class UiWindowStack
{
    // Their windows are there, but nothing opens them.
    public const string WinPrefabPath_DeleteInventoryItems = "UI2/Window/G04.WinPopUpDeleteItems";
    /// <summary>
    /// The folder is spelled LogInTypeSelection, with a capital I, but the constant and the
    /// template have LoginType.
    /// </summary>
    public const string WinPrefabPath_SelectLoginTypeApple = "UI2/Window/LogInTypeSelection/WinSelectLoginType_Apple";
    /// <summary>
    /// JPN is a folder here, while the cash shop paths further down carry it at the end of the
    /// template's name.
    /// </summary>
    public const string WinPrefabPath_CollaborationShop = "UI2/Window/CashShop/JPN/WinCollaborationShop";
    /// <summary>
    /// Some constants repeat the Win of the template after the underscore, as this one does; others
    /// drop it, as PopUpMaterialSelection does for WinPopUpMaterialSelection.
    /// </summary>
    public const string WinPrefabPath_WinPopUpHonorShopResult = "UI2/Window/HonorShop/WinPopUpHonorShopResult";
    public const string WinPrefabPath_MercenaryBroker = "UI2/Window/MercenaryBroker/WinMercenaryBroker";

    /// <summary>
    /// From here on the templates lie directly in UI2/Window, except for the two in Setting/JPN.
    /// </summary>
    public const string WinPrefabPath_Dungeon = "UI2/Window/WinDungeon";
    public const string WinPrefabPath_WinSelectStage = "UI2/Window/WinSelectStage";
    public const string WinPrefabPath_Pvp = "UI2/Window/WinPvp";
    public const string WinPrefabPath_PvpResult = "UI2/Window/WinPvpResult";
    public const string WinPrefabPath_PvpDetailHeroList = "UI2/Window/WinPvpDetailHeroList";
    /// <summary>
    /// PvP has a capital second P in both name and value, unlike the four Pvp paths above; an
    /// ordinary string comparison tells them apart.
    /// </summary>
    public const string WinPrefabPath_PopUpPvPRewardInfo = "UI2/Window/WinPopUpPvPRewardInfo";
    public const string WinPrefabPath_InnCustom = "UI2/Window/WinInnCustom";
    public const string WinPrefabPath_CreateAccount = "UI2/Window/WinCreateAccount";
    /// <summary>
    /// This path and the next are a pair, one with ForTitle at its end. The language setting and
    /// support page paths are paired likewise. The two values of a pair are independent, so a
    /// change to one has to be made to the other by hand.
    /// </summary>
    public const string WinPrefabPath_PopUpB1ForLogout = "UI2/Window/WinPopUpB1ForLogout";
    public const string WinPrefabPath_PopUpB1ForLogoutForTitle = "UI2/Window/WinPopUpB1ForLogoutForTitle";
    public const string WinPrefabPath_GachaMain = "UI2/Window/WinGachaMain";
    /// <summary>
    /// Not to be confused with the ScenarioDungeon paths below, which lead to three other
    /// templates.
    /// </summary>
    public const string WinPrefabPath_StoryDungeonSelection = "UI2/Window/WinStoryDungeonSelection";
    /// <summary>
    /// Candidates is plural here and singular in the next path.
    /// </summary>
    public const string WinPrefabPath_PopUpItemDisassembleCandidatesSelection = "UI2/Window/WinPopUpItemDisassembleCandidatesSelection";
    public const string WinPrefabPath_PopUpItemReinforceOrModifyCandidateSelection = "UI2/Window/WinPopUpItemReinforceOrModifyCandidateSelection";
    public const string WinPrefabPath_PopUpEquipReinforceConfirm = "UI2/Window/WinPopUpEquipReinforceConfirm";
    public const string WinPrefabPath_PopUpEquipReinforce = "UI2/Window/WinPopUpEquipReinforce";
    public const string WinPrefabPath_PopUpMoreDetailModifyOptionInfo = "UI2/Window/WinPopUpMoreDetailModifyOptionInfo";
    public const string WinPrefabPath_PopUpModifyOptionFix = "UI2/Window/WinPopUpModifyOptionFix";
    public const string WinPrefabPath_AdvanceHeroResult = "UI2/Window/WinAdvanceHeroResult";
    public const string WinPrefabPath_TargetAdvanceHero = "UI2/Window/WinTargetAdvanceHero";
    public const string WinPrefabPath_PopUpHeroReinforce = "UI2/Window/WinPopUpHeroReinforce";
    public const string WinPrefabPath_PopUpHeroEvolution = "UI2/Window/WinPopUpHeroEvolution";
    public const string WinPrefabPath_PopUpHeroSkillEnhanceSelectHero = "UI2/Window/WinPopUpHeroSkillEnhanceSelectHero";
    public const string WinPrefabPath_PopUpTargetHeroSelection = "UI2/Window/WinPopUpTargetHeroSelection";
    public const string WinPrefabPath_PopUpMaterialSelection = "UI2/Window/WinPopUpMaterialSelection";
    public const string WinPrefabPath_PopUpEvolutionResult = "UI2/Window/WinPopUpEvolutionResult";
    /// <summary>
    /// PeddlerStore and VisitedPeddlerStore are separate templates, and the buying confirmation is
    /// named after the visited one.
    /// </summary>
    public const string WinPrefabPath_PeddlerStore = "UI2/Window/WinPeddlerStore";
    public const string WinPrefabPath_PopUpDoorToDoorSellingConfirm = "UI2/Window/WinPopUpDoorToDoorSellingConfirm";
    public const string WinPrefabPath_VisitedPeddlerStore = "UI2/Window/WinVisitedPeddlerStore";
    public const string WinPrefabPath_PopUpVisitedPeddlerStoreBuyingConfirm = "UI2/Window/WinPopUpVisitedPeddlerStoreBuyingConfirm";
    public const string WinPrefabPath_PopUpDoorToDoorSellingResult = "UI2/Window/WinPopUpDoorToDoorSellingResult";
    /// <summary>
    /// In these three JPN ends the name; CashShopSpecificHero after them has no such ending.
    /// </summary>
    public const string WinPrefabPath_CashShopJPN = "UI2/Window/WinCashShopJPN";
    public const string WinPrefabPath_CashShopCheckAgeJPN = "UI2/Window/WinCashShopCheckAgeJPN";
    public const string WinPrefabPath_CashShopCheckAgeConfirmJPN = "UI2/Window/WinCashShopCheckAgeConfirmJPN";
    public const string WinPrefabPath_CashShopSpecificHero = "UI2/Window/WinCashShopSpecificHero";
    public const string WinPrefabPath_WinPopUpGachaCostSelect = "UI2/Window/WinPopUpGachaCostSelect";
    public const string WinPrefabPath_ScenarioDungeonWorldMap = "UI2/Window/WinScenarioDungeonWorldMap";
    public const string WinPrefabPath_ScenarioDungeonStageSelection = "UI2/Window/WinScenarioDungeonStageSelection";
    public const string WinPrefabPath_ScenarioDungeonHeroSelection = "UI2/Window/WinScenarioDungeonHeroSelection";
    public const string WinPrefabPath_WinBattleMenu = "UI2/Window/WinBattleMenu";
    public const string WinPrefabPath_WinPopUpWeeklyStageReady = "UI2/Window/WinPopUpWeeklyStageReady";
    /// <summary>
    /// Popup stands at the end and with a small u here, whereas PopUp elsewhere mostly follows Win.
    /// </summary>
    public const string WinPrefabPath_SettingPopup = "UI2/Window/WinSettingPopup";
    public const string WinPrefabPath_LanguageSettingPopup = "UI2/Window/WinLanguageSettingPopup";
    public const string WinPrefabPath_LanguageSettingPopupForTitle = "UI2/Window/WinLanguageSettingPopupForTitle";
    /// <summary>
    /// In the title variant below, ForTitle comes before JPN and not at the very end.
    /// </summary>
    public const string WinPrefabPath_SupportWebPageJPN = "UI2/Window/Setting/JPN/WinSupportWebPageJPN";
    public const string WinPrefabPath_SupportWebPageForTitleJPN = "UI2/Window/Setting/JPN/WinSupportWebPageForTitleJPN";
    /// <summary>
    /// The constant starts with UIWin, but the template only with Win. The same holds for
    /// UIWinPopUpUnequipItem and UIWinPopUpAdsGacha.
    /// </summary>
    public const string WinPrefabPath_UIWinPopUpHeroDetailControl = "UI2/Window/WinPopUpHeroDetailControl";
    public const string WinPrefabPath_UIWinPopUpUnequipItem = "UI2/Window/WinPopUpUnequipItem";
    public const string WinPrefabPath_WinPortal = "UI2/Window/WinPortal";
    public const string WinPrefabPath_PopUpPubCommissionMaterialDetail = "UI2/Window/WinPopUpPubCommissionMaterialDetail";
    /// <summary>
    /// Popup has a small u in this value, while the pub commission path above has PopUp.
    /// </summary>
    public const string WinPrefabPath_WinPopupArenaDungeonPartyInfo = "UI2/Window/WinPopupArenaDungeonPartyInfo";
    public const string WinPrefabPath_WinPopupArenaLeaderboard = "UI2/Window/WinPopupArenaLeaderboard";
    public const string WinPrefabPath_WinPoopupArenaSkillSetting = "UI2/Window/WinPoopupArenaSkillSetting";
    public const string WinPrefabPath_WinPopupInfinitePartySetting = "UI2/Window/WinPopupInfinitePartySetting";
    public const string WinPrefabPath_WinPopupInfiniteShopResult = "UI2/Window/WinPopupInfiniteShopResult";
    /// <summary>
    /// Ends in ListItem, though it lies in the same folder as the windows.
    /// </summary>
    public const string WinPrefabPath_WinAdventDungeonStageSelectionListItem = "UI2/Window/WinAdventDungeonStageSelectionListItem";
    public const string WinPrefabPath_WinPopUpDungeonRebirth = "UI2/Window/WinPopUpDungeonRebirth";
    public const string WinPrefabPath_UIWinPopUpAdsGacha = "UI2/Window/WinPopUpAdsGacha";
}
