namespace Quillmoor;

public sealed class UiEffectSoundSetting : UiSwitchSetting
{
    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.EffectSound;

    protected override string Title => ConstString.SoundEffect;

    /// <summary>Short sounds read the setting when they start; those of the floors go on and must be told.</summary>
    protected override void Apply(bool isOn)
    {
        SoundControl control = Game.SoundControl;
        foreach (LevelsSoundManager levels in (LevelsSoundManager[])[control.innLevelManager, control.dungeonLevelManager])
        {
            if (isOn)
            {
                levels.TurnOn();
                levels.AdjustSoundsExplicitly();
            }
            else
            {
                levels.TurnOff();
            }
        }
    }
}
