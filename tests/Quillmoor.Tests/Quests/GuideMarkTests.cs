/*
 * Checks that the star can be followed by tapping, from the main screen to the button a quest is
 * about, and that the map shows the mark of a quest just taken. The first test begins one quest
 * for each kind of inn mission, lets FollowTheStar tap marked buttons until none is left, and
 * compares the names on the way with a table. MarkedButton decides which marks count, and NameOf
 * turns the tapped objects into readable names.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>Whoever taps what carries the star comes to the button that does what the quest asks for.</summary>
public sealed class GuideMarkTests
{
    /// <summary>
    /// The key is mission type and target, the value the buttons in the order they are tapped. Both
    /// FloorReinforce entries share one way, as their targets differ but their button does not.
    /// </summary>
    private static readonly Dictionary<string, string> Ways = new()
    {
        ["Alchemy None"] = "MenuCategory_Inn, MenuItem_AlchemyRoom",
        ["Bedroom None"] = "MenuCategory_Inn, MenuItem_Bedroom",
        ["Blacksmith Modify"] = "MenuCategory_Inn, MenuItem_Blacksmith, More tab",
        ["Blacksmith Reinforce"] = "MenuCategory_Inn, MenuItem_Blacksmith, Reinforce tab",
        ["CashShop Hero"] = "MenuCategory_CashShop, MenuItem_CashShop, PurchaseButton",
        ["FloorReinforce All"] = "MenuCategory_Inn, MenuItem_Library, Upgrades tab, Start",
        ["FloorReinforce Lobby"] = "MenuCategory_Inn, MenuItem_Library, Upgrades tab, Start",
        ["HonorShop None"] = "MenuCategory_CashShop, MenuItem_HonorShop",
        ["Restaurant None"] = "MenuCategory_Inn, MenuItem_Restaurant",
        ["ReturnHero None"] = "MenuCategory_Management, Return",
        ["Training Evolution"] = "MenuCategory_Inn, MenuItem_TrainingRoom, Evolve tab",
        ["Training Reinforce"] = "MenuCategory_Inn, MenuItem_TrainingRoom",
        ["Training Training"] = "MenuCategory_Inn, MenuItem_TrainingRoom, Train tab",
    };

    private static MainQuestDataManager Quests => Game.PlayerData.MainQuestDataManager;

    [Fact]
    public void TheStarLeadsFromTheMainScreenToTheButton()
    {
        using PlayedGame game = new();
        game.AllowDrift();
        game.StartOn("device");
        EnterAs("late");
        foreach (LevelData floor in Game.PlayerData.LevelManager.LevelIdMap.Values) floor.Level = 1;

        Dictionary<string, string> found = [];
        foreach (MainQuestSpec quest in Game.MainQuestSpecManager.AllSpecs)
        {
            if (RequestRules.MissionOf(quest) is not { PlayType: PubRareRequestPlayType.InnSuccess } mission) continue;
            // The first quest of a kind stands for the others; without this line, Add would throw
            // on the repeated key.
            if (found.ContainsKey($"{mission.MissionType} {mission.MissionTarget}")) continue;
            Begin(quest.Id);
            found.Add($"{mission.MissionType} {mission.MissionTarget}", string.Join(", ", FollowTheStar()));
            Play("close windows", "wait 1");
        }

        // Dictionaries are compared by content, not by order. A kind of mission missing from
        // either side fails too, so a new kind in the quest tables needs an entry in Ways.
        Assert.Equal(Ways, found);
    }

    [Fact]
    public void TheMapShowsTheSpotOfAQuestThatHasJustBeenTaken()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("mid");
        Play("quest 25");
        Quests.StartQuest(Quests.CurrentQuestSpec!, callback: null);
        // StartQuest gets no callback, so the test steps on until the quest has an instance id.
        Until(() => Quests.CurrentInstanceID != 0);
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Exploration);
        Play("wait 2");
        SceneObject mark = MainViewTargetGroupController.Instance.ExplorationView.Map!.SpotOf(4).MainQuestNotiIcon.Owner;
        Assert.True(mark.ActiveInTree);
        // Transforming the zero vector yields the mark's own position. An active mark could still
        // lie outside the visible part of the map, hence the range.
        Assert.InRange(Vector2.Transform(default, InterfaceRoot.PlaceOf(mark)).Y, -500, 500);
    }

    private static void Begin(int quest)
    {
        Quests.SetCurrentQuestIndex(quest);
        Quests.SetCurrentProgress(0);
        // The id 1 merely has to differ from 0 to mean "taken". The check comes last, when all
        // three values are in place.
        Quests.SetCurrentInstanceID(1);
        Quests.CheckNewMainQuest();
    }

    private static List<string> FollowTheStar()
    {
        List<SceneObject> tapped = [];
        // Looks again after every tap, because a tap can bring up new marks: category, then menu
        // item, then tab. Leaving out what was tapped keeps the loop from running in circles.
        while (Scene.FindAll<QuestNotiIconControl>().Select(MarkedButton).Except(tapped).FirstOrDefault(button => button is not null) is { } next)
        {
            tapped.Add(next);
            Tap(next);
            Play("wait 1");
        }

        return tapped.ConvertAll(NameOf);
    }

    /// <summary>What the mark stands on, if a finger can reach it and has not opened it already.</summary>
    private static SceneObject? MarkedButton(QuestNotiIconControl mark)
    {
        if (mark.Owner.Get<Sprite>()?.SpriteName is not ("star" or "quest" or "round-coral") || mark.Owner.Name == "New") return null;
        // A tab that is already open would lead nowhere new.
        if (mark.Owner.FindAbove<LayerTab>() is { IsSelected: true }) return null;
        SceneObject? button = mark.Owner.FindAbove<Button>()?.Owner;
        // The touch at the button's place must hit the button itself; one that is covered or off
        // the screen gives null.
        return button is not null && Touch.ObjectAt(Vector2.Transform(default, InterfaceRoot.PlaceOf(button))) == button ? button : null;
    }

    /// <summary>
    /// Climbs past names that say nothing, so "Reinforce tab/Picture" becomes "Reinforce tab".
    /// </summary>
    private static string NameOf(SceneObject button)
    {
        while (button.Name is "Button" or "Face" or "Picture") button = button.Parent!;
        return button.Name;
    }
}
