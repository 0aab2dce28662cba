/*
 * Runs the campaign's stages from entry to reward. Prepare first brings the account's stage names
 * into line with the tables, so that Enter can rely on the list of unlocked names when it opens a
 * run. Return closes that run and pays its spoils; the first clear of a stage also records it,
 * adds the stage's own item and, at the end of a chapter, leads to the gem mail. The cleared and
 * unlocked names in the account are the state that these steps share.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Families;

/// <summary>The campaign: entering a stage, and what its clear brings and opens.</summary>
internal sealed class ScenarioDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.ScenarioDungeon;

    private ScenarioDungeonStageSpec FirstStage =>
        (ScenarioDungeonStageSpec)Tables.ScenarioStages.FindByIndex(ScenarioDungeonStageSpecManager.FirstIndex);

    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        ScenarioDungeonStageSpecManager stages = Tables.ScenarioStages;
        string limit = account.UnlockedMaxScenarioDungeonStageName;
        // The limit follows from the current quest and whether it has an instance, that is, a
        // nonzero CurrentInstanceID. Without a main quest the first limit applies.
        string due = account.MainQuestInfo is { } story
            ? Tables.MainQuests.StageLimitAt(story.CurrentQuestIndex, story.CurrentInstanceID != 0)
            : SharedConstants.FirstStageLimit;

        // The quests of an older edition may have opened less.
        bool isBehind = !stages.Contains(limit) || stages[limit].StageIndex < stages[due].StageIndex;
        // The limit is only ever raised here; an account that is further than its quest demands
        // keeps what it has.
        if (isBehind) account.UnlockedMaxScenarioDungeonStageName = due;

        // What stands in the place of a lost stage opens by the clears that are left.
        List<string> open = account.UnlockedScenarioDungeonStageNames;
        // The single | matters: both lists must be cleaned, and || would skip the second once the
        // first had lost a name. The limit is already raised when OpenAfter receives the account.
        if (stages.DropLost(account.ClearedScenarioDungeonStageNames) | stages.DropLost(open) | isBehind)
            account.ClearedScenarioDungeonStageNames.ForEach(name => stages.OpenAfter(account, name));
        // Needed for an account without any clears, for which the loop above opens nothing.
        if (!open.Contains(FirstStage.UniqueName)) open.Add(FirstStage.UniqueName);
    }

    [Operation("/scenariodungeon/enter")]
    public ScenarioDungeonEnterPermitInfo Enter(Player player, ScenarioDungeonEnterInfo request)
    {
        AccountInfo account = player.Account;
        // Checked before the table is asked, so a name that the account doesn't hold never reaches
        // the lookup.
        Require.That(account.UnlockedScenarioDungeonStageNames.Contains(request.TargetStageSpec), ServerFailureType.ScenarioDungeon_NotOpenedDungeon);
        ScenarioDungeonStageSpec stage = Tables.ScenarioStages[request.TargetStageSpec];
        // A stage can be unlocked in the account and still be locked by its table row.
        Require.That(!stage.LockedContents, ServerFailureType.ScenarioDungeon_NotOpenedDungeon);

        bool isCleared = account.ClearedScenarioDungeonStageNames.Contains(stage.UniqueName);
        // The price depends on whether the stage was cleared before, and the same number goes back
        // to the client as UsedAP.
        int stamina = ScenarioDungeonStageSpecManager.StaminaToEnter(stage, request.IsInTutorial, isCleared);
        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stamina, request.HelpItemUniqueIndex);
        Runs.RememberEntered(player, stage);
        Progress.Report(player, QuestSpec.MissionTypes.ScenarioDungeonPlayCount);
        return new() { PartyID = run.Id, UsedAP = stamina };
    }

    [Operation("/scenariodungeon/rebirth")]
    public void Rebirth(Player player, ScenarioDungeonRebirthInfo request) => Runs.Rebirth(player, Mode, request.PartyID, request.UseGem);

    [Operation("/scenariodungeon/return")]
    public ScenarioDungeonReturnPermitInfo Return(Player player, ScenarioDungeonReturnInfo request)
    {
        // Without a matching run the answer is an empty permit under the requested ID, not a
        // failure.
        if (Runs.Return(player, Mode, request.PartyID) is not { } run) return Permit(request.PartyID, [], Spoils.None, found: "");
        // A defeat still names the members, but skips the clear, the spoils and the search.
        if (run.IsDefeated()) return Permit(run.Id, run.Members, Spoils.None, found: "");

        ScenarioDungeonStageSpec stage = Tables.ScenarioStages[run.Stage];
        Runs.ReportClear(player, stage, run.Members);
        Spoils spoils = Runs.SpoilsOf(stage);
        // Has to be asked before the clear is recorded. The extra item joins the spoils before
        // Runs.Reward pays them, so it is granted and shown with the rest.
        if (!player.Account.ClearedScenarioDungeonStageNames.Contains(stage.UniqueName))
        {
            RecordFirstClear(player, stage);
            spoils.Items.AddRange(Rewards.Make(stage.RewardItemId, stage.RewardItemCount));
        }

        return Permit(run.Id, run.Members, Runs.Reward(player, run, spoils), Realm.GuerrillaFinds.Search(player, stage).StageName);
    }

    private static ScenarioDungeonReturnPermitInfo Permit(long partyId, List<long> members, Spoils spoils, string found) => new()
    {
        PartyID = partyId,
        PartyMembers = members,
        TotalGold = spoils.Gold,
        TotalAccountExp = spoils.AccountExp,
        TotalHeroExp = spoils.HeroExp,
        RewardItems = spoils.Items,
        GuerrillaDungeonFound = found,
    };

    private void RecordFirstClear(Player player, ScenarioDungeonStageSpec stage)
    {
        // Comes first because RewardChapter counts from the account's cleared names, and this
        // stage must be among them.
        Tables.ScenarioStages.Clear(player.Account, stage);
        Progress.ReportValue(player, QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex, stage.StageIndex);
        if (Tables.ScenarioStages.IsChapterEnd(stage)) RewardChapter(player, stage.Difficulty);
    }

    /// <summary>No window claims a chapter's mission, so its gems come by mail.</summary>
    private void RewardChapter(Player player, DifficultyType difficulty)
    {
        // Any difficulty other than Easy and Normal counts as hard.
        QuestSpec.MissionTypes kind = difficulty switch
        {
            DifficultyType.Easy => QuestSpec.MissionTypes.ChapterClearEasy,
            DifficultyType.Normal => QuestSpec.MissionTypes.ChapterClearNormal,
            _ => QuestSpec.MissionTypes.ChapterClearHard,
        };
        // A total, not a step: after the third chapter end on Normal this is 3, whatever was
        // cleared on other difficulties.
        int chapters = player.Account.ClearedScenarioDungeonStageNames.Select(name => Tables.ScenarioStages[name])
            .Count(stage => stage.Difficulty == difficulty && Tables.ScenarioStages.IsChapterEnd(stage));
        Progress.ReportValue(player, kind, chapters);
        foreach (QuestSpec mission in Tables.Missions.GetAllChapterClearmissionSpecs())
        {
            // Equality keeps earlier rewards from being paid again: a count of 3 pays missions
            // with ClearValue 3, but not those with 1 or 2.
            if (mission.MissionType != kind || mission.ClearValue != chapters) continue;
            Mail.Send(player, SharedConstants.MailType_ChapterClearGem, Goods.Of(CostType.Gem, mission.RewardAmount(player.Visits.BuildType)));
        }
    }
}
