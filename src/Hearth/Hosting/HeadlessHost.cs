namespace Hearth;

/// <summary>No window: tests and simulations turn the frames by hand. Records what would be drawn and heard.</summary>
public class HeadlessHost : Host, IGraphics, IText, IAudio
{
    private readonly Region letter = new(new Texture(16, 16), 0, 0, 16, 16);
    private readonly List<View> coming = [];

    public override IGraphics Graphics => this;

    public override IText Text => this;

    public override IAudio Audio => this;

    public int Version => 0;

    public bool IsHeard => false;

    string IText.Language { get; set; } = "en";

    /// <summary>What the cameras saw in the last picture, in the order in which they drew.</summary>
    public List<View> Views { get; } = [];

    /// <summary>Every sound that was begun, oldest first.</summary>
    public List<SilentVoice> Voices { get; } = [];

    /// <summary>The interface of the last picture: four corners a quad, from back to front.</summary>
    public List<QuadCorner> Corners { get; } = [];

    public List<QuadBatch> Batches { get; } = [];

    public void DrawView(View view) => coming.Add(view);

    public void DrawInterface(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches)
    {
        Views.Clear();
        Views.AddRange(coming);
        coming.Clear();
        Corners.Clear();
        Corners.AddRange(corners);
        Batches.Clear();
        Batches.AddRange(batches);
    }

    public void Release(Texture texture) { }

    /// <summary>Every letter is a box on the base line, half as wide as the font is high.</summary>
    public float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs, bool isBackward = false)
    {
        Ink ink = new(letter, new(size / 4, size * Ascent(face) / 2, size / 2, size * Ascent(face)));
        for (int i = 0; i < text.Length; i++)
            glyphs.Add(new(i, i * size / 2, size / 2, text[i] == ' ' ? default : ink, text[i] == ' ' || outline == 0 ? default : ink));
        return text.Length * size / 2;
    }

    public float Ascent(FontFace face) => .8f;

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch)
    {
        Voices.Add(new(clip, loops, volume, pan, pitch));
        return Voices[^1];
    }
}
