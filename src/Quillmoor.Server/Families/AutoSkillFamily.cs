/*
 * Switches the auto skill setting of one stage type; both operations go to AutoSkillRules.Set and
 * differ only in the flag.
 */
namespace Quillmoor.Server.Families;

internal sealed class AutoSkillFamily(Realm realm) : Family(realm)
{
    [Operation("/autoskill/turnon")]
    public void TurnOn(Player player, AutoSkillInfo request) => AutoSkillRules.Set(player.Account, request.StageType, isOn: true);

    [Operation("/autoskill/turnoff")]
    public void TurnOff(Player player, AutoSkillInfo request) => AutoSkillRules.Set(player.Account, request.StageType, isOn: false);
}
