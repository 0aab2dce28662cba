/*
 * Shows the gain of a training and the list of dummies. Build creates the page and fills the
 * fields through out parameters; Initialize sets picture, text and rows. Refresh leaves the row
 * data alone, which is enough because the rows hold only a number and look up their training
 * themselves.
 */
namespace Quillmoor;

/// <summary>A row for each dummy, with those that the room gets at higher levels.</summary>
public sealed class UiWinTrainingRoomTrainingTab : TabPage
{
    private const string TrainingPicture = "ui_img_shop_event_3";

    public UITexture Picture;
    public Label ExpLabel;
    public AdvenceListContent TrainingList;

    public static SceneObject Build()
    {
        UiWinTrainingRoomTrainingTab tab = new();
        return Kit.Page("Train",
            Head(Heading("Gain", out tab.ExpLabel)),
            Scene(out tab.Picture),
            ListOverScene(FullList - SceneRoom, UiHeroTrainingListItem.Cell, UiHeroTrainingListItem.Build()).Into(out tab.TrainingList)).With(tab);
    }

    public void Initialize()
    {
        Game.TextureResourceManager.SetTexture(Picture, TrainingPicture);
        TrainingRoomSpec room = TrainingRoomProcedure.CurrentSpec;
        ExpLabel.Text = string.Format(ConstString.UI_TrainingRoom_HeroGainExpFormatInListItem, room.TrainingExp);
        // Counts from 0, like the keys of ScareCrowMap: four dummies give 0 to 3.
        IEnumerable<int> dummies = Enumerable.Range(0, Game.TrainingRoomSpecManager.MostDummies);
        TrainingList.SetData([.. dummies.Select(dummy => new UiHeroTrainingListItem.Data(dummy))], resetScroll: true);
    }

    public void Refresh() => TrainingList.RefreshRows();
}
