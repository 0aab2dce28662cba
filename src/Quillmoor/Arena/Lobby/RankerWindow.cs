/*
 * Shows one player of a ranking with name, rank, score, power and heroes. Form builds the popup
 * around a party row that the derived window supplies, and Open writes the data and shows the
 * window. Form has to come first, since Open writes straight into the bound fields.
 */
namespace Quillmoor;

/// <summary>A player of a ranking, with their party.</summary>
public abstract class RankerWindow : UiWindow
{
    public Label TitleLabel, IDLabel, PowerLabel, RankLabel, ScoreLabel, ConfirmLabel;
    public UITexture Mascot;
    /// <summary>
    /// Form does not bind this one. It has to be set along with the party row, before Open puts the
    /// heroes into it.
    /// </summary>
    public StandardIconDefaultHolders PartyMemberIcons;

    /// <param name="party">The row with the places for the heroes.</param>
    protected static SceneObject Form(RankerWindow win, SceneObject party)
    {
        // Rank, score and power share what the mark leaves. The division drops the remainder: a
        // text width of 400 gives 368 / 3 = 122 each, and 2 stay unused.
        const int face = 104, gap = 14, textWidth = Kit.PopUpInside - face - gap, mark = 32, figure = (textWidth - mark) / 3, font = 22;
        SceneObject made = Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Player", Kit.PopUpInside, face, Kit.Horizontal("Parts", gap,
                Kit.Portrait("Face", face).Into(out win.Mascot),
                Kit.Vertical("Lines", gap, Pivot.Left,
                    Kit.Title("Name", 29, width: textWidth, pivot: Pivot.Left).Into(out win.IDLabel),
                    Kit.Horizontal("Figures", 0,
                        Kit.Text("Rank", font, width: figure, pivot: Pivot.Left, color: Hue.Heading).Into(out win.RankLabel),
                        Kit.Text("Score", font, width: figure, pivot: Pivot.Left, color: Hue.Plum).Into(out win.ScoreLabel),
                        Kit.Picture("Mark", "swords", mark),
                        Kit.Text("Power", font, width: figure).Into(out win.PowerLabel))))),
            party,
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel)));
        // A player's name is shown as typed, without reading markup in it.
        win.IDLabel.ReadsMarkup = false;
        return made.Into(out win.TitleLabel);
    }

    /// <param name="rank">From 0.</param>
    protected void Open(string name, AccountMascotInfo mascot, long rank, int score, List<HeroData> heroes)
    {
        TitleLabel.Text = ConstString.UI_Arena_UserInfoTitle;
        ConfirmLabel.Text = ConstString.Confirm;
        IDLabel.Text = name;
        RankLabel.Text = ArenaTexts.Rank(rank);
        ScoreLabel.Text = ArenaTexts.Score(score);
        PowerLabel.Text = ArenaTexts.Power(heroes);
        Mascot.ShowMascot(mascot);
        // A tap on a hero's icon opens the arena's form of the hero detail.
        PartyMemberIcons.Show(heroes, (hero, _) => UIWinPopUpHeroDetail.CreateForArena(hero));
        Show();
    }
}
