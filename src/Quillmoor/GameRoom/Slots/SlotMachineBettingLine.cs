/*
 * Keeps which lines are bet on and shows it. LineSelect, Buttons, Markers and Lamps share one
 * index for a line, so the lists must be filled before Init, which ends in Reset. Clicks and Reset
 * both go through Switch, which keeps flag, marker and button in step. SlotMachinePlay reads the
 * flags for its bet and lights the lamps of the winning lines.
 */
namespace Quillmoor;

/// <summary>The buttons that switch the lines, their markers across the reels, and the lamps that show which have won.</summary>
public sealed class SlotMachineBettingLine : SceneComponent
{
    private const float AppearSeconds = .25f, LampSwell = 1.35f, LampSeconds = .2f;
    private const int LampSwings = 6;

    /// <summary>All by line.</summary>
    public List<Button> Buttons = [];
    public List<SceneObject> Markers = [], Lamps = [];
    public Label TitleLabel;

    public bool[] LineSelect { get; } = new bool[SlotMachineRules.LineCount];

    public int BettingLineCnt => LineSelect.AsSpan().Count(true);

    public void Init()
    {
        TitleLabel.Text = ConstString.UI_GameRoom_BettingLine;
        for (int line = 0; line < Buttons.Count; line++) Buttons[line].Owner.Find<Label>()!.Text = $"{ConstString.UI_GameRoom_Line} {line + 1}";
        Reset();
    }

    public void OnLineButtonClicked(SceneObject button)
    {
        int line = Buttons.IndexOf(button.Get<Button>()!);
        Switch(line, !LineSelect[line]);
    }

    public void Reset()
    {
        for (int line = 0; line < LineSelect.Length; line++) Switch(line, isOn: false);
        UnlightLamps();
    }

    public void LightLamp(int line)
    {
        UiWinSlotMachine.Light(Lamps[line], isOn: true);
        Tween.Scale(Lamps[line], new(LampSwell, LampSwell, 1), LampSeconds, Clock.Real).Repeat(Loops.Swing, LampSwings);
    }

    public void UnlightLamps()
    {
        foreach (SceneObject lamp in Lamps) UiWinSlotMachine.Light(lamp, isOn: false);
    }

    private void Switch(int line, bool isOn)
    {
        SceneObject marker = Markers[line];
        LineSelect[line] = marker.Active = isOn;
        UiWinSlotMachine.Light(Buttons[line].Owner, isOn);
        if (!isOn) return;
        // A tween left from an earlier click would go on setting the scale, so it is killed before
        // the marker grows again from no width to its full length.
        Tween.KillAll(marker);
        marker.LocalScale = new(0, 1, 1);
        Tween.Scale(marker, Vector3.One, AppearSeconds, Clock.Real);
    }
}
