/*
 * Checks that each player level has a positive stamina limit and needs more experience than the
 * one before.
 */
namespace Orvane.Base.Common.Content;

public sealed partial class ContentCheck
{
    private void CheckPlayers()
    {
        var levels = Read<PlayerLevelSpec>("PlayerExpSpec_Data", row => row.MaxStamina);
        levels.Must(row => row.MaxStamina > 0);
        for (var i = 1; i < levels.Count; i++)
        {
            if (levels[i].Exp <= levels[i - 1].Exp) problems.Add($"PlayerExpSpec_Data line {i + 2}: needs more experience than the level before");
        }
    }
}
