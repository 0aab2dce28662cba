/*
 * Draws one place in a row of materials from numbers that its caller has counted.
 * UiRequiredMaterialsHolder makes one for each place, then calls Show for a place in use and Clear
 * for an empty one.
 */
namespace Quillmoor;

/// <summary>One needed material: its icon, and below it how many are owned and needed.</summary>
public sealed class UiRequiredMaterialInfo : SceneComponent
{
    public const string Template = "UI2/RequiredMaterialInfo";
    /// <summary>
    /// 88 + 8 + 21 = 117, the height that the holder gives each place.
    /// </summary>
    public const int Width = 108, Height = IconSize + Gap + CountFont;

    private const int IconSize = 88, Gap = 8, CountFont = 21;

    public StandardIconDefaultHolder IconHolder;
    public Label CountLabel;

    /// <summary>How many were owned when it was last shown.</summary>
    public int Count { get; private set; }

    public void Show(int itemIndex, int owned, int needed)
    {
        Count = owned;
        IconHolder.Icon.UpdateFrom(Game.ItemGenSpec.FindBaseSpec(itemIndex), owned, setAsReward: true);
        string have = $"{owned:n0}";
        // Only the owned number turns red: 3 of 5 gives a red 3 before "/5", while 5 of 5 stays
        // plain.
        CountLabel.Text = $"{(owned < needed ? BBCodeProcedure.SetBBCode(BBCodeType.Red, have) : have)}/{needed:n0}";
    }

    public void Clear()
    {
        // Count keeps its last value here.
        IconHolder.Icon.ClearAndShowBaseBackgroundImage();
        CountLabel.Text = "";
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiRequiredMaterialInfo info = new() { IconHolder = new() { IconType = HandlerType.Consumable } };
        return Kit.Vertical("Material", Gap,
            Kit.Box("Icon", IconSize, IconSize, Kit.Group("Place").Scaled((float)IconSize / StandardIconHandler.Size).With(info.IconHolder)),
            Kit.Text("Count", CountFont, width: Width).Into(out info.CountLabel)).With(info);
    }
}
