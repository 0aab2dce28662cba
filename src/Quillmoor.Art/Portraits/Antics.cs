using System.Numerics;
using Hearth;
using Quillmoor.Art.Clips;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>How creatures carry themselves while they speak: with all they have, be it arms, wings, eight legs or a lid.</summary>
internal static class Antics
{
    public static void Shape(Anatomy anatomy, Pose pose, Mood mood)
    {
        Stance stance = mood switch
        {
            Mood.Glad => new()
            {
                Torso = new(-6, 0, -4),
                Head = new(-10, 0, 9),
                Stretch = .05f,
                Shut = .1f,
                Shout = .8f,
                Left = new(84, 70, 66, 24),
                Right = new(30, 60, 40, 50),
            },
            Mood.Cross => new()
            {
                Torso = new(9, 4, 0),
                Head = new(5, 0, -3),
                Stretch = -.04f,
                Shut = .42f,
                Shout = .2f,
                Left = new(20, 70, 50, 84),
                Right = new(60, 70, 50, 30),
            },
            Mood.Sad => new()
            {
                Torso = new(9, -4, 4),
                Head = new(13, -6, -12),
                Stretch = -.09f,
                Shut = .45f,
                Left = new(8, -20, 8, 20),
                Right = new(8, 40, 24, 20),
            },
            Mood.Startled => new()
            {
                Torso = new(-10, -3, 3),
                Head = new(-5, 0, -6),
                Stretch = .1f,
                Shut = -.12f,
                Shout = 1,
                Left = new(88, 70, 62, 34),
                Right = new(70, 80, 62, 20),
            },
            Mood.Wry => new()
            {
                Torso = new(0, -9, -5),
                Head = new(2, 10, 11),
                Shut = .4f,
                Left = new(10, 40, 44, 96),
                Right = new(26, 70, 36, 50),
            },
            _ => new() { Head = new(-4, 0, 3), Left = new(16, 10, 22, 46), Right = new(22, 60, 34, 50) },
        };
        // things lean away from the face
        float lean = anatomy == Anatomy.Ghost ? -4 : 10;
        stance = stance with { Main = new(0, 0, lean), Off = new(0, 0, -lean) };
        // lifted sideways, the hands of ghosts would be behind their hats
        if (anatomy == Anatomy.Ghost && stance.Left.Raise > 60) stance.Left = stance.Left with { Turn = 20 };
        // a lid that is thrown right back would hide the eyes on it
        if (anatomy == Anatomy.Chest) stance.Shout *= .5f;
        Posing.Write(anatomy, stance, stance, 0, pose);
        ref BonePose eyes = ref pose[(int)Bone.Eyes];
        // lids close, not eyes
        eyes.Scale = Vector3.One;
        if (anatomy == Anatomy.Chest) eyes.Angles = -pose[(int)Bone.Head].Angles;
        // a jaw of bone drops less than lips do
        if (anatomy == Anatomy.Person) pose[(int)Bone.Mouth].Scale = new(1, 1 + .4f * stance.Shout, 1);
    }
}
