namespace Quillmoor.Tests.Road;

/// <summary>Raises the floor that is asked for, or the lowest of all. Several can be worked on at once.</summary>
/// <param name="level">Nothing is spent on what has reached it.</param>
internal sealed class RaiseFloor(string target, int level) : IErrand
{
    private IEnumerable<LevelType> Floors => target == RequestRules.AllFloors ? CommonCalculator.ReinforcedFloors : [Enum.Parse<LevelType>(target)];

    public bool TryRun(Innkeeper player)
    {
        if (TryBegin(player)) return true;
        if (Works.MinBy(work => work.EndTime) is not { } next) return false;
        player.Wait(next.EndTime - TimeManager.Now);
        return true;
    }

    /// <summary>Takes over a floor that is done.</summary>
    public static bool TryCollect(Innkeeper player)
    {
        if (Works.FirstOrDefault(work => work.EndTime <= TimeManager.Now) is not { } done) return false;
        LevelType floor = Game.PlayerData.LevelManager.FindById(done.LevelID).Spec.Type;
        player.Step(() => PressIn(floor, "Collect"));
        return true;
    }

    /// <summary>Sends idle heroes to the lowest floor that can rise. False if there are too few, or something is missing.</summary>
    public bool TryBegin(Innkeeper player)
    {
        int limit = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!.Level;
        LevelType? lowest = Floors.Append(LevelType.InnOwnerRoom)
            .Where(floor => PlayerHoldings.Current.LevelOf(floor) < level)
            .Where(floor => FloorReinforce.GetNextReinforceSpec(floor) is { } next && Game.InnOwnerRoomSpecManager.Allows(next, limit))
            .Where(floor => FloorReinforce.StatusOf(Game.PlayerData.LevelManager.FindLevel(floor)) is null)
            .OrderBy(PlayerHoldings.Current.LevelOf).Select(floor => (LevelType?)floor).FirstOrDefault();
        bool hasBegun = false;
        if (lowest is { } chosen)
        {
            player.Step(() =>
            {
                PressIn(chosen, "Start");
                hasBegun = TimedWork.TryEmploy();
            });
        }

        return hasBegun;
    }

    private static IEnumerable<FloorReinforceStatusInfo> Works => PlayedGame.Account.FloorReinforceStatus.Values;

    private static void PressIn(LevelType floor, string button)
    {
        Hand.Open(MenuCategoryType.Inn, MenuItemType.Library);
        Hand.Press("Upgrades tab/Picture");
        Hand.ScrollToAndPress(() => [.. Scene.FindAll<FloorReinforceListItem>().Where(row => row.FloorType == floor)
            .Select(row => row.Owner.FindObject(button, inactive: false)).OfType<SceneObject>()], "Upgrades/View");
    }
}
