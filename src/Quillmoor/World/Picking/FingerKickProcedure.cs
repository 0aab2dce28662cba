namespace Quillmoor;

/// <summary>What a tap in a dungeon does to the monster under it.</summary>
[Awaits("Combat")]
public static class FingerKickProcedure
{
    /// <param name="hits">Near to far.</param>
    public static void CheckFingerKick(List<Hit> hits) { }
}
