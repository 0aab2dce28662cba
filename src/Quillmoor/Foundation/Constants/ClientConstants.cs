namespace Quillmoor;

/// <summary>Values built into the client. What designers balance stands in tables instead.</summary>
public static partial class ClientConstants
{
    public static long TempID { get; private set; } = -1;

    public static bool IsRelicEnabled => true;

    /// <summary>A negative id for a body or record that the server doesn't know.</summary>
    public static long GenerateTempID() => TempID--;

    internal static void ResetTempID() => TempID = -1;
}
