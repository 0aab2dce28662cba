using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Clips;

/// <summary>Turns stances into the bones of each anatomy, in the game's axes.</summary>
internal static class Posing
{
    /// <summary>Seconds of a wing beat, a wobble or a bob, which go on through all clips.</summary>
    public static float BeatOf(Anatomy anatomy) => anatomy switch { Anatomy.Flyer => .36f, Anatomy.Ghost => 1.5f, _ => .8f };

    /// <param name="before">The stance a moment ago: loose parts trail behind.</param>
    /// <param name="beat">From -1 to 1.</param>
    public static void Write(Anatomy anatomy, Stance now, in Stance before, float beat, Pose pose)
    {
        Stance shown = Adapt(anatomy, now, beat);
        Trunk(shown, pose);
        Limbs(shown, pose);
        Trail(now, before, beat, pose);
        float awake = 1 - now.Lie;
        // a long tail would go through the floor
        if (anatomy is Anatomy.Stubby or Anatomy.Winged) pose[(int)Bone.Tail].Angles.X -= 76 * now.Lie;
        switch (anatomy)
        {
            case Anatomy.Winged:
                pose[(int)Bone.Back].Scale = new(1 + (.14f * beat - .06f) * awake, 1 - .08f * beat * awake, 1 - .5f * beat * awake);
                break;
            case Anatomy.Flyer:
                float flap = (38 * beat + .25f * now.Left.Raise - 8) * awake;
                pose.Turn(Bone.ArmL, new(0, -.3f * now.Left.Bend, flap));
                pose.Turn(Bone.ArmR, new(0, .3f * now.Left.Bend, -flap));
                break;
            case Anatomy.Crawler:
                Scuttle(pose, 1, Bone.ArmL, Bone.LegL, Bone.ShinL, now.Left, now.LeftLeg, now.Lie * (26 + 8 * beat));
                Scuttle(pose, -1, Bone.ArmR, Bone.LegR, Bone.ShinR, now.Right, now.RightLeg, now.Lie * (26 - 8 * beat));
                break;
        }
    }

    public static void Turn(this Pose pose, Bone bone, Vector3 degrees) => pose[(int)bone].Angles = new(degrees.X, -degrees.Y, -degrees.Z);

    /// <summary>Whoever faces a viewer that looks down on him looks up, or hats and fringes would hide all eyes.</summary>
    /// <param name="facing">1 face to face, -1 from behind.</param>
    /// <param name="tilt">Degrees by which the viewer looks down.</param>
    public static void LookUp(Pose pose, float facing, float tilt)
    {
        const float Unnoticed = 10, Stiffness = 24;
        float part = Curves.Smooth(Math.Clamp(2 * facing - .4f, 0, 1)) * (1 - Support.Of(pose).Lie);
        if (part <= 0 || tilt <= Unnoticed) return;
        float bowed = pose[(int)Bone.Root].Angles.X + pose[(int)Bone.Torso].Angles.X + pose[(int)Bone.Head].Angles.X;
        pose[(int)Bone.Head].Angles.X -= part * Math.Clamp(bowed + tilt - Unnoticed, 0, Stiffness);
    }

    /// <summary>Lets the arm hang whose thing has been put away, as far as it was only carrying that.</summary>
    public static void LowerArm(Pose pose, Bone thing, bool isShield)
    {
        Support support = Support.Of(pose);
        if (thing == Bone.Main) Lower(Bone.ArmR, Bone.ForeR, -1, Arm.WithWeapon, support.RightCarries);
        else Lower(Bone.ArmL, Bone.ForeL, 1, isShield ? Arm.WithShield : Arm.WithBow, support.LeftCarries);

        void Lower(Bone upper, Bone lower, int side, Arm lifted, float part)
        {
            Arm hanging = Arm.Hanging;
            Vector3 lift = new(lifted.Raise - hanging.Raise, side * (lifted.Turn - hanging.Turn), side * (lifted.Spread - hanging.Spread));
            pose[(int)upper].Angles += part * lift;
            pose[(int)lower].Angles.X += part * (lifted.Bend - hanging.Bend);
        }
    }

    /// <summary>What has no knees squashes or sinks, and everything lies down in its own way.</summary>
    private static Stance Adapt(Anatomy anatomy, Stance stance, float beat)
    {
        float awake = 1 - stance.Lie;
        switch (anatomy)
        {
            case Anatomy.Blob:
                float stretch = MathF.Max(-.55f, 2 * stance.Stretch - .007f * stance.Crouch - .5f * stance.Lie + .03f * beat);
                return stance with { Stretch = stretch, Torso = stance.Torso * .5f, Head = default, Crouch = 0 };
            case Anatomy.Crawler or Anatomy.Creeper:
                // a shell lies on its side
                stance.Root.Z += (anatomy == Anatomy.Creeper ? 90 : 180) * stance.Lie;
                return stance with
                {
                    Stretch = stance.Stretch - .005f * stance.Crouch,
                    Torso = stance.Torso * .6f,
                    Head = stance.Head * .6f,
                    Crouch = 0,
                };
            case Anatomy.Flyer or Anatomy.Ghost:
                stance.Shift.Y += (-.05f * beat - .004f * stance.Crouch) * awake;
                stance.Root += stance.Torso * .8f;
                stance.Torso = default;
                stance.Head = default;
                stance.Crouch = 0;
                break;
            case Anatomy.Chest:
                stance.Head = new(-MathF.Max(0, 13 + 4 * beat + 42 * stance.Shout - 16 * stance.Shut), 0, 0);
                stance.Stretch -= .004f * stance.Crouch;
                stance.Torso *= .6f;
                stance.Crouch = 0;
                stance.Shout = 0;
                break;
            case Anatomy.Stubby or Anatomy.Winged:
                stance.Stretch -= .002f * stance.Crouch;
                stance.Crouch *= .5f;
                stance.Head *= .6f;
                break;
        }

        stance.Root.X -= 80 * stance.Lie;
        return stance;
    }

