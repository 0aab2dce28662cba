/*
 * Draws a named atlas picture as textured quads, either as a grid of three by three pieces or as
 * rows of tiles. Setting a name only marks the kept picture as stale; the next read of Picture,
 * for the size, for drawing or for building, looks it up again and reports the change. Build then
 * chooses the area to cover, the first AddQuads divides it into pieces, and the second mirrors
 * each piece and maps it to its page. Heights on screen grow upwards, while rows in the atlas grow
 * downwards.
 */
using System.Diagnostics.CodeAnalysis;

namespace Hearth;

/// <summary>A named picture of an atlas; an unknown name draws nothing. A picture with cuts keeps its edges when it is stretched.</summary>
public class Sprite : PictureWidget
{
    private SpritePicture? picture;
    /// <summary>
    /// Atlases.Version at the last lookup; -1 forces a new one.
    /// </summary>
    private int known = -1;

    /// <summary>Name of the atlas; empty is the first one of the program.</summary>
    public string Atlas { get; set => SetName(ref field, value); } = "";

    /// <summary>Reads back exactly as it was set.</summary>
    [AllowNull]
    public string SpriteName { get; set => SetName(ref field, value ?? ""); } = "";

    /// <summary>Shown in place of <see cref="SpriteName"/> if the atlas has it, as by a pressed button.</summary>
    [NotCopied]
    public string Instead { get; set => SetName(ref field, value); } = "";

    /// <summary>Repeats the picture instead of stretching it.</summary>
    public bool Tiled { get; set => Set(ref field, value); }

    protected override Vector2 OwnSize => Picture is { } shown ? new(shown.Width, shown.Height) : default;

    private SpritePicture? Picture
    {
        get
        {
            // A null picture counts as known too, so an unknown name is searched for again only
            // after a new version or another name. A released page forces a lookup even within the
            // same version.
            if (known == Atlases.Version && picture?.Region.Page.IsReleased != true) return picture;
            known = Atlases.Version;
            Changed();
            Atlas? atlas = SpriteName.Length == 0 && Instead.Length == 0 ? null : Atlases.Find(Atlas);
            return picture = atlas?.Find(Instead, mayMiss: true) ?? atlas?.Find(SpriteName);
        }
    }

    public override void Draw(QuadCanvas canvas)
    {
        // Has to happen at each draw, as Build doesn't do it. Reading Picture here also renews a
        // stale one before the base class draws.
        Picture?.Region.Page.Use();
        base.Draw(canvas);
    }

    protected override void Build(QuadList quads)
    {
        if (Picture is not { } own) return;
        SpritePicture shown = Tiled ? own : own.Enlarged(Bounds.Height / own.Height);
        if (IsRound)
        {
            Uncut.Clear();
            AddQuads(Uncut, shown, Bounds);
            CutRound(Uncut, quads);
            return;
        }

        Area part = FilledPart(Bounds);
        // With cuts, the whole picture is laid out in the filled part, so its far edge stays
        // intact. Without them it is laid out over all of Bounds and the frame limits it to that
        // part.
        bool isShorter = shown.Cuts != default && !Tiled;
        if (!isShorter) quads.Frame = part;
        AddQuads(quads, shown, isShorter ? part : Bounds);
    }

    private void AddQuads(QuadList quads, SpritePicture shown, Area all)
    {
        uint color = Color.WithAlpha(1).Premultiplied;
        Region region = shown.Region;
        if (Tiled)
        {
            (float width, float height) = (MathF.Max(1, shown.Width), MathF.Max(1, shown.Height));
            // Tiles may overrun the area: at a width of 100, tiles of 40 start at 0, 40 and 80 and
            // reach 120. A frame that Build has set already is kept.
            quads.Frame ??= all;
            for (float y = all.Top; y > all.Bottom; y -= height)
                for (float x = all.Left; x < all.Right; x += width)
                    AddQuads(quads, region, all, x, y, x + width, y - height, 0, 0, region.Width, region.Height, color);
            return;
        }

        Cuts cuts = shown.Cuts;
        float smaller = 1 / shown.Scale;
        // Opposite edges must not overlap in a small area: cuts of 20 and 20 in a width of 30 give
        // 30 / 40 = .75, so each takes 15 and the middle nothing. One factor serves both
        // directions, which keeps the corners in proportion.
        if (cuts.Left + cuts.Right > 0) smaller = MathF.Min(smaller, all.Width / (cuts.Left + cuts.Right));
        if (cuts.Top + cuts.Bottom > 0) smaller = MathF.Min(smaller, all.Height / (cuts.Top + cuts.Bottom));
        ReadOnlySpan<float> xs = [all.Left, all.Left + cuts.Left * smaller, all.Right - cuts.Right * smaller, all.Right];
        ReadOnlySpan<float> ys = [all.Top, all.Top - cuts.Top * smaller, all.Bottom + cuts.Bottom * smaller, all.Bottom];
        ReadOnlySpan<int> us = [0, cuts.Left, region.Width - cuts.Right, region.Width];
        ReadOnlySpan<int> vs = [0, cuts.Top, region.Height - cuts.Bottom, region.Height];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                AddQuads(quads, region, all,
                    xs[column], ys[row], xs[column + 1], ys[row + 1], us[column], vs[row], us[column + 1], vs[row + 1], color);
    }

    private void AddQuads(
        QuadList quads, Region region, Area all, float left, float top, float right, float bottom, int u0, int v0, int u1, int v1, uint color)
    {
        if ((Flip & Flip.Horizontal) != 0)
        {
            // Mirrors around the middle of the whole area, so that pieces change sides as well:
            // around 50, a piece from 0 to 20 goes from 100 to 80.
            left = all.X * 2 - left;
            right = all.X * 2 - right;
        }

        if ((Flip & Flip.Vertical) != 0)
        {
            top = all.Y * 2 - top;
            bottom = all.Y * 2 - bottom;
        }

        Vector2 page = new(region.Page.Width, region.Page.Height);
        quads.Add(region.Page, left, top, right, bottom,
            new Vector2(region.X + u0, region.Y + v0) / page, new Vector2(region.X + u1, region.Y + v1) / page, color);
    }

    private void SetName(ref string name, string value)
    {
        if (name == value) return;
        name = value;
        // No lookup yet, so several changes in a row cost a single one.
        known = -1;
    }
}
