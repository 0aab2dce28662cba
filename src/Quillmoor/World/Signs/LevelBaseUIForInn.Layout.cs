namespace Quillmoor;

public sealed partial class LevelBaseUIForInn
{
    private const int NameX = 12, NameY = 4, NameFont = 28, NameWidth = 158, NameOutline = 3;

    /// <summary>A copy of the icon, the name and the stars alone, so many times as large.</summary>
    public SceneObject BuildLettering(int scale)
    {
        SceneObject row = Star.Owner.Parent!;
        SceneObject lettering = Kit.Group("Lettering",
            Enlarged(LevelNameSprite, default),
            Kit.Title("Name", NameX * scale, NameY * scale, NameFont * scale, LevelNameLabel.Text, NameWidth * scale, outline: NameOutline * scale));
        foreach (Sprite star in stars) lettering.Add(Enlarged(star, row.LocalPosition));
        return lettering;

        SceneObject Enlarged(Sprite sprite, Vector3 offset)
        {
            Vector3 place = (sprite.Owner.LocalPosition + offset) * scale;
            return Kit.Picture(sprite.Owner.Name, place.X, place.Y, sprite.SpriteName, sprite.Width * scale, sprite.Height * scale);
        }
    }

    [Layout("UI2/Level/LevelBaseUiForInn")]
    private static SceneObject Layout()
    {
        LevelBaseUIForInn sign = new();
        LevelBaseUIForInnNotiDotControl dots = sign.NotiDotControl = new();
        sign.Contents = Kit.Group("Contents", 0, 0,
            Kit.Picture("Room", -104, 0).Into(out sign.LevelNameSprite),
            Kit.Title("Name", NameX, NameY, NameFont, width: NameWidth, outline: NameOutline).Into(out sign.LevelNameLabel),
            Kit.Group("Stars", NameX, -26, Kit.Picture("Star", 0, 0, SmallStar, 23, 22).Into(out sign.Star)),
            FloorReinforceLevelUI.Build(sign, out sign.FloorReinforceGauge).At(0, -62),
            QuestNotiIconControl.Build("Quest", -126, 22, "star", out dots.MainQuestNotiDot),
            QuestNotiIconControl.Build("Done", 104, 22, "badge", out dots.CompleteNotiDot)).With(dots);
        return new("LevelSign") { sign, sign.Contents };
    }
}
