namespace Quillmoor;

// The places that a body holds in its level and in the next one.
public sealed partial class HeroActor
{
    private const string BasementRecallTactics = "PartyCalleeForBasement";

    public LevelData? ReservedLevelToMoveIn;

    /// <summary>The door that the tactics have chosen.</summary>
    public int targetDoorIndex;

    /// <summary>The door through which a monster has come into the inn.</summary>
    public int DoorIndex;
    public int SeatIndex = ClientConstants.InvalidEventIndex;

    /// <summary>The body's place in a queue.</summary>
    public SceneObject? Line;

    /// <summary>The body's place in its party.</summary>
    public int FormationIndex;

    public void InitializeForLevel() => soundControl.InitializeForLevel();

    public void FinalizeForLevel()
    {
        ClearEventStates();
        FreeLine();
        soundControl.finalizeForLevel();
    }

    /// <summary>Gives up the seat.</summary>
    public void ClearEventStates()
    {
        if (SeatIndex != ClientConstants.InvalidEventIndex) ContainingLevel?.ClearEventState(this);
    }

    /// <summary>A hero holds one reservation at most, or floors would fill up with guests who never come.</summary>
    public void ReserveLevelToMoveIn(LevelData level)
    {
        ReservedLevelToMoveIn?.RemoveHeroFromReservation(HeroData);
        level.RemoveHeroFromReservation(HeroData);
        ReservedLevelToMoveIn = level;
        level.ReserveToBeAdded(HeroData);
    }

    /// <summary>False when the queue is full.</summary>
    public bool ReserveLine()
    {
        Line = ContainingLevel?.LvRendering?.ReserverLine();
        return Line is not null;
    }

    public void FreeLine()
    {
        if (Line is not null) ContainingLevel?.LvRendering?.FreeLine(Line);
        Line = null;
    }

    public void RecallForDungeon() => Status.SetMustGoDungeon(true);

    public void RecallForBasement()
    {
        RecallForDungeon();
        if (!Tactics.isTheSameTactics(BasementRecallTactics))
            Tactics.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, BasementRecallTactics);
    }

    public void DungeonReached() => Status.SetMustGoDungeon(false);
}
