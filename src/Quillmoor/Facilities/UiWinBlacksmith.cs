/*
 * Its three ways in only call NotYet.Say, so a callback handed over is not invoked.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinBlacksmith : UiWindow
{
    public static void Create() => NotYet.Say();

    public static void CreateCraftWith(ItemInstance item, Action? callback) => NotYet.Say();

    public static void CreateReinforceWinWith(ItemInstance item, Action? callback) => NotYet.Say();
}
