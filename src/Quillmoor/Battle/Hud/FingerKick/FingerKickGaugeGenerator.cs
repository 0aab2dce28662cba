/*
 * Creates the kick gauge from its template and hands it to the dungeon screen in UIBase.
 */
namespace Quillmoor;

public sealed class FingerKickGaugeGenerator : HudPartGenerator
{
    public ModuleDungeonPlayingUIBase UIBase;

    protected override void Generate() => UIBase.SetFingerKickGaugeController(Make<FingerKickGaugeControl>(FingerKickGaugeControl.Template));
}
