/*
 * Runs a spin from the bet to the last reward message. Spin checks the bet, locks the buttons and
 * asks the server; OnDrawn settles the account, lets the reels run out and starts ShowWins, which
 * pushes a message for each winning line. The messages report back through OnRewardDismissed, and
 * the last one leads to EndSpin, which unlocks the buttons and starts a free spin if one is left.
 * A refused request goes through OnRefused to the same end.
 */
namespace Quillmoor;

/// <summary>
/// A sitting at the slot machine. Charge and prizes go into the account with the server's answer, so that nothing is lost however the
/// machine is closed; only what the player sees waits for the reels.
/// </summary>
public sealed class SlotMachinePlay : SceneComponent
{
    /// <summary>
    /// Seconds from the server's answer until the wins are shown. The wait does not ask the reels
    /// whether they have stopped, so slower reels need a longer time here.
    /// </summary>
    private const float PlayTime = 6.5f;

    public SlotMachineBettingLine SlotLine;
    public SlotMachineBettingMedal SlotMedal;
    public SlotMachineShow SlotShow;
    public SlotMachineCabinet Cabinet;
    public Label StartLabel, ResetLabel, MedalCountTitle, MedalCountLabel, CostTitle, CostLabel;

    /// <summary>All that rest during a spin.</summary>
    public List<Button> Buttons = [];
    /// <summary>
    /// rewardMsgCnt is the number of reward messages still to be dismissed, and 0 whenever a spin
    /// starts. No cost is -1, so the first frame writes the cost label.
    /// </summary>
    private int rewardMsgCnt, shownCost = -1;

    /// <summary>A new spin may start.</summary>
    public bool RewardEnd { get; private set; } = true;

    /// <summary>Free spins that are won and not yet played.</summary>
    public int ChanceCnt { get; private set; }

    public int TotalUseMedal { get; private set; }

    /// <summary>
    /// Counts medals only; gold and stamina that were won are left out.
    /// </summary>
    public int TotalGainMedal { get; private set; }

    /// <summary>Something has been staked, or the answer to a first spin is still on its way.</summary>
    public bool HasBalance => TotalUseMedal > 0 || !RewardEnd;

    /// <summary>
    /// 0 as long as either the stake or the lines are missing; a stake of 25 on 3 lines costs 75.
    /// </summary>
    private int Cost => SlotMedal.BettingMedal * SlotLine.BettingLineCnt;

    public void Init()
    {
        StartLabel.Text = ConstString.UI_GameRoom_Start;
        ResetLabel.Text = ConstString.UI_GameRoom_Reset;
        MedalCountTitle.Text = ConstString.UI_GameRoom_UserMedalCount;
        CostTitle.Text = ConstString.UI_GameRoom_SpinCost;
        // The count known locally fills the label until the server's own count arrives.
        ShowMedals(Game.PlayerData.AccountData.GameRoomMedal);
        Game.Network.GameRoom.SlotMachineEnter(held => ShowMedals(held.PossessionMedal));
    }

    public void OnPlayButtonClicked() => Spin(noCharge: false);

    public void OnResetButtonClicked()
    {
        SlotMedal.Choose(0);
        SlotLine.Reset();
    }

    /// <summary>The message of a winning line has gone. After the last, a free spin follows before the bet can be changed.</summary>
    public void OnRewardDismissed(bool isFreeSpin)
    {
        if (isFreeSpin) ChanceCnt++;
        if (--rewardMsgCnt == 0) EndSpin();
    }

    protected override void EachFrame()
    {
        if (shownCost != Cost) CostLabel.Text = $"{shownCost = Cost:#,##0}";
    }

    private void Spin(bool noCharge)
    {
        if (!RewardEnd) return;
        // A free spin skips the check of the purse but still needs a bet. Refusing also drops the
        // free spins that are left.
        if (Cost == 0 || (!noCharge && !AccountProcedure.CanPay(CostType.Medal, Cost)))
        {
            ChanceCnt = 0;
            UiWinSimpleNotification.CreateA1(Cost == 0 ? ConstString.UI_GameRoom_PleaseSelectMedalAndLine : ConstString.UI_GameRoom_NoMedal);
            return;
        }

        // The bet holds its own copy of the lines, and the reels and the prizes work from the bet,
        // not from the buttons.
        GameRoomBetRequestInfo bet = new()
        {
            BetMedalCount = SlotMedal.BettingMedal,
            BetLineCount = SlotLine.BettingLineCnt,
            SelectLine = [.. SlotLine.LineSelect],
            NoCharge = noCharge,
        };
        SetRunning(true);
        SlotLine.UnlightLamps();
        SlotShow.Begin(bet.SelectLine);
        Cabinet.PullLever();
        Game.Network.GameRoom.SlotMachinePlay(bet, reply => OnDrawn(bet.BetMedalCount, reply), Game.NetworkEnvironment.FailOverThen(OnRefused));
    }

