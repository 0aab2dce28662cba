/*
 * Lays out the popup for friendship points: two cards of equal width side by side, points sent on
 * the left and points got on the right, above an OK button that closes it. Building it fills the
 * label fields that Init writes to.
 */
namespace Quillmoor;

public sealed partial class UIWinAmountOfFriendshipPoints
{
    private const int Gap = 16, CardHeight = 190;

    /// <summary>
    /// Uses a full purse, and so shows the purse message in place of the usual one.
    /// </summary>
    [Sample]
    private static void Sample() => Create(sendPoints: 180, getPoints: 40, isPurseFull: true);

    [Layout("UI2/Window/PopUp/WinAmountOfFriendshipPoints")]
    private static SceneObject Layout()
    {
        UIWinAmountOfFriendshipPoints win = new();
        return Kit.PopUp(win, null,
            Kit.Horizontal("Points", Gap,
                Points("Sent", "mail", out win.SendPointLabel, out win.SendPointDescLabel),
                Points("Got", ClientConstants.UI_SpriteName_FriendshipPoint, out win.GetPointLabel, out win.GetPointDescLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText))).Into(out win.MainTitleLabel);
    }

    private static SceneObject Points(string name, string icon, out Label amount, out Label meaning)
    {
        // Two cards share the popup's inner width with a gap of 16 between them. The texts are 32
        // narrower than their card, 16 for each side.
        int width = Kit.Share(Kit.PopUpInside, 2, Gap), inside = width - Gap * 2;
        return Kit.Card(name, width, CardHeight, Kit.Vertical("Parts", 8,
            Kit.Picture("Icon", icon, 76),
            Kit.Title("Amount", 40, width: inside, color: Hue.Gain).Into(out amount),
            Kit.Text("Meaning", 22, width: inside, color: Hue.Plum).Into(out meaning)));
    }
}
