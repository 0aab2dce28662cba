/*
 * Writes an icon file from the painted program icon: a head, one entry of 16 bytes per size, then
 * the pictures as PNG. Run returns 2 unless it gets exactly one path, and 0 once the file is
 * written.
 */
using Quillmoor.Art;
using Quillmoor.Art.Pictures;
using SkiaSharp;

namespace Quillmoor.Workbench;

/// <summary>The program's icon as Windows wants it, where no code can paint it: in the program's file.</summary>
internal static class IconFile
{
    private const int HeadLength = 6, EntryLength = 16;
    private static readonly int[] Sizes = [16, 24, 32, 48, 256];

    public static int Run(string[] arguments)
    {
        if (arguments is not [string path]) return 2;
        using BinaryWriter file = new(File.Create(path));
        // All pictures are encoded before the entries, which have to state their lengths and
        // places.
        SKData[] pictures = Array.ConvertAll(Sizes, Encode);
        file.Write((short)0);
        file.Write((short)1);
        file.Write((short)Sizes.Length);
        // The first picture starts at 6 + 16 * 5 = 86.
        int place = HeadLength + EntryLength * Sizes.Length;
        for (int i = 0; i < Sizes.Length; i++)
        {
            // 256 doesn't fit into a byte and is written as 0.
            file.Write((byte)Sizes[i]);
            file.Write((byte)Sizes[i]);
            file.Write((short)0);
            file.Write((short)1);
            file.Write((short)32);
            file.Write((int)pictures[i].Size);
            file.Write(place);
            place += (int)pictures[i].Size;
        }

        // The places were added up in this order and without gaps, so the pictures must follow
        // likewise.
        foreach (SKData picture in pictures) file.Write(picture.AsSpan());
        return 0;
    }

    private static SKData Encode(int size)
    {
        using SKImage image = Painting.Image(ProgramIcon.Paint(size));
        return image.Encode(SKEncodedImageFormat.Png, 100);
    }
}
