using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

/// <summary>One draw's weighted rows in each edition that has its own; the others share those of <see cref="BuildType.Global"/>.</summary>
internal sealed class GachaEditions<T>(
    List<T> rows, Random random, Func<T, int>? global = null, Func<T, int>? japan = null, Func<T, int>? america = null)
{
    private readonly GachaTable<T> shared = rows.ToGachaTable(global ?? (_ => 0), random);
    private readonly GachaTable<T>? ofJapan = japan is null ? null : rows.ToGachaTable(japan, random);
    private readonly GachaTable<T>? ofAmerica = america is null ? null : rows.ToGachaTable(america, random);

    public GachaTable<T> this[BuildType edition] => edition switch
    {
        BuildType.Japan => ofJapan ?? shared,
        BuildType.America => ofAmerica ?? shared,
        _ => shared,
    };
}
