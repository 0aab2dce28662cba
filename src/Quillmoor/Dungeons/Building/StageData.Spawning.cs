/*
 * Makes the bodies of a wave's monsters or of an arena party, and sets them at the hidden spawn
 * places. LoadMonsters and GenerateRandomMimics both end in SpawnMonster, which starts every body,
 * waits for them, and then places them. An arena party takes two calls: SpawnArenaEnemy starts the
 * bodies, and WaitForSpawnArenaEnemy waits for them, places them and lets them appear. Slots stay
 * in order and may be null, so that an empty one still takes up its place.
 */
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor;

// Enemies are made ahead of their wave, and wait behind the wall.
public sealed partial class StageData
{
    private const int FormationPlaces = 9;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    /// <summary>Of all that the friends have against every enemy, the first acts by its first effect and the second by its second.</summary>
    public static void SetDebuffByAdvancedPassiveSkill(List<HeroData> enemies, List<HeroData> friends)
    {
        // Rows come in the order of the friends, and only the first two count. A hero whose row
        // strikes all enemies with both effects yields that row twice, so both its effects apply
        // and later friends add nothing.
        List<PassiveSkillSpec> passives = [.. friends.SelectMany(PassivesAgainstAllEnemies)];
        foreach (HeroData enemy in enemies)
        {
            if (passives is [var first, ..]) Weaken(enemy, first, first.FirstParameter);
            if (passives is [_, var second, ..]) Weaken(enemy, second, second.SecondParameter);
        }
    }

    public IEnumerator<Wait> LoadMonsters(WaveData wave, List<HeroActor> spawnedMonsters) =>
        SpawnMonster(wave.SpawnMonsterNames, spawnedMonsters, wave);

    /// <summary>
    /// Names are drawn anew for each of the count, so one may come up several times. There must not
    /// be more weights than names, or a draw could point past the end of the list.
    /// </summary>
    public IEnumerator<Wait> GenerateRandomMimics(WaveData wave, List<HeroActor> spawnedMonsters, int count, IReadOnlyList<float> prob) =>
        SpawnMimic(wave.SpawnMonsterNames, spawnedMonsters, wave, count, prob);

    /// <summary>Adds the bodies to the list. If the stage is torn down meanwhile, they go again.</summary>
    public IEnumerator<Wait> SpawnMonster(List<string> actorNameList, List<HeroActor> spawnedMonsters, WaveData wave)
    {
        // The spread runs CreateMonster for every name before the first wait, so no body has to
        // wait for the one before it to be started.
        HeroData?[] slots = [.. actorNameList.Select(name => CreateMonster(name, wave))];
        foreach (HeroData? monster in slots) yield return Wait.For(Heroes.WaitForActorCreationgDone(monster));
        // RemoveLevels may have run during the waits. The heroes made here are then in nobody's
        // list yet, so they have to be removed here.
        if (LevelData?.LvRendering is null)
        {
            foreach (HeroData? monster in slots) HeroProcedure.RemoveHero(monster);
            yield break;
        }

        List<HeroActor> bodies = BodiesOf(slots);
        foreach (HeroActor body in bodies) PutOnLayer(body.Owner, "MonstersInDungeon");
        PositioningMonstersAtHiddenArea(slots);
        spawnedMonsters.AddRange(bodies);
    }

    /// <param name="prob">The weights of the first names.</param>
    public IEnumerator<Wait> SpawnMimic(
        List<string> actorNameList, List<HeroActor> spawnedMonsters, WaveData wave, int count, IReadOnlyList<float> prob) =>
        SpawnMonster([.. Enumerable.Range(0, count).Select(_ => actorNameList[DrawIndex(prob)])], spawnedMonsters, wave);

    /// <summary>Begins to make the bodies of another player's party.</summary>
    public void SpawnArenaEnemy(Party formation)
    {
        foreach (HeroData hero in formation.Heroes.Values)
        {
            // AddAura later reads this to tell the opponent's heroes from the player's own.
            hero.FoeType = ActorFoeType.Enemy;
            Heroes.StartCreatingActor(hero);
        }
    }

