/*
 * Builds the inn sign's objects and, on demand, an enlarged copy of its lettering. Both take the
 * name's place and size from the same constants, so the copy keeps the proportions of the sign
 * when these change.
 */
namespace Quillmoor;

public sealed partial class LevelBaseUIForInn
{
    private const int NameX = 12, NameY = 4, NameFont = 28, NameWidth = 158, NameHeight = 40, NameOutline = 3;

    /// <summary>A copy of the icon, the name and the stars alone, so many times as large.</summary>
    public SceneObject BuildLettering(int scale)
    {
        // Stars are placed relative to their row, while the icon and name are placed relative to
        // Contents. The row's own offset is therefore added for stars alone.
        SceneObject row = Star.Owner.Parent!;
        SceneObject lettering = Kit.Group("Lettering",
            Enlarged(LevelNameSprite, default),
            Kit.Title("Name", NameFont * scale, LevelNameLabel.Text,
                width: NameWidth * scale, height: NameHeight * scale, outline: NameOutline * scale).At(NameX * scale, NameY * scale));
        foreach (Sprite star in stars) lettering.Add(Enlarged(star, row.LocalPosition));
        return lettering;

        SceneObject Enlarged(Sprite sprite, Vector3 offset)
        {
            // The offset is added before scaling: a star at 0, 0 in the row at 12, -26 lands at
            // 48, -104 for scale 4.
            Vector3 place = (sprite.Owner.LocalPosition + offset) * scale;
            return Kit.Picture(sprite.Owner.Name, sprite.SpriteName, sprite.Width * scale, sprite.Height * scale).At(place.X, place.Y);
        }
    }

    /// <summary>
    /// The dots' control is made before the tree, since the icons built within it are written into
    /// its fields.
    /// </summary>
    [Layout("UI2/Level/LevelBaseUiForInn")]
    private static SceneObject Layout()
    {
        const int dotY = 22;
        LevelBaseUIForInn sign = new();
        LevelBaseUIForInnNotiDotControl dots = sign.NotiDotControl = new();
        sign.Contents = Kit.Group("Contents",
            Kit.Picture("Room").At(-104, 0).Into(out sign.LevelNameSprite),
            Kit.Title("Name", NameFont, width: NameWidth, height: NameHeight, outline: NameOutline).At(NameX, NameY).Into(out sign.LevelNameLabel),
            Kit.Group("Stars", Kit.Picture("Star", SmallStar, 23, 22).Into(out sign.Star)).At(NameX, -26),
            FloorReinforceLevelUI.Build(sign, out sign.FloorReinforceGauge).At(0, -62),
            QuestNotiIconControl.Build("Quest", "star", out dots.MainQuestNotiDot).At(-126, dotY),
            QuestNotiIconControl.Build("Done", "badge", out dots.CompleteNotiDot).At(104, dotY)).With(dots);
        return new("LevelSign") { sign, sign.Contents };
    }
}
