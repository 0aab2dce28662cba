namespace Quillmoor;

public sealed partial class LevelBaseUIForInn
{
    [Layout("UI2/Level/LevelBaseUiForInn")]
    private static SceneObject Layout()
    {
        LevelBaseUIForInn sign = new();
        LevelBaseUIForInnNotiDotControl dots = sign.NotiDotControl = new();
        sign.Contents = Kit.Group("Contents", 0, 0,
            Kit.Picture("Room", -104, 0).Into(out sign.LevelNameSprite),
            Kit.Title("Name", 12, 4, 28, width: 158, outline: 3).Into(out sign.LevelNameLabel),
            Kit.Group("Stars", 12, -26, Kit.Picture("Star", 0, 0, SmallStar, 23, 22).Into(out sign.Star)),
            FloorReinforceLevelUI.Build(sign, out sign.FloorReinforceGauge).At(0, -62),
            QuestNotiIconControl.Build("Quest", -126, 22, "star", out dots.MainQuestNotiDot),
            QuestNotiIconControl.Build("Done", 104, 22, "badge", out dots.CompleteNotiDot)).With(dots);
        return new("LevelSign") { sign, sign.Contents };
    }
}
