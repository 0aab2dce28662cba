namespace Quillmoor;

public static class PartyPowerProcedure
{
    /// <summary>Without what a fight adds, which is left as it is: the heroes may have just got it for the run that they enter.</summary>
    public static int GetPartyPower(IEnumerable<HeroData?> heroes) => heroes.OfType<HeroData>().Sum(hero => new ActorParameter(hero).BattlePower());

    /// <summary>Of another player's heroes.</summary>
    public static int GetPartyPower(IEnumerable<HeroInfo?> heroes) => GetPartyPower(
        heroes.OfType<HeroInfo>().Select(hero => Game.PlayerData.HeroManager.CreateHeroDataFromHeroInfo(hero, isMine: false)));
}
