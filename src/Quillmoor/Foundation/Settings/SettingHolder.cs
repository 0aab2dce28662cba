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

    /// <summary>Reads the file and fills in what it lacks.</summary>
    public void LoadLocalSetting()
    {
        storage.Load();
        Dictionary<SettingTypes, long> settings = storage.GetDataList();
        int known = settings.Count;
        for (SettingTypes type = 0; type < SettingTypes.MAX; type++) settings.TryAdd(type, DefaultOf(type));
        if (settings.Count != known) storage.Write();
    }

    public long GetSettingValue(SettingTypes type) => storage.GetDataList()[type];

    public void SetSettingValue(SettingTypes type, long value) => storage.Set(type, value);

    /// <summary>Whether the player has sent this window away for today. Of another day, also one ahead, it means nothing.</summary>
    public bool IsSkippedToday(SettingTypes window) => GetSettingValue(window) == EndOfToday;

    public void SkipToday(SettingTypes window) => SetSettingValue(window, EndOfToday);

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
