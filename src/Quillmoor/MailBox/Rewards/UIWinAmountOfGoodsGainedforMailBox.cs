/*
 * Adds up the money among claimed results and shows one row per currency. Create groups the
 * payments by currency, Fill sets up the rows and their number, and Show then opens the window or
 * drops it when there is nothing to list. Fill must therefore run before Show.
 */
using Orvane.Client.Network.Definitions;

namespace Quillmoor;

/// <summary>The sums of all currencies that claimed mails have paid.</summary>
public sealed partial class UIWinAmountOfGoodsGainedforMailBox : UiWindow
{
    /// <summary>
    /// The order of the rows, and also the filter: a currency missing here is not shown. The layout
    /// makes its rows from this list too.
    /// </summary>
    private static readonly CostType[] Order =
        [CostType.Stamina, CostType.Gold, CostType.Gem, CostType.Mileage, CostType.FriendshipPoint, CostType.InfiniteCoin];

    public Label MainTitleLabel, ConfirmButtonText;
    public UIMailBoxGoods[] Goods = [];
    public Sprite GoodsArea;
    private int numbers;

    public static UIWinAmountOfGoodsGainedforMailBox Create(MailActionResult[] rewardData) => Create(rewardData
        .Where(result => result.ActionType == MailActionTypes.IssueMoney)
        .Select(result => result.GetResult<IssueMoneyResult>()!));

    public override void Show()
    {
        // Create has already pushed the window, so an empty one has to be taken off the stack
        // again.
        if (numbers > 0) base.Show();
        else WindowStack.RemoveWindowFromStack(this);
    }

    private static UIWinAmountOfGoodsGainedforMailBox Create(IEnumerable<IssueMoneyResult> payments)
    {
        UIWinAmountOfGoodsGainedforMailBox window = Push<UIWinAmountOfGoodsGainedforMailBox>();
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        window.MainTitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.ConfirmButtonText.Text = ConstString.Confirm;
        // A lookup keeps several payments under one currency, so two mails with 100 and 50 gold
        // end as one row of 150.
        window.Fill(payments.ToLookup(payment => CurrencyOf(payment.MoneyType), payment => payment.Count));
        window.Show();
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        return window;
    }

    private static CostType CurrencyOf(MoneyTypes type) => type == MoneyTypes.PaidGem ? CostType.Gem : type.ToCostType();

    private void Fill(ILookup<CostType, int> rewards)
    {
        // Searching Order and not the lookup keeps the fixed order, whichever payment came first.
        CostType[] paid = Array.FindAll(Order, rewards.Contains);
        numbers = paid.Length;
        GoodsArea.Height = numbers * UIMailBoxGoods.Pitch;
        foreach ((int index, UIMailBoxGoods row) in Goods.Index())
        {
            row.Owner.Active = index < numbers;
            if (index >= numbers) continue;
            row.Init(paid[index], rewards[paid[index]].Sum());
            // Centres the rows around zero: three rows sit at 50, 0 and -50, two at 25 and -25.
            // The 2f matters, as whole-number division would put two rows at 0 and -50.
            row.Owner.At(0, ((numbers - 1) / 2f - index) * UIMailBoxGoods.Pitch);
        }
    }
}
