/*
 * Builds the parts of the guild page: card, notice and sort line at the top, the member list, and
 * a bar with two buttons. Build creates the page object and calls the three smaller builders on
 * it, which store their labels, areas and icons in its fields. It writes no guild data; Initialize
 * in the other half of the class does that and needs these fields filled.
 */
namespace Quillmoor;

public sealed partial class UiWinGuildInfo
{
    private const int CardHeight = 176, NoticeHeight = 136, Margin = 16, LogoSize = 140, FlagWidth = 52, NoticeButtonWidth = 130;
    /// <summary>
    /// The list takes what the rest leaves of Height. Card, notice and margin alone use 176 + 136 +
    /// 16 = 328; the sort line, the bar and four gaps come off as well. A change to one of those
    /// heights therefore resizes the list by itself.
    /// </summary>
    private const int ListHeight = Height - CardHeight - NoticeHeight - SmallButton - BarHeight - Margin - Gap * 4;

    public static SceneObject Build()
    {
        const int buttonWidth = 290;
        UiWinGuildInfo page = new();
        SceneObject made = Kit.Page("Info",
            Kit.Vertical("Head", Gap, page.BuildCard(), page.BuildNotice(), page.BuildOrder()).Against(Pivot.Top, Width, Height, Margin),
            List(ListHeight, UIFriendItem.Cell, UiGuildMemberListItem.Build()).Into(out page.MemberList),
            Bar(
                Kit.Button("Guild shop", buttonWidth, Tone.Honey, page.OnClicked_GuildShopButton, icon: "token").Into(out page.ShopButtonLabel),
                Kit.Button("Check in", buttonWidth, Tone.Leaf, page.OnClicked_AttendCheckButton, icon: "calendar")
                    .Into(out page.AttendCheckButtonLabel))).With(page);
        // These three texts come from players, so they are shown as written and not read as
        // markup. This must follow the builders above, which create the labels.
        page.GuildNameLabel.ReadsMarkup = page.GuildMasterNameLabel.ReadsMarkup = page.GuildNoticeLabel.ReadsMarkup = false;
        return made;
    }

    private SceneObject BuildCard()
    {
        // The texts get the card's inside less the logo, three margins and a gap, which is Inside
        // - 188 - Gap.
        const int textWidth = Inside - LogoSize - Margin * 3 - Gap, captionWidth = 170, levelWidth = 76;
        return Kit.Card("Card", Inside, CardHeight, Kit.Horizontal("Parts", Margin,
            GuildIconHandler.BuildLogo(LogoSize).Into(out GuildIcon)
                .With(GuildIconHandler.BuildFlag(FlagWidth).Against(Pivot.BottomRight, LogoSize, LogoSize).Into(out FlagIcon)),
            Kit.Vertical("Texts", Gap, Pivot.Left,
                Kit.Title("Guild name", 32, width: textWidth, pivot: Pivot.Left).Into(out GuildNameLabel),
                Fact("Master", out GuildMasterTitleLabel, out GuildMasterNameLabel),
                Fact("Guild points", out GuildPointTextLabel, out GuildPointLabel),
                Kit.Horizontal("Level", 0,
                    Kit.Title("Label", 25, width: levelWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out GuildExpTextLabel),
                    Kit.Gauge("Exp", textWidth - levelWidth - Gap, 22, Hue.Lamp).Into(out GuildExpBar).Into(out GuildExpBarLabel)))));

        // One line with a caption on the left and a value on the right. The value gets textWidth -
        // 170, so that both together fill the width of the texts.
        static SceneObject Fact(string name, out Label caption, out Label value) => Kit.Horizontal(name, 0,
            Kit.Text("Caption", 22, width: captionWidth, pivot: Pivot.Left, color: Hue.Second).Into(out caption),
            Kit.Text("Value", 23, width: textWidth - captionWidth, pivot: Pivot.Right).Into(out value));
    }

    private SceneObject BuildNotice()
    {
        // Shared by the shown notice and its input, so the words keep clear of the 130 wide
        // buttons in both states.
        const int textWidth = Inside - NoticeButtonWidth - Margin * 2 - Gap, textHeight = 80;
        // Holds two states in the same place. NoticeShowArea is for everybody, while the edit
        // button and NoticeModifyArea lie in OnlyMasterArea and vanish with it. NoticeModifyArea
        // must start hidden, because ShowNotice takes an active one to mean that somebody is
        // writing and then leaves the input alone.
        return Kit.Card("Notice", Inside, NoticeHeight,
            Kit.Vertical("Shown", 4,
                Kit.Title("Caption", 23, width: textWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out GuildNoticeTitleLabel),
                Kit.Text("Words", 22, width: textWidth, height: textHeight, pivot: Pivot.TopLeft, color: Hue.Plum).Into(out GuildNoticeLabel))
                .Against(Pivot.Left, Inside, NoticeHeight, Margin).Taken(out NoticeShowArea),
            Kit.Group("Master only",
                NoticeButton("Edit", Tone.Wood, OnClicked_NoticeModifyButton).Against(Pivot.Right, Inside, NoticeHeight, Margin)
                    .Into(out NoticeModifyButtonLabel).Taken(out NoticeModifyButton),
                Kit.Horizontal("Editing", Gap,
                    Kit.TextArea("Input", textWidth, NoticeHeight - Margin * 2, TextRule.GuildNotice).Into(out GuildNoticeInput),
                    Kit.Vertical("Answers", 2,
                        NoticeButton("OK", Tone.Leaf, OnClicked_NoticeConfirmButton).Into(out NoticeModifyConfirmButtonLabel),
                        NoticeButton("Cancel", Tone.Wood, OnClicked_NoticeCancelButton).Into(out NoticeModifyCancelButtonLabel)))
                    .Taken(out NoticeModifyArea).Hidden()).Taken(out OnlyMasterArea));

        static SceneObject NoticeButton(string name, Tone tone, Action clicked) =>
            Kit.Button(name, NoticeButtonWidth, tone, clicked, height: SmallButton);
    }

    private SceneObject BuildOrder()
    {
        const int sortWidth = 220;
        // The count gets what the sort button, the direction button and the two gaps between them
        // leave, so the line fills Inside exactly. The direction starts with the descending
        // picture, as isDescendingSort starts true.
        return Kit.Horizontal("Order", Gap,
            Heading("Count", out GuildMemberLabel, Inside - sortWidth - SmallButton - Gap * 2, Pivot.Left),
            Kit.Button("Sort", sortWidth, Tone.Wood, OnClicked_SortTypeButton, height: SmallButton).With(new QuickTaps()).Into(out SortButtonLabel),
            Kit.Picture("Direction", ClientConstants.SpriteName_DescendingButton, SmallButton).Into(out SortTypeButtonSprite)
                .With(new Button { Clicked = OnClicked_DescendAscendButton }));
    }
}
