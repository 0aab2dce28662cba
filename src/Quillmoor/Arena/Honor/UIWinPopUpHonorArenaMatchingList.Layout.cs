/*
 * Builds the window in which a rival is chosen, from top to bottom: the player's own record and
 * power, the rivals, the control for other rivals, the tickets, and a foot with cancel, price and
 * enter. The layout fills the window's labels, EnemyList, RefreshInfo and KeyInfo, all of which
 * Init relies on, so it has to be complete before Create goes on.
 */
namespace Quillmoor;

public partial class UIWinPopUpHonorArenaMatchingList
{
    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    private const int RecordHeight = 64, MarkSize = 36, PowerWidth = 100, FootHeight = 88, CloseWidth = 170, PriceWidth = 140;

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaMatchingList")]
    private static SceneObject Layout()
    {
        // Price, margin and enter button together take what the cancel button leaves, less two
        // margins that keep the two sides of the foot apart.
        const int enterWidth = Inside - CloseWidth - PriceWidth - Margin * 3;
        UIWinPopUpHonorArenaMatchingList win = new();
        // One place for each candidate the rules allow.
        SceneObject[] places = new SceneObject[HonorArenaRules.Candidates];
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = HonorArenaMatchingListItemGenerator.Build(i + 1, out HonorArenaMatchingListItemGenerator place);
            // Places are added from top to bottom, so an index in EnemyList is also the index of
            // the candidate shown there. Only the object's name counts from 1.
            win.EnemyList.Add(place);
        }

        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Own", Inside, RecordHeight, Kit.Horizontal("Parts", Gap,
                Kit.Text("Record", 22, width: Inside - MarkSize - PowerWidth - Gap * 2, height: RecordHeight, pivot: Pivot.Left)
                    .Into(out win.MyInfoLabel),
                Kit.Picture("Mark", "swords", MarkSize),
                Kit.Title("Power", 26, width: PowerWidth, pivot: Pivot.Left).Into(out win.PowerLabel))),
            Kit.Vertical("Rivals", Gap, places),
            UIWinPopUpHonorArenaMatchingListRefreshCountControl.Build(out win.RefreshInfo),
            UIArenaKeyInfoUpdater.Build(isHonorArena: true, win.OnArenaTicketRefillButtonClicked, out win.KeyInfo),
            Kit.Box("Foot", Inside, FootHeight,
                Kit.Button("Cancel", CloseWidth, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel)
                    .Against(Pivot.Left, Inside, FootHeight),
                Kit.Horizontal("Entry", Margin,
                    UIArenaKeyInfoUpdater.BuildPrice(PriceWidth, out win.ArenaKeyCostLabel),
                    Kit.Button("EnterButton", enterWidth, Tone.Leaf, win.OnEtnerButtonClicked, icon: "swords", height: FootHeight)
                        .Into(out win.EnterButtonLabel)).Against(Pivot.Right, Inside, FootHeight))).Into(out win.TitleLabel);
    }

    /// <summary>
    /// Opens the window without a help item, with sample rivals made from the numbers 0, 3, 12 and
    /// so on, growing with the square of the place.
    /// </summary>
    [Sample]
    private static void Sample() => Create(ArenaSamples.Status(), ArenaSamples.Player(1), null, new()
    {
        Candidates = [.. Enumerable.Range(0, HonorArenaRules.Candidates).Select(place => ArenaSamples.Player(place * place * 3))],
    });
}
