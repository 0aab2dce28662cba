/*
 * Checks the two choices a player makes about a list: which entries pass the filter, and which
 * keys sort it. The filter test presses buttons in sequence on one controller, so each step builds
 * on the marks left by the one before. The sorting test looks only at the order and number of the
 * keys, without sorting anything.
 */
using static Orvane.Network.API.Definitions.Types.EquipFilteringType;

namespace Quillmoor.Tests.UI2Tests;

public sealed class SortAndFilterTests : GameScene
{
    [Fact]
    public void AllFollowsTheOtherEntriesInTheListsOwnChoice()
    {
        WinFilterController filter = Scene.Build(() => Kit.FilterChoices("Filter", 500, 3, All, Weapon, Grade1), Table).Get<WinFilterController>()!;
        List<EquipFilteringType> chosen = [All];
        List<(bool IsChecked, bool IsListed)> heard = [];
        // The controller works on this very list, so the test can read the player's choice from it
        // after a press.
        filter.Init(chosen);
        // Records whether the list is already up to date when the event comes. Weapon's mark
        // changes four times below, but only its own two presses are heard, not the two changes
        // caused by All.
        filter.FilterItems[1].OnEquipFilteringChanged += (_, entry, isChecked) => heard.Add((isChecked, chosen.Contains(entry)));

        Assert.Equal(("--x", false), Press(1));
        Assert.Equal(("xxx", true), Press(1));
        Assert.Equal(("---", false), Press(0));
        Assert.Empty(chosen);
        Assert.Equal(("--x", false), Press(2));
        Assert.Equal([Grade1], chosen);
        Assert.Equal(("xxx", true), Press(0));
        Assert.Equal([(false, false), (true, true)], heard);

        (string, bool) Press(int index)
        {
            filter.FilterItems[index].OnCheckButtonClicked();
            return (string.Concat(filter.FilterItems.Select(item => item.CheckIcon.Active ? 'x' : '-')), FilteringTypeExtentions.IsAll(chosen));
        }
    }

    [Theory]
    [InlineData(HeroSortingType.HP, false, "HP Grade Honor", 12)]
    [InlineData(HeroSortingType.MasteryCook, false, "ActionType MasteryCook Grade", 14)]
    [InlineData(HeroSortingType.MasteryCook, true, "IsLocked ActionType MasteryCook", 15)]
    public void TheChosenKeyLeadsAndComesOnce(HeroSortingType key, bool usingLocked, string first, int count)
    {
        // ActionType precedes MasteryCook even though actionTypeFirst is false, and usingLocked
        // puts one more key in front, 14 + 1 = 15. The exact count would also catch the chosen key
        // being listed again further down.
        List<HeroSortingType> phases = SortingTypeExtentions.SortingMethodPhases(key, actionTypeFirst: false, usingLocked);
        Assert.Equal((first, count), (string.Join(' ', phases.Take(3)), phases.Count));
    }
}
