namespace Hearth;

/// <summary>What the machine around the game gives it.</summary>
public abstract class Host
{
    public static Host Current { get; set; } = new HeadlessHost();

    public abstract IGraphics Graphics { get; }

    public abstract IText Text { get; }

    public abstract IAudio Audio { get; }

    /// <summary>Where the game keeps its files.</summary>
    public string DataFolder { get; init; } = "";

    /// <summary>Two letters, like "en" or "es".</summary>
    public string Language { get; init; } = "en";

    /// <summary>What the driver calls the graphics device; empty without one.</summary>
    public virtual string GraphicsDeviceName => "";

    /// <summary>Its memory in megabytes; 0 where the driver keeps that to itself.</summary>
    public virtual int GraphicsMemory => 0;

    /// <summary>How many pixels a texture may be wide or high; 0 without a device.</summary>
    public virtual int LargestTexture => 0;

    /// <summary>False where the processor draws: fine detail costs too much there.</summary>
    public virtual bool HasGraphicsCard => false;

    /// <summary>Size of the window in pixels.</summary>
    public virtual (int Width, int Height) WindowSize => (720, 1280);

    /// <summary>
    /// Shown beside the screen where the window is wider, as high as the window: its left half ends at the screen, its right half begins there.
    /// </summary>
    public Texture? Sides { get; set; }

    /// <summary>Lies over them, as strong as its alpha.</summary>
    public Color SidesVeil { get; set; } = Color.White.WithAlpha(0);

    /// <summary>Runs what <see cref="Workers"/> are given.</summary>
    public TaskScheduler Scheduler { get; init; } = TaskScheduler.Default;

    public virtual string Clipboard { get; set; } = "";

    /// <summary>For when much has gone, as after loading: hands it back to the system once the next picture is shown, which takes a moment.</summary>
    public virtual void ReleaseMemory() { }

    public virtual void OpenPage(string address) { }

    /// <summary>Calls back with the next picture as a PNG file; with nothing where no pictures are drawn.</summary>
    public virtual void Capture(Action<byte[]?> taken) => taken(null);

    /// <summary>Writes all that is heard from now on into a wave file; null ends that. False where nothing can be heard.</summary>
    public virtual bool Record(string? path) => false;

    /// <summary>Where text is typed, in reference units; null when no field has the focus.</summary>
    public virtual void TypingAt(System.Numerics.Vector2? place) { }

    public bool HasQuit { get; private set; }

    public void Quit() => HasQuit = true;
}
