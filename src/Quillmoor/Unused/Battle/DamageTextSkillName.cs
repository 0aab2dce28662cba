/*
 * Fills in what DamageTextBase leaves to its kind of text: size, visibility, depth and alpha all
 * go through TextLabel, which must be set first, and the anchor is the body's indicator point.
 */
namespace Quillmoor;

/// <summary>A line of text over a body's head.</summary>
public sealed class DamageTextSkillName : DamageTextBase
{
    public Label TextLabel;

    protected override Vector2 PaintedExtent => new(TextLabel.Width, TextLabel.Height);

    public override void SetEnabled(bool isEnabled) => TextLabel.Enabled = isEnabled;

    public override void SetDepth(int baseDepth) => TextLabel.Depth = baseDepth + OverHeadEvents;

    protected override Vector3 AnchorOf(HeroActor body) => body.actionControl.boxConnector.IndicatorPos.Position;

    protected override void SetAlpha(float alpha) => TextLabel.Alpha = alpha;
}
