/*
 * Builds the window that both arenas share for the result of a fight. Form stacks the outcome, the
 * ranks, the two parties and the buttons on one sheet, and writes each label or sprite into the
 * field that Open later fills. Rival and Side make the parts that occur twice and hand their
 * labels back through out parameters. Nothing here holds data of a fight; texts and visibility are
 * set in the other half of the class.
 */
namespace Quillmoor;

public abstract partial class ArenaResultWindow
{
    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    /// <summary>
    /// The name line of a party sums up exactly: MarkSize and PowerWidth take 28 + 84 = 112, and
    /// the name gets the rest of the width.
    /// </summary>
    private const int EmblemSize = 124, WordsWidth = 300, RanksHeight = 88, RivalWidth = 160, SmallFont = 21, MarkSize = 28, PowerWidth = 84;

    /// <summary>
    /// The won and lost pictures lie in the same box, and ShowOutcome leaves one of them active.
    /// The rival above goes to the NextRank fields and the one below to the PrevRank fields, since
    /// a better rank has a lower number.
    /// </summary>
    protected static SceneObject Form(ArenaResultWindow win)
    {
        int button = Kit.Share(Inside, 3, Gap);
        SceneObject made = PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Outcome", Inside, EmblemSize, Kit.Horizontal("Parts", Margin * 2,
                Kit.Box("Emblem", EmblemSize, EmblemSize,
                    Kit.Picture("Won", "trophy", EmblemSize).Into(out win.WinSprite),
                    Kit.Picture("Lost", "ghost", EmblemSize).Into(out win.LoseSprite)),
                Kit.Vertical("Words", Margin, Pivot.Left,
                    Kit.Title("Outcome", 42, width: WordsWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out win.OutcomeLabel),
                    Kit.Title("Score", 29, width: WordsWidth, pivot: Pivot.Left).Into(out win.ScoreDeltaLabel),
                    Kit.Text("Streak", SmallFont, width: WordsWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out win.WinStreakLabel)))),
            Kit.Card("Ranks", Inside, RanksHeight, Kit.Horizontal("Parts", Gap,
                Rival("Above", out win.NextRankUserNameLabel, out win.NextRankScore),
                Kit.Vertical("Own", Gap,
                    Kit.Text("Caption", SmallFont, width: RivalWidth, color: Hue.Second).Into(out win.RankNameLabel),
                    Kit.Title("Rank", 29, width: Inside - (RivalWidth + Gap + Margin) * 2).Into(out win.RankValueLabel)),
                Rival("Below", out win.PrevRankUserNameLabel, out win.PrevRankScore))),
            Kit.Horizontal("Parties", Margin,
                Side("Own party", Hue.Leaf, win.MyAnalysis, out win.MyUserNameLabel, out win.MyPartyPowerLabel),
                Side("Other party", Hue.Coral, win.EnemyAnalysis, out win.EnemyUserNameLabel, out win.EnemyPartyPowerLabel)),
            Kit.Horizontal("Buttons", Gap,
                Kit.Button("Inn", button, Tone.Wood, win.OnClickGoToInn).Into(out win.GoToInnButtonLabel),
                Kit.Button("Arena", button, Tone.Sky, win.OnClickGoToArena).Into(out win.GoToArenaButtonLabel),
                Kit.Button("Next", button, Tone.Leaf, win.OnClickFindNextPlayer).Into(out win.FindNextEnemyButtonLabel)));
        // The sheet yields its own title label, apart from the labels of its contents.
        return made.Into(out win.MainTitleLabel);
    }

    private static SceneObject Rival(string name, out Label userName, out Label rank)
    {
        SceneObject made = Kit.Vertical(name, Gap,
            Kit.Text("Rank", SmallFont, width: RivalWidth, color: Hue.Second).Into(out rank),
            Kit.Text("Name", SmallFont, width: RivalWidth, color: Hue.Plum).Into(out userName));
        // User names are shown as written, so that characters in them are not taken for
        // formatting. Side does the same.
        userName.ReadsMarkup = false;
        return made;
    }

    /// <summary>
    /// The list in rows belongs to the window and must exist already; it is filled here, not
    /// replaced. The color goes to the damage bars.
    /// </summary>
    private static SceneObject Side(string name, Color color, List<UiArenaBattleAnalysis> rows, out Label userName, out Label power)
    {
        int width = Kit.Share(Inside, 2, Margin);
        SceneObject made = Kit.Vertical(name, Gap / 2,
        [
            Kit.Horizontal("Player", 0,
                Kit.Title("Name", 24, width: width - MarkSize - PowerWidth, pivot: Pivot.Left).Into(out userName),
                Kit.Picture("Mark", "swords", MarkSize),
                Kit.Text("Power", SmallFont, width: PowerWidth).Into(out power)),
            .. Enumerable.Range(0, PartyRules.Size).Select(_ => UiArenaBattleAnalysis.Build(width, color)),
        ]);
        userName.ReadsMarkup = false;
        // Inactive rows are searched too, so that the list gets all PartyRules.Size of them.
        // ShowParty pairs them with heroes by position.
        rows.AddRange(made.FindAll<UiArenaBattleAnalysis>(inactive: true));
        return made;
    }
}
