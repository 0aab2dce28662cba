/*
 * Builds one row of a reward list, in a low form or a higher one for the notice board. The card
 * carries two faces on the same spot, a goal with its reward and an exchange of materials for a
 * prize, and the exchange starts hidden. The row's fields are filled through out parameters and
 * its lists by Material, while the tick lies on the card itself and so serves both faces.
 */
namespace Quillmoor;

public sealed partial class UiWinNoticeEventItem
{
    /// <summary>
    /// A cell is the row with a space of 6 to the next: 110 for the low form, 138 for the board.
    /// The list needs the cell that belongs to the height built.
    /// </summary>
    public const int Height = 104, Cell = Height + 6, BoardHeight = 132, BoardCell = BoardHeight + 6, MostMaterials = 3;

    private const int Gap = 12, PictureSize = 68, TickSize = 44, MaterialSize = 56, ButtonWidth = 124;
    /// <summary>
    /// Room for two materials at full size: (56 + 2) * 2 = 116. Three of them with gaps of 2 take
    /// 172.
    /// </summary>
    private const int MaterialPitch = MaterialSize + 2, MaterialRoom = MaterialPitch * 2;

    /// <summary>A low row, for a list that has rewards only.</summary>
    public static SceneObject Build(int width) => Build(width, Height);

    public static SceneObject BuildForBoard(int width) => Build(width, BoardHeight);

    private static SceneObject Build(int width, int height)
    {
        UiWinNoticeEventItem row = new();
        return Kit.Card("Reward", width, height,
            RewardArea(row, width, height).Taken(out row.NoticeEventArea),
            CollectArea(row, width, height).Taken(out row.CollectEventArea).Hidden(),
            Kit.Picture("Done", "tick", TickSize, color: Hue.Leaf).Against(Pivot.TopLeft, width, height, Gap / 2)
                .Taken(out row.CompleteArea)).With(row);
    }

    private static SceneObject RewardArea(UiWinNoticeEventItem row, int width, int height)
    {
        const int amount = 92;
        // The empty box keeps the left end free for the tick, which is not part of this line. On a
        // board row 392 wide, the condition gets 392 - 68 - 92 - 44 - 36 = 152.
        return Kit.Horizontal("Goal", Gap / 2,
            Kit.Box("Mark", TickSize - Gap, TickSize),
            Kit.Text("Condition", 24, width: width - PictureSize - amount - TickSize - Gap * 3, height: height - Gap * 2, pivot: Pivot.Left)
                .Into(out row.ConditionLabel),
            Picture(out row.RewardSprite, out row.RewardTexture),
            Kit.Title("Amount", 27, width: amount, pivot: Pivot.Left).Into(out row.RewardAmountLabel));
    }

    private static SceneObject CollectArea(UiWinNoticeEventItem row, int width, int height)
    {
        const int arrow = 24, ribbonHeight = 90, buttonHeight = 54, tight = 2;
        const float ribbonScale = .5f;
        // Built in order of place, which fixes the order of the row's three material lists.
        SceneObject[] materials = [.. Enumerable.Range(0, MostMaterials).Select(place => Material(row, place))];
        SceneObject reward = Picture(out row.Collect_RewardSprite, out row.Collect_RewardTexture)
            .With(Icon(PictureSize, out row.Collect_RewardIconHolder));
        // Made at 124 / .5 = 248 by 90 and then halved, so it ends up as wide as the button and 45
        // high.
        SceneObject ribbon = Kit.Picture("Ribbon", LimitedRibbon, (int)(ButtonWidth / ribbonScale), ribbonHeight).Scaled(ribbonScale)
            .Into(out row.Collect_Repeat_Flag);
        // The label lies beside the ribbon in the tree and not inside it, so the ribbon's scale
        // doesn't shrink the words.
        SceneObject limit = Kit.Box("Limit", ButtonWidth, (int)(ribbonHeight * ribbonScale), ribbon,
            Kit.Text("Label", 18, width: ButtonWidth - Gap * 3, outline: 2.5f).At(0, 1).Into(out row.Collect_Repeat_Label));
        SceneObject trade = Kit.Button("Trade", ButtonWidth, Tone.Honey, row.OnClickedGetRewardButton, height: buttonHeight)
            .Into(out row.Collect_GetRewardButtonSprite).Into(out row.Collect_GetRewardButtonLabel);

        SceneObject wanted = Kit.Horizontal("Materials", tight, materials).Taken(out row.Collect_Materials);
        // Across, the parts take 116 + 24 + 80 + 124 and three gaps of 6, 362 in all, which leaves
        // 30 of a row 392 wide.
        return Kit.Box("Exchange", width, height, Kit.Horizontal("Parts", Gap / 2,
            Kit.Box("Wanted", MaterialRoom, height, wanted),
            Kit.Picture("Arrow", "arrow-right", arrow, color: Hue.Lamp),
            Kit.Vertical("Prize", tight, reward, Kit.Title("Amount", 23, width: PictureSize + Gap).Into(out row.Collect_RewardAmountLabel)),
            Kit.Vertical("Claim", tight, limit, trade)));
    }

    private static SceneObject Material(UiWinNoticeEventItem row, int place)
    {
        SceneObject made = Kit.Vertical($"Material {place}", Gap / 2,
            Kit.Box("Place", MaterialSize, MaterialSize, Icon(MaterialSize, out StandardIconDefaultHolder icon)),
            Kit.Title("Count", 22, width: MaterialSize).Into(out Label count));
        // The three lists grow together, so one index stands for the same material in each.
        row.Collect_MaterialAreas.Add(made);
        row.Collect_MaterialsIcon.Add(icon);
        row.Collect_MaterialsCountLabel.Add(count);
        return made;
    }

    /// <summary>
    /// The holder is scaled from StandardIconHandler.Size to the wanted size; were that 112, a
    /// material of 56 would get .5.
    /// </summary>
    private static SceneObject Icon(int size, out StandardIconDefaultHolder holder) =>
        new SceneObject("Icon") { (holder = new()) }.Scaled((float)size / StandardIconHandler.Size);

    /// <summary>
    /// Sprite and texture lie on the same spot at the same size, each with a field of its own.
    /// </summary>
    private static SceneObject Picture(out Sprite sprite, out UITexture texture) => Kit.Box("Picture", PictureSize, PictureSize,
        Kit.Picture("Sprite", width: PictureSize).Into(out sprite),
        new SceneObject("Texture") { (texture = new() { Width = PictureSize, Height = PictureSize }) });
}
