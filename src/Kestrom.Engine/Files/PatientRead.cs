using Microsoft.Win32.SafeHandles;

namespace Kestrom.Engine.Files;

/// <summary>Disks fail once and then give what they have. So each is asked several times.</summary>
public static class PatientRead
{
    private const int Attempts = 3;

    /// <summary>All that is in a file, or nothing if there is none.</summary>
    public static byte[]? All(string path)
    {
        for (int attempt = 1; ; attempt++)
        {
            try { return File.ReadAllBytes(path); }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException) { return null; }
            catch (IOException) when (attempt < Attempts) { }
        }
    }

    /// <returns>False if the disk won't give the bytes, or the file ends before.</returns>
    public static bool Fill(Span<byte> bytes, SafeFileHandle file, long offset)
    {
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            try { return RandomAccess.Read(file, bytes, offset) == bytes.Length; }
            catch (IOException) { }
        }

        return false;
    }
}
