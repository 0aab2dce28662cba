namespace Orvane.Network.API.Definitions.PacketInfo;

public record MailInfoViewOnly
{
    public long ID { get; set; }
    /// <summary>Empty: the game itself.</summary>
    public string SenderName { get; set; }
    public string MailType { get; set; }
    public UTCDateTime SendTime { get; set; }
    public UTCDateTime ExpireTime { get; set; }
    /// <summary>Fill the template that <see cref="MailType"/> names; a text mail stands under "message".</summary>
    public Dictionary<string, string> Parameters { get; set; }
    public bool TextMailRead { get; set; }
    public bool IsLocked { get; set; }
}

public class TextMailSendRequestInfo
{
    public string ReceiverName { get; set; }
    public string Title { get; set; }
    public string Message { get; set; }
}

/// <summary>What a mail with materials gave.</summary>
public class IssueMiscItemResult
{
    public int BaseItemIndex { get; set; }
    public int Count { get; set; }
}

/// <summary>What a mail with money gave.</summary>
public class IssueMoneyResult
{
    public MoneyTypes MoneyType { get; set; }
    public int Count { get; set; }
}
