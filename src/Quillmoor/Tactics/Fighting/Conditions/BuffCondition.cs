namespace Quillmoor;

/// <summary>Looks for a buff or debuff by its name, in any letter case.</summary>
public abstract class BuffCondition(string buffName) : TacticsConditionBase
{
    protected TacticsReturn IsOn(HeroActor? actor) =>
        Answer(actor.Exists() && (IsAmong(actor.buffControl.BuffList) || IsAmong(actor.buffControl.DebuffList)));

    private bool IsAmong(IReadOnlyList<BuffInstance> buffs)
    {
        for (int i = 0; i < buffs.Count; i++)
            if (buffName.Equals(buffs[i].buffSpec.UniqueName, StringComparison.OrdinalIgnoreCase)) return true;
        return false;
    }
}
