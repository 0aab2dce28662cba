/*
 * Builds the window's scene objects and fills its fields on the way. A mode makes its own rows,
 * usually with Foot, and passes them to Form, which puts the party block and the help item above
 * them. The builders write labels, buttons and holders into the window through out parameters, so
 * a layout must run through Form before Init can use those fields. Clicks are wired to the
 * window's methods here, while texts and icon handlers come later from InitWithoutStage.
 */
namespace Quillmoor;

public partial class UIWinPopUpDungeonPartySelection
{
    protected const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin, FootHeight = 88;

    /// <summary>
    /// The four margins are one at each side of the card and the two gaps between icon, words and
    /// button.
    /// </summary>
    private const int PotionButtonWidth = 190, PotionWordsWidth = Inside - StandardIconHandler.Size - PotionButtonWidth - Margin * 4;
    private const int PotionNameHeight = 34, PotionEffectHeight = 62, PotionFont = 22, EffectFont = 20;
    /// <summary>
    /// With the price and the margin before it, the entry group takes Inside - 170 - 2 margins,
    /// which leaves two margins beside the close button.
    /// </summary>
    private const int CloseWidth = 170, PriceWidth = 140, EnterWidth = Inside - CloseWidth - PriceWidth - Margin * 3;

    /// <summary>The party and the help item, and below them the rows of a mode, of which the last has the buttons.</summary>
    protected static SceneObject Form(UIWinPopUpDungeonPartySelection win, params ReadOnlySpan<SceneObject> rows) =>
        Form(win, reserves: [], rows);

    /// <summary>
    /// The reserves go between the party and the help item, and may be empty.
    /// </summary>
    protected static SceneObject Form(UIWinPopUpDungeonPartySelection win, ReadOnlySpan<SceneObject> reserves, ReadOnlySpan<SceneObject> rows)
    {
        SceneObject made = PartyKit.Sheet(win, win.OnButtonClicked_Base_Close, [PartyBlock(win), .. reserves, HelpItemBlock(win), .. rows]);
        // The rows are made before this method runs, when PartyFormation is not set yet, so their
        // checks get it only now. The search includes inactive objects, as a hidden check would
        // otherwise be left without heroes to look at.
        foreach (CheckBusyHero check in made.FindAll<CheckBusyHero>(inactive: true)) check.HeroHolders = win.PartyFormation;
        return made.Into(out win.MainTitleLabel);
    }

    /// <summary>The buttons of a stage that costs stamina.</summary>
    protected static SceneObject StaminaFoot(UIWinPopUpDungeonPartySelection win) =>
        Foot(win, StaminaPrice(win), new CheckBusyHero(), RoomForLoot(), win.StaminaCost!);

    protected static SceneObject StaminaPrice(UIWinPopUpDungeonPartySelection win)
    {
        SceneObject price = Kit.Price("Stamina", CostType.Stamina, out CheckCost cost, PriceWidth);
        // Must be set before StaminaFoot reads it: arguments are evaluated from left to right, so
        // the price stands before the cost among them. Init later fills in the amount.
        win.StaminaCost = cost;
        return price;
    }

    /// <summary>Close, a price if there is one, and enter. A <see cref="CheckBusyHero"/> among the conditions looks at the shown party.</summary>
    protected static SceneObject Foot(UIWinPopUpDungeonPartySelection win, SceneObject? price, params ReadOnlySpan<ConditionBase> conditions)
    {
        // Without a price the button also takes the price's 140 and the margin, so the row ends at
        // the same edges.
        int width = price is null ? EnterWidth + Margin + PriceWidth : EnterWidth;
        // Has no click handler of its own: the conditions guard it, and the window's
        // ConditionCheckSuccessHandler is the step that follows them.
        SceneObject enter = Kit.Button("EnterButton", width, Tone.Leaf, icon: "swords", height: FootHeight).Guarded(conditions)
            .Into(out win.EnterButtonForTutorial).Into(out win.EnterButtonLabel);
        return Kit.Box("Foot", Inside, FootHeight,
            Kit.Button("Cancel", CloseWidth, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel)
                .Against(Pivot.Left, Inside, FootHeight),
            (price is null ? enter : Kit.Horizontal("Entry", Margin, price, enter)).Against(Pivot.Right, Inside, FootHeight));
    }

