namespace Quillmoor;

/// <summary>Whether the server may write to the player at night. It is told each time the settings open.</summary>
public sealed class UiPushNotifySetting : UiSwitchSetting
{
    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.PushNoti;

    protected override string Title => ConstString.UI_Midnight_PushNotificationBlock;

    protected override void Apply(bool isOn) => Game.Network.Account.SetMidnightPushNotification(isOn, null);
}
