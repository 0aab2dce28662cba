namespace Quillmoor;

/// <summary>The look of a tab in one state. Captions are always as bright as the layout has made them: a dim one looks switched off.</summary>
public sealed record LayerTabUiConfiguration(string SpriteName, int FontSize, Vector3 LabelPosition);

public sealed record LayerTabConfiguration(LayerTabUiConfiguration Selected, LayerTabUiConfiguration Unselected, bool StylesCaption = true);

public static class LayerTabConfigPreset
{
    public static IReadOnlyDictionary<LayerTabType, LayerTabConfiguration> Preset { get; } = new Dictionary<LayerTabType, LayerTabConfiguration>
    {
        [LayerTabType.Inn] = new(Look("ui_img_tab2", 30, -7), Look("ui_img_tab1", 26, -11)),
        [LayerTabType.Dungeon] = new(Look("UI_Btn_TabMainTop_02", 30, 0), Look("UI_Btn_Tabside_02", 26, -12)),
        [LayerTabType.CashShop] = new(Look("UI_Btn_TabCashShopTop_01", 30, -10), Look("UI_Btn_CashShopTabside_01", 26, -18)),
        [LayerTabType.New] = new(Look("UI_Btn_Green_02"), Look("UI_Btn_Chatting_01"), StylesCaption: false),
        [LayerTabType.InnerTab] = new(Look("UI_img_lawtab1", 28, -7), Look("ui_img_lawtab2", 24, -7)),
    };

    private static LayerTabUiConfiguration Look(string sprite, int size = 0, float height = 0) => new(sprite, size, new(0, height, 0));
}
