/*
 * Counts the hired heroes of one grade, anew on each call.
 */
namespace Quillmoor;

public static class HiredHeroCountProcedure
{
    public static int HiredHeroCount(HeroGrade grade) => Game.PlayerData.HeroManager.AllHiredHeroes.Count(hero => hero.HeroSpec.Grade == grade);
}
