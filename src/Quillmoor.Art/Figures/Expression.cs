namespace Quillmoor.Art.Figures;

/// <summary>What a mood does to a face. Lengths in hundredths of the head's radius, down being more.</summary>
/// <param name="Lid">How much of the eye the upper lid covers, 0 to 1.</param>
/// <param name="Slant">How much lower that lid is at the nose than outside.</param>
/// <param name="LowerLid">How much of the eye the lower lid covers.</param>
/// <param name="Brow">How low the brows are.</param>
/// <param name="BrowSlant">How much lower they are at the nose than outside.</param>
/// <param name="Gaze">To the viewer's right.</param>
/// <param name="Pupil">Its size.</param>
/// <param name="Cheeks">How high the cheeks are lifted.</param>
internal readonly record struct Expression(
    float Lid, float Slant, float LowerLid, float Brow, float BrowSlant, float Gaze = 0, float Pupil = 1, float Cheeks = 0)
{
    /// <summary>Eyes pressed shut by laughter.</summary>
    public bool IsLaughing { get; init; }

    public static Expression Of(Mood mood, int side) => mood switch
    {
        Mood.Glad => new(1, 0, 0, -7, -2, Cheeks: 6) { IsLaughing = true },
        Mood.Cross => new(.30f, 13, .10f, 7, 15, Gaze: 2, Pupil: .86f),
        Mood.Sad => new(.26f, -11, .04f, -1, -15, Gaze: -1.5f, Pupil: 1.05f),
        Mood.Startled => new(-.12f, 0, -.06f, -13, -3, Pupil: .62f),
        Mood.Wry => side > 0 ? new(.20f, -2, .14f, -10, -5, Gaze: 4, Cheeks: 4) : new(.44f, 3, .16f, 3, 4, Gaze: 4),
        _ => new(.13f, 0, .02f, 0, 0, Gaze: 1),
    };
}
