namespace Quillmoor;

public sealed class SettingHolder : SceneComponent
{
    public void LoadLocalSetting() { }

    public long GetSettingValue(SettingDataLocalStorage.SettingTypes type) => 0;
}
