/*
 * Runs developer shortcuts by command and makes preset accounts, both behind the same server
 * option. Command looks the request up in a table gathered by reflection from the marked methods
 * of the realm's families. The wallet shortcuts here are found in the same way as those of other
 * families, so a new one needs no registration beyond its mark.
 */
using System.Reflection;
using Quillmoor.Server.Presets;
using static Orvane.Network.API.Definitions.PacketInfo.HotkeyForTestInfo;

namespace Quillmoor.Server.Families;

/// <summary>Shortcuts for developers, open only where the server was started with them. A subject's own commands stand in its family.</summary>
internal sealed class HotkeyFamily(Realm realm) : Family(realm)
{
    private const int Plenty = 1_000_000;

    /// <summary>
    /// Built on first use and then kept. A marked method must be public and take a player and an
    /// int, or CreateDelegate throws; two methods marked with the same command make ToDictionary
    /// throw. Either mistake shows at the first shortcut, not at the start of the server.
    /// </summary>
    private Dictionary<CommandType, Action<Player, int>> Commands => field ??= (
        from family in Realm.Families
        from method in family.GetType().GetMethods()
        from mark in method.GetCustomAttributes<DeveloperCommandAttribute>()
        select (mark.Command, method.CreateDelegate<Action<Player, int>>(family))).ToDictionary();

    [Operation("/hotkey")]
    public void Command(Player player, HotkeyForTestInfo request)
    {
        RequireDeveloper();
        Require.Present(Commands.GetValueOrDefault(request.command), ServerFailureType.NoHotkeyFunction)(player, request.value);
    }

    /// <summary>An account that this preset has made stays as it has been played; any other under that identity is never replaced.</summary>
    [Operation("/hotkey/preset", BeforeLogin = true)]
    public void MakePreset(PresetRequestInfo request)
    {
        RequireDeveloper();
        Require.That(!string.IsNullOrEmpty(request.AccessToken), ServerFailureType.EmptyAccountID);
        string accountId = PlatformIdentity.AccountID(request.PlatformType, request.AccessToken);
        // Asking again for the same preset changes nothing and succeeds; asking for another preset
        // under a known identity is refused.
        if (Players.FindByAccountId(accountId) is not { } known) PresetAccount.Make(Realm, accountId, request.Preset);
        else Require.That(PresetAccount.PresetOf(known) == request.Preset, ServerFailureType.AlreadyHaveAccount);
    }

    [DeveloperCommand(CommandType.GetRich)]
    public void GetRich(Player player, int _)
    {
        Wallet.Earn(player, CostType.Gold, Plenty);
        Wallet.Earn(player, CostType.Gem, Plenty);
        Wallet.Earn(player, CostType.Mileage, Plenty);
    }

    [DeveloperCommand(CommandType.GetGold)]
    public void GetGold(Player player, int amount) => Wallet.Earn(player, CostType.Gold, amount);

    [DeveloperCommand(CommandType.GetGem)]
    public void GetGem(Player player, int amount) => Wallet.Earn(player, CostType.Gem, amount);

    [DeveloperCommand(CommandType.GetMedal)]
    public void GetMedal(Player player, int amount) => Wallet.Earn(player, CostType.Medal, amount);

    [DeveloperCommand(CommandType.GetInfiniteStamina)]
    public void GetInfiniteStamina(Player player, int _) => Wallet.Earn(player, CostType.Stamina, Plenty);

    private void RequireDeveloper() => Require.That(Realm.Options.DeveloperCommands, ServerFailureType.HotkeyNotAllowed);
}
