/*
 * Builds the settings page as two areas that are both made at once: three cards of buttons for the
 * master, and a farewell text with one button for a plain member. The buttons are wired here to
 * the OnClicked methods, while their labels are only stored and get their texts in Initialize,
 * which also decides which of the two areas is seen.
 */
namespace Quillmoor;

public sealed partial class UiWinGuildManage
{
    /// <summary>
    /// CardInside is the card's width less a Margin on both sides, so Inside - 36; rows and
    /// headings are measured against it.
    /// </summary>
    private const int Margin = 18, CardInside = Inside - Margin * 2, CardHeight = 280, DangerHeight = 190, BigButton = 88, LoneButton = 320;

    public static SceneObject Build()
    {
        UiWinGuildManage page = new();
        return Kit.Page("Manage", page.BuildMasterArea().Taken(out page.MasterArea), page.BuildMemberArea().Taken(out page.MemberArea)).With(page);
    }

    private SceneObject BuildMasterArea() => Kit.Vertical("Master", Margin * 2,
        Card(CardHeight,
            Heading("Title", out GuildInfoSubTitleLabel, CardInside),
            Kit.Horizontal("Row", Gap,
                Half("Change name", "pencil", OnClicked_NameChangeButton).Into(out NameChangeButtonLabel),
                Half("Change description", "book", OnClicked_DescriptionChangeButton).Into(out DescEditButtonLabel)),
            Kit.Horizontal("Row", Gap,
                Half("Change join type", "door", OnClicked_JoinTypeChangeButton).Into(out JoinTypeButtonLabel),
                Half("Change logo", "guild", OnClicked_LogoChangeButton).Into(out LogoChangeButtonLabel))),
        Card(CardHeight,
            Heading("Title", out GuildMemberSubTitleLabel, CardInside),
            Kit.Horizontal("Row", Gap,
                Half("Manage members", "people", OnClicked_MemberManageChangeButton).Into(out MemberManageButtonLabel),
                Half("Join requests", "bell", OnClicked_JoinRequestManageChangeButton).Into(out JoinManageButtonLabel)),
            Kit.Button("Write to all", CardInside, Tone.Sky, OnClicked_GuildMailButton, icon: "mail", height: BigButton)
                .Into(out SendGuildMailButtonLabel)),
        Card(DangerHeight,
            Kit.Text("Warning", 23, width: CardInside, color: Hue.Second).Into(out DeleteWarningLabel),
            Kit.Button("Close guild", LoneButton, Tone.Coral, OnClicked_GuildDeleteButton).Into(out DeleteButtonLabel)));

    /// <summary>
    /// The leave button shares its handler with the master's close button;
    /// OnClicked_GuildDeleteButton tells the two cases apart by asking who the player is, not by
    /// which button was pressed.
    /// </summary>
    private SceneObject BuildMemberArea() => Kit.Group("Member",
        Empty("door", out ExitWarningLabel).At(0, 0),
        Kit.Button("Leave", LoneButton, Tone.Coral, OnClicked_GuildDeleteButton).At(0, -BigButton).Into(out ExitButtonLabel));

    private static SceneObject Card(int height, params ReadOnlySpan<SceneObject> rows) =>
        Kit.Card("Card", Inside, height, Kit.Vertical("Rows", Margin, rows));

    /// <summary>
    /// The width is worked out for two buttons with one Gap between them, so the rows that hold
    /// these have to use the same Gap.
    /// </summary>
    private static SceneObject Half(string name, string icon, Action clicked) =>
        Kit.Button(name, Kit.Share(CardInside, 2, Gap), Tone.Wood, clicked, icon: icon, height: BigButton);
}
