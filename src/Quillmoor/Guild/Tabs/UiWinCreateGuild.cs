/*
 * Collects a name, description, join type and crest, and founds a guild from them. Build lays out
 * the page, and Initialize must then set its captions, price and first choices. OnClicked_Create
 * checks that the name is free, then asks for the gems, and only a yes leads to
 * SendCreateGuildRequest. The answer of the server decides whether the price is taken.
 */
namespace Quillmoor;

/// <summary>The form that founds a guild. Gems are paid only when the server has founded it.</summary>
public sealed class UiWinCreateGuild : TabPage
{
    private const int CheckWidth = 170, DescriptionHeight = 100, SectionGap = 34;

    public Label TitleLabel, GuildNameSubTitleLabel, GuildDescSubTitleLabel, GuildJoinTypeSubTitleLabel, GuildIconSubTitleLabel;
    public Label CheckGuildNameButtonLabel, GuildCreateButtonLabel;
    public InputField GuildNameInput, GuildDescInput;
    public GuildJoinTypeChoice JoinType;
    public GuildCrestChoice Crest;
    public CheckCost GemCost;

    /// <summary>
    /// Cleaned anew at each reading, so the check and the request apply the same rules to what was
    /// typed.
    /// </summary>
    private string GuildName => NameRules.Clean(GuildNameInput.Value);

    public static SceneObject Build()
    {
        // Made before the layout, which binds its buttons to this page and fills its fields
        // through out parameters.
        UiWinCreateGuild page = new();
        SceneObject form = Kit.Vertical("Form", SectionGap,
            Section(out page.GuildNameSubTitleLabel, Kit.Horizontal("Line", Gap,
                Kit.Field("Name", Inside - CheckWidth - Gap, TextRule.GuildName).Into(out page.GuildNameInput),
                Kit.Button("Check", CheckWidth, Tone.Sky, page.OnClicked_CheckGuildName, height: SmallButton)
                    .Into(out page.CheckGuildNameButtonLabel))),
            Section(out page.GuildDescSubTitleLabel,
                Kit.TextArea("Description", Inside, DescriptionHeight, TextRule.GuildDescription).Into(out page.GuildDescInput)),
            Section(out page.GuildJoinTypeSubTitleLabel, GuildJoinTypeChoice.Build(Inside).Into(out page.JoinType)),
            Section(out page.GuildIconSubTitleLabel, GuildCrestChoice.Build(Inside).Into(out page.Crest)));
        return Kit.Page("Create",
            Head(Heading("Title", out page.TitleLabel)),
            form.At(0, SectionGap),
            Bar(
                Kit.Price("Price", CostType.Gem, out page.GemCost).With(page.GemCost),
                Kit.Button("Found guild", 300, Tone.Honey, page.OnClicked_Create, icon: "guild").Into(out page.GuildCreateButtonLabel))).With(page);

        // Puts a caption over one part of the form and hands the label out, so that Initialize can
        // set its text.
        static SceneObject Section(out Label title, SceneObject part) =>
            Kit.Vertical("Section", Gap, Kit.Text("Caption", 24, width: Inside, pivot: Pivot.Left, color: Hue.Plum).Into(out title), part);
    }

    /// <summary>What was typed stays.</summary>
    public void Initialize()
    {
        TitleLabel.Text = ConstString.UI_GuildCreateTab_TitleText;
        GuildNameSubTitleLabel.Text = ConstString.UI_GuildNameSubTitle;
        GuildDescSubTitleLabel.Text = ConstString.UI_GuildDescriptionSubTitle;
        GuildJoinTypeSubTitleLabel.Text = ConstString.UI_GuildJoinTypeSubTitle;
        GuildIconSubTitleLabel.Text = ConstString.UI_GuildIconSubTitle;
        CheckGuildNameButtonLabel.Text = ConstString.UI_GuildNameExistCheck;
        GuildCreateButtonLabel.Text = ConstString.UI_CreateGuild;
        GuildNameInput.Placeholder = ConstString.UI_PleaseInputName;
        // Also the source of the amount that is asked for in the confirmation and taken on
        // success.
        GemCost.SetAmount(Game.QuillmoorConstantSpecManager.Constants.GuildCreateGemCost);
        // Unlike the typed text, the join type and the crest go back to their defaults on each
        // call.
        JoinType.Show(isPrivate: false);
        // Needs at least one available country code; an empty list would throw here.
        Crest.Show(logoID: 0, ClientConstants.AvailableGuildCountryCodes[0]);
    }

    public void OnClicked_CheckGuildName() =>
        GuildProcedure.IfNameIsFree(GuildName, () => GuildProcedure.Say(ConstString.UI_YouCanUseThatGuildName));

    /// <summary>
    /// The name comes first, so the player is not asked about gems for a name that is taken.
    /// </summary>
    public void OnClicked_Create() => GuildProcedure.IfNameIsFree(
        GuildName, () => UiWinSimpleConfirmUseGem.Create(GemCost.Amount, ConstString.UI_ToCreateGuild, SendCreateGuildRequest, null));

    private void SendCreateGuildRequest() => Game.Network.Guild.CreateGuild(CreateRequestInfo(), guildId =>
    {
        // A negative id means that no guild was founded: the player is told, and no gems are
        // taken. Zero counts as a success.
        if (guildId < 0)
        {
            GuildProcedure.Say(ConstString.UI_GuildCreateFailMsg, GuildProcedure.CloseAll);
            return;
        }

        // Uses the amount set by Initialize, and runs only after the server has returned a valid
        // id.
        AccountProcedure.Pay(CostType.Gem, GemCost.Amount);
        GuildProcedure.Say(ConstString.UI_GuildCreateSuccessMsg, GuildProcedure.Reopen);
    });

    /// <summary>
    /// The description is stripped of BBCode here. The logo and the flag are read from the icons
    /// that the crest choice shows.
    /// </summary>
    private CreateGuildRequestInfo CreateRequestInfo() => new()
    {
        Name = GuildName,
        Description = BBCodeProcedure.RemoveBBCode(GuildDescInput.Value),
        Notice = "",
        IsPrivateGuild = JoinType.IsPrivate,
        LogoID = Crest.GuildIcon.LogoID,
        CountryCode = Crest.FlagIcon.CountryCode,
    };
}
