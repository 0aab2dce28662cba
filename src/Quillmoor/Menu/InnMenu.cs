/*
 * Builds the inn's side buttons, opens their windows and keeps their marks and captions current.
 * Build makes the tree and fills the fields; Created then adds the top left sub-menu, the captions
 * and the advent state. Mail, events, advent and the quest list share the right column, which has
 * its own panel so that it can fade and refuse touches as one. The mail tabs reach
 * UpdateNewMailIcon through the MenuPanel made here.
 */
namespace Quillmoor;

/// <summary>The buttons at the sides of the inn.</summary>
public sealed partial class InnMenu : SceneComponent
{
    /// <summary>They stand on the corner posts of the house, clear of its doors.</summary>
    private const int ColumnX = 322, FirstY = 470, Step = 92, Size = 66, MarkOffset = 26, PresentInset = 4, PresentDrop = 16;

    /// <summary>Between the two columns.</summary>
    public const int FreeWidth = 2 * ColumnX - Size;

    /// <summary>
    /// Used for the whole menu and for the right column; the quest list is built one higher, at 81.
    /// </summary>
    private const int PanelDepth = 80;
    private const float MarkScale = .66f, ColumnFadeSeconds = .2f;

    public SceneObject TopLeftSubMenuPositionObj, D1RetentionIconPos;
    public SceneObject AdventPrepare, AdventDungeon;
    public Label MailButtonLabel, EventButtonLabel, AdventPrepareLabel, AdventDungeonLabel;
    public QuestNotiIconControl NewMailNotiIcon;
    /// <summary>
    /// Null until Created has run, which is why HideAllMenu and PutAllAway allow for it.
    /// </summary>
    private InnMenuTopLeftSubMenuControl? topLeftSubMenu;
    /// <summary>
    /// Set in Build, before anything can call MakeWayForFloors.
    /// </summary>
    private Panel rightColumn = null!;

    public D1RetentionRewardIcon? D1RetentionIcon { get; private set; }

    public static SceneObject Build()
    {
        // The third step down, 470 - 184 = 286. Both advent buttons stand there, which works
        // because ShowAdventButton shows one of them at most.
        const int adventY = FirstY - Step * 2;
        // The position object is needed here already: it goes into the tree below, and Created
        // hangs the sub-menu on it.
        InnMenu menu = new() { TopLeftSubMenuPositionObj = new("Sub-menu", 0, FirstY) };
        SceneObject buttons = Kit.Group("Buttons",
            Kit.Group("Present").At(-ColumnX + PresentInset, FirstY - Step - PresentDrop).Taken(out menu.D1RetentionIconPos),
            menu.TopLeftSubMenuPositionObj,
            Kit.Group("Right column",
                menu.BuildQuestList(),
                SideButton("Mail", Tone.Sky, "mail", menu.OnClickMailButton, out menu.MailButtonLabel).At(ColumnX, FirstY)
                    .With(QuestNotiIconControl.Build("New", "round-coral", out menu.NewMailNotiIcon).At(-MarkOffset, MarkOffset).Scaled(MarkScale)),
                SideButton("Events", Tone.Violet, "bell", menu.OnClickEventNoticeButton, out menu.EventButtonLabel).At(ColumnX, FirstY - Step),
                SideButton("AdventPrepare", Tone.Honey, "horn_red", menu.OnClickAdventPrepareButton, out menu.AdventPrepareLabel)
                    .At(ColumnX, adventY).Taken(out menu.AdventPrepare).Hidden(),
                SideButton("AdventDungeon", Tone.Honey, "dragon_red", menu.OnClickAdventDungeonButton, out menu.AdventDungeonLabel)
                    .At(ColumnX, adventY).Taken(out menu.AdventDungeon).Hidden())
                .With(menu.rightColumn = new() { Depth = PanelDepth }));
        // The component sits on the button group, which starts hidden, while the panel and drag
        // handler stay on the outer object.
        return new("InnMenu")
        {
            new Panel { Depth = PanelDepth },
            new MenuPanel { InnMenuController = menu },
            new ViewDragHandler(),
            buttons.With(menu).Hidden(),
        };
    }

    /// <summary>Closes the sub-menu at once.</summary>
    public void HideAllMenu() => topLeftSubMenu?.Hide();

