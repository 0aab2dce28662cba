/*
 * Tells the player how many friendship points were sent and how many received. Create is the way
 * in: it pushes the window, fills its texts and then shows it, so that it does not appear with
 * empty labels.
 */
namespace Quillmoor;

/// <summary>Says what a round of greetings has given and brought.</summary>
public sealed partial class UIWinAmountOfFriendshipPoints : UiWindow
{
    public Label MainTitleLabel;
    public Label SendPointLabel, SendPointDescLabel;
    public Label GetPointLabel, GetPointDescLabel;
    public Label ConfirmButtonText;

    /// <param name="isPurseFull">The purse has not taken all that was due.</param>
    public static UIWinAmountOfFriendshipPoints Create(int sendPoints, int getPoints, bool isPurseFull)
    {
        UIWinAmountOfFriendshipPoints window = Push<UIWinAmountOfFriendshipPoints>();
        window.Init(sendPoints, getPoints, isPurseFull);
        window.Show();
        return window;
    }

    private void Init(int sendPoints, int getPoints, bool isPurseFull)
    {
        MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        // The n0 format groups thousands and drops decimals: 1200 reads 1,200 in an English
        // culture.
        SendPointLabel.Text = $"{sendPoints:n0}";
        SendPointDescLabel.Text = ConstString.UI_FriendshipPointSentMsg;
        GetPointLabel.Text = $"{getPoints:n0}";
        // Only the caption tells of a full purse; the number is getPoints either way.
        GetPointDescLabel.Text = isPurseFull ? ConstString.UI_FriendshipPointPurseFullMsg : ConstString.UI_FriendshipPointObtainedMsg;
        ConfirmButtonText.Text = ConstString.Confirm;
    }
}
