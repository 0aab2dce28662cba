/*
 * Runs the chat window from opening to release. CreateWindow prepares it, draws it once,
 * subscribes to the session's message changes and hides the bottom bar; Release undoes the last
 * two. A change of messages redraws the whole list through OnMessageListChanged rather than adding
 * to it. The one input field takes either a line or a channel number, and TextInputMode decides
 * what a submit does with it.
 */
using System.Diagnostics.CodeAnalysis;

namespace Quillmoor;

/// <summary>The recent lines of the current channel, and the field to write in.</summary>
public sealed partial class UIWinChat : UiWindow
{
    public enum TextInputModes
    {
        SendMessage,
        ChangeChannel,
    }

    /// <summary>
    /// Layout fills these fields while it builds the tree, so they are set before Init writes to
    /// them.
    /// </summary>
    public TextList ChatTextList;
    public InputField ChatTextInput;
    public Label TitleLabel, ChatTextListLabel, GuildNoticeLabel, EntireNoticeLabel, ChannelTextLabel;
    public Label EntireChatButtonLabel, GuildChatButtonLabel, SendButtonLabel, SystemMessageControlButtonLabel;
    public Sprite EntireChatButtonBackground, GuildChatButtonBackground, SystemMessageControlButtonSprite;
    public UiComboBox LanguageComboBox;
    public SceneObject LanguageButton, ChannelButton, SystemMessageControlButton;

    private Chat? chat;
    private ChatBottomBar? hiddenBar;
    private bool systemMessageStatus;

    /// <summary>The line that the player has begun to write, while the field takes the number of a channel.</summary>
    private string begunLine = "";

    public TextInputModes TextInputMode { get; private set; }

    /// <summary>Without a connection it says so, and follows the session as soon as there is one.</summary>
    public static void Create() => CreateWindow();

    public static UIWinChat CreateWindow()
    {
        UIWinChat window = Push<UIWinChat>();
        // Has to come before the drawing and the subscription, which both use the chat that it
        // sets.
        window.Init();
        window.Show();
        window.OnMessageListChanged();
        window.chat?.MessageListChanged += window.OnMessageListChanged;
        // Remembered so that Release can switch this very bar on again.
        window.hiddenBar = MainTopPanel.Instance.ChatBar;
        MainTopPanel.Instance.SetShowChatBar(isShown: false);
        return window;
    }

    public void Init()
    {
        chat = Game.Chat;
        TitleLabel.Text = ConstString.UI_ChatTitle;
        EntireChatButtonLabel.Text = ConstString.Normal;
        GuildChatButtonLabel.Text = ConstString.Guild;
        SendButtonLabel.Text = ConstString.Send;
        // The mode starts as SendMessage, so no text is swapped here; only the keyboard and the
        // hint are set.
        SetInputMode(TextInputModes.SendMessage);
        ClearEntireNotice();
        InitChannel();
    }

    public void OnMessageListChanged()
    {
        // Without a login the failure line stands in place of the messages, though ShowLines still
        // adds the waiting ones below it.
        if (chat is not { IsLogined: true, UserData: { } user })
        {
            ShowLines([BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_ChatServerConnectFailed)]);
            return;
        }

