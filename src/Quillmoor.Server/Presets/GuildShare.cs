namespace Quillmoor.Server.Presets;

/// <summary>A place in a guild of the middle ranks, or the lead of the first, at whose door some are waiting.</summary>
internal sealed class GuildShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        List<Guild> open = Realm.Guilds.Ranking().FindAll(guild => Realm.Guilds.FreePlaces(guild) > 0 && Realm.Neighbours.Contains(guild.MasterId));
        Guild guild = open[Choose(preset, mid: open.Count / 2, late: 0)];
        Realm.Guilds.Admit(guild, player);
        guild.Points += Choose(preset, mid: 2_000, late: 40_000);
        if (preset != AccountPreset.Late) return;
        guild.MasterId = player.UserId;
        Realm.Guilds.Computer.LetSomeApply(guild);
    }
}