    /// <summary>
    /// Asks for room in both inventories, equipment and miscellaneous items.
    /// </summary>
    protected static CheckInventorySpace RoomForLoot() => new() { CheckEquipInventory = true, CheckMiscInventory = true };

    private static SceneObject PartyBlock(UIWinPopUpDungeonPartySelection win) => Kit.Vertical("Parties", Gap,
        HeroKit.Heading(Inside, out win.FormationSubTitleLabel),
        PartyButtonController.Build(win, out win.PartyButtonController),
        PartyKit.PartyCard(out win.PartyFormation, out win.FormationNameLabel, out win.FormationBuffDescription, out win.PartyPowerLabel,
            PartyKit.CardButton("PartySettingButton", win.OnPartyModifyButtonClicked)
                .Into(out win.PartySettingButtonForTutorial).Into(out win.PartyModifyButtonLabel)));

    private static SceneObject HelpItemBlock(UIWinPopUpDungeonPartySelection win)
    {
        // 34 + 62 = 96: the text for no item is as high as name and effect together. Both groups
        // lie in the same box, and ShowHelpItemBlock shows one of them at a time.
        const int wordsHeight = PotionNameHeight + PotionEffectHeight;
        // Made here because no builder hands it out; it is attached to the icon's box below.
        win.HelpItemHolder = new() { IconType = HandlerType.Consumable };
        // Placed from the button's middle: half of 190 is 95, less Gap, so the mark stays just
        // inside the edge.
        SceneObject mark = QuestNotiIconControl.Build("Main quest", "star", out win.HelpItemSelectMainQuestNotiIcon)
            .At(PotionButtonWidth / 2f - Gap, PartyKit.ButtonHeight / 2f);
        return Kit.Vertical("Help item", Gap,
            HeroKit.Heading(Inside, out win.HelpItemSubTitleLabel),
            Kit.Card("Potion", Inside, StandardIconHandler.Size + Margin * 2, Kit.Horizontal("Parts", Margin,
                Kit.Box("Icon", StandardIconHandler.Size, StandardIconHandler.Size).With(win.HelpItemHolder),
                Kit.Box("Words", PotionWordsWidth, wordsHeight,
                    Kit.Text("None", PotionFont, width: PotionWordsWidth, height: wordsHeight, color: Hue.Second)
                        .Into(out win.EmptyItemLabel).Taken(out win.EmptyItemInfoGroup),
                    Kit.Vertical("Chosen", 0,
                        Kit.Text("Name", PotionFont, width: PotionWordsWidth, height: PotionNameHeight, pivot: Pivot.Left).Into(out win.HelpItemName),
                        Kit.Text("Effect", EffectFont, width: PotionWordsWidth, height: PotionEffectHeight, pivot: Pivot.Left, color: Hue.Plum)
                            .Into(out win.HelpItemDescription)).Taken(out win.ItemInfoGroup)),
                Kit.Button("PotionButton", PotionButtonWidth, Tone.Violet, win.OnClickedPotionButton, height: PartyKit.ButtonHeight)
                    .Into(out win.HelpItemSelectButtonLabel).With(mark))));
    }

    [Layout("UI2/Window/DungeonPartySelection/WinPopUpDungeonPartySelection")]
    private static SceneObject Layout()
    {
        UIWinPopUpDungeonPartySelection win = new();
        // The foot is built first, as an argument, and Form then completes the window.
        return Form(win, StaminaFoot(win));
    }

    [Sample]
    private static void Sample()
    {
        // The parties must exist before Create, which selects one of them at once.
        PartySamples.OwnFormations();
        // The item is chosen after Create, because opening the window clears the help item. [^1]
        // takes the last kind, so the list must not be empty.
        Create(PartySamples.Stage(StageType.Weekly)).SelectHelpItem(ItemSamples.Kinds(ItemSubCategory.CombatConsumable)[^1]);
    }
}
