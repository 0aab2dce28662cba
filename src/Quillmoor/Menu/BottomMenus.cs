namespace Quillmoor;

/// <summary>The inn and the dungeon screen have a bottom menu each, of which one at most is shown.</summary>
public static class BottomMenus
{
    private static GlobalObjectHolder All => Game.GlobalObjects;

    /// <summary>Brings up the menu of a screen unless it is there. The exploration has none.</summary>
    public static void ShowFor(ScreenType screen)
    {
        if (screen == ScreenType.ScenarioDungeon && !All.DungeonBottomMenu.MenuStatus)
        {
            All.InnBottomMenu.HideBottomMenu();
            All.DungeonBottomMenu.ShowBottomMenu();
        }
        else if (screen == ScreenType.Inn && !All.InnBottomMenu.MenuStatus)
        {
            All.InnBottomMenu.ShowBottomMenu();
            All.DungeonBottomMenu.HideBottomMenu();
        }
        else if (screen == ScreenType.Exploration)
        {
            Hide();
        }
    }

    /// <summary>A finger that goes down elsewhere takes back the buttons that have come out of another one.</summary>
    /// <param name="menu">Them, and the one that they have come out of.</param>
    public static bool IsLeft(SceneObject menu) => Touch.WentDown && Touch.ObjectAt(Touch.Position)?.IsBelow(menu) != true;

    /// <summary>Makes way for a drag.</summary>
    public static void Hide()
    {
        if (All.InnBottomMenu.MenuStatus) All.InnBottomMenu.HideBottomMenu();
        if (All.DungeonBottomMenu.MenuStatus) All.DungeonBottomMenu.HideBottomMenu();
    }
}
