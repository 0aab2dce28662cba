/*
 * Makes the skill bar from its template, switches it off and hands it to the playing UI as its
 * controller.
 */
namespace Quillmoor;

public sealed class SkillControlUIPrefabGenerator : HudPartGenerator
{
    public ModuleDungeonPlayingUIBase UIBase;

    protected override void Generate()
    {
        ModuleDungeonHeroSkillControlUI bar = Make<ModuleDungeonHeroSkillControlUI>(ModuleDungeonHeroSkillControlUI.Template);
        bar.SetActive(false);
        UIBase.SetBattleUIController(bar);
    }
}
