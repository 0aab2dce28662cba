/*
 * Writes each chosen sound as a WAV file, prints its length and peak, and draws its spectrum over
 * time into one common sheet, sounds.png. Sounds from MusicBook also get a large picture of their
 * own. Run goes through the names, and Paint makes a picture column by column, with Transform
 * turning a short stretch of samples into the strengths of its tones.
 */
using System.Diagnostics;
using Quillmoor.Art;
using Quillmoor.Art.Sound;
using Quillmoor.Workbench.Sheets;
using SkiaSharp;

namespace Quillmoor.Workbench;

/// <summary>Sounds to listen to, and pictures of them for whoever can't.</summary>
internal static class SoundFiles
{
    private const int Width = 300, Height = 120, Columns = 5, Window = 2048, MusicWidth = 1600, MusicHeight = 420;

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0) return 2;
        Directory.CreateDirectory(arguments[0]);
        // Without further arguments every name is taken; otherwise one matching part is enough,
        // and case counts.
        string[] names = [.. MusicBook.Names.Concat(SoundBook.Names)
            .Where(name => arguments.Length == 1 || arguments[1..].Any(name.Contains)).Order(StringComparer.Ordinal)];
        using SKBitmap sheet = new(Width * Columns, Height * ((names.Length + Columns - 1) / Columns));
        using SKCanvas canvas = new(sheet);
        // Only Text is used here, at places worked out from the index, so the page's own flow
        // never moves.
        SheetPage page = new(canvas, sheet.Width);
        for (int i = 0; i < names.Length; i++)
        {
            Stopwatch watch = Stopwatch.StartNew();
            SoundClip clip = Artwork.Sound(names[i])!;
            // Widened before Abs, because the lowest 16-bit value, -32768, has no positive twin in
            // 16 bits and Abs would throw.
            int peak = clip.Samples.Max(sample => Math.Abs((int)sample));
            Console.WriteLine($"{names[i],-24} {clip.Length,6:0.00} s   made in {watch.ElapsedMilliseconds,5} ms   peak {peak / 32767f:0.00}");
            using (WaveFile file = new(Path.Combine(arguments[0], names[i] + ".wav"), clip.Rate, clip.Channels)) file.Write(clip.Samples);
            if (MusicBook.Names.Contains(names[i]))
            {
                using SKBitmap large = Paint(clip, MusicWidth, MusicHeight);
                Save(large, Path.Combine(arguments[0], names[i] + ".png"));
            }

            using SKBitmap picture = Paint(clip, Width, Height);
            // Index 7 lands in column 2 of row 1, at 600, 120.
            canvas.DrawBitmap(picture, i % Columns * Width, i / Columns * Height, SKSamplingOptions.Default);
            page.Text($"{names[i]}  {clip.Length:0.0} s", (i % Columns + .5f) * Width, i / Columns * Height + 15, 13);
        }

        Save(sheet, Path.Combine(arguments[0], "sounds.png"));
        return 0;
    }

    private static void Save(SKBitmap picture, string path)
    {
        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(path, data.ToArray());
    }

    /// <summary>Time runs to the right, tones rise from 60 to 10,000 hertz, and what is loud glows.</summary>
    private static SKBitmap Paint(SoundClip clip, int width, int height)
    {
        SKBitmap picture = new(width, height);
        int frames = clip.Frames;
        Complex[] part = new Complex[Window];
        for (int x = 0; x < width - 2; x++)
        {
            // The stretch is centred on the column's moment, so the first one starts at -1024;
            // places outside the clip count as silence. The long is needed because a column of the
            // wide picture times millions of frames can pass the range of int.
            int start = (int)((long)x * frames / (width - 2)) - Window / 2;
            for (int i = 0; i < Window; i++)
                part[i] = (start + i >= 0 && start + i < frames ? clip.Samples[(start + i) * clip.Channels] / 32768.0 : 0)
                    * (.5 - .5 * Math.Cos(i * Math.Tau / Window));
            // By now part holds the first channel only, faded to nothing at both ends by a Hann
            // curve, as hard edges would smear over all pitches.
            Transform(part);
            for (int y = 0; y < height - 2; y++)
            {
                // Equal steps down the picture divide the pitch by equal factors. A bin is Rate /
                // Window hertz wide: at 44,100 that is about 21.5, so 440 hertz falls at 20.4. The
                // limit keeps the bin and its neighbour within the lower half, which alone carries
                // new information for real samples.
                double pitch = 60 * Math.Pow(10000 / 60.0, 1 - (double)y / height), at = Math.Min(pitch * Window / clip.Rate, Window / 2 - 2);
                // A full sine under the Hann curve reaches a magnitude of Window / 4, so this
                // scale makes it about 1.
                double loud = Math.Max(part[(int)at].Magnitude, part[(int)at + 1].Magnitude) / Window * 4;
                // Full loudness gives 1, a tenth of it about .69, and 64 decibels below full gives
                // 0. The tiny addend keeps the logarithm finite in silence.
                float glow = (float)Math.Clamp(1 + Math.Log10(loud + 1e-6) / 3.2, 0, 1);
                picture.SetPixel(x, y, SKColor.FromHsl(280 - glow * 230, 80, glow * 75));
            }
        }

        return picture;
    }

    /// <summary>
    /// A fast Fourier transform in place, by halves. The length must be a power of two, as Window
    /// is, since each level splits it evenly down to one value.
    /// </summary>
    private static void Transform(Span<Complex> values)
    {
        if (values.Length == 1) return;
        int half = values.Length / 2;
        Complex[] even = new Complex[half], odd = new Complex[half];
        for (int i = 0; i < half; i++)
        {
            even[i] = values[2 * i];
            odd[i] = values[2 * i + 1];
        }

        Transform(even);
        Transform(odd);
        for (int i = 0; i < half; i++)
        {
            Complex turned = Complex.FromPolarCoordinates(1, -Math.Tau * i / values.Length) * odd[i];
            values[i] = even[i] + turned;
            // Half a turn further the factor only changes its sign, so one product serves two
            // results.
            values[i + half] = even[i] - turned;
        }
    }
}
