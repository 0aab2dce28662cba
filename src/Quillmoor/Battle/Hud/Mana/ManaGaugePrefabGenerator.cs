/*
 * Makes a mana gauge from its template and hands it to UIBase.
 */
namespace Quillmoor;

public sealed class ManaGaugePrefabGenerator : HudPartGenerator
{
    public ModuleDungeonHeroSkillButton UIBase;

    protected override void Generate() => UIBase.ManaGauge = Make<ManaGauge>(ManaGauge.Template);
}
