using System.Globalization;

namespace Quillmoor.Server.Services;

/// <summary>What the arenas share: weekly seasons, tickets, one open fight and a ranking. A family adds its paths, opponents and rewards.</summary>
/// <param name="kind">Names the arena's ladder, records and runs.</param>
internal abstract class Arenas(Realm realm, RetryDungeonType kind) : Family(realm)
{
    protected Ladder Ladder => field ??= new(Realm, Name, GameCalendar.WeekDays);

    protected virtual ArenaField Field => field ??= new(Realm, Name, Ladder);

    protected string Name => kind.ToString();

    private bool IsHonor => kind == RetryDungeonType.HonorArena;

    /// <summary>A fight that its season has left behind lets its heroes go.</summary>
    public override void CatchUp(Player player)
    {
        if (IsFighting(player) && !HasEntered(player)) Runs.Drop(player);
    }

    /// <summary>Who doesn't come back to the arena is paid as well.</summary>
    public override void AtLogin(Player player)
    {
        if (Field.RecordOf(player) is { Season: not null, IsCalculated: false } && !HasEntered(player)) Settle(player);
    }

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        if (!IsFighting(player)) return;
        ArenaRecord record = Field.RecordOf(player);
        Standing standing = StandingOf(player)!;
        info.Type = kind;
        info.ArenaBattlePlayer = record.Opponent!;
        info.MyPartyInfo = record.Party!.Formation;
        info.MyArenaScore = standing.Score;
        info.MyArenaRank = standing.Rank;
    }

    /// <summary>Once for each season that the player has entered, when they come back after its end.</summary>
    protected abstract void PaySeason(Player player, int season, Standing standing, int total);

    /// <summary>A fight was played to its end, won or lost, and the new score stands.</summary>
    protected virtual void OnFought(Player player, ArenaRecord record, int score) { }

    protected static string IdOf(int? season) => season?.ToString(CultureInfo.InvariantCulture) ?? "";

    protected ArenaStatusInfo StatusOf(Player player)
    {
        ArenaRecord record = Field.RecordOf(player);
        Standing? standing = StandingOf(player);
        return new()
        {
            Score = standing?.Score ?? 0,
            Rank = standing?.Rank ?? -1,
            TotalRank = Ladder.Count(Ladder.Season.Number),
            Ticket = Realm.ArenaTickets.Count(player, IsHonor),
            NextTicketSupplyTime = Realm.ArenaTickets.Of(player, IsHonor).NextSupply,
            WinningStreak = HasEntered(player) ? record.WinningStreak : 0,
            LastReceiveRewardScore = HasEntered(player) ? record.BestScore : 0,
            SeasonID = IdOf(record.Season),
            IsCalculated = record.IsCalculated,
            CurrentInBattlePlayer = HasEntered(player) ? record.Opponent! : null!,
            ArenaRewardEventActivated = GameCalendar.HasArenaRewardEvent(Ladder.Season.Number),
            HonorArenaSeasonIndex = HonorArenaRules.IndexOf(Ladder.Season),
            CurrentSeasonID = IdOf(Ladder.Season.Number),
            SeasonEndTime = Ladder.Season.End,
            TimeStamp = Clock.Now,
        };
    }

    /// <summary>
    /// Does nothing for who is in the running season already. Who has left it by a clock that was ahead finds the score there, and the rewards paid.
    /// </summary>
    protected void EnterSeason(Player player)
    {
        Settle(player);
        if (HasEntered(player)) return;
        ArenaRecord record = Field.RecordOf(player);
        record.Season = Ladder.Season.Number;
        record.IsCalculated = false;
        record.WinningStreak = 0;
        record.BestScore = StandingOf(player)?.Score ?? 0;
        record.Opponent = null;
        Ladder.SetScore(player.UserId, record.BestScore);
    }

    protected void Settle(Player player)
    {
        Field.CatchUp();
        Ladder.Settle(player.UserId, (season, standing) => PaySeason(player, season, standing, Ladder.Count(season)));
        Field.RecordOf(player).IsCalculated = !HasEntered(player);
    }

    /// <returns>How the last season that the player has entered has ended; null while it runs.</returns>
    protected SeasonEnd? SettleLast(Player player)
    {
        Settle(player);
        return Field.RecordOf(player) is { IsCalculated: true, Season: { } season } && Ladder.Find(player.UserId, season) is { } standing
            ? new(season, standing, Ladder.Count(season))
            : null;
    }

    protected ArenaStatusInfo Refill(Player player)
    {
        Wallet.Pay(player, CostType.Gem, Realm.ArenaTickets.Terms(IsHonor).TicketGems);
        Realm.ArenaTickets.Refill(player, IsHonor);
        return StatusOf(player);
    }

    /// <summary>Takes a ticket, or gems in its place, and the help item. A fight that was left open is lost.</summary>
    /// <param name="chooseOpponent">Gets the player's standing and party.</param>
    protected ArenaPlayerInfo Begin(Player player, ArenaBeginRequestInfo request, Func<Standing, ArenaParty, ArenaPlayerInfo> chooseOpponent)
    {
        PartyInfo sent = Require.Present(request.PartyInfo, ServerFailureType.PartyInfoInvalid);
        Dictionary<int, long> members = Roster.CheckParty(player, sent.FormationSpecIndex, sent.HeroList, hasReserves: false);
        Require.That(members.Values.ToHashSet().SetEquals(Require.Present(request.DungeonPartyInfo)), ServerFailureType.PartyInfoInvalid);
        if (request.UseGem) Wallet.Pay(player, CostType.Gem, Realm.ArenaTickets.Terms(IsHonor).TicketGems);
        else Realm.ArenaTickets.Spend(player, IsHonor);
        EnterSeason(player);
        End(player, isVictory: false);
        Runs.Enter(player, PartyType.Pvp, Name, request.DungeonPartyInfo, stamina: 0, request.HelpItemUniqueIndex);

        ArenaRecord record = Field.RecordOf(player);
        record.Party = Field.PartyOf(player, new(sent.FormationSpecIndex, members) { InstanceID = sent.InstanceID });
        ArenaField.Meet(record, chooseOpponent(StandingOf(player)!, record.Party));
        return record.Opponent!;
    }

    /// <summary>Without an open fight nothing happens. One whose run was given up is lost, whatever the client says.</summary>
    protected void End(Player player, bool isVictory)
    {
        ArenaRecord record = Field.RecordOf(player);
        if (record.Opponent is not { } opponent) return;
        Require.That(HasEntered(player), ServerFailureType.SeasonEnded);
        bool wasFought = IsFighting(player), isWon = isVictory && wasFought;
        int before = StandingOf(player)!.Score;
        int change = isWon
            ? CommonCalculator.HonorArenaVictoryRewardPoint(before, opponent.Score)
            : HonorArenaRules.LossOf(before, opponent.Score);
        Ladder.SetScore(player.UserId, before + change);
        Field.CountFight(record, isWon);
        record.Opponent = null;
        if (!wasFought) return;
        Runs.Drop(player);
        OnFought(player, record, StandingOf(player)!.Score);
    }

    /// <summary>As of the latest status that anybody has asked for.</summary>
    protected ArenaRankerShortProfile[] Ranking(ArenaLeaderboardSelectRequestInfo range) =>
        [.. Ladder.Range(Ladder.Season.Number, range.Start, range.End).Select(ProfileOf)];

    /// <summary>Somebody who has left since the ranking was shown has neither a name nor a party.</summary>
    protected ArenaPlayerInfo PartyOf(long userId) => Realm.Neighbours.FindAnybody(userId) is { } other
        ? Field.Describe(other)
        : new() { UserID = userId, UserName = "", Rank = -1, Party = [], PartyInfo = new() };

    protected ArenaRankerShortProfile ProfileOf(Standing standing)
    {
        AccountInfo? account = Players.FindById(standing.UserId)?.Account;
        return new()
        {
            UserID = standing.UserId,
            UserName = account?.name ?? "",
            Mascot = account?.AccountMascot!,
            Rank = standing.Rank,
            Score = standing.Score,
        };
    }

    private bool HasEntered(Player player) => Field.RecordOf(player).Season == Ladder.Season.Number;

    private bool IsFighting(Player player) => Runs.Current(player) is { Type: PartyType.Pvp } run && run.Stage == Name;

    private Standing? StandingOf(Player player) => Ladder.Find(player.UserId, Ladder.Season.Number);

    protected sealed record SeasonEnd(int Season, Standing Standing, int Total);
}
