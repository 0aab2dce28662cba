namespace Quillmoor;

/// <summary>
/// Shows the faces of a party that waits for its next foes, and that of a boss whoever stands behind him. Only the figure turns: its body goes on
/// looking to where they will come from, or at whom it fights.
/// </summary>
public sealed class HeroActorGlance : SceneComponent
{
    /// <summary>For a body on the left, when 180 degrees face the viewer.</summary>
    private const float FacingTheMiddle = 146;

    private const float DegreesPerSecond = 540;

    /// <summary>The farthest that a boss is seen to look away from the viewer, unless he aims at a place that all should know.</summary>
    private const float MostOfBoss = 46;

    public HeroActor actor;

    /// <summary>By how much the figure is turned on its body, and where it looks then; 0 is at the viewer.</summary>
    private float turned, look;

    private bool IsWaiting => actor is
    {
        HeroData.FoeType: ActorFoeType.Friend,
        Status.IsInBattle: false,
        actorState.IsBattleStanding: true,
        ContainingLevel: { IsInnLevel: false, IsHuntingDungeonLevel: false },
    };

    private bool IsBossInFight => actor is
    {
        HeroData: { FoeType: not ActorFoeType.Friend, HeroSpec.IsBoss: true }, Status.IsInBattle: true, AmIAlive: true,
    };

    private bool IsAiming => actor is { actorState.IsAttacking: true, CurrentSkillSpec: { } skill } && skill switch
    {
        { SkillRangeType: SkillRangeType.Box } or { SkillRangeType: SkillRangeType.Circle, SkillRangeDegree: < 360 } => true,
        { SkillHandler: SkillHandler.StraightProjectile or SkillHandler.StraightPiercingProjectile } => true,
        _ => false,
    };

    protected override void LateFrame()
    {
        float before = turned, step = DegreesPerSecond * GameTime.Step;
        if (IsBossInFight)
        {
            // He always turns by way of the viewer, never by way of his back.
            float body = MathF.IEEERemainder(Owner.Angles.Y - 180, 360), wanted = IsAiming ? body : Math.Clamp(body, -MostOfBoss, MostOfBoss);
            look += Math.Clamp(wanted - look, -step, step);
            turned = look - body;
        }
        else
        {
            float wanted = IsWaiting ? TowardsTheViewer() : 0;
            turned += Math.Clamp(wanted - turned, -step, step);
            look = MathF.IEEERemainder(Owner.Angles.Y + turned - 180, 360);
        }

        if (turned == before) return;
        foreach (SceneObject figure in actor.BaseModelObjects) figure.LocalAngles = new(0, turned, 0);
    }

    /// <summary>Three quarters of the face, and those on both sides look at one another.</summary>
    private float TowardsTheViewer()
    {
        float middle = actor.ContainingLevel?.LvRendering?.Owner.Position.X ?? 0;
        return MathF.IEEERemainder((Owner.Position.X < middle ? FacingTheMiddle : -FacingTheMiddle) - Owner.Angles.Y, 360);
    }
}
