/*
 * Handles taps on a body in the inn, the one prop in its hand, and the offer to boost its work.
 * UserClickEvent holds the current tap handler: the default one counts the tap and rolls for a
 * drop, the one for spawned monsters starts their collapse. Props for the hand go through Hold,
 * which clears it first. CheckBoost is called from UpdateChild while the body works in a party,
 * and puts up or removes the indicator; DeactiveBoostWork ends the boost.
 */
namespace Quillmoor;

// Taps in the inn, what a body carries, and the boost of its work.
public sealed partial class HeroActor
{
    private const string LaborScriptMark = "Labor";
    private const float CollapseSeconds = .5f;

    public Action? UserClickEvent;
    public PropActor? HoldingProp;

    private float boostCheckTime = ClientConstants.WorkBoostCheckPeriod;

    /// <summary>A boost indicator is up, or its boost runs.</summary>
    public bool IsBoostButtonActivated { get; set; }

    private static EmergencyRequestController Emergency => MainTopPanel.Instance.EmergencyController;

    /// <summary>
    /// Assigns rather than adds, as the other setters do, so a body has one tap handler at a time.
    /// </summary>
    public void SetDefaultClickEventHandler() => UserClickEvent = OnPickInnHero;

    public void SetInnSpawnClickHandler() => UserClickEvent = OnClickEventInnSpawnedMonster;

    public void SetClickEventHandler(Action? handler) => UserClickEvent = handler;

    public void OnPickInnHero()
    {
        Emergency.CountTap(PubEmergencyRequestMissionType.TouchHero);
        RollForDrop();
    }

    /// <summary>A monster that runs through the inn stops under the hammer, and then falls.</summary>
    public void OnClickEventInnSpawnedMonster()
    {
        if (actorState.type != HeroActorStateType.Run) return;
        // Cleared at once, so that further taps during the collapse do not bring down more hammers
        // or count again.
        UserClickEvent = null;
        // Without a hit box the hammer lands on the body itself.
        SceneObject target = actionControl.boxConnector.HitBoxes.FirstOrDefault()?.Owner ?? Owner;
        PropProcedure.GenPropOn(ClientConstants.BByongHammerPropName, target, ContainingLevel)?.DestroySelfAfterAnimation(PropAnimationType.START_01);
        ChangeState(HeroActorStateType.Stand, false);
        Game.ActorController.Run(Collapse());
        Emergency.CountTap(PubEmergencyRequestMissionType.SpawnInn);
    }

    /// <summary>The end of a monster that has come into the inn.</summary>
    public void FallInInn()
    {
        // Ends the life without CheckAsDead, which returns early from now on and so raises no
        // onHeroDeath for this monster.
        if (!AmIAlive) return;
        Tactics.StopTactics();
        AmIAlive = false;
        ChangeState(HeroActorStateType.Down, false);
    }

    public void CreateDrinkProp() => Hold(HeroActorSpec.DrinkProp, actionControl.boxConnector.EventHandSwap_R);

    public void DumpDrinkProp()
    {
        if (!HotKeyPropDumpMemoryTest.StopDumpFlag) DestroyHoldingProp();
    }

    public void CreateBlacksmithBoxProp() => HoldBox();

    public void CreateRestaurantBoxProp() => HoldBox();

    /// <summary>Also for the work on a floor.</summary>
    public void CreateAlchemyRoomBoxProp() => HoldBox();

    public void DestroyHoldingProp()
    {
        HoldingProp?.Destroy();
        HoldingProp = null;
    }

    public void TurnOnBoostIndicator(HeroLaborEventType type)
    {
        ButtonIndicatorType? kind = type switch
        {
            HeroLaborEventType.FloorReinforce => ButtonIndicatorType.BoostFloorReinforce,
            HeroLaborEventType.CookingFood => ButtonIndicatorType.BoostCook,
            HeroLaborEventType.ModifyingItem => ButtonIndicatorType.BoostModifyItem,
            HeroLaborEventType.AlchemyItem => ButtonIndicatorType.BoostAlchemy,
            _ => null,
        };
        // Work without an indicator leaves the flag untouched.
        if (kind is null) return;
        IsBoostButtonActivated = true;
        ((BoostIndicator)InnHeadEvent.ButtonIndicatorManager.Create(kind.Value)).OwnerActor = this;
    }

    public void DeactiveBoostWork()
    {
        // CheckBoost offers a boost only at a speed of exactly 1 and with the flag down, so both
        // must be reset before another can appear.
        SetAnimSpeed(1);
        IsBoostButtonActivated = false;
    }

    /// <summary>
    /// Floor work must also be running on this body's own level; the other kinds ask only their
    /// manager.
    /// </summary>
    private bool IsBoostable(HeroActionType work) => work switch
    {
        HeroActionType.Cooking => Game.PlayerData.RestaurantDataManager.IsBoostable(),
        HeroActionType.Alchemy => Game.PlayerData.AlchemyDataManager.IsBoostable(),
        HeroActionType.FloorReinforcing => FloorReinforce.IsBoostable() && FloorReinforce.IsRunningOn(ContainingLevel),
        HeroActionType.ItemModifying => Game.PlayerData.BlacksmithLaborManager.IsBoostable(),
        _ => false,
    };

    private void CheckBoost()
    {
        boostCheckTime -= GameTime.Step;
        if (boostCheckTime > 0) return;
        // Starts from a full period and drops the overshoot: with .01 left, a step of .03 ends the
        // wait, and the .02 is not carried over.
        boostCheckTime = ClientConstants.WorkBoostCheckPeriod;
        // Comes before the dice, so an outdated indicator goes at the next check whatever the
        // roll.
        if (!IsBoostable(HeroData.ActionType.GetRepresentativeType()))
        {
            TurnOffBoostIndicator();
            return;
        }

        if (!Game.RollDice100(ClientConstants.WorkBoostablePercentage)) return;
        bool isLaboring = Tactics.ActiveTactics?.UniqueName.Contains(LaborScriptMark, StringComparison.Ordinal) ?? false;
        // The party is not null here because UpdateChild calls CheckBoost only when
        // IsInWorkingParty holds.
        if (isLaboring && !IsBoostButtonActivated && CurrentActorSpeed == 1)
            TurnOnBoostIndicator(HeroData.WorkingDungeonPartyInfo!.workingParty!.Type);
    }

    private void TurnOffBoostIndicator()
    {
        // With no indicator up, the flag stays, since it may stand for a boost that is still
        // running.
        if (InnHeadEvent.ButtonIndicatorManager.Items.OfType<BoostIndicator>().FirstOrDefault() is not { } indicator) return;
        indicator.Remove();
        IsBoostButtonActivated = false;
    }

    private void HoldBox()
    {
        ActorActionBoxConnector points = actionControl.boxConnector;
        if (points.EventMaking is null) LoggerQM.Warning("no EventMaking point.");
        Hold(ClientConstants.BlacksmithBoxPropName, points.EventMaking ?? points.IndicatorPos);
    }

    /// <summary>In place of whatever an interrupted drink or errand has left in the hand.</summary>
    private void Hold(string? propName, SceneObject? point)
    {
        // Comes before the checks, so the hand ends up empty when the name or the point is
        // missing.
        DestroyHoldingProp();
        if (point is not null && !CommonCalculator.IsEmptyOrNoneString(propName))
            HoldingProp = PropProcedure.GenPropOn(propName!, point, ContainingLevel);
    }

    private IEnumerator<Wait> Collapse()
    {
        yield return Wait.Seconds(CollapseSeconds);
        // The body may have been destroyed during the wait.
        if (this.Exists()) FallInInn();
    }
}
