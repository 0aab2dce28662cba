/*
 * Builds the scene of a result window and hands its parts to the window's fields, which Init and
 * ShowResult fill later. Form makes the frame, and a mode puts its rows, such as ExperienceBlock
 * and RewardBlock, between the stage's name and the buttons. PlainForm serves modes that need just
 * these two rows and two buttons. A mode that leaves out ExperienceBlock leaves its gauges unset,
 * and ShowResult then skips their steps.
 */
namespace Quillmoor;

public abstract partial class DungeonResultWindow
{
    protected const int SampleGold = 1250;

    private const int Inside = PartyKit.Inside, Gap = PartyKit.Gap, Margin = PartyKit.Margin;
    private const int RewardPlaces = 6, ButtonHeight = 70, WidestButton = 280, StageFont = 27, NoRewardFont = 23;
    private const int TreasureSize = 170, AccountHeight = 40, GoldWidth = 190, GoldHeight = 60;
    private const float GoldScale = 1.25f;

    /// <summary>The stage and a heap of gold, the rows of a mode, and the buttons, which get their widths here.</summary>
    protected static SceneObject Form(DungeonResultWindow win, SceneObject[] rows, params ReadOnlySpan<(string Name, Tone Tone, Action Clicked)> ways)
    {
        // The share of each button is capped at 280, so that one or two of them do not stretch
        // across the sheet.
        int width = Math.Min(WidestButton, Kit.Share(Inside, ways.Length, Gap));
        win.Buttons = Kit.Horizontal("Buttons", Gap, [.. ways.ToArray().Select(way => Kit.Button(way.Name, width, way.Tone, way.Clicked))]);
        // A mode has to pass a button named ExitButton, because Init sets its label without a
        // check. WorldMap may be missing, and its label is then null.
        win.Buttons.FindObject("ExitButton")!.Into(out win.ExitButtonLabel);
        win.WorldMapButtonLabel = win.Buttons.FindObject("WorldMap")?.Find<Label>();
        return PartyKit.Sheet(win, close: null,
        [
            Kit.Showcase("Treasure", TreasureSize, Kit.Picture("Picture", "heap-6-coin", TreasureSize)),
            Kit.Title("Stage", StageFont, width: Inside).Into(out win.StageNameLabel),
            .. rows,
            Kit.Box("Ways back", Inside, ButtonHeight, win.Buttons),
        ]).Into(out win.TitleLabel);
    }

    protected static SceneObject ExperienceBlock(DungeonResultWindow win) => Kit.Vertical("Experience", Gap,
        HeroKit.Heading(Inside, out win.TopGroupLabel),
        Kit.Card("Gauges", Inside, AccountHeight + UiHeroExpResult.Height + Margin * 3, Kit.Vertical("Parts", Margin,
            Kit.Box("Account", Inside, AccountHeight, Kit.PlayerExp("Level", Inside - Margin * 3).Into(out win.PlayerExp)),
            UiHeroPartyExpResult.Build("Party", out win.PartyExp))));

    /// <summary>
    /// The icons and the text for no reward share one box of fixed height, so the card is equally
    /// high with loot and without.
    /// </summary>
    protected static SceneObject RewardBlock(DungeonResultWindow win) => Kit.Vertical("Rewards", Gap,
        HeroKit.Heading(Inside, out win.BottomGroupLabel),
        Kit.Card("Loot", Inside, GoldHeight + StandardIconHandler.Size + Margin * 2, Kit.Vertical("Parts", 0,
            Kit.Box("Gold", Inside, GoldHeight, GoldCounter().Into(out win.Gold)),
            Kit.Box("Items", Inside, StandardIconHandler.Size,
                Kit.Rewards("Icons", RewardPlaces).Into(out win.ItemReward),
                Kit.Text("Nothing", NoRewardFont, width: Inside - Margin * 2, color: Hue.Second).Into(out win.NoRewardLabel)))));

    /// <summary>The layout of a mode that has nothing of its own to show.</summary>
    protected static SceneObject PlainForm(DungeonResultWindow win) => Form(win, [ExperienceBlock(win), RewardBlock(win)],
        ("WorldMap", Tone.Wood, win.OnClickedWorldMap), ("ExitButton", Tone.Leaf, win.OnClickedReturn));

    protected static StageData SampleStage(StageType type) => new() { StageSpec = PartySamples.Stage(type) };

    /// <summary>
    /// ShowResult calls this as its last step. Init has switched the buttons off, so an override
    /// must call the base to bring them in.
    /// </summary>
    protected virtual void ShowButtons() => PopIn(Buttons);

    /// <summary>Stays in the middle while its number grows.</summary>
    private static SceneObject GoldCounter()
    {
        SceneObject counter = Kit.Earning("Counter", ClientConstants.UI_SpriteName_CoinIcon, GoldWidth).Scaled(GoldScale)
            .Into(out Label number).Into(out Sprite coin);
        number.Pivot = Pivot.Center;
        return counter.With(new Caption { Label = number, Icon = coin });
    }

    /// <summary>The places fill from the left.</summary>
    private void CentreRewards()
    {
        // Needs the icons in their places, so Init calls it after InitBase. Without loot there is
        // nothing to centre.
        if (ItemReward?.ItemRewardResultHolders.FindLast(place => place.Children.Count > 0) is not { } last) return;
        // Moves the row by half the sum of the first and the last filled position, with the sign
        // turned. With filled places at -250, -150 and -50, that is 150 to the right, and they
        // come to stand at -100, 0 and 100.
        ItemReward.Owner.At(-(ItemReward.ItemRewardResultHolders[0].LocalPosition.X + last.LocalPosition.X) / 2, 0);
    }
}
