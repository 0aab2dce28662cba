namespace Quillmoor;

/// <summary>The player can pay an amount. Its label shows the amount, in red when it is too much.</summary>
public sealed class CheckCost : ConditionBase
{
    public static readonly Color CostLabelDefaultColor = Color.White, CostLabelLackColor = new(1, 0, 0);

    public Label CostValue;
    public CostType CostType;
    public int Amount;

    public override bool CanPass() => AccountProcedure.CanPay(CostType, Amount);

    /// <summary>To be called again whenever the amount changes, or the player's funds while the window is on top.</summary>
    /// <param name="textFormat">Gets the amount and the name of the currency.</param>
    public void SetAmount(int necessaryAmount, string? textFormat = null)
    {
        Amount = necessaryAmount;
        string amount = Amount.ToString("#,##0", CultureInfo.CurrentCulture);
        CostValue.Text = string.IsNullOrEmpty(textFormat) ? amount : string.Format(textFormat, amount, CostTypeString());
        ReadAgain();
    }

    public override void ReadAgain()
    {
        if (CostValue is null) return;

        // Red letters in ink can hardly be read.
        (CostValue.Color, CostValue.OutlineColor) = CanPass() ? (CostLabelDefaultColor, Hue.Ink) : (CostLabelLackColor, Hue.Cream);
    }

    public string CostTypeString() => CostType switch
    {
        CostType.Gold => ConstString.Gold,
        CostType.Gem => ConstString.Gem,
        _ => "",
    };

    public override void AfterFailure()
    {
        switch (CostType)
        {
            case CostType.Gold: CommonProcedure.CreateNotEnoughGoldPopUp(); break;
            case CostType.Gem or CostType.PaidGem: CommonProcedure.CreateNotEnoughGemPopUp(); break;
            case CostType.Mileage: CommonProcedure.CreateNotEnoughMileagePopUp(); break;
            case CostType.Stamina: CommonProcedure.CreateNotEnoughStaminaPopUp(Amount); break;
            case CostType.InfiniteCoin: CommonProcedure.CreateNotEnoughMimicCoinPopUp(); break;
            case CostType.DungeonTicket: CommonProcedure.CreateNotEnoughDungeonTicketPopup(Amount); break;
        }
    }
}
