namespace Quillmoor;

public static partial class ClientConstants
{
    // Times in seconds
    public const int HeadEventMaxCountInALevel = 5;
    public const int PickingRewardIconBaseDepthOnTexture = 1000;
    public const float LongPressMinTimeInSec = 0.3f;
    public const float PellixCIShownSecondsForNA = 2;

    public const int GrowthPackageNoticeUniqueIndex = 4;
    public const double MailBoxUpdateIntervalMinutes = 5;
    public const int MaxChatMessageHolderCount = 30;

    /// <summary>Seconds until trash in the inn disappears by itself.</summary>
    public const float InnTrashDuration = 10;

    /// <summary>Base drawing depth of what hangs over a body.</summary>
    public static readonly Dictionary<HeadEventType, int> BaseMaxDepthOnTextures = new()
    {
        [HeadEventType.HPGauge] = 100,
        [HeadEventType.CombatCondition] = 200,
        [HeadEventType.SpeechBubble] = 300,
        [HeadEventType.NotificationEffect] = 0,
        [HeadEventType.ButtonIndicator] = 400,
        [HeadEventType.SimpleStringEffect] = 1,
    };

    /// <summary>Flags a guild can show; a new guild starts with the first.</summary>
    public static readonly string[] AvailableGuildCountryCodes = SharedConstants.GuildCountryCodes;
}
