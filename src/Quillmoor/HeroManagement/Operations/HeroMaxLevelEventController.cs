namespace Quillmoor;

public static class HeroMaxLevelEventController
{
    /// <summary>Repeats what the server has noted of a hero who has reached its highest level. Each call counts.</summary>
    public static void UpdateHeroMaxLevelEventProgress(HeroData targetHero)
    {
        HeroSpec spec = targetHero.HeroSpec;
        if (targetHero.CurrentLevel != spec.MaxLevel) return;
        AccountData account = Game.PlayerData.AccountData;
        if (MaxLevelRules.CountsForEvent(account.EventInfo, spec, Game.NetworkEnvironment.DoneAt)) account.FinishedHeroes.Add(0);
        if (!account.MaxLevelHeroSet.Contains(spec.UniqueName)) account.MaxLevelHeroSet.Add(spec.UniqueName);
    }
}
