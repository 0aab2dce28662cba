namespace Quillmoor;

public sealed class UiBGMSetting : UiSwitchSetting
{
    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.BGM;

    protected override string Title => ConstString.BGM;

    /// <summary>The music reads the setting when it is asked to play.</summary>
    protected override void Apply(bool isOn) => Game.SoundControl.bgmManager.PlayBGM(BGMType.Inn);
}
