/*
 * Builds the scene tree of the popup shown before a trip and stores its labels, holders and
 * buttons in the window's fields. Layout makes the window first and passes it to View, Rewards and
 * HelpItem, since each of them writes its own parts into it. The buttons for party and help item
 * call the window's handlers directly, whereas the start button is guarded by the cost.
 */
namespace Quillmoor;

public sealed partial class UiWinPopUpExplorationReady
{
    /// <summary>
    /// ShowHelpItem also uses LineHeight to place the effect text, so a new value moves that text
    /// as well as resizing it.
    /// </summary>
    private const int ViewHeight = 326, HeadingFont = 25, FactFont = 23, LineHeight = 36, SmallButton = 190, SmallButtonHeight = 52, Finds = 5;
    /// <summary>
    /// FindsWidth is what a row has left beside its caption and one gap; Rewards shrinks or
    /// stretches its icons to fit it.
    /// </summary>
    private const int IconSize = StandardIconHandler.Size, CaptionWidth = 152, FindsWidth = Inside - CaptionWidth - Gap;

    [Layout("UI2/Window/Exploration/WinPopUpExplorationReady")]
    private static SceneObject Layout()
    {
        const int startWidth = 400, priceWidth = 170;
        UiWinPopUpExplorationReady win = new();
        // Price fills win.Cost, which Guarded on the start button takes, so the price must be
        // built before that button.
        SceneObject price = Kit.Price("Price", CostType.Gold, out win.Cost, priceWidth);
        // The start button gets no click handler of its own. Guarded ties it to win.Cost, and the
        // window goes on in ConditionCheckSuccessHandler once the cost is met.
        return win.Form(
            [
                View(win),
                UiWinPopUpExplorationReadyGuerrillaDifficultyControl.Build(Inside, CaptionWidth, out win.GuerrillaInfo),
                Rewards(win),
                Kit.Horizontal("Party heading", Gap,
                    Heading("Party", Inside - SmallButton - Gap).Into(out win.PartySubTitleText),
                    Kit.Button("Modify", SmallButton, Tone.Sky, win.OnClickedPartyModifyButton, height: SmallButtonHeight)
                        .Into(out win.PartyModifyButtonText).Taken(out win.PartyModifyButton)),
                Kit.Box("Members", Inside, IconSize + Gap, HeroPicker.BuildPlaces(SharedConstants.FullWorkParty, out win.PartyMemberHolders),
                    HeroPicker.BuildReadyMark(out win.ReadyToWorkMark).At(Inside / 2f - Gap * 3, IconSize / 2f - Gap)),
                ExplorationEstimate.BuildLine("Power", Inside, out win.PartyPowerTitle, out win.PartyPowerText),
                ExplorationEstimate.BuildLine("Time", Inside, out win.TimeText, out win.DurationText),
                HelpItem(win),
            ],
            price,
            Kit.Button("Start", startWidth, Tone.Leaf).Into(out win.EnterButtonLabel).Guarded(win.Cost));
    }

    private static SceneObject Heading(string name, int width) => Kit.Title(name, HeadingFont, width: width, pivot: Pivot.Left, color: Hue.Heading);

    /// <summary>The land's picture, and in its corner what the spot asks of a party.</summary>
    private static SceneObject View(UiWinPopUpExplorationReady win)
    {
        const float shown = .97f;
        const int purseWidth = 130, captionWidth = 200, captionOutline = 3;
        // The texture itself is set in Init, from the spec. Part covers the full width but only 97
        // percent of the height, so a thin strip of the image stays unseen.
        win.BackgroundTexture = new() { Width = Inside, Height = ViewHeight, Part = new(0, 0, 1, shown) };
        // The frame is one gap larger than the picture both ways, so it stands out by half a gap
        // on each side.
        return Kit.Box("View", Inside, ViewHeight,
            new SceneObject("Picture") { win.BackgroundTexture },
            Kit.Picture("Frame", "stage-frame", Inside + Gap, ViewHeight + Gap),
            Kit.Title("Place", HeadingFont, width: captionWidth, pivot: Pivot.Left, outline: captionOutline).Into(out win.AreaSubTitleText)
                .Against(Pivot.TopLeft, Inside, ViewHeight, Gap * 2),
            Kit.Horizontal("Advice", Gap * 2,
                Kit.Text("Caption", FactFont, width: captionWidth, pivot: Pivot.Right, outline: captionOutline).Into(out win.TipText),
                Kit.Purse("Required", purseWidth, "compass").Into(out win.RequiredPartyPower))
                .Against(Pivot.BottomRight, Inside, ViewHeight, Gap * 2));
    }

    private static SceneObject Rewards(UiWinPopUpExplorationReady win)
    {
        // The same five boxes serve as icon holders and as children of the row, so the holder at
        // index 0 is the first box in the row. Making them twice would put icons into boxes that
        // are not on screen.
        win.RewardItemHolders = new() { IconHolders = [.. Enumerable.Range(0, Finds).Select(_ => Kit.Box("Find", IconSize, IconSize))] };
        SceneObject finds = Kit.Horizontal("Finds", Gap, [.. win.RewardItemHolders.IconHolders]).With(win.RewardItemHolders);
        // Five icons with four gaps are scaled to FindsWidth. With icons of 100 and gaps of 10 the
        // row would measure 5 * 110 - 10 = 540, and a space of 432 would give a scale of 0.8. The
        // cast to float matters: whole-number division would turn any scale below one into 0.
        return Kit.Horizontal("Rewards", Gap,
            Kit.Text("Heading", FactFont, width: CaptionWidth, height: IconSize, pivot: Pivot.Left, color: Hue.Heading).Into(out win.RewardInfoText),
            Kit.Box("Finds", FindsWidth, IconSize, finds.Scaled((float)FindsWidth / (Finds * (IconSize + Gap) - Gap))));
    }

    private static SceneObject HelpItem(UiWinPopUpExplorationReady win)
    {
        // Two of the six gaps lie between the three parts of the row; the other four are left over
        // as margin, two on each side.
        const int wordsWidth = Inside - IconSize - SmallButton - Gap * 6;
        // The effect text has room for two lines below the name. ShowHelpItem moves it when no
        // item is packed, so its place here only holds until then.
        return Kit.Card("Help item", Inside, IconSize + Gap * 3, Kit.Horizontal("Parts", Gap,
            Kit.Box("Icon", IconSize, IconSize).With(win.HelpItemHolder = new()),
            Kit.Vertical("Words", 0,
                Kit.Text("Name", FactFont, width: wordsWidth, height: LineHeight, pivot: Pivot.Left, color: Hue.Heading)
                    .Into(out win.HelpItemNameText),
                Kit.Text("Effect", FactFont - 2, width: wordsWidth, height: LineHeight * 2, pivot: Pivot.Left).Into(out win.HelpItemBuffText)),
            Kit.Button("Pack", SmallButton, Tone.Violet, win.OnClickedSelectItemButton, height: SmallButtonHeight)
                .Into(out win.HelpItemSelectButtonText)
                .With(QuestNotiIconControl.Build("Main quest", "star", out win.HelpItemSelectMainQuestNotiIcon)
                    .At(SmallButton / 2f - Gap, Gap * 3))));
    }

    /// <summary>
    /// The null party becomes an empty one in Create, and the empty enumerator ends at once when it
    /// is run.
    /// </summary>
    [Sample]
    private static void Sample() => Create(Game.ExplorationSpec.GetSpec(105), Enumerable.Empty<Wait>().GetEnumerator(), selectedParty: null);
}
