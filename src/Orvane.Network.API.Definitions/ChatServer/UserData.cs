namespace ChatServer.Definitions;

/// <summary>A chat session as the server holds it. Texts that a reply leaves out have not changed.</summary>
public class UserData : IUserDataReadOnly
{
    public string? GameUserID { get; set; }
    public string? UserID { get; set; }
    public string? DisplayName { get; set; }
    public string? PublicUserCode { get; set; }
    public string? Token { get; set; }
    public string? ChannelType { get; set; }
    public int ChannelIndex { get; set; }

    /// <summary>How often the session has changed its channel. A reply may arrive after later ones.</summary>
    public int ChannelChanges { get; set; }
}
