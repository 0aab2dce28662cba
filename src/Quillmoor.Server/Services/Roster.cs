namespace Quillmoor.Server.Services;

/// <summary>The only place where heroes come, grow and go.</summary>
internal sealed class Roster(Realm realm) : RealmPart(realm)
{
    public const int PartySize = PartyRules.Size;

    public HeroInfo Find(Player player, long heroId) =>
        player.Heroes.TryGetValue(heroId, out HeroInfo? hero) ? hero : throw new GameServerException(ServerFailureType.NoHero);

    public HeroSpec SpecOf(HeroInfo hero) => Tables.Heroes.FindByName(hero.UniqueName);

    /// <summary>With what a stay in a bed still adds.</summary>
    public HeroStats StatsOf(Player player, HeroInfo hero) => Tables.StatsOf(hero,
        player.Account.BedroomBuffs.TryGetValue(hero.InstanceID, out BedroomBuffInfo? buff) && buff.BuffFinishTime >= Clock.Now
            ? Tables.Bedroom.GetBuff(buff.BedLevel, Tables.PassiveSkills)
            : null);

    /// <summary>Worked out from the saved jobs and runs each time, so that no hero stays busy for ever.</summary>
    public HashSet<long> Busy(Player player) => [.. Realm.Families.SelectMany(family => family.BusyHeroes(player))];

    public List<HeroInfo> Free(Player player) => [.. player.Heroes.Ids.Except(Busy(player)).Select(id => player.Heroes[id])];

    /// <summary>At least one hero, all different, the player's own and free.</summary>
    public List<HeroInfo> Idle(Player player, IEnumerable<long>? heroIds, int most = PartySize)
    {
        List<HeroInfo> heroes = Require.Distinct(heroIds, 1, most, ServerFailureType.InvalidHero).ConvertAll(id => Find(player, id));
        Require.That(!Busy(player).Overlaps(heroes.Select(hero => hero.InstanceID)), ServerFailureType.BusyHero);
        return heroes;
    }

    public HeroInfo Idle(Player player, long heroId) => Idle(player, [heroId])[0];

    /// <summary>Own heroes of different kinds on the positions of an own formation. They may be busy: it is entering that needs idle ones.</summary>
    public Dictionary<int, long> CheckParty(Player player, int formationId, Dictionary<int, long>? members, bool hasReserves)
    {
        const ServerFailureType invalid = ServerFailureType.PartyInfoInvalid;
        List<int> positions = OwnedFormation(player, formationId).PositionNumbers;
        Require.Present(members, invalid);
        Require.That(members.Keys.All(position => positions.Contains(position) || (hasReserves && PartyRules.IsReserve(position))), invalid);
        Require.Distinct(members.Values.Select(id => PartyRules.KindOf(Find(player, id).UniqueName)), least: 1, members.Count, invalid);
        return members;
    }

    public FormationSpec OwnedFormation(Player player, int formationId)
    {
        Require.That(player.Account.FormationInventory.Contains(formationId), ServerFailureType.FormationNotFound);
        return Tables.Formations.FindByIndex(formationId)!;
    }

    /// <summary>A new hero of the first level, who also joins the collection and the mascots.</summary>
    public HeroInfo Hire(Player player, HeroSpec spec)
    {
        HeroInfo hero = new()
        {
            InstanceID = Realm.NewId(),
            UniqueName = spec.UniqueName,
            CurrentLevel = 1,
            LastDungeonTimeString = Clock.Now.ToWireString(),
            HiredTimeStampString = Clock.Now.ToWireString(),
            EquipmentsPacked = [.. new ItemInfo[(int)ItemSlotType.MAX]],
            HeroSkill = new HeroSkill(Tables.Skills, Tables.PassiveSkills, spec, skillInfo: null).GenSkillInfo(),
            AcquiredTime = Clock.Now,
        };
        player.Heroes.Add(hero.InstanceID, hero);
        Meet(player, spec);
        return hero;
    }

    /// <summary>The hero takes the next form, with its skills, and keeps everything else.</summary>
    public void Evolve(Player player, HeroInfo hero, HeroSpec nextForm)
    {
        hero.UniqueName = nextForm.UniqueName;
        hero.CurrentExp = 0;
        SetSkillLevel(hero, hero.HeroSkill.SkillLevel);
        Meet(player, nextForm);
    }

    /// <summary>The kind stands in the guest book from then on, also when nobody of it stays.</summary>
    public static void Meet(Player player, HeroSpec spec)
    {
        AccountInfo account = player.Account;
        if (!account.CollectedHeroSet.Contains(spec.UniqueName)) account.CollectedHeroSet.Add(spec.UniqueName);
        MascotRules.Unlock(account.AccountMascotUnlockState, spec);
        account.AccountMascot ??= new() { SetID = spec.SetID, Grade = spec.Grade };
    }

    public void SetSkillLevel(HeroInfo hero, int level)
    {
        HeroSkill skill = new(Tables.Skills, Tables.PassiveSkills, SpecOf(hero), skillInfo: null);
        skill.InitFromSpec(SpecOf(hero), level);
        hero.HeroSkill = skill.GenSkillInfo();
    }

