/*
 * Runs the collaboration's stages from entry to reward. Enter accepts only stages open now and
 * hands the party to Runs, whose run ID the client sends back for Rebirth and Return. Return
 * closes the run, and Reward pays for it unless the party was defeated. Both ends of a run also
 * mark a story scene as seen.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>The stages of the collaboration that runs. A run that outlasts it is still paid.</summary>
internal sealed class EventDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.EventDungeon;

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        if (run.Type == Mode) info.Type = RetryDungeonType.EventDungeon;
    }

    [Operation("/eventdungeon/enter")]
    public EventDungeonEnterPermitInfo Enter(Player player, EventDungeonEnterInfo request)
    {
        // Looked up among the stages open at this moment, so a known stage of another
        // collaboration is refused like an unknown one.
        EventDungeonStageSpec stage = Require.Present(
            Tables.EventStages.StagesAt(Tables.Calendar.EventsAt(Clock.Now), Clock.Now).Find(row => row.UniqueName == request.TargetStageSpec),
            ServerFailureType.EventDungeon_InvalidStage);
        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stage.RequireActingpower, request.HelpItemUniqueIndex);
        // Noted after Runs.Enter, so an entry that fails there leaves no trace here.
        player.Account.RecentlyEnteredEventDungeon = stage.UniqueName;
        RememberScene(player, CommonCalculator.CollaborationInnTutorialName(stage));
        return new() { PartyID = run.Id };
    }

    [Operation("/eventdungeon/rebirth")]
    public void Rebirth(Player player, EventDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    [Operation("/eventdungeon/return")]
    public EventDungeonReturnPermitInfo Return(Player player, EventDungeonReturnInfo request)
    {
        Spoils spoils = Spoils.None;
        // Without a run to close, the answer is still a normal one, with empty spoils.
        if (Runs.Return(player, Mode, request.PartyID) is { } run)
        {
            // Found by name and not through the calendar, which is why a run still pays after its
            // event has ended.
            EventDungeonStageSpec stage = (EventDungeonStageSpec)Tables.EventStages.FindByName(run.Stage);
            RememberScene(player, CommonCalculator.CollaborationDungeonTutorialName(stage));
            // A defeat leaves the spoils empty and the cleared time as it was, so the answer then
            // carries the time of an earlier clear.
            if (!run.IsDefeated()) spoils = Reward(player, run, stage);
        }

        return new()
        {
            PartyID = request.PartyID,
            TotalGold = spoils.Gold,
            TotalAccountExp = spoils.AccountExp,
            TotalHeroExp = spoils.HeroExp,
            RewardItems = spoils.Items,
            ClearedTime = player.Account.EventDungeonClearedTime,
        };
    }

    private Spoils Reward(Player player, Run run, EventDungeonStageSpec stage)
    {
        // The stage's fixed amounts and a fresh roll of its drop set. Runs.Reward turns them into
        // the spoils that the client is shown, so use its result and not this draft.
        Spoils drawn = new(stage.RewardGold, stage.PlayerExpReward, stage.HeroExpReward, Rewards.Drop(stage.DropSetId));
        Spoils spoils = Runs.Reward(player, run, drawn);
        Runs.ReportClear(player, stage, run.Members);
        player.Account.EventDungeonClearedTime = Clock.Now;
        return spoils;
    }

    /// <summary>Nobody reports a visitor's scenes: one is over when the party enters, the one in the dungeon when it comes home.</summary>
    private static void RememberScene(Player player, string scene)
    {
        List<string> cleared = player.Account.ClearedTutorialNames;
        // Stages can be entered again and again, so the check keeps each scene in the list only
        // once.
        if (!cleared.Contains(scene)) cleared.Add(scene);
    }
}
