namespace Quillmoor;

/// <summary>Fights between players who are both present are switched off. The arenas don't pass through here.</summary>
public static class PvpProcedure
{
    public static IEnumerator<Wait>? StartPvP()
    {
        LoggerQM.Log("[PVP] Starting.. : but disabled");
        return null;
    }

    public static void TerminatePvP() => LoggerQM.Log("[Pvp] Terminating.. : but disabled");
}
