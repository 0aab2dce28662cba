/*
 * Moves the show parts of the cabinet on the real clock, at the word of SlotMachinePlay: IsExcited
 * sets the pace of the bulbs, PullLever goes with the start of a spin and Celebrate with a win.
 */
namespace Quillmoor;

/// <summary>What moves on the slot machine for show: the bulbs, the lever, and the medals that spring out after a win.</summary>
public sealed class SlotMachineCabinet : SceneComponent
{
    private const float CalmSeconds = .7f, ExcitedSeconds = .14f, LeverSeconds = .18f, LeverDown = -.7f;
    private const int ShowerCount = 14, MedalSize = 64;
    private const float ShowerSeconds = 1.3f, ShowerDelay = .05f, ShowerReach = 340, ShowerRise = 1500, ShowerFall = 2300;

    /// <summary>Every other bulb; the two sets take turns.</summary>
    public SceneObject EvenBulbs, OddBulbs;
    public SceneObject Lever, Shower;
    private float sinceBlink;

    public bool IsExcited { get; set; }

    public void PullLever()
    {
        Game.GlobalEffectSoundManager.PlaySlotSpinSound();
        Tween.Scale(Lever, new(1, LeverDown, 1), LeverSeconds, Clock.Real).Repeat(Loops.Swing, 2);
    }

    public void Celebrate()
    {
        Game.GlobalEffectSoundManager.PlaySlotWinSound();
        for (int i = 0; i < ShowerCount; i++)
        {
            float reach = (Game.RandomGenerator.NextSingle() * 2 - 1) * ShowerReach;
            SceneObject medal = Kit.Picture("Medal", Kit.IconOf(CostType.Medal), MedalSize).Scaled(0);
            Shower.Add(medal);
            // The height is (1500 - 2300t)t: a peak of about 245 at t = .33, back at the start at
            // .65, and 800 below it at the end. Scale 0 hides a medal until its delay is over; the
            // last starts after .65 seconds.
            Tween.Value(medal, 0, 1, ShowerSeconds, Clock.Real, t => medal.Scaled(1).At(reach * t, (ShowerRise - ShowerFall * t) * t), Ease.Linear)
                .After(i * ShowerDelay).Then(medal.Destroy);
        }
    }

    protected override void EachFrame()
    {
        if ((sinceBlink += GameTime.RealStep) < (IsExcited ? ExcitedSeconds : CalmSeconds)) return;
        sinceBlink = 0;
        // Even becomes the opposite of what odd has just taken over from it, so exactly one set is
        // lit after a swap.
        OddBulbs.Active = EvenBulbs.Active;
        EvenBulbs.Active = !OddBulbs.Active;
    }
}
