/*
 * Keeps the given hero; its two methods do nothing.
 */
namespace Quillmoor;

[Awaits("Combat")]
public sealed class ActiveSkillController(HeroData hero)
{
    public HeroData Hero => hero;

    public void Clear() { }

    public void RemoveUsingActiveSkillStatus() { }
}
