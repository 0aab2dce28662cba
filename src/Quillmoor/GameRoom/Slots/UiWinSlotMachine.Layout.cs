/*
 * Builds the scene of the slot machine and ties its components together. Layout creates the
 * components first, because the helpers below write labels, buttons and objects straight into
 * their fields. Each helper returns one part of the cabinet, which Layout puts in its place. The
 * info button, the lever and whatever Key makes are also added to the Buttons of SlotMachinePlay,
 * which disables them during a spin; the close button is not among them.
 */
using static Orvane.Base.Common.Pictures.SlotCabinet;

namespace Quillmoor;

public sealed partial class UiWinSlotMachine
{
    /// <summary>
    /// The heights are measured from the middle of the cabinet.
    /// </summary>
    private const int TitleY = 448, CountersY = -188, LinesY = -302, StakesY = -404, PlayY = -514, DeckWidth = 580, ButtonGap = 8, BetHeight = 62;

    /// <summary>
    /// By line, so there must be at least as many colours as SlotMachineRules.LineCount.
    /// </summary>
    private static readonly Color[] LineColors = [Hue.Coral, Hue.Sky, Hue.Leaf, Hue.Violet, Hue.Honey];

    [Layout("UI2/Window/GameRoom/GameRoomGame/SlotMachine/WinSlotMachine")]
    private static SceneObject Layout()
    {
        const int cornerX = 300, cornerY = 530;
        UiWinSlotMachine win = new() { SlotLine = new(), SlotMedal = new(), SlotShow = new(), JackPot = new() };
        SlotMachineCabinet cabinet = new();
        // The window and the play component must hold the same instances, or the bet would be read
        // from parts that are not on the screen.
        SlotMachinePlay play = new() { SlotLine = win.SlotLine, SlotMedal = win.SlotMedal, SlotShow = win.SlotShow, Cabinet = cabinet };
        win.SlotPlay = play;
        SceneObject info = Kit.RoundButton("More", Tone.Sky, "info", win.OnMoreInfoButtonClicked, size: 62).At(-cornerX, cornerY);
        play.Buttons.Add(info.Get<Button>()!);
        // The odd bulbs start hidden, so one set is lit before the first swap. The shower lies
        // inside the glass, and subtracting ReelsY puts its origin at the height of the counters.
        return Kit.Window(win, Kit.Picture("Cabinet", "slots-cabinet", SlotCabinet.Width, SlotCabinet.Height).With(cabinet).With(play).With(
            Kit.Title("Title", 44, width: 400, color: Hue.Butter, outline: 5).At(0, TitleY).Into(out win.TitleLabel),
            Bulbs("Even bulbs", first: 0).Taken(out cabinet.EvenBulbs),
            Bulbs("Odd bulbs", first: 1).Taken(out cabinet.OddBulbs).Hidden(),
            Jackpot(win.JackPot).At(0, JackpotY),
            Lever(play).At(LeverX, ReelsY),
            Kit.Horizontal("Counters", ButtonGap * 3,
                Counter("Held", out play.MedalCountTitle, out play.MedalCountLabel),
                Counter("Cost", out play.CostTitle, out play.CostLabel)).At(0, CountersY),
            BetRow("Lines", play, win.SlotLine.Buttons, win.SlotLine.OnLineButtonClicked, out win.SlotLine.TitleLabel)
                .With(win.SlotLine).At(0, LinesY),
            Stakes(play).At(0, StakesY),
            PlayButtons(play).At(0, PlayY),
            info,
            Kit.CloseButton(win.OnButtonClicked_Base_Close).At(cornerX, cornerY),
            Reels(win.SlotShow).At(0, ReelsY),
            Glass(win.SlotLine).At(0, ReelsY).With(Kit.Group("Shower").At(0, CountersY - ReelsY).Taken(out cabinet.Shower))));
    }

