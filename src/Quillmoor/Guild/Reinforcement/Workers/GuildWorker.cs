namespace Quillmoor;

/// <summary>A member's part in a work as it is shown, of a running work or of a finished one.</summary>
/// <param name="Open">Shows the member's heroes.</param>
public sealed record GuildWorker(string Name, AccountMascotInfo? Mascot, float Points, float Speed, int Accelerations, bool IsTop, Action Open)
{
    public static GuildWorker Of(GuildReinforceShortUserInfo user, int mostAccelerations)
    {
        UTCDateTime until = user.CompletedTime < TimeManager.Now ? user.CompletedTime : TimeManager.Now;
        float points = CommonCalculator.CurrentGuildReinforceProgressPerUser(user, until);
        bool isTop = user.AccelerationCount > 0 && user.AccelerationCount == mostAccelerations;
        return new(user.UserName, user.Mascot, points, user.ReinforceSpeed, user.AccelerationCount, isTop, Ask);

        void Ask() => Game.Network.Guild.GetDetailReinforceUserInfo(new() { UserID = user.UserID, FloorType = user.FloorType }, Show);

        // The work may have ended meanwhile.
        static void Show(GuildReinforceDetailUserInfo? detail)
        {
            if (detail is null) MainUiConnector.Instance.WindowStack.RefreshTop();
            else UiWinPopUpGuildReinforceUserInfo.Create(detail, isCompletedWork: false);
        }
    }

    public static GuildWorker Of(GuildReinforceDetailUserInfo user) => new(user.UserName, user.Mascot, user.ReinforcePoint, user.ReinforceSpeed,
        user.AccelerationCount, user.TopAccelerator, () => UiWinPopUpGuildReinforceUserInfo.Create(user, isCompletedWork: true));
}
