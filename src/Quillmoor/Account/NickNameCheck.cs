namespace Quillmoor;

/// <summary>What the windows in which a player chooses a name have in common. The server alone judges names.</summary>
internal sealed class NickNameCheck
{
    private bool isAsking;

    public static string NotAName => string.Format(ConstString.UI_UserNameNotVerified, SharedConstants.UserNameMaxUTF8Bytes);

    public static string HowOften => string.Format(ConstString.UI_UserNameBlockDescriptionLabel, SharedConstants.ChangeNameBlockTimeDay);

    /// <summary>Goes on with a name that nobody has yet. A second press while the server thinks does nothing.</summary>
    public void IfFree(string name, Action work)
    {
        if (isAsking) return;
        isAsking = true;
        Game.Network.Account.IsExistUserName(name, isTaken =>
        {
            isAsking = false;
            if (isTaken) UiWinSimpleNotification.CreateA1(ConstString.UI_UserNameExists);
            else work();
        }, Explain);
    }

    /// <summary>Until the server has answered, another press does nothing here either.</summary>
    public void Change(string name, Action changed)
    {
        isAsking = true;
        Game.Network.Account.ChangeUserName(name, () =>
        {
            isAsking = false;
            changed();
        }, Explain);
    }

    public FailoverActions Explain(ServerFailureType failure)
    {
        isAsking = false;

        // Another name won't help when the session is gone, and the first window for a name has no other way out.
        if (!NetworkEnvironment.IsRefusal(failure)) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(failure switch
        {
            ServerFailureType.UserNameNotVerified => NotAName,
            ServerFailureType.UserNameExist => ConstString.UI_UserNameExists,
            ServerFailureType.CannotChangeUserName => HowOften,
            _ => ConstString.UI_FailureText,
        });
        return FailoverActions.NONE;
    }
}
