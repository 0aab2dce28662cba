using ChatServer.Definitions;

namespace Quillmoor.Server.Chat;

/// <param name="Index">Of a general channel, or a guild's id.</param>
internal readonly record struct ChatChannel(bool IsGuild, int Index)
{
    public string Type => IsGuild ? ChatChannels.Guild : ChatChannels.General;

    /// <summary>Under which its lines are saved.</summary>
    public long Key => Index * 2L + (IsGuild ? 1 : 0);

    public static ChatChannel General(int index) => new(IsGuild: false, index);

    public static ChatChannel OfGuild(int guildId) => new(IsGuild: true, guildId);
}
