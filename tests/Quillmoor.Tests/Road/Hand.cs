using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>What a player's finger does again and again: tap what is there, let it settle, close what lies open.</summary>
internal static class Hand
{
    private const int MostWindows = 100, SwipeLength = 500, ScrollLength = 60, MostDrags = 20;

    /// <summary>A hero who leaves in one is paid for a little later.</summary>
    private const int SecondsAfterTutorial = 10;

    /// <summary>What takes nothing and answers no question comes first.</summary>
    private static readonly string[] WaysOut = ["Close", "Skip", "Cancel", "OK", "Exit"];

    /// <summary>What the game has said last, for the message of a failure.</summary>
    public static string LastNotice { get; private set; } = "";

    public static bool IsShown(string name) => SceneNames.FindAll(name).Count > 0;

    /// <summary>Taps one thing after the other, and lets windows and server answer each.</summary>
    public static void Press(params string[] names)
    {
        foreach (string name in names)
        {
            Play("tap " + name);
            Rest();
        }
    }

    /// <summary>Taps a part of this very row, page or window.</summary>
    public static void Press(SceneComponent place, string name)
    {
        Tap(name.Split('/').Aggregate(place.Owner, (at, part) => at.FindObject(part)!));
        Rest();
    }

    /// <summary>The first material that an open window shows in red, also when a notice has taken its place, and how many it asks for.</summary>
    public static (int Item, int Count)? FindShortage()
    {
        UiRequiredMaterialInfo? info = Scene.FindAll<UiRequiredMaterialInfo>(inactive: true).Find(info => info.CountLabel.Text.StartsWith('['));
        if (info?.IconHolder.Icon.TargetItemData is not { } item) return null;
        return (item.BaseItemIndex, int.Parse(info.CountLabel.Text.Split('/')[^1], CultureInfo.InvariantCulture));
    }

    /// <summary>Says yes, if there is a question.</summary>
    public static void Agree()
    {
        if (Stack.Peek() is { } question and (UiWinSimpleConfirm or UiWinSimpleConfirmUse)) Press(question, "OK");
    }

    /// <summary>Waits for what has been asked for. False if the game says why not.</summary>
    public static bool Gets<T>() where T : UiWindow
    {
        Until(() => Stack.Peek() is T or UiWinSimpleNotification);
        return Stack.Peek() is T;
    }

    /// <summary>False if it is not there.</summary>
    public static bool TryPress(string name)
    {
        if (!IsShown(name)) return false;
        Press(name);
        return true;
    }

    /// <summary>Turns an open window to a page. Its tab may be in another set than the one that the window has opened on.</summary>
    public static void TurnTo(string page)
    {
        string tab = page + " tab/Picture";
        if (!IsShown(tab)) Press(IsShown("More tab") ? "More tab/Picture" : "Back tab/Picture");
        Press(tab);
    }

    /// <summary>Swipes to the inn, or to one of the maps beside it, and closes what greets the player there.</summary>
    public static void GoTo(ScreenType screen)
    {
        while (MainUiConnector.Instance.CurrentView is var here && here != screen)
        {
            Play($"drag BaseUIPanel {(Place(here) < Place(screen) ? -SwipeLength : SwipeLength)} 0");
            CloseAll();
        }

        static int Place(ScreenType screen) => screen switch
        {
            ScreenType.Exploration => -1,
            ScreenType.ScenarioDungeon => 1,
            _ => 0,
        };
    }

    /// <summary>Opens the window of a floor or a shop from the menu of the inn.</summary>
    public static void Open(MenuCategoryType category, MenuItemType item)
    {
        GoTo(ScreenType.Inn);
        Press($"MenuCategory_{category}");

        // A category with a single item opens at once.
        if (Stack.Count == 0) Press($"MenuItem_{item}");
    }

    /// <summary>Drags a list or map towards a thing on it, or to one end and then to the other, until it can be tapped, and taps it.</summary>
    public static void ScrollToAndPress(string name, string surface) => ScrollToAndPress(() => SceneNames.FindAll(name), surface);

