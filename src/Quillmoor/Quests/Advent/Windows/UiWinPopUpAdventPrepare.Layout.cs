/*
 * Lays out the window of the advent's quest and binds each label, icon row and button to the
 * fields that the other half of the class fills. From top to bottom it stacks the banner with its
 * clock, the story and goal, the rewards, the progress of the chain, a tip and the buttons. Parts
 * that exclude each other are built in the same place, and ShowGoal and ShowButtons choose between
 * them.
 */
using static Quillmoor.AdventKit;

namespace Quillmoor;

public sealed partial class UiWinPopUpAdventPrepare
{
    private const int IconRow = StandardIconHandler.Size + Margin, TextWidth = Inside - Margin * 3;
    /// <summary>
    /// ButtonWidth also sets the place of the link button, half a button and half a margin left of
    /// the centre. ShowButtons mirrors that offset for the collect button, which leaves one margin
    /// between the two.
    /// </summary>
    private const int StoryHeight = 124, TipHeight = 56, ButtonWidth = 280, ButtonHeight = 70;
    private const int TitleFont = 31, StoryFont = 23, GoalFont = 25, TipFont = 20;

    [Layout("UI2/Window/AdventDungeon/WinPopUpAdventPrepare")]
    private static SceneObject Layout()
    {
        // The material icons and the condition text share the goal box, and the start and collect
        // buttons share the centre of theirs. All are built here, so the code that fills the
        // window has to hide what does not apply.
        UiWinPopUpAdventPrepare win = new();
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Banner(out win.DungeonSprite, out win.AdventTimeController,
                Kit.Title("Episode", TitleFont, width: TextWidth, outline: 4).At(0, CaptionY).Into(out win.EpisodeTitleLabel)),
            Kit.Card("Quest", Inside, StoryHeight + IconRow + Margin * 2, Kit.Vertical("Parts", 0,
                Kit.Text("Story", StoryFont, width: TextWidth, height: StoryHeight, color: Hue.Plum).Into(out win.EpisodeStoryLabel),
                Kit.Box("Goal", Inside, IconRow,
                    QuestIconRow.Build("Materials", out win.Materials),
                    Kit.Text("Condition", GoalFont, width: TextWidth, height: IconRow, color: Hue.Heading).Into(out win.ClearConditionLabel)))),
            HeroKit.Heading(Inside, out win.RewardTitleLabel),
            Kit.Box("Prizes", Inside, IconRow, QuestIconRow.Build("Rewards", out win.Rewards)),
            AdventQuestAchievementControl.Build(out win.AdventProgressController),
            Kit.Text("Tip", TipFont, width: TextWidth, height: TipHeight, color: Hue.Second).Into(out win.AdventTips),
            Kit.Box("Buttons", Inside, ButtonHeight,
                Kit.Button("Link", ButtonWidth, Tone.Sky, win.OnClickLinkButton).At(-(ButtonWidth + Margin) / 2, 0)
                    .Into(out win.LinkButtonLabel).Taken(out win.LinkButton),
                Kit.Button("Start", ButtonWidth, Tone.Leaf, win.OnClickStartButton).Into(out win.StartButtonLabel).Taken(out win.StartButton),
                Kit.Button("Collect", ButtonWidth, Tone.Honey, win.OnClickRewardButton)
                    .Into(out win.RewardButtonSprite).Into(out win.RewardButtonLabel).Taken(out win.RewardButton)))
            .Into(out win.MainTitleLabel);
    }

    /// <summary>
    /// Visit sets the clock to the start of the preparing phase while Create runs, as Create
    /// refuses to open in another phase.
    /// </summary>
    [Sample]
    private static void Sample() => Visit(AdventStatus.Prepare, () => Create());
}
