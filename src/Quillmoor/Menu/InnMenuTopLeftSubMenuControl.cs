namespace Quillmoor;

/// <summary>A row of buttons that slides in from the left edge.</summary>
public sealed class InnMenuTopLeftSubMenuControl : SceneComponent
{
    public const string Template = "InnMenu/TopLeftSubMenu";

    private const int MenuBackgroundBaseWidth = 50, MenuButtonWidth = 70;
    private const float AnimationTime = .5f;
    private static readonly Vector3 LocalPositionMenuShow = new(-425, 0, 0), LocalPositionFirstButtonPos = new(120, 0, 0);

    public SceneObject Contents, MenuArrowButton;
    public Sprite MenuArrow, MenuBackground;
    public SceneObject NAButtons;
    private Vector3 localPositionMenuHide = new(-475, 0, 0);

    public bool IsMainMenuShown { get; private set; }

    public void OnClickMenuButton()
    {
        Turn(!IsMainMenuShown);
        Tween.Move(Contents, IsMainMenuShown ? LocalPositionMenuShow : localPositionMenuHide, AnimationTime, Clock.Game);
    }

    public void Hide()
    {
        Turn(false);
        Contents.LocalPosition = localPositionMenuHide;
    }

    public void OnClickSettingButton()
    {
        UiWinSettingPopup.Create();
        if (IsMainMenuShown) OnClickMenuButton();
    }

    public void OnClickSupportButton() => SupportButtonControl.ShowSupportWindow(fromTitle: false);

    /// <summary>The row is as long as its buttons need.</summary>
    protected override void Created()
    {
        int length = NAButtons.Children.Count * MenuButtonWidth;
        for (int i = 0; i < NAButtons.Children.Count; i++) NAButtons.Children[i].LocalPosition = LocalPositionFirstButtonPos + new Vector3(i * MenuButtonWidth, 0, 0);
        MenuBackground.Width = MenuBackgroundBaseWidth + length;
        MenuArrowButton.LocalPosition += new Vector3(length, 0, 0);
        localPositionMenuHide.X -= length;
        Hide();
    }

    private void Turn(bool isShown)
    {
        IsMainMenuShown = isShown;
        MenuArrow.Flip = isShown ? Flip.Horizontal : Flip.None;
        Tween.KillAll(Contents);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        InnMenuTopLeftSubMenuControl menu = new();
        menu.NAButtons = Kit.Group("Buttons", 0, 0,
            Kit.RoundButton("Settings", 0, 0, Tone.Wood, "gear", menu.OnClickSettingButton, size: 62),
            Kit.RoundButton("Support", 0, 0, Tone.Sky, "question", menu.OnClickSupportButton, size: 62));
        SceneObject back = Kit.Picture("Back", 65, 0, "purse", 200, 76).Into(out menu.MenuBackground);
        menu.MenuBackground.Pivot = Pivot.Left;
        menu.MenuArrowButton = new SceneObject("Arrow", 150, 0)
        {
            new Sprite { SpriteName = "round-wood", Width = 56, Height = 56 },
            new Button { Clicked = menu.OnClickMenuButton },
            Kit.Picture("Picture", 0, 2, "arrow-right", 34).Into(out menu.MenuArrow),
        };
        menu.Contents = Kit.Group("Contents", 0, 0, back, menu.NAButtons, menu.MenuArrowButton);
        return new SceneObject("TopLeftSubMenu") { menu, menu.Contents };
    }
}
