namespace Quillmoor;

/// <summary>The monsters of a stage, as strong as they will be there, for windows that stand before it.</summary>
public static class StageFoes
{
    private static GameInstance Game => GameInstance.Instance;

    /// <summary>Not all may find a place: after the bosses, those come first whose blows ask for taps.</summary>
    public static IEnumerable<HeroData> Of(StageSpec stage) => StageSpecManager.GetEnemies(stage, Game.WaveSpec, Game.HeroSpec)
        .Select(monster => HeroDataManager.CreateDummyHeroData(monster, stage.StageLevel + monster.LevelMod))
        .OrderByDescending(monster => monster.HeroSpec.IsBoss)
        .ThenByDescending(monster => FingerKickProcedure.BlowOf(monster) is not null);
}
