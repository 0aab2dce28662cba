namespace Quillmoor;

[Awaits("Developer tools")]
public static class HotKeyPropDumpMemoryTest
{
    /// <summary>Keeps heroes from dropping anything.</summary>
    public static bool StopDumpFlag => false;
}
