namespace Quillmoor;

public static class HiredHeroCountProcedure
{
    public static int HiredHeroCount(HeroGrade grade) =>
        GameInstance.Instance.PlayerData.HeroManager.AllHiredHeroes.Count(hero => hero.HeroSpec.Grade == grade);
}
