namespace Quillmoor;

/// <summary>The party and the help item for a fight in the arena, which costs a ticket.</summary>
public sealed class UIWinPopUpArenaPartySelection : UIWinPopUpDungeonPartySelection
{
    private const string Template = UiWindowStack.WinPrefabPath_WinArenaPartySelection;

    public Label TicketValueLabel;
    private ArenaStatusInfo info;

    protected override long RecentPartyID =>
        SavedParties.Any(party => party.InstanceID == DataManager.RecentPartyIDOnBasicArena) ? DataManager.RecentPartyIDOnBasicArena : 0;

    public static UIWinPopUpArenaPartySelection Create(ArenaStatusInfo statusInfo)
    {
        UIWinPopUpArenaPartySelection window = MainUiConnector.Instance.WindowStack.PushWindow<UIWinPopUpArenaPartySelection>(Template);
        window.info = statusInfo;
        window.InitWithoutStage(ConstString.UI_Pvp_Title);
        window.TicketValueLabel.Text = "1";
        if (statusInfo.Ticket <= 0) window.TicketValueLabel.Color = CheckCost.CostLabelLackColor;
        window.Show();
        return window;
    }

    public override void ConditionCheckSuccessHandler() => OnClickedEnterButton();

    public void OnClickedEnterButton()
    {
        if (!ArenaProcedure.CheckSeasonOpen(info) || !HasHeroes()) return;
        if (info.Ticket <= 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NotEnoughArenaTicket);
            return;
        }

        PartyInfo party = new(form!.SpecID, form.HeroInstanceIDs) { InstanceID = form.InstanceID };
        Game.Network.Party.UpdateRecentFormationOnBasicArena(party.InstanceID, () => DataManager.SetRecentPartyIDOnBasicArena(party.InstanceID));
        ArenaPlayerInfo player = ArenaPlayerInfoExtension.OwnSide(enteredPartyList, party, info.Rank, info.Score);
        ArenaProcedure.EnterArenaProcess(info, player, useGem: false, HelpItem, isHonorArena: false, enemy: null);
        WindowStack.CloseAllWindowStack();
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int priceWidth = 140;
        UIWinPopUpArenaPartySelection win = new();
        return Form(win, Foot(win, UIArenaKeyInfoUpdater.BuildPrice(priceWidth, out win.TicketValueLabel), new CheckBusyHero()));
    }

    [Sample]
    private static void Sample()
    {
        PartySamples.OwnFormations();
        Create(ArenaSamples.Status());
    }
}
