namespace Quillmoor;

/// <summary>For icons: tells a tap and a long press apart.</summary>
public sealed class ClickOnDragViewHandler : SceneComponent, IHearsPress, IHearsTap
{
    /// <summary>Heard instead of the usual click.</summary>
    public SoundClip? clickAudioClip;
    public float volume = 1, pitch = 1;
    private double pressTimeInS;
    private bool isPressed;

    public event Action<bool>? OnPressedEvent;

    /// <summary>Gets this object, and whether the press was a long one. A long press tells at once and not again when it ends.</summary>
    public event Action<SceneObject, bool>? OnClickedEvent;

    public void OnPress(bool pressed)
    {
        isPressed = pressed;
        if (pressed) pressTimeInS = GameTime.RealNow;
        OnPressedEvent?.Invoke(isPressed);
    }

    public void OnTap() => Click(isLongPress: false);

    protected override void EachFrame()
    {
        if (!isPressed || GameTime.RealNow - pressTimeInS <= ClientConstants.LongPressMinTimeInSec) return;
        isPressed = false;
        if (Touch.MayBeTap(Owner) && Touch.TakeAsHold(Owner)) Click(isLongPress: true);
    }

    /// <summary>What is hidden under the finger hears no release, and would take its return for a long press.</summary>
    protected override void Deactivated() => isPressed = false;

    private void Click(bool isLongPress)
    {
        if (OnClickedEvent is null) return;
        if (clickAudioClip is null) UiSoundManager.Instance?.PlayClick();
        else if (SoundControl.IsOn(SettingDataLocalStorage.SettingTypes.EffectSound))
            Host.Current.Audio.Play(clickAudioClip, false, volume, 0, pitch);
        OnClickedEvent(Owner, isLongPress);
    }
}
