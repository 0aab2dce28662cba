/*
 * Builds a number from a row of sprites and keeps them for the next one. SetDamage and SetPoint
 * both reset count and width, append the parts from left to right and end with Centre, which moves
 * the holder and hides the sprites that are left over. The list grows only when a number needs
 * more sprites than it holds.
 */
namespace Quillmoor;

/// <summary>A number, made of one sprite a digit.</summary>
public sealed class DamageNum : DamageTextBase
{
    public const float CriticalSize = 1.35f, TickSize = .5f, TickDistance = .2f, Height = 1.6f, TickHeight = .6f;

    private const string DigitTemplate = "UI2/DamageDigitNormal", PointPrefix = "ui_img_Number_point_";
    private const int DigitOverlap = 3, DigitHeight = 31, PointLift = 32, MostDigits = 13;

    /// <summary>With what parts their thousands in any language.</summary>
    private const string Digits = "0123456789,.";

    /// <summary>
    /// Each array follows the order of Digits, so that a character's index there finds its sprite
    /// name here.
    /// </summary>
    private static readonly Dictionary<char, string[]> DigitNames = "wryg".ToDictionary(letter => letter, letter => NamesOf("ui_nunber_" + letter));
    private static readonly string[] PointNames = NamesOf(PointPrefix);

    public SceneObject SpriteHolder;

    /// <summary>Also those that are left over from a longer number.</summary>
    private readonly List<Sprite> sprites = [];
    /// <summary>
    /// How many sprites, from the start of the list, belong to the present number.
    /// </summary>
    private int count;
    /// <summary>
    /// Where the next sprite starts, and at the end the width of the whole row.
    /// </summary>
    private float width;

    public IEnumerable<Sprite> DigitSprites => sprites.Take(count);

    protected override Vector2 PaintedExtent => new(width, DigitHeight);

    /// <param name="letter">w, r, y or g: the colour.</param>
    public void SetDamage(int value, char letter)
    {
        Restart();
        AppendDigits(value, DigitNames[letter]);
        Centre(y: 0);
    }

    public void SetPoint(int value)
    {
        Restart();
        Append(PointPrefix + "plus");
        AppendDigits(value, PointNames);
        Append(PointPrefix + "p");
        Centre(PointLift);
    }

    public override void SetEnabled(bool isEnabled) => SpriteHolder.Active = isEnabled;

    public override void SetDepth(int baseDepth)
    {
        // Takes in the hidden sprites too, so that they match when a longer number brings them
        // back.
        foreach (Sprite sprite in sprites) sprite.Depth = baseDepth + OverHeadEvents;
    }

    protected override void SetAlpha(float alpha)
    {
        foreach (Sprite sprite in sprites) sprite.Alpha = alpha;
    }

    private static string[] NamesOf(string prefix) => [.. Digits.Select(digit => prefix + digit)];

    private void Restart()
    {
        count = 0;
        width = 0;
    }

    private void AppendDigits(int value, string[] names)
    {
        // The largest int, 2,147,483,647, fills all 13 places: ten digits and three separators.
        Span<char> digits = stackalloc char[MostDigits];
        // A negative value is shown as 0, as there is no sprite for a minus sign.
        Math.Max(0, value).TryFormat(digits, out int length, "n0", CultureInfo.CurrentCulture);
        foreach (char digit in digits[..length]) Append(names[Digits.IndexOf(digit)]);
    }

    private void Append(string spriteName)
    {
        if (count == sprites.Count) sprites.Add(Templates.Create<Sprite>(DigitTemplate, SpriteHolder)!);
        Sprite sprite = sprites[count++];
        sprite.Owner.Name = sprite.SpriteName = spriteName;
        sprite.Owner.LocalPosition = Vector3.UnitX * width;
        // Neighbours overlap by 3: after a sprite 20 wide the next starts at 17, and a second one
        // of 20 brings the width to 34.
        width += sprite.Width - DigitOverlap;
    }

    private void Centre(float y)
    {
        // The row grows to the right from the holder, so half its width to the left centres it: 34
        // gives -17.
        SpriteHolder.LocalPosition = new(-width / 2, y, 0);
        for (int i = 0; i < sprites.Count; i++) sprites[i].Owner.Active = i < count;
    }

    [Layout(ClientConstants.PrefabLocationDamageNum)]
    private static SceneObject Layout()
    {
        DamageNum number = new() { deltaY = Height };
        return new(nameof(DamageNum)) { number, Kit.Group("Digits").Taken(out number.SpriteHolder) };
    }

    /// <summary>
    /// The pivot must stay at the left, because Append places each sprite by its left edge.
    /// </summary>
    [Layout(DigitTemplate)]
    private static SceneObject DigitLayout() => new("Digit") { new Sprite { Pivot = Pivot.Left } };
}
