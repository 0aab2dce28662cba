/*
 * Lets the player pick one of the offered rivals and starts the fight. Create stores the player's
 * side and calls Init, which shows status and candidates and hooks up the ticket display and the
 * refresh control. A row's click comes back through OnEnemyItemSelected and sets the index that
 * the enter button later uses on the candidates. A refresh only announces that there are new
 * rivals; the window then fetches them and fills the same rows again.
 */
namespace Quillmoor;

/// <summary>The rivals that the server offers, of whom the player chooses one.</summary>
public sealed partial class UIWinPopUpHonorArenaMatchingList : UiWindow
{
    private const int TicketsForFight = 1;

    public Label TitleLabel, PowerLabel, MyInfoLabel, ArenaKeyCostLabel, EnterButtonLabel, CancelButtonLabel;
    public UIArenaKeyInfoUpdater KeyInfo;
    public UIWinPopUpHonorArenaMatchingListRefreshCountControl RefreshInfo;
    public List<HonorArenaMatchingListItemGenerator> EnemyList = [];

    private ArenaStatusInfo currentStatus = null!;
    private ArenaPlayerInfo playerInfo = null!;
    private ItemInstance? helpItem;
    private ArenaPlayerInfo[] candidates = [];
    /// <summary>
    /// Index into candidates, valid only while that array is not empty.
    /// </summary>
    private int selectedEnemyImteIndex;

    public static UIWinPopUpHonorArenaMatchingList Create(
        ArenaStatusInfo statusInfo, ArenaPlayerInfo playerInfo, ItemInstance? helpItem, HonorArenaMatchingCandidatesInfo candidatesInfo)
    {
        UIWinPopUpHonorArenaMatchingList window = Push<UIWinPopUpHonorArenaMatchingList>();
        // Both are needed before Init, which reads the player's heroes for the power label.
        window.playerInfo = playerInfo;
        window.helpItem = helpItem;
        window.Init(statusInfo, candidatesInfo);
        window.Show();
        return window;
    }

    public void OnEtnerButtonClicked()
    {
        // An empty list has to stop here, since the index below would point outside it.
        if (!ArenaProcedure.CheckSeasonOpen(currentStatus) || candidates.Length == 0) return;
        if (currentStatus.Ticket < TicketsForFight)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_NotEnoughArenaTicket);
            return;
        }

        ArenaPlayerInfo enemy = candidates[selectedEnemyImteIndex];
        ArenaProcedure.EnterArenaProcess(currentStatus, playerInfo, useGem: false, helpItem, isHonorArena: true, enemy);
        WindowStack.CloseAllWindowStack();
    }

    /// <summary>
    /// The refilled status comes back through ShowStatus, which replaces the stored one and redraws
    /// record and tickets.
    /// </summary>
    public void OnArenaTicketRefillButtonClicked() => ArenaProcedure.ArenaTicketRefill(currentStatus, isHonorArena: true, ShowStatus);

    private void Init(ArenaStatusInfo status, HonorArenaMatchingCandidatesInfo candidatesInfo)
    {
        TitleLabel.Text = ConstString.UI_HonorArena_MatchingListTitle;
        EnterButtonLabel.Text = ConstString.BattleMenu_DungeonsEnterButtonLabel;
        CancelButtonLabel.Text = ConstString.UI_ScenarioDungeonResult_Exit;
        PowerLabel.Text = ArenaTexts.Power(playerInfo.GetHeroes());
        KeyInfo.OnTicketCountModified += SetTicketCount;
        // The status goes first, because the rows work out their points from currentStatus.
        ShowStatus(status);
        ShowCandidates(candidatesInfo);
        RefreshInfo.OnRefresh += RefreshMatchingList;
        RefreshInfo.Initialize();
    }

    private void ShowStatus(ArenaStatusInfo status)
    {
        currentStatus = status;
        MyInfoLabel.Text = ArenaTexts.Record(status, ConstString.UI_PvP_MyInfoFormat, isHonorArena: true);
        KeyInfo.UpdateForm(status);
        SetTicketCount(status.Ticket);
    }

    private void SetTicketCount(int count)
    {
        // Written into the status itself, so that the check on entering sees the same count as the
        // label's colour.
        currentStatus.Ticket = count;
        ArenaKeyCostLabel.Text = $"{TicketsForFight}";
        ArenaKeyCostLabel.Color = count < TicketsForFight ? CheckCost.CostLabelLackColor : CheckCost.CostLabelDefaultColor;
    }

    /// <summary>The lowest rank first, which is chosen.</summary>
    private void ShowCandidates(HonorArenaMatchingCandidatesInfo candidatesInfo)
    {
        // The largest rank number comes first: ranks 12, 40 and 25 are shown as 40, 25, 12.
        candidates = [.. candidatesInfo.Candidates.OrderByDescending(candidate => candidate.Rank)];
        // An index from the former list could lie beyond the end of a shorter new one.
        selectedEnemyImteIndex = 0;
        foreach ((int place, HonorArenaMatchingListItem row) in EnemyList.Select(place => place.GetItem()).Index())
        {
            // Comes before the length check, so that places without a candidate are emptied too
            // and no row keeps its former listener.
            row.Clear();
            if (place >= candidates.Length) continue;
            row.UpdateFrom(currentStatus, candidates[place], place);
            row.OnSelected += OnEnemyItemSelected;
        }

        // A click in code marks the first row and sets the index just as a tap would. It has to
        // wait until all rows are filled, since filling a row unmarks it.
        if (candidates.Length > 0) EnemyList[0].GetItem().OnClicked();
    }

    private void OnEnemyItemSelected(int index)
    {
        selectedEnemyImteIndex = index;
        // The chosen row has already marked itself, so it is left out.
        foreach ((int place, HonorArenaMatchingListItemGenerator other) in EnemyList.Index())
            if (place != index) other.GetItem().Deselect();
    }

    private void RefreshMatchingList() => Game.Network.HonorArena.GetMatching(others =>
    {
        // The answer may come after the window has been closed; then it is dropped.
        if (IsInStack) ShowCandidates(others);
    });
}
