using Kestrom.Engine;
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Spec;

[Awaits("Combat")]
public sealed class BuffSpecManager(ITableSource tables) : SpecTable<BuffSpec>(tables, "BuffSpec_Data")
{
    public BuffSpec? Find(string name) => SpecList.Find(buff => buff.UniqueName == name);

    /// <summary>The one number by which a buff is described: its first effect, in percent unless it is a shield or mana.</summary>
    public static float FindMainValue(BuffSpec spec)
    {
        float[] shares =
        [
            spec.DamageValue, spec.MagicalDamageValue, spec.DamageSelf, spec.Heal, spec.Drain, spec.CutHP, spec.Critical, spec.CriticalDmgRatio,
            spec.AnimationSpeed, spec.Attack, spec.Defence, spec.MagicalAttack, spec.MagicalDefence, spec.Dodge, spec.Hit, spec.BlockChance,
        ];
        float[] values =
        [
            .. shares.Select(share => share * 100),
            spec.Shield, spec.ReduceDamage * 100, spec.ReflectDamage * 100, spec.ManaGain, spec.KnockBack * 100,
        ];
        return Array.Find(values, value => value > 0);
    }
}
