/*
 * Builds and runs a foldable row of buttons with a handle that opens and closes it. Layout creates
 * the component and its object tree and fills the public fields. Created relies on them: it fits
 * the row to the active buttons, writes the captions and closes the row. SetShown keeps the flag,
 * the handle's look and any running slide in step, so it comes first whether Contents then slides,
 * in OnClickMenuButton, or jumps, in Hide. The settings, attendance and collection buttons also
 * fold the row in again; the others leave it as it is.
 */
namespace Quillmoor;

/// <summary>A row of buttons that slides in from the left edge. Closed, its handle shows the gear that players look for.</summary>
public sealed class InnMenuTopLeftSubMenuControl : SceneComponent
{
    public const string Template = "InnMenu/TopLeftSubMenu";

    private const int MenuBackgroundBaseWidth = 50, MenuButtonWidth = 84, CaptionGap = 6;
    private const float AnimationTime = .5f;
    private static readonly Vector3 LocalPositionMenuShow = new(-425, 0, 0), LocalPositionFirstButtonPos = new(113, 0, 0);

    public SceneObject Contents, MenuArrowButton, MenuGear;
    public Sprite MenuArrow, MenuBackground;
    public SceneObject NAButtons;
    public Label MenuLabel, SettingLabel, AttendCheckLabel, HeroCollectionLabel, SocialLabel, ForumLabel, SupportLabel, CouponLabel;
    /// <summary>
    /// Kept for each menu, unlike the shown position, because Created moves it left by the row's
    /// length: seven buttons give -445 - 588 = -1033.
    /// </summary>
    private Vector3 localPositionMenuHide = new(-445, 0, 0);

    public bool IsMainMenuShown { get; private set; }

    public void OnClickMenuButton()
    {
        // The flag flips first, so the target below follows the new state. SetShown also ends a
        // running slide; called after Tween.Move, it would kill the new one.
        SetShown(!IsMainMenuShown);
        Tween.Move(Contents, IsMainMenuShown ? LocalPositionMenuShow : localPositionMenuHide, AnimationTime, Clock.Game, Ease.OutCubic);
    }

    public void Hide()
    {
        SetShown(false);
        // Set once SetShown has killed the slide, which could otherwise go on moving Contents.
        Contents.LocalPosition = localPositionMenuHide;
    }

    public void OnClickSettingButton()
    {
        UiWinSettingPopup.Create();
        // OnClickMenuButton toggles, so without this check a call while the row is closed would
        // open it.
        if (IsMainMenuShown) OnClickMenuButton();
    }

    public void OnClickAttendCheckButton()
    {
        Game.PlayerData.AccountData.AttendCheckSyncronizer.ShowAllCalendars();
        if (IsMainMenuShown) OnClickMenuButton();
    }

    public void OnClickHeroCollectionButton()
    {
        UiWinHeroCollection.Create();
        if (IsMainMenuShown) OnClickMenuButton();
    }

    public void OnClickedFacebookLinkButton() => Game.GlobalObjects.FacebookOpenUrlModule.OpenUrl(
        ClientConstants.NAFacebookForumLink, ClientConstants.NAFacebookForumLinkByApp);

    public void OnClickedRedditLinkButton() => WebViewer.Show(ClientConstants.NARedditForumLink);

    public void OnClickSupportButton() => SupportButtonControl.ShowSupportWindow(fromTitle: false);

    public void OnClickCouponButton() => WinCouponCodeEnter.Create();

    /// <summary>The row is as long as its buttons need.</summary>
    protected override void Created()
    {
        // Inactive buttons are left out, so they leave no gap. Five active ones make a length of
        // 420, a background of 470 and places at x = 113, 197, 281, 365 and 449.
        List<SceneObject> shown = [.. NAButtons.Children.Where(button => button.Active)];
        int length = shown.Count * MenuButtonWidth;
        for (int i = 0; i < shown.Count; i++) shown[i].LocalPosition = LocalPositionFirstButtonPos + new Vector3(i * MenuButtonWidth, 0, 0);
        MenuBackground.Width = MenuBackgroundBaseWidth + length;
        // This line and the next add to what is there, so they may run only once for a menu: a
        // second run would move the handle and the closed position by another length.
        MenuArrowButton.LocalPosition += new Vector3(length, 0, 0);
        localPositionMenuHide.X -= length;
        MenuLabel.Text = SettingLabel.Text = ConstString.EnvironmentSetting;
        AttendCheckLabel.Text = ConstString.UI_MainButtonAttendCheck;
        HeroCollectionLabel.Text = ConstString.UI_MainButtonHeroCollection;
        SocialLabel.Text = ConstString.UI_MainButtonNotice;
        ForumLabel.Text = ConstString.OfficialForum;
        SupportLabel.Text = ConstString.UI_MainButtonSupport;
        CouponLabel.Text = ConstString.UI_WinCouponCodeEnter_Title;
        Hide();
    }

    private void SetShown(bool isShown)
    {
        IsMainMenuShown = isShown;
        MenuLabel.Owner.Active = MenuGear.Active = !isShown;
        MenuArrow.Owner.Active = isShown;
        Tween.KillAll(Contents);
    }

    private static SceneObject RowButton(string name, Tone tone, string icon, Action clicked, out Label caption) =>
        InnMenu.SideButton(name, tone, icon, clicked, out caption, MenuButtonWidth - CaptionGap);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        InnMenuTopLeftSubMenuControl menu = new();
        menu.NAButtons = Kit.Group("Buttons",
            RowButton("Settings", Tone.Honey, "gear", menu.OnClickSettingButton, out menu.SettingLabel),
            RowButton("Attendance", Tone.Leaf, "calendar", menu.OnClickAttendCheckButton, out menu.AttendCheckLabel),
            RowButton("Collection", Tone.Violet, "book", menu.OnClickHeroCollectionButton, out menu.HeroCollectionLabel),
            RowButton("Social", Tone.Sky, "globe", menu.OnClickedFacebookLinkButton, out menu.SocialLabel)
                .LeadingTo(ClientConstants.NAFacebookForumLink),
            RowButton("Forum", Tone.Wood, "chat", menu.OnClickedRedditLinkButton, out menu.ForumLabel)
                .LeadingTo(ClientConstants.NARedditForumLink),
            RowButton("Support", Tone.Sky, "question", menu.OnClickSupportButton, out menu.SupportLabel)
                .LeadingTo(ClientConstants.SupportWebURL),
            RowButton("Coupon", Tone.Coral, "ticket", menu.OnClickCouponButton, out menu.CouponLabel));
        SceneObject back = Kit.Picture("Back", "notice", 200, 116).At(32, -9).Into(out menu.MenuBackground);
        // With the pivot at the left, the width that Created sets extends to the right, under the
        // buttons.
        menu.MenuBackground.Pivot = Pivot.Left;
        menu.MenuArrowButton = InnMenu.SideButton("Arrow", Tone.Honey, "gear", menu.OnClickMenuButton, out menu.MenuLabel).At(123, 0);
        // The gear is the handle's own "Face" child, so this depends on the name that SideButton
        // gives it. SetShown swaps it for the arrow added below.
        menu.MenuGear = menu.MenuArrowButton.Child("Face")!;
        menu.MenuArrowButton.With(Kit.Picture("Picture", "arrow-left", 36).At(0, 2).Into(out menu.MenuArrow));
        menu.Contents = Kit.Group("Contents", back, menu.NAButtons, menu.MenuArrowButton);
        return new SceneObject("TopLeftSubMenu") { menu, menu.Contents };
    }
}