    /// <summary>The floors of the bottom menu fold out over the right column, which fades meanwhile.</summary>
    public void MakeWayForFloors(bool areFoldedOut)
    {
        // TakesTouches doubles as the record of the state: once folded out it is false, equal to
        // !true, so a repeated call returns without starting the fade again.
        if (rightColumn.TakesTouches == !areFoldedOut) return;
        // Changes at once, before the fade ends, so a column on its way out takes no taps meant
        // for the floors.
        rightColumn.TakesTouches = !areFoldedOut;
        Tween.KillAll(rightColumn.Owner);
        Tween.Fade(rightColumn, areFoldedOut ? 0 : 1, ColumnFadeSeconds, Clock.Real);
    }

    /// <summary>Clears the sight of the house, for a scene that is played there.</summary>
    public void PutAllAway()
    {
        Game.GlobalObjects.InnBottomMenu.SelectCategory(-1);
        if (topLeftSubMenu is { IsMainMenuShown: true }) topLeftSubMenu.OnClickMenuButton();
        // The click is a toggle, so without the check a closed list would slide open.
        if (IsQuestInfoShown) OnClickQuestInfoButton();
    }

    /// <summary>
    /// Makes the icon only if there is none, so calling it again adds no second one.
    /// </summary>
    public void CreateD1RetentionRewardIcon() => D1RetentionIcon ??= D1RetentionRewardIcon.Create(D1RetentionIconPos);

    public void DestroyD1RetentionRewardIcon()
    {
        D1RetentionIcon?.Owner.Destroy();
        // Cleared so that CreateD1RetentionRewardIcon can make a new icon later; with no icon,
        // both steps do nothing.
        D1RetentionIcon = null;
    }

    /// <summary>
    /// Either kind of mail is enough for the mark. Mail tabs call this each time they show their
    /// list, so the mark goes once nothing is left to claim or read.
    /// </summary>
    public void UpdateNewMailIcon()
    {
        MailBox box = Game.PlayerData.MailBox;
        if (box.HasRewards || box.HasUnreadTextMail) NewMailNotiIcon.Show();
        else NewMailNotiIcon.Hide();
    }

    public void OnClickMailButton() => UiWinMailBox.Create();

    public void OnClickEventNoticeButton() => UiWinNotice.Create();

    public void OnClickAdventPrepareButton() => UiWinPopUpAdventPrepare.Create();

    /// <summary>
    /// Hands the flag's click handler over instead of opening a window here.
    /// </summary>
    public void OnClickAdventDungeonButton() => AdventQuestLinks.OverWorldMap(UiAdventDungeonFlag.OnWorldMapFlagClicked);

    /// <summary>Under the names and signs of the advent that runs.</summary>
    public void ShowAdventButton(AdventStatus status)
    {
        // Any status other than Prepare and Dungeon hides both buttons.
        AdventPrepare.Active = status == AdventStatus.Prepare;
        AdventDungeon.Active = status == AdventStatus.Dungeon;
        // Visibility is settled already; without a current advent the signs and captions stay as
        // they were.
        if (Game.AdventSpecManager.CurrentSpec is not { } advent) return;
        // Relies on the round button having a child named "Icon" with a Sprite; if either were
        // missing, this would throw.
        AdventPrepare.FindObject("Icon")!.Get<Sprite>()!.SpriteName = advent.PreparatoryIcon;
        AdventPrepareLabel.Text = Game.AdventLang.FindByName(advent.PreparatoryIconName);
        AdventDungeon.FindObject("Icon")!.Get<Sprite>()!.SpriteName = advent.AdventIcon;
        AdventDungeonLabel.Text = Game.AdventLang.FindByName(advent.AdventIconName);
    }

    /// <param name="captionWidth">No wider than the button where it stands at the edge of the screen.</param>
    internal static SceneObject SideButton(string name, Tone tone, string icon, Action clicked, out Label caption, int captionWidth = Size) =>
        Kit.RoundButton(name, tone, icon, clicked, size: Size)
            .With(Kit.Text("Label", 20, width: captionWidth, outline: 3).At(0, -39).Into(out caption));

    /// <summary>
    /// Needs the position object and labels from Build.
    /// </summary>
    protected override void Created()
    {
        topLeftSubMenu = Templates.Create<InnMenuTopLeftSubMenuControl>(InnMenuTopLeftSubMenuControl.Template, TopLeftSubMenuPositionObj)!;
        MailButtonLabel.Text = ConstString.UI_MailBoxText;
        EventButtonLabel.Text = ConstString.UI_MainButtonEventNotice;
        // A general caption for both, set before ShowAdventButton so that the names of a current
        // advent replace it and not the other way round.
        AdventPrepareLabel.Text = AdventDungeonLabel.Text = ConstString.UI_TitleAdventDungeon;
        ShowAdventButton(Game.AdventSpecManager.AdventDungeonStatus);
    }
}
