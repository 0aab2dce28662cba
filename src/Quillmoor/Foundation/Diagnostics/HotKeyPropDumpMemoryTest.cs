namespace Quillmoor;

/// <summary>For developers: lays props into the first open floor and takes them away again.</summary>
public static class HotKeyPropDumpMemoryTest
{
    private const string TestProp = "Beaker_01";

    private static readonly List<PropActor> PropList = [];

    /// <summary>Heroes drop nothing any more.</summary>
    public static bool StopDumpFlag { get; private set; }

    public static void CreateProp()
    {
        if (MemoryTestFloor.Find() is not { } floor) return;
        SceneObject place = floor.LvRendering!.Owner;
        if (PropProcedure.GenPropOn(TestProp, place, floor) is not { } prop) return;
        prop.ChangeState(PropAnimationType.Drop_01);
        PropList.Add(prop);
    }

    public static void RemoveProp()
    {
        if (PropList is not [{ } oldest, ..]) return;
        PropList.RemoveAt(0);
        if (oldest.Exists()) oldest.DestroyImmediately();
    }

    /// <summary>The props have gone with their scene.</summary>
    public static void Forget() => PropList.Clear();

    /// <summary>Until the program ends.</summary>
    public static void StopTrash() => StopDumpFlag = true;
}
