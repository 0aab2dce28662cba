/*
 * Compares which heroes still have the bedroom's buff.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class BedroomBuffMirror : IMirrorShare
{
    /// <summary>
    /// The server's record can hold buffs that have run out, so these are filtered by time; one
    /// ending exactly now still counts.
    /// </summary>
    public void Compare(MirrorCheck check, PlayerData client, Player server) => check.SameEntries(
        "rested heroes",
        client.HeroManager.AllHiredHeroes.Select(hero => hero.InstanceID).Where(Game.BedManager.HasBedroomBuff),
        server.Account.BedroomBuffs.Values.Where(buff => buff.BuffFinishTime >= TimeManager.Now).Select(buff => buff.UsingHeroId));
}
