/*
 * Plays the hero management window and the mascot popup by taps, then compares what they show with
 * the account's own data. The constructor starts the game on "device"; each test then enters a
 * preset account, either with EnterAs or with Open, which also brings up the management window.
 * Choose drives the sort and filter popup, and Hired, List and Listed read the state that results.
 * The tests about lasting changes start the game on the same device again and look for the change
 * there.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.HeroManagementTests;

public sealed class PlayedHeroListTests : IDisposable
{
    private const string Popup = "UIWinPopUpHeroSortFilter", Mascots = "UIWinPopupAccountMascotSelection";

    private readonly PlayedGame game = new();

    public PlayedHeroListTests() => game.StartOn("device");

    /// <summary>
    /// Read anew at each use, so it follows the player data that a restart or another account
    /// brings.
    /// </summary>
    private static List<HeroData> Hired => Game.PlayerData.HeroManager.AllHiredHeroes;

    private static InventoryControllerHero List => Window<UiWinHeroManagement>().HeroListController;

    /// <summary>
    /// Taken from the data behind the list, in its order, so heroes scrolled out of view are
    /// included.
    /// </summary>
    private static List<HeroData> Listed => [.. List.IconDataList.Select(context => context.TargetData!)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheListIsSortedAndFilteredByTaps()
    {
        Open("late");
        Assert.Equal(Hired.Select(hero => hero.HeroSpec.Grade).OrderDescending(), Listed.Select(hero => hero.HeroSpec.Grade));

        // All clears the ticks here, so OK is answered with a message and the popup stays open for
        // the taps that follow.
        Choose("HP", "All", "OK");
        Dismiss(ConstString.UI_NoFilterSelectedMsg);
        Play($"tap {Popup}/Archer", $"tap {Popup}/Magician", $"tap {Popup}/Grade3", $"tap {Popup}/OK", $"gone {Popup}", "wait 1");
        // Ticks of one kind widen the choice and the two kinds narrow each other: archers or
        // magicians, but of grade 3.
        IEnumerable<HeroData> wanted =
            Hired.Where(hero => hero.HeroSpec is { HeroClassType: ClassType.Archer or ClassType.Magician, Grade: HeroGrade.Grade3 });
        Assert.Equal(wanted.Select(Health).OrderDescending(), Listed.Select(Health));
        int size = PlayedGame.Account.HeroInventorySize, places = List.ListContents.GetDataLength() * InventoryRowHero.IconCountInRow;
        // Places come in whole rows, so up to one row less one place may be surplus. With 5 in a
        // row, a size of 52 gives 11 rows and 55 places, within 52 to 56.
        Assert.InRange(places, size, size + InventoryRowHero.IconCountInRow - 1);
        HeroSortTargetPointLabelControl stat = List.Icons.First().IconHandler.HeroIconControl.SortTarget;
        Assert.True(stat.SortTargetGroup.ActiveInTree);
        // The cast drops the fraction before the number is formatted, so the label is not rounded
        // up.
        Assert.Equal($"{(int)Health(Listed[0]):n0}", stat.SortTargetPointLabel.Text);

        // From a partial set of ticks, All sets them again, so the whole of Hired must be back.
        Choose("Level", "All", "OK");
        Assert.Equal(Hired.Select(hero => hero.CurrentLevel).OrderDescending(), Listed.Select(hero => hero.CurrentLevel));
        Assert.DoesNotContain(List.Icons, icon => icon.IconHandler.HeroIconControl.SortTarget.SortTargetGroup.Active);

        static float Health(HeroData hero) => hero.Parameters.MaxHP(heroOnly: false);
    }

    [Fact]
    public void AFilterThatHidesEverybodySaysSoAboveTheEmptyPlaces()
    {
        Open("mid");
        // All clears the ticks first, which leaves grade 5 archers, and this preset has none.
        Choose("Level", "All", "Grade5", "Archer", "OK");
        Assert.Empty(Listed);
        Assert.NotEmpty(List.Icons);
        Play("wait UiWinHeroManagement/Reason");
    }

    [Fact]
    public void CancelKeepsTheTicksButNotTheKey()
    {
        Open("mid");
        Choose("Level", "Archer", "Cancel");
        // Going to another tab and back shows what Cancel kept: archers are gone, but the order is
        // still by grade.
        Play("tap Equipment tab/Picture", "tap Heroes tab/Picture");
        Assert.Equal(HeroSortingType.Grade, List.GetCurrentSortingType());
        Assert.Equal(Hired.Count(hero => hero.HeroSpec.HeroClassType != ClassType.Archer), Listed.Count);
    }

    [Fact]
    public void NewGearMarksTheMenuUntilItsListHasBeenSeen()
    {
        EnterAs("late");
        MenuControl menu = Game.GlobalObjects.InnBottomMenu;
        // The mark is put straight into local storage, on a piece that nobody wears.
        Game.PlayerData.LocalStorage.NewEquipmentStorage.Add(Game.PlayerData.InventoryData.EquipItemList.Last(item => !item.IsWorn).InstanceID);
        // This visit stays off the Equipment tab, so the mark must survive it.
        Play("tap MenuCategory_Management", "wait 1", "tap UiWinHeroManagement/Close", "wait 1");
        Assert.True(menu.HasNewEvent(MenuItemType.HeroInventory));
        Play("tap MenuCategory_Management", "wait 1", "tap Equipment tab/Picture", "wait 1", "tap UiWinHeroManagement/Close", "wait 1");
        Assert.False(menu.HasNewEvent(MenuItemType.HeroInventory));
    }

    [Fact]
    public void HeroesBehindAnotherTabStayNew()
    {
        EnterAs("mid");
        NewHeroStorage unseen = Game.PlayerData.LocalStorage.NewHeroStroage;
        unseen.Add(Hired[0].InstanceID);
        // Opening the window at another tab must not count as having seen the heroes.
        Play("open UiWinHeroManagement.Equipment", "wait 1");
        Assert.True(unseen.Has(Hired[0].InstanceID));
        Play("tap Heroes tab/Picture", "wait 1");
        Assert.False(unseen.Has(Hired[0].InstanceID));
    }

    [Fact]
    public void RecycledIconsShowTheStateOfTheirNewHeroes()
    {
        Open("late");
        List.IconDataList[0].SetSelected(true);
        // The drag has to carry the selected first entry out of view, so that its icon is reused
        // for another hero. The next assertion makes sure of that, as the checks after it would
        // otherwise prove little.
        Play("drag UiWinHeroManagement/View 0 700", "wait 3");
        Assert.DoesNotContain(List.Icons, icon => icon.CurrentIconContext == List.IconDataList[0]);
        Assert.All(List.Icons, icon =>
        {
            Assert.Same(icon.CurrentIconContext!.TargetData, icon.IconHandler.HeroIconControl.TargetHeroData);
            Assert.True(icon.IconHandler is { IsButtonColorActive: true, CheckControl.IsChecked: false });
        });
        // The selection must stay with its data entry, though no icon shows it any more.
        Assert.Same(List.IconDataList[0], Assert.Single(List.IconDataList, context => context.IsChecked || !context.IsButtonColorActive));
    }

    [Fact]
    public void TheChosenHeroStaysChosenThroughASortAndIsPutAwayByAFilter()
    {
        Open("mid");
        HeroData hero = Listed[0];
        Tap(List.Icons.First().IconHandler.Owner);
        Choose("HeroName", "OK");
        Assert.Same(hero, Assert.Single(List.IconDataList, context => context.IsChecked).TargetData);

        // Tapping the hero's own class takes its tick away, so the filter hides the hero and the
        // info panel must close.
        Choose($"{hero.HeroSpec.HeroClassType}", "OK");
        Assert.False(Window<UiWinHeroManagement>().HeroInfoPanel.Owner.Active);
    }

    [Fact]
    public void MoreRoomLasts()
    {
        Open("mid");
        int size = PlayedGame.Account.HeroInventorySize;
        int more = Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize;
        ScrollView rows = List.Owner.Find<ScrollView>()!;
        float top = Place();
        // Scrolls away first, because the return to the top after the purchase could not be told
        // from standing still.
        rows.MoveBy(new(0, 600));
        Step();
        Assert.NotEqual(top, Place());
        Play("tap UiWinHeroManagement/Extend", "tap UiWinSimpleConfirmUseGem/OK", $"expect UiWinHeroManagement/Size {size + more}", "wait 0.2");
        // Adding 4 before dividing by 5 rounds up to whole rows: 52 places need 56 / 5 = 11.
        Assert.Equal((size + more + 4) / 5, List.ListContents.GetDataLength());
        Assert.Equal(top, Place());

        game.StartOn("device");
        Open("mid");
        Play($"expect UiWinHeroManagement/Size {size + more}", "tap UiWinHeroManagement/Close", "gone UiWinHeroManagement");

        // Distance from the top of the visible clip to the top of the content, which changes as
        // the rows scroll.
        float Place() => rows.ContentBounds.Top - rows.Panel!.Clip.Top;
    }

    [Fact]
    public void TheChosenMascotLasts()
    {
        EnterAs("mid");
        int old = PlayedGame.Account.AccountMascot!.SetID;
        Play($"open {Mascots}");
        InventoryControllerHero faces = Await<UIWinPopupAccountMascotSelection>().HeroController;
        Play("wait 1");
        InventoryIconHero current = faces.Icons.Single(icon => icon.IconHandler.CheckControl.IsChecked);
        Assert.Equal(old, current.CurrentIconContext!.TargetData!.HeroSpec.SetID);
        // The current mascot comes ticked, so this tap leaves nobody chosen and OK is refused with
        // the popup still open.
        Tap(current.IconHandler.Owner);
        Play($"tap {Mascots}/OK");
        Dismiss(ConstString.UI_TrainingRoom_NoHeroSelected);

        InventoryIconHero other = faces.Icons.First(icon => icon != current);
        int chosen = other.CurrentIconContext!.TargetData!.HeroSpec.SetID;
        Play("wait 1");
        Tap(other.IconHandler.Owner);
        Play($"tap {Mascots}/OK", $"gone {Mascots}");
        // The popup may be gone before the account has changed, so this polls instead of asserting
        // at once.
        Until(() => PlayedGame.Account.AccountMascot!.SetID == chosen);

        game.StartOn("device");
        EnterAs("mid");
        Assert.Equal(chosen, PlayedGame.Account.AccountMascot!.SetID);
    }

    private static void Open(string preset)
    {
        EnterAs(preset);
        Tap(MainUiConnector.Instance.UiRoot.FindAll<MenuCategory>().Single(one => one.Spec.CategoryType == MenuCategoryType.Management)
            .Owner.Find<Hearth.Button>()!.Owner);
        Await<UiWinHeroManagement>();
    }

    /// <summary>
    /// The button names are those inside the popup. The popup is opened anew, so its ticks start
    /// from what was kept last time.
    /// </summary>
    private static void Choose(params string[] buttons) =>
        Play(["tap UiWinHeroManagement/Sort", .. buttons.Select(button => $"tap {Popup}/{button}"), "wait 1"]);
}
