namespace Quillmoor;

[Awaits("Inn world")]
public static class FingerProcedure
{
    /// <summary>Tells what was tapped in the inn.</summary>
    /// <param name="hits">Near to far.</param>
    public static void CheckInnClick(List<Hit> hits) { }
}
