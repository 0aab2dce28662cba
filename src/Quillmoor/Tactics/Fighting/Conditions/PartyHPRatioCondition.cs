namespace Quillmoor;

public abstract class PartyHPRatioCondition : TacticsConditionBase
{
    /// <summary>The health of the living on the body's side, all taken together, in percent. Null when there are none.</summary>
    protected static float? PartyPercent(HeroActor actor)
    {
        if (TargetProcedure.GetPartyActors(actor) is not { } party) return null;
        float current = 0, most = 0;
        foreach (HeroActor member in party)
        {
            if (!member.IsLiving()) continue;
            current += member.HeroData.Parameters.CurHP;
            most += MathF.Round(member.HeroData.Parameters.MaxHP(heroOnly: false));
        }

        return most > 0 ? current / most * 100 : null;
    }
}
