namespace Quillmoor;

/// <summary>A large built-in picture on the stage of title or loading screen. It may drift to and fro, roll by, or let its light breathe.</summary>
public sealed class PaintedLayer : SceneComponent
{
    public const int StageWidth = StageLayers.Width, StageHeight = StageLayers.Height;

    public string Path = "";
    public TextureWidget Picture;

    /// <summary>Units to each side.</summary>
    public float Drift;

    /// <summary>The part of the light that comes and goes.</summary>
    public float Breath;

    /// <summary>It moves to the left without end; its sides fit together.</summary>
    public bool Rolls;

    /// <summary>For one round of its motion.</summary>
    public float Seconds = 1;

    private Task<Texture?>? painting;
    private float home;

    public bool IsPainted => Prepare().IsCompleted;

    /// <summary>Puts the layer in its place.</summary>
    public SceneObject OnStage()
    {
        string name = Path[(Path.LastIndexOf('/') + 1)..];
        (int x, int y, int width, int height) = StageLayers.Places[name];
        Picture = new() { Width = width, Height = height };
        home = x + (width - StageWidth) / 2f;
        return new(name, home, (StageHeight - height) / 2f - y) { this, Picture };
    }

    /// <summary>Begins to paint, so that the picture is there when it is wanted.</summary>
    public Task<Texture?> Prepare() => painting ??= BuiltInPictures.Prepare(Path);

    public void Release()
    {
        BuiltInPictures.Release(Path);
        painting = null;
    }

    /// <summary>The first picture that shows it is whole, if it has been painted by then.</summary>
    protected override void Activated()
    {
        if (painting is { IsCompleted: true }) EachFrame();
    }

    protected override void EachFrame()
    {
        if (!IsPainted) return;
        Picture.Texture = Prepare().Result;
        double round = GameTime.RealNow / Seconds % 1;
        float wave = (float)Math.Sin(round * Math.Tau);
        if (Drift > 0) Owner.LocalPosition = Owner.LocalPosition with { X = home + wave * Drift };
        if (Breath > 0) Picture.Alpha = 1 - Breath * (.5f + wave / 2);
        if (!Rolls) return;
        if (Picture.Texture is not { } texture) return;
        texture.Repeats = true;
        // Half a pixel short above and below, or its foot would shine through at its top.
        Picture.Part = new((float)round, 0, 1, 1 - 1f / texture.Height);
    }
}
