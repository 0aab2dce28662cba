namespace Quillmoor;

/// <summary>The player's settings on this machine, in a file that is written at every change.</summary>
public sealed class SettingDataLocalStorage
{
    private Dictionary<SettingTypes, long> data = [];
    private bool isUnsaved;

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

        /// <summary>
        /// From which <see cref="Launch.ServerNumber"/> the player has got a moving code, or never heard whether a link was made: the inn may be
        /// elsewhere by now. Earlier versions wrote 1 for each server.
        /// </summary>
        HasMovingCode,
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

    public static string SavePath => LocalFile.PathOf("local_setting.dat");

    public void Load() => data = LocalFile.Read<Dictionary<SettingTypes, long>>(SavePath) ?? data;

    public void Write() => isUnsaved = !LocalFile.Write(SavePath, data);

    /// <summary>Only news is worth waiting for the disk.</summary>
    public void Set(SettingTypes type, long value)
    {
        if (!isUnsaved && data.TryGetValue(type, out long known) && known == value) return;
        data[type] = value;
        Write();
    }

    public Dictionary<SettingTypes, long> GetDataList() => data;
}
