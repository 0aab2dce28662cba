/*
 * Plans the errands of a day once and then runs one of them per call. Plan fills the queue with
 * fights beside a visitor, if there is one, and then with the errands from Deeds that suit the
 * listed daily missions. TryAct takes entries out until one is worth running. Once the queue is
 * empty it returns false until the day number changes.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec;

namespace Quillmoor.Tests.Road;

/// <summary>
/// Does once a day what the daily missions ask for, as far as quests and the work of the night don't do it anyway, and fights beside a visitor.
/// </summary>
internal sealed class DoMissions : IHabit
{
    private const int FightsForVisitor = 3;

    /// <summary>
    /// Holds functions, so that each entry in the queue gets an errand of its own. Plan passes over
    /// mission types that are missing here.
    /// </summary>
    private static readonly Dictionary<MissionTypes, (MainQuestLockContentType Lock, Func<IErrand> Errand)> Deeds = new()
    {
        [MissionTypes.DailyDungeonPlayCount] = (MainQuestLockContentType.DailyDungeon, () => new FightInLimitedDungeon("DungeonMenu/Daily")),
        [MissionTypes.PvpPlayCount] = (MainQuestLockContentType.PvP, () => new FightInArena()),
        [MissionTypes.HeroReinforcingPlayCount] =
            (MainQuestLockContentType.TrainingRoom_Reinforce, () => new GrowHero<WinPopUpHeroReinforceResult>("Reinforce")),
        [MissionTypes.EquipmentReinforcingPlayCount] = (MainQuestLockContentType.Blacksmith, () => new ReinforceGear()),
    };

    private static readonly Dictionary<CollaborationType, string> Visitors = new()
    {
        [CollaborationType.Gorvath] = nameof(GorvathCollaboButton),
        [CollaborationType.Lindelle] = nameof(LindelleCollaboButton),
        [CollaborationType.Summer] = nameof(SummerEventDungeonButton),
    };

    /// <summary>Fights beside a visitor are for no mission.</summary>
    private readonly Queue<(QuestSpec? Mission, IErrand Errand)> today = new();

    /// <summary>There is enough to do on the first.</summary>
    private int plannedDay = 1;

    private static MissionManager Missions => Game.PlayerData.MissionManager;

    public bool TryAct(Innkeeper player)
    {
        if (plannedDay != player.DayNumber) Plan(player.DayNumber);
        while (today.TryDequeue(out (QuestSpec? Mission, IErrand Errand) next))
        {
            // A mission that can be claimed needs no more work, whoever did it, so its remaining
            // entries are dropped. Fights without a mission are not checked.
            if (next.Mission is { } mission && Missions.CanClaim(mission)) continue;
            next.Errand.TryRun(player);
            return true;
        }

        return false;
    }

    private void Plan(int day)
    {
        plannedDay = day;
        today.Clear();
        if (Visitors.TryGetValue(CommonCalculator.GetCollaborationStatus(Game.EventInfo, TimeManager.Now), out string? button))
            for (int i = 0; i < FightsForVisitor; i++) today.Enqueue((null, new FightInLimitedDungeon(button)));
        foreach (QuestSpec mission in Missions.GetListedSpecs(Types.DailyMission))
        {
            // Locks are looked at only while planning, so what opens later in the day is not taken
            // up before the next plan.
            if (!Deeds.TryGetValue(mission.MissionType, out var deed) || ContentUnlockConditionChecker.IsContentLocked(deed.Lock, notify: false))
                continue;
            // One entry for each time the mission asks for. A ClearValue of 3 queues three
            // errands, and if the mission can be claimed after two, TryAct drops the third.
            for (int i = 0; i < mission.ClearValue; i++) today.Enqueue((mission, deed.Errand()));
        }
    }
}
