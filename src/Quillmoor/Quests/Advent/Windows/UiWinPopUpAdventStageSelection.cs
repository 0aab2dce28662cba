/*
 * Opens the window in which the player picks a stage of one advent dungeon. Create looks up the
 * dungeon's first stage in the current advent, and only if there is one pushes the window, fills
 * it through Init and shows it. Init takes the banner, title, points, remaining time and stage
 * list from that stage's dungeon index and the game's data. Layout builds the controls and stores
 * them in the fields that Init writes to, so it has to come before Init.
 */
using static Quillmoor.AdventKit;

namespace Quillmoor;

/// <summary>The open stages of one dungeon of the advent, and the player's way to the next reward.</summary>
public sealed class UiWinPopUpAdventStageSelection : UiWindow
{
    /// <summary>
    /// CaptionInset is used with both signs, which puts the points caption and its value at
    /// mirrored places near the two edges of the banner.
    /// </summary>
    private const int PointsFont = 29, PointsWidth = 280, CaptionInset = Inside / 2 - Margin, ButtonWidth = 280, FootHeight = 74;

    public Label DungeonTitleLabel, RewardListButtonLabel, AdventPointTextLabel, AdventPointValueLabel;
    public UITexture Picture;
    public UiWinPopUpAdventStageListController StageListController;
    public AdventDungeonAchievementControl AchievementControl;
    public AdventRemainTimeControl RemainTimeControl;
    /// <summary>
    /// Set by Init from the first stage; AvailableStages filters by it.
    /// </summary>
    private int dungeonIndex;

    /// <summary>
    /// Worked out anew at each read, so stages opened since the last read are included. The result
    /// is a new List&lt;StageSpec&gt;, because a list of the derived spec can't be passed where
    /// AddListContents wants one of the base type.
    /// </summary>
    public List<StageSpec> AvailableStages =>
        [.. CurrentAdventAllStageSpecs.Where(stage => stage.DungeonIndex == dungeonIndex && Game.StageClearInfoManager.IsOpened(stage))];

    private static List<AdventDungeonStageSpec> CurrentAdventAllStageSpecs =>
        Game.AdventDungeonStageSpec.StagesOf(Game.AdventSpecManager.AdventGroupID);

    /// <summary>The map may have been open when the advent ended.</summary>
    public static UiWinPopUpAdventStageSelection? Create(int dungeonIndex)
    {
        // Finding no stage for this group and index counts as a closed dungeon: the player gets a
        // notice and the caller gets null.
        if (Game.AdventDungeonStageSpec.FindFirstAdventDungeonStage(Game.AdventSpecManager.AdventGroupID, dungeonIndex) is not { } first)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventDungeonNotOpenedMsg);
            return null;
        }

        UiWinPopUpAdventStageSelection window = Push<UiWinPopUpAdventStageSelection>();
        window.Init(first);
        window.Show();
        return window;
    }

    public void OnRewardListButtonClicked()
    {
        // Asked at the click and not only in Create, since the advent can end while the window
        // stays open.
        if (RemainTimeControl.AdventIsNotActive) UiWinSimpleNotification.CreateA1(ConstString.UI_AdventDungeonNotOpenedMsg);
        else UIWinPopUpAdventDungeonRewards.Create();
    }

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.UI_TitleAdventDungeon, "Battle_Advent");

    private void Init(AdventDungeonStageSpec firstStageSpec)
    {
        // Has to come first: the banner and, at the end, AvailableStages both read the field,
        // which would otherwise still be 0.
        dungeonIndex = firstStageSpec.DungeonIndex;
        Game.TextureResourceManager.SetTexture(Picture, BannerOf(dungeonIndex));
        DungeonTitleLabel.Text = Game.LocationNameLangSpec.FindByName(firstStageSpec.DungeonUiNameId);
        RewardListButtonLabel.Text = ConstString.UI_Pvp_RewardList;
        AdventPointTextLabel.Text = ConstString.AdventPoint;
        // Read once while the window is being filled, with digits grouped as in the rows.
        AdventPointValueLabel.Text = Game.PlayerData.AccountData.AdventPoint.ToString("#,##0", CultureInfo.CurrentCulture);
        RemainTimeControl.Init(Game.AdventSpecManager.FinishDungeonTime);
        AchievementControl.Init();
        StageListController.AddListContents(AvailableStages);
    }

    [Layout("UI2/Window/AdventDungeon/WinAdventDungeonStageSelection")]
    private static SceneObject Layout()
    {
        // The instance exists before its controls, so that the click handlers and the out fields
        // below all belong to the same window.
        UiWinPopUpAdventStageSelection win = new();
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Banner(out win.Picture, out win.RemainTimeControl,
                Kit.Title("Name", PointsFont, width: PointsWidth, pivot: Pivot.Left, outline: 4).At(-CaptionInset, CaptionY)
                    .Into(out win.AdventPointTextLabel),
                Kit.Title("Points", PointsFont, width: PointsWidth, pivot: Pivot.Right, color: Hue.Lamp, outline: 4).At(CaptionInset, CaptionY)
                    .Into(out win.AdventPointValueLabel)),
            AdventDungeonAchievementControl.Build(out win.AchievementControl),
            UiWinPopUpAdventStageListController.Build(out win.StageListController),
            Kit.Box("Foot", Inside, FootHeight,
                Kit.RoundButton("Guide", Tone.Sky, "question", win.OnMoreInfoButtonClicked).Against(Pivot.Left, Inside, FootHeight),
                Kit.Button("RewardList", ButtonWidth, Tone.Honey, win.OnRewardListButtonClicked, icon: "chest_gold")
                    .Into(out win.RewardListButtonLabel)))
            .Into(out win.DungeonTitleLabel);
    }

    [Sample]
    private static void Sample() => Visit(AdventStatus.Dungeon, () => Create(dungeonIndex: 1));
}
