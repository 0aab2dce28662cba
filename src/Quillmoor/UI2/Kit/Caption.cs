/*
 * Recentres icon and text in the late frame, but only when the key built from their widths has
 * changed.
 */
namespace Quillmoor;

/// <summary>Keeps an icon and the text beside it together in the middle.</summary>
public sealed class Caption : SceneComponent
{
    private const float Gap = 8;

    public Label Label;
    public Sprite Icon;
    private float placedFor = -1;

    protected override void LateFrame()
    {
        float text = Label.TextSize.X, icon = Icon.SpriteName.Length > 0 ? Icon.Width : 0, key = text + icon * 10000;
        if (key == placedFor) return;
        placedFor = key;
        // Text 100 and icon 40 make left -74, so the icon lands at -54 and the label at 24.
        float gap = text > 0 && icon > 0 ? Gap : 0, left = -(text + gap + icon) / 2;
        Icon.Owner.LocalPosition = new(MathF.Round(left + icon / 2), 0, 0);
        Label.Owner.LocalPosition = new(MathF.Round(left + icon + gap + text / 2), 0, 0);
    }
}
