/*
 * Builds the card of growth tips and fits it to the tips on offer. Layout makes one heading and
 * one page for each GrowthTipType, and Arrange, called by OfferOpened, then closes the rows that
 * are not needed.
 */
namespace Quillmoor;

public sealed partial class GrowthTipControl
{
    public const string Template = "UI2/Window/GrowthTip/GrowthTipControl";
    public const int Width = 608, Height = 360;

    private const int Columns = 2, Gap = 8, Margin = 20, TitleSize = 30, TitleY = 145;
    private const int ItemWidth = (Width - Margin * 2 - Gap) / Columns;
    private const int FirstItemY = 91, ItemPitch = GrowthTipItem.Height + Gap, PageY = -108, PageHeight = 110;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        GrowthTipType[] types = Enum.GetValues<GrowthTipType>();
        // The arrays must have their length before the loop, which writes each built part into its
        // slot.
        GrowthTipControl tips = new() { ItemList = new GrowthTipItem[types.Length], DescPanelList = new GrowthTipDescPanel[types.Length] };
        SceneObject title = Kit.Title("Title", TitleSize, width: Width - Margin * 2).At(0, TitleY).Into(out tips.TitleLabel);
        SceneObject made = Kit.Card("GrowthTips", Width, Height, title).With(tips);
        for (int i = 0; i < types.Length; i++)
        {
            made.Add(GrowthTipItem.Build(types[i], ItemWidth, out tips.ItemList[i]));
            made.Add(GrowthTipDescPanel.Build(types[i], Width - Margin * 2, PageHeight, out tips.DescPanelList[i]).At(0, PageY));
        }

        return made;
    }

    /// <summary>The upper edge stays where it is, and the card ends below the page.</summary>
    private void Arrange(List<GrowthTipItem> offered)
    {
        // Rounds up to whole rows. Three of six tips need (3 + 1) / 2 = 2 rows of 3, so 56 units
        // are spared and the lift is 28.
        int rows = (offered.Count + Columns - 1) / Columns, allRows = (ItemList.Length + Columns - 1) / Columns;
        int spared = (allRows - rows) * ItemPitch;
        float lift = spared / 2f;
        // Moving the middle up by half of what the height loses keeps the upper edge: 28 + 304 / 2
        // = 180 = 360 / 2.
        Owner.At(0, lift).Get<Sprite>()!.Height = Height - spared;
        TitleLabel.Owner.At(0, TitleY - lift);
        foreach (GrowthTipDescPanel page in DescPanelList) page.Owner.At(0, PageY + lift);
        foreach ((int i, GrowthTipItem item) in offered.Index())
            item.Owner.At((i % Columns - (Columns - 1) / 2f) * (ItemWidth + Gap), FirstItemY - lift - i / Columns * ItemPitch);
    }
}
