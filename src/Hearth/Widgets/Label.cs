using System.Numerics;

namespace Hearth;

/// <summary>
/// Text with colours as <c>[RRGGBB]..[-]</c>. Its size is known right after setting the text, and a line is as high as the font size.
/// Without a width it is as wide as its text. With one the text shrinks to 70%; then it wraps if the height has room, or ends in an ellipsis.
/// </summary>
public sealed partial class Label : Widget
{
    private readonly TextBlock block = new();
    private bool isLaid;
    private int version;

    public string Text { get; set => Set(ref field, value); } = "";

    public int FontSize { get; set => Set(ref field, value); } = 23;

    public FontFace Face { get; set => Set(ref field, value); }

    /// <summary>Width of the line around the letters; they get a small foot with it.</summary>
    public float Outline { get; set => Set(ref field, value); }

    public Color OutlineColor { get; set => Set(ref field, value); } = Color.Of(0x3B2140);

    /// <summary>Breaks lines at the width before it shrinks anything; without a height it grows with its lines.</summary>
    public bool Wraps { get; set => Set(ref field, value); }

    /// <summary>Additional space between lines.</summary>
    public int LineGap { get; set => Set(ref field, value); }

    /// <summary>Off: brackets are text, as in what a player types.</summary>
    public bool ReadsMarkup { get; set => Set(ref field, value); } = true;

    /// <summary>Size of the text itself, which may be less than that of the widget.</summary>
    public Vector2 TextSize => Block.Extent;

    /// <summary>There was no room for all of it, so it ends in an ellipsis.</summary>
    public bool IsCut => Block.IsCut;

    protected override Vector2 OwnSize => Block.Extent;

    private TextBlock Block
    {
        get
        {
            if (isLaid) return block;
            isLaid = true;
            bool isOpen = Window is not null;
            block.Lay(Text, ReadsMarkup, Face, FontSize, Outline,
                new(isOpen && !Wraps ? null : SetWidth, isOpen ? null : SetHeight, Wraps, LineGap));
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
        if (Window is not null) quads.Frame = Bounds;
        if (Outline > 0)
        {
            uint line = OutlineColor.Premultiplied;
            Put(quads, isOutline: true, -Outline / 2, line);
            Put(quads, isOutline: true, 0, line);
        }

        Put(quads, isOutline: false, 0, null);
    }

    private void Put(QuadList quads, bool isOutline, float down, uint? all)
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
                Area at = ink.Area.Moved(start + new Vector2(glyph.Pen, down));
                uint color = all ?? (Block.ColorAt(glyph.Index) * Color).WithAlpha(1).Premultiplied;
                quads.Add(region.Page, at.Left, at.Top, at.Right, at.Bottom, new(region.Left, region.Top), new(region.Right, region.Bottom), color);
            }
        }
    }

    /// <summary>Where the pen begins, on the base line.</summary>
    private Vector2 StartOf(int row)
    {
        TextBlock.Line line = Block.Lines[row];
        Area all = Bounds;
        Vector2 extent = Block.Extent, window = Window ?? default;
        int sideX = Window is not null && extent.X > all.Width ? -1 : Pivot.SideX(), sideY = Window is not null && extent.Y > all.Height ? 1 : Pivot.SideY();
        float left = all.X + (all.Width - line.Width) / 2 * sideX - line.Width / 2;
        float top = all.Y + (all.Height - extent.Y) / 2 * sideY + extent.Y / 2;
        return new(left - window.X, top - row * (Block.Size + LineGap) - Host.Current.Text.Ascent(Face) * Block.Size + window.Y);
    }
}
