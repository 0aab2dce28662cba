namespace Quillmoor;

/// <summary>No hero in these icons belongs to a party.</summary>
public sealed class CheckBusyHero : ConditionBase
{
    public StandardIconDefaultHolders HeroHolders;

    public override bool CanPass() => !HeroHolders.Icons.Any(icon => icon.HeroIconControl.TargetHeroData is { OwnerPartyID: not 0 });

    public override void AfterFailure() => UiWinSimpleNotification.CreateA1(ConstString.UI_BusyHeroInPartyMsg);
}
