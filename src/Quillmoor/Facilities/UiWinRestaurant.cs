/*
 * Answers a call for the restaurant with NotYet.Say alone.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinRestaurant : UiWindow
{
    public static void Create() => NotYet.Say();
}
