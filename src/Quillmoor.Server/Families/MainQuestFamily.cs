namespace Quillmoor.Server.Families;

/// <summary>Which scenes of the current quest have been shown; starting and completing quests follows.</summary>
[Awaits("Quests")]
internal sealed class MainQuestFamily(Realm realm) : Family(realm)
{
    private const int DialogsAQuest = 5;

    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        account.MainQuestInfo ??= new() { CurrentQuestIndex = 1, ClearedQuests = [] };
        if (account.MainQuestInfo.DialogShown?.Length != DialogsAQuest) account.MainQuestInfo.DialogShown = new bool[DialogsAQuest];
        account.EventQuestInfo ??= new() { ClearedQuests = [], DialogShown = new bool[DialogsAQuest] };
        account.AdventQuestInfo ??= new() { ClearedQuests = [], CurrentQuest = new() };
        account.PubRequestInfo ??= new()
        {
            NextFreeCommissionTime = Clock.Now,
            CurrentCommissionList = [],
            PurchasedCommissionList = [],
            CompletedCommissionList = [],
            CanceledCommissionList = [],
            ClearedUniqueRequests = [],
        };
    }

    public override void Count(Player player, Deed deed)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        if (state.CurrentInstanceID == 0) return;
        MainQuestSpec? quest = Tables.MainQuests.FindQuestByIndex(state.CurrentQuestIndex);
        state.CurrentProgress = RequestRules.Advance(quest, state.CurrentProgress, deed, HoldingsOf(player));
    }

    [Operation("/mainquest/getdialogstatus")]
    public MainQuestDialogStatusInfo GetDialogStatus(Player player) => new() { DialogStatus = player.Account.MainQuestInfo.DialogShown };

    [Operation("/mainquest/updatedialogstatus")]
    public MainQuestDialogStatusInfo UpdateDialogStatus(Player player, MainQuestDialogStatusInfo status)
    {
        Require.That(status.DialogStatus?.Length == DialogsAQuest);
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
