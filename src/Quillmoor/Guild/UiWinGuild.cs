namespace Quillmoor;

[Awaits("Guilds")]
public sealed class UiWinGuild : UiWindow
{
    public static void Create() => NotYet.Say();
}
