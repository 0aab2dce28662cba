/*
 * Lets the player pick heroes for a job and shows what that choice means for its time, mastery and
 * costs. A subclass builds the window with Form, then calls InitWorkers once the job is known,
 * which hands UpdateCurrentStatus to the picker as its callback. UpdateCurrentStatus derives all
 * figures from the picker's selection and ends in the subclass's ShowCosts. A press of the confirm
 * button that passes the gold check reaches ConditionCheckSuccessHandler, which sends the job
 * through ProcessWork, refuses it or asks first.
 */
namespace Quillmoor;

/// <summary>Up to five workers for a job whose length depends on their mastery. It lets them start when they have enough, or are five.</summary>
public abstract class WorkerSelectionPopUp : JobStartPopUp
{
    /// <summary>The room beside the card's lines, as for the choice of a count.</summary>
    protected const int SideWidth = 170;

    private const int FullParty = SharedConstants.FullWorkParty, MostMaterials = 5;

    public UiRequiredMaterialsHolder NecessaryMaterials;
    public Label MasteryTitleLabel, MasteryLabel, NecessaryMaterialTitleLabel;
    public ReadyMarkTweener ReadyToWorkMark;

    protected abstract HeroMasteryType MasteryType { get; }

    protected abstract int RequiredMastery { get; }

    /// <summary>Of one batch, before mastery.</summary>
    protected abstract int BaseSeconds { get; }

    protected abstract string InsufficientMasteryMessage { get; }

    /// <summary>
    /// Multiplies the shown duration only; a subclass with batches must scale its costs itself in
    /// ShowCosts.
    /// </summary>
    protected virtual int BatchCount => 1;

    protected List<HeroData> Workers => Picker.Selected;

    /// <summary>
    /// Summed up anew from the current selection at each read, so it needs no refresh when the
    /// selection changes.
    /// </summary>
    private int PartyMastery => CommonCalculator.PartyMastery(Workers.Select(hero => hero.Parameters), MasteryType);

    /// <summary>
    /// Gives both the caption of the mastery line and the value the picker shows for sorting. A
    /// type without its own case counts as exploration.
    /// </summary>
    private ParamType MasteryStat => MasteryType switch
    {
        HeroMasteryType.Cook => ParamType.CookPoint,
        HeroMasteryType.Alchemy => ParamType.AlchemyPoint,
        HeroMasteryType.Blacksmith => ParamType.BlacksmithPoint,
        HeroMasteryType.Build => ParamType.BuildPoint,
        _ => ParamType.ExplorationPoint,
    };

    public override void ConditionCheckSuccessHandler()
    {
        // Materials come before mastery, so a shortage ends the attempt whatever the party. With
        // 100 mastery required and 80 present, three workers get only the message, since more can
        // still join. Five cannot be improved by adding anyone, so the player is asked whether the
        // shown duration is acceptable, and ProcessWork runs on consent.
        if (!NecessaryMaterials.CanPass()) NecessaryMaterials.AfterFailure();
        else if (PartyMastery >= RequiredMastery) ProcessWork();
        else if (Workers.Count < FullParty) UiWinSimpleNotification.CreateA1(InsufficientMasteryMessage);
        else UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_MasteryNotEnough_ButFullParty, DurationLabel.Text), ProcessWork);
    }

    /// <summary>Works out every figure again.</summary>
    public void UpdateCurrentStatus()
    {
        int mastery = PartyMastery, count = Workers.Count;
        int seconds = CommonCalculator.CalculateEffectiveDurationByMastery(
            Game.QuillmoorConstantSpecManager.Constants, BaseSeconds, RequiredMastery, mastery, count, FullParty);
        // The seconds are those of one batch. The cast to long comes before the multiplication,
        // since 86,400 seconds times 30,000 batches is 2,592,000,000, which an int cannot hold.
        DurationLabel.Text = DurationUIProcedure.GetDurationLabelWithMasteryColor(
            TimeSpan.FromSeconds((long)seconds * BatchCount), mastery >= RequiredMastery, count, FullParty);
        MasteryLabel.Text = MasteryPointProcedure.GetRequiredPointLabel(mastery, RequiredMastery, count, FullParty);
        if (MasteryPointProcedure.IsReadyToWork(mastery, RequiredMastery, count, FullParty)) ReadyToWorkMark.Show();
        else ReadyToWorkMark.Hide();
        ShowCosts();
    }

    /// <summary>Fills the materials, and calls <see cref="JobStartPopUp.ShowGold"/>.</summary>
    protected abstract void ShowCosts();

    /// <summary>Sends the request for <see cref="Workers"/>; its reply closes the popup.</summary>
    protected abstract void ProcessWork();

    /// <summary>Call it once the job is known.</summary>
    protected void InitWorkers(IEnumerable<HeroData>? preselected = null)
    {
        NecessaryMaterialTitleLabel.Text = ConstString.UI_Worker_NecessaryMaterialTitle;
        MasteryTitleLabel.Text = Game.StatNameSpec.FindByType(MasteryStat);
        Picker.HeroController.ShowSortTargetPoint(MasteryStat);
        Picker.Init(preselected, UpdateCurrentStatus);
    }

    /// <param name="picture">What the job is about.</param>
    /// <param name="side">Stands beside the lines of the card.</param>
    protected SceneObject Form(SceneObject picture, SceneObject side)
    {
        // Four margins: one at each edge of the card and two between picture, lines and side.
        const int factsWidth = Inside - PictureSize - SideWidth - CardMargin * 4, placesHeight = PictureSize + Gap;
        // Three rows lie in the card, hence two gaps between them and a margin above and below.
        const int cardHeight =
            PictureSize + UiRequiredMaterialsHolder.CaptionHeight + UiRequiredMaterialInfo.Height + CardMargin * 2 + Gap * 2;
        // Made before the form, because BuildPlaces below fills its Places.
        HeroPicker picker = new();
        SceneObject card = Kit.Card("Job", Inside, cardHeight, Kit.Vertical("Parts", Gap,
            Kit.Horizontal("Facts", CardMargin,
                Kit.Box("Picture", PictureSize, PictureSize, picture),
                Kit.Vertical("Lines", 2, [.. TimeAndGold(factsWidth), Fact("Mastery", factsWidth, out MasteryTitleLabel, out MasteryLabel)]),
                Kit.Box("Side", SideWidth, PictureSize, side)),
            UiRequiredMaterialsHolder.BuildCaption(Inside - CardMargin * 2, out NecessaryMaterialTitleLabel),
            UiRequiredMaterialsHolder.Build("Materials", MostMaterials).Into(out NecessaryMaterials)));
        NecessaryMaterials.HidesEmptyPlaces = true;

        SceneObject places = Kit.Box("Workers", Inside, placesHeight, HeroPicker.BuildPlaces(FullParty, out picker.Places),
            HeroPicker.BuildReadyMark(out ReadyToWorkMark).At((Inside - HeroPicker.ReadyMarkSize) / 2f, placesHeight / 2f));
        // The inherited Form takes the height of card, gap and places together, and gives the rest
        // of the room to the list of heroes.
        SceneObject made = Form(picker, cardHeight + Gap + placesHeight, Kit.Vertical("Head", Gap, card, places));
        // Has to follow Form, which is what creates ConfirmButton.
        NecessaryMaterials.GuardedButton = ConfirmButton;
        return made;
    }
}
