/*
 * Draws one row of the innkeeper's skill list. Build stacks two groups in the same box, a card for
 * a skill and a picture for an empty place, and OnSetItemData shows exactly one of them, depending
 * on the type of the object it gets.
 */
namespace Quillmoor;

/// <summary>One of the innkeeper's own skills, or an empty place.</summary>
public sealed class UserSkillInfoListItem : BaseListItem
{
    /// <summary>
    /// Cell is the step from row to row, 130, which leaves a gap of 6 between rows.
    /// </summary>
    public const int Height = 124, Cell = Height + 6;

    private const int Margin = 14, IconSize = 92, TextFont = 22;

    public SceneObject EnabledGroup, DisabledGroup;
    public UITexture SkillIcon;
    public Label SkillNameLabel, SkillDescLabel, EmptyLabel;

    public static SceneObject Build(int width)
    {
        UserSkillInfoListItem row = new();
        int textWidth = width - IconSize - Margin * 3;
        return Kit.Box("Skill", width, Height,
            Kit.Card("Open", width, Height, Kit.Horizontal("Parts", Margin,
                Kit.Portrait("Icon", IconSize).Into(out row.SkillIcon),
                Kit.Vertical("Lines", 6,
                    Kit.Title("Name", 27, width: textWidth, pivot: Pivot.Left).Into(out row.SkillNameLabel),
                    Kit.Text("Effect", TextFont, width: textWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out row.SkillDescLabel))))
                .Taken(out row.EnabledGroup),
            Kit.Picture("Empty", "row-even", width, Height).Taken(out row.DisabledGroup)
                .With(Kit.Text("Label", TextFont, width: width - Margin * 2, color: Hue.Second).Into(out row.EmptyLabel))).With(row);
    }

    public override void OnSetItemData(int index, object obj)
    {
        EnabledGroup.Active = obj is SkillSpec;
        DisabledGroup.Active = !EnabledGroup.Active;
        EmptyLabel.Text = ConstString.NotImplement;
        // An empty place stops here. Texts of an earlier skill may remain in the card, but its
        // group is switched off.
        if (obj is not SkillSpec skill) return;

        // Skills have no level of their own here: the account's level stands before the name and
        // also fills {0} in the description.
        int level = Game.PlayerData.AccountData.AccountLevel;
        Game.SkillIconTextureResourceManager.SetTexture(SkillIcon, skill.UiIconName);
        SkillNameLabel.Text = $"{ShortLevel.Of(level)} {Game.SkillNameLangSpec.FindByName(skill.UiNameId)}";
        SkillDescLabel.Text = string.Format(Game.SkillDescLangSpec.FindByName(skill.UiDescriptionId), level);
    }
}
