namespace Orvane.Base.Common.Spec;

/// <summary>
/// The campaign and the order in which it opens. Main quests set a limit, the furthest easy stage; the harder ones follow from clears alone.
/// </summary>
public sealed class ScenarioDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(
        StageType.Scenario,
        new SpecLoader<ScenarioDungeonStageSpec>(tables, SharedConstants.SpecName_StageSpec_Scenario).GetAllSpecList())
{
    public const int FirstIndex = 1, LastNormalWorldIndex = 180, FirstHonorWorldIndex = 10001;

    /// <summary>The easy stages of the normal world, in the order in which the story opens them.</summary>
    public List<ScenarioDungeonStageSpec> EasyRoad =>
        field ??= [.. GetAllSpecs.Where(row => row.Difficulty == DifficultyType.Easy && !IsOfHonorWorld(row)).OrderBy(row => row.StageIndex)];

    public ScenarioDungeonStageSpec this[string uniqueName] => (ScenarioDungeonStageSpec)FindByName(uniqueName);

    public IEnumerable<ScenarioDungeonStageSpec> GetAllSpecs => AllSpecs.Cast<ScenarioDungeonStageSpec>();

    public static bool IsOfHonorWorld(ScenarioDungeonStageSpec stage) => stage.DungeonIndex >= SharedConstants.HonorDungeonIndexOffset;

    /// <summary>The tutorial's stage is free until it has been won.</summary>
    public static int StaminaToEnter(ScenarioDungeonStageSpec stage, bool isInTutorial, bool isCleared) =>
        isInTutorial && !isCleared && stage.StageIndex == FirstIndex ? 0 : stage.RequireActingpower;

    public static List<ItemGenBaseSpec> GetRewards(ScenarioDungeonStageSpec stage, ItemDropSetSpecManager dropSets) =>
        dropSets.ItemsOf(stage.DropSetId);

    /// <summary>How often a clear draws from its drop set, on average.</summary>
    public static double ExpectedDraws(ScenarioDungeonStageSpec stage) => (stage.RewardMin + stage.RewardMax) / 2d;

    public List<ScenarioDungeonStageSpec> GetStageList(int dungeonIndex, DifficultyType difficulty) =>
        [.. GetAllSpecs.Where(row => row.DungeonIndex == dungeonIndex && row.Difficulty == difficulty)];

    public bool NextStageCanBeUnlocked(string stageName, string limitName)
    {
        ScenarioDungeonStageSpec stage = this[stageName], limit = this[limitName];
        if (limit.Difficulty != DifficultyType.Easy) throw new InvalidDataException("Wrong Limit Scenario Stage UniqueName");
        return stage.Difficulty == DifficultyType.Easy && stage.StageIndex < limit.StageIndex;
    }

    /// <summary>The honor world follows the normal one. Null after the last stage of all.</summary>
    public ScenarioDungeonStageSpec? Following(ScenarioDungeonStageSpec stage)
    {
        int index = stage.StageIndex == LastNormalWorldIndex ? FirstHonorWorldIndex : stage.StageIndex + 1;
        return IndexMap.GetValueOrDefault(index) as ScenarioDungeonStageSpec;
    }

    /// <summary>
    /// The stage for a party that has just been strong enough for this one. In the normal world all dungeons come before the next difficulty; the
    /// honor world opens one difficulty after the other. Null after the last stage of all.
    /// </summary>
    public ScenarioDungeonStageSpec? NextInStrength(ScenarioDungeonStageSpec stage)
    {
        if (stage.StageIndex >= LastNormalWorldIndex || !IsChapterEnd(stage)) return Following(stage);
        return FirstOf(stage.DungeonIndex + 1, stage.Difficulty) ?? FirstOf(EasyRoad[0].DungeonIndex, stage.Difficulty + 1);
    }

    /// <summary>The last stage of a dungeon and difficulty, whose first clear brings gems by mail.</summary>
    public bool IsChapterEnd(ScenarioDungeonStageSpec stage) => !IsOfHonorWorld(stage) && IsLastOfDungeon(stage);

    /// <summary>The stages that a clear opens.</summary>
    public IEnumerable<ScenarioDungeonStageSpec> OpenedByClear(string stageName, string limitName)
    {
        ScenarioDungeonStageSpec stage = this[stageName];
        if (stage.StageIndex >= FirstHonorWorldIndex)
        {
            if (Following(stage) is { LockedContents: false } next) yield return next;
            yield break;
        }

        bool isLastOfDungeon = IsLastOfDungeon(stage);
        if (stage.Difficulty == DifficultyType.Easy)
        {
            bool isBelowLimit = NextStageCanBeUnlocked(stageName, limitName);
            if (isBelowLimit && isLastOfDungeon && FirstOf(stage.DungeonIndex + 1, DifficultyType.Easy) is { } first) yield return first;
            if (!isBelowLimit && !isLastOfDungeon) yield break;
        }

        bool endsDungeon = stage.Difficulty == DifficultyType.Hard && isLastOfDungeon && stage.StageIndex != LastNormalWorldIndex;
        if (!endsDungeon) yield return Following(stage)!;
    }

    /// <summary>The stage that opens when a quest raises a limit that the player has already cleared; null after the last dungeon.</summary>
    public ScenarioDungeonStageSpec? OpenedBeyond(string clearedLimitName)
    {
        ScenarioDungeonStageSpec next = At(this[clearedLimitName].StageIndex + 1);
        return next.Difficulty == DifficultyType.Easy ? next : FirstOf(next.DungeonIndex + 1, DifficultyType.Easy);
    }

    private ScenarioDungeonStageSpec? FirstOf(int dungeonIndex, DifficultyType difficulty) => GetStageList(dungeonIndex, difficulty).FirstOrDefault();

    private bool IsLastOfDungeon(ScenarioDungeonStageSpec stage) => GetStageList(stage.DungeonIndex, stage.Difficulty)[^1] == stage;

    private ScenarioDungeonStageSpec At(int stageIndex) => (ScenarioDungeonStageSpec)FindByIndex(stageIndex);
}
