namespace Quillmoor;

// Levels come, move and go.
public sealed partial class LevelDataManager
{
    /// <summary>Builds a level at a floor; those that stand in its way make room, upwards above ground and downwards below.</summary>
    /// <param name="meshEnable">False keeps the room unseen until its presentation.</param>
    public IEnumerator<Wait> AddLevelDataAt(LevelData level, int atFloor, bool meshEnable)
    {
        yield return Wait.For(Game.LevelActorManager.AddLevelActor(level, atFloor, meshEnable));
        if (IsStanding(level)) AddLevelDataAtWithoutActorCreation(level, atFloor);
    }

    /// <summary>Stacks a part of a dungeon on those of its kind.</summary>
    public IEnumerator<Wait> AddLevelDataAtTop(LevelData level) => AddLevelDataWithActorCreation(level, LevelCount(level) + 1);

    /// <summary>Takes a floor; who had it loses it.</summary>
    public IEnumerator<Wait> AddLevelDataExplicitlyAt(LevelData level, int atFloor)
    {
        ThrowIfRefused(level);
        if (FloorsOf(level) is { } floors && floors.TryGetValue(atFloor, out long former)) GroupOf(level)?.Remove(former);
        return AddLevelDataWithActorCreation(level, atFloor);
    }

    public IEnumerator<Wait> AddLevelDataWithActorCreation(LevelData level, int atFloor)
    {
        yield return Wait.For(Game.LevelActorManager.AddLevelActor(level, atFloor, true));
        if (IsStanding(level)) AddLevelDataWithoutActorCreation(level);
    }

    /// <summary>For a level that has its scenery and knows its floor.</summary>
    public void AddLevelDataAtWithoutActorCreation(LevelData level, int atFloor)
    {
        ThrowIfRefused(level);
        RecursiveMoveFloors(level, atFloor, atFloor > GetBaseFloor(level));
        AddLevelDataWithoutActorCreation(level);
    }

    public void AddLevelDataWithoutActorCreation(LevelData level)
    {
        ThrowIfRefused(level);
        GroupOf(level)?.Add(level.InstanceID);
        FloorsOf(level)?[level.Floor] = level.InstanceID;
        AllLevelData.Add(level.InstanceID);
        LevelIdMap.Add(level.InstanceID, level);
        switch (level.Spec.Type)
        {
            case LevelType.Lobby: LobbyLevel = level; break;
            case LevelType.DungeonGate: DungeonGateLevel = level; break;
            case LevelType.Blacksmith: BlackSmith = level; break;
            case LevelType.Bedroom: Bedrooms.Add(level); break;
        }
    }

    /// <summary>Moves the run of taken floors that begins at a floor by one, up to the first free one.</summary>
    public void RecursiveMoveFloors(LevelData level, int floor, bool pushUp)
    {
        if (FloorsOf(level) is not { } floors || !floors.TryGetValue(floor, out long id)) return;
        int next = pushUp ? floor + 1 : floor - 1;
        RecursiveMoveFloors(level, next, pushUp);
        MoveLevelTo(FindById(id), next);
    }

    public void MoveLevelTo(LevelData level, int floor)
    {
        if (FloorsOf(level) is { } floors)
        {
            floors.Remove(level.Floor);
            floors[floor] = level.InstanceID;
        }

        Move(level);
        if (level.LinkedLevelData is { } linked) Move(linked);

        void Move(LevelData one)
        {
            one.Floor = floor;
            Game.LevelActorManager.MoveLevelActor(one, floor);
        }
    }

    /// <summary>Closes the gap that a level leaves above ground.</summary>
    public void MoveOneFloorDownAllLevelAboveOf(LevelData level) => CloseGap(level, 1);

    /// <summary>Closes the gap that a level leaves below ground.</summary>
    public void MoveOneFloorUpAllLevelUnder(LevelData level) => CloseGap(level, -1);

