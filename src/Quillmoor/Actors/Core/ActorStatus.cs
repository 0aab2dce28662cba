namespace Quillmoor;

/// <summary>What is true of a body for the moment: its flags, its time in the level and the cool-downs of its skills. Never saved.</summary>
public sealed partial class ActorStatus(Actor ownerActor)
{
    /// <summary>A flag has changed since the owner's last step.</summary>
    public bool IsDirty = true;

    /// <summary>Game seconds since the body has entered its level.</summary>
    public float LevelElapsedInS;

    private readonly OrderedDictionary<string, CoolDown> coolDowns = [];

    private readonly record struct CoolDown(float Elapsed, bool IsReady);

    /// <summary>A counter, not a bit, so that reasons against skills can overlap.</summary>
    public int FlagIsActiveSkillUsable { get; private set; }

    public bool IsActiveSkillUsable => IsPositive(FlagIsActiveSkillUsable);

    public static int AddCount(int counter, bool set) => set ? counter + 1 : counter - 1;

    public static bool IsPositive(int value) => value > 0;

    /// <summary>Calls nest: each false needs its own true.</summary>
    public void SetIsActiveSkillUsable(bool value) => FlagIsActiveSkillUsable = AddCount(FlagIsActiveSkillUsable, value);

    public void Update()
    {
        LevelElapsedInS += GameTime.Step;
        AccumAllActiveSkillCool(GameTime.Step);
    }

    /// <summary>An active skill only begins to cool down with its first reset.</summary>
    public void ResetSkillCool(SkillSpec skill)
    {
        if (skill.Type == SkillType.Active) coolDowns[skill.SkillName] = default;
    }

    public void AccumAllActiveSkillCool(float delta)
    {
        if (coolDowns.Count == 0 || ownerActor is not HeroActor { HeroData.HeroSkill: { } skills }) return;
        for (int i = 0; i < coolDowns.Count; i++)
            if (skills.FindActiveSkill(coolDowns.GetAt(i).Key) is { } skill) AccumAllActiveSkillCool(skill, delta);
    }

    public void AccumAllActiveSkillCool(SkillSpec skill, float delta)
    {
        coolDowns.TryGetValue(skill.SkillName, out CoolDown coolDown);
        if (coolDown.IsReady) return;
        float elapsed = coolDown.Elapsed + delta;
        coolDowns[skill.SkillName] = new(elapsed, IsReady: skill.CoolTime <= elapsed);
    }

    public bool IsSkillCoolDowned(SkillSpec skill) =>
        skill.Type != SkillType.Active || (coolDowns.TryGetValue(skill.SkillName, out CoolDown coolDown) && coolDown.IsReady);

    public float SecondsToCoolDown(SkillSpec skill) =>
        coolDowns.TryGetValue(skill.SkillName, out CoolDown coolDown) ? MathF.Max(0, skill.CoolTime - coolDown.Elapsed) : skill.CoolTime;

    public string ToDebugString(HeroData heroData)
    {
        string text = heroData.OwnerPartyID != 0 ? $"party:{heroData.OwnerPartyID}\n" : "no party\n";
        if (IsPickable) text += "Pickable\n";
        if (MustGoDungeonGate) text += "MustGoDungeonGate\n";
        if (IsPvP) text += "IsPVP\n";
        return text;
    }
}
