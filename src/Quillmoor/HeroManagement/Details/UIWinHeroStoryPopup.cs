/*
 * Shows a summary of a hero next to one of two pages, switched by the buttons at the bottom.
 * Create stores the hero, fills the summary and captions, opens the story page and shows the
 * window. Both button handlers go through ShowPage, which keeps isStoryMode, the visible page and
 * the look of the buttons in step, and then fill the page they opened. Whoever opened the popup
 * can listen to Closed.
 */
namespace Quillmoor;

/// <summary>A hero beside their story, or beside their stats.</summary>
public sealed class UIWinHeroStoryPopup : UiWindow
{
    private const int Height = 700, SummaryRows = 18, ButtonHeight = 62;

    public Label HeroNameLabel, StoryLabel, StoryButtonLabel, StatButtonLabel;
    public SceneObject StoryGroup, StatGroup;
    public CurrentBaseStatUpdater StatUpdator;
    public Sprite StoryButtonSprite, StatButtonSprite;
    public WinPopUpHeroInfo TargetHeroInfo;

    private HeroData targetHeroData = null!;
    /// <summary>
    /// Starts as false although the story comes first: that is what lets the call in Create past
    /// the check in OnClickedStoryButton.
    /// </summary>
    private bool isStoryMode;

    /// <summary>
    /// Lets the opener restore what it showed. The collection's hero window hangs its ShowModel on
    /// it.
    /// </summary>
    public event Action? Closed;

    public static UIWinHeroStoryPopup Create(HeroData hero)
    {
        var window = Push<UIWinHeroStoryPopup>();
        window.targetHeroData = hero;
        window.HeroNameLabel.Text = $"{ShortLevel.Of(hero.CurrentLevel)} {UiWinHeroDetailUpdatorName.NameOf(hero)}";
        window.TargetHeroInfo.Init();
        window.TargetHeroInfo.SetHero(hero);
        window.StoryButtonLabel.Text = ConstString.UI_HeroDetail_StoryButton;
        window.StatButtonLabel.Text = ConstString.UI_HeroDetail_StatButoon;
        // Opens the first page by the same path as a click. The hero must be stored by now, since
        // the handler looks up its story.
        window.OnClickedStoryButton();
        window.Show();
        return window;
    }

    public void OnClickedStoryButton()
    {
        if (isStoryMode) return;

        ShowPage(isStory: true);
        StoryLabel.Text = Game.HeroDescLangSpec.FindByName(targetHeroData.HeroSpec.UiDescriptionId);
    }

    public void OnClickedStatButton()
    {
        // A click on the page already open does nothing, so the numbers are not worked out again.
        if (!isStoryMode) return;

        ShowPage(isStory: false);
        // The numbers are filled in only when their page is opened, not in Create.
        StatUpdator.UpdateForm(targetHeroData);
    }

    protected override void OnClosedEvent()
    {
        // The summary is cleared before the listeners are told, so a listener that loads its own
        // model does so after this popup has let go of the hero.
        TargetHeroInfo.Clear();
        Closed?.Invoke();
    }

    private void ShowPage(bool isStory)
    {
        // One flag drives both pages and both buttons, so exactly one page is active at a time.
        StoryGroup.Active = isStoryMode = isStory;
        StatGroup.Active = !isStory;
        ButtonSpriteProcedure.ShowChoice(StoryButtonSprite, isStory);
        ButtonSpriteProcedure.ShowChoice(StatButtonSprite, !isStory);
    }

    [Layout("UI2/Window/HeroManagement/WinHeroStoryPopup")]
    private static SceneObject Layout()
    {
        // The height comes from the stats page, which has 18 rows; the story and the summary
        // beside it are measured to match.
        const int column = HeroKit.Column, gap = HeroKit.Gap, pageHeight = SummaryRows * StatRows.RowHeight, margin = 20;
        // The stats page is built by a method of the updater itself, so the updater has to exist
        // before the layout starts.
        UIWinHeroStoryPopup win = new() { StatUpdator = new() };
        SceneObject parts = Kit.Vertical("Parts", gap * 2,
            Kit.Horizontal("Hero", gap,
                WinPopUpHeroInfo.Build("Summary", column, pageHeight - SkillIconHandler.Size - gap).Into(out win.TargetHeroInfo),
                Kit.Box("Pages", column, pageHeight,
                    Kit.Card("Tale", column, pageHeight, HeroKit.Paragraph("Text", 27, column - margin * 2, pageHeight - margin, out win.StoryLabel))
                        .Taken(out win.StoryGroup),
                    win.StatUpdator.Build("Numbers", column, SummaryRows).Taken(out win.StatGroup))),
            Kit.Horizontal("Buttons", gap,
                Kit.Choice("Story", column, win.OnClickedStoryButton, height: ButtonHeight)
                    .Into(out win.StoryButtonSprite).Into(out win.StoryButtonLabel),
                Kit.Choice("Stats", column, win.OnClickedStatButton, height: ButtonHeight)
                    .Into(out win.StatButtonSprite).Into(out win.StatButtonLabel)));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, parts.At(0, -margin)).Into(out win.HeroNameLabel);
    }

    [Sample]
    private static void Sample()
    {
        // Create makes no camera texture. The collection's hero window has made one in LoadModel
        // before it opens the popup, but the sample has no such window below.
        ResolutionSetting.CreateHeroDetailCameraTexture();
        Create(HeroSamples.Veteran());
    }
}
