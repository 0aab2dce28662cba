/*
 * Shows the hero and the buff gained once a stay is completed. The BedManager passes the server's
 * answer to the public Create, which looks up the hero and the bed's spec; the private one writes
 * the texts and presents the hero.
 */
namespace Quillmoor;

/// <summary>The hero who has slept well, and what that is worth.</summary>
public sealed class UiWinPopUpUsingBedResult : HeroResultPopUp
{
    public Label BuffEffectDesc, BuffDurationDesc;

    /// <summary>
    /// The level comes from the answer and not from the room, whose present level may differ from
    /// that of the stay.
    /// </summary>
    public static UiWinPopUpUsingBedResult Create(BedroomBuffInfo resultInfo) =>
        Create(Game.PlayerData.HeroManager.FindById(resultInfo.UsingHeroId), Game.BedroomSpecManager.GetSpec(resultInfo.BedLevel));

    private static UiWinPopUpUsingBedResult Create(HeroData hero, BedroomSpec bedroom)
    {
        var window = Push<UiWinPopUpUsingBedResult>();
        window.BuffEffectDesc.Text = BedProcedure.GetBuffText(bedroom);
        window.BuffDurationDesc.Text = BedProcedure.GetBuffDurationText(bedroom);
        window.Present(hero);
        return window;
    }

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran(), BedProcedure.GetCurrentSpec());

    [Layout("UI2/Window/Bedroom/WinPopUpUsingBedResult")]
    private static SceneObject Layout()
    {
        const int textWidth = Inside - 24;
        UiWinPopUpUsingBedResult win = new();
        return win.FormWithHero(Kit.Picture("Buff", "row-even", Inside, 84).With(Kit.Vertical("Lines", 8,
            Kit.Title("Effect", 27, width: textWidth, color: Hue.Gain).Into(out win.BuffEffectDesc),
            Kit.Text("Lasts", 22, width: textWidth, color: Hue.Plum).Into(out win.BuffDurationDesc))));
    }
}
