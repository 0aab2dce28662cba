namespace Quillmoor;

/// <summary>The player's settings on this machine.</summary>
public sealed class SettingDataLocalStorage
{
    public enum SettingTypes
    {
        EffectSound,
        BGM,
        PushNoti,
        Resolution,
        Language,
        LoginType,
        NextNoticeTime,
        SystemMessage,
        NextStarterPackageTime,
        NextMonthlyPackageTime,
        NextWeeklyPackageTime,
        NextDungeonPackageTime,
        MAX,
    }

    /// <summary>How the player signs in at the next start.</summary>
    public enum LoginType
    {
        Invalid,
        Local,
        Google,
        Apple,
        Facebook,
        Twitter,
        MAX,
    }

    public Dictionary<SettingTypes, long> data = [];
}
