namespace Quillmoor.Art.Sound;

/// <summary>A strain, and who plays what in it.</summary>
internal sealed record Verse(Strain Strain, params Part[] Parts);

/// <summary>Verses that follow each other; the last one leads back to the first.</summary>
/// <param name="Tempo">Beats a minute.</param>
/// <param name="Hall">Seconds for which the room rings.</param>
/// <param name="Swing">The part of a beat by which its second half comes late.</param>
internal sealed record Piece(float Tempo, float Hall, float Swing, params Verse[] Verses)
{
    /// <summary>Whoever plays without a tune plays up, or every noise of the house would stand out.</summary>
    private const float WithoutTune = 1.45f;

    public float Seconds => SecondsAt(Verses.Sum(verse => verse.Strain.Beats));

    /// <summary>Every note of every player, with the second at which it begins and how many it lasts.</summary>
    public IEnumerable<Stroke> Strokes()
    {
        float start = 0;
        foreach ((Strain strain, Part[] parts) in Verses)
        {
            float strength = parts.Any(part => part.Leads) ? 1 : WithoutTune;
            foreach (Part part in parts)
            {
                foreach (Note note in part.Play(strain))
                {
                    float at = SecondsAt(start + note.At), stress = note.At % strain.BeatsInBar == 0 ? 1 : note.At % 1 == 0 ? .9f : .8f;
                    yield return new(part, note.Key, at, SecondsAt(start + note.At + note.Length) - at, stress * strength);
                }
            }

            start += strain.Beats;
        }
    }

    private float SecondsAt(float beat) => (beat + Swing * (1 - MathF.Abs(beat % 1 * 2 - 1))) * 60 / Tempo;

    public readonly record struct Stroke(Part Part, int Key, float At, float Seconds, float Stress);
}
