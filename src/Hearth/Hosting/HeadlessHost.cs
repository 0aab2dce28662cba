namespace Hearth;

/// <summary>No window: tests and simulations turn the frames by hand. Records what would be drawn and heard.</summary>
public class HeadlessHost : Host, IGraphics, IText, IAudio
{
    public override IGraphics Graphics => this;

    public override IText Text => this;

    public override IAudio Audio => this;

    public int Version => 0;

    string IText.Language { get; set; } = "en";

    public void DrawView(View view) { }

    public void DrawInterface(ReadOnlySpan<QuadCorner> corners, ReadOnlySpan<QuadBatch> batches) { }

    public void Release(Texture texture) { }

    /// <summary>Every letter is half as wide as it is high.</summary>
    public float Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs)
    {
        for (int i = 0; i < text.Length; i++) glyphs.Add(new(i, i * size / 2, size / 2, default, default));
        return Measure(text, face, size);
    }

    public float Measure(ReadOnlySpan<char> text, FontFace face, float size) => text.Length * size / 2;

    public float Ascent(FontFace face) => .8f;

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch) => new Silence(clip, loops);

    /// <summary>A sound that nobody hears takes its time all the same.</summary>
    private sealed class Silence(SoundClip clip, bool loops) : IVoice
    {
        private double begun = GameTime.RealNow;
        private bool stopped;

        public bool IsPlaying => !stopped && (loops || GameTime.RealNow - begun < clip.Length);

        public float Time
        {
            get => (float)(GameTime.RealNow - begun) is var passed && loops && clip.Length > 0 ? passed % clip.Length : passed;
            set => begun = GameTime.RealNow - value;
        }

        public void Set(float volume, float pan, float pitch) { }

        public void Stop() => stopped = true;
    }
}
