/*
 * Decides whether a hero is left out of an edition by testing its unique name against that
 * edition's column of prefixes. The rows are read once, at construction.
 */
namespace Quillmoor;

/// <summary>The heroes that an edition of the game leaves out, by the beginnings of their names.</summary>
public sealed class BuildLocalizingSpecManager(ISpecLoader<BuildLocalizingSpec> loader)
{
    private readonly List<BuildLocalizingSpec> rows = loader.GetAllSpecList();
    private bool isEnabled = true;

    public static BuildLocalizingSpecManager Create() => new(GameTables.Load<BuildLocalizingSpec>(SharedConstants.SpecName_BuildLocalizingSpec_Hero));

    public void SetStatus(bool status) => isEnabled = status;

    /// <summary>
    /// The match is ordinal: a GLB cell "Ab" skips "Abc" under Global, but not "abc". Blank cells
    /// match nothing and Taiwan skips nobody. An unlisted edition throws, but only while skipping
    /// is enabled.
    /// </summary>
    public bool IsSkippingHero(string uniqueName, BuildType buildType)
    {
        if (!isEnabled) return false;
        Func<BuildLocalizingSpec, string?> column = buildType switch
        {
            BuildType.Global => row => row.GLB,
            BuildType.Japan => row => row.JPN,
            BuildType.America => row => row.NA,
            BuildType.ZEV => row => row.ZEV,
            BuildType.Taiwan => _ => null,
            _ => throw new ArgumentOutOfRangeException(nameof(buildType), buildType, "There is no such edition."),
        };
        return rows.Select(column).Any(prefix => !string.IsNullOrEmpty(prefix) && uniqueName.StartsWith(prefix, StringComparison.Ordinal));
    }
}
