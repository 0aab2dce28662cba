/*
 * Raises guild floors over time. Start pays the guild's points, opens a work for the floor and
 * sends the first heroes; Send and Accelerate then change what each volunteer contributes. Nothing
 * ticks: the end is worked out from banked points, speeds and the goal of the next level, so
 * points are banked before a speed changes. Complete closes a finished work and raises the floor.
 * It pays neighbours at once and leaves other volunteers a record, which Collect or TakeUnseen
 * pays out later. Guild.Works holds the running works, while each account's GuildReinforceStatus
 * holds the hero ids, and the two must change together.
 */
namespace Quillmoor.Server.Guilds;

/// <summary>Raising a guild's floors with the heroes of its members. Which heroes a member has sent stands in that member's account.</summary>
internal sealed class GuildWorks(Realm realm) : RealmPart(realm)
{
    private const int HeroesLentByANeighbour = 2;

    /// <summary>The floors that were finished while the player was not looking.</summary>
    public static Dictionary<GuildFloorType, GuildReinforceCompleteInfo> UnseenBy(Player player) => player.Record<Unseen>("guild-works").Floors;

    /// <summary>Null at the highest level.</summary>
    public GuildReinforceSpec? NextLevel(Guild guild, GuildFloorType floor) =>
        Tables.GuildReinforce.FindByFloorTypeAndLevel(floor, guild.LevelOf(floor) + 1);

    /// <summary>
    /// The floor must have a work, or the lookup throws; callers check that first or go through the
    /// keys of Works.
    /// </summary>
    public bool IsFinished(Guild guild, GuildFloorType floor) =>
        guild.Works[floor].End(Goal(guild, floor)) <= Clock.Now + ServerClock.Tolerance;

    /// <summary>The neighbours among the members lend a hand at once.</summary>
    public void Start(Guild guild, GuildFloorType floor, Player master, List<long> heroIds)
    {
        // All three checks come before the points are taken and the work is opened.
        GuildReinforceSpec next = Require.Present(NextLevel(guild, floor), ServerFailureType.NoSpec);
        Require.That(guild.Level >= next.Class, ServerFailureType.NotEnoughGuildLevel);
        Require.That(guild.Points >= next.ReinforceGuildPointCost, ServerFailureType.NotEnoughGuildPoint);
        guild.Points -= next.ReinforceGuildPointCost;
        // The work must be in place before Send, which looks it up by floor.
        guild.Works[floor] = new() { Updated = Clock.Now };
        // The master goes first and so becomes Volunteers[0], the entry to which Withdraw hands a
        // leaving member's points.
        Send(guild, floor, master, heroIds);
        // The master is left out because a second Send would replace the heroes just chosen.
        foreach (GuildMember member in guild.Members.Where(member => member.UserId != master.UserId && Realm.Neighbours.Contains(member.UserId)))
        {
            Player neighbour = Realm.Neighbours.Visit(member.UserId);
            // The pattern matches a list with at least one hero, so a neighbour with nobody free
            // is passed over.
            if (Lendable(neighbour) is [_, ..] lent) Send(guild, floor, neighbour, lent);
        }
    }

