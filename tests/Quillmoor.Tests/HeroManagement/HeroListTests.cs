/*
 * Drives the scrolling hero list through its public calls and reads back both the contexts in
 * IconDataList and the icons that display them. The constructor builds one list on the Table scene
 * object for each test; Hero makes heroes with distinct ids and Fill loads them without empty
 * places. Changes to a hero reach the icons only after Loop.Step, and changes to the source lists
 * only after ReadAgain. Sorting and filtering are also called directly as static functions.
 */
namespace Quillmoor.Tests.HeroManagementTests;

public sealed class HeroListTests : GameScene
{
    private readonly InventoryControllerHero list;
    private int lastId;

    public HeroListTests() =>
        list = Scene.Build(() => InventoryControllerHero.Build("List", 600, out _), Table).Get<InventoryControllerHero>()!;

    private static List<HeroSpec> Kinds => Game.HeroSpec.CollectableHeroSpecs;

    /// <summary>
    /// Lazy, so each use reads the contexts present at that moment; a test that needs the earlier
    /// order has to copy it.
    /// </summary>
    private IEnumerable<HeroData?> Listed => list.IconDataList.Select(context => context.TargetData);

    [Theory]
    [InlineData(7, 12, true, "HHHHH HH... .....")]
    [InlineData(12, 10, true, "HHHHH HHHHH HH")]
    [InlineData(7, 12, false, "HHHHH HH")]
    [InlineData(0, 6, true, "..... .....")]
    [InlineData(0, 6, false, "")]
    public void OnlyAnInventoryShowsItsFreePlaces(int heroes, int size, bool isInventory, string rows)
    {
        Account.HeroInventorySize = size;
        list.CreateListContents([.. Kinds.Take(heroes).Select(Hero)], null, isInventory, resetScroll: true);
        // Writes the grid as text, five icons to a row: H for a hero, a dot for a visible empty
        // place, nothing for a hidden icon. A size of 12 is filled up to three whole rows, hence
        // 15 places, and 12 heroes in a size of 10 are still all shown.
        Assert.Equal(rows, string.Join(' ', list.Icons.Select(icon => icon.IconHandler).Chunk(5).Select(row =>
            string.Concat(row.Select(icon => !icon.VisibleContents.Active ? "" : icon.IsCleared() ? "." : "H")))));
    }

    [Fact]
    public void UnlockedAndIdleHeroesLeadWhateverTheKey()
    {
        List<HeroData> heroes = [.. Enumerable.Range(1, 4).Select(level => HeroDataManager.CreateDummyHeroData(Kinds[0], level))];
        heroes[3].IsLocked = true;
        heroes[2].ActionType.AddActionType(HeroActionType.Cooking);
        // SortHeroList reorders the list in place, so each call starts from the order the previous
        // one left.
        Assert.Equal([4, 3, 2, 1], Levels(isAscending: false, actionTypeFirst: false, usingLocked: false));
        // The cook, level 3, falls behind the idle heroes although its level is higher.
        Assert.Equal([4, 2, 1, 3], Levels(isAscending: false, actionTypeFirst: true, usingLocked: false));
        // Being locked weighs more than being busy: the locked level 4 comes after the cook.
        Assert.Equal([2, 1, 3, 4], Levels(isAscending: false, actionTypeFirst: true, usingLocked: true));
        // The direction turns only the order inside a group; with 1 and 2 free, 3 busy and 4
        // locked, the groups themselves stay where they are.
        Assert.Equal([1, 2, 3, 4], Levels(isAscending: true, actionTypeFirst: true, usingLocked: true));

        IEnumerable<int> Levels(bool isAscending, bool actionTypeFirst, bool usingLocked)
        {
            InventoryControllerHero.SortHeroList(heroes, HeroSortingType.Level, isAscending, actionTypeFirst, usingLocked);
            return heroes.Select(hero => hero.CurrentLevel);
        }
    }

