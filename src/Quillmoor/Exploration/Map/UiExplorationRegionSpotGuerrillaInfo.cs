/*
 * Holds a row of four marks, two for gold and two for experience, whose fields are filled by Build
 * and switched through the scene object's Active flag, so the switches need an instance that came
 * from Build.
 */
namespace Quillmoor;

/// <summary>Marks for secret dungeons that could be found at a spot. They begin hidden.</summary>
public sealed class UiExplorationRegionSpotGuerrillaInfo : SceneComponent
{
    private const int MarkSize = 36;

    public SceneObject GoldGroup, Gold2xEventGroup, ExpGroup, Exp2xEventGroup;

    public static SceneObject Build(out UiExplorationRegionSpotGuerrillaInfo info)
    {
        info = new();
        // Taken puts each picture's object into a field of info, so info has to exist before the
        // row is built.
        return Kit.Horizontal("Secret dungeons", 0,
            Kit.Picture("Gold", ClientConstants.UI_SpriteName_CoinIcon, MarkSize).Taken(out info.GoldGroup).Hidden(),
            Kit.Picture("Double gold", "ui_icn_x2", MarkSize).Taken(out info.Gold2xEventGroup).Hidden(),
            Kit.Picture("Experience", "star", MarkSize).Taken(out info.ExpGroup).Hidden(),
            Kit.Picture("Double experience", "ui_icn_x2", MarkSize).Taken(out info.Exp2xEventGroup).Hidden()).With(info);
    }

    public void TurnOnGold() => GoldGroup.Active = true;

    public void TurnOnGold2xEvent() => Gold2xEventGroup.Active = true;

    public void TurnOnExp() => ExpGroup.Active = true;

    public void TurnOnExp2xEvent() => Exp2xEventGroup.Active = true;

    /// <summary>
    /// Only the two event marks have a switch back to hidden.
    /// </summary>
    public void TurnOffGold2xEvent() => Gold2xEventGroup.Active = false;

    public void TurnOffExp2xEvent() => Exp2xEventGroup.Active = false;
}
