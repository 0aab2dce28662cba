namespace Quillmoor;

public sealed class ActiveSkillManager
{
    /// <summary>Lets the cool-downs of the hero's active skills begin.</summary>
    public void InitializeActiveSkillCooltime(HeroData hero)
    {
        foreach (SkillSpec? skill in hero.HeroSkill.ActiveSkillRows)
            if (skill is not null) hero.Actor?.Status.ResetSkillCool(skill);
    }
}
