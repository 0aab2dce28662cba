/*
 * Shows the medals staked, the medals won and the difference between them once a sitting at the
 * slot machine is over. UiWinSlotMachine calls Create while it closes, and only if there is a
 * balance; Create pushes the window, fills it through Init and then shows it. Closing this window
 * runs GameReturn, so the way out of the game leads through here after any visit with a balance.
 */
namespace Quillmoor;

/// <summary>The balance of a sitting at the slot machine. The scene ends with it.</summary>
public sealed class UiWinSlotMachineResult : UiWindow
{
    public Label TitleLabel, UseTitle, UseLabel, GainTitle, GainLabel, NetTitle, NetLabel, ConfirmButtonText;

    public static void Create(int useMedal, int gainMedal)
    {
        var window = Push<UiWinSlotMachineResult>();
        window.Init(useMedal, gainMedal);
        window.Show();
    }

    public void Init(int useMedal, int gainMedal)
    {
        TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        UseTitle.Text = ConstString.UI_GameRoom_CostMedalCount;
        UseLabel.Text = $"{useMedal:#,##0}";
        GainTitle.Text = ConstString.UI_GameRoom_RewardMedalCount;
        GainLabel.Text = $"{gainMedal:#,##0}";
        NetTitle.Text = ConstString.UI_GameRoom_NetMedalCount;
        // The net keeps its sign: 1250 used and 1500 won give 250, the reverse gives -250.
        NetLabel.Text = $"{gainMedal - useMedal:#,##0}";
        // Breaking even counts as a gain, so a net of 0 takes the gain colour.
        NetLabel.Color = gainMedal >= useMedal ? Hue.Gain : Hue.Loss;
        ConfirmButtonText.Text = ConstString.Confirm;
    }

    /// <summary>
    /// The counterpart of GameEnter, which UiGameRoomGame runs when the machine is opened.
    /// </summary>
    protected override void OnClosedEvent() => Game.Run(Game.GameRoomEventControl.GameReturn());

    [Sample]
    private static void Sample() => Create(useMedal: 1250, gainMedal: 1500);

    [Layout("UI2/Window/GameRoom/GameRoomGame/SlotMachine/WinSlotMachineResult")]
    private static SceneObject Layout()
    {
        const int rowGap = 8;
        UiWinSlotMachineResult win = new();
        return Kit.PopUp(win, close: null,
            Kit.Vertical("Sums", rowGap,
                MedalRow.Build("Played", out win.UseTitle, out win.UseLabel),
                MedalRow.Build("Won", out win.GainTitle, out win.GainLabel)),
            MedalRow.Build("Net", out win.NetTitle, out win.NetLabel),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText))).Into(out win.TitleLabel);
    }
}
