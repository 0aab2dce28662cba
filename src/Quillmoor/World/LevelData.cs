namespace Quillmoor;

/// <summary>One level of the world: a floor of the inn, a hunting floor below it, or a part of a dungeon.</summary>
public sealed class LevelData
{
    public long InstanceID;
    public LevelActorSpec Spec;
    public LevelActor? LvRendering;
    public LevelBaseUI? LevelUi;
    public int Floor;
    public int Level;

    public LevelDataStatus Status { get; } = new();

    public bool IsInnLevel => Spec.LevelCategory == LevelActorGroupType.Inn;

    public bool IsHuntingDungeonLevel => Spec.LevelCategory == LevelActorGroupType.FloorDungeon;

    public bool IsScenarioDungeonLevel => false;

    public bool IsBattleDungeonLevel => false;

    public bool IsMyScreen(ScreenType screen) => screen switch
    {
        ScreenType.Inn => IsInnLevel || IsHuntingDungeonLevel,
        ScreenType.ScenarioDungeon => IsScenarioDungeonLevel || IsBattleDungeonLevel,
        _ => false,
    };

    public void SetIsMainCamVisible(bool visible) => Status.SetIsMainCamVisible(visible);

    /// <summary>Hides what floats over the level and leaves its picture.</summary>
    public void TurnOffLevelUIOnly() => LevelUi?.SetEnabled(false);

    public void OnFirstAppeared(ScreenType screen) { }
}
