/*
 * Opens the tables of the inn's rooms and trades, such as the bedroom, the blacksmith and the
 * restaurant. A manager is built at the first read of its property and kept as long as this
 * GameTables.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public AlchemyReinforceSpecManager AlchemyReinforce => field ??= new(Source);

    public AlchemySpecManager Alchemy => field ??= new(Source);

    public BedroomSpecManager Bedroom => field ??= new(Source);

    public BlacksmithSpecManager Blacksmith => field ??= new(Source);

    /// <summary>
    /// Gets the same Random object as the other managers that take one.
    /// </summary>
    public ExplorationSpecManager Explorations => field ??= new(Source, Random);

    /// <summary>
    /// Wants a typed loader, which Read makes from the source and the table's name.
    /// </summary>
    public InnManagementSpecManager InnManagement => field ??= new(Read<InnManagementSpec>(SharedConstants.SpecName_InnManagementSpec));

    public InnOwnerRoomSpecManager InnOwnerRoom => field ??= new(Read<InnOwnerRoomSpec>(SharedConstants.SpecName_InnOwnerRoomSpec));

    public LobbySpecManager Lobby => field ??= new(Source);

    public MercenaryBrokerSpecManager MercenaryBroker => field ??= new(Source);

    public RestaurantReinforceSpecManager RestaurantReinforce => field ??= new(Source);

    public RestaurantSpecManager Restaurant => field ??= new(Source);
}
