/*
 * Takes a wave number and a bonus flag and shows neither.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class BattleDungeonPlayingUI : ModuleDungeonPlayingUIBase
{
    public void SetCurrentWaveLabel(int wave, bool isBonus) { }
}
