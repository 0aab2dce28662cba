using System.Security.Cryptography;

namespace Quillmoor.Server.Families;

/// <summary>Moves an account to another device by a code that its player types there.</summary>
internal sealed class DataTransferFamily(Realm realm) : Family(realm)
{
    // Nothing that looks like something else.
    private const string Letters = "ABCDEFGHJKMNPQRSTUVWXYZ23456789";
    private const int CodeLength = 10;
    private const int MostWrongGuesses = 10;
    private static readonly TimeSpan validity = TimeSpan.FromHours(SharedConstants.DataTransferCodeValidityPeriodInHours);

    // Not saved with the player, because a refused request saves nothing.
    private readonly Dictionary<string, int> wrongGuesses = [];

    [Operation("/datatransfer/issuecode")]
    public DataTransferIssuedCodeInfo IssueCode(Player player)
    {
        TransferCode transfer = player.Transfer;
        transfer.Code = RandomNumberGenerator.GetString(Letters, CodeLength);
        transfer.Expiry = Clock.Now + validity;
        transfer.MovedTo = null;
        return new() { Code = transfer.Code, ExpiryDate = transfer.Expiry };
    }

    /// <summary>
    /// The name of whoever plays on this device; empty when nobody does. A guild's leader can't be replaced, which is said before anybody agrees
    /// to that. An inn that has been moved here may only be asked for once more.
    /// </summary>
    [Operation("/datatransfer/checkaccount", BeforeLogin = true)]
    public string CheckAccountExists(string accountId)
    {
        if (Players.FindByAccountId(accountId) is { } keeper && keeper.Transfer.MovedTo != accountId)
            Require.That(Realm.Guilds.Of(keeper)?.MasterId != keeper.UserId, ServerFailureType.GuildMasterCannotDeleteAccount);
        return Players.NameUnder(accountId);
    }

    [Operation("/datatransfer/transfer", BeforeLogin = true)]
    public void TransferData(DataTransferRequestInfo request)
    {
        if (string.IsNullOrEmpty(request.AccessToken)) throw new GameServerException(ServerFailureType.EmptyAccountID);
        Player player = Require.Present(Players.FindByName(Require.Present(request.UserName)), ServerFailureType.CouchbaseReadFailed);
        string accountId = PlatformIdentity.AccountID(request.PlatformType, request.AccessToken);
        TransferCode transfer = player.Transfer;
        if (transfer.Code.Length == 0) throw new GameServerException(ServerFailureType.DataTransfer_NotMatchedCode);
        int guesses = wrongGuesses.GetValueOrDefault(transfer.Code);

        // Whoever types the right code at last must hear that only a new one helps.
        if (guesses >= MostWrongGuesses) throw new GameServerException(ServerFailureType.DataTransfer_CodeExpired);
        if (!transfer.Code.Equals(request.Code, StringComparison.OrdinalIgnoreCase))
        {
            wrongGuesses[transfer.Code] = guesses + 1;
            throw new GameServerException(ServerFailureType.DataTransfer_NotMatchedCode);
        }

        // A device whose answer was lost asks again.
        if (transfer.MovedTo == accountId) return;
        if (transfer.MovedTo is not null || transfer.Expiry < Clock.Now) throw new GameServerException(ServerFailureType.DataTransfer_CodeExpired);
        Players.Bind(player, accountId);
        player.Visits.IsFromOtherGame = accountId != Realm.OwnAccount;
        Realm.Sessions.End(player.UserId);
        transfer.MovedTo = accountId;
    }
}
