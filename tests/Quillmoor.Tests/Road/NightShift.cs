/*
 * Starts long work at the end of a day's play and gathers it in the next morning. Begin settles
 * the floors, then visits the restaurant, the shop and the expeditions and keeps in the running
 * list those that took the visit; End visits these again and empties the list. Innkeeper calls
 * Begin in Sleep and End in Rise, which may also come without a night before it and then finds the
 * list empty.
 */
namespace Quillmoor.Tests.Road;

/// <summary>What the heroes do while nobody plays: build, cook, brew and explore.</summary>
internal sealed class NightShift(Innkeeper player)
{
    private const int MostExpeditions = 3;

    private readonly List<LongWork> running = [];

    public void Begin()
    {
        List<HeroData> party = StrongestParty.Heroes;
        RaiseFloor floors = new(RequestRules.AllFloors, int.MaxValue);
        while (RaiseFloor.TryCollect(player) || floors.TryBegin(player)) { }
        running.AddRange(Works(party).Where(work => work.TryVisit(player, out _)));
    }

    public void End()
    {
        while (RaiseFloor.TryCollect(player)) { }
        running.ForEach(work => work.TryVisit(player, out _));
        running.Clear();
    }

    /// <param name="party">Fights again tomorrow, and a trip may take longer than the night.</param>
    private IEnumerable<LongWork> Works(List<HeroData> party)
    {
        PlayerData inn = Game.PlayerData;
        if (inn.LevelManager.FindLevel(LevelType.Restaurant) is not null) yield return new Make(MenuItemType.Restaurant);
        if (inn.LevelManager.FindLevel(LevelType.Shop) is not null) yield return new Make(MenuItemType.AlchemyRoom);
        IEnumerable<int> spots = inn.ExplorationRegionDataManager.Unlocked.OrderByDescending(FindsAt).ThenByDescending(spot => spot);
        // The limit counts the spots tried: one that refuses the visit is not replaced by a
        // fourth.
        foreach (int spot in spots.Take(MostExpeditions)) yield return new Explore($"{spot}", party);
    }

    /// <summary>Of what the player misses most.</summary>
    private double FindsAt(int spot)
    {
        return Game.ItemDropSetManager.ExpectedCount(ExplorationManager.FindsAt(Game.ExplorationSpec.GetSpec(spot))!.id, player.Campaign.SoughtItem);
    }
}
