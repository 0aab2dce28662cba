/*
 * Lets the player choose one hero to consume, then raises the target's skill level. Create sets up
 * the picker and fills the window; ConditionCheckSuccessHandler asks for confirmation, ConsumeHero
 * sends the request and waits, and the end of the fusion scene opens the result window. When this
 * window is refreshed, OnOpenEvent shows the next step or closes it.
 */
namespace Quillmoor;

/// <summary>Who is to be consumed for a hero's next skill level. It stays for as long as there is another level and another hero.</summary>
public sealed class WinPopUpHeroSkillEnhance : TallPopUp, IConditionCheckTarget
{
    public HeroPicker Picker;
    public StandardIconDefaultHolder TargetHeroIconHolder;
    public Label SelectHeroLabel, HeroLockWarningLabel, ConfirmButtonText, CancelButtonText;
    public CheckCost NecessaryGoldOnButton;

    /// <summary>
    /// Set by Create straight after Push, before Init and the later steps read it.
    /// </summary>
    private HeroData targetHero = null!;

    private static GrowthWait Waiting => new(ConstString.UI_TrainingRoom_SkillEnhance_LoadingTitle,
        ConstString.UI_TrainingRoom_SkillEnhance_Wait, ConstString.UI_TrainingRoom_SkillEnhance_Done, MinSeconds: .5f);

    public static WinPopUpHeroSkillEnhance Create(HeroData targetHero)
    {
        var window = Push<WinPopUpHeroSkillEnhance>();
        window.targetHero = targetHero;
        // Locked heroes of the line pass the list's filter below, but the picker doesn't accept
        // them.
        window.Picker.Accepts = hero => !hero.IsLocked;
        window.Picker.HeroController.SetUseLockedLabel();
        window.Picker.HeroController.WeakestFirst = true;
        // Added before Init, so the filter is in place when the picker is set up.
        window.Picker.HeroController.Filter += hero => UiWinTrainingRoomSkillEnhanceTab.IsKin(targetHero, hero);
        window.Init();
        window.Show();
        return window;
    }

    public void ConditionCheckSuccessHandler()
    {
        // Exactly one hero must be picked; otherwise the player is asked for one. The pick is
        // captured here, so the hero confirmed is the one consumed.
        if (Picker.Selected is not [var consumed]) Picker.AskForHero();
        else PreciousProcedure.ConfirmUse(consumed, NextSkillLevel(), () => ConsumeHero(consumed));
    }

    protected override void OnOpenEvent(bool isByRefresh)
    {
        // Create fills the window on first opening; only a refresh needs the check below.
        if (!isByRefresh) return;

        // The last enhancement may have reached the top level or used up the last other hero, and
        // then nothing is left to do here.
        if (UiWinTrainingRoomSkillEnhanceTab.CanEnhance(targetHero) && TrainingRoomProcedure.CanSelectHero(targetHero)) ShowTarget();
        else OnButtonClicked_Base_Close();
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.UI_TrainingRoom_SkillUpTitle;
        SelectHeroLabel.Text = ConstString.UI_TrainingRoom_SkillUpSelectHeroMessage;
        HeroLockWarningLabel.Text = ConstString.UI_TrainingRoom_SkillEnhance_HeroLockWarning;
        ConfirmButtonText.Text = ConstString.Confirm;
        CancelButtonText.Text = ConstString.Cancel;
        ShowTarget();
        Picker.Init(preselected: null, onChanged: null);
        Picker.ShowCaptions(ConstString.UI_TrainingRoom_SkillUpSelectHeroList, ConstString.UI_TrainingRoom_SkillUpNoCandidates);
    }

    /// <summary>
    /// Runs again on a refresh, as the icon and price depend on the level reached by then.
    /// </summary>
    private void ShowTarget()
    {
        TargetHeroIconHolder.Icon.UpdateFrom(targetHero, forDisplay: true);
        TargetHeroIconHolder.Icon.SetClickHandler((_, _) => UIWinPopUpHeroDetail.CreateWithIcons(targetHero));
        // Priced by the level to be reached: at skill level 2, the cost of level 3.
        NecessaryGoldOnButton.SetAmount(
            Game.SkillLevelUpSpecManager.GetSkillLevelUpCost(targetHero.HeroSpec.Grade, targetHero.HeroSkill.SkillLevel + 1));
    }

    private string NextSkillLevel() => FactText.Of(
        UiWinHeroDetailUpdatorName.NameOf(targetHero),
        string.Format(ConstString.UI_HeroDetailCollection_SkillLevel, targetHero.HeroSkill.SkillLevel + 1));

    private void ConsumeHero(HeroData consumed)
    {
        HeroSkillEnhanceServerControl serverControl = new();
        serverControl.SendReinforceRequest(targetHero, consumed);
        Waiting.Begin(serverControl, Game.FusionControl, Game.FusionControl.RedayHeroesForFusion(targetHero, consumed), OnServerResponseReached);
    }

    private void OnServerResponseReached()
    {
        Game.GlobalEffectSoundManager.PlayTrainingRoomSkillUpSound();
        Game.ActorController.Run(Game.FusionControl.GenuineFusion(OnFusionEventDone));
    }

    /// <summary>
    /// targetHero must already carry the new level here, since the result window works out the old
    /// one by taking one off.
    /// </summary>
    private void OnFusionEventDone() => WinPopUpHeroSkillEnhanceResult.Create(targetHero);

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran());

    [Layout("UI2/Window/TrainingRoom/SkillEnhance/WinPopUpSkillEnhance")]
    private static SceneObject Layout()
    {
        const int cardHeight = 250, margin = 20, textWidth = Inside - margin * 2, size = StandardIconHandler.Size, cancelWidth = 200;
        // The picker and icon holder are made first because the layout below uses them and their
        // members.
        WinPopUpHeroSkillEnhance win = new() { Picker = new(), TargetHeroIconHolder = new() { IconType = HandlerType.Hero } };
        return win.Form(
            [
                Kit.Card("Pair", Inside, cardHeight, Kit.Vertical("Parts", Gap,
                    Kit.Horizontal("Both", margin,
                        Kit.Box("Target", size, size).With(win.TargetHeroIconHolder),
                        Kit.Picture("Arrow", "arrow-left", 44),
                        HeroPicker.BuildPlaces(1, out win.Picker.Places)),
                    HeroKit.Paragraph("Message", 23, textWidth, 60, out win.SelectHeroLabel),
                    Kit.Text("Warning", 21, width: textWidth, color: Hue.Second).Into(out win.HeroLockWarningLabel))),
                win.Picker.BuildList(Inside, Room - cardHeight - Gap),
            ],
            Kit.Button("Cancel", cancelWidth, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonText),
            Kit.GoldButton("OK", Inside - cancelWidth - Gap, Tone.Leaf, out win.ConfirmButtonText, out win.NecessaryGoldOnButton));
    }
}
