/*
 * Holds the rules, texts and server calls for raising a guild's floors. Start checks ObjectionTo
 * and opens the choice of heroes, or says what stands in the way. While the work runs,
 * ShowProgress yields the lacking points and RemainingTime turns them into a text. Complete and
 * CollectFinished both lead to Celebrate, which teaches the player's heroes and opens the result;
 * Complete sets those heroes idle first.
 */
namespace Quillmoor;

/// <summary>The steps and texts that the windows of a guild's floors share.</summary>
public static class GuildReinforceProcedure
{
    /// <summary>
    /// RemainingTime divides points by speed and reads the result as minutes. It drops the fraction
    /// of the chosen unit and adds one: 59.5 minutes become 60 minutes, 90 minutes 2 hours, and
    /// 1,440 minutes 2 days.
    /// </summary>
    private const float MinutesPerHour = 60, MinutesPerDay = 24 * MinutesPerHour;

    public static GuildReinforceSpecManager Specs => Game.GuildReinforceSpecManager;

    public static bool IsMaster => GuildProcedure.IsPlayer(GuildProcedure.State.Info?.MasterUserName);

    public static long PlayerId => Game.PlayerData.AccountData.UserID;

    /// <summary>
    /// Nothing when the specs have no higher level; that is how the windows know that a floor is at
    /// its top.
    /// </summary>
    public static GuildReinforceSpec? Next(GuildReinforceSpec spec) => Specs.FindByFloorTypeAndLevel(spec.GuildFloorType, spec.Class + 1);

    public static string NameOf(GuildFloorType floor) => Game.GuildReinforceLang.FindByName(floor.ToString());

    public static string EffectText(string formatId, int value) => string.Format(Game.GuildReinforceLang.FindByName(formatId), value);

    /// <summary>
    /// Passes the points as the only entry of a list, so the answer is the speed of one member's
    /// contribution.
    /// </summary>
    public static float SpeedOf(int buildPoints) => CommonCalculator.CurrentGuildReinforceSpeedPerUser(
        Game.QuillmoorConstantSpecManager.Constants, [new() { BuildPoint = buildPoints }]);

    /// <summary>Fills a gauge, and answers the points that are lacking.</summary>
    public static float ShowProgress(ProgressBar bar, Label label, GuildReinforceSpec next, GuildFloorStatusInfo info)
    {
        float progress = CommonCalculator.CurrentGuildReinforceProgress(next, info, TimeManager.Now);
        bar.Value = progress / next.ReinforceCompletePoint;
        // Cutting off the fraction keeps the label from looking full too early: 999.9 of 1,000
        // points read as 999, where rounding would give 1,000.
        label.Text = $"{(int)progress:n0}/{next.ReinforceCompletePoint:n0}";
        return next.ReinforceCompletePoint - progress;
    }

    /// <summary>Empty while nobody works.</summary>
    public static string RemainingTime(float lackingPoints, float speed) => speed <= 0 ? "" : (lackingPoints / speed) switch
    {
        < MinutesPerHour and float minutes => string.Format(ConstString.UI_GuildReinforce_EstimateMinuteFormat, (int)minutes + 1),
        < MinutesPerDay and float minutes => string.Format(ConstString.UI_GuildReinforce_EstimateHourFormat, (int)(minutes / MinutesPerHour) + 1),
        float minutes => string.Format(ConstString.UI_GuildReinforce_EstimateDayFormat, (int)(minutes / MinutesPerDay) + 1),
    };

    public static void Start(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        // The floor must have a next level; the list offers the start button only then.
        if (ObjectionTo(Next(spec)!) is { } objection) GuildProcedure.Say(objection);
        else UiWinPopUpGuildReinforceHeroSelection.Create(spec, info);
    }

    /// <summary>Why the player can't have this level built now; nothing if that is possible.</summary>
    public static string? ObjectionTo(GuildReinforceSpec next)
    {
        // The player must be in a guild here. The first obstacle wins: rank, then the guild's
        // level, then its points. A guild of level 4 can have floors raised to level 4, but not to
        // level 5.
        GuildInfo guild = GuildProcedure.State.Info!;
        if (!IsMaster) return ConstString.UI_GuildReinforce_NotGuildMaster;
        if (guild.Level < next.Class) return string.Format(ConstString.UI_CannotGuildReinforce, next.Class, guild.Level);
        return guild.GuildPoint < next.ReinforceGuildPointCost ? GuildProcedure.PointsLacking(next.ReinforceGuildPointCost, guild) : null;
    }

