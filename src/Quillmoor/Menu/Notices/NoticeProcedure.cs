namespace Quillmoor;

/// <summary>Which notices hang on the board, and which of their goals the player has reached.</summary>
public static class NoticeProcedure
{
    /// <summary>The text of a notice stands beside its title, under this ending.</summary>
    private const string TextSuffix = "_Text";

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>A party that has come through the caves wins their easiest stages. By then explorers set out as well.</summary>
    private static bool IsReadyForVisits => Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(index: 1);

    private static bool HasGrowthPackage => Account.PackageProductPurchaseTime.ContainsKey(SharedConstants.GrowthPackageCashShopSpecUniqueID);

    /// <summary>Whoever is new reads about the house alone. An event is no news before its place in the game is open.</summary>
    public static List<NoticeSpec> CurrentNotices()
    {
        List<NoticeSpec> all = Game.NoticeSpecManager.GetAllNoticeList();
        return all.FindAll(notice =>
            IsInSeason(notice, all) && IsOpen(notice) && (notice.EventType != LimitedEventType.GrowthPackage || IsGrowing()));
    }

    /// <summary>The event's own name, if it has one.</summary>
    public static string TitleOf(NoticeSpec notice) =>
        CommonCalculator.GetEventName(Game.EventInfo, notice.EventType, Account.AccountLang) is { Length: > 0 } name
            ? name
            : Game.NoticeTitleLang.FindByName(notice.UiTitleNameID);

    public static string TextOf(NoticeSpec notice) => Game.NoticeTitleLang.FindByName(notice.UiTitleNameID + TextSuffix);

    /// <summary>From when to when the event lasts where the player is; empty for what never ends.</summary>
    public static string PeriodOf(NoticeSpec notice)
    {
        if (Game.EventInfo?.TargetEventInfo(notice.EventType) is not { } time || time.EventEndTime == UTCDateTime.MaxValue) return "";
        string begin = DurationUIProcedure.GetMomentLabel(time.EventBeginTime.ToLocalTime());
        string end = DurationUIProcedure.GetMomentLabel(time.EventEndTime.ToLocalTime());
        return string.Format(ConstString.UI_EventPeriodFormat, begin, end);
    }

    public static bool IsReached(EventRewardSpec goal) => goal.EventType switch
    {
        LimitedEventType.HeroMaxLevel => Account.FinishedHeroes.Ids.Count >= goal.ConditionCount,
        LimitedEventType.Invite => FriendProcedure.Friends?.FriendSystemData?.InvitationCodeEnteredCount >= goal.ConditionCount,
        _ => HasGrowthPackage && goal.ConditionType switch
        {
            EventRewardConditionType.PackagePurchased => true,
            EventRewardConditionType.InnLevel => Account.AccountLevel >= goal.ConditionCount,
            EventRewardConditionType.ClearedScenarioDungeonIndex =>
                Game.StageClearInfoManager.IsCleared(Game.ScenarioDungeonStageSpec.FindByIndex(goal.ConditionCount)),
            _ => false,
        },
    };

    /// <summary>Where several notices share an event, the visitor tells them apart.</summary>
    private static bool IsInSeason(NoticeSpec notice, List<NoticeSpec> all) =>
        notice.EventType is LimitedEventType.Invalid or LimitedEventType.GrowthPackage
        || (CommonCalculator.IsEventActivated(Game.EventInfo, notice.EventType, TimeManager.Now)
            && (all.Count(other => other.EventType == notice.EventType) == 1
                || notice.CollaborationType == CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now)));

    private static bool IsOpen(NoticeSpec notice) => notice switch
    {
        { EventType: LimitedEventType.Invalid } => true,
        _ when Account.AccountLevel == 1 => false,
        { Type: NoticeType.Shop } => !ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: false),
        { EventType: LimitedEventType.ItemCollect } => IsReadyForVisits || HasFinds(notice.CollaborationType),
        _ => true,
    };

    /// <summary>Guests drop them from the first day on, and only this page takes them.</summary>
    private static bool HasFinds(CollaborationType visitor) =>
        Game.PlayerData.InventoryData.GetMiscItemTotalCount(Game.CollectEventSpecManager.ItemOf(visitor)) > 0;

    /// <summary>No page of this edition sells the package, so its goals hang there for its owners alone, up to the last.</summary>
    private static bool IsGrowing() => HasGrowthPackage
        && !(HasReachedLast(EventRewardConditionType.InnLevel) && HasReachedLast(EventRewardConditionType.ClearedScenarioDungeonIndex));

    private static bool HasReachedLast(EventRewardConditionType kind) =>
        Game.EventRewardSpecManager.GetEventRewardListWithConditionType(LimitedEventType.GrowthPackage, kind) is [.., { } last] && IsReached(last);
}
