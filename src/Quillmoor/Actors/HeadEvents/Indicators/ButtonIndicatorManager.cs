/*
 * Makes the buttons over one actor from templates and hands them to the base class, which keeps,
 * shows and clears them. Create looks up the template by type, puts it on the picture of the
 * actor's level and initializes it. The push that follows makes the group choose anew what to
 * show.
 */
namespace Quillmoor;

/// <summary>The buttons over one actor.</summary>
public sealed class ButtonIndicatorManager(Actor actor) : HeadEventMultipleItemManagerBase<ButtonIndicator, ButtonIndicatorType>(actor)
{
    /// <summary>
    /// Needs an entry for each ButtonIndicatorType, as Create throws on a missing key. The constant
    /// must be one that a layout in ButtonIndicator carries.
    /// </summary>
    public static IReadOnlyDictionary<ButtonIndicatorType, string> PrefabPathMap { get; } = new Dictionary<ButtonIndicatorType, string>
    {
        [ButtonIndicatorType.Peddler] = ClientConstants.PrefabLocationHeadEventPeddler,
        [ButtonIndicatorType.PeddlerComplete] = ClientConstants.PrefabLocationHeadEventPeddlerComplete,
        [ButtonIndicatorType.PeddlerOthers] = ClientConstants.PrefabLocationHeadEventPeddlerOhtres,
        [ButtonIndicatorType.HarvestMaintenanceExpense] = ClientConstants.PrefabLocationHeadEventHarvestMaintenanceExpense,
        [ButtonIndicatorType.EvolutionCompleted] = ClientConstants.PrefabLocationHeadEventEvolutionCompleted,
        [ButtonIndicatorType.MercenaryTrade] = ClientConstants.PrefabLocationHeadEventMercenaryTrade,
        [ButtonIndicatorType.BoostCook] = ClientConstants.PrefabLocationHeadEventBoostCooking,
        [ButtonIndicatorType.BoostModifyItem] = ClientConstants.PrefabLocationHeadEventBoostModifyingItem,
        [ButtonIndicatorType.BoostAlchemy] = ClientConstants.PrefabLocationHeadEventBoostAlchemy,
        [ButtonIndicatorType.BoostFloorReinforce] = ClientConstants.PrefabLocationHeadEventBoostFloorReinforce,
        [ButtonIndicatorType.HonorArenaWinner] = ClientConstants.PrefabLocationHeadEventHonorArenaWinner,
        [ButtonIndicatorType.HonorArenaEmptyWinner] = ClientConstants.PrefabLocationHeadEventHonorArenaEmptyWinner,
        [ButtonIndicatorType.EventQuest] = ClientConstants.PrefabLocationHeadEventEventQuest,
    };

    public override ButtonIndicator Create(ButtonIndicatorType type)
    {
        ButtonIndicator indicator = HeadEventBase.CreateOver<ButtonIndicator>(TargetActor, PrefabPathMap[type]);
        indicator.Initialize(TargetActor, Screen, HeadEventType.ButtonIndicator);
        // Last, because the push may show the button at once, and Show reads the actor and the
        // depth that Initialize has set.
        return Push(indicator);
    }
}
