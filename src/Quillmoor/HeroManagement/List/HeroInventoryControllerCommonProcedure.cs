namespace Quillmoor;

public static class HeroInventoryControllerCommonProcedure
{
    /// <summary>Dims the heroes who can't join: those of a kind that the party has, and all when it is full.</summary>
    /// <param name="partyHeroes">May have empty places.</param>
    public static void UpdateSameHeroStatus(IEnumerable<HeroData?>? partyHeroes, InventoryControllerHero controller, int maxCount)
    {
        if (partyHeroes is null) return;
        List<string> kinds = [.. partyHeroes.OfType<HeroData>().Select(KindOf)];
        foreach (InventoryIconContext<HeroData> context in controller.IconDataList)
            context.IsButtonColorActive = kinds.Count < maxCount && !kinds.Contains(KindOf(context.TargetData!));
    }

    private static string KindOf(HeroData hero) => PartyRules.KindOf(hero.HeroSpec.UniqueName);
}
