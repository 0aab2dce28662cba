namespace Quillmoor;

/// <summary>One level of the world: a floor of the inn, a hunting floor below it, or a part of a dungeon.</summary>
public sealed partial class LevelData
{
    public long InstanceID;
    public LevelActorSpec Spec;

    /// <summary>The dungeon stage that this level is a part of.</summary>
    public StageData? Stage;

    /// <summary>A companion that moves and shows with this level.</summary>
    public LevelData? LinkedLevelData;
    public LevelActor? LvRendering;
    public LevelBaseUI? LevelUi;

    /// <summary>The chest at the end of a dungeon stage.</summary>
    public PropActor? RewardProp;
    public int Floor;
    public string Name = "";

    /// <summary>How far the floor has been reinforced, or the level of the stage.</summary>
    public int Level { get; set; }

    public LevelDataStatus Status { get; } = new();

    public bool IsInnLevel => Spec.LevelCategory == LevelActorGroupType.Inn;

    public bool IsHuntingDungeonLevel => Spec.LevelCategory == LevelActorGroupType.FloorDungeon;

    public bool IsLevelForCombat => Spec.LevelCategory is LevelActorGroupType.FloorDungeon or LevelActorGroupType.LargeDungeon;

    public bool IsScenarioDungeonLevel => ModuleOf is StageType.Scenario;

    public bool IsBattleDungeonLevel =>
        ModuleOf is StageType.Weekly or StageType.Guerrilla or StageType.Pvp or StageType.Advent or StageType.Infinite or StageType.Event;

    public bool IsPvpLevel => Spec.Type == LevelType.PvP;

    public bool IsDecoLevel => Spec.Type == LevelType.Decoration;

    public bool IsTrainingRoomLevel => Spec.Type == LevelType.TrainingRoom;

    /// <summary>Takes no guests that are sent anywhere.</summary>
    public bool IsRestrictedRandomAccess => Spec.Type == LevelType.InnOwnerRoom || LvRendering is { IsLevelLocked: true };

    public ScreenType ScreenType => IsScenarioDungeonLevel || IsBattleDungeonLevel ? ScreenType.ScenarioDungeon : ScreenType.Inn;

    private StageType? ModuleOf => Spec.Type == LevelType.ModuleDungeon ? Stage?.StageSpec.Type : null;

    public void RemoveAllAttachments() => RewardProp?.Owner.Destroy();

    public bool IsMyScreen(ScreenType screen) => screen switch
    {
        ScreenType.ScenarioDungeon => IsScenarioDungeonLevel || IsBattleDungeonLevel,
        ScreenType.Inn => IsInnLevel || IsHuntingDungeonLevel,
        _ => false,
    };
}
