namespace Quillmoor;

/// <summary>The steps that the guild's windows share.</summary>
public static class GuildProcedure
{
    public static GuildDataManager State => Game.PlayerData.GuildDataManager;

    /// <summary>Work on a floor ends when its result has been collected.</summary>
    public static bool IsBuilding => State.Info?.FloorStatus.Values.Any(floor => floor.IsReinforcing) == true;

    /// <summary>Asks the server whether the player has a guild, and opens the window that fits.</summary>
    public static void Open() => Game.Network.Guild.GetGuildInfo(Show);

    /// <summary>For when the player's place in a guild has changed.</summary>
    public static void Reopen()
    {
        CloseAll();
        Open();
    }

    public static void ReopenWith(GuildInfo? guild)
    {
        CloseAll();
        Show(guild);
    }

    public static void CloseAll() => MainUiConnector.Instance.WindowStack.CloseAllWindowStack();

    /// <summary>Gets the guild as it is now for a part of a window. Who has been sent away meanwhile is shown the other guilds instead.</summary>
    public static void Fetch(SceneComponent asker, Action<GuildInfo> then) => Game.Network.Guild.GetGuildInfo(guild =>
    {
        State.UpdateGuildInfo(guild);
        if (!asker.Exists()) return;
        if (guild is null) ReopenWith(null);
        else then(guild);
    });

    public static string NotAName => string.Format(ConstString.UI_GuildNameNotVerified, TextRule.GuildName.Longest);

    public static string PointsLacking(int price, GuildInfo? guild) =>
        string.Format(ConstString.UI_NotEnoughGuildPoint, price, guild?.GuildPoint ?? 0);

    public static bool IsPlayer(string? userName) => userName == Game.PlayerData.AccountData.UserName;

    public static void IfNameIsFree(string name, Action work) => Game.Network.Guild.IsExistGuildName(name, isTaken =>
    {
        if (isTaken) Say(ConstString.UI_GuildNameExists);
        else work();
    }, failure => failure == ServerFailureType.GuildNameNotVerified ? Refuse(NotAName) : FailoverActions.RunDefaultFailover);

    public static void Say(string message, Action? then = null) => UiWinSimpleNotification.CreateA1(message, then);

    public static FailoverActions Refuse(string message, Action? then = null)
    {
        Say(message, then);
        return FailoverActions.NONE;
    }

    private static void Show(GuildInfo? guild)
    {
        State.UpdateGuildInfo(guild);
        if (guild is null) UiWinNoGuild.Create();
        else UiWinGuild.Create(guild);
    }
}
