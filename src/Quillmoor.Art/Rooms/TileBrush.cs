/*
 * Paints the tile for one pattern onto a Skia canvas, so that it can be repeated side by side.
 * Paint clears the canvas and calls the one painter that belongs to the pattern; the painters draw
 * through Block, Grain and Fill, which share a single SKPaint and set what they need of it before
 * each use. Brick-like patterns hide the seam by giving both halves of a cut piece the same seed,
 * and scattered ones by drawing each shape again a whole tile away in every direction. Other rolls
 * come from dice seeded by the pattern, so a pattern looks the same each time.
 */
namespace Quillmoor.Art.Rooms;

/// <summary>Paints one tile of 224 by 224.</summary>
internal ref struct TileBrush(SKCanvas canvas, Pattern pattern)
{
    private const float Side = 224, Grid = Side / 4;
    private readonly SKPaint paint = new() { IsAntialias = true };
    private Dice dice = new((uint)pattern * 77 + 5);

    public void Paint()
    {
        canvas.Clear(SKColors.White);
        // A pattern without a case here stays a plain white tile.
        switch (pattern)
        {
            case Pattern.Planks: Planks(); break;
            case Pattern.Panels: Panels(); break;
            case Pattern.Damask: Ornaments(Diamond); break;
            case Pattern.Stars: Ornaments(Star); break;
            case Pattern.Stripes: Stripes(); break;
            case Pattern.Bricks: Courses(8, 4, 0xB9A1A6); break;
            case Pattern.Blocks: Courses(4, 3, 0x8D7C98); break;
            case Pattern.Shingles: Shingles(); break;
            case Pattern.Flags: Flags(); break;
            case Pattern.Checker: Checker(); break;
            case Pattern.Plaster: Plaster(); break;
            case Pattern.Rock: Stones(6, 44); break;
            case Pattern.Ice: Stones(4, 34); break;
            case Pattern.Rug: Rug(); break;
            case Pattern.Books: Books(); break;
        }

        // Drawing needs the paint, so a brush is used up after one call of Paint.
        paint.Dispose();
    }

    private void Block(float x, float y, float width, float height, uint color, float alpha = 1, float corner = 0)
    {
        // Set at every call, because Grain leaves the shared paint on Stroke.
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Palette.Skia(color, alpha);
        canvas.DrawRoundRect(x, y, width, height, corner, corner, paint);
    }

    private void Grain(float x, float y, float toX, float toY, float alpha)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.Color = Palette.Skia(Palette.Plum, alpha);
        canvas.DrawLine(x, y, toX, toY, paint);
    }

    /// <summary>
    /// Takes over the path and disposes it after drawing, so a caller passes a new one each time.
    /// </summary>
    private void Fill(SKPath path, uint color, float alpha = 1)
    {
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Palette.Skia(color, alpha);
        canvas.DrawPath(path, paint);
        path.Dispose();
    }

    /// <summary>
    /// White mixed with up to the given share of a dusty brown. Every call rolls, so two calls in a
    /// row give two tones.
    /// </summary>
    private uint Tone(float range) => Palette.Mix(Palette.White, 0xB59A98, dice.Roll(0, range));

    private void Planks()
    {
        for (int row = 0; row < 4; row++)
        {
            // Each row is two boards that meet at the cut.
            float y = row * Grid, cut = dice.Roll(20, 200);
            Block(0, y, cut, Grid, Tone(.45f));
            Block(cut, y, Side - cut, Grid, Tone(.45f));
            for (int i = 0; i < 5; i++)
            {
                // The grain begins at 150 at most and is at most 74 long, so it ends within the
                // 224 of the tile.
                float x = dice.Roll(0, 150), at = y + 8 + 10 * i;
                Grain(x, at, x + dice.Roll(30, 74), at + dice.Roll(-2, 2), .13f);
            }

            // Joints, light and nails come after the grain and cover it where they meet. The cut
            // is at most 200, so the nails beside it end by 213.
            Block(0, y + Grid - 4, Side, 4, Palette.Plum, .62f);
            Block(0, y, Side, 3, Palette.White, .55f);
            Block(cut - 2, y, 4, Grid, Palette.Plum, .55f);
            foreach (float nail in (ReadOnlySpan<float>)[10, 38]) Block(cut + 8, y + nail, 5, 5, Palette.Plum, .5f, 3);
        }
    }

    private void Panels()
    {
        for (int column = 0; column < 4; column++)
        {
            float x = column * Grid;
            Block(x, 0, Grid, Side, Tone(.32f));
            for (int i = 0; i < 4; i++)
            {
                // The streaks begin at 140 at most and run down 70, so they end by 210, inside the
                // tile.
                float at = x + 10 + 11 * i, y = dice.Roll(0, 140);
                Grain(at, y, at + dice.Roll(-2, 2), y + 70, .1f);
            }

            Block(x + Grid - 5, 0, 5, Side, Palette.Plum, .5f);
            Block(x, 0, 4, Side, Palette.White, .6f);
        }
    }

    private void Ornaments(Func<float, float, bool, SKPath> shape)
    {
        Block(0, 0, Side, Side, 0xF3ECEF);
        for (int i = 0; i < 16; i++)
        {
            // Column plus row decides, as on a chessboard: i = 6 is column 2 in row 1, a sum of 3,
            // and so large. With four of each the order carries on into the next tile.
            bool isLarge = (i % 4 + i / 4) % 2 == 1;
            Fill(shape(Grid * (i % 4 + .5f), Grid * (i / 4 + .5f), isLarge), isLarge ? Palette.White : 0xCDB6CE, isLarge ? .95f : .8f);
        }
    }

    /// <summary>
    /// Four curves that start and end at the top, 34 wide and 44 high. The size is the same for
    /// both kinds, which differ only in colour and alpha. The invariant culture keeps a decimal
    /// comma out of the path's text.
    /// </summary>
    private static SKPath Diamond(float x, float y, bool isLarge) => Shapes.Svg(string.Create(System.Globalization.CultureInfo.InvariantCulture,
        $"M{x} {y - 22}q6 16 17 22q-11 6 -17 22q-6 -16 -17 -22q11 -6 17 -22z"));

    private static SKPath Star(float x, float y, bool isLarge) => Shapes.Star(x, y, isLarge ? 13 : 6, .42f);

    private void Stripes()
    {
        // Eight stripes of 28 fill the 224 exactly, and their even count keeps light and dark
        // alternating over the edge.
        for (int i = 0; i < 8; i++)
        {
            Block(i * 28, 0, 28, Side, i % 2 == 0 ? Palette.White : 0xE3D3E0);
            if (i % 2 == 0) Block(i * 28 + 12, 0, 4, Side, Palette.Plum, .12f);
        }
    }

    /// <summary>Rows of bricks; every second one is moved by half a brick.</summary>
    private void Courses(int rows, int inRow, uint mortar)
    {
        float height = Side / rows, width = Side / inRow;
        Block(0, 0, Side, Side, mortar);
        // Both callers give an even number of rows, so the shift by half a brick also alternates
        // from the last row to the first row of the tile below. The bricks before the first and
        // after the last column fill the halves that the shift leaves open.
        for (int row = 0; row < rows; row++)
            for (int i = -1; i <= inRow; i++)
            {
                // The column wraps round: with four in a row, i = -1 and i = 3 both give 3. In a
                // shifted row these are the two halves of one brick, cut by the tile's edge, and
                // they must have the same tone. Adding inRow first keeps the remainder from being
                // negative.
                Dice own = new((uint)(row * 31 + (i + inRow) % inRow * 7 + rows));
                float x = (i + (row & 1) * .5f) * width, y = row * height;
                // Two units left free on every side show the mortar as a joint of 4.
                Block(x + 2, y + 2, width - 4, height - 4, Palette.Mix(Palette.White, 0xB094A4, own.Roll(0, .55f)), 1, 5);
                Block(x + 5, y + 3, width - 11, 3, Palette.White, .8f, 2);
                Block(x + 4, y + height - 7, width - 8, 4, Palette.Plum, .2f, 2);
            }
    }

    private void Shingles()
    {
        const int Rows = 8;
        const float Height = Side / Rows;
        Block(0, 0, Side, Side, 0x6B4A66);
        // The first row of the next tile reaches up into this one.
        for (int row = 0; row <= Rows; row++)
            for (int i = -1; i <= 4; i++)
            {
                // Row 8 takes the seed of row 0, since it is that row of the tile below, and the
                // column wraps round as well. With other seeds the tones would break at the seam.
                Dice own = new((uint)(row % Rows * 31 + (i + 4) % 4 * 7 + 9));
                float x = (i + (row & 1) * .5f) * Grid, y = row * Height;
                Block(x + 1, y - 18, Grid - 2, Height + 16, Palette.Mix(Palette.White, 0xB094A4, own.Roll(0, .55f)), 1, 14);
                Block(x + 4, y + Height - 7, Grid - 8, 5, Palette.Plum, .25f, 3);
            }
    }

    private void Flags()
    {
        const float Height = Side / 3;
        Block(0, 0, Side, Side, 0x9F8C9E);
        for (int row = 0; row < 3; row++)
            for (int i = -1; i < 3; i++)
            {
                // Two flags fill a row, so i = -1 and i = 1 share a seed; in the shifted row they
                // are the halves of one flag across the edge.
                Dice own = new((uint)(row * 5 + (i + 2) % 2));
                float x = i * Grid * 2 + (row & 1) * Grid, y = row * Height;
                Block(x + 3, y + 3, Grid * 2 - 6, Height - 6, Palette.Mix(Palette.White, 0xBBA5B5, own.Roll(0, .7f)), 1, 12);
                Block(x + 9, y + 5, Grid * 2 - 20, 4, Palette.White, .7f, 2);
            }
    }

    private void Checker()
    {
        Block(0, 0, Side, Side, 0xA08A9C);
        for (int i = 0; i < 16; i++)
        {
            float x = i % 4 * Grid, y = i / 4 * Grid;
            Block(x + 1.5f, y + 1.5f, Grid - 3, Grid - 3, (i % 4 + i / 4) % 2 == 0 ? Palette.White : 0xC5A6A6, 1, 4);
            Block(x + 6, y + 5, Grid - 16, 4, Palette.White, .5f, 2);
        }
    }

    private void Plaster()
    {
        Block(0, 0, Side, Side, 0xEFE4EA);
        for (int i = 0; i < 26; i++)
        {
            float x = dice.Roll(0, Side), y = dice.Roll(0, Side), radius = dice.Roll(10, 34);
            uint color = dice.OneIn(2) ? Palette.White : 0xD9C6CE;
            // Nine copies, a tile apart in both directions; k = 4 is the one in place. What leaves
            // at one edge comes in at the opposite one. Place, size and colour are rolled before
            // this loop, so the copies match.
            for (int k = 0; k < 9; k++) Fill(Shapes.Oval(x + (k % 3 - 1) * Side, y + (k / 3 - 1) * Side, radius, radius * .5f), color, .3f);
        }
    }

    /// <summary>Stones set into the wall: shade below, light above.</summary>
    private void Stones(int corners, float largest)
    {
        Block(0, 0, Side, Side, 0xEFE4EA);
        // The row goes up by one while the column jumps by five: 0, 5, 10, 2, 7 and so on. As 5
        // and 13 share no factor, the 13 stones use each column once.
        for (int i = 0; i < 13; i++)
        {
            // Evenly spread, or a repeated tile shows its clumps as stripes.
            float x = i * 5 % 13 * Side / 13 + dice.Roll(-12, 12), y = i * Side / 13 + dice.Roll(-8, 8), radius = dice.Roll(12, largest) * .55f;
            for (int k = 0; k < 9; k++)
            {
                float atX = x + (k % 3 - 1) * Side, atY = y + (k / 3 - 1) * Side;
                // Shade, body and light are the same stone in three sizes, moved a little against
                // each other. Passing the same i to all three gives them the same outline.
                Fill(Stone(atX + 1, atY + 3, radius + 2, corners, i), 0x8E7698, .34f);
                Fill(Stone(atX, atY, radius, corners, i), 0xE4D4E2);
                Fill(Stone(atX - 1, atY - 2, radius * .74f, corners, i), 0xF8EFF6);
            }
        }
    }

    private static SKPath Stone(float x, float y, float radius, int corners, int which)
    {
        // The seed depends only on the stone and the corners asked for, not on place or size, so
        // copies and layers agree. It is taken before corners grows by up to two.
        Dice own = new((uint)(which * 217 + corners));
        corners += own.Below(3);
        float wide = own.Roll(.9f, 1.5f);
        SKPoint[] outline = new SKPoint[corners];
        for (int i = 0; i < corners; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + own.Roll(-.25f, .25f)) * MathF.Tau / corners);
            // Wobbling by a quarter step at most keeps the corners in order: with six of them, 60
            // degrees apart, neighbours stay at least 30 degrees from each other.
            float length = radius * own.Roll(.72f, 1.1f);
            outline[i] = new(x + length * wide * cos, y + length / wide * 1.1f * sin);
        }

        // The points are rolled beforehand, so the outline doesn't depend on how often or in which
        // order they are asked for.
        return Shapes.Around(corners, i => outline[i]);
    }

    private void Rug()
    {
        Block(0, 0, Side, Side, 0xB88CB0);
        Block(7, 14, Side - 14, Side - 28, Palette.White);
        Block(11, 22, Side - 22, Side - 44, 0xD0A4BC);
        // Three shapes inside each other, with radii of 74, 50 and 26; the largest comes first, or
        // it would cover the others.
        for (int i = 0; i < 3; i++) Fill(Shapes.Polygon(Side / 2, Side / 2, 74 - i * 24, 4), i % 2 == 0 ? Palette.White : 0xA878A8);
        // One star for each corner: i = 0 is at 36, 58 and i = 3 at 188, 166.
        for (int i = 0; i < 4; i++) Fill(Shapes.Star(i % 2 == 0 ? 36 : Side - 36, i < 2 ? 58 : Side - 58, 18, .45f), Palette.White);
    }

    private void Books()
    {
        Block(0, 0, Side, Side, 0x3A2A4A);
        for (int row = 0; row < 4; row++)
        {
            // Books stand 50 below the top of their row and the board takes the last 6 of its 56.
            // The tallest, 47, leaves 3 free under the board above.
            float foot = row * Grid + 50;
            for (float x = 2; x < Side - 8;)
            {
                float width = dice.Roll(9, 19), height = dice.Roll(36, 47);
                Block(x, foot - height, width - 1, height, dice.Pick(Palette.Cloth), 1, 2);
                Block(x, foot + 8 - height, width - 1, 3, Palette.Butter, .8f);
                Block(x + 2, foot + 2 - height, 2, height - 4, Palette.White, .35f);
                x += width;
            }

            Block(0, foot, Side, 6, Palette.Maple);
        }
    }
}
