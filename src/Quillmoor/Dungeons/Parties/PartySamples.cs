namespace Quillmoor;

/// <summary>What the samples of the windows around a run show.</summary>
public static class PartySamples
{
    private const int FormationLevel = 12, HeroLevel = 7;
    private static readonly int[] LootIndexes = [211010, 500001, 111010];

    public static FormationSpec Formation() => Game.FormationSpecManager.SpecList.First(row => row.Lv == FormationLevel);

    /// <summary>One of each class, and nobody's.</summary>
    public static List<HeroData> Heroes() =>
    [
        .. Game.HeroSpec.CollectableHeroSpecs.DistinctBy(spec => spec.HeroClassType)
            .Select(spec => HeroDataManager.CreateDummyHeroData(spec, HeroLevel)),
    ];

    /// <summary>In no list of saved parties.</summary>
    public static Party Party()
    {
        FormationSpec formation = Formation();
        return new(-1, formation.PositionNumbers.Zip(Heroes()).ToDictionary(), formation.UniqueID);
    }

    /// <summary>Without a login there is no formation, and so not even an empty party to show.</summary>
    public static void OwnFormations()
    {
        List<int> owned = Game.PlayerData.FormationDataManager.GetAllAvailableFormation();
        if (owned.Count == 0) owned.AddRange(Game.FormationSpecManager.SpecList.Where(row => row.Lv == FormationLevel).Select(row => row.UniqueID));
    }

    public static List<ItemInfo> Loot() =>
        [.. LootIndexes.Select(index => Game.ItemGenSpec.CreateVanillaItem(Game.ItemGenSpec.FindBaseSpec(index)!, fromGacha: true).Pack())];

    public static StageSpec Stage(StageType type) => type switch
    {
        StageType.Weekly => Game.WeeklyDungeonStageSpec.AllSpecs[0],
        StageType.Guerrilla => Game.GuerrillaDungeonStageSpec.AllSpecs[0],
        StageType.Event => Game.EventDungeonStageSpec.AllSpecs[0],
        StageType.Advent => Game.AdventDungeonStageSpec.AllSpecs[0],
        _ => Game.ScenarioDungeonStageSpec.AllSpecs[0],
    };
}
