namespace Quillmoor.Server.Families;

/// <summary>
/// The four tutorials of the first evening. The account names the one that runs, so a restart begins it anew; the last one to be finished may be
/// reported again, and gets the same answer.
/// </summary>
internal sealed class TutorialFamily(Realm realm) : Family(realm)
{
    private const int FirstWeapon = 111010, Potion = 410001, Potions = 3;

    /// <summary>Its upgrades: the first hero wears such a knife already, and must be glad of this one.</summary>
    private const int Sharpness = 5;

    [Operation("/tutorial/finish")]
    public IntroTutorialResultInfo FinishIntro(Player player, FinishTutorialRequestInfo request) =>
        new() { NewTutorialName = Finish(player, TutorialNames.IntroTutorial, request.TutorialName) };

    /// <summary>It ends with a name for the innkeeper.</summary>
    [Operation("/tutorial/finishportaltuto")]
    public PortalTutorialResultInfo FinishPortal(Player player, FinishPortalTutorialRequestInfo request)
    {
        Require.That(player.Account.name.Length > 0, ServerFailureType.InvalidOperation);
        return new() { NewTutorialName = Finish(player, TutorialNames.PortalTutorial, request.TutorialName) };
    }

    [Operation("/tutorial/finishscenariodungeontuto")]
    public ScenarioDungeonTutorialResultInfo FinishScenarioDungeon(Player player, FinishScenarioDungeonTutorialRequestInfo request) =>
        new() { NewTutorialName = Finish(player, TutorialNames.ScenarioDungeonTutorial, request.TutorialName) };

    [Operation("/tutorial/finishpubtuto")]
    public PubTutorialResultInfo FinishPub(Player player, FinishPubTutorialRequestInfo request)
    {
        Finish(player, TutorialNames.PubTutorial, request.TutorialName);
        PubTutorialResultInfo reward = player.Record<PubTutorialResultInfo>("tutorial-reward");
        reward.RewardItemList ??= Rewards.Grant(player, new() { Items = FirstReward() }).Items;
        return new() { RewardItemList = reward.RewardItemList };
    }

    private List<ItemInfo> FirstReward()
    {
        List<ItemInfo> items = [.. Rewards.Make(FirstWeapon, 1), .. Rewards.Make(Potion, Potions)];
        items[0].ReinforceLevel = Sharpness;
        return items;
    }

    /// <returns>The name of the next one; empty after the last.</returns>
    private static string Finish(Player player, string tutorial, string? reported)
    {
        AccountInfo account = player.Account;
        string next = TutorialNames.FirstEvening.ElementAtOrDefault(Array.IndexOf(TutorialNames.FirstEvening, tutorial) + 1) ?? "";
        bool isRepeated = account.CurrentTutorialName == next && account.ClearedTutorialNames.Contains(tutorial);
        Require.That(reported == tutorial && (isRepeated || account.CurrentTutorialName == tutorial), ServerFailureType.InvalidOperation);
        if (!isRepeated) account.ClearedTutorialNames.Add(tutorial);
        return account.CurrentTutorialName = next;
    }
}
