/*
 * Maps each level to its row; a repeated level throws at construction, an unknown one in GetSpec.
 */
namespace Orvane.Base.Common.Spec;

public sealed class InnOwnerRoomSpecManager(ISpecLoader<InnOwnerRoomSpec> specLoader)
{
    private readonly Dictionary<int, InnOwnerRoomSpec> levels = specLoader.GetAllSpecList().ToDictionary(row => row.InnOwnerRoomLevel);

    public InnOwnerRoomSpec GetSpec(int level) => levels[level];
}
