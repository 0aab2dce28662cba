/*
 * Takes a hero in its one method and changes nothing.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ActiveSkillManager
{
    public void InitializeActiveSkillCooltime(HeroData hero) { }
}
