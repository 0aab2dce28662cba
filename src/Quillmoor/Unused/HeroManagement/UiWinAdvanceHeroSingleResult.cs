/*
 * Lays out a card with a hero's name above two columns, before and now, each with a captioned
 * level and stat. Started writes the captions, while the values are left to whoever holds the
 * public labels. When DoPopActor is set, the first deactivation or destruction asks the detail
 * camera to let its actor go.
 */
namespace Quillmoor;

/// <summary>A hero's advancement and stats before and after a draw.</summary>
public sealed class UiWinAdvanceHeroSingleResult : SceneComponent
{
    public Label OldAdvanceLevelText, NewAdvanceLevelText, OldStatText, NewStatText;
    public Label HeroName, OldAdvanceLevel, NewAdvanceLevel, OldStat, NewStat;

    /// <summary>The hero stands before the detail camera, and leaves with this part.</summary>
    public bool DoPopActor;

    public static SceneObject Build(string name, int width)
    {
        const int height = 210, gap = 12, margin = 16, captionFont = 21, valueFont = 27;
        // Both margins come off before the columns share the rest: a width of 500 leaves 468 for
        // two columns and the gap between them.
        int column = Kit.Share(width - margin * 2, 2, gap);
        UiWinAdvanceHeroSingleResult result = new();
        return Kit.Card(name, width, height, Kit.Vertical("Lines", gap,
            Kit.Title("Hero", 29, width: width - margin * 2, color: Hue.Heading).Into(out result.HeroName),
            Kit.Horizontal("Columns", gap,
                Column("Before", out result.OldAdvanceLevelText, out result.OldAdvanceLevel, out result.OldStatText, out result.OldStat),
                Column("Now", out result.NewAdvanceLevelText, out result.NewAdvanceLevel, out result.NewStatText, out result.NewStat)))).With(result);

        // Makes both columns alike. The out parameters write straight into the fields of the
        // result, so the labels are reachable once Build returns.
        SceneObject Column(string name, out Label levelText, out Label level, out Label statText, out Label stat) => Kit.Vertical(name, gap / 2,
            Kit.Text("Level caption", captionFont, width: column, color: Hue.Second).Into(out levelText),
            Kit.Title("Level", valueFont, width: column).Into(out level),
            Kit.Text("Stat caption", captionFont, width: column, color: Hue.Second).Into(out statText),
            Kit.Title("Stat", valueFont, width: column, color: Hue.Gain).Into(out stat));
    }

    protected override void Started()
    {
        OldAdvanceLevelText.Text = ConstString.UI_Gacha_ExAdvanceLevelText;
        NewAdvanceLevelText.Text = ConstString.UI_Gacha_NowAdvanceLevelText;
        // The stat caption is the same in both columns; only the level captions tell before from
        // now.
        OldStatText.Text = NewStatText.Text = ConstString.UI_Gacha_TotalStatText;
    }

    /// <summary>
    /// One closing may bring both this and Destroyed, so PopActor has to bear being called twice.
    /// </summary>
    protected override void Deactivated() => PopActor();

    protected override void Destroyed() => PopActor();

    private void PopActor()
    {
        if (!DoPopActor) return;
        // Cleared before the request, so that a further call returns above and each setting of the
        // flag pops one actor.
        DoPopActor = false;
        MainUiConnector.Instance.HeroDetailCameraController.PopActorRequest();
    }
}
