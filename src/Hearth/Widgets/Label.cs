using System.Diagnostics.CodeAnalysis;

namespace Hearth;

/// <summary>
/// Text with colours as <c>[RRGGBB]..[-]</c>. Its size is known right after setting the text, and a line is as high as the font size.
/// Without a width it is as wide as its text. With one the text shrinks to 70%; then it wraps if the height has room, or ends in an ellipsis.
/// </summary>
public sealed partial class Label : Widget
{
    private const float ReadableLight = .36f;
    private TextBlock? block;
    private bool isLaid;
    private int version;

    /// <summary>Null, as a table or a server may leave it, is no text.</summary>
    [AllowNull]
    public string Text { get; set => Set(ref field, value ?? ""); } = "";

    public int FontSize { get; set => Set(ref field, value); } = 23;

    public FontFace Face { get; set => Set(ref field, value); }

    /// <summary>Width of the line around the letters; they get a small foot with it.</summary>
    public float Outline { get; set => Set(ref field, value); }

    public Color OutlineColor { get; set => Set(ref field, value); } = Color.Of(0x3B2140);

    /// <summary>The letters fade from their colour to its product with this one at their foot; null for one colour.</summary>
    public Color? Gradient { get; set => Set(ref field, value); }

    /// <summary>
    /// Breaks lines at the width before it shrinks anything; without a height it grows with its lines. Centred lines become about equally long.
    /// </summary>
    public bool Wraps { get; set => Set(ref field, value); }

    /// <summary>Additional space between lines.</summary>
    public int LineGap { get; set => Set(ref field, value); }

    /// <summary>
    /// The letters stand on a light ground: colours in the text have their paints for that, or are darkened until they can be read, instead of being
    /// multiplied by the label's own.
    /// </summary>
    public bool IsOnLight { get; set => Set(ref field, value); }

    /// <summary>Draws small letters as capitals; the text stays as it is.</summary>
    public bool IsInCapitals { get; set => Set(ref field, value); }

    /// <summary>Off: brackets are text, as in what a player types.</summary>
    public bool ReadsMarkup { get; set => Set(ref field, value); } = true;

    /// <summary>Size of the text itself, which may be less than that of the widget.</summary>
    public Vector2 TextSize => Block.Extent;

    /// <summary>What the text itself covers of the screen, as long as nothing turns it.</summary>
    public Area ShownArea
    {
        get
        {
            Area text = TextArea;
            Matrix3x2 place = InterfaceRoot.PlaceOf(Owner);
            return Area.Between(Vector2.Transform(text.Middle - text.Size / 2, place), Vector2.Transform(text.Middle + text.Size / 2, place));
        }
    }

    /// <summary>Of its letters, as they are drawn.</summary>
    public IEnumerable<Color> LetterColors => Block.Glyphs.Select(glyph => Tint(Block.ColorAt(glyph.Index)).WithAlpha(1)).Distinct();

    /// <summary>There was no room for all of it, so it ends in an ellipsis.</summary>
    public bool IsCut => Block.IsCut;

    /// <summary>What the text itself covers, in the coordinates of its object.</summary>
    internal Area TextArea
    {
        get
        {
            Area all = Bounds;
            Vector2 middle = all.Middle + (all.Size - TextSize) / 2 * new Vector2(Pivot.SideX(), Pivot.SideY());
            return new(middle.X, middle.Y, TextSize.X, TextSize.Y);
        }
    }

    protected override Vector2 OwnSize => Block.Extent;

    private TextBlock Block
    {
        get
        {
            block ??= new();
            if (isLaid) return block;
            isLaid = true;
            bool isOpen = Window is not null;
            try
            {
                block.SetLines(IsInCapitals ? Text.ToUpperInvariant() : Text, ReadsMarkup, Face, FontSize, Outline,
                    new(isOpen && !Wraps ? null : SetWidth, isOpen ? null : SetHeight, Wraps, LineGap, !isOpen && Pivot.SideX() == 0));
            }
            catch (Exception error)
            {
                // Anybody may have written it, and it may be shown in every frame: it costs itself, and nothing else.
                Log.Once($"A text can't be set and is left out: {error}");
                block.Clear();
            }

            return block;
        }
    }