    /// <summary>An idle hero leaves for good, with all that they wear, and is taken out of the saved parties.</summary>
    /// <param name="whenLocked">Each subject has a failure of its own for that.</param>
    public void Remove(Player player, long heroId, ServerFailureType whenLocked)
    {
        HeroInfo hero = Idle(player, heroId);
        Require.That(!hero.IsLocked, whenLocked);
        Require.That(!hero.EquipmentsPacked.Exists(worn => worn is { IsModifying: true }), ServerFailureType.BusyHero);
        player.Heroes.Remove(heroId);
        player.Account.BedroomBuffs.Remove(heroId);
        RemoveFrom(player.Account.PartyInfo, party => party.HeroList, heroId);
        RemoveFrom(player.Account.InfinitePartyInfo, party => party.HeroList, heroId);
    }

    public bool IsKnown(HeroInfo hero) => Tables.Heroes.ContainsHeroSpecByName(hero.UniqueName);

    /// <summary>Heroes whose kind has left the table can't be shown. They are kept, and come back when it does.</summary>
    public void SetLostKindsAside(Player player)
    {
        SavedMap<HeroInfo> aside = player.Map<HeroInfo>("heroes-aside");
        Move(player.Heroes, aside, hero => !IsKnown(hero));
        Move(aside, player.Heroes, IsKnown);

        static void Move(SavedMap<HeroInfo> from, SavedMap<HeroInfo> to, Predicate<HeroInfo> choice)
        {
            while (from.Find(choice) is { } hero)
            {
                from.Remove(hero.InstanceID);
                to.Add(hero.InstanceID, hero);
            }
        }
    }

    /// <summary>For heroes of whom something could not be read: their skills follow from kind and level.</summary>
    public void RestoreSkills(Player player)
    {
        while (player.Heroes.Find(hero => hero.HeroSkill?.ActiveSkillNames is null) is { } hero)
            SetSkillLevel(hero, Math.Max(1, hero.HeroSkill?.SkillLevel ?? 0));
    }

    /// <summary>The gems for reaching the highest level are in the mail when this returns.</summary>
    public void AddExperience(Player player, HeroInfo hero, long amount)
    {
        HeroSpec spec = SpecOf(hero);
        if (hero.CurrentLevel >= spec.MaxLevel) return;
        ExpGain gain = Tables.HeroLevels.AddExp(spec, hero.CurrentLevel, hero.CurrentExp, amount);
        hero.CurrentLevel = gain.Level;
        hero.CurrentExp = gain.Exp;
        if (gain.Level == spec.MaxLevel) RewardHighestLevel(player, spec);
    }

    /// <summary>Up to what the hero's kind can reach.</summary>
    public void AddMastery(HeroInfo hero, HeroMasteryType type, int points)
    {
        HeroSpec spec = SpecOf(hero);
        switch (type)
        {
            case HeroMasteryType.Alchemy: Add(ref hero.AlchemyPoint, spec.AlchemyPoint); break;
            case HeroMasteryType.Blacksmith: Add(ref hero.BlacksmithPoint, spec.BlacksmithPoint); break;
            case HeroMasteryType.Cook: Add(ref hero.CookPoint, spec.CookPoint); break;
            case HeroMasteryType.Build: Add(ref hero.BuildPoint, spec.BuildPoint); break;
            case HeroMasteryType.Exploration: Add(ref hero.ExplorationPoint, spec.ExplorationPoint); break;
        }

        void Add(ref int mastery, int ofKind) =>
            mastery = CommonCalculator.MasteryPoint(Tables.Heroes, HeroInfoStats.MasteryOrDefault(mastery, ofKind), points, hero.UniqueName, type);
    }

    private void RewardHighestLevel(Player player, HeroSpec spec)
    {
        AccountInfo account = player.Account;
        bool isFirst = !account.MaxLevelHeroSet.Contains(spec.UniqueName);
        if (isFirst) account.MaxLevelHeroSet.Add(spec.UniqueName);
        Realm.HeroMaxLevelEvent.Count(player, spec);
        Mail.Send(player,
            isFirst ? SharedConstants.MailType_HeroFirstMaxLevelReward : SharedConstants.MailType_HeroRepeatedMaxLevelReward,
            Goods.Of(CostType.Gem, isFirst ? Tables.Constants.HeroFirstMaxLevelGemRewardCount : Tables.Constants.HeroRepeatedMaxLevelGemRewardCount));
        Progress.Report(player, QuestSpec.MissionTypes.MaxLevelHeroCount);
    }

    private static void RemoveFrom<T>(Dictionary<long, T> parties, Func<T, Dictionary<int, long>> membersOf, long heroId)
    {
        foreach ((long partyId, T party) in parties)
        {
            Dictionary<int, long> members = membersOf(party);
            foreach ((int position, long member) in members)
            {
                if (member == heroId) members.Remove(position);
            }
            if (members.Count == 0) parties.Remove(partyId);
        }
    }
}
