/*
 * Loads the kinds of levels and indexes them by unique name; FindByName throws for an unknown
 * name, FindIfAny returns null.
 */
namespace Quillmoor;

/// <summary>The kinds of levels.</summary>
public sealed class LevelActorSpecManager : ClientTable<LevelActorSpec>
{
    private readonly Dictionary<string, LevelActorSpec> specNameMap = [];

    public LevelActorSpecManager() : base(SharedConstants.SpecName_LevelActorSpec)
    {
        // The sound is picked here, by whether the summer event runs at loading time.
        foreach (LevelActorSpec row in SpecList)
        {
            (row.SoundNames, row.SoundCount) = ([row.SoundMainByEvent], 1);
            if (CommonCalculator.IsEmptyOrNoneString(row.NpcActorName)) row.NpcActorName = "";
            // If a name repeats, the last row wins.
            specNameMap[row.UniqueName] = row;
        }
    }

    public LevelActorSpec FindByName(string uniqueName) =>
        FindIfAny(uniqueName) ?? throw new KeyNotFoundException("Failed to find LevelSpecName : " + uniqueName);

    public LevelActorSpec? FindIfAny(string? uniqueName) => uniqueName is null ? null : specNameMap.GetValueOrDefault(uniqueName);
}