    [Fact]
    public void TheHighestGradeEntryStandsForAllAbove()
    {
        HeroData hero = Hero(Kinds[0]);
        // Grade6 lies above the highest grade that the filter offers, so the Grade5 entry has to
        // accept it while Grade4 does not.
        hero.ChangeHeroSpec(new() { Grade = HeroGrade.Grade6, HeroClassType = ClassType.Archer });
        Assert.Single(InventoryControllerHero.FilterHeroList([hero], [.. FilteringTypeExtentions.HeroEntries]));
        Assert.Single(InventoryControllerHero.FilterHeroList([hero], [HeroFilteringType.Archer]));
        // Entries of different sorts are combined: the hero must match the class and the grade.
        Assert.Single(InventoryControllerHero.FilterHeroList([hero], [HeroFilteringType.Archer, HeroFilteringType.Grade5]));
        Assert.Empty(InventoryControllerHero.FilterHeroList([hero], [HeroFilteringType.Archer, HeroFilteringType.Grade4]));
    }

    [Fact]
    public void EveryFilterOfTheWindowMustAgree()
    {
        List<HeroData> heroes = [.. Kinds.Take(3).Select(Hero)];
        // Invoking a combined delegate yields only the last result. If the list relied on that,
        // heroes[0] would pass, as only this first filter refuses it.
        list.Filter += hero => hero != heroes[0];
        list.Filter += hero => hero != heroes[1];
        Fill(heroes);
        Assert.Equal([heroes[2]], Listed);
        // Filtering must leave the caller's list as it was.
        Assert.Equal(3, heroes.Count);
    }

    [Fact]
    public void ABusyWorkerShowsItsStateAndAFreeOneItsPoints()
    {
        HeroData cook = Hero(Kinds.First(spec => spec.HeroMasteryType == HeroMasteryType.Cook));
        cook.OwnerPartyID = 1;
        cook.ActionType.AddActionType(HeroActionType.InBed);
        list.SetAutoStatusLabel();
        list.SetAutoBlindIcon();
        list.ShowSortTargetPoint(ParamType.CookPoint);
        Fill([cook]);
        HeroStandardIconControl icon = list.Icons.First().IconHandler.HeroIconControl;
        // The tuple holds the state text, the glow of the points and whether the icon is lit. A
        // busy hero has text and neither of the others; a free one the reverse.
        Assert.Equal((ConstString.InBed, false, false), State());

        cook.ClearUsingBed();
        // The hero is changed without telling the list, so the icon has to notice the new state
        // during the next frame.
        Loop.Step();
        Assert.Equal(("", true, true), State());

        GuildReinforceProcedure.SetWorking(cook, isWorking: true);
        Loop.Step();
        Assert.Equal((ConstString.GuildReinforcing, false, false), State());

        GuildReinforceProcedure.SetWorking(cook, isWorking: false);
        Loop.Step();
        Assert.Equal(("", true, true), State());

        (string, bool, bool) State() =>
            (icon.StateLabelControl.StateLabel.Text, icon.SortTarget.SortTargetGlow.ActiveInTree, list.IconDataList[0].IsButtonColorActive);
    }

    [Fact]
    public void ABusyHeroIsUnavailableAlsoInAnIconThatWasDimmedBefore()
    {
        List<HeroData> heroes = [.. Kinds.Take(2).Select(Hero)];
        heroes.ForEach(hero => hero.ActionType.AddActionType(HeroActionType.Exhaustion));
        list.SetAutoStatusLabel();
        list.SetAutoBlindIcon();
        Fill([heroes[0]]);
        InventoryIconContext<HeroData> next = new() { TargetData = heroes[1] };
        // The icon is already dimmed for heroes[0]. The flag belongs to the context, though, so
        // the new context must be given false even when the look of the icon does not change.
        list.Icons.First().UpdateFrom(next);
        Assert.False(next.IsButtonColorActive);
    }

