/*
 * Loads the buff table and turns the follower names in it into object links. The constructor makes
 * two passes: the first computes each row's stat factors and indexes it by name, the second
 * resolves its next and relay buffs through that index. WithFollowers walks those links, so it
 * needs rows that have been through both passes. FindMainValue and FactorsOf read only the row
 * they are given.
 */
using Kestrom.Engine.Log;
using Orvane.Network.API.Definitions.Buff;

namespace Orvane.Base.Common.Spec;

/// <summary>Buffs and debuffs by name, linked to those that follow them.</summary>
public sealed class BuffSpecManager : SpecTable<BuffSpec>
{
    private const string NoBuff = "None";

    private readonly Dictionary<string, BuffSpec> dictionary = [];

    public BuffSpecManager(ITableSource tables) : base(tables, SharedConstants.SpecName_BuffSpec)
    {
        foreach (BuffSpec row in SpecList)
        {
            row.MulBuffs = FactorsOf(row);
            // The first row of a name stays in the index. A later one is only logged, but it
            // remains in SpecList and still gets its links.
            if (!dictionary.TryAdd(row.UniqueName, row)) LoggerQM.Log("버프스펙에 유니크 네임이 겹칩니다. 수정해야합니다.");
        }

        // Needs the full index, because a row may name a buff that stands further down the table.
        foreach (BuffSpec row in SpecList)
        {
            // Null in spite of the exclamation mark when the row names no follower or an unknown
            // one.
            row.NextBuffSpec = Link(row.NextBuff, "네스트 버프를 못찾았습니다.")!;
            row.RelayBuffSpec = Link(row.RelayBuff, "릴레이 버프를 못찾았습니다.")!;
        }
    }

    public BuffSpec? Find(string? name)
    {
        if (name is not null && dictionary.TryGetValue(name, out BuffSpec? buff)) return buff;
        LoggerQM.Log(name + "을 찾을 수 없습니다.");
        return null;
    }

    /// <summary>These buffs and all that they can turn into or hand over to, each once.</summary>
    public static HashSet<BuffSpec> WithFollowers(params IEnumerable<BuffSpec?> buffs)
    {
        HashSet<BuffSpec> found = [];
        Stack<BuffSpec?> open = new(buffs);
        while (open.TryPop(out BuffSpec? buff))
        {
            // Skipping what was already found ends the walk when buffs lead back to each other.
            if (buff is null || !found.Add(buff)) continue;
            open.Push(buff.NextBuffSpec);
            open.Push(buff.RelayBuffSpec);
        }

        return found;
    }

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
        // Zero and negative values are passed over, and 0 comes back if none is positive. Attack
        // 0.25 with Shield 300 gives 25, as the shares come first.
        return Array.Find(values, value => value > 0);
    }

    /// <summary>What the buff does to its bearer's stats.</summary>
    public static Dictionary<ParamType, float> FactorsOf(BuffSpec row) => new()
    {
        [ParamType.PhysicalAtk] = row.Attack,
        [ParamType.PhysicalAC] = row.Defence,
        [ParamType.MagicalAtk] = row.MagicalAttack,
        [ParamType.MagicalAC] = row.MagicalDefence,
        [ParamType.Critical] = row.Critical,
        [ParamType.CriticalDmg] = row.CriticalDmgRatio,
        [ParamType.Dodge] = row.Dodge,
        [ParamType.Hit] = row.Hit,
        [ParamType.Block] = row.BlockChance,
        [ParamType.BlockDmg] = row.ReduceDamage,
        [ParamType.ManaGain] = row.ManaGain,
        [ParamType.KnockBack] = row.KnockBack,
        [ParamType.ReflectDamage] = row.ReflectDamage,
        [ParamType.DrainLife] = row.Drain,
        [ParamType.Regeneration] = row.Heal,
    };

    private BuffSpec? Link(string? name, string errorWhenMissing)
    {
        // Only this exact word means no follower; a null or unknown name is logged by Find and
        // again here.
        if (name == NoBuff) return null;
        BuffSpec? buff = Find(name);
        if (buff is null) LoggerQM.Error(errorWhenMissing);
        return buff;
    }
}
