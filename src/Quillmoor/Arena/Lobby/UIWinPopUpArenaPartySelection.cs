/*
 * Lets the player choose a party for a fight in the basic arena and starts it. Create keeps the
 * status, and the enter button checks the season, the heroes and the tickets before it builds the
 * player's side. The fight gets that side and the chosen help item, and all windows are closed
 * after it has been started.
 */
namespace Quillmoor;

/// <summary>The party and the help item for a fight in the arena, which costs a ticket.</summary>
public sealed class UIWinPopUpArenaPartySelection : ArenaPartyWindow
{
    public Label TicketValueLabel;

    protected override long LastPartyID => DataManager.RecentPartyIDOnBasicArena;

    public static UIWinPopUpArenaPartySelection Create(ArenaStatusInfo statusInfo)
    {
        UIWinPopUpArenaPartySelection window = Push<UIWinPopUpArenaPartySelection>();
        window.info = statusInfo;
        window.InitWithoutStage(ConstString.UI_Pvp_Title);
        window.TicketValueLabel.Text = "1";
        // This only colours the price. The window still opens without tickets, and the enter
        // button does the refusing.
        if (statusInfo.Ticket <= 0) window.TicketValueLabel.Color = CheckCost.CostLabelLackColor;
        window.Show();
        return window;
    }

    public override void OnClickedEnterButton()
    {
        if (!ArenaProcedure.CheckSeasonOpen(info) || !HasHeroes()) return;
        if (info.Ticket <= 0)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NotEnoughArenaTicket);
            return;
        }

        ArenaPlayerInfo player = OwnSide();
        long partyID = player.PartyInfo.InstanceID;
        // The fight does not wait for this. The party is remembered locally in the callback, not
        // before.
        Game.NetworkEnvironment.InBackground(
            () => Game.Network.Party.UpdateRecentFormationOnBasicArena(partyID, () => DataManager.SetRecentPartyIDOnBasicArena(partyID)));
        ArenaProcedure.EnterArenaProcess(info, player, useGem: false, HelpItem, isHonorArena: false, enemy: null);
        WindowStack.CloseAllWindowStack();
    }

    [Layout("UI2/Window/Arena/WinPopUpArenaPartySelection")]
    private static SceneObject Layout()
    {
        const int priceWidth = 140;
        UIWinPopUpArenaPartySelection win = new();
        return Form(win, Foot(win, UIArenaKeyInfoUpdater.BuildPrice(priceWidth, out win.TicketValueLabel), new CheckBusyHero()));
    }

    [Sample]
    private static void Sample()
    {
        // The formations are set up first, because the window offers the player's saved parties.
        PartySamples.OwnFormations();
        Create(ArenaSamples.Status());
    }
}
