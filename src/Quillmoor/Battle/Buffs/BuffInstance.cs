namespace Quillmoor;

/// <summary>A buff or debuff that is running on a body. All that it gives or takes holds from its start to its end.</summary>
public sealed class BuffInstance
{
    public readonly BuffSpec buffSpec;

    /// <summary>Who gave it. That body may be gone by now.</summary>
    public readonly HeroActor attacker;
    public readonly HeroActor ownerActor;

    private readonly Action<HeroActor, HeroActor?, float>? dotFunc;

    /// <summary>Fixed at the start, with the stats of that moment.</summary>
    private readonly float dotValue;
    private SceneObject? effect;
    private float elapsedTime;
    private int dotCount, stackCount = 1;
    private bool hasEnteredCondition;

    private BuffInstance(BuffSpec spec, HeroActor attacker, HeroActor owner)
    {
        buffSpec = spec;
        this.attacker = attacker;
        ownerActor = owner;
        if (spec is { Heal: not 0, BuffType: BuffType.Buff })
        {
            dotValue = BattleProcedure.CalculateHealing(owner.HeroData, spec);
            dotFunc = BattleProcedure.HealOverTime;
        }
        else if (spec.DamageValue != 0 || spec.MagicalDamageValue != 0)
        {
            dotValue = BattleProcedure.CalculateDamageByBuff(attacker.HeroData, owner.HeroData, spec).FinalDamageValue;
            dotFunc = BattleProcedure.DamageOverTime;
        }
    }

    public bool HasEnded { get; private set; }

    /// <summary>Null for a row that only cuts the owner's health, which is done at once.</summary>
    public static BuffInstance? Create(BuffSpec spec, HeroActor attacker, HeroActor owner)
    {
        if (spec.CutHP > 0)
        {
            HeroProcedure.ModifyCurrentHP(owner.HeroData, (int)(owner.HeroData.Parameters.CurHP * (1 - spec.CutHP)));
            return null;
        }

        BuffInstance instance = new(spec, attacker, owner);
        instance.Start();
        return instance;
    }

    public bool IsExpire() => elapsedTime >= buffSpec.Duration;

    public float RemainTime() => buffSpec.Duration - elapsedTime;

    /// <summary>A tick may kill the owner, and so end this and all other buffs.</summary>
    public void Update(float delta)
    {
        elapsedTime += delta;
        ProcessDot();
    }

    /// <summary>The same row is given again: it starts anew, or turns into its next one when the stack is full.</summary>
    public void Overlap()
    {
        if (stackCount < buffSpec.MaxStack) stackCount++;
        else NextBuff();
        elapsedTime = 0;
    }

    /// <summary>Does nothing a second time.</summary>
    /// <param name="forceRemove">Ends it early: no relay, no last blow and no last effect.</param>
    public void End(bool forceRemove)
    {
        if (HasEnded) return;
        HasEnded = true;
        SubParameters();
        LeaveCondition();
        ownerActor.Off(buffSpec.ImmuneType);
        effect?.Destroy();
        if (forceRemove) return;

        RelayBuff();
        ProcessLastDamage();
        ShowLastEffect();
    }

    /// <summary>The rest of the buff goes on.</summary>
    public void LeaveCondition()
    {
        if (hasEnteredCondition) ConditionProcedure.Remove(ownerActor, buffSpec);
        hasEnteredCondition = false;
    }

    private void Start()
    {
        AddParameters();
        hasEnteredCondition = ConditionProcedure.Add(ownerActor, attacker, buffSpec);
        ownerActor.On(buffSpec.ImmuneType);
        ShowEffect();
    }

    private void ProcessDot()
    {
        if (dotFunc is null || buffSpec.Cycle == 0) return;
        int ticks = (int)(elapsedTime / buffSpec.Cycle);
        if (ticks == dotCount) return;
        dotCount = ticks;
        dotFunc(ownerActor, attacker, dotValue);
    }

    private void NextBuff()
    {
        if (buffSpec.NextBuffSpec is not { } next) return;
        ownerActor.RemoveBuff(this, forceRemove: true);
        ownerActor.AddBuff(next, attacker);
    }

    private void RelayBuff()
    {
        if (buffSpec.RelayBuffSpec is { } relay) ownerActor.AddBuff(relay, attacker);
    }

    private void ProcessLastDamage()
    {
        if (buffSpec.LastDamageValue <= 0) return;
        BuffSpec blow = new() { DamageValue = buffSpec.LastDamageValue };
        BattleProcedure.DamageContext context = BattleProcedure.CalculateDamageByBuff(attacker.HeroData, ownerActor.HeroData, blow);
        BattleProcedure.DamageAtLast(ownerActor, attacker, context.FinalDamageValue);
    }

    private void AddParameters()
    {
        ChangeStats(sign: 1);
        if (buffSpec.Shield != 0) ownerActor.AddShield(this, buffSpec.Shield);
    }

    private void SubParameters()
    {
        ChangeStats(sign: -1);
        ownerActor.RemoveShield(this);
    }

    private void ChangeStats(float sign)
    {
        ActorParameter stats = ownerActor.HeroData.Parameters;
        foreach ((ParamType stat, float value) in buffSpec.AddBuffs) stats.AddBuffSpecValue(buffSpec.BuffType, stat, sign * value);
        foreach ((ParamType stat, float value) in buffSpec.MulBuffs) stats.MulBuffSpecValue(buffSpec.BuffType, stat, sign * value);
    }

    private void ShowEffect() => effect = CreateEffect(buffSpec.EffectName, buffSpec.EffectLocationType);

    /// <summary>It ends by itself.</summary>
    private void ShowLastEffect() => CreateEffect(buffSpec.LastEffectName, BuffEffectLocationType.Body);

    private SceneObject? CreateEffect(string? name, BuffEffectLocationType location)
    {
        if (CommonCalculator.IsEmptyOrNoneString(name) || !attacker.Exists()) return null;
        SceneObject? made = attacker.EffectManager.GetEffect(name!);
        made?.SetParent(location == BuffEffectLocationType.Head ? ownerActor.actionControl.boxConnector.IndicatorPos : ownerActor.Owner, Keep.Scale);
        return made;
    }
}
