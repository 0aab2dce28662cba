/*
 * Compares the account's name, level, experience, inventory sizes and automatic skills as client
 * and server hold them. MirrorCheck creates this share by reflection and calls Compare after the
 * server has caught up with the player. Each mismatch adds one line to the check's list.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class AccountMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData account = client.AccountData;
        check.Same("name", account.UserName, server.Account.name);
        check.Same("level", account.AccountLevel, server.Account.level);
        check.Same("experience", account.AccountExp, server.Account.exp);
        check.Same("places for heroes", account.HeroInventorySize, server.Account.invenSizeHero);
        check.Same("places for equipment", account.EquipItemInventorySize, server.Account.invensizeequip);
        check.Same("places for other items", account.MiscItemInventorySize, server.Account.invensizematerial);
        AutoSkillFlagManager automatic = account.AutoSkillFlagManager;
        // Walking the whole enum means a new StageType is compared without a change here.
        foreach (StageType type in Enum.GetValues<StageType>())
            check.Same($"automatic skills in {type}", automatic.GetUseAutoSkillFlagByType(type), AutoSkillRules.IsOn(server.Account, type));
    }
}
