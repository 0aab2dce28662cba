namespace Quillmoor;

/// <summary>The look of a tab in one state.</summary>
public sealed record LayerTabUiConfiguration(string SpriteName, Color TextColor, Color OutLineColor, int FontSize, Vector3 LabelPosition);

public sealed record LayerTabConfiguration(LayerTabUiConfiguration Selected, LayerTabUiConfiguration Unselected, bool StylesCaption = true);

public static class LayerTabConfigPreset
{
    private const uint White = 0xFFFFFF, Pale = 0xCACACA, Dim = 0xA0A0A0, Black = 0;

    public static IReadOnlyDictionary<LayerTabType, LayerTabConfiguration> Preset { get; } = new Dictionary<LayerTabType, LayerTabConfiguration>
    {
        [LayerTabType.Inn] = new(Look("ui_img_tab2", White, Black, 30, -7), Look("ui_img_tab1", Dim, Black, 26, -11)),
        [LayerTabType.Dungeon] = new(Look("UI_Btn_TabMainTop_02", Pale, Black, 30, 0), Look("UI_Btn_Tabside_02", Pale, Black, 26, -12)),
        [LayerTabType.CashShop] = new(
            Look("UI_Btn_TabCashShopTop_01", 0xFFF0AB, 0x3B200C, 30, -10), Look("UI_Btn_CashShopTabside_01", 0xE1BC87, 0x42220E, 26, -18)),
        [LayerTabType.New] = new(Look("UI_Btn_Green_02"), Look("UI_Btn_Chatting_01"), StylesCaption: false),
        [LayerTabType.InnerTab] = new(Look("UI_img_lawtab1", White, Black, 28, -7), Look("ui_img_lawtab2", Dim, Black, 24, -7)),
    };

    private static LayerTabUiConfiguration Look(string sprite, uint text = White, uint outline = Black, int size = 0, float height = 0) =>
        new(sprite, Color.Of(text), Color.Of(outline), size, new(0, height, 0));
}
