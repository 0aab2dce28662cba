namespace Quillmoor;

public static partial class ClientConstants
{
    // Times in seconds
    public const int NotiMax = 5;
    public const float NotiIntervalX = 150;
    public const int HeadEventMaxCountInALevel = 5;
    public const int PickingRewardIconBaseDepthOnTexture = 1000;
    public const float WinPopUp2C1TimeN = 1;
    public const int NumIconsInASingleInventoryRow = 6;
    public const float PartySelectionIconTweenTime = 0.15f;
    public const float LongPressMinTimeInSec = 0.3f;
    public const float InnEventFocusTweenTimeMaxInSeconds = 0.5f;
    public const float InnEventFocusTweenTimeMinInSeconds = 0.1f;
    public const float InnEventFocusTweenTimeDecreasing = 0.1f;
    public const float InnEventFocusAlphaMaxBegin = 0.5f;
    public const float InnEventFocusAlphaMaxIncreasing = 0.1f;
    public const float InnEventFocusAlphaMinRatio = 0.2f;
    public const float PellixCIShownSecondsForNA = 2;

    public const int TranscendenceMainQuestIndex = 22;
    public const int CollectItemEventNoticeUniqueIndex = 7;
    public const int GrowthPackageNoticeUniqueIndex = 4;
    public const int DistanceSectionProgressPoint = 180;
    public const double MailBoxUpdateIntervalMinutes = 5;
    public const int StaminaSyncDiffCorrectionSeconds = 2;
    public const int MaxChatMessageHolderCount = 30;
    public const int CashShopLimitMonth = 1;
    public const int PlayerAgeMin = 5;
    public const int PlayerAgeMax = 120;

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
