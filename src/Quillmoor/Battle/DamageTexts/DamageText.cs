/*
 * Shows one painted word for the outcome of a hit, where SetWord picks the sprite and its size
 * together and the other methods pass visibility, depth and alpha on to that single sprite.
 */
namespace Quillmoor;

/// <summary>A word that tells what has become of a hit.</summary>
public sealed class DamageText : DamageTextBase
{
    public const float Height = 2.75f;

    /// <summary>The words are painted large, and would hide the fighters.</summary>
    private const float Scale = .6f;

    public Sprite TextSprite;

    public enum Type { TextMiss, TextBlock, TextCritical, TextImmune }

    public Type Kind { get; private set; }

    protected override Vector2 PaintedExtent => new(TextSprite.Width, TextSprite.Height);

    /// <summary>
    /// The size has to change with the word, since PaintedExtent reads it back from the sprite.
    /// Only the critical word depends on isOverFriend, and a type without a case of its own gets
    /// the immune word.
    /// </summary>
    public void SetWord(Type type, bool isOverFriend)
    {
        Kind = type;
        (string word, TextSprite.Width, TextSprite.Height) = type switch
        {
            Type.TextMiss => ("textmiss", 95, 34),
            Type.TextBlock => ("textblock", 134, 34),
            Type.TextCritical => (isOverFriend ? "ui_img_battle_critical_red" : "textcritical_y", 252, 50),
            _ => ("textimmune", 215, 50),
        };
        TextSprite.SpriteName = PaintedWords.Translate(word);
    }

    public override void SetEnabled(bool isEnabled) => TextSprite.Enabled = isEnabled;

    public override void SetDepth(int baseDepth) => TextSprite.Depth = baseDepth + OverHeadEvents;

    protected override void SetAlpha(float alpha) => TextSprite.Alpha = alpha;

    [Layout(ClientConstants.PrefabLocationDamageText)]
    private static SceneObject Layout()
    {
        DamageText word = new() { Size = Scale };
        // The sprite is stored in the field as it is added, so TextSprite is set before SetWord
        // can need it.
        return new(nameof(DamageText)) { word, (word.TextSprite = new()) };
    }
}
