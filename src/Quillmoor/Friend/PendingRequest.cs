namespace Quillmoor;

/// <summary>A friend request that waits for an answer, and its sender once the server has said who that is.</summary>
public sealed class PendingRequest(MailInfoViewOnly mail)
{
    public MailInfoViewOnly Mail => mail;

    public AccountEnquiryResult? Sender { get; set; }

    /// <summary>The sender may have changed her name since.</summary>
    public bool IsOf(MailInfoViewOnly other) => other.ID == mail.ID && other.SenderName == mail.SenderName;
}
