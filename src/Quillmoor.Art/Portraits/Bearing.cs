/*
 * Looks up how a mood tilts trunk and head, moves the shoulders and places each hand. Of does so
 * in two separate switches and joins the answers in one record; a mood that isn't listed gets a
 * calm bearing with Gesture.Belly for both hands.
 */
using System.Numerics;
using Quillmoor.Art.Clips;
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>How somebody carries himself while he speaks: trunk, head and both hands, by mood, character and what he holds.</summary>
internal sealed record Bearing(Vector3 Torso, Vector3 Head, float Shoulders, Gesture Left, Gesture Right)
{
    /// <summary>
    /// A new mood needs an arm in both switches, or half of its bearing stays neutral.
    /// </summary>
    public static Bearing Of(Design design, Mood mood)
    {
        (Vector3 torso, Vector3 head, float shoulders) = mood switch
        {
            Mood.Glad => (new Vector3(-5, 3, -3), new Vector3(-12, 2, 8), .01f),
            Mood.Cross => (new(9, 6, 0), new(-7, 2, -2), .03f),
            Mood.Sad => (new(8, -3, 2), new(1, -5, -10), -.03f),
            Mood.Startled => (new(-10, -3, 3), new(-4, 3, -5), .045f),
            Mood.Wry => (new(0, -9, -3), new(-5, 12, 9), 0),
            _ => (new(0, 0, 0), new Vector3(-9, 0, 3), 0f),
        };
        (Gesture left, Gesture right) = mood switch
        {
            Mood.Glad => (Gesture.Wave, Gesture.Hip),
            Mood.Cross => (Gesture.PointOut, Gesture.Hip),
            Mood.Sad => (Gesture.Heart, Gesture.Hang),
            Mood.Startled => (Gesture.Stop, Gesture.Stop),
            Mood.Wry => (Gesture.Chin, Gesture.Belly),
            _ => (Gesture.Belly, Gesture.Belly),
        };
        return new(torso, head, shoulders, left, right);
    }

    /// <summary>
    /// Carries trunk and head only; shoulders and gestures have to be read from the record itself.
    /// </summary>
    public Stance Stance => new() { Torso = Torso, Head = Head };
}
