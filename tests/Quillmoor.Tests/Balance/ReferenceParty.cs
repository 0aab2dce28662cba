using Quillmoor.Server.Players;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests.Balance;

/// <summary>What a stage is tuned for: a hero of each class, evolved when due, with plain gear of their own grade and skills of level 1.</summary>
/// <param name="IsFirstFour">Only the heroes that an inn begins with.</param>
/// <param name="HasSummoned">Also the best whom the gems of the start have brought: ten heroes, and one more for buying them at once.</param>
public sealed record ReferenceParty(HeroGrade Grade, int Level, int Reinforcement = 0, bool IsFirstFour = false, bool HasSummoned = false)
{
    private const int SummonedAtOnce = 10;

    /// <summary>On the Easy road it has the level that one clear of every earlier stage gives; elsewhere that of the stage.</summary>
    public static ReferenceParty For(StageSpec stage)
    {
        if (!IsOnEasyRoad(stage)) return new(HeroGrade.Grade3, stage.StageLevel, StageTarget.IsEasy(stage) ? 0 : stage.StageLevel / 2);
        long experience = Game.ScenarioDungeonStageSpec.AllSpecs
            .Where(earlier => IsOnEasyRoad(earlier) && earlier.StageIndex < stage.StageIndex)
            .Sum(earlier => ((ScenarioDungeonStageSpec)earlier).HeroExpReward);
        bool isOpening = StageTarget.IsOpening(stage), isInCaves = StageTarget.IsInCaves(stage);
        HeroGrade grade = isInCaves ? HeroGrade.Grade1 : HeroGrade.Grade3;
        int level = 1;
        while ((experience -= Game.LevelUp.GetExp(grade, level + 1)!.Exp) >= 0) level++;
        return new(grade, level, IsFirstFour: isOpening, HasSummoned: isInCaves && !isOpening);
    }

    /// <summary>Ever weaker ones: lower in level, then of the first grade, then the first four.</summary>
    public IEnumerable<ReferenceParty> Weaker()
    {
        for (int level = Level - 1; level > 0; level--) yield return this with { Level = level, Reinforcement = Reinforcement * level / Level };
        for (int level = Level; level > 0; level--) yield return new(HeroGrade.Grade1, level);
        for (int level = Level; level > 0; level--) yield return new(HeroGrade.Grade1, level, IsFirstFour: true);
    }

    /// <summary>The heroes take the place of all that the player had.</summary>
    /// <param name="turn">Chooses among the heroes of a class and grade, so that no stage is tuned for one skill.</param>
    internal List<HeroInfo> Hire(Realm realm, Player player, int turn)
    {
        foreach (long id in player.Heroes.Ids.ToList()) player.Heroes.Remove(id);
        List<HeroInfo> heroes = [];
        List<HeroSpec> summoned = HasSummoned ? Summon(realm, new(turn)) : [];
        foreach (ClassType role in PartyRules.FromFrontToBack)
        {
            List<HeroSpec> kinds = realm.Tables.Heroes.CollectableHeroSpecs.FindAll(kind =>
                kind.HeroClassType == role && kind.Grade == Grade && kind is { EvolutionLevel: 0, HeroGachaID: > 0 });
            HeroSpec? best = summoned.FindAll(kind => kind.HeroClassType == role && kind.Grade > Grade).MaxBy(kind => kind.Grade);
            HeroSpec? first = best ?? kinds.Find(kind => kind.GivenAtInitialization);
            if (first is null && IsFirstFour) continue;
            heroes.Add(Hire(realm, player, first ?? kinds[turn % kinds.Count]));
            turn /= kinds.Count;
        }

        return heroes;
    }

    private static bool IsOnEasyRoad(StageSpec stage) => stage is ScenarioDungeonStageSpec && StageTarget.IsEasy(stage);

    private static List<HeroSpec> Summon(Realm realm, Random random)
    {
        return [.. Enumerable.Range(0, SummonedAtOnce).Select(_ => Draw(isBonus: false)), Draw(isBonus: true)];

        HeroSpec Draw(bool isBonus)
        {
            List<GachaHeroSpec> rows = realm.Tables.Gacha.GetHeroRows(CashShopProductType.HeroGacha, isBonus, SharedConstants.Edition);
            GachaHeroSpec row = rows.ToGachaTable(row => isBonus ? row.BonusGachaFrequency : row.NormalGachaFrequency, random).SelectRandomItem();
            List<HeroSpec> heroes = GachaSpecManager.HeroesOf(row, realm.Tables.Heroes, events: null, now: default);
            return heroes[random.Next(heroes.Count)];
        }
    }

    private HeroInfo Hire(Realm realm, Player player, HeroSpec kind)
    {
        while (kind.MaxLevel < Level) kind = realm.Tables.Heroes.FindEvolvedByName(kind)!;
        HeroInfo hero = realm.Roster.Hire(player, kind);
        hero.CurrentLevel = Level;
        hero.ReinfoceLevel = Reinforcement;
        hero.IsHiredNotiSeen = true;
        Wear(ItemSlotType.Weapon, Grade == HeroGrade.Grade1 ? Rarity.Grade1 : Rarity.Grade3);
        if (Grade != HeroGrade.Grade1) Wear(ItemSlotType.Armor, Rarity.Grade3);
        return hero;

        void Wear(ItemSlotType slot, Rarity rarity)
        {
            Outfit.GivePlain(realm, hero, slot, Outfit.Fitting(realm.Tables, kind.HeroClassType, slot).First(item => item.Rarity == rarity));
            hero.EquipmentsPacked[(int)slot].ReinforceLevel = Reinforcement;
        }
    }
}
