namespace Quillmoor.Art.Figures;

/// <summary>How creatures carry themselves while they speak: with all they have, be it arms, wings, eight legs or a lid.</summary>
internal static class Antics
{
    /// <summary>An arm as the viewer sees it. Degrees: held off the body, the forearm lifted further, and bent to the viewer.</summary>
    private readonly record struct Reach(float Spread, float Lift, float Bend = 10);

    public static Pose Of(Design design, Anatomy anatomy, Mood mood)
    {
        Pose pose = new(Bones.Count);
        Stance stance = mood switch
        {
            Mood.Glad => new()
            {
                Torso = new(-6, 0, -4),
                Head = new(-10, 0, 9),
                Stretch = .05f,
                Shut = .1f,
                Shout = .8f,
                Left = new(84),
                Right = new(30),
            },
            Mood.Cross => new() { Torso = new(9, 4, 0), Head = new(5, 0, -3), Stretch = -.04f, Shut = .42f, Shout = .2f, Right = new(60) },
            Mood.Sad => new() { Torso = new(9, -4, 4), Head = new(13, -6, -12), Stretch = -.09f, Shut = .45f },
            Mood.Startled => new()
            {
                Torso = new(-10, -3, 3),
                Head = new(-5, 0, -6),
                Stretch = .1f,
                Shut = -.12f,
                Shout = 1,
                Left = new(88),
                Right = new(70),
            },
            Mood.Wry => new() { Torso = new(0, -9, -5), Head = new(2, 10, 11), Shut = .4f },
            _ => new() { Head = new(-4, 0, 3) },
        };
        // a lid that is thrown right back would hide the eyes on it
        if (anatomy == Anatomy.Chest) stance.Shout *= .5f;
        bool hasHandsFull = design.Main.Kind is not null && design.Off.Kind is not null;
        // things lean away from the face, or stay below it
        float lean = !hasHandsFull ? 10 : mood == Mood.Sad ? 76 : 58;
        // out of the hand's shadow, which would look like a hole
        Vector3 swung = -2 * stance.Torso;
        stance = stance with { Main = Hangs(design.Main) ? swung : new(0, 0, lean), Off = Hangs(design.Off) ? swung : new(0, 0, -lean) };
        Posing.Write(anatomy, stance, stance, 0, pose);
        PlaceArms(anatomy, pose, mood, hasHandsFull);
        ref BonePose eyes = ref pose[(int)Bone.Eyes];
        // lids close, not eyes
        eyes.Scale = Vector3.One;
        if (anatomy == Anatomy.Chest) eyes.Angles = -pose[(int)Bone.Head].Angles;
        return pose;
    }

    private static void PlaceArms(Anatomy anatomy, Pose pose, Mood mood, bool hasHandsFull)
    {
        (Reach free, Reach holds) = mood switch
        {
            Mood.Glad => (new Reach(70, 64), new Reach(48, 48)),
            Mood.Cross => (new(44, 78), new(46, 62)),
            Mood.Sad => (new(4, 12, 24), new(22, 26)),
            Mood.Startled => (new(78, 52), new(52, 54)),
            Mood.Wry => (new(32, 84), new(28, 56)),
            _ => (new(22, 44, 20), new(28, 42)),
        };
        // hands stay below brims, caps and thorns
        float most = 1;
        switch (anatomy)
        {
            case Anatomy.Chest:
                // before the lid, not behind it
                float lift = mood switch { Mood.Glad => 26, Mood.Cross => 10, Mood.Sad => -22, Mood.Startled => 34, Mood.Wry => 8, _ => 0 };
                (free, holds) = (new(lift, 0, -8), new(mood == Mood.Wry ? -18 : lift, 0, -8));
                break;
            case Anatomy.Stubby when hasHandsFull:
                (free, holds) = (free with { Spread = 44 + free.Spread * .3f, Lift = 16 }, new(holds.Spread * .5f, 0));
                break;
            case Anatomy.Stubby: most = .74f; break;
            case Anatomy.Winged: most = mood == Mood.Startled ? .58f : .66f; break;
            case Anatomy.Ghost:
                most = .42f;
                // a level fist would look like a thumb held up
                if (mood == Mood.Cross) (free, holds) = (new(44, -20), new(44, -10));
                break;
            case not Anatomy.Person: return;
        }

        Place(Bone.ArmL, Bone.ForeL, 1, free);
        Place(Bone.ArmR, Bone.ForeR, -1, holds);

        void Place(Bone upper, Bone lower, int side, Reach reach)
        {
            pose[(int)upper].Shift = pose[(int)lower].Shift = default;
            pose.Turn(upper, new(0, 0, side * reach.Spread * most));
            pose.Turn(lower, new(-reach.Bend, 0, side * reach.Lift * most));
        }
    }

    private static bool Hangs(Piece thing) => Thing.Of(thing)?.Carry == Carry.Hanging;
}
