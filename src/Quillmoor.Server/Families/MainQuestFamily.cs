namespace Quillmoor.Server.Families;

/// <summary>Which scenes of the current quest have been shown; starting and completing quests follows.</summary>
[Awaits("Quests")]
internal sealed class MainQuestFamily(Realm realm) : Family(realm)
{
    [Operation("/mainquest/getdialogstatus")]
    public MainQuestDialogStatusInfo GetDialogStatus(Player player) => new() { DialogStatus = player.Account.MainQuestInfo.DialogShown };

    [Operation("/mainquest/updatedialogstatus")]
    public MainQuestDialogStatusInfo UpdateDialogStatus(Player player, MainQuestDialogStatusInfo status)
    {
        player.Account.MainQuestInfo.DialogShown = status.DialogStatus;
        return status;
    }

    [Operation("/mainquest/cleardialogstatus")]
    public MainQuestDialogStatusInfo ClearDialogStatus(Player player)
    {
        Array.Clear(player.Account.MainQuestInfo.DialogShown);
        return GetDialogStatus(player);
    }
}
