/*
 * Sends the player from a rare quest to the screen or window where it can be done. Follow picks
 * the route by mission type, and each route first checks that the place can be entered. If it
 * can't, a notification gives the reason and the open windows stay as they are; otherwise the
 * window stack is closed before the target opens.
 */
namespace Quillmoor;

/// <summary>Takes the player to the place where an advent's quest is done, or says what stands in the way.</summary>
public static class AdventQuestLinks
{
    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    public static void Follow(AdventRareQuestSpec mission)
    {
        switch (mission.MissionType)
        {
            case AdventRareQuestMissionType.Dungeon: ToStage(Game.ScenarioDungeonStageSpec[mission.MissionTarget]); break;
            // MissionTarget is read by type: a dungeon mission uses it as the key of a stage, an
            // exploration mission as a whole number, and int.Parse throws on anything else.
            case AdventRareQuestMissionType.Exploration: ToSpot(int.Parse(mission.MissionTarget, CultureInfo.InvariantCulture)); break;
            case AdventRareQuestMissionType.Alchemy: ToFloor(LevelType.Shop, ConstString.UI_MainTitle_Alchemy, UiWinAlchemyRoom.Create); break;
            case AdventRareQuestMissionType.Bedroom: ToFloor(LevelType.Bedroom, ConstString.UI_MainTitle_Bedroom, UiWinBedroom.Create); break;
            default: ToFloor(LevelType.Restaurant, ConstString.UI_MainTitle_Restaurant, UiWinRestaurant.Create); break;
        }
    }

    /// <summary>Shows the dungeon screen, and opens something over its map unless a run hides that.</summary>
    public static void OverWorldMap(Action open)
    {
        // The view changes first, since the check below reads the map of the dungeon view. A
        // missing or inactive map means that the callback is dropped without a message.
        Views.ChangeViewTo(ScreenType.ScenarioDungeon);
        if (Views.ScenarioDungeonView.WorldMap?.Owner.Active == true) open();
    }

    private static void ToStage(ScenarioDungeonStageSpec stage)
    {
        if (!Game.StageClearInfoManager.IsOpened(stage))
        {
            UiWinSimpleNotification.CreateA1(StageLocks.ReasonFor(stage));
            return;
        }

        OverWorldMap(() =>
        {
            // Closing waits until the map is known to be active, so that a hidden map leaves the
            // window stack untouched.
            CloseWindows();
            UIWinPopUpDungeonPartySelection.Create(stage);
        });
    }

    private static void ToSpot(int index)
    {
        if (!Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(index))
        {
            UiWinSimpleNotification.CreateA1(ExplorationRegionDataManager.UnlockCondition(index));
        }
        else if (Game.ExplorationManager.FindDungeonPartyInfo(index) is not null)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_InExplorationAreaMsg);
        }
        else
        {
            CloseWindows();
            // Registered before the view changes, so that it is in place when the exploration view
            // arrives and can tap the spot for the player. Without a map there, nothing is tapped.
            Views.AddViewChangedVolatileCallback(_ => Views.ExplorationView.Map?.SpotOf(index).OnSpotClicked());
            Views.ChangeViewTo(ScreenType.Exploration);
        }
    }

    private static void ToFloor(LevelType floor, string title, Func<UiWindow> open)
    {
        // No level found means that the player lacks this floor; the message then names it by its
        // title.
        if (Game.PlayerData.LevelManager.FindLevel(floor) is null)
        {
            UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_NotAvailableInnFloorMsgFormat, title));
            return;
        }

        CloseWindows();
        open();
    }

    private static void CloseWindows() => MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
}
