/*
 * Tells the player what a mercenary trade has paid, in honor points and gems. Layout puts the two
 * currencies side by side, each column built by the same helper, with a confirm button below.
 * Create plays the result sound, fills in the amounts, and drops the gem column when no gems were
 * paid.
 */
namespace Quillmoor;

public sealed class UiWinMercenaryTradeResult : UiWindow
{
    private const int StageHeight = 250, IconSize = 110, AmountFont = 36, MessageFont = 20, ColumnWidth = 200, Gap = 6;

    public Label WindowTitle, ConfirmButtonText, HonorPointReward, HonorPointRewardMsg, GemReward, GemRewardMsg;
    /// <summary>
    /// Kept from the layout so that Create can hide one column and move the other.
    /// </summary>
    public SceneObject HonorColumn, GemColumn;

    public static UiWinMercenaryTradeResult Create(MercenaryTradeResultInfo resultInfo)
    {
        UiWinMercenaryTradeResult window = Push<UiWinMercenaryTradeResult>();
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        window.WindowTitle.Text = ConstString.UI_PopUp_NotificationTitle;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        // The n0 format groups digits by the current culture and shows no decimals, such as 1,250
        // for 1250 in English.
        window.HonorPointReward.Text = $"{resultInfo.HonorPoint:n0}";
        window.GemReward.Text = $"{resultInfo.Gem:n0}";
        window.HonorPointRewardMsg.Text = window.GemRewardMsg.Text = ConstString.UI_SellItem_Result;
        // Without gems only honor is shown, at X 0 of its parent; the other coordinates stay as
        // they were laid out.
        if (resultInfo.Gem == 0)
        {
            window.GemColumn.Active = false;
            window.HonorColumn.LocalPosition = window.HonorColumn.LocalPosition with { X = 0 };
        }

        window.Show();
        return window;
    }

    [Layout("UI2/Window/MercenaryBroker/WinMercenaryTradeResult")]
    private static SceneObject Layout()
    {
        UiWinMercenaryTradeResult win = new();
        return Kit.PopUp(win, close: null,
            Kit.Showcase("Pay", StageHeight, Kit.Horizontal("Kinds", Gap,
                Column("Honor", CostType.Mileage, out win.HonorPointReward, out win.HonorPointRewardMsg).Taken(out win.HonorColumn),
                Column("Gems", CostType.Gem, out win.GemReward, out win.GemRewardMsg).Taken(out win.GemColumn))),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonText))).Into(out win.WindowTitle);
    }

    /// <summary>
    /// The message line is 26 high, its font size of 20 plus the gap of 6.
    /// </summary>
    private static SceneObject Column(string name, CostType currency, out Label amount, out Label message) => Kit.Vertical(name, Gap,
        Kit.Text("Message", MessageFont, width: ColumnWidth, height: MessageFont + Gap, color: Hue.Second).Into(out message),
        Kit.Picture("Icon", Kit.IconOf(currency), IconSize),
        Kit.Title("Amount", AmountFont, width: ColumnWidth).Into(out amount));

    [Sample]
    private static void Sample() => Create(new() { HonorPoint = 240, Gem = 2 });
}
