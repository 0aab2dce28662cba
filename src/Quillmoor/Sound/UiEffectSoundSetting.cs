namespace Quillmoor;

public sealed class UiEffectSoundSetting : UiSwitchSetting
{
    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.EffectSound;

    protected override string Title => ConstString.SoundEffect;

    protected override void Apply(bool isOn) => MainViewTargetGroupController.Instance?.InnView?.LevelsSoundManager?.AdjustSounds();
}
