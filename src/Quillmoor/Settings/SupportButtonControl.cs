/*
 * Opens the support page with a query that describes the player and the machine. The title's
 * button comes from Build and goes through OnClicked, other callers use ShowSupportWindow
 * directly; both ways end in GenUrlWithQuery.
 */
using System.Runtime.InteropServices;

namespace Quillmoor;

/// <summary>The way to the people who help. They are told who asks and on what machine.</summary>
public sealed class SupportButtonControl : SceneComponent
{
    private const long Megabyte = 1 << 20;

    public Label ButtonLabel;

    /// <summary>The button for the title.</summary>
    public static SceneObject Build(string name, out SupportButtonControl made)
    {
        // Made before the button, which needs its click handler and puts the label into its field.
        made = new();
        return Kit.Button(name, 160, Tone.Wood, made.OnClicked, height: 62).Into(out made.ButtonLabel).With(made);
    }

    public void Show()
    {
        ButtonLabel.Text = ConstString.UI_MainButtonSupport;
        Owner.LeadingTo(ClientConstants.SupportWebURL);
    }

    public void Hide() => Owner.Active = false;

    public void OnClicked() => ShowSupportWindow(fromTitle: true);

    public static void ShowSupportWindow(bool fromTitle) =>
        UiWinSupportWebPageJPN.Create(GenUrlWithQuery(fromTitle), ConstString.UI_MainButtonSupport);

    /// <param name="fromTitle">Nobody has signed in yet.</param>
    public static string GenUrlWithQuery(bool fromTitle)
    {
        // From the title the player data isn't touched at all; private_id, name and lv are then
        // sent with empty values.
        AccountData? account = fromTitle ? null : Game.PlayerData.AccountData;
        (string Key, string? Value)[] query =
        [
            ("private_id", account?.PrivateID),
            ("name", account?.UserName),
            ("lv", account?.AccountLevel.ToString(CultureInfo.InvariantCulture)),
            ("os", RuntimeInformation.OSDescription),
            ("device_model", RuntimeInformation.RuntimeIdentifier),
            ("device_type", "Desktop"),
            ("system_memory_size", (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte).ToString(CultureInfo.InvariantCulture)),
            ("graphics_memory_size", Host.Current.GraphicsMemory.ToString(CultureInfo.InvariantCulture)),
            ("max_texture_size", Host.Current.LargestTexture.ToString(CultureInfo.InvariantCulture)),
        ];
        // Keys stay in the query even without a value, as in "lv=". Values are escaped, so a name
        // like A&B becomes A%26B and can't split the query.
        return ClientConstants.SupportWebURL + "?"
            + string.Join('&', query.Select(entry => $"{entry.Key}={Uri.EscapeDataString(entry.Value ?? "")}"));
    }
}
