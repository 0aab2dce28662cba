namespace Quillmoor;

public static partial class Kit
{
    /// <summary>
    /// Lets a button act only while these conditions hold, in their order: its tap goes to the nearest <see cref="IConditionCheckTarget"/> above it.
    /// </summary>
    public static SceneObject Guarded(this SceneObject button, params ReadOnlySpan<ConditionBase> conditions)
    {
        ConditionChecker checker = new();
        button.With(checker).Into(out Button tapped);
        tapped.Clicked = checker.OnClicked;
        button.GetOrAdd<ReadingPause>();
        foreach (ConditionBase condition in conditions) button.Add(new SceneObject(condition.GetType().Name) { condition });
        return button;
    }

    /// <summary>A price tag, and the condition that fills it, which belongs to a <see cref="Guarded"/> button.</summary>
    public static SceneObject Price(string name, CostType currency, out CheckCost cost, int width = 200)
    {
        SceneObject number = Text("Number", 33, width: width - 76, color: CheckCost.CostLabelDefaultColor, outline: 2.5f).At(16, 0)
            .Into(out Label label);
        cost = new() { CostType = currency, CostValue = label };
        return Picture(name, "purse", width, 54).With(Picture("Icon", IconOf(currency), 64).At(14 - width / 2f, 0), number);
    }

    /// <summary>A <see cref="Guarded"/> button with its price in gold beside its caption.</summary>
    public static SceneObject GoldButton(string name, int width, Tone tone, out Label caption, out CheckCost cost)
    {
        const int priceWidth = 180;
        SceneObject price = Price("Price", CostType.Gold, out cost, priceWidth).Scaled(.85f);
        return Button(name, width, tone).Into(out caption).WithPrice(price, priceWidth).Guarded(cost);
    }

    /// <summary>Puts a price at the end of a button, beside its caption.</summary>
    public static SceneObject WithPrice(this SceneObject button, SceneObject price, int width)
    {
        const int margin = 8;
        button.Into(out Sprite face).Into(out Label caption);
        caption.Width -= width;
        caption.Owner.Parent!.LocalPosition -= Vector3.UnitX * width / 2;
        return button.With(price.At((face.Width - width) / 2f - margin, 3));
    }

    /// <summary>The picture of a currency; empty for anything else.</summary>
    public static string IconOf(CostType currency) => currency switch
    {
        CostType.Gold => ClientConstants.UI_SpriteName_CoinIcon,
        CostType.Gem or CostType.PaidGem => ClientConstants.UI_SpriteName_GemIcon,
        CostType.Mileage => ClientConstants.UI_SpriteName_MileageIcon,
        CostType.Stamina => ClientConstants.UI_SpriteName_Stamina,
        CostType.FriendshipPoint => ClientConstants.UI_SpriteName_FriendshipPoint,
        CostType.InfiniteCoin => ClientConstants.UI_SpriteName_MimicCoinIcon,
        CostType.Medal => "icon_medal",
        CostType.DungeonTicket => "ticket_violet",
        _ => "",
    };
}
