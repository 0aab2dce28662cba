/*
 * Shows four figures, bought and earned gems and gold, in a pop-up. Create pushes the window, and
 * Init writes the captions, puts a dash for each figure and asks the server. The answer comes to
 * SetCoinInfo, which replaces the dashes. The layout makes the four rows with one helper, which
 * hands back the labels that these methods write to.
 */
namespace Quillmoor;

/// <summary>How much of the gems and the gold was bought and how much earned, as the server counts it.</summary>
public sealed class UiWinPurchaseInfoJPN : UiWindow
{
    /// <summary>
    /// Stands until the server's figures come, so that a missing answer isn't taken for a zero.
    /// </summary>
    private const string Unknown = "-";

    public Label TitleLabel, NotiMessageLabel;
    public Label ChargedGemLabel, ChargedGemValueLabel, FreeGemLabel, FreeGemValueLabel;
    public Label ChargedGoldLabel, ChargedGoldValueLabel, FreeGoldLabel, FreeGoldValueLabel;

    public static UiWinPurchaseInfoJPN Create()
    {
        UiWinPurchaseInfoJPN window = Push<UiWinPurchaseInfoJPN>();
        window.Init();
        window.Show();
        return window;
    }

    public void Init()
    {
        TitleLabel.Text = ConstString.UI_PurchaseInfo;
        ChargedGemLabel.Text = ChargedGoldLabel.Text = ConstString.UI_PurchseInfoCharged;
        FreeGemLabel.Text = FreeGoldLabel.Text = ConstString.UI_PurchseInfoFree;
        // Must come before the request: done after it, the dashes could overwrite figures that
        // have already arrived.
        ChargedGemValueLabel.Text = FreeGemValueLabel.Text = ChargedGoldValueLabel.Text = FreeGoldValueLabel.Text = Unknown;
        NotiMessageLabel.Text = ConstString.UI_PurchseInfoNotice;
        Game.Network.GemGoldDetail.GetInfo(SetCoinInfo);
    }

    /// <summary>
    /// Takes all four figures from one reply, so they belong together. The format groups thousands
    /// without decimals: 12500 becomes 12,500 where the culture uses commas.
    /// </summary>
    public void SetCoinInfo(GemGoldDetailInfo info)
    {
        ChargedGemValueLabel.Text = $"{info.ChargedGem:n0}";
        FreeGemValueLabel.Text = $"{info.FreeGem:n0}";
        ChargedGoldValueLabel.Text = $"{info.ChargedGold:n0}";
        FreeGoldValueLabel.Text = $"{info.FreeGold:n0}";
    }

    [Layout("UI2/Window/Setting/JPN/WinPurchaseInfoJPN")]
    private static SceneObject Layout()
    {
        UiWinPurchaseInfoJPN win = new();
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Vertical("Figures", 4,
                Figure(CostType.Gem, isBought: true, out win.ChargedGemLabel, out win.ChargedGemValueLabel),
                Figure(CostType.Gem, isBought: false, out win.FreeGemLabel, out win.FreeGemValueLabel),
                Figure(CostType.Gold, isBought: true, out win.ChargedGoldLabel, out win.ChargedGoldValueLabel),
                Figure(CostType.Gold, isBought: false, out win.FreeGoldLabel, out win.FreeGoldValueLabel)),
            Kit.Message("Note", 21, Hue.Second).Into(out win.NotiMessageLabel)).Into(out win.TitleLabel);
    }

    /// <summary>
    /// A row's caption and number are separate labels: Into takes the caption from the row itself,
    /// and the number from its child.
    /// </summary>
    private static SceneObject Figure(CostType currency, bool isBought, out Label caption, out Label value)
    {
        // Bought and earned rows alternate, so isBought also serves to shade every other row.
        SceneObject row = Kit.Row($"{currency}", Kit.PopUpInside, isOdd: isBought, Kit.IconOf(currency), height: 48).Into(out caption);
        // Relies on Kit.Row naming this child "Number"; another name there would break the layout
        // here.
        row.Child("Number")!.Into(out value);
        return row;
    }

    [Sample]
    private static void Sample() => Create();
}
