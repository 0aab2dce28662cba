/*
 * Builds the page of game posters and starts the slot machine from it. Build lays out the posters
 * and ties the labels to the page, and Init writes their texts afterwards. The slot poster and the
 * button on it share one handler, while the roulette has a title and nothing to press.
 */
namespace Quillmoor;

/// <summary>The page with the games that the player plays. The roulette is still under its sheet.</summary>
public sealed class UiGameRoomGame : TabPage
{
    private const int SlotHeight = 560, RouletteHeight = 320, CaptionRise = 56;

    public Label SlotMachineLabel, RouletteLabel;

    public static SceneObject Build()
    {
        const int buttonWidth = 380, buttonHeight = 88;
        UiGameRoomGame page = new();
        // With a rise of 56 and half the poster's height of 560 taken off, the button's y comes to
        // Gap - 224.
        SceneObject play = Kit.Button("Play", buttonWidth, Tone.Honey, page.OnClickedSlotMachine, icon: "seven", height: buttonHeight)
            .At(0, CaptionRise + Gap - SlotHeight / 2f).Into(out page.SlotMachineLabel);
        SceneObject closed = Kit.Title("Name", 31, width: buttonWidth, color: Hue.Off, outline: 4)
            .At(0, CaptionRise - Gap - RouletteHeight / 2f).Into(out page.RouletteLabel);
        return Kit.Page("Games", Kit.Vertical("Posters", Gap,
            Kit.Picture("Slot machine", "poster-slots", Inside, SlotHeight).With(new Button { Clicked = page.OnClickedSlotMachine }).With(play),
            Kit.Picture("Roulette", "poster-roulette", Inside, RouletteHeight).With(closed))
            .At(0, -HeadHeight / 2f)).With(page);
    }

    public void Init()
    {
        SlotMachineLabel.Text = ConstString.UI_GameRoom_SlotMachine;
        RouletteLabel.Text = ConstString.UI_GameRoom_Roulette;
    }

    /// <summary>
    /// The window is created inside the callback, so GameEnter decides when the machine opens.
    /// </summary>
    public void OnClickedSlotMachine() => Game.Run(Game.GameRoomEventControl.GameEnter(() => UiWinSlotMachine.Create()));
}
