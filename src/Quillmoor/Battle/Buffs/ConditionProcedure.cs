namespace Quillmoor;

/// <summary>The unusual conditions: what keeps each off, how it is marked, and how a body enters and leaves it.</summary>
public static partial class ConditionProcedure
{
    private const float OverTheHead = .4f, OverTheFloor = .1f;

    /// <summary>By the number of the condition's bit.</summary>
    private static readonly StateClass[] list =
    [
        new(ImmuneType.Stun, AddStun, RemoveStun, CommonEffectNames.ConditionStun_01, effectOnHead: true, OverTheHead),
        new(ImmuneType.Petrify, AddPetrify, RemovePetrify, CommonEffectNames.ConditionPerification_01, effectOnHead: true),
        new(ImmuneType.Freezing, AddFreezing, RemoveFreezing, CommonEffectNames.ConditionFreeze_01, effectHeight: OverTheFloor),
        new(ImmuneType.Confusion, AddConfusion, RemoveConfusion, CommonEffectNames.ConditionChaos_01, effectOnHead: true),
        new(ImmuneType.Silence, AddSilence, RemoveSilence, CommonEffectNames.ConditionSilence_01, effectOnHead: true),
        new(ImmuneType.Poison, AddPoison, RemovePoison, CommonEffectNames.ConditionToxic_01, effectHeight: OverTheFloor),
        new(ImmuneType.Burn, AddBurn, RemoveBurn, CommonEffectNames.ConditionBurn_01, effectHeight: OverTheFloor),
        new(ImmuneType.Bleed, effectName: CommonEffectNames.ConditionBleed_01, effectOnHead: true),
        new(ImmuneType.Thorn),
        new(ImmuneType.Aggro, AddAggro, effectName: CommonEffectNames.ConditionAggro_01, effectOnHead: true),
        new(ImmuneType.ClearAggro, AddClearAggro, effectName: CommonEffectNames.ConditionAggro_02, effectOnHead: true),
        new(ImmuneType.Fury, AddFury, RemoveFury),
    ];

    /// <param name="immune">Keeps the condition off.</param>
    /// <param name="enter">None for a condition that is only asked about.</param>
    /// <param name="effectName">The marker, one of the common effects.</param>
    public sealed record StateClass(
        ImmuneType immune, Action<HeroActor, HeroActor>? enter = null, Action<HeroActor>? leave = null, string? effectName = null,
        bool effectOnHead = false, float effectHeight = 0);

    /// <summary>Of a single condition.</summary>
    public static StateClass GetItem(UnusualCondition condition) => list[ConvertIndex(condition)];

    public static int ConvertIndex(UnusualCondition condition) => BitOperations.Log2((uint)condition);

    /// <summary>False when the row has no condition or the body is immune. Each true needs its <see cref="Remove"/>.</summary>
    public static bool Add(HeroActor defender, HeroActor attacker, BuffSpec buffSpec)
    {
        UnusualCondition condition = buffSpec.ConditionType;
        if (condition == UnusualCondition.None || defender.Is(GetItem(condition).immune)) return false;
        if (!defender.Is(condition))
        {
            CreateEffect(defender, condition);
            GetItem(condition).enter?.Invoke(defender, attacker);
        }

        defender.On(condition);
        if (buffSpec.AnimationSpeed != 0) defender.SetAnimSpeed(defender.CurrentActorSpeed / buffSpec.AnimationSpeed);
        return true;
    }

    /// <summary>Of two buffs with one condition, the first to end takes it away; each takes back its own change of speed.</summary>
    public static void Remove(HeroActor defender, BuffSpec buffSpec)
    {
        UnusualCondition condition = buffSpec.ConditionType;
        if (condition == UnusualCondition.None) return;
        if (buffSpec.AnimationSpeed != 0) defender.SetAnimSpeed(defender.CurrentActorSpeed * buffSpec.AnimationSpeed);
        if (!defender.Is(condition)) return;
        defender.Off(condition);
        defender.RemoveEffect(condition);
        GetItem(condition).leave?.Invoke(defender);
    }

    private static void CreateEffect(HeroActor actor, UnusualCondition condition)
    {
        StateClass state = GetItem(condition);
        if (state.effectName is null || Game.CommonEffectManager.GetEffect(state.effectName) is not { } marker) return;
        marker.SetParent(state.effectOnHead ? actor.actionControl.boxConnector.IndicatorPos : actor.Owner, Keep.Scale);
        marker.LocalPosition = Vector3.UnitY * state.effectHeight;
        actor.AddEffect(condition, marker);
    }
}
