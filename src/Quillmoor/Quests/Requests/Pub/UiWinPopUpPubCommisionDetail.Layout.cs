/*
 * Builds both layouts of the detail window from one method, told apart by a flag. The main quest
 * gets four purses and a single OK button, the commission three purses and a button to give up.
 * The labels that a layout lacks stay null, so the code that fills the window has to choose the
 * template by the type of the request.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpPubCommisionDetail
{
    private const int Inside = 584, Margin = 16, FaceSize = 128, StoryHeight = 168, DescriptionHeight = 104, HeadingHeight = 40, Gap = 14;

    [Layout(Template)]
    private static SceneObject CommissionLayout() => Layout(paysGemsAndHonor: false);

    [Layout(MainQuestTemplate)]
    private static SceneObject MainQuestLayout() => Layout(paysGemsAndHonor: true);

    private static SceneObject Layout(bool paysGemsAndHonor)
    {
        // The story card less the portrait and three margins: 584 - 128 - 3 * 16 = 408.
        const int textWidth = Inside - FaceSize - Margin * 3;
        UiWinPopUpPubCommisionDetail win = new();
        List<SceneObject> money =
            [Purse("Experience", "star").Into(out win.ExpValue), Purse("Gold", Kit.IconOf(CostType.Gold)).Into(out win.GoldValue)];
        // GemValue and MileageValue are assigned only here; in the layout of the commissions they
        // stay null.
        if (paysGemsAndHonor)
        {
            money.Add(Purse("Gems", Kit.IconOf(CostType.Gem)).Into(out win.GemValue));
            money.Add(Purse("Honor", Kit.IconOf(CostType.Mileage)).Into(out win.MileageValue));
        }

        // Made ahead of the window because both variants of the answer row below use it.
        SceneObject confirm = Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel);
        // Into assigns win.Materials, which the next statement needs.
        SceneObject materials = UiRequiredMaterialsHolder.Build("Materials", QuestIconRow.Places).Into(out win.Materials);
        win.Materials.HidesEmptyPlaces = true;
        return Kit.WidePopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Title("Name", 33, width: Inside, color: Hue.Heading).Into(out win.CommissionName),
            Kit.Card("Story", Inside, StoryHeight, Kit.Horizontal("Parts", Margin,
                Kit.Portrait("Client", FaceSize).Into(out win.NPCIcon),
                Kit.Vertical("Words", gap: 6, Pivot.Left,
                    Kit.Title("Heading", 25, width: textWidth, pivot: Pivot.Left, color: Hue.Second).Into(out win.HeadingLabel),
                    Kit.Text("Description", 23, width: textWidth, height: DescriptionHeight, pivot: Pivot.TopLeft).Into(out win.DescriptionLabel)))),
            Heading("Goal").Into(out win.ConditionAreaTitleLabel),
            Kit.Message("Condition", 25).Into(out win.ConditionLabel),
            materials,
            Heading("Rewards").Into(out win.RewardsAreaTitleLabel),
            QuestIconRow.Build("Items", out win.ItemArea),
            Kit.Message("No items", 23, Hue.Second).Into(out win.NoItemLabel),
            Kit.Horizontal("Money", Gap, [.. money]),
            paysGemsAndHonor
                ? Kit.Answers(confirm)
                : Kit.Answers(Kit.Answer("Give up", Tone.Wood, win.OnGiveUpClicked).Into(out win.GiveUpLabel), confirm)).Into(out win.TitleLabel);

        // The number of shares has to match the purses in the money list, four with gems and honor
        // and three without. Adding a purse there means changing it here too.
        SceneObject Purse(string name, string icon) => Kit.Purse(name, Kit.Share(Inside, paysGemsAndHonor ? 4 : 3, Gap) - 6, icon);

        static SceneObject Heading(string name) =>
            Kit.Picture(name, "row-odd", Inside, HeadingHeight).With(Kit.Title("Label", 25, width: Inside - Margin * 2, color: Hue.Heading));
    }
}
