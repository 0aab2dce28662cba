/*
 * Keeps the state of the first-day present and hands it out. Init copies the account's data and,
 * if a present is possible, has the icon made once the inn is ready. A click leads to
 * TryGetReward, which sends the request only when the time is up; OnRewarded then clears the flag
 * and removes the icon.
 */
namespace Quillmoor;

/// <summary>The present for coming back a day after the first visit. It waits as an icon beside the inn.</summary>
public sealed class D1RetentionReward
{
    private bool d1RetentionRewardPossible;

    public UTCDateTime D1RetentionRewardEventBeginTime { get; private set; }

    public string RewardHeroName { get; private set; } = "";

    public int RewardItemIndex { get; private set; }

    /// <summary>
    /// An empty hero name means that the present is the item at RewardItemIndex.
    /// </summary>
    public bool IsRewardItem => string.IsNullOrEmpty(RewardHeroName);

    /// <summary>
    /// Falls below zero once the moment has passed, which still counts as ready.
    /// </summary>
    public TimeSpan RemainTime => CommonCalculator.D1RetentionRewardTime(D1RetentionRewardEventBeginTime) - TimeManager.Now;

    public bool IsReadyForReward => d1RetentionRewardPossible && RemainTime <= TimeSpan.Zero;

    private static InnMenu? Menu => MenuPanel.Instance?.InnMenuController;

    public void Init(AccountInfo info)
    {
        D1RetentionRewardEventBeginTime = info.D1RetentionRewardEventBeginTime;
        d1RetentionRewardPossible = info.D1RetentionRewardPossible;
        RewardHeroName = info.D1RetentionRewardHeroName;
        RewardItemIndex = info.D1RetentionRewardItemIndex;
        if (d1RetentionRewardPossible) GameInitializer.WhenInnIsReady(SetRewardInfoIcon);
    }

    public static void SetRewardInfoIcon() => Menu?.CreateD1RetentionRewardIcon();

    public void TryGetReward()
    {
        if (IsReadyForReward) GetReward();
        else UiWinSimpleNotification.CreateA1(ConstString.UI_D1RetentionRewardNotYet);
    }

    public void GetReward() => Game.Network.D1RetentionReward.GetReward(OnRewarded);

    public void OnRewarded()
    {
        d1RetentionRewardPossible = false;
        Menu?.DestroyD1RetentionRewardIcon();
        UiWinSimpleNotification.CreateA1(ConstString.UI_D1RetentionRewarded);
    }
}
