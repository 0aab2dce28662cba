namespace Quillmoor;

/// <summary>Whom a fighter takes on. The questions about its skills are in the other file of this class.</summary>
public static partial class TargetProcedure
{
    public enum TargetingPriority { Nearest, Farthest, LowestHpRatio, Tanker, Dealer, Archer, Magician, Supporter }

    public enum TargetingGroup { Enemy, Party }

    /// <param name="maxDistanceFromBase">From the actor's place in the formation; 0 for any distance.</param>
    public static HeroActor? FindAliveTarget(HeroActor actor, TargetingPriority priority, TargetingGroup group, float maxDistanceFromBase = 0) =>
        group == TargetingGroup.Enemy && FollowsAggro(actor)
            ? GetTargetActorByAggroPoint(actor, priority, group, maxDistanceFromBase)
            : FindAliveTargetByPriority(actor, priority, group, maxDistanceFromBase);

    /// <summary>Monsters and all who fight in an arena go for whoever has angered them most.</summary>
    public static bool FollowsAggro(HeroActor actor) => actor.IsEnemy || actor.Status.IsPvP;

    public static HeroActor? GetTargetActorByAggroPoint(HeroActor actor, TargetingPriority priority, TargetingGroup group, float maxDistanceFromBase)
    {
        // These conditions say who may be the target. By its table the body would choose somebody else again and again, and never strike.
        if (actor.Or(UnusualCondition.Confusion | UnusualCondition.Aggro | UnusualCondition.ClearAggro))
            return FindAliveTargetByPriority(actor, TargetingPriority.Nearest, group, maxDistanceFromBase);

        AggroPointControl aggro = actor.AggroPointControl;
        if (aggro.MaxAggroPointTarget is { } angriestAt) return angriestAt;
        if (FindAliveTargetByPriority(actor, priority, group, maxDistanceFromBase) is not { } first) return null;
        aggro.AddFirstTarget(first);
        return aggro.MaxAggroPointTarget;
    }

    public static HeroActor? FindAliveTargetByPriority(HeroActor? actor, TargetingPriority priority, TargetingGroup group, float maxDistanceFromBase)
    {
        if (actor?.ContainingLevel is null) return null;
        List<HeroActor>? candidates = GetTargetGroupAliveActors(actor, group, into: actor.skillHandler.Candidates);
        HeroActor? chosen = candidates is null ? null : SelectTargetInGroup(candidates, new(actor, priority, maxDistanceFromBase));
        candidates?.Clear();
        return chosen;
    }

    /// <summary>Of equals, the first.</summary>
    public static HeroActor? SelectTargetInGroup(List<HeroActor> candidates, in TargetSearch search)
    {
        HeroActor? chosen = null;
        float best = 0;
        foreach (HeroActor candidate in candidates)
            if (search.IsInRange(candidate) && search.CheckCondition(candidate))
                SelectOne(candidate, search.CalculateValue(candidate), search.SelectBigger, ref chosen, ref best);
        return chosen;
    }

    /// <summary>Those of the group who live and fight, as far as the actor's conditions let it see them. Null for the staff.</summary>
    /// <param name="into">Emptied and filled in place of a new list.</param>
    public static List<HeroActor>? GetTargetGroupAliveActors(HeroActor actor, TargetingGroup group, List<HeroActor>? into = null)
    {
        if (actor.HeroData.FoeType == ActorFoeType.NPC) return null;
        List<HeroActor> found = Emptied(into);
        if (GetPartyActors(actor) is not { } party) return found;
        if (actor.buffControl.DebuffList.Count == 0) SwitchOffTaunts(actor);

        bool isConfused = actor.Is(UnusualCondition.Confusion);
        List<HeroActor> source = group == TargetingGroup.Party || isConfused ? party : actor.OtherSide!;
        foreach (HeroActor candidate in source)
            if (candidate.IsFighting()) found.Add(candidate);

        if (group == TargetingGroup.Party) return found;
        if (isConfused) found.Remove(actor);
        else if (actor.Provoker is { } provoker && provoker.IsLiving()) ApplyTaunts(actor, provoker, found);
        return found;
    }

    /// <summary>The target of the first companion who has one that fights.</summary>
    public static HeroActor? FindFriendsTarget(HeroActor actor)
    {
        if (GetFriends(actor) is not { } friends) return null;
        foreach (HeroActor friend in friends)
            if (friend != actor && friend.ActionTargetActor.IsFighting()) return friend.ActionTargetActor;
        return null;
    }

    public static List<HeroActor>? GetFriends(HeroActor actor) => actor.OwnSide;

    /// <summary>Null for somebody who takes no side.</summary>
    public static List<HeroActor>? GetPartyActors(HeroActor actor) =>
        actor.HeroData.FoeType is ActorFoeType.Friend or ActorFoeType.Enemy ? actor.OwnSide : null;

    public static List<HeroActor>? GetEnemyActors(HeroActor actor)
    {
        if (actor.HeroData.FoeType == ActorFoeType.NPC) return null;
        if (GetPartyActors(actor) is not { } party) return [];
        return actor.Is(LimitedAction.TargetIdentify) && party.Count > 1 ? party : actor.OtherSide;
    }

    internal static List<HeroActor> Emptied(List<HeroActor>? list)
    {
        list?.Clear();
        return list ?? [];
    }

    private static void SelectOne(HeroActor candidate, float value, bool selectBigger, ref HeroActor? chosen, ref float best)
    {
        if (chosen is not null && !(selectBigger ? value > best : value < best)) return;
        chosen = candidate;
        best = value;
    }

    private static void SwitchOffTaunts(HeroActor actor)
    {
        if (actor.Is(UnusualCondition.Aggro)) actor.Off(UnusualCondition.Aggro);
        if (actor.Is(UnusualCondition.ClearAggro)) actor.Off(UnusualCondition.ClearAggro);
    }

    private static void ApplyTaunts(HeroActor actor, HeroActor provoker, List<HeroActor> opponents)
    {
        if (actor.Is(UnusualCondition.Aggro) && opponents.Contains(provoker))
        {
            opponents.Clear();
            opponents.Add(provoker);
        }

        if (actor.Is(UnusualCondition.ClearAggro) && opponents.Count > 1) opponents.Remove(provoker);
    }
}
