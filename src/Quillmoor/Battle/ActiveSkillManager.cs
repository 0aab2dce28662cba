namespace Quillmoor;

[Awaits("Combat")]
public sealed class ActiveSkillManager;
