/*
 * Shows the picture and value of one mastery. SetMasetryType has to come before SetHero, which
 * reads the stored type; a type without a picture, such as the initial one, hides the group.
 */
namespace Quillmoor;

/// <summary>One mastery of a hero, unless a state label has its place.</summary>
public sealed class HeroMasteryPointLabelControl : SceneComponent
{
    public SceneObject MasteryPointGroup;
    public Sprite Icon;
    public Label MasteryPointLabel;
    public HeroStateLabelControl StateLabel;

    private ParamType masteryType = ParamType.Invalid;

    public void SetMasetryType(ParamType type) => masteryType = type;

    public void SetHero(HeroData hero)
    {
        string? picture = masteryType switch
        {
            ParamType.ExplorationPoint => "ui_img_mastery_exploration",
            ParamType.BlacksmithPoint => "ui_img_mastery_blacksmith",
            ParamType.CookPoint => "ui_img_mastery_cook",
            ParamType.AlchemyPoint => "ui_img_mastery_alchemy",
            ParamType.BuildPoint => "ui_img_mastery_build",
            _ => null,
        };
        if (picture is null)
        {
            Hide();
            return;
        }

        Show();
        Icon.SpriteName = picture;
        // The cast drops the fraction, so 1234.9 counts as 1234.
        MasteryPointLabel.Text = ((int)StatRows.ValueOf(hero, masteryType).Value).ToString("#,##0", CultureInfo.CurrentCulture);
    }

    /// <summary>
    /// The state label is read only at this moment, so it has to be up to date before SetHero or
    /// Show is called.
    /// </summary>
    public void Show() => MasteryPointGroup.Active = !StateLabel.HasAbnormalState;

    public void Hide() => MasteryPointGroup.Active = false;
}
