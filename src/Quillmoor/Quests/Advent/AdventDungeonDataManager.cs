namespace Quillmoor;

/// <summary>Switches the ways into the advent when the phase of the login ends, and forgets progress when the next advent opens.</summary>
public sealed class AdventDungeonDataManager
{
    private static GameInstance Game => GameInstance.Instance;

    private static AdventSpecManager Advents => Game.AdventSpecManager;

    /// <param name="asOf">Up to when the account's record knows of advents.</param>
    public void Init(UTCDateTime asOf)
    {
        UpdateRealTimeEvents();
        AwaitNextAdvent(asOf);
    }

    private static void UpdateRealTimeEvents()
    {
        (UTCDateTime change, AdventStatus after) = Advents.AdventDungeonStatus switch
        {
            AdventStatus.Prepare => (Advents.FinishPrepareTime, AdventStatus.Dungeon),
            AdventStatus.Dungeon => (Advents.FinishDungeonTime, AdventStatus.Invalid),
            _ => (Advents.NextPrepareTime, AdventStatus.Prepare),
        };
        if (change != UTCDateTime.MinValue) Game.RealTimeEventManager.RegisterInstantEvent(change, () => ShowWaysOf(after));
    }

    private static void ShowWaysOf(AdventStatus status)
    {
        MenuPanel.Instance?.InnMenuController.ShowAdventButton(status);
        MainViewTargetGroupController.Instance?.ScenarioDungeonView.WorldMap?.AdventDungeon.Active = status == AdventStatus.Dungeon;
    }

    /// <summary>The server begins anew at the same moment.</summary>
    private static void AwaitNextAdvent(UTCDateTime from)
    {
        if (Advents.NextRun(from) is not { } next) return;
        Game.RealTimeEventManager.RegisterInstantEvent(next.AdventPrepareOpenTime, () =>
        {
            Game.PlayerData.AdventQuestDataManager.Clear();
            Game.StageClearInfoManager.Forget(StageType.Advent);
            Game.PlayerData.AccountData.RemoveAdventPoint((int)Game.PlayerData.AccountData.AdventPoint);
            AwaitNextAdvent(TimeManager.Now);
        });
    }
}
