/*
 * Writes the jackpot's caption and its prize, taken from SlotMachineRules, when Init is called.
 */
namespace Quillmoor;

public sealed class JackPotCashPrize : SceneComponent
{
    public Label TitleLabel, PrizeLabel;

    public void Init()
    {
        TitleLabel.Text = ConstString.UI_GameRoom_Jackpot;
        PrizeLabel.Text = $"{SlotMachineRules.JackpotMedals:#,##0}";
    }
}
