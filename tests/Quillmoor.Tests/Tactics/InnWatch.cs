/*
 * Inspects the guests, doors and seats of each inn floor and collects lasting faults as readable
 * sentences. LookAround is meant to be called again and again while the game runs; each call looks
 * at the actors and then at the places of a floor. Both report through Suspect, which turns a
 * suspicion into a finding only after it has held in look after look for the tolerated time.
 * Alongside, it gathers which states, scripts and floors were seen, so that a caller can tell how
 * much the watch covered.
 */
namespace Quillmoor.Tests.TacticsTests;

/// <summary>Looks around the inn and notes what a guest should never be seen doing.</summary>
internal sealed class InnWatch
{
    /// <summary>Longer than any walk or wait of the scripts.</summary>
    private const float LongestActionInS = 45;

    /// <summary>For what is wrong only if it lasts: a door takes its time to close, a guest to get up.</summary>
    private const float GraceInS = 4;

    /// <summary>
    /// The last action and labor step seen for each actor, against which the next look tells
    /// progress from standstill.
    /// </summary>
    private readonly Dictionary<HeroActor, (TacticsActionProcessor? Action, ActionProcDoLabor.State? Step)> actions = [];
    /// <summary>
    /// Each maps a subject and its fault to the game time when it was first seen; one belongs to
    /// this look, the other to the look before.
    /// </summary>
    private Dictionary<(object, string), double> suspicions = [], earlier = [];

    public SortedSet<string> Findings { get; } = [];

    /// <summary>All that guests were seen doing.</summary>
    public HashSet<HeroActorStateType> States { get; } = [];

    public HashSet<string> Scripts { get; } = [];

    public HashSet<LevelData> VisitedFloors { get; } = [];

    public int MostGuests { get; private set; }

    public void LookAround()
    {
        (suspicions, earlier) = (earlier, suspicions);
        // After the swap this is the older of the two tables. Emptying it means that a fault
        // absent from a single look loses its start time and must last anew.
        suspicions.Clear();
        // The keys are copied with ToList before entries are removed from the dictionary that they
        // come from.
        foreach (HeroActor gone in actions.Keys.Where(actor => !actor.Exists()).ToList()) actions.Remove(gone);
        int guests = 0;
        foreach (LevelData floor in Game.PlayerData.LevelManager.FindLevels(LevelActorGroupType.Inn))
        {
            floor.ForEachActor(actor => LookAt(actor, floor));
            LookAtPlaces(floor);
            guests += floor.CurrentPeopleCount;
        }

        // Guests are summed over the floors of one look, so this is the fullest moment of the
        // whole inn, not a sum of each floor's peak.
        MostGuests = Math.Max(MostGuests, guests);
    }

    /// <summary>The doorways lie outside the floor plan.</summary>
    private static bool IsInDoorway(HeroActor actor) =>
        actor.Doors!.DoorManagers.Exists(door => Vector3.Distance(door.MainPositionObject!.Position, actor.Position)
            <= Vector3.Distance(door.MainPositionObject.Position, door.InitPositionObject!.Position));

