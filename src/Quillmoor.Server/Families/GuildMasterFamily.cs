/*
 * Lets a player found a guild and lets its master run it: name, texts, pictures, members,
 * applicants and letters. Apart from founding and the name check, the operations start from
 * Guilds.LedBy and touch only the guild it returns. Names go through IsName, pictures through
 * HasKnownPictures, and notice and description through Checked. Create and Modify share Apply,
 * which sets everything but the name; that is set by Found or Rename, after a payment in gems.
 */
using Kestrom.Engine.UserNameVerification;
using static Orvane.Base.Common.Constant.SharedConstants;

namespace Quillmoor.Server.Families;

/// <summary>Founding a guild, and all that only its master may do.</summary>
internal sealed class GuildMasterFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// Create's answer to input it refuses, where the other operations raise a failure.
    /// </summary>
    private const long NotFounded = -1;

    /// <summary>Names stand in many sentences, so they hold nothing that a label reads.</summary>
    private const string NotAName = @"[^\w\p{Mc} '&-]|^\W";

    private GuildRegistry Guilds => Realm.Guilds;

    private GuildViews Views => field ??= new(Realm);

    /// <summary>
    /// Built at first use and then kept. A name is refused if one expression matches: "Tom's Inn"
    /// passes NotAName, "-Inn" fails for its first character and "Inn&lt;" for its last.
    /// </summary>
    private UserNameVerifier Verifier => field ??= new(
        new() { BlacklistExpressions = [NotAName, .. Tables.SwearExpressions], UseNonWordCharacter = true, UseWhiteSpace = true }, int.MaxValue);

    [Operation("/guild/isexistguildname")]
    public bool IsExistGuildName(string name)
    {
        // An unfit name raises a failure, so false means that the name is both fit and free.
        // ChangeName relies on this for its own check of the name.
        Require.That(IsName(name), ServerFailureType.GuildNameNotVerified);
        return Guilds.FindByName(name) is not null;
    }

    /// <summary>The new guild's id, or a negative number.</summary>
    [Operation("/guild/create")]
    public long Create(Player player, CreateGuildRequestInfo request)
    {
        if (player.Account.guildId != 0 || player.Account.name.Length == 0) return NotFounded;
        // IsName must come before IsExistGuildName, which would raise a failure for an unfit name
        // instead of letting Create answer with a negative number.
        if (!IsName(request.Name) || !HasKnownPictures(request) || IsExistGuildName(request.Name)) return NotFounded;
        Wallet.Pay(player, CostType.Gem, Tables.Constants.GuildCreateGemCost);
        Guild guild = Guilds.Found(player, request.Name);
        Apply(guild, request);
        // Comes after Apply, so the guild already has its privacy setting and texts when this
        // runs.
        Guilds.Computer.LetSomeApply(guild);
        return guild.Id;
    }

    /// <summary>Leaves the name, which has a price of its own.</summary>
    [Operation("/guild/modify")]
    public GuildInfo Modify(Player player, CreateGuildRequestInfo request)
    {
        Guild guild = Guilds.LedBy(player);
        Require.That(HasKnownPictures(request));
        Apply(guild, request);
        return Views.Whole(guild, player);
    }

    [Operation("/guild/changename")]
    public void ChangeName(Player player, string name)
    {
        Guild guild = Guilds.LedBy(player);
        Require.That(!IsExistGuildName(name), ServerFailureType.GuildNameExist);
        // Checked before the payment, so a rename that comes too early costs nothing.
        Require.That(guild.NextRename <= Clock.Now, ServerFailureType.CannotChangeUserName);
        Wallet.Pay(player, CostType.Gem, Tables.Constants.GuildNameChangeGemCost);
        guild.NextRename = Clock.Now + TimeSpan.FromDays(DaysBetweenGuildNames);
        Guilds.Rename(guild, name);
    }

    [Operation("/guild/changenotice")]
    public GuildInfo ChangeNotice(Player player, string notice)
    {
        Guild guild = Guilds.LedBy(player);
        // The text is checked before it is assigned, so a refused notice leaves the old one
        // standing.
        guild.Notice = Checked(notice, TextRule.GuildNotice);
        return Views.Whole(guild, player);
    }

    [Operation("/guild/delete")]
    public void Delete(Player player) => Guilds.Close(Guilds.LedBy(player));

    /// <summary>Who has left meanwhile is gone all the same.</summary>
    [Operation("/guild/forcequit")]
    public void Expel(Player player, string userName)
    {
        Guild guild = Guilds.LedBy(player);
        if (FindMember(guild, userName) is { } member) Guilds.Release(guild, member);
    }

    [Operation("/guild/transfer")]
    public void HandOver(Player player, string userName)
    {
        Guild guild = Guilds.LedBy(player);
        // The guild cannot change hands while work on a floor is still listed.
        Require.That(guild.Works.Count == 0, ServerFailureType.GuildFloorIsReinforcing);
        guild.MasterId = Require.Present(FindMember(guild, userName), ServerFailureType.GuildNotJoined).UserId;
    }

    /// <summary>
    /// Each id must still lead to somebody, as the lookup is not checked for null. That is why a
    /// player's requests are withdrawn before the account is removed.
    /// </summary>
    [Operation("/guild/alljoinrequestedusers")]
    public List<AccountEnquiryResult> GetApplicants(Player player) =>
        [.. Guilds.LedBy(player).Applicants.Keys.Select(userId => Realm.Neighbours.FindAnybody(userId)!.Profile())];

    [Operation("/guild/acceptjoin")]
    public void Accept(Player player, long userId)
    {
        Guild guild = Guilds.LedBy(player);
        Player applicant = Require.Present(Players.FindById(userId), ServerFailureType.InvalidGuildJoinRequest);
        // Asked before the request is looked up, so an applicant who has meanwhile joined a guild
        // is reported as such.
        Require.That(applicant.Account.guildId == 0, ServerFailureType.AlreadyGuildJoined);
        Require.That(guild.Applicants.ContainsKey(userId), ServerFailureType.InvalidGuildJoinRequest);
        Guilds.Admit(guild, applicant);
    }

    [Operation("/guild/refusejoin")]
    public void Decline(Player player, long userId) => Guilds.LedBy(player).Applicants.Remove(userId);

    [Operation("/guild/mailtoall")]
    public void WriteToAll(Player player, TextMailSendRequestInfo letter) =>
        Mail.SendText(player, Guilds.LedBy(player).Members.ConvertAll(member => Players[member.UserId]), letter);

    /// <summary>
    /// A name that cleaning would alter is refused rather than stored in another form than the one
    /// typed.
    /// </summary>
    private bool IsName(string? name) => TextRule.GuildName.Allows(name) && Verifier.IsVerified(name) && NameRules.Clean(name) == name;

    /// <summary>The master may still see a name that the member has changed.</summary>
    private Player? FindMember(Guild guild, string userName) =>
        Players.FindReceiver(userName) is { } found && found.Account.guildId == guild.Id ? found : null;

    /// <summary>
    /// A logo id is background * factor + foreground. With a factor F, 3F + 5 is foreground 5 on
    /// background 3. The upper bound limits the background, and the remainder must be checked
    /// apart, since F may be larger than the number of foregrounds.
    /// </summary>
    private static bool HasKnownPictures(CreateGuildRequestInfo request) => GuildCountryCodes.Contains(request.CountryCode)
        && request.LogoID is >= 0 and < GuildLogoBackgrounds * GuildLogoBackgroundFactor
        && request.LogoID % GuildLogoBackgroundFactor < GuildLogoForegrounds;

    private static void Apply(Guild guild, CreateGuildRequestInfo request)
    {
        guild.CountryCode = request.CountryCode;
        guild.LogoId = request.LogoID;
        guild.IsPrivate = request.IsPrivateGuild;
        guild.Notice = Checked(request.Notice ?? "", TextRule.GuildNotice);
        // Line breaks become spaces before the check, so the rule judges the text as it is stored:
        // "a\r\nb" counts as the three characters "a b".
        guild.Description = Checked((request.Description ?? "").ReplaceLineEndings(" "), TextRule.GuildDescription);
    }

    /// <summary>
    /// Hands the text back so that it can stand in an assignment. A refused description is reported
    /// as InvalidGuildNotice too.
    /// </summary>
    private static string Checked(string text, TextRule rule)
    {
        Require.That(rule.Allows(text), ServerFailureType.InvalidGuildNotice);
        return text;
    }
}
