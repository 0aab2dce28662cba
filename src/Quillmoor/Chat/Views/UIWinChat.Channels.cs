/*
 * Keeps the channel that the window shows, beside the one that the session is in. ShowChannel sets
 * the type and index and brings the buttons and the guild notice into line; taps, the language
 * list, typed numbers and EachFrame all go through it. In the general channel one index holds both
 * language and number, while in the guild channel it is the guild's id. InitChannel reads chat, so
 * Init has to set that first.
 */
using ChatServer.Definitions;

namespace Quillmoor;

// The buttons follow a tap at once. When the server has answered they follow the session, which may have been refused or moved.
public sealed partial class UIWinChat
{
    /// <summary>
    /// No channel yet: RequireConnection refuses negative indexes, and the label shows an X for
    /// them.
    /// </summary>
    private const int Unknown = -1;

    private LanguageType currentLanguage;
    private string? channelType;
    private int currentChannelIndex = Unknown, currentGeneralChannelIndex = Unknown;
    /// <summary>
    /// Null until the first labelling, so that it differs from Unknown too and the first call does
    /// write the text.
    /// </summary>
    private int? labelledIndex;
    /// <summary>
    /// False only while a window that opened without user data waits for the login, which EachFrame
    /// then reports once.
    /// </summary>
    private bool chatStartNotified = true;

    private static GuildDataManager Guild => Game.PlayerData.GuildDataManager;

    private string Audience => new ChatChannel(channelType == ChatChannels.Guild, currentChannelIndex).Audience;

    private static bool HasGuild => Guild.GuildID != GuildDataManager.NoGuild;

    public void OnEntireButton()
    {
        if (channelType != ChatChannels.Guild || !RequireConnection()) return;
        ShowChannel(ChatChannels.General, currentGeneralChannelIndex);
        ChatTextList.Clear();
        // ShowChannel has already put the remembered general index into currentChannelIndex.
        chat.ChangeChannel(currentChannelIndex);
    }

    public void OnGuildButton()
    {
        if (!HasGuild) UiWinSimpleNotification.CreateA1(ConstString.UI_GuildNotJoined);
        else if (channelType != ChatChannels.Guild && RequireConnection())
        {
            // Brings back the begun line if the field was waiting for a channel number, which has
            // no use in the guild channel.
            SetInputMode(TextInputModes.SendMessage);
            ShowChannel(ChatChannels.Guild, (int)Guild.GuildID);
            ChatTextList.Clear();
            chat.ChangeToGuildChannel(currentChannelIndex);
        }
    }

    public void ChangeChatLanguageChannel(UiComboBox.ButtonType targetLanguageType)
    {
        // Matched by name, so an entry of the box without a LanguageType of the same name throws.
        LanguageType language = Enum.Parse<LanguageType>(targetLanguageType.ToString());
        if (chat?.UserData is null || language == currentLanguage) return;
        // Keeps the number and changes only the language: number 3 in one leads to number 3 in the
        // other.
        GoToGeneralChannel(ChatChannels.IndexOf(language, ChatChannels.NumberOf(currentChannelIndex)));
    }

    public void OnClickChangeChannelButton()
    {
        if (!RequireConnection()) return;
        SetInputMode(TextInputModes.ChangeChannel);
        // SetInputMode swaps texts only when the mode changes, so a second tap needs this to drop
        // the digits typed before.
        ChatTextInput.Value = "";
        // Without the focus, EachFrame would take the empty field for an abandoned one and leave
        // the number mode again.
        ChatTextInput.HasFocus = true;
    }

    public void OnLanguageClickShieldClicked() => LanguageComboBox.CloseComboBox();

    protected override void EachFrame()
    {
        // Who leaves the field without a number wants to stay.
        if (TextInputMode == TextInputModes.ChangeChannel && ChatTextInput is { HasFocus: false, Value: "" })
            SetInputMode(TextInputModes.SendMessage);

        // The line is asked for last, because the outbox forgets a returned line once it is taken;
        // asked for while the field holds text, it would be lost.
        if (TextInputMode == TextInputModes.SendMessage && ChatTextInput.Value.Length == 0 && chat?.TakeReturnedLine(Audience) is { } line)
            ChatTextInput.Value = line;

        if (chat is not { IsLogined: true, UserData: { } user })
        {
            LabelChannel(Unknown);
            return;
        }

        // During a change the session may still name the old channel, which would pull the buttons
        // back.
        if (!chat.IsChangingChannel && (user.ChannelType != channelType || user.ChannelIndex != currentChannelIndex))
        {
            ShowChannel(user.ChannelType, user.ChannelIndex);
            OnMessageListChanged();
        }

        if (channelType == ChatChannels.General) LabelChannel(currentChannelIndex);
        if (chatStartNotified) return;
        chatStartNotified = true;
        chat.ChannelLoginSuccess(currentChannelIndex, channelType);
    }

