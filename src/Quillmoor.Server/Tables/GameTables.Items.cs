/*
 * Opens the item tables on first use and keeps them.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public ItemGenSpecManager Items => field ??= new(Source, Random);

    /// <summary>
    /// Reading this builds Items too, if need be.
    /// </summary>
    public ItemDropSetSpecManager DropSets => field ??= new(Read<ItemDropSetSpec>(SharedConstants.SpecName_DropSetSpec_Data), Items, Random);
}
