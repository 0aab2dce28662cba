/*
 * One row in the window of paid sums, with a message, an amount and a currency icon; Build makes
 * it once and Init fills it whenever the window gives it a currency.
 */
namespace Quillmoor;

/// <summary>One currency among what the mail has paid.</summary>
public sealed class UIMailBoxGoods : SceneComponent
{
    /// <summary>
    /// The distance from one row to the next. The row's picture is 4 lower than this, which leaves
    /// a small space between rows.
    /// </summary>
    public const int Pitch = 50;

    public Sprite CostIcon;
    public Label MessageLabel, RewardValueLabel;

    public static SceneObject Build()
    {
        const int width = 480, margin = 16, gap = 10, iconSize = 42, messageWidth = 200;
        // The rest of the row: 480 - 32 - 200 - 42 - 20 = 186.
        const int countWidth = width - margin * 2 - messageWidth - iconSize - gap * 2;
        UIMailBoxGoods row = new();
        return Kit.Picture("Goods", "row-even", width, Pitch - 4).With(row).With(Kit.Horizontal("Parts", gap,
            Kit.Text("Message", 23, width: messageWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out row.MessageLabel),
            Kit.Title("Count", 29, width: countWidth, pivot: Pivot.Right, color: Hue.Gain).Into(out row.RewardValueLabel),
            Kit.Picture("Icon", width: iconSize).Into(out row.CostIcon)));
    }

    public void Init(CostType type, int value)
    {
        MessageLabel.Text = ConstString.UI_SellItem_Result;
        CostIcon.SpriteName = type == CostType.FriendshipPoint ? "ui_img_icon_heart" : Kit.IconOf(type);
        // Grouped by the player's culture, so 12345 reads 12,345 in English; zero still shows as
        // 0.
        RewardValueLabel.Text = value.ToString("#,##0", CultureInfo.CurrentCulture);
    }
}
