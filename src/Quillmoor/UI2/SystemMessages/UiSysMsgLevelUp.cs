namespace Quillmoor;

/// <summary>The inn has reached a new level.</summary>
public sealed class UiSysMsgLevelUp : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgLevelUp";

    public SceneObject UIContents;
    public SceneObject EffectParent;
    public Label Level;
    public Label Message;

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
        Grow(UIContents);
        EffectProcedure.CreateLevelUpEffect(EffectParent.Position);
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        UiSysMsgLevelUp win = new() { MessageType = UiSystemMessageController.MessageType.LevelUp, ShowingDurationSec = 2 };
        win.EffectParent = new SceneObject("Effect");
        win.UIContents = Kit.Group("Contents", 0, 190,
            win.EffectParent,
            Kit.Ribbon("Ribbon", 0, 0, "", 620).Into(out win.Message),
            Kit.Title("Level", 0, 82, 44, "", 420, color: Hue.Butter, outline: 5).Into(out win.Level));
        return new SceneObject("UiSysMsgLevelUp") { win, new Panel { Depth = 900, TakesTouches = false }, win.UIContents };
    }
}
