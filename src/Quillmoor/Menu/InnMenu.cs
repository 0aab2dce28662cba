namespace Quillmoor;

/// <summary>The buttons at the sides of the inn.</summary>
public sealed class InnMenu : SceneComponent
{
    public SceneObject TopLeftSubMenuPositionObj;
    public Label EventButtonLabel;
    private InnMenuTopLeftSubMenuControl topLeftSubMenu;

    /// <summary>Closes the sub-menu at once.</summary>
    public void HideAllMenu() => topLeftSubMenu?.Hide();

    [Awaits("Mail")]
    public void OnClickMailButton() => UiWinMailBox.Create();

    [Awaits("Notices")]
    public void OnClickEventNoticeButton() => NotYet.Say();

    protected override void Created()
    {
        topLeftSubMenu = Templates.Create<InnMenuTopLeftSubMenuControl>(InnMenuTopLeftSubMenuControl.Template, TopLeftSubMenuPositionObj)!;
        GameInitializer.WhenInnIsReady(() => EventButtonLabel.Text = ConstString.UI_MainButtonEventNotice);
    }
}
