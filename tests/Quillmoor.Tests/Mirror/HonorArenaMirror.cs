/*
 * Compares the champion of honor, the season of the last rune and the free looks for rivals. The
 * looks are compared only while the client's refill time is still ahead.
 */
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.Mirror;

internal sealed class HonorArenaMirror : IMirrorShare
{
    public void Compare(MirrorCheck check, PlayerData client, Player server)
    {
        AccountData account = client.AccountData;
        AccountInfo saved = server.Account;
        // The three values form one tuple, so if any of them differs, the report shows all three
        // from both sides.
        check.Same(
            "champion of honor",
            (account.HonorArenaWinnerMascotCharacterUniqueName, account.HonorArenaWinnerName, account.HonorArenaSeasonIndoexOfMascotCharacter),
            (saved.HonorArenaWinnerMascotCharacterUniqueName, saved.HonorArenaWinnerName, saved.HonorArenaSeasonIndoexOfMascotCharacter));
        check.Same("season of the last rune", account.HonorArenaSuperGrandSlamSeasonIndex, saved.HonorArenaSuperGrandSlamSeasonIndex);

        // Those that have come back since are the server's to tell.
        if (account.HonorArenaNextFreeMatchingListRefreshCountRefillTime > TimeManager.Now)
            check.Same("free looks for rivals", account.HonorArenaFreeMatchingListRefreshCount, saved.HonorArenaFreeMatchingListRefreshCount);
    }
}
