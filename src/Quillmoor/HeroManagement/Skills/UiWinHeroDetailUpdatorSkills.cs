/*
 * Fills a row of three icons from one hero. UpdateFrom hides them all first and then fills only
 * those that have a skill, so a row used again for another hero keeps nothing of the last one.
 */
namespace Quillmoor;

/// <summary>A hero's active skill and its two passives. Those that come with a later evolution are greyed.</summary>
public sealed class UiWinHeroDetailUpdatorSkills : SceneComponent
{
    private const int Gap = 10;

    public StandardSkillIconDefaultHolder ActiveSkillIcon;
    public StandardPassiveSkillIconDefaultHolder PassiveSkillIcon1, PassiveSkillIcon2;

    public static SceneObject Build(string name)
    {
        UiWinHeroDetailUpdatorSkills row = new() { ActiveSkillIcon = new(), PassiveSkillIcon1 = new(), PassiveSkillIcon2 = new() };
        return Kit.Horizontal(name, Gap,
            row.ActiveSkillIcon.Place("Active"),
            row.PassiveSkillIcon1.Place("First passive"),
            row.PassiveSkillIcon2.Place("Second passive")).With(row);
    }

    public void UpdateFrom(HeroData heroData)
    {
        Clear();
        HeroSkill skills = heroData.HeroSkill;

        // The first active skill is the plain attack.
        if (skills.ActiveSkillRows.Count > 1) ActiveSkillIcon.Icon.UpdateFrom(skills.ActiveSkillRows[1], skills.SkillLevel, setClickHandler: true);
        ShowPassive(PassiveSkillIcon1.Icon, skills, 0, heroData.HeroSpec.PassiveSkill1);
        ShowPassive(PassiveSkillIcon2.Icon, skills, 1, heroData.HeroSpec.PassiveSkill2);
    }

    public void Clear()
    {
        ActiveSkillIcon.Icon.Hide();
        PassiveSkillIcon1.Icon.Hide();
        PassiveSkillIcon2.Icon.Hide();
    }

    private static void ShowPassive(StandardPassiveSkillIconHandler icon, HeroSkill skills, int place, int id)
    {
        // Id 0 means no passive in this place. An id without a spec at this skill level is passed
        // over as well, and the icon stays hidden from Clear.
        if (id == 0 || Game.PassiveSkillSpec.GetSpecByIdAndLevel(id, skills.SkillLevel) is not { } passive) return;

        // The passive is learnt only if the hero's own row at the same place has the same id. A
        // list too short or a null entry gives null, which equals no id, so the icon is drawn as
        // not enabled.
        icon.UpdateFrom(passive, skills.SkillLevel, setClickHandler: true, enabled: skills.PassiveSkillRows.ElementAtOrDefault(place)?.ID == id);
    }
}
