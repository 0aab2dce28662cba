/*
 * Builds the sign of an inn floor: room picture, name, star and two notification dots in one
 * group, raised by BoardHeight.
 */
namespace Quillmoor;

public sealed partial class LevelBaseUIForInn
{
    /// <summary>From the middle of a floor up to the board that hangs in it.</summary>
    private const int BoardHeight = 133;

    [Layout("UI2/Level/LevelBaseUiForInn")]
    private static SceneObject Layout()
    {
        // Both components must exist before the tree is built, because the out arguments below
        // write the finished parts into their fields.
        LevelBaseUIForInn sign = new();
        LevelBaseUIForInnNotiDotControl dots = sign.NotiDotControl = new();
        sign.Contents = Kit.Group("Contents", 0, BoardHeight,
            Kit.Picture("Room", -78, 0, "", 42).Into(out sign.LevelNameSprite),
            Kit.Title("Name", 12, 8, 25, width: 128, outline: 2.5f).Into(out sign.LevelNameLabel),
            new SceneObject("Stars", 12, -16) { LocalScale = new(.62f, .62f, 1) }.With(Kit.Picture("Star", 0, 0, SmallStar, 23, 22).Into(out sign.Star)),
            QuestNotiIconControl.Build("Quest", -112, 24, "star", out dots.MainQuestNotiDot),
            QuestNotiIconControl.Build("Done", 112, 24, "badge", out dots.CompleteNotiDot)).With(dots);
        // Contents hangs below the sign's own object, so SetEnabled hides the board without
        // switching off the sign itself.
        return new("LevelSign") { sign, sign.Contents };
    }
}