    private void LookAt(HeroActor actor, LevelData floor)
    {
        string Who() => $"{actor.Owner.Name} ({actor.Tactics.TacticsName}:{actor.Tactics.Index}, {actor.actorState.type})"
            + $" in {floor.Spec.UniqueName} at {actor.Owner.LocalPosition:0.00}";
        // Comes before the early return, or actors that are gone but still listed would go
        // unnoticed.
        Suspect(!actor.Exists() || actor.ContainingLevel != floor, actor, "is listed where it is not", Who);
        if (!actor.Exists()) return;

        HeroActorState state = actor.actorState;

        // A worker carries box after box in one action, so its steps count.
        TacticsActionProcessor? action = actor.Tactics.ActiveAction;
        ActionProcDoLabor.State? step = (action?.CurrentAction as ActionProcDoLabor)?.CurrentState;
        // A changed action or step skips the suspicion for this look, which restarts the 45
        // seconds. Having no action at all is not new, so an actor without one can be found stuck
        // too.
        bool hasNewAction = action is not null && (action, step) != actions.GetValueOrDefault(actor);
        if (hasNewAction) actions[actor] = (action, step);
        bool mayStay = actor.Status.IsSleeping || actor.Tactics.TacticsName is "JustStay" or "";
        Suspect(!hasNewAction && !mayStay, actor, "is stuck", Who, LongestActionInS);

        if (state.IsSat || state.IsDrinking)
        {
            LevelFeatureBasicTwoState? seats = actor.Seats;
            // The seat index is checked before it is used to fetch the place, and the actor must
            // be within .05 of it. Without a seat feature the actor sits on air.
            bool isOnSeat = seats is not null && seats.Has(actor.SeatIndex)
                && Vector3.Distance(actor.Position, seats.EventMains[actor.SeatIndex]!.Position) < .05f;
            Suspect(!isOnSeat, actor, "sits on air", Who);
            Suspect(isOnSeat && seats!.EventStates[actor.SeatIndex] != actor, actor, "sits on a seat that is not its own", Who);
        }

        // NPCs are checked up to here, but are neither counted among the things seen nor tested
        // against walls.
        if (actor.HeroData.FoeType == ActorFoeType.NPC) return;
        States.Add(state.type);
        Scripts.Add(actor.Tactics.TacticsName);
        VisitedFloors.Add(floor);
        // Only who stands, idles or moves must be on the floor plan; other poses are let off.
        if (!state.IsStanding && !state.IsIdle && !actor.moveControl.isMoving) return;
        bool isOnFloor = actor.Scenery!.BoxConnector.PropMatrix!.IsValidPosition(actor.Position) || IsInDoorway(actor);
        Suspect(!isOnFloor, actor, "is in a wall", Who, .5f);
    }

    private void LookAtPlaces(LevelData floor)
    {
        string Where() => floor.Spec.UniqueName;
        // A reserved hero without an actor, or whose action is anything but moving to a level,
        // makes the pattern fail and so is suspected.
        foreach (HeroData hero in floor.ReservedHeroes)
            Suspect(hero.Actor?.Tactics.ActiveAction?.CurrentAction is not ActionProcMoveToLevel, hero, "waits for a guest who is not coming", Where);

        foreach (LevelActorAutoDoorManager door in floor.LvRendering!.GetFeature<LevelFeatureDoor>(LevelFeatureType.Door)?.DoorManagers ?? [])
        {
            // An open door is excused only while one of its users is on this floor and moving. A
            // door without an animation is not suspected.
            bool isPassed = door.UsingDoorActors.Any(user => user.Exists() && user.ContainingLevel == floor && user.moveControl.isMoving);
            Suspect(!isPassed && door.DoorAnimation is { State: not LevelActorAnimation.OpenState.Ready }, door, "has a door left open", Where);
        }

        foreach ((int seat, Actor? holder) in floor.LvRendering.GetFeature<LevelFeatureSit>(LevelFeatureType.Sit)?.EventStates.Index() ?? [])
        {
            if (holder is not HeroActor guest) continue;
            // The holder must name this very seat as its own and be sitting, drinking, walking to
            // the chair or playing a game.
            bool isUsed = guest.Exists() && guest.ContainingLevel == floor && guest.SeatIndex == seat
                && (guest.actorState.type is HeroActorStateType.Sit or HeroActorStateType.Drinking or HeroActorStateType.Rank1SitLoop
                    || guest.Tactics.ActiveAction?.CurrentAction is ActionProcInnMoveToChair or ActionProcPlayGame);
            Suspect(!isUsed, guest, "keeps a seat for nobody", Where);
        }
    }

    private void Suspect(bool isWrong, object subject, string fault, Func<string> describe, float toleratedInS = GraceInS)
    {
        if (!isWrong) return;
        // Carries the first sighting over from the look before. A fault seen at 100 s with 4 s of
        // grace is passed over at 102 and noted at 104; only then is the description built.
        double since = suspicions[(subject, fault)] = earlier.GetValueOrDefault((subject, fault), GameTime.Now);
        if (GameTime.Now - since < toleratedInS) return;
        Findings.Add($"{describe()} {fault}");
    }
}
