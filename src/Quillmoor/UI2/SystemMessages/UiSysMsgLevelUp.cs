/*
 * Announces a new level with a star, a ribbon and a darkened background. CreateAndPushMessage
 * fills a copy of the layout and queues it; the controller later calls Show and Hide. The contents
 * grow and shrink through the base class, while the veil only fades.
 */
namespace Quillmoor;

/// <summary>The inn has reached a new level.</summary>
public sealed class UiSysMsgLevelUp : UiSystemMessageBase
{
    private const string Path = "UI2/SystemMessage/UiSysMsgLevelUp";

    /// <summary>Most levels are gained in a result window, which must stay readable.</summary>
    private const int AbovePopUps = 372;
    private const float VeilStrength = .6f;

    public SceneObject UIContents;
    public SceneObject EffectParent;
    public Widget Veil;
    public Label Level;
    public Label Message;

    /// <summary>A number in large letters takes a glance. A quest's reward brings it right before the quest's last scene.</summary>
    public override float ReadingSeconds => .4f;

    /// <summary>
    /// Limits the base class's scaling to the contents. With the default, the whole message would
    /// be scaled, veil included.
    /// </summary>
    protected override SceneObject Contents => UIContents;

    /// <summary>
    /// A hideEvent runs once the message has hidden. It also makes IsNews false, so the message
    /// neither waits for a presentation nor is cut short by one.
    /// </summary>
    public static UiSysMsgLevelUp CreateAndPushMessage(int newLevel, Action? hideEvent = null)
    {
        UiSysMsgLevelUp message = Templates.Create<UiSysMsgLevelUp>(Path)!;
        message.Level.Text = string.Format(ConstString.UI_LevelUp_LevelTextFormat, newLevel);
        message.Message.Text = ConstString.UI_LevelUp_LevelUpMsg;
        message.HideEventHandler = hideEvent;
        message.Push();
        return message;
    }

    /// <summary>
    /// The layout leaves the contents hidden, so they are switched on before the base class lets
    /// them grow.
    /// </summary>
    public override void Show()
    {
        UIContents.Active = true;
        base.Show();
        Tween.Fade(Veil, VeilStrength, GrowSeconds, Clock.Real);
        EffectProcedure.CreateLevelUpEffect(EffectParent.Position);
    }

    /// <summary>
    /// Fade and shrinking take the same .15 seconds. The base class destroys the message when the
    /// shrinking ends, so a longer fade would be cut off.
    /// </summary>
    public override void Hide()
    {
        Tween.Fade(Veil, 0, GrowSeconds, Clock.Real);
        base.Hide();
    }

    [Layout(Path)]
    private static SceneObject Layout()
    {
        const int starY = 190;
        // Its own message type gives it a queue apart from the planks, so it need not wait for
        // them.
        UiSysMsgLevelUp win = new() { MessageType = UiSystemMessageController.MessageType.LevelUp, ShowingDurationSec = 2 };
        win.EffectParent = new SceneObject("Effect", 0, starY);
        win.UIContents = Kit.Group("Contents",
            win.EffectParent,
            Kit.Picture("Star", "star-large", 168).At(0, starY),
            Kit.Ribbon("Ribbon", most: 680).At(0, -10).Into(out win.Message),
            Kit.Title("Level", 66, width: 480, color: Hue.Butter, outline: 7).At(0, 72).Into(out win.Level));
        win.UIContents.At(0, AbovePopUps).Hidden();
        return new SceneObject("UiSysMsgLevelUp")
        {
            win,
            new Panel { Depth = PanelDepth, TakesTouches = false },
            Kit.Picture("Shade", "shade", 900, 400, Hue.Night.WithAlpha(0)).At(0, AbovePopUps + 96).Into(out win.Veil),
            win.UIContents,
        };
    }
}
