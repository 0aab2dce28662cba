namespace Quillmoor;

/// <summary>The player's guild as the server last told it, and the marks on the heroes who work for it.</summary>
public sealed class GuildDataManager
{
    public const long NoGuild = -1;
    private const int Thousand = 1000, Million = Thousand * Thousand, ShortenedFrom = 10_000;

    /// <summary>How soon a player hears of having been let in or sent away.</summary>
    private static readonly TimeSpan RefreshInterval = TimeSpan.FromMinutes(5);

    /// <summary>Null without a guild, and until the server has answered.</summary>
    public GuildInfo? Info { get; private set; }

    public long GuildID => Info?.ID ?? NoGuild;

    public static string PointString(float point) => (int)point switch
    {
        < ShortenedFrom and int few => $"{few:n0}",
        < Million and int many => $"{many / Thousand:n0}K",
        int most => $"{most / Million:n0}M",
    };

    /// <param name="speed">Points a minute.</param>
    public static string SpeedString(float speed) => BBCodeProcedure.SetBBCode(BBCodeType.Yellow, speed switch
    {
        < ShortenedFrom => string.Format(ConstString.UI_PointPerMinute, speed),
        < Million => string.Format(ConstString.UI_PointPerMinute_K, speed / Thousand),
        _ => string.Format(ConstString.UI_PointPerMinute_M, speed / Million),
    });

    public static void ClearGuildReinforceWorkers() => FreeAllBut([]);

    public void LoadFromServer(AccountInfo info)
    {
        foreach (long heroId in info.GuildReinforceStatus.Values.SelectMany(ids => ids))
            GuildReinforceProcedure.SetWorking(Game.PlayerData.HeroManager.FindById(heroId), isWorking: true);
        RequestInfo();
    }

    /// <param name="info">Null frees the heroes who worked for the guild. The master may have finished a work since the marks were set.</param>
    public void UpdateGuildInfo(GuildInfo? info)
    {
        Info = info;
        if (info is not null) MainTopPanel.Instance.SetGuildPoint(info.GuildPoint);
        FreeAllBut([.. (info?.FloorStatus.Values ?? Enumerable.Empty<GuildFloorStatusInfo>())
            .SelectMany(floor => floor.MyReinforceInfo?.Heroes ?? []).Select(hero => hero.InstanceID)]);
    }

    /// <summary>Needs a session. Open windows keep the guild that they show, so no finger has to wait.</summary>
    public void StartRefreshing() => Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now + RefreshInterval, RefreshInterval,
        () => Game.NetworkEnvironment.InBackground(() => Game.Network.Guild.GetGuildInfo(UpdateGuildInfo)));

    /// <summary>Asks again in a minute when it is refused.</summary>
    public void RequestInfo() => Game.Network.Guild.GetGuildInfo(UpdateGuildInfo, Game.NetworkEnvironment.FailOverThenRepeat(RequestInfo));

    public static int MaxAccelerateCount(GuildFloorStatusInfo floor) =>
        floor.ReinforceUserInfos.Select(user => user.AccelerationCount).DefaultIfEmpty().Max();

    private static void FreeAllBut(HashSet<long> working)
    {
        foreach (HeroData hero in Game.PlayerData.HeroManager.AllHiredHeroes)
            if (hero.ActionType.HasActionType(HeroActionType.GuildReinforce) && !working.Contains(hero.InstanceID))
                GuildReinforceProcedure.SetWorking(hero, isWorking: false);
    }
}
