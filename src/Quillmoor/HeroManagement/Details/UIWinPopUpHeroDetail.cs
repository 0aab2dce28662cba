/*
 * Shows a hero with stats, story and worn items, and offers more if the hero is hired by the
 * player. The public Create methods differ only in isHired and the opening animation and meet in
 * the private Create, which picks a template, sets the hero and calls Init. Init loads the model
 * and fills the rows of slots, and isHired then decides on the lock, the crown, the marks on items
 * and what a tap on a slot opens. Relics are optional: without them their row is null and is left
 * out throughout.
 */
namespace Quillmoor;

/// <summary>One hero with all that they wear. The player's own can be locked and dressed here; those of others only looked at.</summary>
public sealed class UIWinPopUpHeroDetail : HeroSheetWindow
{
    /// <summary>
    /// Keys that tie Create to the two layout methods below. They are constants because attributes
    /// accept nothing else.
    /// </summary>
    private const string Template = "UI2/Window/HeroManagement/WinPopUpHeroDetail", TemplateWithoutRelics = Template + "NA";

    private readonly HeroLockButton lockButton = new();

    public UiHeroEquipmentIconUpdater EquipmentIconUpdater, RuneIconUpdater;
    /// <summary>
    /// Null if the window was built from the template without relics.
    /// </summary>
    public UiHeroEquipmentIconUpdater? RelicIconUpdater;
    public UIWinPopUpHeroDetailBedroomBuffInfo BedroomBuffToolTipControl;
    public Sprite LockButtonSprite, MaxLevelAchievedSprite;

    /// <summary>
    /// Set by Create before Init, which reads it. False means that the hero is only looked at.
    /// </summary>
    private bool isHired;

    /// <summary>
    /// Lets Init and Created walk over the rows without asking each time whether there are relics.
    /// </summary>
    private IEnumerable<UiHeroEquipmentIconUpdater> Rows =>
        RelicIconUpdater is null ? [EquipmentIconUpdater, RuneIconUpdater] : [EquipmentIconUpdater, RelicIconUpdater, RuneIconUpdater];

    public static UIWinPopUpHeroDetail CreateWithIcons(HeroData hero) => CreateWithList(hero, withCreateAnimation: true);

    public static UIWinPopUpHeroDetail CreateWithList(HeroData hero, bool withCreateAnimation) => Create(hero, isHired: true, withCreateAnimation);

    /// <summary>For another player's hero, or one whom nobody has yet.</summary>
    public static UIWinPopUpHeroDetail CreateForArena(HeroData hero) => Create(hero, isHired: false, withCreateAnimation: true);

    public override void Init()
    {
        InitTabs();
        // Loads without a check, unlike the collection's window: Init also runs on the return to
        // the top, when another window may have taken the picture.
        LoadModel();
        ShowHero();
        foreach (UiHeroEquipmentIconUpdater row in Rows)
        {
            row.UpdateFrom(TargetHeroData);
            // The marks for items that could be worn, or would be better, appear only on a hired
            // hero.
            if (!isHired) continue;

            row.ShowEquippableItemIndicator(TargetHeroData.HeroSpec);
            row.ShowHasSuperiorCandidateMark();
        }

        LockButtonSprite.Owner.Active = isHired;
        RefreshHeroLockInfo();
        RefreshMaxLevelAchievedInfo();
        BedroomBuffToolTipControl.Init(TargetHeroData);
    }

    public void RefreshHeroLockInfo() => LockButtonSprite.SpriteName = HeroLockButton.SpriteOf(TargetHeroData);

    public void RefreshMaxLevelAchievedInfo()
    {
        HeroSpec kind = TargetHeroData.HeroSpec;
        // The set holds names of kinds, not single heroes. A hired hero at level 5 thus gets the
        // crown if its kind is in the set, and one at the highest level gets it even if the set
        // lacks the kind.
        bool hasBeenReached = Game.PlayerData.AccountData.MaxLevelHeroSet.Contains(kind.UniqueName);
        MaxLevelAchievedSprite.Owner.Active = isHired && (hasBeenReached || TargetHeroData.CurrentLevel >= kind.MaxLevel);
    }

    /// <summary>
    /// Toggle has already changed the hero when this callback runs. The answer can come after the
    /// window was closed, so the icon is refreshed only while the window is in the stack. A failed
    /// request does not get here.
    /// </summary>
    public void OnLockButtonClicked() => lockButton.Toggle(TargetHeroData, () =>
    {
        if (IsInStack) RefreshHeroLockInfo();
    });

