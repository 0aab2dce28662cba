namespace Kestrom.Engine.Files;

public static class DiskSpace
{
    /// <summary>A full disk, a used up allowance, and what Windows calls a full disk and a full handle.</summary>
    private static readonly int[] codes = [28, 122, 69, unchecked((int)0x80070070), unchecked((int)0x80070027)];

    /// <summary>Whether the file was refused for want of room.</summary>
    public static bool IsMissing(IOException error) => codes.Contains(error.HResult);
}
