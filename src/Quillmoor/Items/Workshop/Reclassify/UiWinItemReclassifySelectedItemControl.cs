/*
 * Builds the card of the chosen piece, with an arrow from its icon to a result icon and a
 * description below. Show fills in the description and the result.
 */
using static Quillmoor.SmithyKit;

namespace Quillmoor;

public sealed class UiWinItemReclassifySelectedItemControl : SmithySelectedItemControl
{
    private const int DescriptionHeight = 84;

    public UiWinPopUpItemDetailIconHolder ResultIcon;
    public Label Description;

    public static SceneObject Build()
    {
        UiWinItemReclassifySelectedItemControl card = new();
        return card.Form(
            Kit.Horizontal("Change", Margin,
                Icon("Item", HandlerType.Equipment, out card.ItemIcon),
                Arrow(),
                UiWinPopUpItemDetailIconHolder.Build("Result").Into(out card.ResultIcon)),
            HeroKit.Paragraph("Description", 22, CardInside, DescriptionHeight, out card.Description));
    }

    protected override void Show(ItemInstance item)
    {
        Description.Text = ConstString.UI_Blacksmith_ItemReclassifyDescription;
        // The new grade is drawn only after a catalyst has been used, so the result is shown with
        // no inner grade.
        ResultIcon.UpdateFrom(SmithyProcedure.WithoutInnerGrade(item), forDisplay: false);
    }
}
