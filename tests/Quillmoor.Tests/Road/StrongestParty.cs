/*
 * Picks a party from the idle heroes by battle power and class, and sets it in the window before a
 * fight. Heroes works the list out anew at each reading, Power measures it, and Choose taps it
 * into place, for which the party selection window must be open.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Road;

/// <summary>Whom a player sends: the strongest of each class, and for what is missing the strongest of the rest.</summary>
internal static class StrongestParty
{
    private static readonly ClassType[] FromFrontToBack =
        [ClassType.Tanker, ClassType.Dealer, ClassType.Archer, ClassType.Magician, ClassType.Supporter];

    /// <summary>In the order of their places.</summary>
    public static List<HeroData> Heroes
    {
        get
        {
            List<HeroData> idle =
            [
                .. Game.PlayerData.HeroManager.AllHiredHeroes
                    .Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing))
                    .OrderByDescending(hero => hero.Parameters.BattlePower())
                    .DistinctBy(hero => PartyRules.KindOf(hero.HeroSpec.UniqueName)),
            ];
            // The best of each class come first, then the rest by power: idle tankers of 90 and 80
            // and an archer of 50 are taken as 90, 50, 80. Places then go by class, and the stable
            // sort keeps the stronger tanker ahead.
            return
            [
                .. idle.DistinctBy(ClassOf).Concat(idle).Distinct().Take(PartyRules.Size)
                    .OrderBy(hero => Array.IndexOf(FromFrontToBack, ClassOf(hero))),
            ];
        }
    }

    public static int Power => PartyPowerProcedure.GetPartyPower(Heroes);

    /// <summary>In a window that stands before an entry.</summary>
    public static void Choose()
    {
        List<HeroData> heroes = Heroes;
        // Order counts too: the same heroes in other places are set again.
        if (Shown(Window<UIWinPopUpDungeonPartySelection>().PartyFormation).SequenceEqual(heroes)) return;
        Hand.Press("PartySettingButton");
        UIWinPopUpPartyModification window = Window<UIWinPopUpPartyModification>();
        while (window.FormationHolder.Icons.Find(icon => icon.HeroIconControl.TargetHeroData is not null) is { } place) Tap(place.Owner);
        foreach (HeroData hero in heroes) Hand.Choose(window.HeroController, hero);
        Hand.Press("OKButton");
    }

    private static IEnumerable<HeroData> Shown(StandardIconDefaultHolders places) =>
        places.Icons.Select(icon => icon.HeroIconControl.TargetHeroData).OfType<HeroData>();

    private static ClassType ClassOf(HeroData hero) => hero.HeroSpec.HeroClassType;
}
