/*
 * Lets the player pick one hero for a machine, and shows how long the play takes and which heroes
 * are recommended today. Create does what may happen only once for a window, and Init fills in the
 * contents. Init runs again when the machines' day changes while the window is open. Confirming
 * goes through StartPlay, which checks the daily limit before asking the server.
 */
namespace Quillmoor;

/// <summary>Who is to play a free machine.</summary>
public sealed class UiWinPopUpSelectGameMachineUser : TallPopUp
{
    public HeroPicker Picker;
    public Label DurationTitleLabel, DurationLabel, RecommendTitleLabel, RecommendConditionLabel, ConfirmButtonText, CancelButtonText;
    private int gameMachineIndex;

    public static UiWinPopUpSelectGameMachineUser Create(int gameMachineIndex)
    {
        var window = Push<UiWinPopUpSelectGameMachineUser>();
        // Must be set before Init, which looks up the machine's spec, name and condition by it.
        window.gameMachineIndex = gameMachineIndex;
        window.Picker.HeroController.SetCurrentSortingType(HeroSortingType.ActionType);
        // Answers false for a hero who is at a machine already. It is added here and not in Init,
        // since a repeated Init would add it again.
        window.Picker.HeroController.Filter += hero => !hero.ActionType.HasActionType(HeroActionType.GameMachineUsing);
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>Shows today's condition, with nobody chosen.</summary>
    public void Init()
    {
        int seconds = Game.ArcadeGuestSpec.GetTargetArcadeGuestSpec(gameMachineIndex).RunningTime;
        TitleLabel.Text = UiGameMachineItemProcedure.NameOf(gameMachineIndex);
        RecommendTitleLabel.Text = ConstString.UI_GameRoom_GuestCondition_Title;
        // Can leave the label untouched, if the condition has no text.
        GameMachineRecommendConditionLabel.RecommendConditionLabelSet(gameMachineIndex, RecommendConditionLabel);
        DurationTitleLabel.Text = ConstString.UI_Worker_DurationTitle;
        DurationLabel.Text = DurationUIProcedure.GetLengthLabel(seconds);
        ConfirmButtonText.Text = ConstString.Confirm;
        CancelButtonText.Text = ConstString.Cancel;
        // Drops an earlier choice too, so after a change of day the player picks again with the
        // new condition in view.
        Picker.Init(preselected: null, onChanged: null);
    }

    public void OnConfirmButtonClicked()
    {
        // Needs exactly one hero. The window hides only when the server has accepted the play, so
        // after a refusal for the daily limit the choice is still there.
        if (Picker.Selected is [var hero]) UiGameMachineItemProcedure.StartPlay(gameMachineIndex, hero.InstanceID, Hide);
        else Picker.AskForHero();
    }

    [Sample]
    private static void Sample() => Create(gameMachineIndex: 2);

    [Layout("UI2/Window/GameRoom/GameRoomGuest/WinPopUpSelectGameMachineUser")]
    private static SceneObject Layout()
    {
        // The lines get what the hero's place and four margins leave over: Inside less the icon's
        // size less 64.
        const int margin = 16, height = StandardIconHandler.Size + margin * 2, width = Inside - StandardIconHandler.Size - margin * 4;
        const int valueWidth = 170, lineHeight = 42, cancelWidth = 200;
        UiWinPopUpSelectGameMachineUser win = new() { Picker = new() };
        SceneObject card = Kit.Card("Game", Inside, height, Kit.Horizontal("Parts", margin,
            HeroPicker.BuildPlaces(1, out win.Picker.Places),
            Kit.Vertical("Lines", 0,
                Line("Favorite", Hue.Gain, out win.RecommendTitleLabel, out win.RecommendConditionLabel),
                Line("Time", Hue.Ink, out win.DurationTitleLabel, out win.DurationLabel))));
        // The list takes the height that the card and one gap leave. Below it, Cancel with 200, a
        // gap and OK together fill the whole inner width.
        return win.Form([card, win.Picker.BuildList(Inside, Room - height - Gap)],
            Kit.Button("Cancel", cancelWidth, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonText),
            Kit.Button("OK", Inside - cancelWidth - Gap, Tone.Leaf, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonText));

        static SceneObject Line(string name, Color color, out Label title, out Label value) => Kit.Box(name, width, lineHeight,
            Kit.Text("Title", 22, width: width - valueWidth, pivot: Pivot.Left, color: Hue.Second).At(-width / 2f, 0).Into(out title),
            Kit.Title("Value", 27, width: valueWidth, pivot: Pivot.Right, color: color).At(width / 2f, 0).Into(out value));
    }
}
