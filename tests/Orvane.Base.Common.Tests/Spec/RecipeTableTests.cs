/*
 * Checks which recipes the restaurant and alchemy managers offer, using small tables written in
 * the tests. The tables name just the columns a case needs. Both managers return pairs keyed by
 * the recipe's id, so the tests compare keys.
 */
namespace Orvane.Base.Common.Tests.Spec;

public class RecipeTableTests
{
    [Fact]
    public void AWindowListsNoClosedDishAndNoneOfAnEventThatIsOver()
    {
        RestaurantSpecManager dishes = new(new Tables
        {
            ["RestaurantSpec_Data"] = """
                UniqueIndex,MakeLevel,IsOpen,EventType,CollaborationType
                1,9,True,Invalid,None
                2,1,False,Invalid,None
                3,1,True,Invalid,Gorvath
                4,1,True,CollaborationDungeon,Gorvath
                """,
        });
        // Dish 2 is closed, and 3 and 4 belong to a collaboration that is not running when there
        // are no events. Dish 1 stays despite its level of 9, as no level is asked for here.
        Assert.Equal([1], dishes.AvailableSpec(events: null, onlyOpened: true, default(UTCDateTime)).Select(row => row.Key));
        // Asked by level, the list drops dish 1, which needs 9, and the closed dish 2, but keeps
        // the collaboration dishes.
        Assert.Equal([3, 4], dishes.AvailableSpec(level: 8).Select(row => row.Key));
    }

    [Fact]
    public void PotionsComeByTheirIdsAndUseUpOnlyTheMaterialsThatAreNamed()
    {
        AlchemySpecManager potions = new(new Tables
        {
            ["AlchemySpec_Data"] = """
                UniqueID,AlchemyMakeLevel,Material1,Quantity1,Material5,Quantity5,IsOpen
                7,2,0,4,55,2,True
                3,1,11,1,0,0,True
                """,
        });
        // Sorted by id, although the table has 7 before 3.
        Assert.Equal([3, 7], potions.AvailableSpec(onlyOpened: true).Select(row => row.Key));
        // Material 0 means an empty slot, so its quantity of 4 is ignored. Slots may have gaps:
        // the fifth is read although the first is empty.
        Assert.Equal([(55, 2)], MaterialRules.Of(potions.FindByIndex(7)!));
    }
}
