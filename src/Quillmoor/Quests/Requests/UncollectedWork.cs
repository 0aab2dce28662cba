/*
 * Finds where finished but uncollected work would advance a request. FindPlaceFor first rules out
 * requests without a mission and those already completed, then asks FindRoomFor about the inn and,
 * only if no room fits, FindSpotFor about the explorations. Both build the deed that collecting
 * would count and test it with RequestRules.Matches, so the hint follows the same matching rule
 * for all kinds of work.
 */
using static Orvane.Network.API.Definitions.Spec.PubRareRequestMissionType;

namespace Quillmoor;

/// <summary>Timed work counts for quests only when it has been collected, so they say where it waits.</summary>
public static class UncollectedWork
{
    /// <summary>
    /// Pairs each room with the deed that its work counts as. The first match in this order is the
    /// one named.
    /// </summary>
    private static readonly (LevelType Room, Deed Deed)[] Jobs =
    [
        (LevelType.Shop, new(Alchemy)),
        (LevelType.Restaurant, new(Restaurant)),
        (LevelType.Bedroom, new(Bedroom)),
        (LevelType.Blacksmith, new(Blacksmith, WorkNames.Modify)),
        (LevelType.TrainingRoom, new(Training, WorkNames.Training)),
    ];

    private static GameInstance Game => GameInstance.Instance;

    /// <summary>The room or spot where finished work would bring the started request on; null for nowhere.</summary>
    public static string? FindPlaceFor(PubRequestSpec? request, int progress)
    {
        if (RequestRules.MissionOf(request) is not { } mission || RequestRules.IsCompleted(request, progress, PlayerHoldings.Current)) return null;
        if (FindRoomFor(mission) is { } room) return FloorTexts.GetLevelName(room);
        return FindSpotFor(mission) is { } spot ? Game.LocationNameLangSpec.FindByName(spot.UiSubNameId) : null;
    }

    private static LevelType? FindRoomFor(PubActingRequestSpec mission)
    {
        // Finished floor work comes before the jobs and leads to the owner's room, whichever floor
        // was raised.
        if (CommonCalculator.ReinforcedFloors.Any(IsFinished)) return LevelType.InnOwnerRoom;
        foreach ((LevelType room, Deed deed) in Jobs)
        {
            MenuItemType item = LevelTypeProcedure.GetMenuItemType(room);
            // The deed alone says only that this kind of work is wanted; the bottom menu's new
            // event for the room says that something waits there.
            if (RequestRules.Matches(mission, deed) && Game.GlobalObjects.InnBottomMenu.HasNewEvent(item)) return room;
        }

        return null;

        // A raised floor helps only while its level is below the goal: with a goal of 4, a floor
        // at level 3 counts and one at level 4 does not.
        bool IsFinished(LevelType floor) => RequestRules.Matches(mission, Deed.Raised(floor)) && FloorReinforce.IsFinishedOn(floor)
            && PlayerHoldings.Current.LevelOf(floor) < mission.ClearConditionNum;
    }

    /// <summary>
    /// A party counts from the very moment its end time is reached. The mission may also ask for a
    /// certain hero, so the party's members are checked besides the spot; without a fitting party
    /// the result is null.
    /// </summary>
    private static ExplorationSpec? FindSpotFor(PubActingRequestSpec mission) => Game.ExplorationManager.PartiesInExploration.Values
        .Where(party => party.EndTime <= TimeManager.Now)
        .Select(party => Deed.Explored(
            Game.ExplorationSpec.GetSpec(party.ExplorationIndex), ExplorationManager.MembersOf(party).Select(hero => hero.HeroSpec)))
        .FirstOrDefault(deed => RequestRules.Matches(mission, deed) && mission.CheckUsingHero(deed.Heroes))?.Spot;
}