    public void OnClickedEquipmentIcon(UiHeroEquipmentIcon icon, bool isLongPress)
    {
        // A hired hero's slot opens the window for changing equipment, even if the slot is empty.
        // For other heroes only a filled slot opens something, namely the details of its item.
        if (isHired)
            UIWinPopUpHeroDetailEquipItemControl.Create(TargetHeroData, EquipmentIconUpdater, RelicIconUpdater, RuneIconUpdater, icon.SlotIndex);
        else if (icon.IconHandler.TargetItemData is { } item)
            UiWinPopUpEquipDetail.CreateForArenaResult(item);
    }

    protected override void Created()
    {
        // Subscribed here and not in Init, which runs repeatedly: each further subscription would
        // make one tap open one more window.
        foreach (UiHeroEquipmentIcon icon in Rows.SelectMany(row => row.Equipments)) icon.Clicked += OnClickedEquipmentIcon;
    }

    /// <summary>A window below that shows a hero has taken the picture back by now, and keeps it.</summary>
    protected override void OnClosedEvent()
    {
        if (Studio.WinHeroDetailTexture == HeroDetailTexture) ResolutionSetting.ReleaseHeroDetailCameraTexture();
    }

    private static UIWinPopUpHeroDetail Create(HeroData hero, bool isHired, bool withCreateAnimation)
    {
        // The template must fit the setting, as it decides whether a relic row exists at all.
        var window = Push<UIWinPopUpHeroDetail>(ClientConstants.IsRelicEnabled ? Template : TemplateWithoutRelics);
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        window.TargetHeroData = hero;
        window.isHired = isHired;
        window.Init();
        window.Show(withCreateAnimation);
        return window;
    }

    [Layout(Template)]
    private static SceneObject Layout() => Build(hasRelics: true);

    [Layout(TemplateWithoutRelics)]
    private static SceneObject LayoutWithoutRelics() => Build(hasRelics: false);

    private static SceneObject Build(bool hasRelics)
    {
        const int column = HeroKit.Column, mark = HeroKit.MarkSize;
        UIWinPopUpHeroDetail win = new();
        SceneObject marks = Kit.Group("Marks",
            Kit.Picture("Lock", "ui_img_lock2", mark).With(new Button { Clicked = win.OnLockButtonClicked })
                .Against(Pivot.BottomRight, column, StageHeight, StageMargin).Into(out win.LockButtonSprite),
            Kit.Picture("Highest level", "crown", mark).Against(Pivot.BottomLeft, column, StageHeight, StageMargin)
                .Into(out win.MaxLevelAchievedSprite),
            UIWinPopUpHeroDetailBedroomBuffInfo.Build(out win.BedroomBuffToolTipControl).Against(Pivot.Top, column, StageHeight, StageMargin));
        // Stays null without relics, and is passed on as null to the name updater below.
        Label? relicTitle = null;
        SceneObject made = win.BuildSheet(marks,
            Slots(UiHeroEquipmentIconUpdaterType.Equipment, out Label equipmentTitle).Into(out win.EquipmentIconUpdater),
            Slots(UiHeroEquipmentIconUpdaterType.Rune, out Label runeTitle).Into(out win.RuneIconUpdater),
            hasRelics ? Slots(UiHeroEquipmentIconUpdaterType.Relic, out relicTitle).Into(out win.RelicIconUpdater) : Kit.Group("No relics"));
        // Only possible after BuildSheet, which creates NameUpdator and fills ClassToolTipControl,
        // Stat1 and Stat2.
        win.NameUpdator.EquipmentGroupName = equipmentTitle;
        win.NameUpdator.RuneGroupName = runeTitle;
        win.NameUpdator.RelicGroupName = relicTitle;
        // The two tooltips know each other, so that opening the one for the class can close the
        // one for the bedroom.
        win.ClassToolTipControl.BedroomInfo = win.BedroomBuffToolTipControl;
        win.BedroomBuffToolTipControl.ClassInfo = win.ClassToolTipControl;
        win.BedroomBuffToolTipControl.Stat1 = win.Stat1;
        win.BedroomBuffToolTipControl.Stat2 = win.Stat2;
        return made;

        static SceneObject Slots(UiHeroEquipmentIconUpdaterType type, out Label title) =>
            HeroKit.Titled($"{type}", out title, UiHeroEquipmentIconUpdater.Build(type));
    }

    [Sample]
    private static void Sample() => CreateWithIcons(HeroSamples.Veteran());
}
