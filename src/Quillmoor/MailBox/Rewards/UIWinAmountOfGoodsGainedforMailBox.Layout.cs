/*
 * Builds the window of paid sums with all the currency rows it can ever need; its Fill later shows
 * and places those in use.
 */
namespace Quillmoor;

public sealed partial class UIWinAmountOfGoodsGainedforMailBox
{
    [Layout("UI2/Window/MailBox/WinAmountOfGoodsGainedforMailBox")]
    private static SceneObject Layout()
    {
        UIWinAmountOfGoodsGainedforMailBox win = new();
        // One row for each entry of Order, so Fill has a row for every currency it can list.
        SceneObject[] rows = Array.ConvertAll(Order, _ => UIMailBoxGoods.Build());
        win.Goods = Array.ConvertAll(rows, row => row.Get<UIMailBoxGoods>()!);
        return Kit.PopUp(win, null,
            Kit.Showcase("Gift", 130, Kit.Picture("Picture", "gift", 110)),
            Kit.Box("Sums", Kit.PopUpInside, UIMailBoxGoods.Pitch, rows).Into(out win.GoodsArea),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText))).Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// Pays each money type once; PaidGem is added to the Gem row and gets none of its own.
    /// </summary>
    [Sample]
    private static void Sample() =>
        Create(Enum.GetValues<MoneyTypes>().Select(type => new IssueMoneyResult { MoneyType = type, Count = type == MoneyTypes.Gold ? 12_345 : 40 }));
}
