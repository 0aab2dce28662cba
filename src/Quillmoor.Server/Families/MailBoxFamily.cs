/*
 * Lists, runs, deletes, locks and sends mail. Operations on existing letters find them through
 * Named. RunAction passes each letter to Run, which acts by mail type: text is marked as read, a
 * friend request is accepted, and other letters go to Pay unless their friendship points have no
 * room. Pay grants the goods and describes them as results for the client.
 */
namespace Quillmoor.Server.Families;

/// <summary>Ids are only ever looked up among the caller's own mail; one that is not there any more is passed over.</summary>
internal sealed class MailBoxFamily(Realm realm) : Family(realm)
{
    /// <summary>The newest comes first, since a mail box shows them in this order.</summary>
    [Operation("/mailbox/getall")]
    public List<MailInfoViewOnly> GetAll(Player player)
    {
        // Comes before the letters are read, so that the list already shows its effect.
        Realm.Friendships.BringRequestsUpToDate(player);
        return [.. Mail.Waiting(player).AsEnumerable().Reverse().Select(Mail.Describe)];
    }

    /// <summary>
    /// One mail can give several results with the same mail id: gold and a hero make two. A mail
    /// that has to wait gives none.
    /// </summary>
    [Operation("/mailbox/runaction")]
    public List<ActionResult> RunAction(Player player, long[] mailIds) => [.. Named(player, mailIds).SelectMany(letter => Run(player, letter))];

    [Operation("/mailbox/delete")]
    public void Delete(Player player, long[] mailIds)
    {
        // Named returns a new list, so letters can be removed from the player's box during the
        // loop.
        foreach (Letter letter in Named(player, mailIds))
        {
            Require.That(!letter.View.IsLocked, ServerFailureType.CannotDeleteLockedMail);
            player.Letters.Remove(letter.View.ID);
        }
    }

    [Operation("/mailbox/changelockstatus")]
    public MailInfoViewOnly ChangeLockStatus(Player player, long mailId)
    {
        // A mail that is not there gives null, which fails the type check below just as a mail of
        // another type does.
        MailInfoViewOnly? mail = Named(player, [mailId]).SingleOrDefault()?.View;
        Require.That(mail?.MailType == SharedConstants.MailType_TextMail, ServerFailureType.InvalidMailAction);
        mail!.IsLocked = !mail.IsLocked;
        return mail;
    }

    [Operation("/mailbox/sendtextmail")]
    public void SendTextMail(Player player, TextMailSendRequestInfo request) => Mail.SendText(
        player, [Require.Present(Players.FindReceiver(request.ReceiverName ?? ""), ServerFailureType.NonexistentAccount)], request);

    /// <summary>
    /// The set drops repeated ids, so a mail named twice is run once. The result follows the order
    /// of the waiting mail, not that of the request.
    /// </summary>
    private List<Letter> Named(Player player, long[] mailIds)
    {
        HashSet<long> ids = [.. Require.Present(mailIds)];
        return Mail.Waiting(player).FindAll(letter => ids.Contains(letter.View.ID));
    }

    private List<ActionResult> Run(Player player, Letter letter)
    {
        long id = letter.View.ID;
        switch (letter.View.MailType)
        {
            case SharedConstants.MailType_TextMail:
                letter.View.TextMailRead = true;
                return [new(MailActionTypes.TextMail, id)];
            case SharedConstants.MailType_FriendRequest:
                Realm.Friendships.Accept(player, letter);
                player.Letters.Remove(id);
                return [new(MailActionTypes.FriendRequest, id)];

            // Points beyond the limit would be lost; the mail keeps them.
            case SharedConstants.MailType_FriendshipPoint when player.Friends.FriendShipPoint >= Tables.Constants.MaxFriendShipPoint:
                return [];
            default:
                // Run works on a list made beforehand, so removing the letter here does not
                // disturb the mails still to come.
                player.Letters.Remove(id);
                return Pay(player, id, letter.Goods);
        }
    }

    private List<ActionResult> Pay(Player player, long mailId, Goods goods)
    {
        long points = player.Friends.FriendShipPoint;
        Granted granted = Rewards.Grant(player, goods);
        // The limit can cut the points granted, so the difference is reported instead of the
        // mail's amount. At 95 points with a limit of 100, a mail of 10 reports 5.
        int received = (int)(player.Friends.FriendShipPoint - points);
        List<ActionResult> results = [];
        foreach ((CostType currency, int amount) in goods.Money)
            Add(MailActionTypes.IssueMoney, new IssueMoneyResult
            {
                MoneyType = currency.ToMoneyType(),
                Count = currency == CostType.FriendshipPoint ? received : amount,
            });
        // All equipment of a mail goes into one result, while each stack of other items gets its
        // own.
        ILookup<bool, ItemInfo> isEquipment = granted.Items.ToLookup(item => item.Unpack(Tables.Items).IsEquipment);
        if (isEquipment.Contains(true)) Add(MailActionTypes.IssueEquipmentItemAction, isEquipment[true].ToList());
        foreach (ItemInfo stack in isEquipment[false])
            Add(MailActionTypes.IssueMiscItemAction, new IssueMiscItemResult { BaseItemIndex = stack.BaseItemIndex, Count = stack.StackCount });
        if (granted.Heroes.Count > 0) Add(MailActionTypes.IssueHeroAction, granted.Heroes);
        return results;

        void Add(MailActionTypes type, object result) => results.Add(new(type, mailId, result));
    }

    /// <summary>
    /// Result stays null for text mail and friend requests, which pay nothing.
    /// </summary>
    internal sealed record ActionResult(MailActionTypes ActionType, long MailID, object? Result = null);
}
