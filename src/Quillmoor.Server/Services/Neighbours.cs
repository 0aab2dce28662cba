using System.Security.Cryptography;

namespace Quillmoor.Server.Services;

/// <summary>
/// The computer innkeepers: accounts like any other, from beginner to master. They move in when somebody first asks for them,
/// and nothing runs for them in between: they catch up with the clock when somebody looks.
/// </summary>
internal sealed class Neighbours(Realm realm) : RealmPart(realm)
{
    public const int Count = 200;

    public const string AccountPrefix = "computer:";

    /// <summary>
    /// How far they grow, and in how many days. The rest is owed to who they are: if everybody became a master with the years,
    /// whoever moves in later or plays slowly would have no equals left.
    /// </summary>
    private const double MostGrowth = .3, DaysOfGrowth = 720;

    /// <summary>From here on they have legends among their heroes and master their skills, which power hardly tells.</summary>
    private const double ProgressToLegends = .8;

    /// <summary>In grades: how far a hero or a piece may lie from what the others of the party are.</summary>
    private const double Variety = 1.2;

    /// <summary>In grades. There is only one legend of each class, so the strongest like the grade below nearly as well.</summary>
    private const double HighestFavourite = (int)HeroGrade.Grade6 - .3, Indifference = .6;

    /// <summary>Seeds that lie side by side would draw much alike.</summary>
    private const int SeedsApart = 7919;

    private static readonly string[] FirstHalves =
    [
        "Ash", "Bram", "Clover", "Dun", "Elder", "Fern", "Gorse", "Hazel", "Ivy", "Juni", "Kettle", "Lark", "Moss", "Nettle", "Oat", "Plum",
        "Quince", "Rush", "Sorrel", "Thistle",
    ];

    private static readonly string[] SecondHalves = ["berry", "by", "combe", "dale", "foot", "gate", "ley", "mere", "pot", "wick", "wood", "worth"];

    /// <summary>Their user ids, from the least advanced to the most.</summary>
    public IReadOnlyCollection<long> Ids
    {
        get
        {
            if (Saved.Count == 0) MoveIn();
            return Saved.Ids;
        }
    }

    private SavedMap<Neighbour> Saved => Realm.Map<Neighbour>("neighbours");

    public bool Contains(long userId) => Saved.Contains(userId);

    /// <summary>A neighbour or a person; nobody if the account has been deleted.</summary>
    public Player? FindAnybody(long userId) => Contains(userId) ? Visit(userId) : Players.FindById(userId);

    /// <summary>A neighbour as they are by now.</summary>
    public Player Visit(long userId)
    {
        Player player = Realm.CatchUp(Players[userId]);
        double progress = ProgressOf(userId);
        if (!HasParty(player)) FormParty(player, progress, Realm.Random);
        player.Account.level = 1 + (int)(progress * (Tables.PlayerLevels.MaxLevel - 1));
        player.Account.lastLoginTime = LastCall(userId);
        Dictionary<ClassType, HeroSpec> favourites = FavouritesOf(userId);
        foreach (HeroInfo hero in player.Heroes)
        {
            hero.UniqueName = favourites[Roster.SpecOf(hero).HeroClassType].UniqueName;
            Grow(hero, progress);
        }

        HeroSpec leader = favourites.Values.ElementAt((int)(userId % favourites.Count));
        player.Account.AccountMascot = new() { SetID = leader.SetID, Grade = leader.Grade };
        int formationLevel = 1 + (int)(progress * (SharedConstants.MaxFormationLevel - 1));
        foreach (PartyInfo party in player.Account.PartyInfo.Values)
            party.FormationSpecIndex = player.Account.FormationInventory[0] + formationLevel - 1;
        return player;
    }

    /// <summary>
    /// Whom a neighbour sends where only heroes of one grade may fight: others in the places of their own, as far grown and in the same gear.
    /// </summary>
    public Dictionary<long, HeroInfo> PartyOfGrade(Player neighbour, HeroGrade grade)
    {
        Random taste = new((int)(neighbour.UserId * (int)HeroGrade.COUNT + (int)grade));
        return neighbour.Heroes.ToDictionary(hero => hero.InstanceID, StandIn);

        HeroInfo StandIn(HeroInfo hero)
        {
            List<HeroSpec> fitting = Tables.Heroes.CollectableHeroSpecs.FindAll(row =>
                row.Grade == grade && row.EvolutionLevel == 0 && row.HeroClassType == Roster.SpecOf(hero).HeroClassType);
            HeroInfo other = JsonSerializer.Deserialize<HeroInfo>(JsonSerializer.Serialize(hero))!;
            other.UniqueName = fitting[taste.Next(fitting.Count)].UniqueName;
            Grow(other, ProgressOf(neighbour.UserId));
            return other;
        }
    }

    /// <summary>
    /// The hero of each class whom a neighbour likes best. It follows from who they are, so that those of an old saved game have theirs, too.
    /// </summary>
    private Dictionary<ClassType, HeroSpec> FavouritesOf(long userId)
    {
        double start = Saved[userId].StartProgress;
        double grade = Math.Min(1, start / ProgressToLegends) * HighestFavourite;
        Random taste = new((int)Math.Round(start * Count) * SeedsApart);
        return Tables.Heroes.CollectableHeroSpecs.Where(row => row.EvolutionLevel == 0).GroupBy(row => row.HeroClassType)
            .ToDictionary(role => role.Key, role => role.MinBy(row => Distance(row) + taste.NextDouble() * Variety)!);

        double Distance(HeroSpec row) => Math.Max(0, Math.Abs((int)row.Grade - grade) - Indifference);
    }