    /// <summary>Along the arch of the cabinet's head.</summary>
    private static SceneObject Bulbs(string name, int first)
    {
        const int size = 56;
        SceneObject bulbs = Kit.Group(name);
        for (int i = first; i < BulbCount; i += 2)
        {
            Vector2 place = BulbAt(i);
            // The two middle bulbs are left out. Their indexes are neighbours, so each set loses
            // one: of 12 bulbs, for example, 5 and 6.
            bool isBehindStar = i is BulbCount / 2 or BulbCount / 2 - 1;
            if (!isBehindStar) bulbs.Add(Kit.Picture("Bulb", "slots-bulb", size).At(MathF.Round(place.X), MathF.Round(ArchY + place.Y)));
        }

        return bulbs;
    }

    private static SceneObject Jackpot(JackPotCashPrize jackpot) => Kit.Horizontal("Jackpot", ButtonGap,
        Kit.Title("Title", 25, width: 140, color: Hue.Cream).Into(out jackpot.TitleLabel),
        Kit.Title("Prize", 44, width: 190, color: Hue.Lamp, outline: 3).Into(out jackpot.PrizeLabel),
        Kit.Picture("Medal", Kit.IconOf(CostType.Medal), 48)).With(jackpot);

    private static SceneObject Lever(SlotMachinePlay play)
    {
        const int width = 72, length = 200;
        // The tap and the pull share this button, so both end in OnPlayButtonClicked and both rest
        // during a spin.
        Button pull = new() { Clicked = play.OnPlayButtonClicked };
        play.Buttons.Add(pull);
        // Raised by half its length, the handle has its foot at the arm's origin, on the axle.
        // When the cabinet scales the arm to -.7, the top swings from 200 above the axle to 140
        // below it.
        SceneObject handle = Kit.Picture("Handle", "slots-lever", width, length).At(0, length / 2f);
        return Kit.Group("Lever",
            Kit.Group("Arm", handle.With(pull).With(new SlotMachineLever { Button = pull })).Taken(out play.Cabinet.Lever),
            Kit.Picture("Axle", "stud", 40));
    }

    private static SceneObject Counter(string name, out Label title, out Label number)
    {
        // The title starts at -118 and the number ends at 118. Their widths, 124 and 276 - 124 -
        // 40 = 112, fill those 236 exactly, so a wider title narrows the number.
        const int width = 276, height = 60, titleWidth = 124, margin = 20;
        return Kit.Picture(name, "purse", width, height).With(
            Kit.Text("Title", 20, width: titleWidth, pivot: Pivot.Left, outline: 2).At(margin - width / 2f, 0).Into(out title),
            Kit.Title("Number", 31, width: width - titleWidth - margin * 2, pivot: Pivot.Right, color: Hue.Lamp, outline: 2)
                .At(width / 2f - margin, 0).Into(out number));
    }

    private static SceneObject Stakes(SlotMachinePlay play)
    {
        SlotMachineBettingMedal stakes = play.SlotMedal;
        SceneObject row = BetRow("Stakes", play, stakes.Buttons, stakes.OnMedalButtonClicked, out stakes.TitleLabel).With(stakes);
        // BetRow has filled the buttons by now. These captions are the stakes themselves, while
        // those of the lines are written by SlotMachineBettingLine.Init.
        foreach ((Button button, int stake) in stakes.Buttons.Zip(SlotMachineRules.Stakes)) button.Owner.Find<Label>()!.Text = $"{stake}";
        return row;
    }

    private static SceneObject BetRow(string name, SlotMachinePlay play, List<Button> buttons, Action<SceneObject> clicked, out Label title)
    {
        // Serves both rows, so it has to match the number of lines as well as that of the stakes:
        // the betting components use a button's position as the index into their tables.
        const int count = 5, captionRoom = 16;
        int width = Kit.Share(DeckWidth, count, ButtonGap);
        SceneObject[] keys = [.. Enumerable.Range(1, count).Select(number => Key($"Key {number}", width, BetHeight, play).AsChoice())];
        buttons.AddRange(keys.Select(key => key.Get<Button>()!));
        // The handler gets the key that was clicked, and finds its line or stake by the key's
        // place in the list.
        foreach (Button button in buttons) button.ClickedFor = clicked;
        return Kit.Group(name,
            Kit.Title("Title", 23, width: DeckWidth, color: Hue.Butter, outline: 3).At(0, BetHeight / 2f + captionRoom).Into(out title),
            Kit.Horizontal("Keys", ButtonGap, keys));
    }

