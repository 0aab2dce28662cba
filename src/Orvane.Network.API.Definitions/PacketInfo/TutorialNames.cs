/*
 * Names the tutorials in code and fixes the strings that stand for them in the account. Changing a
 * value would cut saved progress off from its tutorial, and constants are copied into the
 * assemblies that use them, so those need a rebuild too.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>Names of the tutorials as the account keeps them.</summary>
public static partial class TutorialNames
{
    public const string IntroTutorial = "Tutorial1";
    public const string PortalTutorial = "Tutorial2";
    public const string ScenarioDungeonTutorial = "Tutorial3";
    public const string PubTutorial = "Tutorial4";
    public const string ExplorationTutorial = "Exploration";
    public const string HonorShopTutorial = "HonorShop";
    public const string ShopTutorial = "Shop";
    public const string Gorvath_Sablewick_Tutorial_Inn = "Gorvath_1_01";
    public const string Gorvath_Sablewick_Tutorial_Dungeon = "Gorvath_1_02";
    public const string Lindelle_Tutorial_Inn = "Lindelle_2_01";

    /// <summary>In their order.</summary>
    public static readonly string[] FirstEvening = [IntroTutorial, PortalTutorial, ScenarioDungeonTutorial, PubTutorial];
}