    public static void Accelerate(GuildFloorType floor, int countSoFar, Action? onAccelerated = null)
    {
        // Chosen once from the count so far, so the question, the closing message and the payment
        // all use the same cost and points.
        GuildReinforceAccelerateSpec boost = Specs.GetAccelSpec(countSoFar)!;
        UiWinSimpleConfirmUseGem.Create(boost.GemCost, string.Format(ConstString.UI_AccelerateGuildReinforceMsg, boost.AcceleratePoint),
            () => Game.Network.Guild.AccelerateGuildReinforce(floor, OnDone, OnRefused), null);

        void OnDone()
        {
            GuildProcedure.Say(string.Format(ConstString.UI_AccelerateGuildReinforceCompleteMsg, boost.AcceleratePoint));
            // Reached only after the server has accepted, so a refused request takes no gems here.
            AccountProcedure.Pay(CostType.Gem, boost.GemCost);
            onAccelerated?.Invoke();
        }

        static FailoverActions OnRefused(ServerFailureType failure) => failure == ServerFailureType.GuildReinforceCannotBeAccelerated
            ? GuildProcedure.Refuse(ConstString.UI_CannotAccelerateGuildReinforce)
            : FailoverActions.RunDefaultFailover;
    }

    public static void Complete(GuildFloorType floor) =>
        Game.Network.Guild.CompleteReinforceGuild(floor, result =>
        {
            // The result names the heroes that were sent; those of them that the player still has
            // become idle before the result is shown.
            foreach (HeroData hero in OwnWorkers(result)) SetWorking(hero, isWorking: false);
            Celebrate(result);
        }, OnTooLate);

    public static void CollectFinished() => Game.Network.Guild.GetGuildReinforceCompletedInfo(results =>
    {
        foreach (GuildReinforceCompleteInfo result in results.Values) Celebrate(result);
    });

    /// <summary>Others have collected it, perhaps begun the next, or sent the player away. The window shows how things stand now.</summary>
    private static FailoverActions OnTooLate(ServerFailureType failure)
    {
        if (failure is not (ServerFailureType.GuildFloorIsNotReinforcing or ServerFailureType.GuildReinforceIsNotCompleted
            or ServerFailureType.GuildNotJoined))
            return FailoverActions.RunDefaultFailover;
        MainUiConnector.Instance.WindowStack.RefreshTop();
        return FailoverActions.NONE;
    }

    public static void SetWorking(HeroData hero, bool isWorking)
    {
        if (isWorking) JobProcedure.SetBusy([hero], hero.InstanceID, HeroActionType.GuildReinforce);
        else JobProcedure.SetIdle([hero], HeroActionType.GuildReinforce);
    }

    private static void Celebrate(GuildReinforceCompleteInfo result)
    {
        // The reward belongs to the level named in the result, not to the one after it.
        int reward = Specs.FindByFloorTypeAndLevel(result.FloorType, result.FloorLevel)!.RewardBuildPoint;
        // Teach is an argument, so it has run before the window is created, and the window shows
        // its outcome.
        UiWinPopUpGuildReinforceResult.Create(result, MasteryPointProcedure.Teach(OwnWorkers(result), HeroMasteryType.Build, reward));
    }

    /// <summary>Those who have not gone since the work was finished.</summary>
    private static IEnumerable<HeroData> OwnWorkers(GuildReinforceCompleteInfo result)
    {
        // A player who took no part has no entry, which leaves an empty list and so no heroes.
        List<HeroInfo> sent = result.ParticipatedUserInfos.Find(user => user.UserID == PlayerId)?.Heroes ?? [];
        return Game.PlayerData.HeroManager.AllHiredHeroes.Where(hero => sent.Exists(worker => worker.InstanceID == hero.InstanceID));
    }
}
