namespace Quillmoor;

/// <summary>Builds the account's levels when the game starts: all side by side, each with its sign as soon as it stands.</summary>
public sealed class LevelInitializer
{
    /// <summary>Levels whose sign is still to come, and whether they stand.</summary>
    private readonly OrderedDictionary<LevelData, bool> buildDoneLevels = [];

    private static LevelDataManager Levels => Game.PlayerData.LevelManager;

    /// <summary>A record that can't be built is logged and left out: one bad floor must not close the whole inn.</summary>
    public IEnumerator<Wait> BuildLevelInstance(LevelInfo info, bool hasFloor)
    {
        if (Game.LevelSpec.FindIfAny(info.SpecName) is not { } spec)
        {
            LoggerQM.Error($"Level {info.InstanceID} is left out: there is no level '{info.SpecName}'.");
            yield break;
        }

        LevelData level = new()
        {
            InstanceID = info.InstanceID,
            Spec = spec,
            Name = info.SpecName,
            Level = info.Level,
        };
        level.Status.RawFlag = info.RawStatusFlag;
        string? refusal = Levels.RefusalOf(level, alsoComing: buildDoneLevels.Keys);
        buildDoneLevels.Add(level, refusal is not null);
        if (refusal is not null)
        {
            LoggerQM.Error($"Level {info.InstanceID} is left out: {refusal}");
            yield break;
        }

        try
        {
            yield return Wait.For(hasFloor ? Levels.AddLevelDataExplicitlyAt(level, info.floor) : Levels.AddLevelDataAtTop(level));
            yield return Wait.For(Levels.InitNPCs(level));
        }
        finally
        {
            buildDoneLevels[level] = true;
        }
    }

    public IEnumerator<Wait> InitLevelBottomDeco(GameInitializer initializer)
    {
        if (Templates.Create("LevelDeco/Surroundings", Game.LevelActorManager.InnLvBase) is { } around)
            around.LocalPosition = new(0, ClientConstants.InnLevelHeight / 2, 0);
        yield return Wait.For(Levels.AddInnDecoration(Levels.GetBaseFloorForInnLevel()));
        MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(2);
    }

    /// <summary>Levels of one kind may get their signs in any order.</summary>
    public IEnumerator<Wait> WaitForLevelBuildAndAttachUI(LevelInfo info)
    {
        if (Game.LevelSpec.FindIfAny(info.SpecName) is not { } spec) yield break;
        LevelData? built = null;
        yield return Wait.Until(() => (built = FirstDone(spec)) is not null);
        buildDoneLevels.Remove(built!);
        if (Levels.LevelIdMap.GetValueOrDefault(built!.InstanceID) == built) UiProcedure.AttachLevelBaseUI(built);
    }

    private LevelData? FirstDone(LevelActorSpec spec)
    {
        foreach ((LevelData level, bool isDone) in buildDoneLevels)
            if (isDone && level.Spec == spec) return level;
        return null;
    }
}
