namespace Quillmoor;

/// <summary>Builds heroes of every kind and their bodies, and knows those of the player by id.</summary>
public sealed partial class HeroDataManager
{
    /// <summary>The player's heroes, and those that a tutorial lends.</summary>
    public Dictionary<long, HeroData> HeroIdMap { get; } = [];

    /// <summary>The hero inventory, in the order of hiring.</summary>
    public List<HeroData> AllHiredHeroes { get; } = [];

    /// <summary>Hired heroes that have a body.</summary>
    public List<HeroData> ActiveHiredHeroes { get; } = [];

    public List<HeroData> AllVisitedHeroes { get; } = [];

    public int HeroCount => HeroIdMap.Count;

    private static AccountData Account => Game.PlayerData.AccountData;

    public static HeroDataManager Create() => new();

    public bool ContainsId(long instanceID) => HeroIdMap.ContainsKey(instanceID);

    public HeroData FindById(long instanceID) =>
        TryFindById(instanceID) ?? throw new KeyNotFoundException("Failed to find Hero InstanceID : " + instanceID);

    public HeroData? TryFindById(long instanceID) => HeroIdMap.GetValueOrDefault(instanceID);

    /// <summary>This very record, not a copy with its id.</summary>
    public bool Contains(HeroData hero) => TryFindById(hero.InstanceID) == hero || AllHiredHeroes.Contains(hero);

    public void LoadFromServer(AccountInfo info)
    {
        foreach (HeroInfo hero in info.HeroInventory.Values.Where(IsKnown)) CreateHeroDataFromHeroInfo(hero, isMine: true);
    }

    /// <summary>
    /// Known heroes keep their records, and with them body, job and listeners. A scene in which one leaves for good plays on
    /// when the server has long let the hero go, and removes it at its end.
    /// </summary>
    public void RefreshHeroInventory(int invenSize, Dictionary<long, HeroInfo> heroes)
    {
        Account.HeroInventorySize = invenSize;
        List<HeroData> gone = AllHiredHeroes.FindAll(hero => !heroes.ContainsKey(hero.InstanceID) && !Game.InnHeroCountManager.MustStay(hero));
        if (gone.Count > 0) Game.PlayerData.FormationDataManager.RemoveHeroesInParty(gone);
        foreach (HeroData hero in gone) HeroProcedure.RemoveHero(hero);
        foreach (HeroData hired in AllHiredHeroes) HeroIdMap[hired.InstanceID] = hired;
        foreach (HeroInfo info in heroes.Values.Where(IsKnown))
        {
            if (TryFindById(info.InstanceID) is { IsHired: true } known) Update(known, info);
            else CreateHeroDataFromHeroInfo(info, isMine: true);
        }
    }

    public void SetHiredHero(HeroData hero)
    {
        if (AllHiredHeroes.Exists(hired => hired.InstanceID == hero.InstanceID)) return;
        AllHiredHeroes.Add(hero);
        Meet(hero.HeroSpec);
        hero.FoeType = ActorFoeType.Friend;
    }

    public void SetActiveHiredHero(HeroData hero)
    {
        if (!ActiveHiredHeroes.Contains(hero)) ActiveHiredHeroes.Add(hero);
    }

    public void DeactivateHiredHero(HeroData heroData) => ActiveHiredHeroes.Remove(heroData);

    /// <param name="keepBedroomBuff">For a hero who comes back under the same id, as after an evolution.</param>
    public void RemoveHeroData(long instanceID, bool keepBedroomBuff = false)
    {
        if (!HeroIdMap.Remove(instanceID)) return;
        if (!keepBedroomBuff) Game.BedManager.RemoveHero(instanceID);
        ActiveHiredHeroes.RemoveAll(hero => hero.InstanceID == instanceID);
        AllHiredHeroes.RemoveAll(hero => hero.InstanceID == instanceID);
        Game.NewMarkControl.ForgetHero(instanceID);
    }

    /// <summary>Marks the hero as not yet seen.</summary>
    public void CheckAsNewHero(HeroData hero) => Game.PlayerData.LocalStorage.NewHeroStroage.Add(hero.InstanceID);

    /// <summary>One bad record must not close the inn.</summary>
    private static bool IsKnown(HeroInfo hero)
    {
        bool isKnown = Game.HeroSpec.ContainsHeroSpecByName(hero.UniqueName);
        if (!isKnown) LoggerQM.Error($"The hero {hero.InstanceID} is left out: there is no kind '{hero.UniqueName}'.");
        return isKnown;
    }

    /// <summary>The kind stands in the guest book from then on, also when nobody of it stays.</summary>
    public static void Meet(HeroSpec spec)
    {
        if (!Account.CollectedHeroSet.Contains(spec.UniqueName)) Account.CollectedHeroSet.Add(spec.UniqueName);
        AccountMascotProcedure.TryUnlockAccountMascot(spec);
    }

    private static void Update(HeroData hero, HeroInfo info)
    {
        HeroSpec spec = Game.HeroSpec.FindByName(info.UniqueName);
        bool isIdle = hero.ActionType.IsActionType(HeroActionType.DoNothing) && !Game.InnHeroCountManager.MustStay(hero);
        if (isIdle && spec.ActorName != hero.HeroSpec.ActorName) HeroProcedure.RemoveHeroActorOnly(hero);
        hero.ChangeHeroSpec(spec);
        hero.SetHeroType(spec);
        Meet(spec);

        // What a run has brought is added when its result is shown.
        if (!hero.ActionType.HasActionType(HeroActionType.Dungeon))
        {
            hero.CurrentLevel = info.CurrentLevel;
            hero.CurrentExp = info.CurrentExp;
        }

        hero.ReinforceLevel.Level = info.ReinfoceLevel;
        hero.IsLocked = info.IsLocked;
        hero.HeroSkill.ResetSkill(info.HeroSkill);
        SetMastery(hero, info.ExplorationPoint, info.BlacksmithPoint, info.CookPoint, info.AlchemyPoint, info.BuildPoint);
        HeroProcedure.EquipItems(hero, info.EquipmentsPacked);

        // A hero in a fight must not be healed by this.
        if (isIdle) HeroProcedure.ReadyForBattle(hero);
    }

    private void Register(HeroData hero)
    {
        // The arena builds the player's party once more; the records that are fighting stay the known ones.
        if (TryFindById(hero.InstanceID)?.ActionType.IsActionType(HeroActionType.PvP) != true) HeroIdMap[hero.InstanceID] = hero;
        if (hero.IsHired) SetHiredHero(hero);
    }
}
