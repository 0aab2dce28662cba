namespace Quillmoor;

// Set by the program before the game starts.
public static partial class ClientConstants
{
    public static string GameServerAPIBaseQA { get; set; } = "";
    public static string ChatServerAPIBaseQA { get; set; } = "";

    /// <summary>Players agree to the house rules before their first start.</summary>
    public static bool AsksForAgreement { get; set; }

    /// <summary>An identifier that many devices share, whose guests would all meet in one inn.</summary>
    public static string RefusedDeviceIdentifier { get; set; } = "";

    // Pages and store entries; a deployment without one leaves it empty.
    public static string CommerceLawWebURL { get; set; } = "";
    public static string BillingLawWebURL { get; set; } = "";
    public static string SupportWebURL { get; set; } = "";
    public static string NAFacebookForumLink { get; set; } = "";
    public static string NAFacebookForumLinkByApp { get; set; } = "";
    public static string NARedditForumLink { get; set; } = "";
    public static string StoreLink { get; set; } = "";
    public static string ReviewLink { get; set; } = "";
}
