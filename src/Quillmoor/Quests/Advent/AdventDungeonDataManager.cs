namespace Quillmoor;

/// <summary>Keeps the ways into the advent in step with its phases, and forgets progress when the next advent opens.</summary>
public sealed class AdventDungeonDataManager
{
    private static AdventSpecManager Advents => Game.AdventSpecManager;

    /// <param name="asOf">Up to when the account's record knows of advents.</param>
    public void Init(UTCDateTime asOf)
    {
        Game.RealTimeEventManager.FollowCalendar(Advents.NextChange, asOf, ChangePhase);
        Game.RealTimeEventManager.FollowCalendar(time => Advents.NextRun(time)?.AdventPrepareOpenTime, asOf, BeginAnew);
    }

    private static void ChangePhase()
    {
        if (Advents.AdventDungeonStatus != AdventStatus.Prepare) Game.PlayerData.AdventQuestDataManager.EndPreparation();
        MenuPanel.Instance?.InnMenuController.ShowAdventButton(Advents.AdventDungeonStatus);
        MainViewTargetGroupController.Instance?.ScenarioDungeonView.WorldMap?.ShowAdvent();
    }

    /// <summary>The server does so at the same moment.</summary>
    private static void BeginAnew()
    {
        Game.PlayerData.AdventQuestDataManager.EndPreparation();
        Game.PlayerData.AdventQuestDataManager.Clear();
        Game.StageClearInfoManager.Forget(StageType.Advent);
        Game.PlayerData.AccountData.RemoveAdventPoint((int)Game.PlayerData.AccountData.AdventPoint);
    }
}
