namespace ChatServer.Definitions;

/// <param name="Index">Of a general channel, or a guild's id.</param>
public readonly record struct ChatChannel(bool IsGuild, int Index)
{
    public string Type => IsGuild ? ChatChannels.Guild : ChatChannels.General;

    /// <summary>Under which its lines are saved.</summary>
    public long Key => Index * 2L + (IsGuild ? 1 : 0);

    /// <summary>For whom a line is written: one begun in a general channel may be said in any of them, a guild's only there.</summary>
    public string Audience => IsGuild ? $"guild {Index}" : "everybody";

    public static ChatChannel General(int index) => new(IsGuild: false, index);

    public static ChatChannel OfGuild(int guildId) => new(IsGuild: true, guildId);

    /// <summary>The one that the session is in.</summary>
    public static ChatChannel Of(IUserDataReadOnly user) => new(user.ChannelType == ChatChannels.Guild, user.ChannelIndex);
}
