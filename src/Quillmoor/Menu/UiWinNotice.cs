namespace Quillmoor;

/// <summary>The notice board. It also opens by itself at the start, so it stays silent as long as it has nothing to show.</summary>
[Awaits("Notices")]
public sealed class UiWinNotice : UiWindow
{
    public static UiWinNotice? Create() => null;

    public void SetNotice(int specIndex) { }
}
