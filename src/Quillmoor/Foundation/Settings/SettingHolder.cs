using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

public sealed class SettingHolder : SceneComponent
{
    /// <summary>A moment that no midnight is: nothing is skipped until the player ticks a box.</summary>
    private const long Never = 1;

    private const long LowResolution = 0, HighResolution = 2;

    private readonly SettingDataLocalStorage storage = new();

    /// <summary>The same number in every time zone.</summary>
    private static long EndOfToday => TimeManager.GetMidnightOfToday().ToUniversalTime().Ticks;

    /// <summary>Only what the player has chosen is saved, so that all others get a better default as soon as there is one.</summary>
    public void LoadLocalSetting()
    {
        storage.Load();
        Dictionary<SettingTypes, long> chosen = storage.GetDataList();
        if (chosen.Any(IsOfEarlierVersion) && chosen.GetValueOrDefault(SettingTypes.Resolution) == LowResolution)
            chosen.Remove(SettingTypes.Resolution);
        foreach ((SettingTypes type, long value) in chosen)
            if (value == DefaultOf(type)) chosen.Remove(type);
    }

    public long GetSettingValue(SettingTypes type) => storage.GetDataList().TryGetValue(type, out long chosen) ? chosen : DefaultOf(type);

    /// <summary>The settings window sets everything again as it opens, which chooses nothing.</summary>
    public void SetSettingValue(SettingTypes type, long value)
    {
        if (storage.GetDataList().ContainsKey(type) || value != DefaultOf(type)) storage.Set(type, value);
    }

    /// <summary>Whether the player has sent this window away for today. Of another day, also one ahead, it means nothing.</summary>
    public bool IsSkippedToday(SettingTypes window) => GetSettingValue(window) == EndOfToday;

    public void SkipToday(SettingTypes window) => SetSettingValue(window, EndOfToday);

    /// <summary>They saved all settings as they found them, at first with the coarsest picture. Nobody chooses to have skipped nothing.</summary>
    private static bool IsOfEarlierVersion(KeyValuePair<SettingTypes, long> saved) => saved is
    {
        Key: SettingTypes.NextNoticeTime or (>= SettingTypes.NextStarterPackageTime and <= SettingTypes.NextDungeonPackageTime),
        Value: Never,
    };

    private static long DefaultOf(SettingTypes type) => type switch
    {
        SettingTypes.EffectSound or SettingTypes.BGM => 1,
        SettingTypes.Language => (long)(Host.Current.Language switch
        {
            "id" => LanguageType.Indonesian,
            "ko" => LanguageType.Korean,
            _ => LanguageType.English,
        }),
        SettingTypes.Resolution => Host.Current.HasGraphicsCard ? HighResolution : LowResolution,
        SettingTypes.PushNoti or SettingTypes.LoginType or SettingTypes.SystemMessage or SettingTypes.HasMovingCode => 0,
        _ => Never,
    };
}
