/*
 * Shows one rival on the list of opponents, with the points at stake and a mark for the chosen
 * one. UpdateFrom fills the row and leaves it unmarked; a click marks it and passes its place to
 * OnSelected, whose listener has to unmark the other rows. Clear empties the place and drops the
 * listeners, so they must be added again after each Clear. The layout method builds the parts and
 * wires the buttons to the row.
 */
namespace Quillmoor;

/// <summary>A rival to choose, with what a win and a loss would do to the player's score.</summary>
public sealed class HonorArenaMatchingListItem : SceneComponent
{
    public const string Template = "UI2/Window/HonorArena/HonorArenaMatchingListItem";
    public const int Width = PartyKit.Inside, Height = 100;

    private const int Gap = 10, FaceSize = 78, MarkSize = 30, PowerWidth = 84, PointsWidth = 84, CheckSize = 44, RankWidth = 52, Font = 21;
    /// <summary>
    /// Whatever the fixed columns leave over. They take 78 + 2 * 84 + 44 and the seven gaps 70, so
    /// the name gets Width - 360. Four of the gaps lie between the five columns, the other three
    /// remain as margin.
    /// </summary>
    private const int NameWidth = Width - FaceSize - PointsWidth * 2 - CheckSize - Gap * 7;
    /// <summary>
    /// The figures share the name's width: 52 + 30 + 84 and two gaps of 10 are taken, so the score
    /// gets NameWidth - 186.
    /// </summary>
    private const int ScoreWidth = NameWidth - RankWidth - MarkSize - PowerWidth - Gap * 2;

    public SceneObject Contents, SelectedBackground, NormalBackground, CheckImage;
    public Label RankLabel, ScoreLabel, PowerLabel, NameLabel, WinScoreLabel, WinScorePointLabel, LossScoreLabel, LossScorePointLabel;
    public UITexture MascotIcon;
    /// <summary>
    /// Null until the first UpdateFrom. The mascot's button needs it.
    /// </summary>
    private ArenaPlayerInfo enemyInfo = null!;
    /// <summary>
    /// The place given to UpdateFrom, handed back unchanged through OnSelected.
    /// </summary>
    private int index;

    public event Action<int>? OnSelected;

    public void UpdateFrom(ArenaStatusInfo myInfo, ArenaPlayerInfo enemy, int place)
    {
        enemyInfo = enemy;
        index = place;
        Contents.Active = true;
        // A player who has not entered yet is reckoned with a score of 0 for both forecasts.
        int myScore = myInfo.HasEntered() ? myInfo.Score : 0;
        MascotIcon.ShowMascot(enemy.Mascot);
        NameLabel.Text = enemy.UserName;
        RankLabel.Text = ArenaTexts.Rank(enemy.Rank);
        ScoreLabel.Text = ArenaTexts.Score(enemy.Score);
        PowerLabel.Text = ArenaTexts.Power(enemy.GetHeroes());
        WinScoreLabel.Text = ConstString.UI_HonorArena_WinScoreLabel;
        WinScorePointLabel.Text = $"+{CommonCalculator.HonorArenaVictoryRewardPoint(myScore, enemy.Score)}";
        LossScoreLabel.Text = ConstString.UI_HonorArena_LossScoreLabel;
        // Shown just as LossOf returns it, while the gain above gets its plus sign here.
        LossScorePointLabel.Text = $"{HonorArenaRules.LossOf(myScore, enemy.Score)}";
        Deselect();
    }

    public void OnClicked()
    {
        // The row marks itself before it tells the listener, which therefore only has to unmark
        // the others.
        Mark(isSelected: true);
        OnSelected?.Invoke(index);
    }

    public void Deselect() => Mark(isSelected: false);

    public void Clear()
    {
        // Only the contents are hidden. The row itself sits on the group around them, so it can
        // still be filled again.
        Contents.Active = false;
        // Without this, a row that is filled again would call its listener once more for each
        // earlier filling.
        OnSelected = null;
    }

    public void OnMascotClicked() => UIWinPopUpArenaUserInfo.Create(enemyInfo);

    /// <summary>
    /// Sets everything that depends on the choice in one place, so that tick, background and
    /// colours can't disagree.
    /// </summary>
    private void Mark(bool isSelected)
    {
        CheckImage.Active = SelectedBackground.Active = isSelected;
        NormalBackground.Active = !isSelected;
        WinScoreLabel.Color = WinScorePointLabel.Color = isSelected ? Hue.Gain : Hue.Plum;
        LossScoreLabel.Color = LossScorePointLabel.Color = isSelected ? Hue.Heading : Hue.Plum;
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        HonorArenaMatchingListItem row = new();
        SceneObject made = Kit.Box("Rival", Width, Height,
            Kit.Card("Plain", Width, Height).Taken(out row.NormalBackground),
            Kit.Picture("Chosen", "card-chosen", Width, Height).Taken(out row.SelectedBackground),
            Kit.Horizontal("Parts", Gap,
                Kit.Portrait("Mascot", FaceSize).Into(out row.MascotIcon).With(new Button { Clicked = row.OnMascotClicked }),
                Kit.Vertical("Player", Gap, Pivot.Left,
                    Kit.Title("Name", 25, width: NameWidth, pivot: Pivot.Left).Into(out row.NameLabel),
                    Kit.Horizontal("Figures", Gap / 2,
                        Kit.Text("Rank", Font, width: RankWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out row.RankLabel),
                        Kit.Text("Score", Font, width: ScoreWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out row.ScoreLabel),
                        Kit.Picture("Mark", "swords", MarkSize),
                        Kit.Text("Power", Font, width: PowerWidth).Into(out row.PowerLabel))),
                Points("Win", out row.WinScoreLabel, out row.WinScorePointLabel),
                Points("Loss", out row.LossScoreLabel, out row.LossScorePointLabel),
                Kit.Box("Choice", CheckSize, CheckSize, Kit.Picture("Tick", "tick", CheckSize, color: Hue.Leaf).Taken(out row.CheckImage))));
        row.NameLabel.ReadsMarkup = false;
        // The touch box spans the whole card, so a tap anywhere on it chooses the rival; the
        // mascot has a button of its own.
        made.Taken(out row.Contents).With(new TouchBox { Width = Width, Height = Height }).With(new Button { Clicked = row.OnClicked });
        return Kit.Group("Place", made).With(row);
    }

    private static SceneObject Points(string name, out Label caption, out Label points) => Kit.Vertical(name, Gap,
        Kit.Text("Caption", Font, width: PointsWidth).Into(out caption),
        Kit.Title("Points", 27, width: PointsWidth).Into(out points));
}
