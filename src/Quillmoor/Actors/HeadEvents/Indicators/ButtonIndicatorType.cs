/*
 * Names the kinds of button over an actor, as keys to the templates in
 * ButtonIndicatorManager.PrefabPathMap.
 */
namespace Quillmoor;

public enum ButtonIndicatorType
{
    Peddler,
    PeddlerComplete,
    PeddlerOthers,
    HarvestMaintenanceExpense,
    EvolutionCompleted,
    MercenaryTrade,
    BoostCook,
    BoostModifyItem,
    BoostAlchemy,
    BoostFloorReinforce,
    HonorArenaWinner,
    HonorArenaEmptyWinner,
    EventQuest,
}
