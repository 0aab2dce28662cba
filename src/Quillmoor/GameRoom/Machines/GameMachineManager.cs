/*
 * Keeps the machines in a list where a machine's position is its index, and links each one in use
 * with its hero. FirstAddGameMachine supplies the room, without which no machine can be created,
 * so it has to precede the loading of plays. The room's level decides how many machines there are
 * and what percentage is added to the medals. The requests change local state only in their
 * success callbacks, where UseGameMachine makes the link between hero and machine and EndPlay
 * undoes it.
 */
namespace Quillmoor;

/// <summary>The machines of the game room, and the heroes who play them.</summary>
public sealed class GameMachineManager
{
    /// <summary>By the numbers that the server gives them.</summary>
    private readonly List<GameMachine> gameMachinesInFloor = [];

    public GameRoom_01_Actor? Gameroom { get; private set; }

    public float BasicRewardMedalPlusPercentValue { get; private set; }

    /// <summary>
    /// What the level grants. The list can be longer if the server reports a play at a higher
    /// index.
    /// </summary>
    public int GameMachineCnt { get; private set; }

    public void LoadFromServer(AccountInfo info)
    {
        foreach (UsingGameMachineInfo play in info.GameMachineInfo.Values) UseGameMachine(play);
    }

    /// <summary>Sets up the machines of a game room that has been built.</summary>
    public void FirstAddGameMachine(GameRoom_01_Actor gameroom)
    {
        Gameroom = gameroom;
        AddGameMachine();
    }

    /// <summary>Catches up with the level of the room.</summary>
    public void AddGameMachine()
    {
        // Has to come first: it sets the count that the next line grows to.
        BasicRewardAndGameMachineCntSetting();
        GrowTo(GameMachineCnt);
    }

    public void BasicRewardAndGameMachineCntSetting()
    {
        // Without a room the rules are asked for level 0.
        int level = Gameroom?.LvData?.Level ?? 0;
        BasicRewardMedalPlusPercentValue = GameMachineRules.PlusPercent(level);
        GameMachineCnt = GameMachineRules.MachineCount(level);
    }

    /// <summary>
    /// The list is a copy that callers may change, but the machines in it are the shared ones.
    /// </summary>
    public List<GameMachine> GetGameMachinesInFloor() => [.. gameMachinesInFloor];

    public void UseGameMachine(UsingGameMachineInfo info)
    {
        // An index needs one machine more than its number: index 4 needs five.
        GrowTo(info.GameMachineIndex + 1);
        // If the hero cannot be found, the machine is left as it was.
        if (JobProcedure.FindWorkers([info.UsingHeroId]) is not [var hero]) return;
        GameMachine machine = gameMachinesInFloor[info.GameMachineIndex];
        machine.SetUser(hero, info.StartTime, info.FinishTime);
        // Hero and machine point at each other; whoever changes one side must change the other, as
        // EndPlay does.
        hero.SetUsingGameMachine(machine);
    }

    public void RequestForUsingGameMachine(int gameMachineIndex, long heroId, Action? successCallback) =>
        Game.Network.GameRoom.UseGameMachine(new() { GameMachineIndex = gameMachineIndex, UsingHeroId = heroId }, play =>
        {
            // The account is brought up to date before the link is made and the callback runs, so
            // a window refreshed there reads the new play count and condition.
            AccountProcedure.IncreaseGameMachinePlayCnt(gameMachineIndex);
            AccountProcedure.SetGameMachineUseTime(play.StartTime);
            AccountProcedure.SetGameMachineRecommendConditionCheck(gameMachineIndex, play.GameMachineRecommendConditionCheck);
            AccountProcedure.SetGameMachineRecentUseHeroId(gameMachineIndex, heroId);
            UseGameMachine(play);
            MenuItemNewIconControlProcedure.UpdateGameRoomGuest();
            successCallback?.Invoke();
        });

    /// <summary>The play still counts for the day.</summary>
    public void RequestForCancellationUsingGameMachine(int gameMachineIndex, Action? successCallback) =>
        Game.Network.GameRoom.CancelUsingGameMachine(new() { GameMachineIndex = gameMachineIndex }, () =>
        {
            EndPlay(gameMachinesInFloor[gameMachineIndex]);
            successCallback?.Invoke();
        });

    /// <param name="rewardMedal">Without the bonus for a recommended hero.</param>
    /// <param name="successCallback">Gets that bonus.</param>
    public void RequestForCompleteGameMachine(int gameMachineIndex, int gemCost, int rewardMedal, Action<int>? successCallback)
    {
        CompleteUsingGameMachineRequestInfo request = new() { GameMachineIndex = gameMachineIndex, GemCost = gemCost, RewardMedal = rewardMedal };
        Game.Network.GameRoom.CompleteUsingGameMachine(request, () =>
        {
            // Must be read before the flag is cleared below, or the bonus would always be 0.
            bool wasRecommended = AccountProcedure.GetGameMachineRecommendConditionCheck(gameMachineIndex);
            int bonus = wasRecommended ? Game.ArcadeGuestSpec.GetTargetArcadeGuestSpec(gameMachineIndex).BonusMedal : 0;
            AccountProcedure.Pay(CostType.Gem, gemCost);
            AccountProcedure.SetGameMachineRecommendConditionCheck(gameMachineIndex, check: false);
            // The server was sent the reward without the bonus, but the account gets both: 194 and
            // a bonus of 90 add 284 medals.
            AccountProcedure.IncreaseMedal(rewardMedal + bonus);
            EndPlay(gameMachinesInFloor[gameMachineIndex]);
            successCallback?.Invoke(bonus);
        });
    }

    private static void EndPlay(GameMachine machine)
    {
        // The hero is taken out before Clear empties the machine, because RemoveWork still needs
        // the ID. A free machine is left alone.
        if (machine.User is not { } hero) return;
        hero.ClearUsingGameMachine();
        machine.Clear();
        MenuItemNewIconControlProcedure.RemoveWork(hero.InstanceID);
    }

    /// <summary>
    /// Only ever adds. The count before adding becomes the new machine's index, so with two
    /// machines the next gets index 2, which keeps position and index equal.
    /// </summary>
    private void GrowTo(int count)
    {
        while (Gameroom is { } room && gameMachinesInFloor.Count < count) gameMachinesInFloor.Add(new(room, gameMachinesInFloor.Count));
    }
}
