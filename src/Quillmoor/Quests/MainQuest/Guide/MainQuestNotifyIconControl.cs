/*
 * Translates a mission into the places that lead to it and marks or unmarks them. Showing a
 * mission also remembers it, and ClearAll hides the marks of the remembered one. Since just one
 * mission is remembered, ClearAll has to come before the next mission is shown, as the quest
 * manager's PointTheWay does; otherwise the earlier marks would stay.
 */
using static Quillmoor.MainQuestNotifyIconControlShowMethods;

namespace Quillmoor;

/// <summary>Marks the way to a quest's goal on what is always there: menus, maps and the broker. Windows ask for themselves.</summary>
public sealed class MainQuestNotifyIconControl
{
    /// <summary>Of the mission that was marked last.</summary>
    public PubRareRequestMissionType ShowingMissionType { get; private set; }

    public string ShowingMissionTarget { get; private set; } = "";

    public void TryShowMainQuestNotification(PubActingRequestSpec mission)
    {
        if (mission.NeedNotificationIcon) TrySetMainQuestNotification(mission.MissionType, mission.MissionTarget, show: true);
    }

    public void ClearAll() => TrySetMainQuestNotification(ShowingMissionType, ShowingMissionTarget, show: false);

    public void TrySetMainQuestNotification(PubRareRequestMissionType missionType, string missionTarget, bool show)
    {
        // Hiding leaves the remembered mission alone, so ClearAll can be repeated and hides the
        // same marks again.
        if (show)
        {
            ShowingMissionType = missionType;
            ShowingMissionTarget = missionTarget;
        }

        // Missions that belong to a floor are marked here and have no case in the switch below.
        // Alchemy, for example, becomes the Shop floor and is marked on that floor's menu item.
        if (FloorOf(missionType) is { } floor) SetLevelNoti(LevelTypeProcedure.GetMenuItemType(floor), floor, show);
        switch (missionType)
        {
            case PubRareRequestMissionType.Dungeon:
                SetScenarioDungeonNoti(missionTarget, show);
                break;
            case PubRareRequestMissionType.Exploration:
                SetExplorationDungeonNoti(missionTarget, show);
                break;
            case PubRareRequestMissionType.CashShop:
                SetCashshopNoti(MenuItemType.CashShop, show);
                break;
            case PubRareRequestMissionType.HonorShop:
                SetCashshopNoti(MenuItemType.HonorShop, show);
                break;
            // A hero's return is marked in two places, the hero inventory's menu item and the
            // broker, and both have to be cleared together.
            case PubRareRequestMissionType.ReturnHero:
                SetHeroInventoryNoti(show);
                SetReturnQuestNoti(show);
                break;
            case PubRareRequestMissionType.DailyDungeon:
                SetWeeklyNoti(show);
                break;
            case PubRareRequestMissionType.PVP:
                SetPvpNoti(show);
                break;
        }
    }

    /// <summary>
    /// Null means that the mission has no floor. Reinforcing leads to the owner's room, whichever
    /// floor the mission names.
    /// </summary>
    private static LevelType? FloorOf(PubRareRequestMissionType missionType) => missionType switch
    {
        PubRareRequestMissionType.Alchemy => LevelType.Shop,
        PubRareRequestMissionType.Restaurant => LevelType.Restaurant,
        PubRareRequestMissionType.Bedroom => LevelType.Bedroom,
        PubRareRequestMissionType.FloorReinforce => LevelType.InnOwnerRoom,
        PubRareRequestMissionType.Blacksmith => LevelType.Blacksmith,
        PubRareRequestMissionType.Training => LevelType.TrainingRoom,
        _ => null,
    };
}