    public override void Draw(QuadCanvas canvas)
    {
        if (version != Host.Current.Text.Version) Changed();
        base.Draw(canvas);
    }

    protected override void Changed()
    {
        isLaid = false;
        base.Changed();
    }

    protected override void Build(QuadList quads)
    {
        version = Host.Current.Text.Version;

        if (Window is { } window)
        {
            // Accents and tails reach out of their line, but must not show of one that is hidden.
            float above = window.Y > 0 ? 0 : Block.Size;
            float below = Block.Extent.Y > Room + window.Y + 1 ? LineGap / 2f : Block.Size;
            quads.Frame = Bounds with { Height = above + Room + below, Y = Bounds.Top + (above - Room - below) / 2 };
        }

        quads.Reserve(Block.Glyphs.Count * (Outline > 0 ? 2 : 1));
        if (Outline > 0) AddQuads(quads, isOutline: true);
        AddQuads(quads, isOutline: false);
    }

    private void AddQuads(QuadList quads, bool isOutline)
    {
        for (int row = 0; row < Block.Lines.Count; row++)
        {
            TextBlock.Line line = Block.Lines[row];
            Vector2 start = StartOf(row);
            for (int i = line.First; i < line.First + line.Count; i++)
            {
                Glyph glyph = Block.Glyphs[i];
                Ink ink = isOutline ? glyph.Outline : glyph.Fill;
                if (ink.Region is not { } region) continue;
                Area at = ink.Area.Moved(start + new Vector2(glyph.Pen, 0));
                Color color = isOutline ? OutlineColor : region.IsColored ? Color.White : Tint(Block.ColorAt(glyph.Index)).WithAlpha(1);
                bool isPlain = isOutline || region.IsColored;
                quads.Add(region.Page, at.Left, at.Top, at.Right, at.Bottom, new(region.Left, region.Top), new(region.Right, region.Bottom),
                    Shade(color, ink.Area.Top, isPlain), Shade(color, ink.Area.Bottom, isPlain));
            }
        }
    }

    /// <param name="height">Above the base line, so that small and tall letters share one gradient.</param>
    /// <param name="isPlain">Without the gradient.</param>
    private uint Shade(Color color, float height, bool isPlain)
    {
        if (isPlain || Gradient is not { } foot) return color.Premultiplied;
        float up = Math.Clamp(height / (Host.Current.Text.Ascent(Face) * Block.Size), 0, 1);
        return Color.Mix(color * foot.WithAlpha(1), color, up).Premultiplied;
    }

    private Color Tint(Color? marked)
    {
        IReadOnlyDictionary<Color, Color> paints = IsOnLight ? Markup.PaintsOnLight : Markup.Paints;
        Color own = paints.GetValueOrDefault(Color, Color);
        if (marked is not { } asked) return own;
        if (!IsOnLight) return paints.GetValueOrDefault(asked, asked) * own;
        if (paints.TryGetValue(asked, out Color paint)) return paint;
        float light = asked.R * .3f + asked.G * .59f + asked.B * .11f;
        return light <= ReadableLight ? asked : Color.Mix(new(0, 0, 0), asked, ReadableLight / light);
    }

    /// <summary>Where the pen begins, on the base line. Whole units keep letters sharp.</summary>
    private Vector2 StartOf(int row)
    {
        TextBlock.Line line = Block.Lines[row];
        Area all = Bounds;
        Vector2 extent = Block.Extent, window = Window ?? default;
        int sideX = Window is not null && extent.X > all.Width ? line.IsBackward ? 1 : -1 : Pivot.SideX();
        int sideY = Window is not null && extent.Y > all.Height ? 1 : Pivot.SideY();
        float left = all.X + (all.Width - line.Width) / 2 * sideX - line.Width / 2;
        float top = all.Y + (all.Height - extent.Y) / 2 * sideY + extent.Y / 2;
        float down = row * (Block.Size + LineGap) + Host.Current.Text.Ascent(Face) * Block.Size;
        return new(MathF.Round(left - window.X), MathF.Round(top - down + window.Y));
    }
}