    /// <summary>Replaces the heroes that the member has on the floor.</summary>
    public void Send(Guild guild, GuildFloorType floor, Player member, List<long> heroIds)
    {
        // An empty list calls the member's heroes back, which the guild's master may not do.
        Require.That(heroIds.Count > 0 || member.UserId != guild.MasterId, ServerFailureType.MasterMustVolunteerHero);
        member.Account.GuildReinforceStatus.Remove(floor);
        List<HeroInfo> heroes = heroIds.Count == 0 ? [] : Roster.Idle(member, heroIds, SharedConstants.MostGuildWorkers);
        // One hero of each kind: three heroes of which two share a kind leave two after
        // DistinctBy, and 2 != 3 refuses the request.
        Require.That(heroes.DistinctBy(KindOf).Count() == heroes.Count, ServerFailureType.InvalidHero);

        // Writes out a mastery that is still its kind's first, since other members' clients add them up.
        foreach (HeroInfo hero in heroes) Roster.AddMastery(hero, HeroMasteryType.Build, 0);
        GuildWork work = guild.Works[floor];
        // Settles what was earned up to now at the old speed. If the speed changed first, the time
        // since the last banking would count at the new one.
        work.Bank(Goal(guild, floor), Clock.Now);
        if (heroes.Count > 0) member.Account.GuildReinforceStatus[floor] = heroIds;
        // The entry is added only once, so a member who sends other heroes keeps the points and
        // accelerations gathered so far.
        if (heroes.Count > 0 && work.Find(member.UserId) is null) work.Volunteers.Add(new() { UserId = member.UserId });
        // Also runs for an empty list, so that a member who called the heroes back stays a
        // volunteer, with the speed of no heroes. Somebody who never sent any has no entry, and
        // nothing is set.
        work.Find(member.UserId)?.Speed = CommonCalculator.CurrentGuildReinforceSpeedPerUser(Tables.Constants, heroes);
    }

    public void Accelerate(Guild guild, GuildFloorType floor, Player member)
    {
        const ServerFailureType refusal = ServerFailureType.GuildReinforceCannotBeAccelerated;
        // Refuses both a floor without a work and a member who has no part in it. It must precede
        // IsFinished, which expects the work to exist.
        GuildWork.Volunteer volunteer = Require.Present(guild.Works.GetValueOrDefault(floor)?.Find(member.UserId), refusal);
        Require.That(!IsFinished(guild, floor), refusal);
        // Looked up by the boosts this volunteer has already bought: the first asks for 0, the
        // second for 1. When the table has no further entry, the request is refused before any
        // gems are paid.
        GuildReinforceAccelerateSpec boost = Require.Present(Tables.GuildReinforce.GetAccelSpec(volunteer.Accelerations), refusal);
        Wallet.Pay(member, CostType.Gem, boost.GemCost);
        guild.Works[floor].Bank(Goal(guild, floor), Clock.Now);
        volunteer.Points += boost.AcceleratePoint;
        volunteer.Accelerations++;
    }

    /// <summary>For any member, since the master may stay away. Who comes after another gets the same, and is paid as well.</summary>
    public GuildReinforceCompleteInfo Collect(Guild guild, GuildFloorType floor, Player member)
    {
        // A waiting record comes first, even if the floor is being raised again. Otherwise
        // Complete runs and leaves a record for each volunteer who is not a neighbour, perhaps for
        // this member too.
        GuildReinforceCompleteInfo result = UnseenBy(member).GetValueOrDefault(floor) ?? Complete(guild, floor);
        // Remove is true only when a record was there, so a volunteer is paid once, and a member
        // who took no part sees the result without pay.
        if (UnseenBy(member).Remove(floor)) Pay(member, result);
        return result;
    }

    /// <summary>The record names the level that the floor has left, and the heroes as they were before their reward.</summary>
    private GuildReinforceCompleteInfo Complete(Guild guild, GuildFloorType floor)
    {
        GuildWork work = Require.Present(guild.Works.GetValueOrDefault(floor), ServerFailureType.GuildFloorIsNotReinforcing);
        Require.That(IsFinished(guild, floor), ServerFailureType.GuildReinforceIsNotCompleted);
        int level = guild.LevelOf(floor);
        // Built before anything is cleared, since Detail still needs the work, the floor's old
        // level and the hero ids in each account.
        GuildReinforceCompleteInfo result = new()
        {
            FloorType = floor,
            FloorLevel = level,
            ParticipatedUserInfos = work.Volunteers.ConvertAll(volunteer => Detail(guild, floor, volunteer)),
        };
        foreach (Player member in work.Volunteers.Select(volunteer => Players[volunteer.UserId]))
        {
            member.Account.GuildReinforceStatus.Remove(floor);
            // Neighbours are paid on the spot; for the others the record waits until they collect
            // it or take it with the unseen ones.
            if (Realm.Neighbours.Contains(member.UserId)) Pay(member, result);
            else UnseenBy(member)[floor] = result;
        }

        guild.Works.Remove(floor);
        // A floor at level 3 becomes 4 here, while the record keeps 3, the level under which Pay
        // looks up the reward.
        guild.FloorLevels[floor] = level + 1;
        return result;
    }

