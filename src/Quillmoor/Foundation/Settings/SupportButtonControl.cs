/*
 * Opens the support page in the web viewer, with the player's account and machine details in the
 * query of its address; an empty address is passed on without a query.
 */
using System.Runtime.InteropServices;

namespace Quillmoor;

/// <summary>The way to the people who help. They are told who asks and on what machine.</summary>
public static class SupportButtonControl
{
    private const long Megabyte = 1 << 20;

    public static void ShowSupportWindow(bool fromTitle) =>
        WebViewer.Show(ClientConstants.SupportWebURL.Length == 0 ? "" : GenUrlWithQuery(fromTitle));

    /// <param name="fromTitle">Nobody has signed in yet.</param>
    public static string GenUrlWithQuery(bool fromTitle)
    {
        // Without an account the first three values are null; their keys are still sent, with
        // nothing after the equals sign.
        AccountData? account = fromTitle ? null : GameInstance.Instance.PlayerData.AccountData;
        (string Key, string? Value)[] query =
        [
            ("private_id", account?.PrivateID),
            ("name", account?.UserName),
            ("lv", account?.AccountLevel.ToString(CultureInfo.InvariantCulture)),
            ("os", RuntimeInformation.OSDescription),
            ("device_model", RuntimeInformation.RuntimeIdentifier),
            ("device_type", "Desktop"),
            ("system_memory_size", (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte).ToString(CultureInfo.InvariantCulture)),
            ("graphics_memory_size", "0"),
            ("max_texture_size", "0"),
        ];
        // Escaping keeps a space or an ampersand in a name from splitting the query: "A&B" becomes
        // "A%26B".
        return ClientConstants.SupportWebURL + "?" + string.Join('&', query.Select(entry => $"{entry.Key}={Uri.EscapeDataString(entry.Value ?? "")}"));
    }
}
