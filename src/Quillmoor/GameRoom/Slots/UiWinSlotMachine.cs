namespace Quillmoor;

/// <summary>The slot machine. However it is closed, the balance of the sitting follows; a visit without a spin has none.</summary>
public sealed partial class UiWinSlotMachine : UiWindow
{
    private const string Unlit = SharedConstants.OriginalButtonSpriteName;
    private const string Lit = SharedConstants.SuccessButtonSpriteName;
    private const string Resting = SharedConstants.OffButtonSpriteName;

    public Label TitleLabel;
    public SlotMachinePlay SlotPlay;
    public SlotMachineBettingLine SlotLine;
    public SlotMachineBettingMedal SlotMedal;
    public SlotMachineShow SlotShow;
    public JackPotCashPrize JackPot;

    /// <summary>It stays under its popups, so that a spin goes on.</summary>
    public static UiWinSlotMachine Create()
    {
        var window = Push<UiWinSlotMachine>(hideMe: false);
        window.TitleLabel.Text = ConstString.UI_GameRoom_SlotMachine;
        window.SlotPlay.Init();
        window.SlotLine.Init();
        window.SlotMedal.Init();
        window.SlotShow.Init();
        window.JackPot.Init();
        window.Show();
        return window;
    }

    /// <summary>For a bet button or the lamp of a line.</summary>
    public static void Light(SceneObject part, bool isOn) => part.Get<Sprite>()!.SpriteName = isOn ? Lit : Unlit;

    public void OnMoreInfoButtonClicked() => UiWinPopUpSlotMachineInfo.Create();

    protected override void OnClosedEvent()
    {
        if (SlotPlay.HasBalance) UiWinSlotMachineResult.Create(SlotPlay.TotalUseMedal, SlotPlay.TotalGainMedal);
    }

    [Sample]
    private static void Sample() => Create();
}
