using Kestrom.Engine.Gacha;

namespace Orvane.Base.Common.Spec;

/// <summary>One draw's weighted rows in each edition that has its own; the others share those of <see cref="BuildType.Global"/>.</summary>
internal sealed class GachaEditions<T>(
    List<T> rows, Random random, Func<T, int>? global = null, Func<T, int>? japan = null, Func<T, int>? america = null)
{
    private readonly GachaTable<T> shared = Build(rows, random, global ?? (_ => 0));
    private readonly GachaTable<T>? ofJapan = japan is null ? null : Build(rows, random, japan);
    private readonly GachaTable<T>? ofAmerica = america is null ? null : Build(rows, random, america);

    public GachaTable<T> this[BuildType edition] => edition switch
    {
        BuildType.Japan => ofJapan ?? shared,
        BuildType.America => ofAmerica ?? shared,
        _ => shared,
    };

    private static GachaTable<T> Build(List<T> rows, Random random, Func<T, int> weightOf)
    {
        GachaTable<T> table = new(random);
        foreach (T row in rows.Where(row => weightOf(row) > 0)) table.AddItem(row, weightOf(row));
        return table;
    }
}