    private void InitChannel()
    {
        IUserDataReadOnly? user = chat?.UserData;
        chatStartNotified = user is not null;
        SelectLanguage(Game.PlayerData.AccountData.AccountLang);
        // Number 0 of the account's language, until ShowChannel gets a real general index. Needs
        // the language set just above.
        currentGeneralChannelIndex = ChatChannels.IndexOf(currentLanguage, 0);
        ShowChannel(user?.ChannelType ?? ChatChannels.General, user?.ChannelIndex ?? Unknown);
        // Leads a player without a guild out of a guild channel; in the general channel the call
        // returns at once.
        if (!HasGuild && chat is { IsLogined: true }) OnEntireButton();
        // Attached last, so that the selections made above cannot reach the handler and ask for a
        // change of channel.
        LanguageComboBox.OnButtonSelectedHandler = ChangeChatLanguageChannel;
    }

    /// <returns>False when the field is to stay as it is.</returns>
    private bool SubmitChannelNumber()
    {
        // Text that is no number counts as done: the caller empties the field and returns to
        // messages, and the channel stays.
        if (!int.TryParse(ChatTextInput.Value, CultureInfo.InvariantCulture, out int number)) return true;
        if (number is < 0 or >= ChatChannels.PerLanguage)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AvailableChannelsMsg);
            return false;
        }

        int target = ChatChannels.IndexOf(currentLanguage, number);
        // The current channel's own number leaves the field in number mode, with its text.
        if (target == currentChannelIndex) return false;
        GoToGeneralChannel(target);
        return true;
    }

    private void GoToGeneralChannel(int index)
    {
        ShowChannel(ChatChannels.General, index);
        chat?.ChangeChannel(index);
    }

    private void ShowChannel(string? type, int index)
    {
        bool isGuild = type == ChatChannels.Guild;
        channelType = type;
        currentChannelIndex = index;
        // A negative index leaves the language and the last general channel as they were.
        if (!isGuild && index >= 0)
        {
            currentGeneralChannelIndex = index;
            SelectLanguage(ChatChannels.LanguageOf(index));
        }

        ButtonSpriteProcedure.ShowChoice(EntireChatButtonBackground, !isGuild);
        ButtonSpriteProcedure.ShowChoice(GuildChatButtonBackground, isGuild);
        // Must follow ShowChoice, which has just given this button its ordinary look.
        if (!isGuild && !HasGuild) ButtonSpriteProcedure.SetDeactivatedButtonSprite(GuildChatButtonBackground);
        LanguageButton.Active = ChannelButton.Active = !isGuild;
        if (isGuild && Guild.Info?.Notice is { Length: > 0 } notice) ShowGuildNotice(notice);
        else ClearGuildNotice();
    }

    private void ShowGuildNotice(string notice) =>
        SetGuildNotice(BBCodeProcedure.SetBBCode(BBCodeType.SkyBlue, string.Format(ConstString.UI_GuildNoticeFormat, Markup.Literal(notice))));

    private void SelectLanguage(LanguageType language)
    {
        // Set before the box is told, so that a callback from it would find the same language and
        // stop in ChangeChatLanguageChannel.
        currentLanguage = language;
        if (Enum.TryParse(language.ToString(), out UiComboBox.ButtonType entry)) LanguageComboBox.SelectButton(entry);
    }

    private void LabelChannel(int index)
    {
        // EachFrame calls this every frame, and the text is formatted only when the index has
        // changed.
        if (index == labelledIndex) return;
        labelledIndex = index;
        ChannelTextLabel.Text = index < 0 ? "X" : string.Format(ConstString.UI_Channel_Text_Format, ChatChannels.NumberOf(index));
    }
}