    [Fact]
    public void AListThatIsReadAgainStaysWhereItIsAndIsBuiltAnewOnlyForChanges()
    {
        List<HeroData> heroes = [.. Kinds.Take(60).Select(Hero)], chosen = [];
        list.CreateListContents(heroes, chosen, isInventory: false, resetScroll: true);
        Loop.Step();
        ScrollView view = list.Owner.Find<ScrollView>()!;
        view.MoveBy(new(0, 500));
        Loop.Step();
        int first = list.ListContents.Index;
        // The array itself is kept to tell a rebuild from an update: choosing a hero must leave
        // the same instance in place.
        InventoryIconContext<HeroData>[] entries = list.IconDataList;
        HeroData[] order = [.. Listed!];
        chosen.Add(order[20]);
        list.ReadAgain();
        Assert.Same(entries, list.IconDataList);

        // A changed reinforcement is a change of the entries, yet scroll position, order and the
        // tick on the chosen hero must survive it.
        order[22].ReinforceLevel.SetReinforceLevel(3);
        list.ReadAgain();
        Loop.Step();
        Assert.Equal((first, order[20]), (list.ListContents.Index, Assert.Single(list.IconDataList, entry => entry.IsChecked).TargetData));
        Assert.Equal(order, Listed);

        // Only 20 of 60 heroes remain, so the old position no longer exists and the list has to
        // return to the top.
        heroes.RemoveRange(20, 40);
        list.ReadAgain();
        Loop.Step();
        Assert.True(first > 0 && list.ListContents.Index == 0);
        Assert.Equal(heroes.Count, list.IconDataList.Length);
    }

    [Fact]
    public void APartyTakesOneOfAKindUntilItIsFull()
    {
        // The second hero is the evolved form of the first and counts as the same kind; only the
        // third differs.
        List<HeroData> heroes = [Hero(Kinds[0]), Hero(Game.HeroSpec.FindEvolvedByName(Kinds[0])!), Hero(Kinds[^1])];
        List<HeroData?> party = [null, heroes[0]];
        list.CreateListContents(heroes, party, isInventory: false, resetScroll: true);
        Assert.Same(heroes[0], Assert.Single(list.IconDataList, context => context.IsChecked).TargetData);

        // With two places and one taken, heroes[2] alone can still join. With a limit of one the
        // party is full and nobody can.
        HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(party, list, maxCount: 2);
        Assert.Same(heroes[2], Assert.Single(list.IconDataList, context => context.IsButtonColorActive).TargetData);
        HeroInventoryControllerCommonProcedure.UpdateSameHeroStatus(party, list, maxCount: 1);
        Assert.DoesNotContain(list.IconDataList, context => context.IsButtonColorActive);
    }

    [Fact]
    public void StarsMoveTogetherWhenRoomIsShort()
    {
        UIGradeStarDrawer drawer = Scene.Build(() => UIGradeStarDrawer.Build("Stars", 30, 100), Table).Get<UIGradeStarDrawer>()!;
        drawer.UpdateFrom(2, Kinds[0]);
        drawer.UpdateFrom(5, Kinds[0]);
        // Five stars at steps of 30 would span 120; in a room of 100 the four gaps shrink to 25,
        // centred on 0. Drawing two stars first checks that the drawer can be reused.
        Assert.Equal([-50, -25, 0, 25, 50], drawer.Owner.Children.Where(star => star.Active).Select(star => star.LocalPosition.X));
    }

    private HeroData Hero(HeroSpec spec)
    {
        HeroData hero = HeroDataManager.CreateDummyHeroData(spec, level: 1);
        // Ids are handed out from a counter, so heroes of the same spec can still be told apart.
        hero.InstanceID = ++lastId;
        return hero;
    }

    private void Fill(List<HeroData> heroes) => list.CreateListContents(heroes, null, isInventory: false, resetScroll: true);
}
