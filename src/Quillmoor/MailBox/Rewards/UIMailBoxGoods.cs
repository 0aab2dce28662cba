namespace Quillmoor;

/// <summary>One currency among what the mail has paid.</summary>
public sealed class UIMailBoxGoods : SceneComponent
{
    public const int Pitch = 50;

    private const int Width = 480, IconSize = 42;

    public Sprite CostIcon;
    public Label MessageLabel, RewardValueLabel;

    public static SceneObject Build()
    {
        UIMailBoxGoods row = new();
        return Kit.Picture("Goods", "row-even", Width, Pitch - 4).With(row).With(Kit.Horizontal("Parts", 10,
            Kit.Text("Message", 23, "", 200, pivot: Pivot.Left, color: Hue.Plum).Into(out row.MessageLabel),
            Kit.Title("Count", 29, "", 186, Pivot.Right, Hue.Gain).Into(out row.RewardValueLabel),
            Kit.Picture("Icon", "", IconSize).Into(out row.CostIcon)));
    }

    public void Init(CostType type, int value)
    {
        MessageLabel.Text = ConstString.UI_SellItem_Result;
        CostIcon.SpriteName = type == CostType.FriendshipPoint ? "ui_img_icon_heart" : Kit.IconOf(type);
        RewardValueLabel.Text = value.ToString("#,##0", CultureInfo.CurrentCulture);
    }
}