    /// <summary>Pays the member for them, as a client does that shows them.</summary>
    public Dictionary<GuildFloorType, GuildReinforceCompleteInfo> TakeUnseen(Player member)
    {
        // A copy, because the stored dictionary is cleared below and the caller would otherwise
        // receive an empty one.
        Dictionary<GuildFloorType, GuildReinforceCompleteInfo> unseen = new(UnseenBy(member));
        foreach (GuildReinforceCompleteInfo result in unseen.Values) Pay(member, result);
        UnseenBy(member).Clear();
        return unseen;
    }

    /// <summary>Sends a leaving member's heroes home. What they have built stays, in the master's name; what is done is paid.</summary>
    public void Withdraw(Guild guild, Player member)
    {
        // Must run before the account is cleared: the records of finished works take their heroes
        // from the ids stored there, and those heroes are the ones that get paid.
        CompleteFinished(guild);
        member.Account.GuildReinforceStatus.Clear();
        foreach ((GuildFloorType floor, GuildWork work) in guild.Works)
        {
            // The master is passed over, as the points would have nobody else to go to.
            if (member.UserId == guild.MasterId || work.Find(member.UserId) is not { } volunteer) continue;
            // Banking first makes the points handed over include what was earned up to this
            // moment.
            work.Bank(Goal(guild, floor), Clock.Now);
            work.Volunteers.Remove(volunteer);
            // The master's entry: with 500 points there and 300 from the leaver, it now holds 800.
            // The leaver's accelerations are not carried over.
            work.Volunteers[0].Points += volunteer.Points;
        }
    }

    /// <summary>A computer master finishes what is done, and keeps one work going: the cheapest.</summary>
    public void LetNeighboursBuild(Guild guild)
    {
        if (!Realm.Neighbours.Contains(guild.MasterId)) return;
        CompleteFinished(guild);
        // Cheapest is null when no floor has a next level that the guild's level allows. If the
        // cheapest costs too much, so do the others, and the guild waits.
        if (guild.Works.Count > 0 || Cheapest(guild) is not { } next || next.ReinforceGuildPointCost > guild.Points) return;
        Player master = Realm.Neighbours.Visit(guild.MasterId);
        Start(guild, next.GuildFloorType, master, Lendable(master));
    }

    /// <summary>Among the levels that the guild's own level allows.</summary>
    public GuildReinforceSpec? Cheapest(Guild guild) => Tables.GuildReinforce.AllFloorTypes
        .Select(floor => NextLevel(guild, floor)).Where(next => next?.Class <= guild.Level).MinBy(next => next!.ReinforceGuildPointCost);

    /// <summary>
    /// Taking one hero of each kind meets the rule that Send enforces. The list may hold fewer than
    /// the limit, or none.
    /// </summary>
    public List<long> Lendable(Player player) =>
        [.. Roster.Free(player).DistinctBy(KindOf).Take(HeroesLentByANeighbour).Select(hero => hero.InstanceID)];

    public GuildFloorStatusInfo Status(Guild guild, GuildFloorType floor, Player reader)
    {
        GuildFloorStatusInfo status = new() { FloorType = floor, Level = guild.LevelOf(floor), ReinforceUserInfos = [] };
        // Without a work only the floor and its level are filled in, and the list of volunteers
        // stays empty.
        if (!guild.Works.TryGetValue(floor, out GuildWork? work)) return status;
        status.IsReinforcing = true;
        status.ReinforceEndTime = work.End(Goal(guild, floor));
        status.ReinforceUserInfos = work.Volunteers.ConvertAll(volunteer => Short(floor, work, volunteer, status.ReinforceEndTime));
        if (work.Find(reader.UserId) is { } own) status.MyReinforceInfo = Detail(guild, floor, own);
        return status;
    }

