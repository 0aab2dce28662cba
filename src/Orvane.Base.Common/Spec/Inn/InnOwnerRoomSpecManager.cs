namespace Orvane.Base.Common.Spec;

/// <summary>How far floors may be raised at each level of the owner's room.</summary>
public sealed class InnOwnerRoomSpecManager(ISpecLoader<InnOwnerRoomSpec> specLoader)
{
    private readonly Dictionary<int, InnOwnerRoomSpec> levels = specLoader.GetAllSpecList().ToDictionary(row => row.InnOwnerRoomLevel);

    public InnOwnerRoomSpec GetSpec(int level) => levels[level];

    /// <summary>Whether a floor may be raised to this row. Only the owner's room itself knows no limit.</summary>
    public bool Allows(InnManagementSpec target, int ownerRoomLevel) =>
        target.FloorLevelType == LevelType.InnOwnerRoom || target.Class <= GetSpec(ownerRoomLevel).FloorReinforceLevelLimit;

    /// <summary>The lowest level of the owner's room at which a floor may be raised to this row.</summary>
    public int LevelFor(InnManagementSpec target) => levels.Keys.Order().First(level => Allows(target, level));
}
