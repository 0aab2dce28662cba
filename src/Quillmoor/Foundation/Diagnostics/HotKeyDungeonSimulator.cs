/*
 * Plays short stage runs one after another, tied together by the static running flag. The loop
 * waits until the flag is down, then EnterDungeon picks the heroes, makes a party, raises the flag
 * and asks the network to enter. The permit starts CreateAndRemoveDungeon, which opens the stage
 * and gives it up. The flag falls when the stage reports its end, or when the request fails for
 * good.
 */
namespace Quillmoor;

/// <summary>For developers: enters the first stage and gives it up, again and again, to see what a run leaves behind.</summary>
public static class HotKeyDungeonSimulator
{
    private const int PartySize = 2;

    /// <summary>From the request to enter until the stage is gone.</summary>
    private static bool running;

    private static ScenarioDungeonController Controller => Game.ScenarioDungeonController;

    /// <summary>Ends when the last run has begun.</summary>
    public static IEnumerator<Wait> RunScenario1stage1(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // The wait stands before the entry, so a run that an earlier click began is also
            // waited for.
            yield return Wait.Until(() => !running);
            if (!EnterDungeon()) yield break;
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Testing {i}"));
        }

        Log.Info(string.Create(CultureInfo.InvariantCulture, $"Done {count}"));
    }

    public static void OnDungeonDestroyed() => running = false;

    /// <summary>False when there is nobody to send.</summary>
    private static bool EnterDungeon()
    {
        List<HeroData> heroes = [.. MemoryTestFloor.TestHeroes().Where(HeroProcedure.CanRecruit).Take(PartySize)];
        if (heroes.Count < PartySize)
        {
            Log.Error("The simulated run needs two idle heroes.");
            return false;
        }

        PartyDataManager parties = Game.PlayerData.PartyManager;
        Party? formation = Game.PlayerData.FormationDataManager.Parties.FirstOrDefault();
        // The party has the ID 0 until the permit brings the real one. Without any formation, the
        // formation ID is 0 too.
        PartyData party = parties.CreateParty(instanceID: 0, PartyType.ScenarioDungeon, heroes, Game.ScenarioDungeonStageSpec.AllSpecs[0],
            dungeonTrackIndex: 0, formation?.InstanceID ?? 0, itemBaseSpec: null, isInfiniteParty: false)!;
        ScenarioDungeonEnterInfo request = new()
        {
            PartyMembers = party.HeroInstanceIdList,
            TargetStageSpec = party.TargetStageSpec.UniqueName,
        };
        // Raised before the request goes out, so that an answer that comes at once can't lower the
        // flag too early.
        running = true;
        Game.Network.ScenarioDungeon.Enter(request, permit => Game.Run(CreateAndRemoveDungeon(party, permit)), failure =>
        {
            FailoverActions action = Game.NetworkEnvironment.DefaultFailOver(failure);
            // On a retry the party and the flag stay as they are. Otherwise both are undone, and
            // the loop can go on with its next run.
            if (action == FailoverActions.Retry) return action;
            parties.DiscardParty(party);
            running = false;
            return action;
        });
        return true;
    }

    private static IEnumerator<Wait> CreateAndRemoveDungeon(PartyData party, ScenarioDungeonEnterPermitInfo permit)
    {
        party.SetInstanceID(permit.PartyID);
        AccountProcedure.Pay(CostType.Stamina, permit.UsedAP);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.ScenarioDungeonPlayCount, 1);
        Controller.SetDungeonDestoyedCallback(OnDungeonDestroyed);
        UIWinPopUpDungeonScenarioPartyControl.DungeonEnter(party, isInvokedFromTutorial: false);
        // PlayingUI is used without a null check below, so the stage has to be playing first.
        yield return Wait.Until(() => Controller.UIController.IsPlaying);
        Controller.UIController.PlayingUI!.ClickedGiveUp();
    }
}
