namespace Quillmoor.Server.Families;

/// <summary>What members do for their guild's floors.</summary>
internal sealed class GuildWorkFamily(Realm realm) : Family(realm)
{
    private GuildRegistry Guilds => Realm.Guilds;

    public override IEnumerable<long> BusyHeroes(Player player) => player.Account.GuildReinforceStatus.Values.SelectMany(ids => ids);

    /// <summary>Who has left the guild has no hall to see its finished floors in.</summary>
    public override void AtLogin(Player player)
    {
        if (Guilds.Of(player) is null) Guilds.Works.TakeUnseen(player);
    }

    /// <summary>Sent by the master for an idle floor, it starts the work.</summary>
    [Operation("/guild/reinforce")]
    public void Reinforce(Player player, GuildReinforceRequestInfo request)
    {
        Guild guild = GuildOf(player);
        List<long> heroIds = Require.Distinct(request.Heroes, 0, SharedConstants.MostGuildWorkers);
        if (guild.Works.ContainsKey(request.FloorType))
        {
            Guilds.Works.Send(guild, request.FloorType, player, heroIds);
            return;
        }

        Require.That(guild.MasterId == player.UserId, ServerFailureType.GuildFloorIsNotReinforcing);
        Guilds.Works.Start(guild, request.FloorType, player, heroIds);
    }

    [Operation("/guild/accelreinforce")]
    public void Accelerate(Player player, GuildFloorType floor) =>
        Guilds.Works.Accelerate(Require.Present(Guilds.Of(player), ServerFailureType.GuildReinforceCannotBeAccelerated), floor, player);

    [Operation("/guild/completereinforce")]
    public GuildReinforceCompleteInfo Complete(Player player, GuildFloorType floor) => Guilds.Works.Collect(GuildOf(player), floor, player);

    [Operation("/guild/getcompletereinforceinfo")]
    public Dictionary<GuildFloorType, GuildReinforceCompleteInfo> TakeUnseen(Player player) => Guilds.Works.TakeUnseen(player);

    /// <summary>Null when the work has ended or the member has left meanwhile.</summary>
    [Operation("/guild/getdetailuserinfo")]
    public GuildReinforceDetailUserInfo? GetVolunteer(Player player, GuildReinforceUserDetailRequestInfo request) =>
        Guilds.Of(player) is { } guild && guild.Works.GetValueOrDefault(request.FloorType)?.Find(request.UserID) is { } volunteer
            ? Guilds.Works.Detail(guild, request.FloorType, volunteer)
            : null;

    private Guild GuildOf(Player player) => Require.Present(Guilds.Of(player), ServerFailureType.GuildNotJoined);
}
