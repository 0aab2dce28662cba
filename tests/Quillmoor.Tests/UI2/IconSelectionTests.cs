/*
 * Checks the choice of heroes from a grid of icons, and the viewer and conditions that depend on
 * it. The constructor builds the grid on Table and fills it with seven heroes; the tests name
 * heroes and icons by their index in that list. Taps go straight to OnClicked, so no touch or
 * frame is involved.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class IconSelectionTests : GameScene
{
    private readonly UiIconSelectionController choice;
    private readonly List<HeroData> heroes;

    public IconSelectionTests()
    {
        heroes = [.. Game.HeroSpec.CollectableHeroSpecs.Take(7).Select(spec => HeroDataManager.CreateDummyHeroData(spec, level: 1))];
        choice = Scene.Build(() => UiIconSelectionController.Build("Choice", 580, 400, out _), Table).Get<UiIconSelectionController>()!;
        choice.SetCandidates(heroes);
    }

    /// <summary>
    /// Rows are flattened so that an icon has the index of its hero. The last row may go on past
    /// the heroes with icons that show none. The list is gathered anew at each use, since
    /// SetCandidates can fill it again.
    /// </summary>
    private List<StandardIconHandler> Icons => [.. choice.IconCandidates.GetItemList().Cast<UiIconSelectionRow>().SelectMany(row => row.Icons)];

    /// <summary>
    /// With a limit of 1 a new tap replaces the choice, with 3 a fourth hero is ignored. A second
    /// tap on 0 takes it out, which makes room for 3 at the end: 2, 1, 3. In the last case 4 is in
    /// a party, 5 is refused by the functor and 8 lies beyond the seven heroes.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0, 6 }, new[] { 6 })]
    [InlineData(3, new[] { 2, 0, 1, 3 }, new[] { 2, 0, 1 })]
    [InlineData(3, new[] { 2, 0, 1, 0, 3 }, new[] { 2, 1, 3 })]
    [InlineData(3, new[] { 4, 5, 8 }, new int[0])]
    public void TapsChooseFreeHeroesUpToTheLimit(int most, int[] taps, int[] chosen)
    {
        choice.MaxSelectionCount = most;
        heroes[4].OwnerPartyID = 1;
        choice.ValidateCheckFunctor = (_, icon) => icon.HeroIconControl.TargetHeroData != heroes[5];
        foreach (int tap in taps) Icons[tap].OnClicked();
        Assert.Equal(chosen.Select(index => heroes[index]), choice.SelectedData.SelectedHeroList);
        Assert.Equal(chosen.Order(), Ticked());

        // Filling in the same heroes again must keep the choice and its ticks. Ticks are read in
        // the order of the grid, hence the sorting.
        choice.SetCandidates(heroes);
        Assert.Equal(chosen.Order(), Ticked());

        IEnumerable<int> Ticked() => Icons.Index().Where(icon => icon.Item.CheckControl.IsChecked).Select(icon => icon.Index);
    }

    [Fact]
    public void TheViewerAndTheConditionsFollowTheChoice()
    {
        SceneObject[] places = [new("First", Table), new("Second", Table)];
        UiIconSelectionViewer viewer = new() { SelectedIconHolders = new() { IconType = HandlerType.Hero, IconHolders = [.. places] } };
        _ = new SceneObject("Viewer", Table) { viewer };
        viewer.SetSelectionController(choice);
        choice.MaxSelectionCount = places.Length;
        CheckIconSelection enough = new() { TargetSelected = choice.SelectedData, MinSelectionCount = 2 };
        CheckBusyHero free = new() { HeroHolders = viewer.SelectedIconHolders };

        Icons[3].OnClicked();
        Icons[1].OnClicked();
        Assert.True(enough.CanPass() && free.CanPass());
        // Joining a party after being chosen must make the condition fail, though the choice
        // itself stays.
        heroes[1].OwnerPartyID = 1;
        Assert.False(free.CanPass());

        // A second tap takes hero 3 out, and hero 1 moves up from the second place to the first.
        Icons[3].OnClicked();
        Assert.Equal([heroes[1], null], viewer.SelectedIconHolders.Icons.Select(icon => icon.HeroIconControl.TargetHeroData));
        // Called directly, as this check guards no button. One hero is left where two are needed.
        enough.AfterFailure();
        Assert.False(enough.CanPass());
        Assert.Equal(ConstString.UI_NoSelectedHeroPopUpMsg, Stack.FindWindow<UiWinSimpleNotification>()!.MessageLabel.Text);
    }

    [Theory]
    [InlineData(5, 2, true)]
    [InlineData(5, 3, false)]
    [InlineData(6, 0, false)]
    public void OnlyFreeHeroesOfTheLevelCount(int level, int count, bool passes)
    {
        // Of the three heroes at level 5 the first is in a party, which leaves two: one hired and
        // one visiting, and both count. No hero has level 6, and then even a count of 0 does not
        // pass.
        foreach (HeroData hero in heroes.Take(3)) hero.CurrentLevel = 5;
        heroes[0].OwnerPartyID = 1;
        Game.PlayerData.HeroManager.AllHiredHeroes.AddRange(heroes.Take(2));
        Game.PlayerData.HeroManager.AllVisitedHeroes.AddRange(heroes.Skip(2));
        CheckHero check = new() { HeroLabel = new() };
        check.SetCondition(level, requireAP: 0, count);
        Assert.Equal((passes, passes), (check.CanPass(), check.HeroLabel.Color == Color.White));
    }
}