    /// <summary>What floats over its guests goes with it.</summary>
    public void RemoveLevelData(LevelData? level)
    {
        if (level is null) return;
        level.RemoveAllAttachments();
        RemoveLevelDataWithoutActorDeletion(level);
        HeadEventManager.Instance.RemoveLevel(level);
        UiProcedure.DetachLevelBaseUI(level);
        RemoveScenery(level);
    }

    public void RemoveLevelDataWithoutActorDeletion(LevelData level)
    {
        GroupOf(level)?.Remove(level.InstanceID);
        AllLevelData.Remove(level.InstanceID);
        LevelIdMap.Remove(level.InstanceID);
        if (FloorsOf(level) is { } floors && floors.TryGetValue(level.Floor, out long id) && id == level.InstanceID) floors.Remove(level.Floor);
    }

    /// <summary>Puts the one who runs a room in his place.</summary>
    public IEnumerator<Wait> InitNPCs(LevelData level)
    {
        if (level.Spec.NpcActorName.Length == 0 || !level.LvRendering.Exists()) yield break;
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        HeroData npc = heroes.CreateHeroDataWithActor(level.Spec.NpcActorName, ClientConstants.GenerateTempID(), level: 1,
            explorationPoint: 0, blacksmithPoint: 0, cookPoint: 0, alchemyPoint: 0, buildPoint: 0);
        yield return Wait.For(heroes.WaitForActorCreationgDone(npc));
        if (npc.Actor is not { } body || level.LvRendering is not { } scenery) yield break;

        if (scenery.BoxConnector.NpcPositions is [var place, ..]) level.AddActor(body, ActorFoeType.NPC, place);
        else level.AddActor(body, ActorFoeType.NPC);
        npc.StartTactics();
        body.ChangeState(HeroActorStateType.Stand);
    }

    /// <summary>The foot of the house.</summary>
    public IEnumerator<Wait> AddInnDecoration(int floor)
    {
        LevelData decoration = new()
        {
            InstanceID = ClientConstants.GenerateTempID(),
            Spec = Game.LevelSpec.FindByName(SharedConstants.LevelName_InnBottom),
        };
        return AddLevelDataAt(decoration, floor, true);
    }

    /// <summary>Why a level can't join those that stand and those that are still being built; null when it can.</summary>
    public string? RefusalOf(LevelData level, IEnumerable<LevelData>? alsoComing = null)
    {
        List<LevelData> others = [.. LevelIdMap.Values, .. alsoComing ?? []];
        if (others.Exists(other => other.InstanceID == level.InstanceID)) return "Duplicated Level InstanceID : " + level.InstanceID;
        if (!others.Exists(other => other.Spec.Type == level.Spec.Type)) return null;
        return level.Spec.Type switch
        {
            LevelType.Lobby => "too many lobby level",
            LevelType.DungeonGate => "too many dungeon gate level",
            _ => null,
        };
    }

    private static void RemoveScenery(LevelData level)
    {
        if (level.ScreenType == ScreenType.ScenarioDungeon) Game.LevelActorManager.RemoveDungeonLevelActor(level.LvRendering);
        else Game.LevelActorManager.RemoveInnLevelActor(level.LvRendering);
        level.LvRendering = null;
    }

    /// <summary>Whether its scenery has come about. That of a refused level goes again, or it would stand in another's place.</summary>
    private bool IsStanding(LevelData level)
    {
        if (RefusalOf(level) is not null) RemoveScenery(level);
        ThrowIfRefused(level);
        return level.LvRendering.Exists();
    }

    private void ThrowIfRefused(LevelData level)
    {
        if (RefusalOf(level) is { } reason) throw new InvalidOperationException(reason);
    }

    private void CloseGap(LevelData level, int direction)
    {
        if (FloorsOf(level) is not { } floors) return;
        for (int floor = level.Floor; floors.TryGetValue(floor + direction, out long next); floor += direction) MoveLevelTo(FindById(next), floor);
    }
}
