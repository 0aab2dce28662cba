namespace Quillmoor.Server.Families;

/// <summary>Shortcuts for developers, open only where the server was started with them.</summary>
internal sealed class HotkeyFamily(Realm realm) : Family(realm)
{
    private const int Plenty = 1_000_000;

    [Operation("/hotkey")]
    public void Command(Player player, HotkeyForTestInfo request)
    {
        if (!Realm.Options.DeveloperCommands) throw new GameServerException(ServerFailureType.HotkeyNotAllowed);
        AccountInfo account = player.Account;
        switch (request.command)
        {
            case HotkeyForTestInfo.CommandType.GetRich:
                (account.gold, account.gem, account.mileage) = (account.gold + Plenty, account.gem + Plenty, account.mileage + Plenty);
                break;
            case HotkeyForTestInfo.CommandType.GetGold: account.gold += request.value; break;
            case HotkeyForTestInfo.CommandType.GetGem: account.gem += request.value; break;
            case HotkeyForTestInfo.CommandType.GetMedal: account.gameroommedal += request.value; break;
            case HotkeyForTestInfo.CommandType.GetInfiniteStamina: account.stamina += Plenty; break;
            default: throw new GameServerException(ServerFailureType.NoHotkeyFunction);
        }
    }
}
