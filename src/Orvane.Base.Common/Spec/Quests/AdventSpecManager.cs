/*
 * Loads the advent rows; the status is Invalid and the current spec null, whatever the table
 * holds.
 */
using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class AdventSpecManager(ITableSource tables) : SpecTable<AdventSpec>(tables, "AdventSpec_Data")
{
    public AdventStatus AdventDungeonStatus => AdventStatus.Invalid;

    /// <summary>Null between two advents.</summary>
    public AdventSpec? CurrentSpec => null;
}
