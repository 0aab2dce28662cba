/*
 * Builds the card of a guild row and ties its controls to the fields and click handlers of the
 * class. Rank, logo with flag, name, facts and buttons stand above a strip with the description.
 * The joining controls and the contact button are both built, whatever the guild, and Init decides
 * later which of them are seen. The texts are empty of guild data until then.
 */
namespace Quillmoor;

public sealed partial class UiGuildListItem
{
    /// <summary>
    /// The step from one row to the next. The card is 6 lower, 196, which leaves the space between
    /// two rows.
    /// </summary>
    public const int Cell = 202;
    private const int Width = UIFriendItem.Width, Height = Cell - 6, Margin = 16, Gap = 8, Inside = Width - Margin * 2;
    private const int RankWidth = 40, LogoSize = 112, FlagWidth = 44, ButtonWidth = 164, ButtonHeight = 54, StripHeight = 36;
    /// <summary>
    /// NameWidth is what rank, logo and two gaps leave of the card's inside, and FactWidth is what
    /// the buttons and a gap leave of that. An Inside of 600 would give 432 and 260.
    /// </summary>
    private const int NameWidth = Inside - RankWidth - LogoSize - Gap * 2, FactWidth = NameWidth - ButtonWidth - Gap;

    public static SceneObject Build(string name)
    {
        UiGuildListItem row = new();
        SceneObject facts = Kit.Vertical("Facts", 6,
            Fact("Master", Hue.Plum).Into(out row.MasterNameLabel),
            Fact("Members", Hue.Plum).Into(out row.MemberCountLabel),
            Fact("Points", Hue.Gain).Into(out row.PointLabel));
        SceneObject card = Kit.Card(name, Width, Height, Kit.Vertical("Parts", Gap,
            Kit.Horizontal("Guild", Gap,
                Kit.Title("Rank", 34, width: RankWidth, color: Hue.Heading).Into(out row.RankLabel),
                GuildIconHandler.BuildLogo(LogoSize).Into(out row.GuildIcon)
                    .With(GuildIconHandler.BuildFlag(FlagWidth).Against(Pivot.BottomRight, LogoSize, LogoSize).Into(out row.FlagIcon)),
                Kit.Vertical("Texts", Gap,
                    Kit.Title("Name", 28, width: NameWidth, pivot: Pivot.Left).Into(out row.NameLabel),
                    Kit.Horizontal("Below", Gap, facts, row.Buttons()))),
            Kit.Picture("Strip", "row-odd", Inside, StripHeight)
                .With(Kit.Text("Description", 20, width: Inside - Margin, color: Hue.Second).Into(out row.DescLabel)))).With(row);
        // Guild name, master's name and description appear as they were written, so markup signs
        // in them have no effect on the labels.
        row.NameLabel.ReadsMarkup = row.MasterNameLabel.ReadsMarkup = row.DescLabel.ReadsMarkup = false;
        return card;
    }

    private static SceneObject Fact(string name, Color color) => Kit.Text(name, 21, width: FactWidth, pivot: Pivot.Left, color: color);

    /// <summary>
    /// Not static, unlike Fact, because it assigns the row's own fields and handlers. Join and Take
    /// back share the Choices group, where Init activates one of the two.
    /// </summary>
    private SceneObject Buttons() => Kit.Group("Buttons",
        Kit.Vertical("Joining", 4,
            Kit.Text("Join type", 19, width: ButtonWidth, color: Hue.Second).Into(out JoinTypeLabel),
            Kit.Group("Choices",
                Kit.Button("Join", ButtonWidth, Tone.Leaf, OnClicked_GuildJoinButton, height: ButtonHeight)
                    .Into(out JoinButtonLabel).Taken(out JoinButton),
                Kit.Button("Take back", ButtonWidth, Tone.Coral, OnClicked_GuildJoinCancelButton, height: ButtonHeight)
                    .Into(out JoinCancelLabel).Taken(out JoinCancelButton))).Taken(out JoinArea),
        Kit.Button("Contact", ButtonWidth, Tone.Sky, OnClicked_ContactButton, height: ButtonHeight)
            .Into(out ContactButtonLabel).Taken(out ContactArea));
}
