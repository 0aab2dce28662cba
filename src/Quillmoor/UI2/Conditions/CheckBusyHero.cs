namespace Quillmoor;

/// <summary>No hero in these icons belongs to a party.</summary>
public sealed class CheckBusyHero : ConditionBase
{
    public StandardIconDefaultHolders HeroHolders;

    private IEnumerable<HeroData> BusyHeroes =>
        HeroHolders.Icons.Select(icon => icon.HeroIconControl.TargetHeroData).OfType<HeroData>().Where(hero => hero.OwnerPartyID != 0);

    public override bool CanPass() => !BusyHeroes.Any();

    public override void AfterFailure() => UiWinSimpleNotification.CreateA1(
        string.Format(ConstString.UI_BusyHeroesFormat, string.Join(", ", BusyHeroes.Select(HeroStateLabelControl.NameWithErrand))));
}
