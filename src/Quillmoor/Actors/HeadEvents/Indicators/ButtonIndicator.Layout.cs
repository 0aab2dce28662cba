/*
 * Builds the objects behind the buttons over actors. Each method with a Layout attribute answers
 * for one of the constants in ButtonIndicatorManager.PrefabPathMap, and picks the indicator class,
 * a tone and an icon. Build does the common work: it makes the indicator, hangs its click handler
 * on a round button and fills the sprite fields that ButtonIndicator's Show, Hide and SetDepth use
 * without a null check.
 */
namespace Quillmoor;

public partial class ButtonIndicator
{
    private const int Size = 70, IconSize = 46, NoticeOffset = 26;

    [Layout(ClientConstants.PrefabLocationHeadEventPeddler)]
    private static SceneObject Peddler() => Build<PeddlerIndicator>(Tone.Honey, "backpack");

    /// <summary>
    /// As a plain ButtonIndicator, it does nothing on a tap but go away.
    /// </summary>
    [Layout(ClientConstants.PrefabLocationHeadEventPeddlerComplete)]
    private static SceneObject PeddlerComplete() => Build<ButtonIndicator>(Tone.Leaf, "gift");

    [Layout(ClientConstants.PrefabLocationHeadEventPeddlerOhtres)]
    private static SceneObject PeddlerOthers() => Build<ButtonIndicator>(Tone.Sky, "backpack");

    [Layout(ClientConstants.PrefabLocationHeadEventHarvestMaintenanceExpense)]
    private static SceneObject HarvestMaintenanceExpense() => Build<ButtonIndicator>(Tone.Leaf, "coin");

    [Layout(ClientConstants.PrefabLocationHeadEventEvolutionCompleted)]
    private static SceneObject EvolutionCompleted() => Build<ButtonIndicator>(Tone.Violet, "star");

    [Layout(ClientConstants.PrefabLocationHeadEventMercenaryTrade)]
    private static SceneObject MercenaryTrade() => Build<MercenaryTradeIndicator>(Tone.Violet, "people");

    [Layout(ClientConstants.PrefabLocationHeadEventBoostCooking)]
    private static SceneObject BoostCook() => Build<BoostCookingIndicator>(Tone.Coral, "speedup");

    [Layout(ClientConstants.PrefabLocationHeadEventBoostModifyingItem)]
    private static SceneObject BoostModifyItem() => Build<BoostModifyingItemIndicator>(Tone.Sky, "speedup");

    [Layout(ClientConstants.PrefabLocationHeadEventBoostAlchemy)]
    private static SceneObject BoostAlchemy() => Build<BoostAlchemyIndicator>(Tone.Violet, "speedup");

    [Layout(ClientConstants.PrefabLocationHeadEventBoostFloorReinforce)]
    private static SceneObject BoostFloorReinforce() => Build<BoostFloorReinforceIndicator>(Tone.Leaf, "speedup");

    [Layout(ClientConstants.PrefabLocationHeadEventHonorArenaWinner)]
    private static SceneObject HonorArenaWinner() => ChampionIndicator.WithName(Build<HonorArenaWinnerIndicator>(Tone.Coral, "crown"));

    [Layout(ClientConstants.PrefabLocationHeadEventHonorArenaEmptyWinner)]
    private static SceneObject HonorArenaEmptyWinner() => ChampionIndicator.WithName(Build<HonorArenaEmptyWinnerIndicator>(Tone.Sky, "trophy"));

    [Layout(ClientConstants.PrefabLocationHeadEventEventQuest)]
    private static SceneObject EventQuest() => EventQuestIndicator.WithLooks(Build<EventQuestIndicator>(Tone.Honey, icon: ""));

    /// <summary>
    /// T decides what a tap does: OnClickHandler is shared, but calls the virtual OnClicked.
    /// </summary>
    private static SceneObject Build<T>(Tone tone, string icon) where T : ButtonIndicator, new()
    {
        // Made before the button, which needs its handler and writes into its fields.
        ButtonIndicator indicator = new T();
        SceneObject button = Kit.RoundButton("Button", tone, icon, indicator.OnClickHandler, size: Size).Into(out indicator.MainSprite);
        // The round button must have a child named Icon, or this fails.
        button.FindObject("Icon")!.Into(out indicator.Icon);
        indicator.Icon.Width = indicator.Icon.Height = IconSize;
        button.Add(QuestNotiIconControl.Build("MainQuest", "star", out indicator.MainQuestNotificationIcon).At(NoticeOffset, NoticeOffset));
        // The indicator sits on the root, not on the button. Hide switches off the sprite's object
        // below it, so the root stays active and can go on following the actor.
        return new(typeof(T).Name) { indicator, button };
    }
}
