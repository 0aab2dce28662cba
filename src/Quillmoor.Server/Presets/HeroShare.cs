namespace Quillmoor.Server.Presets;

/// <summary>After the first heroes come five strong ones, one of each class, and then a crowd, which in "late" has every kind.</summary>
internal sealed class HeroShare(Realm realm) : PresetShare(realm)
{
    /// <summary>They have led the way through the caves before they gave way to stronger ones.</summary>
    private const int LevelOfFirst = 16;

    private const int SparePlaces = 50, LockedOneIn = 10, MinutesBetweenHirings = 45;

    public override PresetStep Step => PresetStep.Heroes;

    public override void Fill(Player player, AccountPreset preset)
    {
        int count = Choose(preset, mid: 30, late: 600);
        List<HeroSpec> kinds = Tables.Heroes.CollectableHeroSpecs.FindAll(spec =>
            Choose(preset, mid: spec is { EvolutionLevel: 0, Grade: <= HeroGrade.Grade3 }, late: true));
        foreach (HeroInfo first in player.Heroes.ToList()) Raise(player, first, LevelOfFirst);
        foreach (IGrouping<ClassType, HeroSpec> ofClass in kinds.GroupBy(spec => spec.HeroClassType))
        {
            HeroSpec best = ofClass.MaxBy(spec => (spec.EvolutionLevel, spec.Grade))!;
            Hire(player, preset, best, best.MaxLevel).IsLocked = true;
            player.Account.AccountMascot = new() { SetID = best.SetID, Grade = best.Grade };
        }
        Queue<HeroSpec> each = new(Choose(preset, mid: [], late: kinds));
        while (player.Heroes.Count < count)
        {
            HeroSpec spec = each.TryDequeue(out HeroSpec? next) ? next : AnyOf(kinds);
            int level = Between(Tables.Heroes.FindBeforeEvolution(spec)?.MaxLevel ?? 1, spec.MaxLevel);
            Hire(player, preset, spec, level).IsLocked = Between(1, LockedOneIn) == 1;
        }

        foreach ((int index, HeroInfo hero) in player.Heroes.Index())
        {
            hero.AcquiredTime = Clock.Now.AddMinutes((index - count) * MinutesBetweenHirings);
            hero.HiredTimeStampString = hero.AcquiredTime.ToWireString();
            hero.IsHiredNotiSeen = true;
        }

        // They have grown long ago, also if the event runs just now.
        HeroMaxLevelEvent.BeginAnew(player);

        // For "late" that is more than gems can buy, but a full inventory would shut it out of dungeons and draws.
        Inventory.Extend(player, InventoryType.Hero, Math.Max(0, count + SparePlaces - Inventory.SizeOf(player, InventoryType.Hero)));
    }

    private HeroInfo Hire(Player player, AccountPreset preset, HeroSpec spec, int level)
    {
        HeroInfo hero = Roster.Hire(player, spec);
        Raise(player, hero, level);
        hero.ReinfoceLevel = Between(0, Math.Min(level / Choose(preset, mid: 4, late: 1), SharedConstants.MaxHeroReinforceLevel));
        Roster.SetSkillLevel(hero, Between(1, Choose(preset, mid: 1, late: HeroSkill.MaxLevel)));
        return hero;
    }

    private void Raise(Player player, HeroInfo hero, int level)
    {
        HeroGrade grade = Roster.SpecOf(hero).Grade;
        Roster.AddExperience(player, hero, Enumerable.Range(2, level - 1).Sum(next => (long)Tables.HeroLevels.GetExp(grade, next)!.Exp));
    }
}
