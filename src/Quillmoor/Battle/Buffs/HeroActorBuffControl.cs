namespace Quillmoor;

/// <summary>The buffs and the debuff on one body.</summary>
public sealed partial class HeroActorBuffControl : SceneComponent
{
    public HeroActor OwnerActor;

    /// <summary>Hits taken as stone. A petrification that runs out leaves its count to the next.</summary>
    public int petrifyHitCount;

    /// <summary>In the order of arrival.</summary>
    public List<BuffInstance> BuffList { get; } = [];

    public List<BuffInstance> DebuffList { get; } = [];

    /// <summary>Whether a buff takes hold against the body's resistance to its condition.</summary>
    public static bool GetChance(float chance, BuffSpec buffSpec, HeroActor actor) =>
        Game.RandomGenerator.NextSingle() < chance - ResistanceTo(buffSpec.ConditionType, actor.HeroData.Parameters);

    /// <summary>Tries the buff of the owner's current skill on the owner.</summary>
    public void SelfBuff()
    {
        if (OwnerActor.CurrentSkillSpec is { TargetBuffSpec: { } buff } skill && GetChance(skill.TargetBuffChance, buff, OwnerActor))
            AddBuff(buff, OwnerActor);
    }

    /// <summary>Tries the buff of one of the owner's skills on a target.</summary>
    public void TargetBuff(HeroActor target, SkillSpec? skill)
    {
        if (skill?.TargetBuffSpec is not { } buff) return;
        if (GetChance(skill.TargetBuffChance, buff, target)) target.AddBuff(buff, OwnerActor);
        else target.skillHandler.ShowSkillBuffIgnored();
    }

    /// <summary>The dead, the immune and those who have no room refuse it silently.</summary>
    public void AddBuff(BuffSpec buffSpec, HeroActor attacker)
    {
        if (!OwnerActor.AmIAlive) return;
        if (Find(buffSpec) is { } running)
        {
            running.Overlap();
            return;
        }

        bool hasRoom = buffSpec.BuffType == BuffType.Debuff ? MakeRoomForDebuff(buffSpec) : MakeRoomForBuff(buffSpec);
        if (hasRoom && BuffInstance.Create(buffSpec, attacker, OwnerActor) is { } instance) ListOf(buffSpec.BuffType).Add(instance);
    }

    /// <param name="forceRemove">Also one whose row can't be removed.</param>
    public bool RemoveBuff(BuffInstance? instance, bool forceRemove)
    {
        if (instance is null || !(forceRemove || instance.buffSpec.IsRemove)) return false;
        instance.End(forceRemove: true);
        int slot = BuffList.IndexOf(instance);
        ListOf(instance.buffSpec.BuffType).Remove(instance);
        if (slot >= 0 && OwnerActor.buffIconController.Exists()) OwnerActor.buffIconController.RemoveBuffIcon(slot);
        return true;
    }

    /// <summary>So many of those that can be removed, the oldest first.</summary>
    public void Remove(BuffType type, int count)
    {
        List<BuffInstance> list = ListOf(type);
        for (int i = 0; i < list.Count && count > 0;)
        {
            if (RemoveBuff(list[i], forceRemove: false)) count--;
            else i++;
        }
    }

    public BuffInstance? Find(BuffSpec buffSpec)
    {
        foreach (BuffInstance instance in ListOf(buffSpec.BuffType))
            if (instance.buffSpec == buffSpec) return instance;
        return null;
    }

    /// <summary>A new list of the debuffs that cause it.</summary>
    public List<BuffInstance> Find(UnusualCondition condition) => DebuffList.FindAll(debuff => debuff.buffSpec.ConditionType == condition);

    public void ClearDebuff() => EndAll(DebuffList);

    public void ClearAll()
    {
        EndAll(BuffList);
        EndAll(DebuffList);
    }

    protected override void EachFrame()
    {
        Advance(BuffList);
        Advance(DebuffList);
    }

    private static float ResistanceTo(UnusualCondition condition, ActorParameter stats) => condition switch
    {
        UnusualCondition.Stun => stats.ResistStun(),
        UnusualCondition.Petrify => stats.ResistPetrify(),
        UnusualCondition.Freezing => stats.ResistFreeze(),
        UnusualCondition.Confusion => stats.ResistConfusion(),
        UnusualCondition.Silence => stats.ResistSilence(),
        UnusualCondition.Poison => stats.ResistPoison(),
        UnusualCondition.Burn => stats.ResistBurn(),
        UnusualCondition.Bleed => stats.ResistBleed(),
        _ => 0,
    };

    private static bool Protects(BuffSpec buff, BuffSpec debuff) =>
        debuff.ConditionType != UnusualCondition.None && buff.ImmuneType == ConditionProcedure.GetItem(debuff.ConditionType).immune;

    /// <summary>A tick, a last blow or a relay may change the list, or empty it.</summary>
    private static void Advance(List<BuffInstance> list)
    {
        for (int i = 0; i < list.Count;)
        {
            BuffInstance instance = list[i];
            instance.Update(GameTime.Step);
            if (instance.IsExpire()) instance.End(forceRemove: false);
            if (instance.HasEnded) list.Remove(instance);
            else i++;
        }
    }

    private static void EndAll(List<BuffInstance> list)
    {
        for (int i = 0; i < list.Count; i++) list[i].End(forceRemove: true);
        list.Clear();
    }

    private List<BuffInstance> ListOf(BuffType type) => type == BuffType.Debuff ? DebuffList : BuffList;

    private bool MakeRoomForBuff(BuffSpec buff)
    {
        if (BuffList.Count >= BuffSpec.buffMax) Remove(BuffType.Buff, count: 1);
        if (BuffList.Count >= BuffSpec.buffMax) return false;
        for (int i = DebuffList.Count - 1; i >= 0; i--)
            if (Protects(buff, DebuffList[i].buffSpec)) RemoveBuff(DebuffList[i], forceRemove: false);
        return true;
    }

    private bool MakeRoomForDebuff(BuffSpec debuff)
    {
        foreach (BuffInstance buff in BuffList)
            if (Protects(buff.buffSpec, debuff)) return false;
        if (DebuffList.Count >= BuffSpec.debuffMax) Remove(BuffType.Debuff, count: 1);
        return DebuffList.Count < BuffSpec.debuffMax;
    }
}
