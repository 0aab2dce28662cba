/*
 * Builds and fills one row of a result window, with a picture, a heading and the name of a found
 * guerrilla stage. Build makes the scene objects and returns the component bound to them through
 * its out parameter. Init looks up the stage by name and passes a hit to Show, which writes the
 * texts and turns the row on. Build has to run first, because the other two write to the fields it
 * sets.
 */
namespace Quillmoor;

/// <summary>The row of a result window that names a secret stage which has been found.</summary>
public sealed class UiWinPopUpScenarioDungeonResultGuerrillaResultContorl : SceneComponent
{
    private const int Height = 84, PictureSize = 64, TextWidth = 440, HeadingFont = 21, NameFont = 25;

    public Label HeadingLabel, StageNameLabel;
    public SceneObject Contents;

    public static SceneObject Build(out UiWinPopUpScenarioDungeonResultGuerrillaResultContorl block)
    {
        block = new();
        return Kit.Picture("Secret stage", "card-chosen", PartyKit.Inside, Height).Taken(out block.Contents).With(block)
            .With(Kit.Horizontal("Parts", PartyKit.Margin,
                Kit.Picture("Gold", "heap-3-coin", PictureSize),
                Kit.Vertical("Words", PartyKit.Gap,
                    Kit.Text("Heading", HeadingFont, width: TextWidth, color: Hue.Heading).Into(out block.HeadingLabel),
                    Kit.Title("Name", NameFont, width: TextWidth).Into(out block.StageNameLabel))));
    }

    /// <summary>Hides the row for a name that no stage has, and when the event is over.</summary>
    public void Init(string? stageName, int count, bool showCount)
    {
        // Hidden first, so the row stays off unless Show is reached.
        Contents.Active = false;
        if (GuerrillaDungeonDataManager.IsEventRunning && Game.GuerrillaDungeonStageSpec.SpecNameMap.GetValueOrDefault(stageName ?? "") is { } stage)
            Show(stage, count, showCount);
    }

    public void Show(StageSpec stage, int count, bool showCount)
    {
        string format = showCount ? ConstString.UI_ExplorationNewMultipleGuerrillaTextFormat : ConstString.UI_ExplorationNewGuerrillaTextFormat;
        HeadingLabel.Text = ConstString.UI_DungeonResult_GuerrillaFound;
        // string.Format ignores arguments that the format does not name, so the count can be
        // passed with either format.
        StageNameLabel.Text = string.Format(format, Game.StageNameGuerrillaLangSpec.FindByName(stage.UiStageNameId), count);
        Contents.Active = true;
    }
}
