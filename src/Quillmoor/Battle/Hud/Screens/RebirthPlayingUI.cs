/*
 * Builds the panels for victory and defeat and runs the revival of a beaten party. OutcomePanels
 * fills the fields that Init and the Show methods use, so it must run before them. A tap on the
 * rebirth button opens a confirmation, which leads to the subclass's ConfirmRebirth; once the
 * server agrees, that is expected to call ReviveParty. ReviveParty takes the offer away, and the
 * next Init puts it back if CanRebirth allows.
 */
namespace Quillmoor;

/// <summary>A HUD with panels for victory and defeat. After a defeat it offers, once a stage, to revive the party for gems.</summary>
public abstract class RebirthPlayingUI : ModuleDungeonPlayingUIBase
{
    private const int ButtonX = 160, ChestY = -90, ChestSize = 240, TipsY = -130;
    private const int LessonY = 98, LessonWidth = 608, LessonHeight = 84;

    public SceneObject VictoryMessagePanel, FailedMessagePanel, ReturnToInnButton, RebirthButton;
    public Label VictoryTitle, FailedTitle, ReturnToInnLabel, RebirthLabel, GetRewardLabel, LessonLabel;

    /// <summary>
    /// Read from the constants at each use, for the confirmation as well as for the payment.
    /// </summary>
    protected static int useGem => Game.QuillmoorConstantSpecManager.Constants.AllRebirthGemCost;

    protected virtual bool CanRebirth => true;

    public override void Init(StageData stage)
    {
        base.Init(stage);
        HideVictoryUI();
        HideFailUI();
        VictoryTitle.Text = ConstString.UI_Battle_Victory;
        FailedTitle.Text = ConstString.UI_Battle_Defeat;
        // ReviveParty may have replaced this text in an earlier run, so it is set anew here.
        ReturnToInnLabel.Text = ConstString.UI_GiveUp;
        RebirthLabel.Text = ConstString.UI_ScenarioDungeon_Rebirth;
        OfferRebirth(CanRebirth);
    }

    public override void ShowVictoryUI()
    {
        ShowOutcome(VictoryMessagePanel);
        ShowFireWorks();
    }

    public override void ShowFailUI(LevelData lvData)
    {
        LessonLabel.Text = BlowLesson;
        // The label's parent is the card made in Lesson(), so an empty lesson hides the card and
        // not just its text. Another nesting there would hide the wrong object.
        LessonLabel.Owner.Parent!.Active = BlowLesson.Length > 0;
        ShowOutcome(FailedMessagePanel);
    }

    public override void HideVictoryUI() => VictoryMessagePanel.Active = false;

    public override void HideFailUI() => FailedMessagePanel.Active = false;

    public void ClickedRebirth()
    {
        // Only asks. The gems leave the account in ReviveParty, and cancelling needs no handler as
        // nothing has changed yet.
        if (CanRebirth) UiWinSimpleConfirmUseGem.Create(useGem, ConstString.UI_WinDungeonRebirthConfirmMsg, ConfirmRebirth, cancelHandler: null);
    }

    public abstract void ConfirmRebirth();

    protected virtual void ShowOutcome(SceneObject panel)
    {
        panel.Active = true;
        ShowWarnings(isShown: false);
        HideFightControls();
        ExitButtonControl.Hide();
    }

    /// <summary>The server has taken the gems, and does so once a stage.</summary>
    /// <param name="returnText">For the only button that a second defeat leaves.</param>
    protected void ReviveParty(string returnText)
    {
        OfferRebirth(isOffered: false);
        ReturnToInnLabel.Text = returnText;
        AccountProcedure.Pay(CostType.Gem, useGem);
        // Must come before ShowWaveGauge below. Closing the gauge set the running count to 0 and
        // put it aside; with 30 of 30 monsters already out, the gauge would open again at 0, but
        // stays closed once the 30 are back.
        AppearedMonsterCountSetting();
        Party!.HasGivenUp = false;
        Controller.ResetDeathFlag(fromRebirth: true);
        foreach (HeroActor friend in Level.FriendActors)
        {
            friend.Rebirth();
            friend.Status.SetIsInBattle(true);
            friend.Status.SetIsActiveSkillUsable(true);
            EffectProcedure.CreateRebirthEffect(Level.LvRendering!, friend.Position);
        }

        // Clears the fight-over flag too, without which the stage name and the help item would
        // stay hidden.
        ShowFightControls();
        ShowWarnings(isShown: true);
        BattleUIController.EnableSkillButtons();
        ShowWaveGauge();
        ExitButtonControl.Show();
        HideFailUI();
        Game.GlobalEffectSoundManager.PlayRebirthSound();
    }

    protected SceneObject OutcomePanels() => Kit.Group("Outcomes",
        OutcomePanel("VictoryPanel", isVictory: true, out VictoryTitle,
            OutcomeButton("GetRewardButton", Tone.Leaf, "chest", ClickedGetReward).Into(out GetRewardLabel))
            .With(Chest()).Taken(out VictoryMessagePanel),
        OutcomePanel("FailedPanel", isVictory: false, out FailedTitle,
            OutcomeButton("ReturnToInnButton", Tone.Coral, "map", ClickedReturnToInn).Into(out ReturnToInnLabel).Taken(out ReturnToInnButton),
            OutcomeButton("RebirthButton", Tone.Honey, "gem", ClickedRebirth).Into(out RebirthLabel).Taken(out RebirthButton).At(ButtonX, 0))
            .With(Lesson(), Kit.Group("Tips").At(0, TipsY).With(new GrowthTipControlGenerator()))
            .Taken(out FailedMessagePanel));

    /// <summary>The first tip of all, over those for growth.</summary>
    private SceneObject Lesson()
    {
        const int font = 26, margin = 20;
        // The text gets 568 by 74 of the card's 608 by 84: a full margin at each side, half of one
        // above and below together.
        return Kit.Card("Lesson", LessonWidth, LessonHeight,
            Kit.Text("Text", font, width: LessonWidth - margin * 2, height: LessonHeight - margin / 2).Into(out LessonLabel)).At(0, LessonY);
    }

    /// <summary>Who taps the chest instead of the button means the same.</summary>
    private SceneObject Chest() => new("Chest", 0, ChestY)
    {
        new TouchBox { Width = ChestSize, Height = ChestSize },
        new Button { Clicked = ClickedGetReward },
    };

    private void OfferRebirth(bool isOffered)
    {
        RebirthButton.Active = isOffered;
        // With both buttons the return sits at -160 and the rebirth at 160; alone, the return
        // moves to the middle.
        ReturnToInnButton.At(isOffered ? -ButtonX : 0, 0);
    }
}