    private void OnDrawn(int stake, GameRoomBetResponseInfo reply)
    {
        // The account is settled before the check whether the machine still exists, since the
        // answer may come after it was closed. The charge is what the server reports, not Cost.
        AccountProcedure.Pay(CostType.Medal, (int)reply.UseMedalCount);
        TotalUseMedal += (int)reply.UseMedalCount;
        // Shown after paying but before collecting, so the label does not give the win away: 1,000
        // less a bet of 75 reads 925, and a prize of 50 appears only in ShowWins.
        ShowMedals(Game.PlayerData.AccountData.GameRoomMedal);
        foreach (ArcadeSlotSpec mark in reply.RewardSpec.OfType<ArcadeSlotSpec>()) Collect(mark, stake);

        // With the machine gone there are no reels to stop; a result window that is already open
        // gets the new totals instead.
        if (!this.Exists())
        {
            MainUiConnector.Instance.WindowStack.FindWindow<UiWinSlotMachineResult>()?.Init(TotalUseMedal, TotalGainMedal);
            return;
        }

        SlotShow.StopAt(reply.SelectMarkSpec);
        RunPausing(ShowWins(stake, reply.RewardSpec));
    }

    private void OnRefused()
    {
        if (!this.Exists()) return;
        SlotShow.Abort();
        // Must come before EndSpin, which would otherwise send the next free spin right after the
        // refusal.
        ChanceCnt = 0;
        EndSpin();
    }

    /// <summary>
    /// Credits a prize without showing it. Free spins are not counted here but in
    /// OnRewardDismissed.
    /// </summary>
    private void Collect(ArcadeSlotSpec mark, int stake)
    {
        switch (SlotMachineRules.PrizeOf(mark, stake))
        {
            case (CostType.Medal, int medals):
                AccountProcedure.IncreaseMedal(medals);
                TotalGainMedal += medals;
                break;
            case (CostType.Gold, int gold): AccountProcedure.IncreaseGold(gold, needSoundExplicitly: false); break;
            case (CostType.Stamina, int stamina): AccountProcedure.IncreaseStamina(stamina); break;
        }
    }

    private IEnumerator<Wait> ShowWins(int stake, ArcadeSlotSpec?[] wins)
    {
        yield return Wait.Seconds(PlayTime);
        ShowMedals(Game.PlayerData.AccountData.GameRoomMedal);
        for (int line = 0; line < wins.Length; line++)
        {
            // The index is the line, so lines without a win stay in the array as null and are
            // skipped here.
            if (wins[line] is not { } mark) continue;
            rewardMsgCnt++;
            SlotLine.LightLamp(line);
            if (SlotMachineRules.PrizeOf(mark, stake) is (CostType.Gold, int gold)) Game.SoundControl.UiSoundManager.PlayCoins(gold);
            UiSysMsgSlotReward.CreateAndPushMessage(mark, stake, this);
        }

        // Without a message nobody would call OnRewardDismissed, so the spin has to end here.
        if (rewardMsgCnt == 0) EndSpin();
        else Cabinet.Celebrate();
    }

    private void EndSpin()
    {
        // Has to come first, because Spin returns at once while RewardEnd is false.
        SetRunning(false);
        if (ChanceCnt == 0) return;
        ChanceCnt--;
        Spin(noCharge: true);
    }

    private void SetRunning(bool isRunning)
    {
        RewardEnd = !isRunning;
        Cabinet.IsExcited = isRunning;
        foreach (Button button in Buttons) button.Enabled = !isRunning;
    }

    private void ShowMedals(long medals)
    {
        // Also reached from server callbacks, by which time the label's owner may be gone.
        if (this.Exists()) MedalCountLabel.Text = $"{medals:#,##0}";
    }
}
