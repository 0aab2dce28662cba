namespace Quillmoor;

public static class PartyPowerProcedure
{
    public static int GetPartyPower(IEnumerable<HeroData?> heroes) => heroes.OfType<HeroData>().Sum(hero => hero.Parameters.BattlePower());

    /// <summary>Of another player's heroes.</summary>
    public static int GetPartyPower(IEnumerable<HeroInfo?> heroes) => GetPartyPower(
        heroes.OfType<HeroInfo>().Select(hero => GameInstance.Instance.PlayerData.HeroManager.CreateHeroDataFromHeroInfo(hero, isMine: false)));
}
