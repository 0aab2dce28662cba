namespace Quillmoor;

/// <summary>
/// Offers to take up the run that the last session left open. Whoever declines twice gives it up.
/// The server must hear of either, since it keeps the run's heroes busy until then.
/// </summary>
public sealed class DungeonRecoverControl
{
    public void AskDungeonRetry() => UiWinSimpleConfirm.CreateB1(ConstString.UI_RetryDungeon, ReloadDungeon, CancelRetry);

    public void CancelRetry() => UiWinSimpleConfirm.CreateB1(ConstString.UI_GiveUpBattle, RemoveRecord, AskDungeonRetry);

    public void RemoveRecord() => Remove(ConstString.UI_RemoveDungeonRecord);

    public void ReloadDungeon() => Game.Network.RetryDungeon.Retry(info =>
    {
        if (!CanBeResumed(info))
        {
            Remove(ConstString.UI_RetryDungeonUnusable);
            return;
        }

        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        Game.GlobalObjects.InnBottomMenu.HideBottomMenu();
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        views.AddViewChangedVolatileCallback(screen => WaitViewChangedThenLoadDungeon(screen, info));
        views.ChangeViewTo(ScreenType.ScenarioDungeon);
    }, WhenRefused);

    /// <summary>The party of an interrupted run, in play again under its old id. Quests count its potion once more.</summary>
    public static PartyData? RebuildParty(RetryDungeonInfo info, PartyType type, StageSpecManager stages)
    {
        ItemGenBaseSpec? potion = ScenarioDungeonRecoverControl.GenItemSpec(info.HelpItemUniqueIndex);
        if (potion is not null) DeedProcedure.Report(new Deed(PubRareRequestMissionType.UsePotion, WorkNames.Dungeon));
        return Game.PlayerData.PartyManager.CreateParty(
            info.PartyID, type, ScenarioDungeonRecoverControl.GenHeroList(info.PartyMembers), stages.FindByName(info.TargetStageSpec),
            dungeonTrackIndex: 0, info.FormID, potion, isInfiniteParty: type == PartyType.InfiniteDungeon);
    }

    /// <summary>Frees the heroes of a run that has no end on the server, and tells the player.</summary>
    public static void Remove(string notice) =>
        Game.Network.RetryDungeon.Remove(() => UiWinSimpleNotification.CreateA1(notice),
            Game.NetworkEnvironment.FailOverInsistingThen(() => UiWinSimpleNotification.CreateA1(ConstString.UI_FailureText)));

    /// <summary>The question can stand open until an arena's season is over, and its fights with it.</summary>
    private static FailoverActions WhenRefused(ServerFailureType failure)
    {
        if (!NetworkEnvironment.IsRefusal(failure)) return Game.NetworkEnvironment.FailOverInsisting(failure);
        if (failure == ServerFailureType.Dungeon_NoRecordToRetry) UiWinSimpleNotification.CreateA1(ConstString.UI_RetryDungeonUnusable);
        else Remove(ConstString.UI_RetryDungeonUnusable);
        return FailoverActions.NONE;
    }

    /// <summary>Without a stage or a hero, entering would wait for ever.</summary>
    private static bool CanBeResumed(RetryDungeonInfo info)
    {
        StageSpecManager? stages = info.Type switch
        {
            RetryDungeonType.ScenarioDungeon => Game.ScenarioDungeonStageSpec,
            RetryDungeonType.WeeklyDungeon => Game.WeeklyDungeonStageSpec,
            RetryDungeonType.GuerrillaDungeon => Game.GuerrillaDungeonStageSpec,
            RetryDungeonType.EventDungeon => Game.EventDungeonStageSpec,
            RetryDungeonType.AdventDungeon => Game.AdventDungeonStageSpec,
            RetryDungeonType.InfiniteDungeon => Game.InfiniteDungeonStageSpec,
            _ => null,
        };
        return stages?.SpecNameMap.ContainsKey(info.TargetStageSpec) != false
            && ScenarioDungeonRecoverControl.GenHeroList(info.PartyMembers).Count > 0;
    }

    private static void WaitViewChangedThenLoadDungeon(ScreenType screenType, RetryDungeonInfo info)
    {
        if (screenType != ScreenType.ScenarioDungeon) return;
        Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
        switch (info.Type)
        {
            case RetryDungeonType.ScenarioDungeon: ScenarioDungeonRecoverControl.ReloadScenarioDungeon(info); break;
            case RetryDungeonType.WeeklyDungeon: WeeklyDungeonRecoverControl.ReloadWeeklyDungeon(info); break;
            case RetryDungeonType.GuerrillaDungeon: GuerrillaDungeonRecoverControl.ReloadGuerrillaDungeon(info); break;
            case RetryDungeonType.EventDungeon: EventDungeonRecoverControl.ReloadEventDungeon(info); break;
            case RetryDungeonType.AdventDungeon: AdventDungeonRecoverControl.ReloadAdventDungeon(info); break;
            case RetryDungeonType.Arena: ArenaRecoverControl.ReloadArena(info, isHonorArena: false); break;
            case RetryDungeonType.HonorArena: ArenaRecoverControl.ReloadArena(info, isHonorArena: true); break;
            case RetryDungeonType.InfiniteDungeon: InfiniteDungeonRecoverControl.ReloadInfiniteDungeon(info); break;
        }
    }
}
