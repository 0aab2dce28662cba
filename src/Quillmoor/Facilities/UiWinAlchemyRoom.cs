/*
 * Answers a call for the alchemy room with NotYet.Say alone.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinAlchemyRoom : UiWindow
{
    public static void Create() => NotYet.Say();
}
