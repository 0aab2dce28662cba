/*
 * Colours for the wormholes of the normal, infinite and raid dungeons, and one for gems.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public static readonly Color NormalDungeonWormHoleFrameOutlineColor = Color.Of(0xC925A1);
    public static readonly Color InfiniteDungeonWormHoleFrameOutlineColor = Color.Of(0x1CC938);
    public static readonly Color RaidDungeonWormHoleFrameOutlineColor = Color.Of(0x1476C9);
    /// <summary>
    /// 200 / 255f is about 0.78. Without the f both numbers would be integers and the division
    /// would give 0.
    /// </summary>
    public static readonly Color NormalDungeonWormHoleEffectMainLightColor = Color.Of(0xE62FF7, 200 / 255f);
    public static readonly Color InfiniteDungeonWormHoleEffectMainLightColor = Color.Of(0x64F74A, 200 / 255f);
    public static readonly Color RaidDungeonWormHoleEffectMainLightColor = Color.Of(0x4A93F7, 200 / 255f);
    public static readonly Color UI_InnCustom_GemColor = Color.Of(0xB432FF);
}
