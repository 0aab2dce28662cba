namespace Quillmoor;

/// <summary>
/// Shows the faces of a party that waits for its next foes. Only the figure turns: its body goes on looking to where they will come from.
/// </summary>
public sealed class HeroActorGlance : SceneComponent
{
    /// <summary>For a body on the left, when 180 degrees face the viewer.</summary>
    private const float FacingTheMiddle = 146;

    private const float DegreesPerSecond = 540;

    public HeroActor actor;

    private float turned;

    private bool IsWaiting => actor is
    {
        HeroData.FoeType: ActorFoeType.Friend,
        Status.IsInBattle: false,
        actorState.IsBattleStanding: true,
        ContainingLevel: { IsInnLevel: false, IsHuntingDungeonLevel: false },
    };

    protected override void LateFrame()
    {
        float wanted = IsWaiting ? TowardsTheViewer() : 0, step = DegreesPerSecond * GameTime.Step;
        if (turned == wanted) return;
        turned += Math.Clamp(wanted - turned, -step, step);
        foreach (SceneObject figure in actor.BaseModelObjects) figure.LocalAngles = new(0, turned, 0);
    }

    /// <summary>Three quarters of the face, and those on both sides look at one another.</summary>
    private float TowardsTheViewer()
    {
        float middle = actor.ContainingLevel?.LvRendering?.Owner.Position.X ?? 0;
        return MathF.IEEERemainder((Owner.Position.X < middle ? FacingTheMiddle : -FacingTheMiddle) - Owner.Angles.Y, 360);
    }
}
