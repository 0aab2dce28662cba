/*
 * Shows the details of a started request, be it a commission or a main quest. Create pushes the
 * template that fits the type of the spec, fills story, condition and rewards in turn, and then
 * shows the window. The type is tested again wherever the two differ, because some labels exist in
 * only one template. Giving up asks for confirmation, hides the window and leaves the cancelling
 * to the action passed by the caller.
 */
namespace Quillmoor;

/// <summary>What a commission or a main quest is about, what it asks for, and what it pays.</summary>
public sealed partial class UiWinPopUpPubCommisionDetail : UiWindow
{
    /// <summary>
    /// These two constants name the layouts both where they are built and where Create pushes them.
    /// </summary>
    private const string Template = "UI2/Window/Pub/WinPopUpPubSubQuestDetail";
    private const string MainQuestTemplate = "UI2/Window/Pub/WinPopUpPubMainQuestDetail";

    public Label TitleLabel, CommissionName, HeadingLabel, DescriptionLabel;
    public UITexture NPCIcon;
    public Label ConditionAreaTitleLabel, ConditionLabel, RewardsAreaTitleLabel, NoItemLabel, ConfirmButtonLabel, ExpValue, GoldValue;

    /// <summary>Only in the template of the main quests.</summary>
    public Label? GemValue, MileageValue;

    /// <summary>Only in the template of the commissions, which are accepted when they are looked at.</summary>
    public Label? GiveUpLabel;
    public UiRequiredMaterialsHolder Materials;
    public StandardIconDefaultHolders ItemArea;

    /// <summary>
    /// Null when the caller passed none; the window is then only hidden.
    /// </summary>
    private Action? giveUp;

    /// <param name="progress">Of the request, which has been started.</param>
    /// <param name="giveUp">For a commission.</param>
    public static UiWinPopUpPubCommisionDetail Create(PubRequestSpec spec, int progress, Action? giveUp = null)
    {
        // The same type test guards the gem and honor labels in ShowRewards, which would be null
        // with the other template.
        UiWinPopUpPubCommisionDetail window = Push<UiWinPopUpPubCommisionDetail>(spec is MainQuestSpec ? MainQuestTemplate : Template);
        window.ShowStory(spec);
        window.ShowCondition(spec, progress);
        window.ShowRewards(spec);
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.giveUp = giveUp;
        if (window.GiveUpLabel is { } label) label.Text = ConstString.UI_GiveUp;
        window.Show();
        return window;
    }

    /// <summary>
    /// Nothing happens until the player confirms. The window hides first, then the caller's action
    /// runs.
    /// </summary>
    public void OnGiveUpClicked() => UiWinSimpleConfirm.CreateB1(ConstString.UI_PubCommissionGiveUp, () =>
    {
        Hide();
        giveUp?.Invoke();
    });

    private void ShowStory(PubRequestSpec spec)
    {
        bool isStory = spec is MainQuestSpec;
        string title = Game.PubRequestTitleLang.FindByName(spec.UiNameID);
        TitleLabel.Text = isStory ? ConstString.UI_MainQuestTitle : ConstString.UI_PubRequest;
        // The title moves between two labels. A commission has it as its name, with the client in
        // brackets below; a main quest has a name made from its Id, and the title stands in the
        // brackets.
        CommissionName.Text = isStory ? string.Format(ConstString.UI_MainStoryNameFormat, spec.Id) : title;
        HeadingLabel.Text = $"[{(isStory ? title : Game.PubRequestClientLang.FindByName(spec.RequestClientDescriptID))}]";
        DescriptionLabel.Text = Game.PubRequestDescLang.FindByName(spec.RequestDescriptionID);
        Game.FaceIconTextureResourceManager.SetTexture(NPCIcon, spec.RequestClientIcon);
    }

    private void ShowCondition(PubRequestSpec spec, int progress)
    {
        ConditionAreaTitleLabel.Text = ConstString.UI_PubCommissionClearCondition;
        // Collecting shows the materials, the three types below show a text, and a request of
        // another type shows neither. Only the control that is visible gets filled.
        Materials.Owner.Active = spec.RequestType == PubRequestType.Collecting;
        ConditionLabel.Owner.Active = spec.RequestType is PubRequestType.Acting or PubRequestType.Playing or PubRequestType.QuestItem;
        if (Materials.Owner.Active) Materials.UpdateFrom(spec);
        // The row of a commission offers this window only between accepting and handing in, so the
        // condition is worded as still open.
        if (ConditionLabel.Owner.Active) ConditionLabel.Text = RequestConditionStringMaker.GetClearCondition(spec, isCompleted: false, progress);
    }

    private void ShowRewards(PubRequestSpec spec)
    {
        RewardsAreaTitleLabel.Text = ConstString.UI_PubCommissionClearRewards;
        Kit.Pay(GoldValue, spec.DefaultRewardGold);
        Kit.Pay(ExpValue, spec.PlayerExp);
        // Only a main quest spec has these amounts, and only its template has the labels for them.
        if (spec is MainQuestSpec quest)
        {
            Kit.Pay(GemValue!, quest.DefaultRewardGem);
            Kit.Pay(MileageValue!, quest.DefaultRewardHonorPoint);
        }

        // Has to come before the last line of this method, which shows the text for no items when
        // the icon row has stayed hidden.
        QuestIconRow.FillWithPrizes(ItemArea, spec);
        NoItemLabel.Text = ConstString.UI_NoRewardItems;
        NoItemLabel.Owner.Active = !ItemArea.Owner.Active;
    }

    [Sample]
    private static void Sample() =>
        Create(Game.PubRequestSpecManager.GetAllRequests().First(row => row.RequestType == PubRequestType.Collecting), progress: 0);
}
