using System.Globalization;

namespace Orvane.Network.API.Definitions.PatchInfo;

/// <summary>Everything that the patch server offers, as the text that it publishes.</summary>
public class PatchListInfo
{
    /// <summary>Changes with every patch. At most six digits, which is all that clients read to see whether there is a new one.</summary>
    public int Revision { get; set; }
    public string PatchRootPath { get; set; }
    public PatchInfo[] PatchInfoList { get; set; }

    /// <summary>Null when the text is no patch list.</summary>
    public static PatchListInfo? Parse(string data)
    {
        try
        {
            string[] lines = data.Split('\n', StringSplitOptions.TrimEntries);
            IEnumerable<PatchInfo> files = lines[2..].Select(PatchInfo.CreatePatchInfoFromString).OfType<PatchInfo>();
            PatchInfo? first = PatchInfo.CreatePatchInfoFromString(lines[1]);
            return new()
            {
                Revision = int.Parse(lines[0], CultureInfo.InvariantCulture),
                PatchRootPath = first is null ? lines[1] : "\\",
                PatchInfoList = first is null ? [.. files] : [first, .. files],
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentOutOfRangeException or IndexOutOfRangeException)
        {
            return null;
        }
    }

    public string Serialize() => string.Create(CultureInfo.InvariantCulture,
        $"{Revision}\n{PatchRootPath}\n{string.Concat(PatchInfoList.Select(info => PatchInfo.CreatePatchInfoString(info) + "\n"))}");
}
