/*
 * Shows a skill's cost as an icon with a number, or a single picture when it is free. Build makes
 * the objects and hands back the component with its fields filled; SetManaInfo then shows a cost,
 * and Clear hides the whole until the next SetManaInfo.
 */
namespace Quillmoor;

/// <summary>What a skill costs.</summary>
public sealed class ModuleDungeonHeroSkillManaNeeded : SceneComponent
{
    private const int IconSize = 28, NumberWidth = 48;

    public Sprite MainIcon;
    public Label MainCountLabel;
    public SceneObject NotUseIconObject;

    public static SceneObject Build(out ModuleDungeonHeroSkillManaNeeded cost)
    {
        cost = new();
        return Kit.Group("Mana needed",
            Kit.Horizontal("Cost", gap: 2,
                Kit.Picture("Icon", width: IconSize).Into(out cost.MainIcon),
                Kit.Text("Count", 21, width: NumberWidth, pivot: Pivot.Left, outline: 2).Into(out cost.MainCountLabel)),
            Kit.Picture("Free", "drop_gray", IconSize).Taken(out cost.NotUseIconObject)).With(cost);
    }

    public void SetManaInfo(int cost)
    {
        Owner.Active = true;
        // The two looks exclude each other: 0 shows only the free picture, 30 only the icon and
        // "30".
        NotUseIconObject.Active = cost == 0;
        MainIcon.Owner.Active = MainCountLabel.Owner.Active = cost != 0;
        MainIcon.SpriteName = "UI_Icon_Mana_White";
        MainCountLabel.Text = cost.ToString(CultureInfo.InvariantCulture);
    }

    public void Clear() => Owner.Active = false;
}
