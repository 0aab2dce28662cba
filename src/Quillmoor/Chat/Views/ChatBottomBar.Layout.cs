namespace Quillmoor;

public sealed partial class ChatBottomBar
{
    /// <summary>The bottom menu lies between them: its items unfold over the line, but its wide buttons must not cover the round one.</summary>
    private const int Depth = 90, ButtonDepth = 105;

    private const int Width = 440, Height = 38, ButtonSize = 52, IconSize = 32, LineFont = 20, Margin = 14, LoweredBy = 98;

    /// <summary>As wide as the room between the two round buttons of the bottom menu.</summary>
    public static SceneObject Build(out ChatBottomBar bar)
    {
        bar = new();
        SceneObject line = Kit.Text("Line", LineFont, width: Width - ButtonSize - Margin * 2, pivot: Pivot.Left, outline: 2)
            .Into(out bar.LastMessageLabel);
        SceneObject button = Kit.Group("Open chat",
            Kit.Picture("Elsewhere", "round-wood", ButtonSize).Into(out bar.DeactivatedSprite),
            Kit.Picture("In the inn", "round-honey", ButtonSize).Into(out bar.ActivatedSprite),
            Kit.Picture("Icon", "chat", IconSize)).With(new Panel { Depth = ButtonDepth });
        button.With(new TouchBox { Width = ButtonSize, Height = ButtonSize }).With(new Button { Clicked = bar.OnClickedOpenChatWindowButton });
        bar.Contents = Kit.Group("Contents",
            Kit.Picture("Strip", "purse", Width, Height).Into(out bar.BackgroundSprite)
                .With(new Button { Clicked = bar.OnClickedOpenChatWindowButton }),
            line.At(ButtonSize - Width / 2f, 0),
            button.At((ButtonSize - Margin - Width) / 2f, 0)).Hidden();
        return new("ChatBar") { new Panel { Depth = Depth }, bar, bar.Contents };
    }
}
