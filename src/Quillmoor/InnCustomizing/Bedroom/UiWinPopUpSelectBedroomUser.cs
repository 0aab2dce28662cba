/*
 * Lets the player pick one hero for the bed whose number Create was given, and shows what the stay
 * costs, lasts and gives. Init fills the texts from the current bedroom spec and limits the picker
 * to suitable heroes. ConditionCheckSuccessHandler then sends the choice to the BedManager.
 */
namespace Quillmoor;

/// <summary>Who is to sleep in an empty bed. Those who are rested already are not offered.</summary>
public sealed class UiWinPopUpSelectBedroomUser : JobStartPopUp
{
    public Label BedroomEffectDescLabel, BedroomEffectDurationLabel;

    private int bedIndex;

    public static UiWinPopUpSelectBedroomUser Create(int bedIndex)
    {
        var window = Push<UiWinPopUpSelectBedroomUser>();
        // Init builds the caption from this number, so it must be set first; index 4 is shown as
        // bed 5.
        window.bedIndex = bedIndex;
        window.Init();
        window.Show();
        return window;
    }

    public override void ConditionCheckSuccessHandler()
    {
        // Hide is the success callback, so the pop-up stays open until the server has accepted the
        // stay.
        if (Picker.Selected is [var hero]) Game.BedManager.RequestForUsingBed(bedIndex, hero.InstanceID, Hide);
        else Picker.AskForHero();
    }

    private void Init()
    {
        BedroomSpec bedroom = BedProcedure.GetCurrentSpec();
        ShowCaptions(BedProcedure.GetBedName(bedIndex), ConstString.Confirm);
        BedroomEffectDescLabel.Text = BBCodeProcedure.RemoveBBCode(BedProcedure.GetBuffText(bedroom));
        BedroomEffectDurationLabel.Text = BedProcedure.GetBuffDurationText(bedroom);
        DurationLabel.Text = DurationUIProcedure.GetLengthLabel(bedroom.RunningTimeSec);
        ShowGold(bedroom.RequireGold);

        Picker.HeroController.SetCurrentSortingType(HeroSortingType.ActionType);
        // Both tests are needed, as a sleeper gets the buff only when the stay is completed. A
        // hero whose buff has run out passes the first one again.
        Picker.HeroController.Filter += hero =>
            !Game.BedManager.HasBedroomBuff(hero.InstanceID) && !hero.ActionType.HasActionType(HeroActionType.InBed);
        Picker.Init(preselected: null, onChanged: null);
        Picker.ShowCaptions(ConstString.UI_Blacksmith_ItemModify_TargetHeroTitle, ConstString.UI_Bedroom_NoCandidatesMsg);
    }

    [Sample]
    private static void Sample() => Create(bedIndex: 4);

    [Layout("UI2/Window/Bedroom/WinPopUpSelectBedroomUser")]
    private static SceneObject Layout()
    {
        // The width that the hero's picture and four margins leave for the lines.
        const int width = Inside - PictureSize - CardMargin * 4, height = FactHeight * 4 + CardMargin * 2;
        UiWinPopUpSelectBedroomUser win = new();
        HeroPicker picker = new();
        return win.Form(picker, height, Kit.Card("Stay", Inside, height, Kit.Horizontal("Parts", CardMargin,
            HeroPicker.BuildPlaces(1, out picker.Places),
            Kit.Vertical("Lines", 4,
            [
                Kit.Title("Effect", 25, width: width, pivot: Pivot.Left, color: Hue.Gain).Into(out win.BedroomEffectDescLabel),
                Kit.Text("Lasts", 22, width: width, pivot: Pivot.Left, color: Hue.Plum).Into(out win.BedroomEffectDurationLabel),
                .. win.TimeAndGold(width),
            ]))));
    }
}
