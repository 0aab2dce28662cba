/*
 * Builds the event quest window from top to bottom: name, story, goal, rewards, money and buttons.
 * Several parts share one place, such as the story and the finished message, or the materials and
 * the condition text. The layout only puts them there and stores them in the window's fields;
 * UpdateSpec and the methods it calls decide what shows. The samples open the window through
 * Create, as the game does.
 */
namespace Quillmoor;

public sealed partial class UiWinPopupEventQuestDetail
{
    /// <summary>
    /// ButtonX is half a button and half a gap, (260 + 12) / 2 = 136. Two buttons at -136 and 136
    /// thus leave 12 between them, and SetButtons uses the same number to move the close button.
    /// </summary>
    private const int Inside = 584, Gap = 12, ButtonWidth = 260, ButtonX = (ButtonWidth + Gap) / 2, ButtonHeight = 70;

    [Layout("UI2/Window/EventQuest/WinPopupEventQuestDetail")]
    private static SceneObject Layout()
    {
        // The count of purses must match the purses in the money row below, since each one's width
        // is worked out from it.
        const int conditionHeight = UiRequiredMaterialInfo.Height + Gap * 2, purses = 4;
        UiWinPopupEventQuestDetail win = new();
        SceneObject materials = UiRequiredMaterialsHolder.Build("Materials", QuestIconRow.Places).Into(out win.Materials);
        win.Materials.HidesEmptyPlaces = true;

        // Accept and Complete both stand at ButtonX, and SetButtons switches them on and off. The
        // close button starts on the left and moves to the middle when it is alone.
        return Kit.WidePopUp(win, close: null,
            Kit.Title("Name", 35, width: Inside, color: Hue.Heading).Into(out win.CommissionName),
            Story(win),
            Heading("Goal title").Into(out win.ConditionAreaTitleLabel),
            Kit.Picture("Goal", "row-even", Inside, conditionHeight).With(
                materials,
                Message("Condition", conditionHeight - Gap).Into(out win.ConditionLabel)),
            Heading("Reward title").Into(out win.RewardsAreaTitleLabel),
            Kit.Box("Rewards", Inside, StandardIconHandler.Size,
                QuestIconRow.Build("Items", out win.Rewards),
                Kit.Text("Nothing", 25, width: Inside, color: Hue.Second).Into(out win.NoItemLabel)),
            Kit.Horizontal("Money", Gap,
                Purse("Experience", "star").Into(out win.ExpValue),
                Purse("Gold", Kit.IconOf(CostType.Gold)).Into(out win.GoldValue),
                Purse("Gems", Kit.IconOf(CostType.Gem)).Into(out win.GemValue),
                Purse("Honor", Kit.IconOf(CostType.Mileage)).Into(out win.MileageValue)),
            Kit.Box("Buttons", Inside, ButtonHeight,
                Kit.Button("Close", ButtonWidth, Tone.Wood, win.OnButtonClicked_Base_Close).At(-ButtonX, 0)
                    .Into(out win.CancelButtonLabel).Taken(out win.CancelButton),
                Kit.Button("Accept", ButtonWidth, Tone.Leaf, win.OnStartQuestClicked).At(ButtonX, 0)
                    .Into(out win.ConfirmButtonLabel).Taken(out win.StartQuestButton),
                Kit.Button("Complete", ButtonWidth, Tone.Honey, win.OnCompleteClicked).At(ButtonX, 0)
                    .Into(out win.CompleteButtonLabel).Taken(out win.CompleteButton))).Into(out win.TitleLabel);

        static SceneObject Heading(string name) => Kit.Title(name, 25, width: Inside, color: Hue.Heading);

        // The purses share 584 - 24 = 560 of the inner width, with a gap between neighbours.
        static SceneObject Purse(string name, string icon) => Kit.Purse(name, Kit.Share(Inside - Gap * 2, purses, Gap), icon);
    }

    private static SceneObject Story(UiWinPopupEventQuestDetail win)
    {
        // The words get 584 - 128 - 60 = 396 beside the portrait.
        const int height = 190, portrait = 128, textWidth = Inside - portrait - Gap * 5, textHeight = 120;
        // The finished message lies in the same card as the client's group. UpdateSpec hides the
        // group when there is no quest and empties the message when there is one.
        return Kit.Card("Story", Inside, height,
            Kit.Horizontal("Client", Gap,
                Kit.Portrait("Face", portrait).Into(out win.NPCIcon),
                Kit.Vertical("Words", Gap / 2,
                    Kit.Title("Client", 25, width: textWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out win.EventStoryTitleLabel),
                    Kit.Text("Description", 24, width: textWidth, height: textHeight, pivot: Pivot.TopLeft).Into(out win.EventStoryDescriptionLabel)))
                .Taken(out win.StoryModeGroup),
            Message("Finished", textHeight).Into(out win.EventQuestCompletedLabel));
    }

    /// <summary>
    /// Leaves two gaps free on either side: 584 - 48 = 536.
    /// </summary>
    private static SceneObject Message(string name, int height) => Kit.Text(name, 27, width: Inside - Gap * 4, height: height);

    [Sample]
    private static void Sample() => Create(Game.EventQuestSpecManager.AllSpecs[0]);

    /// <summary>
    /// If no quest collects anything, Find gives null and the sample shows the finished state
    /// instead.
    /// </summary>
    [Sample(Variant = "Collecting")]
    private static void Collecting() => Create(Game.EventQuestSpecManager.AllSpecs.Find(quest => quest.CollectingSpec is not null));

    [Sample(Variant = "Finished")]
    private static void Finished() => Create(spec: null);
}
