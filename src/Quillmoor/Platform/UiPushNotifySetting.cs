namespace Quillmoor;

/// <summary>Whether the server may write to the player at night. It is told each time the settings open.</summary>
public sealed class UiPushNotifySetting : UiSwitchSetting
{
    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.PushNoti;

    protected override string Title => ConstString.UI_Midnight_PushNotificationBlock;

    protected override void Apply(bool isOn) => Game.Network.Account.SetMidnightPushNotification(isOn, null);

    /// <summary>A number that no switch has written is no choice, and nobody is told of one.</summary>
    protected override void Restore(long stored)
    {
        if (stored is 0 or 1) base.Restore(stored);
    }
}
