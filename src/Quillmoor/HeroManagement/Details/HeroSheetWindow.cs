/*
 * Common ground of the windows that show one hero: it holds the widgets, the chosen tab and the
 * access to the studio that draws the model. A derived window sets TargetHeroData, and its Init
 * then calls InitTabs, gets the model loaded and has ShowHero fill the texts. All such windows use
 * the same studio, so a model loaded for one replaces that of another.
 */
namespace Quillmoor;

/// <summary>A window that shows one hero in full: model, level, skills, class, two pages of stats and the story.</summary>
public abstract partial class HeroSheetWindow : UiWindow
{
    /// <summary>
    /// The values are tab indices, so their order is tied to the captions in InitTabs and the pages
    /// in BuildSheet.
    /// </summary>
    public enum TabPage
    {
        Tab_StatInfo,
        Tab_PersonalityInfo,
        Tab_StoryInfo,
        Tab_EvaluationInfo,
    }

    public UiWinHeroDetailUpdatorName NameUpdator;
    public UiWinHeroDetailUpdatorExp ExpUpdator;
    public TextureWidget HeroDetailTexture;
    public UiWinHeroDetailUpdatorSkills SkillUpdator;
    public UIWinPopUpHeroDetailClassInfo ClassToolTipControl;
    public UIWinPopUpHeroDetailStat1Control Stat1;
    public UIWinPopUpHeroDetailStat2Control Stat2;
    public LayerTabController LayerTabController;
    public Label StoryLabel;

    /// <summary>
    /// The last tab chosen apart from evaluation. It outlives Init, so a window that comes back on
    /// top opens at the same page.
    /// </summary>
    private int currentTab;

    protected static MainHeroDetailCameraController Studio => MainUiConnector.Instance.HeroDetailCameraController;

    /// <summary>
    /// Null until the derived window's Create sets it, which must happen before Init.
    /// </summary>
    protected HeroData TargetHeroData { get; set; } = null!;

    /// <summary>Fills everything anew, also whenever the window is back on top.</summary>
    public abstract void Init();

    public void OnSelectTab(LayerTab tab)
    {
        if (tab.TabIndex != (int)TabPage.Tab_EvaluationInfo)
        {
            currentTab = tab.TabIndex;
            return;
        }

        // Goes back to the page shown before and tells the player why. From the story, tab 2, a
        // click on tab 3 leaves currentTab at 2 and selects 2 again.
        LayerTabController.SetSelected(currentTab);
        UiWinSimpleNotification.CreateA1(ConstString.UI_CannotRequestPopUp_NotImplementedHeroEvaluation);
    }

    protected override void OnOpenEvent(bool isByRefresh)
    {
        // The first opening needs nothing here, since Create has called Init itself by then.
        if (isByRefresh) Init();
    }

    protected void InitTabs()
    {
        string[] captions =
        [
            ConstString.DetailInfo + " 1", ConstString.DetailInfo + " 2", ConstString.UI_HeroDetail_StoryButton,
            ConstString.UI_HeroDetail_EvaluationButton,
        ];
        LayerTabController.Initialize(captions, currentTab);
        LayerTabController.SetTabButtonClickHandler(OnSelectTab);
    }

    protected void ShowHero()
    {
        NameUpdator.UpdateFrom(TargetHeroData);
        ExpUpdator.UpdateFrom(TargetHeroData);
        SkillUpdator.UpdateFrom(TargetHeroData);
        ClassToolTipControl.Init(TargetHeroData);
        Stat1.Init(TargetHeroData);
        Stat2.Init(TargetHeroData);
        // The text hangs on the spec, so a hero whose spec was changed gets the story of the new
        // one.
        StoryLabel.Text = Game.HeroDescLangSpec.FindByName(TargetHeroData.HeroSpec.UiDescriptionId);
    }

    /// <summary>Puts the hero on the stand in the place of whoever is there.</summary>
    protected void LoadModel()
    {
        // Claims the studio's picture for this window. Windows later compare WinHeroDetailTexture
        // with their own widget to learn whether they still have it.
        Studio.SetWinHeroDetailTexture(HeroDetailTexture);
        ResolutionSetting.CreateHeroDetailCameraTexture();
        // The old actor is taken off before the new one is pushed, so that loading again does not
        // pile up actors on the stack.
        Studio.PopActorRequest();
        Studio.Run(Studio.PushHeroRequest(TargetHeroData.HeroSpec, Color.Clear, showDecoLight: false));
    }
}
