namespace Quillmoor;

public static class LevelAnimSpecManager
{
    /// <summary>Adds to the kinds of levels the clips that they have. A row for an unknown level ends the table.</summary>
    public static void Create(LevelActorSpecManager levels)
    {
        foreach (LevelAnimSpec row in GameTables.Load<LevelAnimSpec>(SharedConstants.SpecName_LevelAnimSpec).GetAllSpecList())
        {
            if (levels.FindIfAny(row.LevelActorName) is not { } level)
            {
                LoggerQM.Log("Failed to find LevelActor:" + row.LevelActorName);
                return;
            }

            level.ClipData[row.ClipName] = new() { IsLooping = row.IsLoopping };
        }
    }
}
