/*
 * Looks up each passive skill of a formation at the formation's own level and joins the texts with
 * line breaks; isBlue only goes through to the text of each effect.
 */
namespace Quillmoor;

/// <summary>What a formation gives, one effect a line.</summary>
public static class FormationBuffStringMaker
{
    public static string GetFormationBuffString(FormationSpec spec) => GetFormationBuffStringForReinforce(spec, isBlue: true);

    public static string GetFormationBuffStringForReinforce(FormationSpec spec, bool isBlue) => string.Join('\n',
        spec.PassiveSkillIDs
            .Select(id => Game.PassiveSkillSpec.GetSpecByIdAndLevel(id, spec.Lv)!)
            .Select(passive => Game.StatNameSpec.GetStringOfPassiveSkill(passive, isBlue)));
}
