namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinTrainingRoom : UiWindow
{
    public static void Create() => NotYet.Say();
}