    /// <summary>From 0 to 1. Nobody overtakes another, and the least and the most advanced stay where they are.</summary>
    private double ProgressOf(long userId)
    {
        Neighbour neighbour = Saved[userId];
        int days = Math.Max(0, (int)(Clock.Now - neighbour.MovedIn).TotalDays);
        double start = neighbour.StartProgress, growth = MostGrowth * Math.Min(1, days / DaysOfGrowth);
        return start + growth * start * (1 - start);
    }

    /// <summary>Each looks in once a day, at an hour of their own.</summary>
    private UTCDateTime LastCall(long userId)
    {
        UTCDateTime today = Clock.LastMidnight + TimeSpan.FromHours(userId % 23);
        return today <= Clock.Now ? today : today - TimeSpan.FromDays(1);
    }

    private void MoveIn()
    {
        // The same neighbours on every server, whatever has been drawn there before.
        Random random = new(Count);
        string[] names = [.. FirstHalves.SelectMany(first => SecondHalves.Select(second => first + second))];
        random.Shuffle(names);
        for (int i = 0; i < Count; i++)
        {
            // An account id is all that it takes to sign in, so theirs can't be guessed.
            Player player = NewAccount.Make(Realm, AccountPrefix + RandomNumberGenerator.GetHexString(32));
            string name = names[i];
            for (int number = 2; Players.IsTaken(name); number++) name = names[i] + number;
            Players.Rename(player, name);
            double progress = i / (Count - 1.0);
            Saved.Add(player.UserId, new() { StartProgress = progress, MovedIn = Clock.Now });
            FormParty(player, progress, random);
            Visit(player.UserId);
        }
    }

    /// <summary>Not if its heroes could not be read.</summary>
    private static bool HasParty(Player player) =>
        player.Account.PartyInfo.TryGetValue(player.Account.RecentlyUsedFormationID, out PartyInfo? party)
        && party.HeroList.Count > 0 && party.HeroList.Values.All(player.Heroes.Contains);

    private void FormParty(Player player, double progress, Random random)
    {
        foreach (long starter in player.Heroes.Ids.ToList()) Roster.Remove(player, starter, ServerFailureType.InvalidHero);
        double rarity = Math.Min(1, progress / ProgressToLegends) * (int)Rarity.Grade6;
        ItemSlotType lastSlot = ItemSlotType.Armor + (int)(progress * (ItemSlotType.HpRelic - ItemSlotType.Armor));
        FormationSpec formation = Tables.Formations.SpecList.First(row => row.UniqueID == player.Account.FormationInventory[0]);
        PartyInfo party = new() { InstanceID = Realm.NewId(), FormationSpecIndex = formation.UniqueID };
        Dictionary<ClassType, HeroSpec> favourites = FavouritesOf(player.UserId);
        foreach ((ClassType heroClass, int position) in PartyRules.FromFrontToBack.Zip(formation.PositionNumbers))
        {
            HeroInfo hero = Roster.Hire(player, favourites[heroClass]);
            party.HeroList[position] = hero.InstanceID;
            for (ItemSlotType slot = ItemSlotType.Weapon; slot <= lastSlot; slot++)
            {
                ItemGenBaseSpec item = Outfit.Fitting(Tables, heroClass, slot)
                    .MinBy(row => Math.Abs((int)row.Rarity - rarity) + random.NextDouble() * Variety)!;
                Outfit.GivePlain(Realm, hero, slot, item);
            }
        }
        player.Account.PartyInfo[party.InstanceID] = party;
        player.Account.RecentlyUsedFormationID = party.InstanceID;
    }

    private void Grow(HeroInfo hero, double progress)
    {
        int level = 1 + (int)(progress * (Tables.Constants.HeroMaxLevel - 1));
        HeroSpec spec = Roster.SpecOf(hero);
        while (spec.MaxLevel < level && Tables.Heroes.FindEvolvedByName(spec) is { } evolved) spec = evolved;
        hero.UniqueName = spec.UniqueName;
        hero.CurrentLevel = Math.Min(level, spec.MaxLevel);
        hero.HeroSkill = new HeroSkill(Tables.Skills, Tables.PassiveSkills, spec, skillInfo: null).GenSkillInfo();

        // Late, as with people, and far enough that the strongest player finds equals in the arena.
        double reinforced = progress * progress * progress;
        double skilled = Math.Min(1, progress / ProgressToLegends);
        Roster.SetSkillLevel(hero, 1 + (int)Math.Round(skilled * skilled * (HeroSkill.MaxLevel - 1)));
        hero.ReinfoceLevel = (int)(reinforced * SharedConstants.MaxHeroReinforceLevel);
        foreach (ItemInfo worn in hero.EquipmentsPacked.OfType<ItemInfo>())
            worn.ReinforceLevel = (int)(reinforced * SharedConstants.MaxItemReinforceLevel);
    }

    private sealed class Neighbour
    {
        /// <summary>From 0 to 1.</summary>
        public double StartProgress { get; set; }

        public UTCDateTime MovedIn { get; set; }
    }
}
