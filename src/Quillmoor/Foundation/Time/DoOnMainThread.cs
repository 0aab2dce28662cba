namespace Quillmoor;

public static class DoOnMainThread
{
    public static void Add(Action action) { }

    public static void UpdateMainThread() { }
}
