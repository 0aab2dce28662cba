/*
 * Lets the player choose a hero for one dummy and starts the training. Create stores the dummy's
 * number before it calls Init, which needs it for the title; Init then fills in gain, time and
 * costs from the room's current spec and sets up the picker. ConditionCheckSuccessHandler checks
 * the choice and the stamina and passes both IDs to TrainingDataManager.
 */
namespace Quillmoor;

/// <summary>Who is to train at a free dummy. Those at their highest level are not offered.</summary>
public sealed class UiWinPopUpSelectTrainee : JobStartPopUp
{
    public Label TrainingDesc, StaminaTitleLabel, StaminaLabel;

    private int scareCrowIndex;

    /// <summary>
    /// A hero at level 29 of 30 passes, one at 30 does not.
    /// </summary>
    public static bool FilterHeroes(HeroData hero) => hero.CurrentLevel < hero.HeroSpec.MaxLevel;

    public static UiWinPopUpSelectTrainee Create(int scareCrowIndex, HeroData? targetHero)
    {
        var window = Push<UiWinPopUpSelectTrainee>();
        window.scareCrowIndex = scareCrowIndex;
        window.Init(targetHero);
        window.Show();
        return window;
    }

    public override void ConditionCheckSuccessHandler()
    {
        // Stamina is looked at only once exactly one hero is selected. Hide is handed over as the
        // callback, so the window stays open until the server has started the training.
        if (Picker.Selected is not [var hero]) Picker.AskForHero();
        else if (!AccountProcedure.CanPay(CostType.Stamina, TrainingRoomProcedure.CurrentSpec.RequireStamina))
            CommonProcedure.CreateNotEnoughStaminaPopUp(TrainingRoomProcedure.CurrentSpec.RequireStamina);
        else Game.PlayerData.TrainingDataManager.StartNewTraining(hero.InstanceID, scareCrowIndex, Hide);
    }

    private void Init(HeroData? targetHero)
    {
        TrainingRoomSpec room = TrainingRoomProcedure.CurrentSpec;
        ShowCaptions(TrainingRoomProcedure.GetDummyName(scareCrowIndex), ConstString.Confirm);
        TrainingDesc.Text = string.Format(ConstString.UI_TrainingRoom_HeroGainExpFormatInListItem, room.TrainingExp);
        DurationLabel.Text = DurationUIProcedure.GetLengthLabel(room.RunningTimeSec);
        StaminaTitleLabel.Text = ConstString.Stamina;
        StaminaLabel.Text = $"{room.RequireStamina}";
        ShowGold(room.RequireGold);
        Picker.ShowDetails = TrainingRoomProcedure.ShowHero;
        // The filter is added before Picker.Init, so that it is in place from the start.
        Picker.HeroController.Filter += FilterHeroes;
        // Without a hero the picker must get null, since [targetHero] would then be a list with
        // one empty entry.
        Picker.Init(targetHero is null ? null : [targetHero], onChanged: null);
        Picker.ShowCaptions(ConstString.UI_Blacksmith_ItemModify_TargetHeroTitle, ConstString.UI_TrainingRoom_NoCandidatesMsg);
    }

    [Sample]
    private static void Sample() => Create(scareCrowIndex: 0, targetHero: null);

    [Layout("UI2/Window/TrainingRoom/Training/WinPopUpSelectTrainingHero")]
    private static SceneObject Layout()
    {
        // The width is what one picture and four margins leave of the inside; the height has room
        // for four fact lines and three margins.
        const int width = Inside - PictureSize - CardMargin * 4, height = FactHeight * 4 + CardMargin * 3;
        UiWinPopUpSelectTrainee win = new();
        HeroPicker picker = new();
        return win.Form(picker, height, Kit.Card("Training", Inside, height, Kit.Horizontal("Parts", CardMargin,
            HeroPicker.BuildPlaces(1, out picker.Places),
            Kit.Vertical("Lines", 4,
            [
                Kit.Title("Gain", 25, width: width, pivot: Pivot.Left, color: Hue.Gain).Into(out win.TrainingDesc),
                .. win.TimeAndGold(width),
                Fact("Stamina", width, out win.StaminaTitleLabel, out win.StaminaLabel),
            ]))));
    }
}
