/*
 * Shows a reinforced hero's old and new level and how much each main stat has grown. The caller
 * takes StatsOf before the level changes and passes the list to Create, which measures the hero
 * again and compares row by row. Old stats, new stats and DeltaLabels share one order, with the
 * battle power in row 0.
 */
namespace Quillmoor;

public sealed class WinPopUpHeroReinforceResult : HeroResultPopUp
{
    private const int StatCount = 5, DeltaWidth = 100;

    public Label OldLevelLabel, NewLevelLabel;
    public CurrentBaseStatUpdater CurrentStatUpdater;

    /// <summary>One for each row; that of the battle power stays empty.</summary>
    public List<Label> DeltaLabels = [];

    /// <summary>The battle power and the four main stats, as the rows show them.</summary>
    public static List<int> StatsOf(HeroData hero) =>
    [
        hero.Parameters.BattlePower(),
        .. CurrentBaseStatTypeProcedure.SummaryParamTypes.Take(StatCount - 1).Select(type => (int)StatRows.ValueOf(hero, type).Value),
    ];

    /// <param name="oldStats">From <see cref="StatsOf"/>.</param>
    public static WinPopUpHeroReinforceResult Create(HeroData target, int oldLevel, List<int> oldStats)
    {
        var window = Push<WinPopUpHeroReinforceResult>();
        int level = target.ReinforceLevel.Level;
        List<int> stats = StatsOf(target);
        window.OldLevelLabel.Text = $"+{oldLevel}";
        window.NewLevelLabel.Text = GrowthKit.Highlighted($"+{level}", level > oldLevel);
        window.CurrentStatUpdater.UpdateForm(target);
        // Starts at 1 to leave out the battle power. A stat going from 1,200 to 1,350 shows
        // (+150); one that is equal or lower shows nothing.
        for (int row = 1; row < oldStats.Count; row++)
            window.DeltaLabels[row].Text = stats[row] > oldStats[row] ? $"(+{stats[row] - oldStats[row]:n0})" : "";
        window.Present(target);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        HeroData hero = HeroSamples.Veteran();
        List<int> oldStats = StatsOf(hero);
        // The postfix increment passes the old level, yet has raised it by the time Create reads
        // the hero.
        Create(hero, hero.ReinforceLevel.Level++, oldStats);
    }

    [Layout("UI2/Window/TrainingRoom/Reinforce/WinPopUpReinforceResult")]
    private static SceneObject Layout()
    {
        WinPopUpHeroReinforceResult win = new() { CurrentStatUpdater = new() { Type = CurrentBaseStatType.Summary } };
        // Each value column is built at double width, 200, and then split into 100 for the value
        // and 100 for its gain.
        SceneObject stats = win.CurrentStatUpdater.Build("Rows", Inside, StatCount, valueWidth: DeltaWidth * 2);
        foreach (Label value in win.CurrentStatUpdater.ValueLabelList)
        {
            // Read before the value moves. With 400 here, the value goes to 300 and the gain takes
            // its place at 400.
            float right = value.Owner.LocalPosition.X;
            value.Width = DeltaWidth;
            value.Owner.At(right - DeltaWidth, 0);
            value.Owner.Parent!.With(
                Kit.Text("Gain", 21, width: DeltaWidth, pivot: Pivot.Right, color: Hue.Gain).At(right, 0).Into(out Label delta));
            // Added in the order of the value labels, which makes the index equal to the row
            // number.
            win.DeltaLabels.Add(delta);
        }

        return win.FormWithHero(
            GrowthKit.Change("Level", Inside, out win.OldLevelLabel, out win.NewLevelLabel),
            Kit.Box("Stats", Inside, StatRows.RowHeight * StatCount, stats));
    }
}