        ReceiveMessagePacket[] messages = chat.MessageList;
        // Null keeps the notice that is already shown, while an empty text hides it.
        if (ChatLines.ServerNotice(messages) is { } notice) SetEntireNotice(notice);
        // Goes by the session's channel type, which can differ from the chosen button while a
        // change is under way.
        ShowMessages(ChatLines.OfChannel(messages, user.ChannelType));
    }

    public void OnTextInputSubmit()
    {
        if (!RequireConnection()) return;
        if (TextInputMode == TextInputModes.SendMessage) chat.GeneralChannel.SendGeneralMessage(ChatTextInput.Value);
        else if (!SubmitChannelNumber()) return;
        // Emptied before the mode changes: after a channel number, SetInputMode puts the begun
        // line back, and clearing later would wipe it.
        ChatTextInput.Value = "";
        SetInputMode(TextInputModes.SendMessage);
    }

    public void OnCloseButton()
    {
        // A call in any other state than open, such as a second tap during closing, does nothing.
        if (CurrentState != WindowState.Open) return;
        Release();
        WindowStack.CloseTopWindow();
    }

    public override void OnButtonClicked_Base_Close() => OnCloseButton();

    public void SetGuildNotice(string text) => SetNotice(GuildNoticeLabel, text);

    public void ClearGuildNotice() => SetGuildNotice("");

    public void SetEntireNotice(string text) => SetNotice(EntireNoticeLabel, text);

    public void ClearEntireNotice() => SetEntireNotice("");

    public void SetSystemMessageControlButton()
    {
        systemMessageStatus = Game.GlobalObjects.SettingHolder.GetSettingValue(SettingDataLocalStorage.SettingTypes.SystemMessage) != 0;
        SystemMessageControlButtonLabel.Text = systemMessageStatus ? ConstString.UI_SystemMessageON : ConstString.UI_SystemMessageOFF;
        if (systemMessageStatus) ButtonSpriteProcedure.SetDivideButtonGreen(SystemMessageControlButtonSprite);
        else ButtonSpriteProcedure.SetDivideButtonGray(SystemMessageControlButtonSprite);
        OnMessageListChanged();
    }

    public void OnClick_SystemMessageControlButton()
    {
        // Stores the opposite, 0 for off and 1 for on; the call below reads it back, so that the
        // button and systemMessageStatus follow the stored value.
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.SystemMessage, systemMessageStatus ? 0 : 1);
        SetSystemMessageControlButton();
    }

    protected override void OnOpenEvent(bool isByRefresh) => ExternalInputController.Instance?.SetEscapeKeyEvent(OnCloseButton, this);

    /// <summary>
    /// Covers a window that goes away without its close button.
    /// </summary>
    protected override void Destroyed() => Release();

    /// <summary>
    /// Can run twice, from closing and from destruction: removing a handler that is no longer
    /// attached does nothing, and hiddenBar is null by then.
    /// </summary>
    private void Release()
    {
        chat?.MessageListChanged -= OnMessageListChanged;
        if (hiddenBar.Exists()) hiddenBar.Owner.Active = true;
        hiddenBar = null;
    }

    [MemberNotNullWhen(true, nameof(chat))]
    private bool RequireConnection()
    {
        // A login alone is not enough: the index stays negative until a channel is known. True
        // also tells the compiler that chat is not null.
        if (chat is { IsLogined: true } && currentChannelIndex >= 0) return true;
        UiWinSimpleNotification.CreateA1(ConstString.UI_ChatServerConnectFailed);
        return false;
    }

    private void SetInputMode(TextInputModes mode)
    {
        bool isNumber = mode == TextInputModes.ChangeChannel;
        // With "Hel" in the field, a change to numbers stores "Hel" and shows an empty field; the
        // change back shows "Hel" again and drops the digits. The right side is read in full
        // before either is assigned.
        if (mode != TextInputMode) (ChatTextInput.Value, begunLine) = (begunLine, isNumber ? ChatTextInput.Value : "");
        TextInputMode = mode;
        ChatTextInput.Keyboard = isNumber ? Keyboard.Numbers : Keyboard.Default;
        ChatTextInput.Placeholder = isNumber ? ConstString.UI_AvailableChannelsMsg : ConstString.UI_ChatInputHint;
    }

    /// <summary>
    /// The limit is applied before rendering, and lines that render to null are dropped afterwards,
    /// so fewer than the maximum may appear.
    /// </summary>
    private void ShowMessages(IEnumerable<ReceiveMessagePacket> messages) =>
        ShowLines(messages.TakeLast(ClientConstants.MaxChatMessageHolderCount).Select(ChatLines.Render).OfType<string>());

    /// <summary>With those below that are still on their way.</summary>
    private void ShowLines(IEnumerable<string> lines)
    {
        ChatTextList.Clear();
        foreach (string line in lines) ChatTextList.Add(line);
        foreach (string line in chat?.WaitingLines.Select(ChatLines.RenderWaiting).OfType<string>() ?? []) ChatTextList.Add(line);
        // Set at each redraw, so a place that the reader has scrolled to is not kept when messages
        // change.
        ChatTextList.ScrollValue = 1;
    }

    private void SetNotice(Label label, string text)
    {
        label.Text = text;
        // Switches the picture behind the text, and the label with it.
        label.Owner.Parent!.Active = text.Length > 0;
        // Needed when a notice is cleared as well, to give its room back to the lines.
        ArrangeNotices();
    }
}
