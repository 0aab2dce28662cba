namespace Quillmoor.Workbench.Gallery;

/// <summary>A window full of cards, each with a caption and one thing of the interface or of the world.</summary>
public sealed class Showcase
{
    /// <summary>Units of the interface for one of the world.</summary>
    public const float Zoom = 84;

    public const int Columns = 4, CardWidth = 148;

    private const int Width = 624, Height = 1040, Gap = 8, CaptionHeight = 26;
    private const float Tilt = 16;

    private readonly SceneObject sheet = new("Cards", 0, -22);
    private readonly int rows;
    private Camera? camera;

    public Showcase(SceneObject screen, string title, int rows)
    {
        this.rows = rows;
        Scene.Build(() => Kit.Group(title, Kit.Sign("Sign", Kit.WindowWidth, 1130, title, null, sheet)).At(0, 10), screen);
    }

    /// <summary>The room above a caption.</summary>
    public int FreeHeight => Height / rows - Gap - CaptionHeight;

    /// <summary>Adds the next card and gives the middle of its free room.</summary>
    public SceneObject Card(string caption, bool isDark = false)
    {
        (int row, int column) = Math.DivRem(sheet.Children.Count, Columns);
        int high = Height / rows;
        SceneObject room = new("Room", 0, CaptionHeight / 2f);
        SceneObject card = Kit.Card(caption, CardWidth, high - Gap,
            Kit.Text("Caption", 19, caption, width: CardWidth - 14, outline: isDark ? 2 : 0).At(0, (Gap - high) / 2f + 21), room)
            .At((column + .5f) * Width / Columns - Width / 2f, Height / 2f - (row + .5f) * high);
        if (isDark) card.Get<Sprite>()!.Color = Color.Of(0x5A4A92);
        sheet.Add(card);
        return room;
    }

    public void Show(string caption, Func<SceneObject> layout) => Scene.Build(layout, Card(caption));

    /// <summary>Adds the next card and gives the place in the world that is seen in the middle of its free room.</summary>
    public Vector3 Stage(string caption, bool isDark = false)
    {
        SceneObject eye = (camera ??= Look()).Owner;
        Vector3 onSheet = sheet.ToLocal(Card(caption, isDark).Position) / Zoom;
        return eye.Right * onSheet.X + eye.Up * onSheet.Y;
    }

    private Camera Look()
    {
        Camera made = new() { Target = new(Width, Height) { Samples = 4 }, OrthographicSize = Height / Zoom / 2, Far = 60 };
        SceneObject eye = new("Camera") { made };
        eye.LocalAngles = new(Tilt, 0, 0);
        eye.Position = eye.Forward * -30;
        sheet.Add(new TextureWidget { Texture = made.Target, Depth = 1 });
        return made;
    }
}
