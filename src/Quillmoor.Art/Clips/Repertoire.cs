/*
 * Sets up the two base stances for one manner and lists every clip under its name. The constructor
 * derives calm from the weapon and shield, then ready from calm, and the other stances are built
 * on these two. All calls the methods that make the motions, choosing by trade and blow where
 * bodies differ. The anatomy tests below it in the constructor's wake steer the gaits and their
 * foot cues. Since the stances are copied by with expressions, making one clip doesn't disturb
 * another.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

/// <summary>Everything that a body of one manner can do. Motions start and end in one of two stances: calm, or ready to fight.</summary>
internal sealed partial class Repertoire
{
    private readonly Manner manner;
    /// <summary>
    /// The common seams between clips: peaceful ones meet in calm and fighting ones mostly in
    /// ready, so a new clip should start and end in one of them to follow on without a jerk.
    /// </summary>
    private readonly Stance calm, ready;

    public Repertoire(Manner manner)
    {
        this.manner = manner;
        calm = new()
        {
            Left = Arm.Hanging,
            Right = manner.IsArmed ? Arm.WithWeapon : Arm.Hanging,
            Main = new(0, -88, 26),
            Off = new(0, manner.HasShield ? 40 : 48, 0)
        };
        // Must come before ready is made, which copies from calm whatever it doesn't set itself.
        if (manner.HasShield) calm.Left = Arm.WithShield;
        else if (manner.Blow == Blow.Shoot) calm.Left = Arm.WithBow;
        // The torso is turned by -12 and the head by 12, so the body stands at an angle while the
        // face still looks ahead. A thrusting weapon is held at 66 and others at 38.
        ready = calm with
        {
            Torso = new(6, -12, 0),
            Head = new(-5, 12, 0),
            Crouch = 17,
            LeftLeg = new(10, 0, 9),
            RightLeg = new(-10, 0, 9),
            Left = new(30, 20, 16, 56),
            Right = new(30, 36, 18, 58),
            Main = new(manner.Blow == Blow.Thrust ? 66 : 38, 0, 16),
            Off = new(0, 14, 0),
        };

        // at the side: a bow before the belly is hidden by its owner from behind, and a shield hides him from the front
        if (manner.Blow == Blow.Shoot) (ready.Left, ready.Off) = (new(46, 62, 14, 22), new(0, 62, 0));
        else if (manner.HasShield) (ready.Left, ready.Off) = (new(30, 62, 18, 32), new(0, 44, 0));
    }

    private bool Floats => manner.Anatomy is Anatomy.Flyer or Anatomy.Ghost;

    /// <summary>
    /// Walk and Run leave out the foot cues for these bodies.
    /// </summary>
    private bool HasNoFeet => Floats || manner.Anatomy == Anatomy.Creeper;

    private bool Hops => manner.Anatomy is Anatomy.Blob or Anatomy.Chest;

    /// <summary>
    /// The list is built anew at each call. Forging and WarmUp("01", ...) give the same three
    /// names, so only one of them may be in it; a start, its loop and its end share a stance and
    /// should be changed together.
    /// </summary>
    public IEnumerable<(string Name, Motion Motion)> All() =>
    [
        ("Stand_01", Breathing(calm, 2.8f)),
        ("BStand_01", manner.Trade == Trade.Anvil ? Breathing(AtAnvil, 1.6f) : OnGuard()),
        ("Idle_01", Idle()),
        ("Walk_01", Walk(calm, swingsArms: true)),
        ("Walk_02", Walk(ready with { Crouch = 8 }, swingsArms: false)),
        ("Run_01", Run(calm, swingsArms: true)),
        ("Run_02", Run(ready with { Crouch = 0 }, swingsArms: false)),
        ("MakingWalk_01", Walk(Carrying, swingsArms: false)),
        ("TurnL_01", Turn(1)),
        ("TurnR_01", Turn(-1)),
        ("SitStart_01", SitDown()),
        ("SitLoop_01", Sitting()),
        ("SitEnd_01", StandUp()),
        ("Drinking_01", Drink()),
        ("Rank1SitLoop_01", Enthroned()),
        ("SleepLStart_01", GoToBed(1)),
        ("SleepLLoop_01", Sleeping(1)),
        ("SleepLEnd_01", GetUp(1)),
        ("SleepRStart_01", GoToBed(-1)),
        ("SleepRLoop_01", Sleeping(-1)),
        ("SleepREnd_01", GetUp(-1)),
        ("Attack_01", Attack(Usual)),
        ("Attack_02", Attack(Second)),
        ("Skill_01", Mighty(Heavy)),
        ("Skill_02", manner.Blow == Blow.Shoot ? Mighty(Volley) : Whirl()),
        ("Skill_03", manner.Blow == Blow.Dig ? Tunnel() : Leap()),
        ("Skill_04", Conjure()),
        ("Skill_05", Rally()),
        ("Skill_06", Flurry()),
        .. manner.Trade == Trade.Anvil ? Forging() : WarmUp("01", Finale),
        .. WarmUp("02", Second),
        .. WarmUp("03", Casting),
        ("Hit_01", Flinch()),
        ("DownStart_01", Fall()),
        ("DownLoop_01", Lying()),
        ("DownEnd_01", Recover()),
        ("Stun_01", Dizzy()),
        ("Die_01", Die()),
        ("Teleport_01", Appear()),
        ("BattleCryStart_01", CheerStart()),
        ("BattleCryLoop_01", Cheer()),
        ("BattleCryEnd_01", CheerEnd()),
        ("FusionStart_01", TakeOff()),
        ("FusionLoop_01", Hover()),
        ("GetEng_01", Awaken()),
        ("GiveEng_01", Bestow()),
        ("MineStart_01", new Timeline(calm).To(.36f, Pounding.Back)),
        ("MineLoop_01", Hammering(Pounding.Back, Pounding.Blow, .9f)),
        ("MineEnd_01", new Timeline(Pounding.Back).To(.3f, Wiping).To(.35f, Wiping with { Right = new(120, 50, 0, 60) }).To(.3f, calm)),
    ];

    /// <summary>Breathes, shifts the weight and looks about.</summary>
    private static Motion Breathing(Stance stance, float length) => Cycle(length, turn =>
    {
        float breath = Wave(turn), sway = Wave(turn, .2f);
        Stance life = new() { Stretch = .014f * breath, Root = new(0, 0, 1.2f * sway), Torso = new(1.5f * breath, 2 * sway, -1.5f * sway) };
        // The with binds before the plus: Head and Wind are set on the small difference, not on
        // the result, so the stance keeps its own head angle and the glance is added to it.
        return stance + life.Arms(new(0, 0, 2.5f * breath, 3 * breath)) with { Head = new(-1.2f * breath, 7 * Wave(turn, .3f), 2 * sway), Wind = 2 };
    });

    private Motion OnGuard() => Cycle(1.4f, turn =>
    {
        // Two bobs to a cycle of 1.4 seconds, with the crouch going between 12 and 22 about the 17
        // of ready. The late wave lags behind, so torso, head, arms and weapon follow the knees
        // and don't move as one block.
        float bob = Wave(2 * turn), late = Wave(2 * turn, -.15f);
        Stance life = new() { Crouch = 5 * bob, Torso = new(2 * late, 3 * Wave(turn), 0), Head = new(2 * late, 0, 0), Main = new(4 * late, 0, 0) };
        return ready + life.Arms(new(-3 * late)) with { Root = new(0, 0, 1.5f * Wave(turn)), Wind = 4 };
    });
}
