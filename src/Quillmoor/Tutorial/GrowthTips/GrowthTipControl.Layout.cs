namespace Quillmoor;

public sealed partial class GrowthTipControl
{
    public const string Template = "UI2/Window/GrowthTip/GrowthTipControl";
    public const int Width = 608, Height = 430;

    private const int Columns = 2, Gap = 12, Margin = 20, TitleSize = 30, TitleY = 180;
    private const int FirstItemY = 112, ItemPitch = GrowthTipItem.Height + Gap, PageY = -145, PageHeight = 110;

    [Layout(Template)]
    private static SceneObject Layout()
    {
        GrowthTipType[] types = Enum.GetValues<GrowthTipType>();
        GrowthTipControl tips = new() { ItemList = new GrowthTipItem[types.Length], DescPanelList = new GrowthTipDescPanel[types.Length] };
        SceneObject title = Kit.Title("Title", TitleSize, width: Width - Margin * 2).At(0, TitleY).Into(out tips.TitleLabel);
        SceneObject made = Kit.Card("GrowthTips", Width, Height, title).With(tips);
        const int itemWidth = (Width - Margin * 2 - Gap) / Columns;
        for (int i = 0; i < types.Length; i++)
        {
            float x = (i % Columns - (Columns - 1) / 2f) * (itemWidth + Gap), y = FirstItemY - i / Columns * ItemPitch;
            made.Add(GrowthTipItem.Build(types[i], itemWidth, out tips.ItemList[i]).At(x, y));
            made.Add(GrowthTipDescPanel.Build(types[i], Width - Margin * 2, PageHeight, out tips.DescPanelList[i]).At(0, PageY));
        }

        return made;
    }
}
