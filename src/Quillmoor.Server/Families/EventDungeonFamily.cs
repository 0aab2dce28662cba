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
        EventDungeonStageSpec stage = Require.Present(
            Tables.EventStages.StagesAt(Tables.Calendar.EventsAt(Clock.Now), Clock.Now).Find(row => row.UniqueName == request.TargetStageSpec),
            ServerFailureType.EventDungeon_InvalidStage);
        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stage.RequireActingpower, request.HelpItemUniqueIndex);
        player.Account.RecentlyEnteredEventDungeon = stage.UniqueName;
        RememberScenes(player, stage);
        return new() { PartyID = run.Id };
    }

    [Operation("/eventdungeon/rebirth")]
    public void Rebirth(Player player, EventDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    [Operation("/eventdungeon/return")]
    public EventDungeonReturnPermitInfo Return(Player player, EventDungeonReturnInfo request)
    {
        Spoils spoils = Spoils.None;
        if (Runs.Return(player, Mode, request.PartyID) is { } run && !run.IsDefeated())
        {
            EventDungeonStageSpec stage = (EventDungeonStageSpec)Tables.EventStages.FindByName(run.Stage);
            Spoils drawn = new(stage.RewardGold, stage.PlayerExpReward, stage.HeroExpReward, Rewards.Drop(stage.DropSetId));
            spoils = Runs.Reward(player, run, drawn);
            Runs.ReportClear(player, stage, run.Members);
            player.Account.EventDungeonClearedTime = Clock.Now;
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

    /// <summary>A visitor's scenes come with the first run, and nobody reports them.</summary>
    private static void RememberScenes(Player player, EventDungeonStageSpec stage)
    {
        List<string> cleared = player.Account.ClearedTutorialNames;
        string[] scenes = [CommonCalculator.CollaborationInnTutorialName(stage), CommonCalculator.CollaborationDungeonTutorialName(stage)];
        cleared.AddRange(scenes.Except(cleared));
    }
}
