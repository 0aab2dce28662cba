namespace Quillmoor.Server.Families;

/// <summary>What guests leave in the game room. Only the client sees them play, so a day has its limit, beyond which the answer is 0.</summary>
internal sealed class GameRoomFamily(Realm realm) : Family(realm)
{
    [Operation("/gameroom/start")]
    public GamerAfterPlayInfo Start(Player player, GamerInfo request)
    {
        Require.That(Floors.Find(player, LevelType.GameRoom)?.InstanceID == request.GameRoomID, ServerFailureType.NoLevel);
        Takings takings = player.Record<Takings>("gameroomtakings");
        if (!Clock.IsToday(takings.LastTime)) takings.Gold = 0;

        int gold = Math.Min(StakeOf(player, request.HeroID), SharedConstants.GameRoomGoldMaxADay - takings.Gold);
        takings.Gold += gold;
        takings.LastTime = Clock.Now;
        Wallet.Earn(player, CostType.Gold, gold);
        return new() { UsedGold = gold, IsLastOfDay = gold > 0 && takings.Gold == SharedConstants.GameRoomGoldMaxADay };
    }

    /// <summary>Townsfolk are unknown here, so they gamble like anybody.</summary>
    private int StakeOf(Player player, long heroId) => player.Heroes.TryGetValue(heroId, out HeroInfo? hero)
        ? Tables.Heroes.Find(Roster.SpecOf(hero).Personality)?.GamblingGold ?? 0
        : Rewards.Draw(Tables.Heroes.PersonalityList.Where(row => row.GamblingGold > 0), _ => 1).GamblingGold;

    private sealed class Takings
    {
        public int Gold;
        public UTCDateTime LastTime;
    }
}
