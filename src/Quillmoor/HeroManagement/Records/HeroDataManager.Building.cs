/*
 * Builds HeroData records from a kind, from the server's HeroInfo or from another hero. Apart from
 * the dummy, they come from CreateHeroDataWithoutActor, which fills in the values, registers the
 * player's friends and ends in Complete, the step that adds slots, stats and battle readiness.
 * Real items follow after that, so the hero is then readied a second time. The variants with an
 * actor start the body last, on the finished record.
 */
namespace Quillmoor;

// Records from the server's, from a kind, and from each other.
public sealed partial class HeroDataManager
{
    /// <summary>As a mastery: that of the hero's kind.</summary>
    public const int DefaultMastery = -1;

    /// <summary>A hero to look at, known to nobody.</summary>
    public static HeroData CreateDummyHeroData(HeroSpec heroSpec, int level)
    {
        HeroData hero = new(heroSpec) { CurrentLevel = level };
        SetMastery(hero, DefaultMastery, DefaultMastery, DefaultMastery, DefaultMastery, DefaultMastery);
        return Complete(hero);
    }

    /// <summary>Adds the empty slots.</summary>
    public static void EquipDefaultItem(HeroData heroData) => heroData.Equipments.AddRange(new ItemInstance?[(int)ItemSlotType.MAX]);

    /// <summary>
    /// Needs a copy that has been through Complete: items are assigned by index, so copyHero must
    /// already have at least as many slots as heroData.
    /// </summary>
    public static void CopyHeroEquipmentsAndFoeType(HeroData heroData, HeroData copyHero)
    {
        copyHero.FoeType = heroData.FoeType;
        // An empty slot empties the copy's slot too. A filled one is packed and unpacked, so the
        // two heroes do not share one item instance.
        for (int slot = 0; slot < heroData.Equipments.Count; slot++)
            copyHero.Equipments[slot] = heroData.Equipments[slot]?.Pack().Unpack(Game.ItemGenSpec);
        // Complete worked out the stats while the slots were empty, so they are refreshed now that
        // the items are in, and the hero is readied after that.
        StatProcedure.Refresh(copyHero);
        HeroProcedure.ReadyForBattle(copyHero);
    }

    /// <param name="isMine">The player gains the hero. Those of other players are not registered.</param>
    public HeroData CreateHeroDataFromHeroInfo(HeroInfo heroInfo, bool isMine)
    {
        HeroData hero = CreateHeroDataWithoutActor(
            heroInfo.UniqueName, heroInfo.InstanceID, heroInfo.CurrentLevel, heroInfo.CurrentExp, heroInfo.ReinfoceLevel, heroInfo.HeroSkill,
            isMine, heroInfo.IsLocked,
            heroInfo.ExplorationPoint, heroInfo.BlacksmithPoint, heroInfo.CookPoint, heroInfo.AlchemyPoint, heroInfo.BuildPoint);
        HeroProcedure.EquipItems(hero, heroInfo.EquipmentsPacked);
        // Complete has already readied the hero, but with empty slots; this repeats it with the
        // server's items on.
        HeroProcedure.ReadyForBattle(hero);
        return hero;
    }

    /// <summary>A hero whom the player has just gained, and who is marked as not yet seen.</summary>
    public HeroData Hire(HeroInfo heroInfo)
    {
        HeroData hero = CreateHeroDataFromHeroInfo(heroInfo, isMine: true);
        CheckAsNewHero(hero);
        return hero;
    }

