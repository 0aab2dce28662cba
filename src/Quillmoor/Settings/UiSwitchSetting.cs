/*
 * Gives a settings row an "On" and an "Off" button and keeps the button pictures, the stored value
 * and the real effect in step. Build creates the control and wires its buttons; Init, called
 * later, fills in the texts and feeds the stored value through Restore. Clicks and Restore's
 * default both end in Choose, which marks the buttons, stores 1 or 0 and then calls the subclass's
 * Apply.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>Something in the settings that is on or off.</summary>
public abstract class UiSwitchSetting : SceneComponent
{
    public Label TitleLabel;
    public Label ONLabel;
    public Label OFFLabel;
    public Sprite ONSprite;
    public Sprite OFFSprite;

    protected abstract SettingTypes Setting { get; }

    protected abstract string Title { get; }

    private static SettingHolder Holder => Game.GlobalObjects.SettingHolder;

    public static SceneObject Build<T>(string name, out T made) where T : UiSwitchSetting, new()
    {
        // The control has to exist first, because the rows bind its click methods and write their
        // labels and sprites into its fields.
        T control = made = new();
        return SettingRow.Build(name, out control.TitleLabel,
            SettingRow.Choice("On", place: 0, count: 2, control.ONClicked).Into(out control.ONLabel).Into(out control.ONSprite),
            SettingRow.Choice("Off", place: 1, count: 2, control.OFFClicked).Into(out control.OFFLabel).Into(out control.OFFSprite)).With(control);
    }

    /// <summary>Shows the stored choice and applies it once more.</summary>
    public void Init()
    {
        TitleLabel.Text = Title;
        ONLabel.Text = ConstString.SoundON;
        OFFLabel.Text = ConstString.SoundOFF;
        Restore(Holder.GetSettingValue(Setting));
    }

    public void ONClicked() => Choose(true);

    public void OFFClicked() => Choose(false);

    protected abstract void Apply(bool isOn);

    /// <summary>
    /// Only 1 means on. A stored 0 or 2 gives off, and Choose then writes 0 back.
    /// </summary>
    protected virtual void Restore(long stored) => Choose(stored == 1);

    private void Choose(bool isOn)
    {
        ButtonSpriteProcedure.ShowChoice(ONSprite, isOn);
        ButtonSpriteProcedure.ShowChoice(OFFSprite, !isOn);
        // Stored before Apply runs, so an Apply that reads the setting finds the new value.
        Holder.SetSettingValue(Setting, isOn ? 1 : 0);
        Apply(isOn);
    }
}