    private static void Trunk(in Stance stance, Pose pose)
    {
        float high = 1 + stance.Stretch, wide = 1 / MathF.Sqrt(high), sunk = 1 - MathF.Cos(float.DegreesToRadians(stance.Crouch));
        ref BonePose root = ref pose[(int)Bone.Root];
        root.Shift = stance.Shift with { X = -stance.Shift.X };
        root.Scale = new Vector3(wide, high, wide) * (1 - stance.Shrink);
        // whole turns are dropped, or a fade to the next clip would wind them back
        pose.Turn(Bone.Root, stance.Root with { Y = MathF.IEEERemainder(stance.Root.Y, 360) });
        pose.Turn(Bone.Torso, stance.Torso);
        pose.Turn(Bone.Head, stance.Head);
        pose[(int)Bone.Eyes].Scale.Y = MathF.Max(Bones.ClosedEyes, 1 - stance.Shut);
        pose[(int)Bone.Mouth].Scale = new(1 + .1f * stance.Shout, 1 + 1.1f * stance.Shout, 1);
        new Support(stance.Sit, stance.Lie, sunk, stance.Abed, stance.Left.Carries, stance.Right.Carries).Write(pose);
    }

    private static void Limbs(in Stance stance, Pose pose)
    {
        Arm(Bone.ArmL, Bone.ForeL, 1, stance.Left);
        Arm(Bone.ArmR, Bone.ForeR, -1, stance.Right);
        Leg(Bone.LegL, Bone.ShinL, 1, stance.LeftLeg, stance.Crouch);
        Leg(Bone.LegR, Bone.ShinR, -1, stance.RightLeg, stance.Crouch);
        float knees = (stance.LeftLeg.Swing + stance.RightLeg.Swing) / 2, stride = MathF.Abs(stance.LeftLeg.Swing - stance.RightLeg.Swing);
        pose.Turn(Bone.Skirt, new(-.5f * knees, 0, 0));
        pose[(int)Bone.Skirt].Scale = new(1 + .004f * stance.Crouch, 1 - .007f * stance.Crouch - .3f * stance.Sit,
            1 + .004f * (stride + stance.Crouch));
        pose.Turn(Bone.Main, stance.Main);
        pose.Turn(Bone.Off, stance.Off);
        pose[(int)Bone.Main].Scale = pose[(int)Bone.Off].Scale = new(Math.Clamp(1 - stance.Bare, 0, 1));

        void Arm(Bone upper, Bone lower, int side, Arm arm)
        {
            pose.Turn(upper, new(-arm.Raise, side * arm.Turn, side * arm.Spread));
            pose.Turn(lower, new(-arm.Bend, 0, 0));
            // heads are wider than arms are long: a lifted arm reaches a little, or nobody would see it
            float reach = Math.Clamp((arm.Raise - 80) / 50, 0, 1);
            pose[(int)upper].Shift.X = -side * .07f * reach;
            pose[(int)lower].Shift.Y = -.05f * reach;
        }

        void Leg(Bone thigh, Bone shin, int side, Leg leg, float crouch)
        {
            pose.Turn(thigh, new(-leg.Swing - crouch, 0, side * leg.Spread));
            pose.Turn(shin, new(leg.Bend + 2 * crouch, 0, 0));
        }
    }

    private static void Trail(in Stance now, in Stance before, float beat, Pose pose)
    {
        Vector3 moved = now.Shift - before.Shift, turned = now.Root + now.Torso - before.Root - before.Torso;
        float drag = Math.Clamp(.9f * turned.X + 110 * moved.Z - 90 * moved.Y, -24, 24), swing = Math.Clamp(turned.Y, -22, 22);
        float roll = Math.Clamp(turned.Z + now.Head.Z - before.Head.Z, -12, 12);
        pose.Turn(Bone.Tip, new(-.4f * now.Wind - .6f * drag, 0, -1.2f * roll));
        pose.Turn(Bone.Back, new(MathF.Max(-4, now.Wind + .7f * drag), -.4f * swing, 0));
        pose.Turn(Bone.Tail, new(.4f * now.Wind + .5f * drag, 9 * beat - 1.3f * swing, 0));
    }

    /// <summary>The front leg acts as an arm; the middle one of the other three steps against its neighbours.</summary>
    private static void Scuttle(Pose pose, int side, Bone front, Bone outer, Bone middle, Arm arm, Leg leg, float curl)
    {
        float step = -.42f * leg.Swing * side, lift = .3f * leg.Bend;
        pose.Turn(front, new(-.5f * MathF.Max(0, arm.Raise - 30), -step, -side * curl));
        pose.Turn(outer, new(0, step, side * (lift - curl)));
        pose.Turn(middle, new(0, -2 * step, -side * lift));
    }
}
