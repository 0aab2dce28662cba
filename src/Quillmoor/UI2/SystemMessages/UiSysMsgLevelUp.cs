namespace Quillmoor;

/// <summary>The inn has reached a new level.</summary>
public sealed class UiSysMsgLevelUp : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgLevelUp";

    /// <summary>Most levels are gained in a result window, which must stay readable.</summary>
    private const int AbovePopUps = 372;

    public SceneObject UIContents;
    public SceneObject EffectParent;
    public Label Level;
    public Label Message;

    protected override SceneObject Contents => UIContents;

    public static UiSysMsgLevelUp CreateAndPushMessage(int newLevel, Action? hideEvent = null)
    {
        UiSysMsgLevelUp message = Templates.Create<UiSysMsgLevelUp>(Path)!;
        message.Level.Text = string.Format(ConstString.UI_LevelUp_LevelTextFormat, newLevel);
        message.Message.Text = ConstString.UI_LevelUp_LevelUpMsg;
        message.HideEventHandler = hideEvent;
        message.Push();
        return message;
    }

    public override void Show()
    {
        UIContents.Active = true;
        base.Show();
        EffectProcedure.CreateLevelUpEffect(EffectParent.Position);
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgLevelUp win = new() { MessageType = UiSystemMessageController.MessageType.LevelUp, ShowingDurationSec = 2 };
        win.EffectParent = new SceneObject("Effect", 0, 190);
        win.UIContents = Kit.Group("Contents", 0, AbovePopUps,
            Kit.Picture("Shade", 0, 96, "shade", 900, 400, Hue.Night.WithAlpha(.6f)),
            win.EffectParent,
            Kit.Picture("Star", 0, 190, "star-large", 168),
            Kit.Ribbon("Ribbon", 0, -10, "", 680).Into(out win.Message),
            Kit.Title("Level", 0, 72, 66, "", 480, color: Hue.Butter, outline: 7).Into(out win.Level)).Hidden();
        return new SceneObject("UiSysMsgLevelUp") { win, new Panel { Depth = PanelDepth, TakesTouches = false }, win.UIContents };
    }
}
