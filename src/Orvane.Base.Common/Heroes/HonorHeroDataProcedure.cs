/*
 * Recognises an honor hero by "honor" anywhere in the unique name, ignoring case.
 */
namespace Orvane.Base.Common.Heroes;

public static class HonorHeroDataProcedure
{
    public static bool IsHonorHero(HeroSpec spec) => spec.UniqueName.Contains("honor", StringComparison.OrdinalIgnoreCase);
}
