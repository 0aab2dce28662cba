namespace Quillmoor;

/// <summary>The buttons that choose the stake of a line.</summary>
public sealed class SlotMachineBettingMedal : SceneComponent
{
    /// <summary>In the order of the stakes.</summary>
    public List<Button> Buttons = [];
    public Label TitleLabel;

    /// <summary>0 until one is chosen.</summary>
    public int BettingMedal { get; private set; }

    public void Init()
    {
        TitleLabel.Text = ConstString.UI_GameRoom_BettingMedal;
        Choose(0);
    }

    public void OnMedalButtonClicked(SceneObject button) => Choose(SlotMachineRules.Stakes[Buttons.IndexOf(button.Get<Button>()!)]);

    public void Choose(int stake)
    {
        BettingMedal = stake;
        for (int i = 0; i < Buttons.Count; i++) UiWinSlotMachine.Light(Buttons[i].Owner, SlotMachineRules.Stakes[i] == stake);
    }
}
