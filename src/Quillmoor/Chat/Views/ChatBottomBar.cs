namespace Quillmoor;

/// <summary>One line above the bottom menu: the server's notice, or what was said last. A tap opens the chat.</summary>
public sealed partial class ChatBottomBar : SceneComponent
{
    public Label LastMessageLabel;
    public Sprite BackgroundSprite;

    /// <summary>The button's looks in the inn and in the other views.</summary>
    public Sprite ActivatedSprite, DeactivatedSprite;

    public SceneObject Contents;

    /// <summary>Nobody can say anything before the innkeeper has a name.</summary>
    public void OnLoadComplete() => Contents.Active = !string.IsNullOrEmpty(Game.PlayerData.AccountData.UserName);

    public void OnChatInitialized()
    {
        Game.Chat?.MessageListChanged += OnMessageListChanged;
        MainViewTargetGroupController.Instance?.ChatBarButtonAction(OnViewChanged);
        OnMessageListChanged();
    }

    public void OnViewChanged(ViewBase view) => ShowLook(isActivated: view is InnView);

    /// <summary>Down to the foot of the screen, where a fight has no menu, to make room for its skill bar.</summary>
    public void SetLowered(bool isLowered) => Contents.At(0, isLowered ? -LoweredBy : 0);

    public void OnClickedOpenChatWindowButton() => UIWinChat.Create();

    public void OnMessageListChanged()
    {
        if (MainUiConnector.Instance.WindowStack.Count > 0 || Game.Chat is not { UserData: { } user } chat) return;
        ReceiveMessagePacket[] messages = chat.MessageList;
        string? line = ChatLines.ServerNotice(messages) is { Length: > 0 } notice
            ? notice
            : ChatLines.OfChannel(messages, user.ChannelType).Where(message => !string.IsNullOrEmpty(message.SenderName))
                .Reverse().Select(ChatLines.Render).FirstOrDefault(text => !string.IsNullOrEmpty(text));
        Show(line ?? "");
    }

    protected override void Started()
    {
        Show("");
        ShowLook(isActivated: true);
        if (GameInitializer.IsInitialized) OnLoadComplete();
        else Game.GlobalObjects.GameInitializer.OnLoadingScreenClosed += OnLoadComplete;
        GameInitializer.WhenInnIsReady(OnChatInitialized);
    }

    private void ShowLook(bool isActivated)
    {
        ActivatedSprite.Alpha = isActivated ? 1 : 0;
        DeactivatedSprite.Alpha = 1 - ActivatedSprite.Alpha;
    }

    private void Show(string line)
    {
        LastMessageLabel.Text = line;
        BackgroundSprite.Alpha = line.Length > 0 ? 1 : 0;
    }
}
