/*
 * Takes a player through the daily dungeon, from entry to reward. Enter checks the weekday and the
 * number of clears, then opens a run; Return closes it and, after a victory, pays out and counts
 * the clear. Reset sells a new set of clears for gems. The account holds the count, the time of
 * the last clear and the mark of the refill, and CatchUp must have cleared those of an earlier day
 * before the operations can rely on them.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>The daily dungeon: the stages of the weekday, a few clears a day, and one paid refill of those.</summary>
internal sealed class WeeklyDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.WeeklyDungeon;

    public override void CatchUp(Player player)
    {
        AccountInfo account = player.Account;
        // The day of the last clear decides for both fields. Reset leaves that time alone, so the
        // mark of a refill lasts as long as the day of the clear before it.
        if (Clock.IsToday(account.WeeklyDungeonClearedTime)) return;
        account.WeeklyDungeonClearedCount = 0;
        account.WeeklyDungeonListRefreshed = false;
    }

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        if (run.Type == Mode) info.Type = RetryDungeonType.WeeklyDungeon;
    }

    [Operation("/weeklydungeon/enter")]
    public WeeklyDungeonEnterPermitInfo Enter(Player player, WeeklyDungeonEnterInfo request)
    {
        AccountInfo account = player.Account;
        // The weekday is that of UTC. A stage that exists but belongs to another day is not found
        // here, and so is refused.
        WeeklyDungeonStageSpec stage = Require.Present(
            Tables.WeeklyStages.StagesOf(Clock.Now.ToUniversalTime().DayOfWeek).Find(row => row.UniqueName == request.TargetStageSpec),
            ServerFailureType.WeeklyDungeon_InvalidDay);
        // Compares clears, not entries, as entering leaves the count alone. With a limit of 3,
        // counts 0 to 2 may enter.
        Require.That(account.WeeklyDungeonClearedCount < Tables.Constants.MaxDailyDungeonClearCount,
            ServerFailureType.WeeklyDungeon_ReachedMaxEntranceCount);

        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stage.RequireActingpower, request.HelpItemUniqueIndex);
        account.RecentlyEnteredWeeklyDungeon = stage.UniqueName;
        Progress.Report(player, QuestSpec.MissionTypes.DailyDungeonPlayCount);
        return new() { PartyID = run.Id };
    }

    [Operation("/weeklydungeon/rebirth")]
    public void Rebirth(Player player, WeeklyDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    /// <summary>A clear counts for the day on which it is reported.</summary>
    [Operation("/weeklydungeon/return")]
    public WeeklyDungeonReturnPermitInfo Return(Player player, WeeklyDungeonReturnInfo request)
    {
        AccountInfo account = player.Account;
        Spoils spoils = Spoils.None;
        // With no run or a defeat, the spoils stay empty and no clear is counted; the answer still
        // carries the present count and time.
        if (Runs.Return(player, Mode, request.PartyID) is { } run && !run.IsDefeated())
        {
            // Found by the name kept in the run, not by weekday, so a run begun before midnight
            // still finds its stage.
            WeeklyDungeonStageSpec stage = (WeeklyDungeonStageSpec)Tables.WeeklyStages.FindByName(run.Stage);
            Spoils drawn = new(stage.RewardGold, stage.PlayerExpReward, stage.HeroExpReward, Rewards.Drop(stage.DropSetId));
            // The client is told what Reward returns, which need not be what was drawn.
            spoils = Runs.Reward(player, run, drawn);
            Runs.ReportClear(player, stage, run.Members);
            account.WeeklyDungeonClearedCount++;
            // Must change along with the count: with an older time, the next CatchUp would set the
            // count back to zero.
            account.WeeklyDungeonClearedTime = Clock.Now;
        }

        return new()
        {
            PartyID = request.PartyID,
            TotalGold = spoils.Gold,
            TotalAccountExp = spoils.AccountExp,
            TotalHeroExp = spoils.HeroExp,
            RewardItems = spoils.Items,
            ClearCount = account.WeeklyDungeonClearedCount,
            ClearedTime = account.WeeklyDungeonClearedTime,
        };
    }

    [Operation("/weeklydungeon/reset")]
    public void Reset(Player player)
    {
        AccountInfo account = player.Account;
        Require.That(!account.WeeklyDungeonListRefreshed, ServerFailureType.WeeklyDungeon_AlreadyRefreshed);
        // Without a clear there is nothing to refill. Both checks stand before the payment, so a
        // refusal costs no gems.
        Require.That(account.WeeklyDungeonClearedCount > 0, ServerFailureType.WeeklyDungeon_InvalidDay);
        Wallet.Pay(player, CostType.Gem, Tables.Constants.DailyDungeonResetGemCost);
        account.WeeklyDungeonClearedCount = 0;
        account.WeeklyDungeonListRefreshed = true;
    }
}
