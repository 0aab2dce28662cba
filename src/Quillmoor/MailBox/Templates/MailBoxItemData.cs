/*
 * Joins a mail to the sender, message, icon and button text already worked out for it, so that a
 * row needs no template; ID and ExpireTime are read from SourceData at each access.
 */
namespace Quillmoor;

/// <summary>A mail as a list shows it.</summary>
public sealed class MailBoxItemData
{
    public required MailInfoViewOnly SourceData { get; init; }
    public required string SenderName { get; init; }
    public required string Message { get; init; }
    public required string RewardIconSpriteName { get; init; }
    public required MailBoxType MailBoxType { get; init; }
    public required string ActionButtonText { get; init; }

    public long ID => SourceData.ID;

    public UTCDateTime ExpireTime => SourceData.ExpireTime;
}