    /// <summary>Only friends that are hired or lent by a tutorial are registered.</summary>
    public HeroData CreateHeroDataWithoutActor(
        string uniqueName, long instanceID, int level, long exp = 0, int reinforceLevel = 0, SkillInfo? skillInfo = null,
        bool isHired = false, bool isLocked = false, int explorationPoint = DefaultMastery, int blacksmithPoint = DefaultMastery,
        int cookPoint = DefaultMastery, int alchemyPoint = DefaultMastery, int buildPoint = DefaultMastery, bool forTutorial = false)
    {
        HeroData hero = new(Game.HeroSpec.FindByName(uniqueName), skillInfo)
        {
            InstanceID = instanceID,
            CurrentLevel = level,
            CurrentExp = exp,
            ReinforceLevel = { Level = reinforceLevel },
            IsHired = isHired,
            IsLocked = isLocked,
        };
        SetMastery(hero, explorationPoint, blacksmithPoint, cookPoint, alchemyPoint, buildPoint);
        // FoeType is not set above, so a record that does not start as a friend stays unregistered
        // even when isHired is true. Register leaves HeroIdMap alone while the record under that
        // id is in PvP.
        if (hero.FoeType == ActorFoeType.Friend && (isHired || forTutorial)) Register(hero);
        return Complete(hero);
    }

    /// <summary>Returns before the body is there: see <see cref="WaitForActorCreationgDone"/>.</summary>
    public HeroData CreateHeroDataWithActor(
        string uniqueName, long instanceID, int level, long exp = 0, int reinforceLevel = 0, SkillInfo? skillInfo = null,
        bool isHired = false, bool isLocked = false, int explorationPoint = DefaultMastery, int blacksmithPoint = DefaultMastery,
        int cookPoint = DefaultMastery, int alchemyPoint = DefaultMastery, int buildPoint = DefaultMastery)
    {
        // forTutorial is not passed on, so a hero made here is registered only when hired.
        HeroData hero = CreateHeroDataWithoutActor(uniqueName, instanceID, level, exp, reinforceLevel, skillInfo, isHired, isLocked,
            explorationPoint, blacksmithPoint, cookPoint, alchemyPoint, buildPoint);
        StartCreatingActor(hero);
        return hero;
    }

    /// <summary>The copy is not hired and has items of its own.</summary>
    public HeroData CopyHeroDataWithoutActor(HeroData heroData, long instanceID)
    {
        // With isHired and forTutorial both false the copy is not registered, so instanceID may
        // equal the source's without replacing it in HeroIdMap. LastDungeonTime is not carried
        // over: Complete sets it to now.
        HeroData copy = CreateHeroDataWithoutActor(
            heroData.HeroSpec.UniqueName, instanceID, heroData.CurrentLevel, heroData.CurrentExp, heroData.ReinforceLevel.Level,
            heroData.HeroSkill.GenSkillInfo(), isHired: false, heroData.IsLocked,
            heroData.ExplorationPoint, heroData.BlacksmithPoint, heroData.CookPoint, heroData.AlchemyPoint, heroData.BuildPoint);
        CopyHeroEquipmentsAndFoeType(heroData, copy);
        return copy;
    }

    public HeroData CopyHeroDataWithActor(HeroData heroData, long instanceID)
    {
        HeroData copy = CopyHeroDataWithoutActor(heroData, instanceID);
        StartCreatingActor(copy);
        return copy;
    }

    /// <summary>
    /// The points are settled one by one: with 7 for blacksmith and -1 for the rest, the hero gets
    /// 7 there and its kind's values elsewhere.
    /// </summary>
    private static void SetMastery(HeroData hero, int exploration, int blacksmith, int cook, int alchemy, int build)
    {
        HeroSpec kind = hero.HeroSpec;
        hero.ExplorationPoint = HeroInfoStats.MasteryOrDefault(exploration, kind.ExplorationPoint);
        hero.BlacksmithPoint = HeroInfoStats.MasteryOrDefault(blacksmith, kind.BlacksmithPoint);
        hero.CookPoint = HeroInfoStats.MasteryOrDefault(cook, kind.CookPoint);
        hero.AlchemyPoint = HeroInfoStats.MasteryOrDefault(alchemy, kind.AlchemyPoint);
        hero.BuildPoint = HeroInfoStats.MasteryOrDefault(build, kind.BuildPoint);
    }

    private static HeroData Complete(HeroData hero)
    {
        hero.LastDungeonTime = TimeManager.Now;
        // This appends ItemSlotType.MAX empty slots, so a second Complete on the same record would
        // double the list.
        EquipDefaultItem(hero);
        StatProcedure.Refresh(hero);
        HeroProcedure.ReadyForBattle(hero);
        return hero;
    }
}
