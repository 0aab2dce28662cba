/*
 * Draws one coming wave as a monster picture with its count, and moves it along the gauge as its
 * time runs out. Build makes the object, Init places it at the right end, and SetPosition slides
 * it afterwards.
 */
namespace Quillmoor;

/// <summary>A coming wave. It slides from the right end of the gauge to the party at the left one.</summary>
public sealed class UiWaveIcon : SceneComponent
{
    public const float HalfMaxOfGauge = 230;

    private const int MonsterSize = 46, BossSize = 62, CountX = 18, CountY = -16;

    public Sprite WaveIcon;
    public Label MonsterCountLabel;

    public static SceneObject Build(bool hasBoss, out UiWaveIcon icon)
    {
        icon = new();
        return Kit.Picture(hasBoss ? "Boss wave" : "Wave", hasBoss ? "dragon" : "goblin", hasBoss ? BossSize : MonsterSize).Into(out icon.WaveIcon)
            .With(Kit.Text("Count", 21, color: Hue.White, outline: 3).At(CountX, CountY).Into(out icon.MonsterCountLabel)).With(icon);
    }

    public void Init(int count)
    {
        MonsterCountLabel.Text = count.ToString(CultureInfo.InvariantCulture);
        Owner.At(HalfMaxOfGauge, 0).Scaled(1);
    }

    /// <summary>
    /// A quarter of the time left gives x = -115. The ratio is not clamped, and max must be above
    /// zero.
    /// </summary>
    public void SetPosition(float cur, float max) =>
        Owner.LocalPosition = Owner.LocalPosition with { X = float.Lerp(-HalfMaxOfGauge, HalfMaxOfGauge, cur / max) };
}