    public IEnumerator<Wait> WaitForSpawnArenaEnemy(Party party, List<HeroActor> spawnedEnemies)
    {
        HeroData?[] slots = new HeroData?[FormationPlaces];
        // Heroes and positions are paired by order, and Zip stops at the shorter. Positions run
        // from 1 to 9, so position 4 fills slot 3; anything outside that range throws.
        foreach ((HeroData hero, int position) in party.Heroes.Values.Zip(party.Spec!.PositionNumbers))
        {
            yield return Wait.For(Heroes.WaitForActorCreationgDone(hero));
            slots[position - 1] = hero;
            HeroProcedure.ReadyForBattle(hero);
            HeroProcedure.ModifyCurrentHP(hero, (int)hero.Parameters.MaxHP(heroOnly: false));
        }

        PositioningMonstersAtHiddenArea(slots);
        // Empty slots drop out here, so an index in this list is no longer a position. That is why
        // the arena's positioning looks each hero up in the party.
        spawnedEnemies.AddRange(BodiesOf(slots));
        yield return Wait.For(PositioningAndSetEffectOnArenaEnemy(spawnedEnemies, party));
    }

    /// <param name="heroes">By their places; null leaves one empty.</param>
    public void PositioningMonstersAtHiddenArea(HeroData?[] heroes)
    {
        List<SceneObject> places = Places.EnemySpawnMainPositions;
        for (int slot = 0; slot < heroes.Length; slot++)
        {
            if (heroes[slot]?.Actor is not { } body) continue;
            AddAura(body);
            // Slots beyond the last place start over: with 4 places, slot 5 shares place 1.
            LevelData!.AddActor(body, ActorFoeType.Enemy, places[slot % places.Count]);
            body.FormationIndex = slot % places.Count;
            body.ChangeState(HeroActorStateType.BStand);
        }
    }

    private static List<HeroActor> BodiesOf(HeroData?[] slots) => [.. slots.Select(hero => hero?.Actor).OfType<HeroActor>()];

    /// <summary>
    /// Weights need not add up to one. With weights 1 and 3, a draw of .5 gives 2, which passes the
    /// first weight and lands on index 1; a draw of .2 gives .8 and stays on index 0. The loop
    /// stops at the last index, so rounding can't carry it past the end.
    /// </summary>
    private static int DrawIndex(IReadOnlyList<float> weights)
    {
        double value = Game.RandomGenerator.NextDouble() * weights.Sum();
        int index = 0;
        while (index < weights.Count - 1 && value >= weights[index]) value -= weights[index++];
        return index;
    }

    /// <summary>
    /// Yields at most two rows for a hero: the first advanced one whose first target is all
    /// enemies, then the first whose second target is.
    /// </summary>
    private static IEnumerable<PassiveSkillSpec> PassivesAgainstAllEnemies(HeroData hero)
    {
        List<PassiveSkillSpec> advanced =
            [.. hero.HeroSkill.PassiveSkills.OfType<PassiveSkillSpec>().Where(row => row.SkillType == PassiveSkillType.Advanced)];
        if (advanced.Find(passive => passive.FirstTarget == SkillTargetType.EnemyAll) is { } first) yield return first;
        if (advanced.Find(passive => passive.SecondTarget == SkillTargetType.EnemyAll) is { } second) yield return second;
    }

    private static void Weaken(HeroData hero, PassiveSkillSpec passive, ParamType parameter) =>
        hero.Parameters.MulBuffSpecValue(BuffType.Debuff, parameter, PassiveSkillSpecManager.GetMainValueOfSpec(passive, parameter));

    /// <summary>
    /// Null leaves the slot empty, silently for a blank name and with a logged error for an unknown
    /// one.
    /// </summary>
    private HeroData? CreateMonster(string name, WaveData wave)
    {
        if (SpecItemStringNullChecker.isNone(name)) return null;
        if (!Game.HeroSpec.ContainsHeroSpecByName(name))
        {
            LoggerQM.Error("failed to find monster spec : " + name);
            return null;
        }

        DebugPellix.Log("Load Monster : " + name);
        // Stage level 10, a modifier of 2 and wave level 1 make a monster of level 13.
        int level = StageSpec.StageLevel + Game.HeroSpec.FindByName(name).LevelMod + wave.WaveLevel;
        return Heroes.CreateHeroDataWithActor(name, ClientConstants.GenerateTempID(), level,
            explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0);
    }
}