    /// <summary>
    /// Needs the work to be still in guild.Works. Progress is reckoned to the earlier of the end
    /// and now: for a work that ended at 10:00 and is read at 10:30, it stands as of 10:00.
    /// </summary>
    public GuildReinforceDetailUserInfo Detail(Guild guild, GuildFloorType floor, GuildWork.Volunteer volunteer)
    {
        GuildWork work = guild.Works[floor];
        UTCDateTime end = work.End(Goal(guild, floor));
        GuildReinforceShortUserInfo brief = Short(floor, work, volunteer, end);
        // The heroes go through JSON and back to become copies, so a later reward does not alter a
        // stored record. Several volunteers can be top accelerators if they tie, but nobody is
        // with zero.
        return new()
        {
            UserID = brief.UserID,
            UserName = brief.UserName,
            Mascot = brief.Mascot,
            FloorType = floor,
            AccelerationCount = volunteer.Accelerations,
            ReinforcePoint = CommonCalculator.CurrentGuildReinforceProgressPerUser(brief, end < Clock.Now ? end : Clock.Now),
            ReinforceSpeed = volunteer.Speed,
            Heroes = JsonSerializer.Deserialize<List<HeroInfo>>(JsonSerializer.Serialize(HeroesOn(floor, Players[volunteer.UserId])))!,
            TopAccelerator = volunteer.Accelerations > 0 && volunteer.Accelerations == work.Volunteers.Max(other => other.Accelerations),
        };
    }

    private void CompleteFinished(Guild guild)
    {
        // The list is fixed before the loop because Complete removes entries from the dictionary
        // being searched.
        foreach (GuildFloorType done in guild.Works.Keys.Where(floor => IsFinished(guild, floor)).ToList()) Complete(guild, done);
    }

    /// <summary>
    /// Gives the points as last banked, with their time and the speed, from which progress at a
    /// later moment can be reckoned.
    /// </summary>
    private GuildReinforceShortUserInfo Short(GuildFloorType floor, GuildWork work, GuildWork.Volunteer volunteer, UTCDateTime end) => new()
    {
        UserID = volunteer.UserId,
        UserName = Players[volunteer.UserId].Account.name,
        Mascot = Players[volunteer.UserId].Account.AccountMascot,
        FloorType = floor,
        AccelerationCount = volunteer.Accelerations,
        ReinforcePoint = volunteer.Points,
        ReinforceSpeed = volunteer.Speed,
        LastPointUpdatedTime = work.Updated,
        CompletedTime = end,
    };

    /// <summary>Some of the heroes may have gone since the work was finished.</summary>
    private void Pay(Player member, GuildReinforceCompleteInfo result)
    {
        // The member must be among the record's participants. That holds because Complete pays, or
        // leaves records for, volunteers only.
        int reward = Tables.GuildReinforce.FindByFloorTypeAndLevel(result.FloorType, result.FloorLevel)!.RewardBuildPoint;
        foreach (HeroInfo sent in result.ParticipatedUserInfos.Find(user => user.UserID == member.UserId)!.Heroes)
        {
            if (member.Heroes.TryGetValue(sent.InstanceID, out HeroInfo? hero)) Roster.AddMastery(hero, HeroMasteryType.Build, reward);
        }
    }

    /// <summary>
    /// The goal belongs to the level being built, one above the present. Start refuses a floor
    /// without a next level, so a running work has one.
    /// </summary>
    private int Goal(Guild guild, GuildFloorType floor) => NextLevel(guild, floor)!.ReinforceCompletePoint;

    /// <summary>
    /// Empty when the member has nobody on the floor. An id whose hero is no longer in the account
    /// throws.
    /// </summary>
    private static List<HeroInfo> HeroesOn(GuildFloorType floor, Player member) =>
        member.Account.GuildReinforceStatus.GetValueOrDefault(floor, []).ConvertAll(id => member.Heroes[id]);

    private static string KindOf(HeroInfo hero) => PartyRules.KindOf(hero.UniqueName);

    private sealed class Unseen
    {
        public Dictionary<GuildFloorType, GuildReinforceCompleteInfo> Floors { get; set; } = [];
    }
}
