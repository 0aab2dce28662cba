/*
 * Sends a claim to the server and, once it is accepted, books the reward and shows it. Claim first
 * asks MissionManager; the reply then marks the row as claimed, runs the caller's callback and
 * hands the reward to Receive, which adds it to the player's data and opens the window for its
 * kind. A refusal goes to OnRefused instead, and nothing is booked.
 */
namespace Quillmoor;

/// <summary>Claims the reward of a mission or an achievement, and shows it.</summary>
public static class MissionClaimProcedure
{
    private const string ReviewedAchievement = "ClearedMainQuestIndex_01";
    private const int LoggedGemReward = 3000;

    /// <param name="claimed">Runs before the reward is shown.</param>
    public static void Claim(QuestSpec spec, Action claimed)
    {
        MissionManager missions = Game.PlayerData.MissionManager;
        // A row that is short of its goal or already claimed ends here, without a request and
        // without running the callback.
        if (!missions.CanClaim(spec)) return;
        Game.Network.Quest.Clear(spec.Id, reward =>
        {
            if (reward is null) throw new InvalidOperationException("Wrong Quest Complete Attempt");
            // Has to come before the callback: the mission page refreshes itself there, and reads
            // the claim and the counter that ClearQuest has just changed.
            missions.ClearQuest(spec);
            claimed();
            if (spec is { MissionType: QuestSpec.MissionTypes.ClearedMainQuestIndex, AchieveTitleID: ReviewedAchievement })
                UiWinReviewRequest.CreateReviewPopup();
            Receive(reward, isAchievement: spec.Type == QuestSpec.Types.Achievement);
        }, OnRefused);
    }

    private static FailoverActions OnRefused(ServerFailureType failure)
    {
        // NotEnoughValue gets its own notice and returns NONE; other failures are left to the
        // default failover.
        if (failure != ServerFailureType.NotEnoughValue) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(ConstString.UI_QuestNotEnoughValue);
        return FailoverActions.NONE;
    }

    private static void Receive(QuestRewardInfo reward, bool isAchievement)
    {
        int amount = reward.RewardAmount;
        switch (reward.RewardType)
        {
            case CostType.Gold:
                AccountProcedure.IncreaseGold(amount, needSoundExplicitly: true);
                WinAmountOfGoodsGained.CreateGold(amount);
                break;
            case CostType.Gem:
                AccountProcedure.IncreaseGem(amount);
                if (isAchievement && amount == LoggedGemReward) FirebaseEventLogger.Acquired3KGems();
                WinAmountOfGoodsGained.CreateGem(amount);
                break;
            case CostType.Mileage:
                AccountProcedure.IncreaseMileage(amount);
                WinAmountOfGoodsGained.CreateMileage(ConstString.UI_SellItem_Result, amount, okHandler: null);
                break;
            case CostType.Stamina:
                AccountProcedure.IncreaseStamina(amount);
                WinAmountOfGoodsGained.CreateStamina(ConstString.UI_SellItem_Result, amount, okHandler: null);
                break;
            case CostType.Equipment:
                UiWinPopUpEquipDetail.Create(CashShopHelper.AddItem(reward.RewardItem));
                break;
            // The guarded case must stand above the plain one, which takes the consumables that
            // missions pay.
            case CostType.Consumable when isAchievement:
                UIWinPopUpLuckyShopGoodsGained.Create(CashShopHelper.AddItem(reward.RewardItem));
                break;
            case CostType.Consumable:
                UiWinPopUpConsumableDetail.Create(CashShopHelper.AddItem(reward.RewardItem));
                break;
            case CostType.Hero when isAchievement:
                ReceiveHero(reward.RewardHero);
                break;
        }
    }

    private static void ReceiveHero(HeroInfo info)
    {
        // Hired first, because the chat notice and the result window both need the HeroData that
        // Hire returns.
        HeroData hero = Game.PlayerData.HeroManager.Hire(info);
        if (hero.HeroSpec.Grade >= HeroGrade.Grade5) Game.Chat?.GeneralChannel.NoticeTakedHero(hero.HeroSpec, ClientConstants.LocationAchievement);
        Game.GlobalObjects.GachaPresentationManager
            .StartOpenBook(() => UiWinPopUpCashShopHeroGachaResult.Create([hero], productSpec: null, honorSpec: null));
    }
}
