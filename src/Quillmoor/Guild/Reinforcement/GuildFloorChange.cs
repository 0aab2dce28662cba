/*
 * Shows one floor's step from its present level to the next, with the points and speed of the
 * work. Build lays out the card and stores its labels in the component; Show then fills them all
 * from the floor's spec and status. The target values come from the spec one level higher, so the
 * card suits only floors that can still rise.
 */
using static Quillmoor.GuildReinforceProcedure;

namespace Quillmoor;

/// <summary>The card on top of a work's popups: what the floor is becoming, how far it has come, and how fast.</summary>
public sealed class GuildFloorChange : SceneComponent
{
    public const int Width = TabPage.Inside, Height = 156;

    public Sprite TargetFloorIcon;
    public Label TitleBeforeLabel, TitleAfterLabel, EffectBeforeLabel, EffectAfterLabel, ProgressBarLabel, WorkSpeedLabel;
    public ProgressBar CurrentProgressBar;

    public static SceneObject Build(out GuildFloorChange change)
    {
        // The three lines share these columns. The speed's label spans the arrow, a gap and the
        // last column, 30 + 8 + 100 = 138, and so stands below both.
        const int icon = 84, before = 320, after = 100, arrow = 30, gap = 8, levelFont = 26, effectHeight = 46;
        GuildFloorChange card = change = new();
        return Kit.Card("Change", Width, Height, Kit.Horizontal("Parts", 14,
            Kit.Picture("Icon", width: icon).Into(out card.TargetFloorIcon),
            Kit.Vertical("Lines", 6,
                Step("Level",
                    Kit.Title("Before", levelFont, width: before, pivot: Pivot.Left).Into(out card.TitleBeforeLabel),
                    Kit.Title("After", levelFont, width: after, color: Hue.Gain).Into(out card.TitleAfterLabel)),
                Step("Effect",
                    Kit.Box("Room", before, effectHeight,
                        Kit.Text("Before", 20, width: before, height: effectHeight, pivot: Pivot.Left, color: Hue.Plum).At(-before / 2f, 0)
                            .Into(out card.EffectBeforeLabel)),
                    Kit.Text("After", 22, width: after, color: Hue.Gain).Into(out card.EffectAfterLabel)),
                Kit.Horizontal("Pace", gap,
                    Kit.Gauge("Progress", before - 6, 24, Hue.Leaf, text: " ").Into(out card.CurrentProgressBar).Into(out card.ProgressBarLabel),
                    Kit.Text("Speed", 21, width: arrow + after + gap).Into(out card.WorkSpeedLabel))))).With(card);

        static SceneObject Step(string name, SceneObject from, SceneObject to) =>
            Kit.Horizontal(name, gap, from, Kit.Picture("Arrow", "arrow-right", arrow, color: Hue.Lamp), to);
    }

    public void Show(GuildReinforceSpec spec, GuildFloorStatusInfo info)
    {
        // The caller must not pass a floor at its highest level: there is no next spec then, and
        // reading it fails.
        GuildReinforceSpec next = Next(spec)!;
        TargetFloorIcon.SpriteName = spec.IconSpriteName;
        TitleBeforeLabel.Text = $"{NameOf(spec.GuildFloorType)} {ShortLevel.Of(spec.Class)}";
        TitleAfterLabel.Text = ShortLevel.Of(next.Class);
        EffectBeforeLabel.Text = EffectText(spec.ReinforceDescriptionID, spec.ReinforceValue);
        // Both formats belong to the present spec, the full description before the arrow and
        // another format after it. Only the value is taken from the next level.
        EffectAfterLabel.Text = EffectText(spec.ReinforceStringFormatID, next.ReinforceValue);
        ShowProgress(CurrentProgressBar, ProgressBarLabel, next, info);
        ShowSpeed(CommonCalculator.CurrentGuildReinforceSpeed(info));
    }

    /// <summary>
    /// A caller can put another speed on the card without redrawing the rest. Show writes this
    /// label too, so such a call has to come after it.
    /// </summary>
    public void ShowSpeed(float speed) => WorkSpeedLabel.Text = GuildDataManager.SpeedString(speed);
}
