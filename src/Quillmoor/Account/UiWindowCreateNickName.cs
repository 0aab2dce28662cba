namespace Quillmoor;

public sealed class UiWindowCreateNickName : UiWindow
{
    public static void Create(Action<UiWindowCreateNickName> done) { }
}
