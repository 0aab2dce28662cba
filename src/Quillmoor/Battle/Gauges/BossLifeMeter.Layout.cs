/*
 * Builds the object tree of one boss meter and hands its widgets to the meter's fields, which the
 * rest of the class uses without null checks. The meter is created first because the pieces are
 * written into it while the tree is put together. It must therefore be made through this layout
 * before any other method is called.
 */
namespace Quillmoor;

public sealed partial class BossLifeMeter
{
    private const int Width = 520, Height = 52, BarHeight = 20, SkullSize = 52, BuffSize = 28, NameSize = 24;
    /// <summary>
    /// The skull takes 52 of 520, leaving 468 for the bar; the name gives up one icon's width more
    /// than a full row of buffs needs.
    /// </summary>
    private const int BarWidth = Width - SkullSize, NameWidth = BarWidth - BuffSize * (BuffSpec.buffMax + 1);

    [Layout(ClientConstants.PrefabLocationBossLifeMeter)]
    private static SceneObject Layout()
    {
        BossLifeMeter meter = new();
        return new(nameof(BossLifeMeter))
        {
            meter,
            (meter.BossLifeMeterWidget = new Sprite { Width = Width, Height = Height }),
            Kit.Gauge("Health", BarWidth, BarHeight, Hue.Coral).Against(Pivot.BottomRight, Width, Height)
                .Into(out meter.BossHpGaugeBar).Taken(out meter.BossLifeGaugeBar),
            Kit.Picture("Skull", "skull", SkullSize).Against(Pivot.BottomLeft, Width, Height),
            Kit.Title("Name", NameSize, width: NameWidth, pivot: Pivot.Left, outline: 3).At(SkullSize - Width / 2f, (Height - NameSize) / 2f)
                .Into(out meter.BossMonsterName),
            BuffIconGroupControl.Build("Buffs", BuffSize, out meter.BossBuffControl).Against(Pivot.TopRight, Width, Height),
        };
    }
}
