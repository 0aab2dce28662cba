/*
 * Builds the dungeon menu as five places in a row and wires each button to its handler and its
 * fields. Build makes the menu component first, since the buttons bind to its methods and write
 * into its fields; Arenas adds the category that folds out.
 */
namespace Quillmoor;

public sealed partial class DungeonBottomMenu
{
    private const int Places = 5, HiddenBelow = 300;

    public static SceneObject Build(out DungeonBottomMenu menu)
    {
        menu = new() { MainWidget = new() { Alpha = 0 }, EventDungeonButtonControl = new() };
        SceneObject[] buttons =
        [
            MedalButton.Build("Daily", "bar_calendar", menu.OnWeeklyIconClicked,
                MedalButton.QuestMark(out menu.WeeklyMainQuestNotiIcon), MedalButton.Padlock(out menu.WeeklyLock)).Into(out menu.WeeklyLabel),
            MedalButton.Build("Endless", "bar_mimic", menu.OnInfiniteIconClicked).Into(out menu.InfiniteLabel),
            Arenas(menu),
            MedalButton.Build("Raid", "bar_castle", menu.OnRaidIconClicked).Into(out menu.RaidLabel),
            new("Event") { menu.EventDungeonButtonControl },
        ];
        // Starts hidden, with alpha 0 and at y -575 - 300 = -875, to match a MenuStatus of false.
        // The first show slides up from there.
        menu.Contents = new SceneObject("Contents", 0, ShownPosition.Y - HiddenBelow) { menu.MainWidget, MenuControl.Bar(x: 0) }.Hidden();
        // Places / 2 is 2 in whole numbers, so places 0 to 4 stand at -2 to 2 widths, with the
        // arenas in the middle.
        foreach ((int place, SceneObject button) in buttons.Index()) menu.Contents.Add(button.At((place - Places / 2) * MenuControl.PlaceWidth, 0));
        // The component sits beside Contents, not in it, so switching Contents off leaves its own
        // object active.
        return new("DungeonMenu") { new Panel { Depth = MenuControl.Depth }, menu, menu.Contents };
    }

    /// <summary>The items come first, to lie behind the button from which they come out.</summary>
    private static SceneObject Arenas(DungeonBottomMenu menu)
    {
        // The index sets how far and how long an item travels in PvPMenuItem.Fold: the arena (0)
        // rises 125 in 0.25 s, the honor arena (1) 218.75 in 0.5 s.
        PvPMenuCategory group = menu.PvPGroup = new();
        SceneObject arena = MedalButton.Build("Arena", ArenaSprite, menu.OnPvpIconClicked, MedalButton.QuestMark(out menu.PvpMainQuestNotiIcon));
        SceneObject honorArena = MedalButton.Build("Honor arena", "menu_crown", menu.OnHonorPvpIconClicked);
        return Kit.Group("Arenas",
            PvPMenuItem.Build(honorArena.Into(out menu.HonorPvpLabel), index: 1, out group.HonorArenaMenuItem),
            PvPMenuItem.Build(arena.Into(out menu.PvpLabel), index: 0, out group.ArenaMenuItem),
            MedalButton.Build("Group", GroupSprite, group.OnClicked, MedalButton.QuestMark(out menu.PvpGroupMainQuestNotiIcon))
                .Into(out menu.PvpGroupLabel).Into(out group.PvPGroupIcon)).With(group);
    }
}
