namespace Quillmoor;

[Awaits("Combat")]
public sealed class ActiveSkillController
{
    public void RemoveUsingActiveSkillStatus() { }
}