    private static SceneObject PlayButtons(SlotMachinePlay play)
    {
        const int resetWidth = 190, height = 88;
        // The spin key takes what is left: 580 - 190 - 16 = 374.
        return Kit.Horizontal("Play", ButtonGap * 2,
            Key("Reset", resetWidth, height, play, play.OnResetButtonClicked).Into(out play.ResetLabel),
            Key("Spin", DeckWidth - resetWidth - ButtonGap * 2, height, play, play.OnPlayButtonClicked).Into(out play.StartLabel));
    }

    private static SceneObject Key(string name, int width, int height, SlotMachinePlay play, Action? clicked = null)
    {
        SceneObject key = Kit.Button(name, width, Tone.Coral, clicked, height: height).Into(out Button button).Into(out Label label);
        label.Width = width - ButtonGap * 2;
        button.OffSprite = Resting;
        Light(key, isOn: false);
        // Registering here makes each bet, reset and spin key rest during a spin without further
        // work by the caller.
        play.Buttons.Add(button);
        return key;
    }

    private static SceneObject Reels(SlotMachineShow show)
    {
        SceneObject view = new("Reels") { new Panel { Clips = true, ClipRegion = new(0, 0, ReelsWidth, ReelsHeight) }, show };
        for (int index = 0; index < SlotMachineRules.ReelCount; index++)
        {
            // A reel's origin is its bottom row, so one row down brings the middle row to the
            // centre of the view. Reels count in icons 100 high; the scale turns that into
            // RowPitch, and SlotReel need not know the size on the screen.
            view.Add(SlotReel.Build(index).Into(out SlotReel reel).At((index - 1) * ReelPitch, -RowPitch)
                .Scaled((float)RowPitch / SlotReel.IconHeightSize));
            // Added from left to right, since SlotMachineShow looks reels up by their index.
            show.Reels.Add(reel);
        }

        return view.With(Kit.Group("Stock").Taken(out show.Stock).Hidden());
    }

    /// <summary>What lies over the reels: their shade, and each line with its lamp at the left end.</summary>
    private static SceneObject Glass(SlotMachineBettingLine lines)
    {
        const int lampSize = 52, cornerLampY = 190;
        SceneObject glass = Kit.Group("Glass", Kit.Picture("Shade", "slots-glass", ReelsWidth, ReelsHeight)).With(new Panel());
        for (int line = 0; line < SlotMachineRules.LineCount; line++)
        {
            // Turns rows counted from the top into heights: 0, 1, 2 become 1, 0, -1. A line from
            // the top row to the middle has first 1 and middle 0, so its slope is -1 and it falls;
            // one from the bottom row has slope 1 and rises.
            int first = 1 - SlotMachineRules.RowOf(line, 0), middle = 1 - SlotMachineRules.RowOf(line, 1), slope = middle - first;
            string picture = slope switch { 0 => "slots-line", < 0 => "slots-line-falling", _ => "slots-line-rising" };
            SceneObject stroke = Kit.Picture("Stroke", picture, color: LineColors[line]).At(ReelsWidth / 2f, 0);
            // The marker's origin is the left edge of the reels, with the stroke shifted back by
            // half their width, so that scaling it from 0 draws the line from left to right.
            SceneObject marker = Kit.Group($"Line {line + 1}", stroke).At(-ReelsWidth / 2f, middle * RowPitch);
            // A diagonal starts in the same row as a level line, so its lamp goes to 190 above or
            // below the middle instead of one RowPitch, where the two would coincide.
            SceneObject lamp = Kit.Picture($"Lamp {line + 1}", Unlit, lampSize, lampSize + 2).At(LampX, first * (slope == 0 ? RowPitch : cornerLampY))
                .With(Kit.Title("Number", 25, $"{line + 1}", outline: 3).At(0, 3));
            lines.Markers.Add(marker);
            lines.Lamps.Add(lamp);
            glass.With(marker.Hidden(), lamp);
        }

        return glass;
    }
}
