/*
 * Handles the three ways out of a fight: giving up, returning to the inn and taking the reward.
 * Giving up normally asks the server first and ends in the return to the inn. Both that return and
 * the reward pass their last step as a continuation to the package offer, which runs it at once
 * when there is nothing to offer.
 */
namespace Quillmoor;

// Giving up, going home and collecting the reward.
public abstract partial class ModuleDungeonPlayingUIBase
{
    private const int LoginsBeforeOffer = 4, StaminaWithoutOffer = 6;

    public void ClickedGiveUp()
    {
        // A Pvp fight is left without the server request below.
        if (StageType == StageType.Pvp)
        {
            ClickedReturnToInn();
            return;
        }

        if (!Controller.GetUIController().IsPlaying || Party is not { } party) return;
        // Set by GoOnFighting after a failed request, so the next click leaves without asking
        // again.
        if (party.WasHeldBack)
        {
            ClickedReturnToInn();
            return;
        }

        party.HasGivenUp = true;
        // FindAll makes a new list of those alive now; GoOnFighting later picks out whoever has
        // died since.
        List<HeroActor> standing = Level.FriendActors.FindAll(static friend => friend.AmIAlive);
        Game.Network.DungeonHeroDeath.AllHeroDeath(new() { PartyID = party.InstanceID, PartyType = party.TargetDungeonType }, ClickedReturnToInn,
            Game.NetworkEnvironment.FailOverThen(GoOnFighting));

        void GoOnFighting()
        {
            party.HasGivenUp = false;
            party.WasHeldBack = true;

            // Nobody has told the server of those who fell meanwhile.
            foreach (HeroActor fallen in standing.Where(static friend => !friend.AmIAlive)) Controller.OnPartyMemberDied(Level, fallen.HeroData);
        }
    }

    public void ClickedReturnToInn()
    {
        ShowDungeonMasterPackagePopup(Controller.SendReturnToInnInfo);
        BattleUIController.SetActive(false);
        HideCommonUI();
        HideFailUI();
        CloseWaveGauge();
    }

    public void ClickedGetReward()
    {
        // Stage and heroes are read before the windows close and the continuation runs, so the
        // report does not depend on what those change.
        StageSpec spec = CurrentStage.StageSpec;
        List<HeroData> heroes = Level.FriendActors.ConvertAll(friend => friend.HeroData);
        HideVictoryUI();
        CloseWaveGauge();
        ModuleDungeonControllerBase.CloseWindowsIfDungeonShown();
        ShowDungeonMasterPackagePopup(Controller.OpenRewardPopUp);
        ReportProgress(spec, heroes);
    }

    private static void ReportProgress(StageSpec spec, List<HeroData> heroes)
    {
        if (spec.Type is StageType.Scenario or StageType.Weekly or StageType.Event)
            DeedProcedure.Report(Deed.Cleared(spec, heroes.Select(hero => hero.HeroSpec)));
    }

    private static void ShowDungeonMasterPackagePopup(Action continuation)
    {
        // Five logins with 5 stamina bring the offer; four logins, or 6 stamina, go straight on,
        // as does missing account data.
        if (Game.PlayerData.AccountData is not { LoginCount: > LoginsBeforeOffer, Stamina: < StaminaWithoutOffer })
        {
            continuation();
            return;
        }

        List<CashShopSpec> products = Game.CashShopSpecManager.GetPackageProductList(CashShopPackageType.DungeonMasterPackage_NA);
        UiWinPackagePurchaseLargeItemNA.Create(products, fromHotkey: false, continuation);
    }
}