    /// <param name="find">A list has objects only for the rows in view.</param>
    public static void ScrollToAndPress(Func<List<SceneObject>> find, string surface)
    {
        Vector2 middle = SceneNames.MiddleOf(SceneNames.FindAll(surface)[0]);
        for (int drags = 0; drags < MostDrags * 3; drags++)
        {
            List<SceneObject> things = find();
            if (things.Find(CanReach) is { } thing)
            {
                Tap(thing);
                Rest();
                return;
            }

            bool isUpwards = things.Count > 0 ? SceneNames.MiddleOf(things[0]).Y < middle.Y : drags >= MostDrags;
            Play($"drag {surface} 0 {(isUpwards ? ScrollLength : -ScrollLength)}", "wait .7");
        }

        Assert.Fail($"What is looked for can't be reached on {surface}.");
    }

    /// <summary>Taps a hero in a list.</summary>
    public static void Choose(InventoryControllerHero list, HeroData hero) => ScrollToAndPress(
        () => [.. list.Icons.Where(icon => icon.CurrentIconContext?.TargetData == hero).Select(icon => icon.Owner)], "Heroes/View");

    /// <summary>Taps a piece of equipment in a list.</summary>
    public static void Choose(InventoryControllerEquip list, ItemInstance item, string surface) => ScrollToAndPress(
        () => [.. list.Owner.FindAll<StandardIconHandler>().Where(icon => icon.TargetItemData == item).Select(icon => icon.Owner)], surface);

    /// <summary>Fills all places with those who come first in the list.</summary>
    /// <param name="others">Are passed over.</param>
    public static void ChooseBest(HeroPicker picker, params IReadOnlyList<HeroData> others)
    {
        while (picker.Selected.Count < picker.Places.IconHolders.Count
            && Array.Find(picker.HeroController.IconDataList, IsWanted) is { } best)
        {
            int before = picker.Selected.Count;
            Choose(picker.HeroController, best.TargetData!);
            if (picker.Selected.Count == before) return;
        }

        bool IsWanted(InventoryIconContext<HeroData> entry) =>
            entry is { IsButtonColorActive: true, IsChecked: false } && !others.Contains(entry.TargetData);
    }

    /// <summary>Waits until nothing loads, opens, closes or slides, and all that was drawn is unveiled.</summary>
    public static void Rest()
    {
        Until(() => Stack.LoadingIndicatorRequested == 0 && Game.NetworkEnvironment.RawClient.IsIdle
            && MainViewTargetGroupController.Instance is not { IsViewChanging: true }
            && !Game.GlobalObjects.GachaPresentationManager.IsStarted
            && Stack.Peek() is null or { CurrentState: UiWindow.WindowState.Open } and not UiWinPopUpGachaResult { IsRevealed: false });
        Play("wait .3");
    }

    /// <summary>Whether it is in sight, and nothing lies over it.</summary>
    public static bool CanReach(SceneObject thing) => Touch.ObjectAt(SceneNames.MiddleOf(thing)) is { } hit && (hit == thing || hit.IsBelow(thing));

    /// <summary>Closes whatever comes up meanwhile.</summary>
    public static void CloseAllUntil(Func<bool> isReached)
    {
        while (true)
        {
            Until(() => isReached() || Stack.Count > 0);
            if (isReached()) return;
            CloseAll();
        }
    }

    /// <summary>Reads scenes, follows tutorials, takes what results bring, and leaves every window.</summary>
    public static void CloseAll() => CloseAllDownTo(top => top is null);

    /// <summary>The same, as long as something lies over this window.</summary>
    public static void CloseAllAbove<T>() where T : UiWindow => CloseAllDownTo(top => top is null or T);

    private static void CloseAllDownTo(Func<UiWindow?, bool> isLast)
    {
        Rest();
        for (int count = 0; count < MostWindows; count++)
        {
            TutorialManager tutorials = Game.TutorialManager;
            if (tutorials.IsPlayingTutorial) Play("follow " + tutorials.CurrentTutorialName, $"wait {SecondsAfterTutorial}");
            else if (isLast(Stack.Peek())) return;
            else Leave(Stack.Peek()!);
            Rest();
        }

        Assert.Fail($"{Stack.Peek()?.GetType().Name} can't be closed.");
    }

    private static void Leave(UiWindow top)
    {
        if (top is UiPopUp notice) LastNotice = notice.MessageLabel.Text;
        SceneObject? way = WaysOut.Select(name => top.Owner.FindObject(name, inactive: false)).FirstOrDefault(found => found is not null);
        if (way is null) Touch.Press(Key.Back);

        // One that has just been tapped may be about to go.
        else if (Touch.HearerAt(SceneNames.MiddleOf(way)) is not null) Tap(way);
    }
}
