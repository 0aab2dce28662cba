/*
 * Asks before paid gems are spent, and adds a warning and the number of paid gems owned to the
 * shared form. Open fills the common parts, then Create fills the added labels; ReadAgain later
 * renews the count together with the OK button's look.
 */
namespace Quillmoor;

/// <summary>For what only gems from the store can pay.</summary>
public sealed class UiWinSimpleConfirmUsePaidGem : UiWinSimpleConfirmUse
{
    public Label PaidGemTextLabel, PaidGemCountLabel, WarningLabel;

    public CheckCost GemCost => Cost;

    public static UiWinSimpleConfirmUsePaidGem Create(int cost, string message, Action? okHandler, Action? cancelHandler)
    {
        UiWinSimpleConfirmUsePaidGem window = Open<UiWinSimpleConfirmUsePaidGem>(
            ConstString.UI_UseGemMessageTemplate, cost, message, okHandler, cancelHandler);
        window.PaidGemTextLabel.Text = ConstString.UI_PaidGemAmount;
        window.WarningLabel.Text = ConstString.UI_OnlyCanBePurchasedByPaidGemWarning;
        window.ShowPaidGems();
        return window;
    }

    /// <summary>
    /// The base call renews only the button, so the count has to be read here too, or the two could
    /// disagree.
    /// </summary>
    public override void ReadAgain()
    {
        base.ReadAgain();
        ShowPaidGems();
    }

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUsePaidGem")]
    private static SceneObject Layout()
    {
        UiWinSimpleConfirmUsePaidGem win = new();
        SceneObject owned = Kit.Row("Owned", Kit.PopUpInside, isOdd: true, ClientConstants.UI_SpriteName_GemIcon).Into(out win.PaidGemTextLabel);
        // The count is written into the row's own child, found by name, so this must match the
        // name that Kit.Row gives it.
        owned.Child("Number")!.Into(out win.PaidGemCountLabel);
        return Form(win, CostType.PaidGem, Kit.Message("Warning", 21, Hue.Heading).Into(out win.WarningLabel), owned);
    }

    [Sample]
    private static void Sample() => Create(240, ConstString.UI_Gacha_ConfirmRandomHireHeroByGemMsg, okHandler: null, cancelHandler: null);

    private void ShowPaidGems() => PaidGemCountLabel.Text = $"{Game.PlayerData.AccountData.ChargedGemCount:n0}";
}
