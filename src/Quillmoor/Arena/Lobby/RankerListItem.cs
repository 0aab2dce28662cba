/*
 * Gives rankings a common look and leaves the results and the tap to derived rows. BuildRanking
 * makes the heading, the list and the label for an empty list, and Form makes a single row,
 * binding its parts to the fields of the row object it is given. ShowRanker writes a player into
 * those fields, so Form must have run first.
 */
namespace Quillmoor;

/// <summary>A player in a ranking. A tap on their mascot shows their party.</summary>
public abstract class RankerListItem : BaseListItem
{
    protected const int Height = 84, ScoreWidth = 130;

    /// <summary>
    /// Pitch is the step from row to row: 88 for a height of 84 leaves 4 between cards.
    /// </summary>
    private const int Pitch = 88, HeadingRoom = 30;
    private const int Gap = 10, RankWidth = 84, FaceSize = 72, TrophySize = 48, TrophyY = 12, UnderTrophyY = -24;
    private static readonly string[] Trophies = ["ui_icn_achievement_gold", "ui_icn_achievement_silver", "ui_icn_achievement_copper"];

    public UITexture MascotIcon;
    public Sprite TrophySprite;
    public Label RankLabel, NameLabel;

    public abstract void OnMascotClicked();

    /// <summary>A ranking of such players under its heading.</summary>
    /// <param name="makeRow">Gets the width.</param>
    public static SceneObject BuildRanking(
        int listHeight, Func<int, SceneObject> makeRow, out Label heading, out AdvenceListContent list, out Label empty)
    {
        const int width = PartyKit.Inside, rowWidth = width - Kit.ScrollBarWidth;
        return Kit.Box("Leaders", width, HeadingRoom + listHeight, Kit.Vertical("Parts", PartyKit.Gap,
            HeroKit.Heading(width, out heading),
            Kit.Box("Ranking", width, listHeight,
                Kit.Rows("Rows", rowWidth, listHeight, Pitch, makeRow(rowWidth)).WithRoomForBar().Into(out list),
                Kit.Text("Empty", 24, width: width, color: Hue.Second).Into(out empty))));
    }

    /// <param name="results">As wide as <see cref="ScoreWidth"/>.</param>
    protected static SceneObject Form(RankerListItem row, int width, SceneObject results)
    {
        // The name gets what the other parts leave: for a width of 500 that is 500 - 84 - 72 - 130
        // - 60 = 154. Three of the six gaps lie between the four parts, the rest is for the edges.
        SceneObject made = Kit.Card("Ranker", width, Height, Kit.Horizontal("Parts", Gap,
            Kit.Box("Place", RankWidth, Height,
                Kit.Picture("Trophy", width: TrophySize).At(0, TrophyY).Into(out row.TrophySprite),
                Kit.Title("Rank", 22, width: RankWidth, color: Hue.Heading).Into(out row.RankLabel)),
            Kit.Portrait("Mascot", FaceSize).Into(out row.MascotIcon).With(new Button { Clicked = row.OnMascotClicked }),
            Kit.Title("Name", 25, width: width - RankWidth - FaceSize - ScoreWidth - Gap * 6, pivot: Pivot.Left).Into(out row.NameLabel),
            results));
        // Names come from players, so markup codes in them are to appear as plain text.
        row.NameLabel.ReadsMarkup = false;
        return made.With(row);
    }

    /// <param name="rank">From 0.</param>
    protected void ShowRanker(AccountMascotInfo mascot, long rank, string name)
    {
        // Ranks 0 to 2 have a trophy; rank 3 and negative ranks have none, and the check keeps
        // them from indexing the array.
        bool hasTrophy = rank >= 0 && rank < Trophies.Length;
        MascotIcon.ShowMascot(mascot);
        TrophySprite.SpriteName = hasTrophy ? Trophies[rank] : "";
        RankLabel.Text = ArenaTexts.Rank(rank);
        // Set in both cases, so that a row which last showed a trophy moves its rank back to the
        // middle.
        RankLabel.Owner.At(0, hasTrophy ? UnderTrophyY : 0);
        NameLabel.Text = name;
    }
}
