/*
 * Builds the table on which drawn cards are laid, and fits it to each draw. Form makes everything
 * once for the largest case: a large card for a single prize, ten small ones in a grid, a bonus
 * card, the buttons and a shield. LayTable then reads gridCount, prizes and canShare, which must
 * be set by then, and hides, moves and resizes the parts.
 */
namespace Quillmoor;

public abstract partial class UiWinPopUpGachaResult
{
    /// <summary>
    /// Four small cards and their gaps take 4 × 136 + 3 × 12 = 580 of the table's width, and three
    /// rows of cards 179 high take 561 of GridHeight.
    /// </summary>
    private const int TableWidth = 616, SingleHeight = 800, GridHeight = 590, BonusHeight = 250, CardGap = 12;
    private const int SmallCard = 136, BonusCard = 164, LargeCard = 430, ButtonWidth = 260, ButtonHeight = 70, ShareWidth = 230;
    private const int AgainWidth = 330, CostWidth = 116;
    private const float LargeCardY = 62, BesideBonus = 192, ShareBesideBonusScale = .85f;

    /// <summary>
    /// The sum, ten, is the largest gridCount that the table can show.
    /// </summary>
    private static readonly int[] CardsInRow = [3, 4, 3];

    /// <summary>The whole layout, with ten cards and a bonus card.</summary>
    protected static SceneObject Form(UiWinPopUpGachaResult win)
    {
        win.SingleTable = Kit.Picture("Single", GachaCard.Cloth, TableWidth, SingleHeight)
            .With(GachaCard.Build("Only card", LargeCard, font: 58, rays: 1.55f, isLarge: true).Into(out win.OnceResultIcon));
        SceneObject bonus = Kit.Group("Bonus",
            Kit.Title("Label", 35, width: ShareWidth * 3 / 4, color: Hue.Lamp, outline: 4).At(-BesideBonus, 0).Into(out win.BonusLabel),
            GachaCard.Build("Bonus card", BonusCard, font: 22).Into(out win.BonusResultIcon));
        // The lights come before the grid, so that they lie beneath all cards once LayTable has
        // moved them there.
        win.SetTable = Kit.Picture("Set", GachaCard.Cloth, TableWidth, GridHeight + BonusHeight).With(
            Kit.Group("Lights"),
            Kit.Vertical("Grid", CardGap, [.. CardsInRow.Select(count => CardRow(win, count))]),
            bonus.At(0, -GridHeight / 2f + CardGap));
        SceneObject cost = Kit.Purse("Price", CostWidth, ClientConstants.UI_SpriteName_GemIcon).Into(out win.AgainCostLabel);
        // Kept apart from the label, because the price may be in mileage instead of gems.
        win.CostIcon = cost.Child("Icon")!.Get<Sprite>()!;
        SceneObject again = Kit.Button("Again", AgainWidth, Tone.Violet, win.OnClickAgain).Into(out win.AgainButtonText).WithPrice(cost, CostWidth);
        // Both buttons start hidden, but the box keeps their height, so the pop-up doesn't grow
        // when they appear.
        SceneObject buttons = Kit.Box("Buttons", TableWidth, ButtonHeight, Kit.Horizontal("Answers", CardGap * 2,
            again.Taken(out win.AgainButtonObject).Hidden(),
            Kit.Button("OK", ButtonWidth, Tone.Leaf, win.OnConfirmButtonClicked)
                .Into(out win.ConfirmButtonText).Taken(out win.ConfirmButtonObject).Hidden()));
        win.IconClickShield = new("Reveal shield")
        {
            new TouchBox { Width = InterfaceRoot.ReferenceWidth, Height = InterfaceRoot.ReferenceHeight, AlwaysBlocks = true },
        };
        // Starts on the single table; LayTable moves it to the bonus for a set.
        win.SingleTable.Add(FacebookShareButton.Build("Sharing", ShareWidth, outline: 3).Into(out win.FBShareButton));
        SceneObject made = Kit.WidePopUp(win, close: null, win.SingleTable, win.SetTable, buttons).Into(out win.TitleLabel);
        // Added last, over the tables and buttons, to take the touches meant for them.
        win.PanelContents.Add(win.IconClickShield);
        return made;
    }

    private static SceneObject CardRow(UiWinPopUpGachaResult win, int count)
    {
        // Numbers run on from row to row, 0 to 2, 3 to 6 and 7 to 9, and the list keeps that order
        // for dealing.
        int first = win.MultipleResultIcon.Count;
        SceneObject[] cards = [.. Enumerable.Range(first, count).Select(i => GachaCard.Build($"Card {i}", SmallCard, font: 19))];
        win.MultipleResultIcon.AddRange(cards.Select(card => card.Get<GachaCard>()!));
        return Kit.Horizontal("Row", CardGap, cards);
    }

    /// <summary>Leaves only the places that this draw needs.</summary>
    private void LayTable()
    {
        const float shareAboveFoot = 74;
        // A gridCount of zero means one large card. With 10 in the grid and 11 prizes one is left
        // for the bonus; with 10 and 10 there is none.
        bool isSingle = gridCount == 0, hasBonus = !isSingle && gridCount < prizes.Length;
        SingleTable.Active = isSingle;
        SetTable.Active = !isSingle;
        for (int i = 0; i < MultipleResultIcon.Count; i++) MultipleResultIcon[i].Owner.Active = i < gridCount;
        // 590 + 250 = 840 with a bonus, 590 + 24 = 614 without.
        SetTable.Get<Sprite>()!.Height = GridHeight + (hasBonus ? BonusHeight : CardGap * 2);
        // Raised by 113 to make room: the grid then ends about 167 below the middle, and the bonus
        // card begins at 175.
        SetTable.Child("Grid")!.At(0, hasBonus ? BonusHeight / 2f - CardGap : 0);
        SetTable.Child("Bonus")!.Active = hasBonus;

        // The light of a card must not fall on its neighbours.
        foreach (GachaCard card in MultipleResultIcon.Append(BonusResultIcon)) card.Rays.Owner.SetParent(SetTable.Child("Lights"), Keep.World);

        SceneObject share = FBShareButton.Owner;
        // A set has the button beside the bonus card, so without a bonus it is hidden along with
        // that group.
        share.SetParent(isSingle ? SingleTable : SetTable.Child("Bonus"), Keep.Local);
        if (isSingle) share.At(0, shareAboveFoot - SingleHeight / 2f);
        else share.At(BesideBonus, 0).Scaled(ShareBesideBonusScale);
        // Raised only to clear the share button; otherwise the card lies in the middle.
        OnceResultIcon.Owner.At(0, canShare ? LargeCardY : 0);
        // A single card glows before it turns. A rare one later changes only the color, since Glow
        // doesn't start again on visible rays.
        if (isSingle) OnceResultIcon.Glow(Hue.Violet);
    }
}
