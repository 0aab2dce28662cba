namespace Quillmoor;

/// <summary>For icons inside lists: tells a tap, a long press and a drag apart.</summary>
public sealed class ClickOnDragViewHandler : SceneComponent, IHearsPress, IHearsDrag
{
    /// <summary>Heard instead of the usual click.</summary>
    public SoundClip? clickAudioClip;
    public float volume = 1, pitch = 1;
    private Vector2 dragAmount;
    private double pressTimeInS;
    private bool isPressed;

    public event Action<bool>? OnPressedEvent;

    /// <summary>Gets this object, and whether the press was a long one. A long press tells at once and not again when it ends.</summary>
    public event Action<SceneObject, bool>? OnClickedEvent;

    public event Action<Vector2>? OnDragHorizontalEvent;

    public event Action<Vector2>? OnDragVertialEvent;

    public void OnPress(bool pressed)
    {
        if (pressed)
        {
            isPressed = true;
            pressTimeInS = GameTime.RealNow;
            dragAmount = default;
        }
        else if (isPressed)
        {
            Click(isLongPress: false);
        }

        OnPressedEvent?.Invoke(isPressed);
    }

    public void OnDrag(Vector2 delta)
    {
        dragAmount += delta;
        if (dragAmount.Length() < Touch.Slip(ScrollView.DeadZone)) return;
        isPressed = false;
        if (MathF.Abs(dragAmount.X) >= MathF.Abs(dragAmount.Y)) OnDragHorizontalEvent?.Invoke(delta);
        else OnDragVertialEvent?.Invoke(delta);
    }

    protected override void EachFrame()
    {
        if (isPressed && GameTime.RealNow - pressTimeInS > ClientConstants.LongPressMinTimeInSec) Click(isLongPress: true);
    }

    /// <summary>What is hidden under the finger hears no release, and would take its return for a long press.</summary>
    protected override void Deactivated() => isPressed = false;

    private void Click(bool isLongPress)
    {
        isPressed = false;
        if (OnClickedEvent is null) return;
        if (clickAudioClip is null) UiSoundManager.Instance?.PlayClick();
        else if (SoundControl.IsOn(SettingDataLocalStorage.SettingTypes.EffectSound))
            Host.Current.Audio.Play(clickAudioClip, false, volume, 0, pitch);
        OnClickedEvent(Owner, isLongPress);
    }
}
