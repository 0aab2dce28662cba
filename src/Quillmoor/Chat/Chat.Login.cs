using ChatServer.Client;
using ChatServer.Definitions;

namespace Quillmoor;

// There is one login at a time, under way or waiting for its turn, until one succeeds.
public sealed partial class Chat
{
    private static readonly TimeSpan UsualLoginPause = TimeSpan.FromSeconds(3);

    /// <summary>Before the next login. There is none once something has been received.</summary>
    private TimeSpan loginPause = UsualLoginPause;

    private bool isLoginPending;

    /// <param name="callback">Called when this login has succeeded or timed out.</param>
    public void TryLogin(Action? callback) =>
        Login(Game.PlatformType, Account.AccessToken, Account.UserID, Account.UserName, Game.PlayerData.GuildDataManager.GuildID, callback);

    public void Login(PlatformTypes platform, string accessToken, long userID, string userName, long guildID, Action? callback)
    {
        if (IsLogined || isLoginPending) return;
        isLoginPending = true;
        InitializeChatAPI();
        ChatAPI.Auth.Login(platform, accessToken, Text(userID), userName, Account.AccountLang, Text(guildID), OnReply, OnFailure);

        void OnReply(string? haltReason)
        {
            if (haltReason is not null || UserData is null)
            {
                OnLoginFailed("Chat Server Login Failed: " + haltReason);
                return;
            }

            IsLogined = true;
            isLoginPending = false;
            ResumeTalk();
            callback?.Invoke();
        }

        FailoverActions OnFailure(int status, string content)
        {
            if (IsLogined) return FailoverActions.NONE;
            OnLoginFailed($"Chat Server Login Error: {status} {content}");
            if (status == StatusTimeout) callback?.Invoke();
            return FailoverActions.NONE;
        }
    }

    private void OnLoginFailed(string warning)
    {
        DebugPellix.LogWarning(warning);
        LoginAgain();
        MessageListChanged?.Invoke();
    }

    private void LoginAgain()
    {
        isLoginPending = true;
        Game.GlobalObjects.ChatDefaultChannel.Wait(loginPause, () =>
        {
            isLoginPending = false;
            TryLogin(null);
        });
        loginPause = UsualLoginPause;
    }

    private void InitializeChatAPI()
    {
        GlobalObjectHolder objects = Game.GlobalObjects;
        objects.ChatDefaultChannel.ServerUrl = objects.ChatLongPollingChannel.ServerUrl = ServerUrl;
        retries = 0;
        isPolling = false;
        ChatAPI? api = null;
        api = new(objects.ChatDefaultChannel, objects.ChatLongPollingChannel, new JsonTextSerializerWrapper(),
            (status, content) => IsCurrent(api!) ? DefaultFailover(status, content) : FailoverActions.NONE);
        ChatAPI = api;
    }

    /// <summary>What a former session still reports is ignored.</summary>
    private bool IsCurrent(ChatAPI api) => IsLogined && api == ChatAPI;

    private FailoverActions DefaultFailover(int status, string content)
    {
        if (status == StatusConflict) return FailoverActions.Retry;
        if (status != StatusUnauthorized)
        {
            DebugPellix.LogWarning($"Chat Server Communication Failed: {status} {content}");
            if (retries++ < MostRetries) return FailoverActions.Retry;
        }

        home = Channel;
        IsLogined = false;
        AbandonChannelChange();
        ChatAPI.Close();
        LoginAgain();
        return FailoverActions.NONE;
    }

    /// <summary>Says what still waits where it was meant to be said, and goes back to where the player was.</summary>
    private void ResumeTalk()
    {
        ChatChannel here = ChatChannel.Of(UserData!), back = home ?? here;
        ILookup<bool, UnsentMessage> waiting = outbox.Waiting.ToLookup(IsWorthAnotherTry);
        foreach (UnsentMessage unsent in waiting[true])
        {
            GoTo(unsent.Channel);
            Post(unsent);
        }

        GoTo(back);
        home = back;
        foreach (UnsentMessage unsent in waiting[false]) GiveBack(unsent);
        if (!IsChangingChannel) Settle();

        void GoTo(ChatChannel channel)
        {
            if (channel == here) return;
            here = channel;
            AskForChannel(channel, _ =>
            {
                if (!IsChangingChannel) Settle();
            });
        }
    }

    /// <summary>Shows where the session is if it could not go back: the channel is full by now, or the guild has let the player go.</summary>
    private void Settle()
    {
        ChatChannel here = ChatChannel.Of(UserData!);
        if (here != home)
        {
            RemoveAllGeneralMessage();
            RemoveAllNotifyMessage();
            ChannelLoginSuccess(here.Index, here.Type);
        }

        GetMessage();
        MessageListChanged?.Invoke();
    }
}
