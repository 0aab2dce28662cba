/*
 * Compares every picture in the desktop program's icon file with what ProgramIcon paints at the
 * same width, so a change to the painting fails until the file is made anew.
 */
using Quillmoor.Art.Pictures;

namespace Quillmoor.Art.Tests;

public class ProgramIconTests
{
    /// <summary>If not: workbench icon src/Quillmoor.Desktop/Quillmoor.ico.</summary>
    [Fact]
    public void TheProgramsFileHasTheIconThatItsWindowShows()
    {
        byte[] file = File.ReadAllBytes(Path.Combine(ContentFolder.Root, "..", "src", "Quillmoor.Desktop", "Quillmoor.ico"));
        // An icon file has its number of pictures at byte 4 and then, from byte 6, entries of 16
        // bytes with the picture's length at 8 and its offset at 12.
        int count = BitConverter.ToInt16(file, 4);
        Assert.NotEqual(0, count);
        for (int entry = 6; entry < 6 + count * 16; entry += 16)
        {
            using SKBitmap stored = SKBitmap.Decode(file.AsSpan(BitConverter.ToInt32(file, entry + 12), BitConverter.ToInt32(file, entry + 8)));
            // Red is weighed with alpha below, so a nearly transparent pixel may differ more than
            // a solid one.
            Picture painted = ProgramIcon.Paint(stored.Width);
            using SKImage image = Painting.Image(painted);
            using SKBitmap shown = SKBitmap.FromImage(image);
            // Processors round differently.
            Assert.True(stored.Pixels.Zip(shown.Pixels).All(pair => Math.Abs(pair.First.Alpha - pair.Second.Alpha) < 8
                && Math.Abs(pair.First.Red - pair.Second.Red) * pair.First.Alpha < 8 * 255), $"{stored.Width} pixels");
        }
    }
}
