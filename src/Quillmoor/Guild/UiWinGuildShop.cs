/*
 * Create opens no window; it only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Shops")]
public sealed class UiWinGuildShop : UiWindow
{
    public static void Create(GuildInfo info) => NotYet.Say();
}
