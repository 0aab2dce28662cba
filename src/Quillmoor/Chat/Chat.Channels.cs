/*
 * Moves the chat session between general channels and the guild's. AskForChannel sends the request
 * and counts it until the reply; an accepted one goes through BeginChannelChange, which raises a
 * flag, shows the loading indicator and asks for messages at once. The next receive result calls
 * CompleteChannelChange, which takes these down again and announces the new channel. A lost
 * session or maintenance ends everything through AbandonChannelChange.
 */
using ChatServer.Client;
using ChatServer.Definitions;

namespace Quillmoor;

// A change has two steps: the server accepts it, and the next receive result completes it.
public sealed partial class Chat
{
    /// <summary>
    /// Means that no general channel is targeted, which is also how BeginChannelChange recognises a
    /// change to the guild's channel.
    /// </summary>
    private const int NoChannel = -1;

    private int targetChannelIndex = NoChannel, unansweredChanges;
    private bool isChannelChanging, isGuildChannelChanging;

    /// <summary>The channel that the player has asked for last. After a lost connection the session goes back there.</summary>
    private ChatChannel? home;

    /// <summary>From asking for another channel until the session has arrived there or been refused.</summary>
    public bool IsChangingChannel => unansweredChanges > 0 || IsChangeAccepted;

    /// <summary>
    /// At most one of the two flags is set, and while one is, exactly one loading indicator is on
    /// the stack.
    /// </summary>
    private bool IsChangeAccepted => isChannelChanging || isGuildChannelChanging;

    /// <summary>For which the player writes now; null before the first login.</summary>
    private ChatChannel? Channel => IsLogined && !IsChangingChannel ? ChatChannel.Of(UserData!) : home;

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    public static string GetLanguageString(int channelIndex) =>
        Game.ConstStringDataSpecManager.GetValue("LanguageName", ChatChannels.LanguageOf(channelIndex));

    /// <summary>
    /// An empty halt reason means that the server has accepted. A full channel is told to the
    /// player in the chat, other refusals only go to the log.
    /// </summary>
    public void ChangeChannel(int channelIndex) => AskForChannel(ChatChannel.General(channelIndex), haltReason =>
    {
        if (string.IsNullOrEmpty(haltReason)) BeginChannelChange(GeneralNotice("channel_changing", channelIndex), channelIndex);
        else if (haltReason == HaltReasons.ChannelIsFull) messageHolder.Add(GeneralNotice("channel_full", channelIndex));
        else LoggerQM.Error("Change Channel Failed: " + haltReason);
    });

    /// <param name="channelIndex">The guild's id.</param>
    public void ChangeToGuildChannel(int channelIndex) => AskForChannel(ChatChannel.OfGuild(channelIndex), haltReason =>
    {
        if (string.IsNullOrEmpty(haltReason)) BeginChannelChange(GuildNotice("guildchannel_changing"), NoChannel);
        else if (haltReason == HaltReasons.ChannelIsFull) messageHolder.Add(GuildNotice("guildchannel_full"));
        else DebugPellix.LogWarning("Change Channel Failed: " + haltReason);
    });

    /// <summary>Adds the notice that says where the player is.</summary>
    public void ChannelLoginSuccess(int channelIndex, string? channelType) =>
        messageHolder.Add(channelType == ChatChannels.Guild ? GuildNotice("guildchannel_changed") : GeneralNotice("channel_changed", channelIndex));

    private static ReceiveMessagePacket GeneralNotice(string messageType, int channelIndex) => LocalNotice(messageType, ChatChannels.General, new()
    {
        ["channel_index"] = Text(ChatChannels.NumberOf(channelIndex)),
        ["language_type"] = GetLanguageString(channelIndex),
    });

    private static ReceiveMessagePacket GuildNotice(string messageType) =>
        LocalNotice(messageType, ChatChannels.Guild, new() { ["sender_name"] = "" });

    private static ReceiveMessagePacket LocalNotice(string messageType, string channelType, Dictionary<string, string> parameters) =>
        new() { MessageType = messageType, ChannelType = channelType, MessageParameters = parameters, WriteTime = TimeManager.Now };

    private void AskForChannel(ChatChannel channel, Action<string?> answered)
    {
        if (!IsLogined) return;
        ChatAPI api = ChatAPI;
        // Requests can overlap: after two quick ones the count is 2, and the first reply lowers it
        // to 1, so the session still counts as changing.
        unansweredChanges++;
        home = channel;
        if (channel.IsGuild) api.GeneralChannel.ChangeToGuildChannel(channel.Index, OnReply);
        else api.GeneralChannel.ChangeChannel(channel.Index, OnReply);

        void OnReply(string? haltReason)
        {
            // A reply to a former session must not lower the count, which was set to 0 when that
            // session ended.
            if (!IsCurrent(api)) return;
            unansweredChanges--;
            answered(haltReason);
            // An accepted change has set its flag by now, so this starts the poll only when
            // nothing is pending any more, as after a refusal.
            if (!IsChangingChannel) GetMessage();
        }
    }

    private void BeginChannelChange(ReceiveMessagePacket notice, int generalChannelIndex)
    {
        if (isMaintenance) return;
        messageHolder.Add(notice);
        // If a second change is accepted before the first has completed, the indicator is already
        // up. Pushing again would leave one behind, as EndAcceptedChange pops only once.
        if (!IsChangeAccepted) Stack.PushLoadingIndicator();
        targetChannelIndex = generalChannelIndex;
        // For channel 5 the target is 5 and the general flag is set; for a guild the target is -1
        // and the guild flag is set. The later change replaces the earlier.
        isGuildChannelChanging = generalChannelIndex == NoChannel;
        isChannelChanging = !isGuildChannelChanging;
        // The flags must be set before this, because its result completes the change and would
        // otherwise find nothing to complete.
        GetMessageImmediately();
        RemoveAllGeneralMessage();
        RemoveAllNotifyMessage();
    }

    private void CompleteChannelChange()
    {
        // Runs on every receive result, and mostly there is no change to complete.
        if (!IsChangeAccepted) return;
        // Both values are copied first, since EndAcceptedChange resets the fields they come from.
        int index = targetChannelIndex;
        string channelType = isGuildChannelChanging ? ChatChannels.Guild : ChatChannels.General;
        EndAcceptedChange();
        RemoveAllNotifyMessage();
        ChannelLoginSuccess(index, channelType);
    }

    private void AbandonChannelChange()
    {
        unansweredChanges = 0;
        EndAcceptedChange();
    }

    private void EndAcceptedChange()
    {
        // The indicator must be popped before the flags are cleared, as they tell whether there is
        // one.
        if (IsChangeAccepted) Stack.PopLoadingIndicator();
        isChannelChanging = isGuildChannelChanging = false;
        targetChannelIndex = NoChannel;
    }
}
