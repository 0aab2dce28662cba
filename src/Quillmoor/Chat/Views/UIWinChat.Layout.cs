/*
 * Builds the window's tree of scene objects and shares out the page between notices and lines.
 * Layout creates the window object first, because the helpers for the rows store their labels,
 * sprites and objects in its fields and bind its handlers to the buttons. ArrangeNotices runs
 * later, whenever SetNotice changes a notice, and relies on the same sizes as Page. Sample opens a
 * window in the usual way and then fills it with made-up lines.
 */
using ChatServer.Definitions;
using static Quillmoor.UiComboBox.ButtonType;

namespace Quillmoor;

public sealed partial class UIWinChat
{
    private const int Height = 1000, Inside = Kit.WindowWidth - 72, Gap = 10, RowHeight = 54, BelowTitle = -20;
    /// <summary>
    /// ChannelWidth is what the other three parts of the row and their gaps leave: Inside - 2 * 156
    /// - 112 - 3 * 10, or Inside - 454. A wider tab narrows the channel button.
    /// </summary>
    private const int TabWidth = 156, LanguageWidth = 112, ChannelWidth = Inside - 2 * TabWidth - LanguageWidth - 3 * Gap, SendWidth = 140;
    private const int PageHeight = 750, PageMargin = 18, TextWidth = Inside - 2 * PageMargin, LineFont = 24, LineGap = 6;
    private const int NoticeHeight = 72, NoticeFont = 22;

    [Layout("UI2/Window/M01.WinChat")]
    private static SceneObject Layout()
    {
        UIWinChat win = new();
        // "Top" is an empty box that keeps room for the channel row, which is laid over it at the
        // same height.
        SceneObject rows = Kit.Vertical("Rows", Gap, Kit.Box("Top", Inside, RowHeight).Taken(out SceneObject top), Page(win), Writing(win));

        // Last, so that the list of languages opens over the lines.
        SceneObject channels = Channels(win).At(0, top.LocalPosition.Y);
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnCloseButton, rows.With(channels).At(0, BelowTitle)).Into(out win.TitleLabel);
    }

    /// <summary>
    /// The channel button and the language box are also taken as whole objects, because ShowChannel
    /// switches them off in the guild channel. The languages listed must have names that
    /// LanguageType knows, since a choice is parsed by name.
    /// </summary>
    private static SceneObject Channels(UIWinChat win) => Kit.Horizontal("Channels", Gap,
        Kit.Choice("General", TabWidth, win.OnEntireButton)
            .Into(out win.EntireChatButtonBackground).Into(out win.EntireChatButtonLabel),
        Kit.Choice("Guild", TabWidth, win.OnGuildButton)
            .Into(out win.GuildChatButtonBackground).Into(out win.GuildChatButtonLabel),
        Kit.Button("Channel", ChannelWidth, Tone.Wood, win.OnClickChangeChannelButton, height: RowHeight)
            .Taken(out win.ChannelButton).Into(out win.ChannelTextLabel),
        Kit.Box("Language", LanguageWidth, RowHeight,
                Kit.ComboBox("Languages", LanguageWidth, English, Korean, Indonesian, Spanish, Portuguese))
            .Taken(out win.LanguageButton).Into(out win.LanguageComboBox));

    private static SceneObject Page(UIWinChat win)
    {
        // Hung by its bottom left corner, at y = 18 - 375 = -357 from the middle of the page. When
        // ArrangeNotices changes the height, the text gives way at the top and its foot stays.
        SceneObject lines = Kit.Text("Lines", LineFont, width: TextWidth, height: PageHeight - 2 * PageMargin, pivot: Pivot.BottomLeft)
            .Into(out win.ChatTextListLabel).With(win.ChatTextList = new());
        win.ChatTextListLabel.LineGap = LineGap;
        return Kit.Card("Page", Inside, PageHeight,
            lines.At(-TextWidth / 2f, PageMargin - PageHeight / 2f),
            Notice("Server notice").Into(out win.EntireNoticeLabel),
            Notice("Guild notice").Into(out win.GuildNoticeLabel),
            Kit.Button("System messages", TabWidth, Tone.Leaf, win.OnClick_SystemMessageControlButton, height: RowHeight)
                .Against(Pivot.TopRight, Inside, PageHeight, Gap).Taken(out win.SystemMessageControlButton)
                .Into(out win.SystemMessageControlButtonSprite).Into(out win.SystemMessageControlButtonLabel).Hidden());
    }

    /// <summary>
    /// The text has to stay a direct child of the picture: SetNotice and ArrangeNotices reach the
    /// picture as the label's parent, to show and to move it.
    /// </summary>
    private static SceneObject Notice(string name) => Kit.Picture(name, "purse", Inside - 2 * Gap, NoticeHeight)
        .With(Kit.Text("Text", NoticeFont, width: TextWidth - 2 * PageMargin, height: NoticeHeight - Gap, outline: 2)).Hidden();

    private static SceneObject Writing(UIWinChat win)
    {
        SceneObject field = Kit.Field("Input", Inside - SendWidth - Gap, TextRule.ChatLine).Into(out win.ChatTextInput);
        // The field's own submit and the Send button share one handler, so both follow the input
        // mode.
        win.ChatTextInput.Submitted = win.OnTextInputSubmit;
        return Kit.Horizontal("Writing", Gap,
            field, Kit.Button("Send", SendWidth, Tone.Leaf, win.OnTextInputSubmit, height: RowHeight).Into(out win.SendButtonLabel));
    }

    /// <summary>The notices that are shown hang from the top of the page, and the lines get the rest of it.</summary>
    private void ArrangeNotices()
    {
        int used = 0;
        foreach (Label notice in (ReadOnlySpan<Label>)[EntireNoticeLabel, GuildNoticeLabel])
        {
            // An empty notice takes no room, so a guild notice alone moves up to the top.
            if (notice.Text.Length == 0) continue;
            // Measured from the page's middle to the notice's: the first lies at (750 - 72) / 2 -
            // 10 = 329, and the second, with 77 used, at 252, which leaves 5 between them.
            notice.Owner.Parent!.At(0, (PageHeight - NoticeHeight) / 2f - Gap - used);
            used += NoticeHeight + Gap / 2;
        }

        // 714 without notices, 637 with one and 560 with both.
        ChatTextListLabel.Height = PageHeight - 2 * PageMargin - used;
    }

    [Sample]
    private static void Sample()
    {
        UIWinChat window = CreateWindow();
        window.ShowGuildNotice(ConstString.UI_ChatInputHint);
        // ShowLines empties the list first, so these lines replace what CreateWindow has drawn.
        window.ShowMessages(
        [
            new() { MessageType = ChatMessages.Welcome },
            Said("Fernwick", "Has anybody been down to the old abbey yet?"),
            Said("Mossley", "Twice. Take a healer along, and something to eat for the way back, because it is further than it looks."),
            new()
            {
                SenderName = "Oatgate",
                MessageType = ChatMessages.TakeHero,
                MessageParameters = ChatAnnouncements.OfHero(Best(), ClientConstants.LocationCashShop),
            },
            Said("Fernwick", "Lucky you!"),
        ]);

        // Throws when the hero table has no hero of exactly Grade5.
        static HeroSpec Best() => Game.HeroSpec.HeroList.First(hero => hero.Grade == HeroGrade.Grade5);

        static ReceiveMessagePacket Said(string name, string text) =>
            new() { SenderName = name, MessageType = ChatMessages.Line, MessageParameters = { [ChatMessages.TextKey] = text } };
    }
}
