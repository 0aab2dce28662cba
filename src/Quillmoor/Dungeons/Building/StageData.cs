/*
 * Builds the levels of one stage, dresses their scenery and takes them down again. StageSpec has
 * to be set before Initialize, which builds the main level and then, if its row asks for
 * mirroring, the door level. RemoveLevels clears both, and a spawn still under way takes the
 * missing LevelData as its sign to clean up.
 */
namespace Quillmoor;

/// <summary>A stage that has been built: its level, and the enemies that are put into it.</summary>
public sealed partial class StageData
{
    private const int TutorialProgressPerLevel = 5;
    private const string AuraPlace = "BG_Aura_1";

    public long InstanceID;
    public StageSpec StageSpec;

    /// <summary>Null once the stage is torn down.</summary>
    public LevelData? LevelData;

    /// <summary>A second level above the first, where the level's row asks for mirroring.</summary>
    public LevelData? DoorLevelData;

    public IEnumerator<Wait> Initialize()
    {
        // Assigned before Build runs, because Build compares against this field to know the main
        // level from the door level.
        LevelData = NewLevel("Stage");
        LevelData.Level = StageSpec.StageLevel;
        yield return Wait.For(Build(LevelData));
        if (!LevelData.Spec.NeedMirroring) yield break;
        DoorLevelData = NewLevel("Door");
        yield return Wait.For(Build(DoorLevelData));
    }

    public void RemoveLevels()
    {
        Game.PlayerData.LevelManager.RemoveLevelData(LevelData);
        Game.PlayerData.LevelManager.RemoveLevelData(DoorLevelData);
        LevelData = null;
        DoorLevelData = null;
    }

    /// <summary>
    /// Does nothing unless the stage is a scenario stage at or above the first honor index, its
    /// scenery exists and its row names an effect.
    /// </summary>
    public void TrySetHonorDungeonEnvironmentEffect(LevelData lvData)
    {
        bool isHonorWorld = StageSpec is ScenarioDungeonStageSpec { StageIndex: >= ScenarioDungeonStageSpecManager.FirstHonorWorldIndex };
        if (!isHonorWorld || lvData.LvRendering is not { } scenery || SpecItemStringNullChecker.isNone(lvData.Spec.EnvironmentEffectName)) return;
        if (scenery.EffectManager.GetEffect(lvData.Spec.EnvironmentEffectName) is not { } effect) return;
        // The effect is moved before it gets its parent, and Keep.World then holds it there.
        // Without such a child in the scenery it stays where it was.
        if (scenery.Owner.Child(AuraPlace) is { } place) effect.Position = place.Position;
        effect.SetParent(scenery.Owner, Keep.World);
    }

    /// <summary>
    /// Goes down through all descendants, since setting the layer of the root leaves its children
    /// as they were.
    /// </summary>
    private static void PutOnLayer(SceneObject root, string layer)
    {
        root.Layer = Layers.Number(layer);
        foreach (SceneObject child in root.Children) PutOnLayer(child, layer);
    }

    private LevelData NewLevel(string role) => new()
    {
        InstanceID = ClientConstants.GenerateTempID(),
        Name = $"{StageSpecNameProcedure.FindUiName(StageSpec)} {role}",
        Spec = Game.LevelSpec.FindByName(StageSpec.LevelActorName),
        Stage = this,
    };

    private IEnumerator<Wait> Build(LevelData level)
    {
        yield return Wait.For(Game.PlayerData.LevelManager.AddLevelDataAtTop(level));
        if (level == LevelData) TrySetHonorDungeonEnvironmentEffect(level);
        // Counted once per level, so a mirrored stage adds 10 in all.
        if (Game.TutorialManager.IsPlayingTutorial) MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(TutorialProgressPerLevel);
        // Comes after the environment effect, which by now hangs under the scenery and so gets the
        // layer too.
        if (level.LvRendering is { } scenery) PutOnLayer(scenery.Owner, "DungeonLevel");
    }
}
