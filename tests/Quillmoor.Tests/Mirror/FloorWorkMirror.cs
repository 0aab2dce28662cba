/*
 * Compares the works on floors and the heroes busy with them. The client's builders come from each
 * hero's ActionType, the server's from the works, so a hero released too early or too late is
 * reported.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class FloorWorkMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        check.SameEntries(
            "works on floors",
            client.AccountData.FloorReinforceStatus.Values.Select(Describe),
            server.Account.FloorReinforceStatus.Values.Select(Describe));
        check.SameEntries(
            "builders",
            client.HeroManager.AllHiredHeroes.Where(hero => hero.ActionType.HasActionType(HeroActionType.FloorReinforcing))
                .Select(hero => hero.InstanceID),
            server.Account.FloorReinforceStatus.Values.SelectMany(work => work.HeroIdList));
    }

    /// <summary>
    /// Makes a text of level and end time, so that two separate objects match by content. Builders
    /// are left to their own comparison.
    /// </summary>
    private static string Describe(FloorReinforceStatusInfo work) => $"{work.LevelID} until {work.EndTime.ToWireString()}";
}
