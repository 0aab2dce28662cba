namespace Quillmoor;

/// <summary>Marks the menu item of a facility from the end of one of its jobs until the last finished one has been collected.</summary>
public static class MenuItemNewIconControlProcedure
{
    private static PlayerData Player => Game.PlayerData;

    private static FinishedJobMarks Marks => Player.FinishedJobMarks;

    public static void Init()
    {
        UpdateInnOwnerRoom();
        UpdateShop();
        UpdateBedRoom();
        UpdateTrainingRoom();
        UpdateRestaurantRoom();
        UpdateBlacksmithRoom();
        UpdateLobby();
        UpdateGameRoomGuest();
    }

    public static void UpdateInnOwnerRoom()
    {
        foreach (FloorReinforceStatusInfo work in Player.AccountData.FloorReinforceStatus.Values)
            if (Player.LevelManager.IsVaildLevelId(work.LevelID)) Marks.Watch(MenuItemType.Library, work.LevelID, work.EndTime);
    }

    public static void UpdateShop()
    {
        foreach (AlchemyLabor job in Player.AlchemyDataManager.GetAllWorkList())
            Marks.Watch(MenuItemType.AlchemyRoom, job.InstanceID, job.FinishTime);
    }

    public static void UpdateBedRoom()
    {
        foreach (Bed bed in Game.BedManager.GetBedStates())
            if (bed.User is { } hero) Marks.Watch(MenuItemType.Bedroom, hero.InstanceID, bed.FinishTime);
    }

    public static void UpdateTrainingRoom()
    {
        foreach (HeroTrainingInfo job in Player.TrainingDataManager.GetTrainingInfoList())
            Marks.Watch(MenuItemType.TrainingRoom, job.TraineeId, job.FinishTime);
    }

    public static void UpdateRestaurantRoom()
    {
        foreach (RestaurantLabor job in Player.RestaurantDataManager.GetAllWorkList())
            Marks.Watch(MenuItemType.Restaurant, job.InstanceID, job.FinishTime);
    }

    public static void UpdateBlacksmithRoom()
    {
        foreach (BlacksmithLabor job in Player.BlacksmithLaborManager.BlacksmithWorkList)
            Marks.Watch(MenuItemType.Blacksmith, job.InstanceID, job.FinishTime);
    }

    public static void UpdateGameRoomGuest()
    {
        foreach (GameMachine machine in Game.GameMachineManager.GetGameMachinesInFloor())
            if (machine.User is { } hero) Marks.Watch(MenuItemType.GameRoom, hero.InstanceID, machine.FinishTime);
    }

    /// <summary>The mail box is empty until its first answer, which then marks the lobby.</summary>
    public static void UpdateLobby() => Player.MailBox.UpdateNow();

    /// <summary>For all news of the mail box: a friend's request may also lapse.</summary>
    public static void MarkLobby() => Game.GlobalObjects.InnBottomMenu.FollowNewEvent(MenuItemType.Lobby, UIFriendPrepareAccept.HasRequests);

    public static void BoostWork(long instanceID, UTCDateTime newFinishTime) => Marks.Reschedule(instanceID, newFinishTime);

    /// <summary>Call it when the server has ended the job, so that a refusal costs no mark.</summary>
    /// <param name="instanceID">The id of the job; for a floor that of its level, for a bed, a training or a game that of the hero.</param>
    public static void RemoveWork(long instanceID)
    {
        Marks.Forget(instanceID);
        UpdateIconStatus();
    }

    public static void UpdateIconStatus() => Marks.ClearSettled();
}
