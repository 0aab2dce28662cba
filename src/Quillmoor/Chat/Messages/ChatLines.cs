using ChatServer.Definitions;

namespace Quillmoor;

/// <summary>What the chat window and the chat bar make of the messages.</summary>
public static class ChatLines
{
    private const string Faint = "[A89C8C]";

    /// <summary>The messages of one kind of channel; in a guild's, without those of players who have left.</summary>
    public static IEnumerable<ReceiveMessagePacket> OfChannel(ReceiveMessagePacket[] messages, string? channelType) =>
        messages.Where(message => message.ChannelType == channelType && !IsOfStrangerToGuild(message));

    /// <summary>A line in the guild's channel by somebody who is not on the list of members.</summary>
    public static bool IsOfStrangerToGuild(ReceiveMessagePacket message) => message is { ChannelType: ChatChannels.Guild, SenderName.Length: > 0 }
        && Game.PlayerData.GuildDataManager.Info?.MemberInfos?.Exists(member => member.UserName == message.SenderName) != true;

    /// <summary>The line with its sender and colours; null for a message that this game can't show.</summary>
    public static string? Render(ReceiveMessagePacket message)
    {
        try
        {
            string text = Fill(message.MessageType, message);
            bool isOwn = message.GameUserID == Game.PlayerData.AccountData.UserID.ToString(CultureInfo.InvariantCulture);
            return message.SenderName switch
            {
                null or "" => BBCodeProcedure.SetBBCode(BBCodeType.Orange, $"{Fill("sender_name_notice", message)} {text}"),
                ChatMessages.GameMaster => BBCodeProcedure.SetBBCode(BBCodeType.Yellow, $"{Fill("sender_name_GM", message)} {text}"),
                string name when name.StartsWith(ChatMessages.GameMaster, StringComparison.Ordinal) =>
                    BBCodeProcedure.SetBBCode(BBCodeType.Yellow, $"{Markup.Literal($"[{name}]")} {text}"),
                _ => Fill(isOwn ? "sender_name_own" : "sender_name", message) + text,
            };
        }
        catch (Exception error)
        {
            DebugPellix.LogWarning($"A chat message of type '{message.MessageType}' is left out: {error.Message}");
            return null;
        }
    }

    /// <summary>The same for a line that is still on its way.</summary>
    public static string? RenderWaiting(ReceiveMessagePacket message) =>
        Render(message) is { } line ? BBCodeProcedure.SetBBCode(Faint, Markup.Literal(Markup.Plain(line))) : null;

    /// <summary>The server's notice: empty when there is none for now, null when it has no text in the game's language.</summary>
    public static string? ServerNotice(ReceiveMessagePacket[] messages)
    {
        if (messages.LastOrDefault(message => message.ChannelType == ChatChannels.Notice) is not { } notice) return "";
        if (notice.MessageParameters.GetValueOrDefault(Game.Language.ToString()) is not { } text
            || !long.TryParse(notice.MessageParameters.GetValueOrDefault(ChatMessages.ExpireTimeKey), CultureInfo.InvariantCulture, out long ticks))
            return null;
        bool isCurrent = notice.WriteTime <= TimeManager.Now && TimeManager.ServerNow.Ticks <= ticks;
        return isCurrent ? BBCodeProcedure.SetBBCode(BBCodeType.Yellow, string.Format(ConstString.UI_EntireChatNoticeFormat, text)) : "";
    }

    private static string Fill(string messageType, ReceiveMessagePacket message) =>
        Game.ChatMessageTemplateProcessor.GenerateChatMessageListItem(messageType, message).Message;
}
